import type { PrizeGroup } from '../../../common/lists/PrizeGroupUI';
import { sortBy } from '../../../common/lists/sortBy';
import { TableCfg } from '../../../common/TableCfg';

/** Kinds of calls: ordinary ones, and advanced ones. */
export const Prizes_Ordinary = 1;
export const Prizes_Advanced = 2;
export type PrizeKind = typeof Prizes_Ordinary | typeof Prizes_Advanced;

/** A row of what calls can bring. */
export interface Prize {
  id: number;
  kind: PrizeKind;
}
const views = { [Prizes_Ordinary]: ['_view_ordinary', 'item_order'], [Prizes_Advanced]: ['_view_advanced', 'order'] } as const;
const BY_ORDER = 1000;

/** What the calls for one line of companions can bring, in groups. */
export abstract class PrizeViewCfg extends TableCfg {
  /** The names of the line's tables begin with it. */
  protected abstract readonly stem: string;

  private table(kind: PrizeKind): string {
    return this.stem + views[kind][0];
  }
  protected of<T>({ id, kind }: Prize, column: string, none: T): T {
    return this.col(this.table(kind), id, column, none) || none;
  }
  /** The numbers of the groups, in the table's order; a row opens a group when its number is greater than all before. */
  protected types(kind: PrizeKind): number[] {
    const found: number[] = [];
    for (const id of this.ids(this.table(kind))) {
      const type = this.of({ id, kind }, 'type', 0);
      if (type > (found.at(-1) ?? 0)) found.push(type);
    }
    return found;
  }
  private rowsOf(kind: PrizeKind, type: number): number[] {
    return this.ids(this.table(kind)).filter((id) => this.of({ id, kind }, 'type', 0) === type);
  }
  /** One group as its panel shows it. */
  prizeGroup(kind: PrizeKind, type: number): PrizeGroup<Prize> {
    const ids = this.rowsOf(kind, type);
    const order = (id: number): number => id + BY_ORDER * this.of({ id, kind }, views[kind][1], 0);
    return { text: this.of({ id: ids[0] ?? 0, kind }, 'desc', ''), cells: sortBy(ids, order).map((id) => ({ id, kind })) };
  }
  itemIdOf(prize: Prize): number {
    return this.of(prize, 'item_id', 0);
  }

  getOrdinaryIds(type: number): number[] {
    return this.rowsOf(Prizes_Ordinary, type);
  }
  getOrdinaryDesc(id: number): string {
    return this.of({ id, kind: Prizes_Ordinary }, 'desc', '');
  }
  getOrdinaryItemId(id: number): number {
    return this.itemIdOf({ id, kind: Prizes_Ordinary });
  }
  getOrdinaryItemOrder(id: number): number {
    return this.of({ id, kind: Prizes_Ordinary }, 'item_order', 0);
  }
  getAdvancedIds(type: number): number[] {
    return this.rowsOf(Prizes_Advanced, type);
  }
  getAdvancedDesc(id: number): string {
    return this.of({ id, kind: Prizes_Advanced }, 'desc', '');
  }
  getAdvancedItemId(id: number): number {
    return this.itemIdOf({ id, kind: Prizes_Advanced });
  }
  getAdvancedOrder(id: number): number {
    return this.of({ id, kind: Prizes_Advanced }, 'order', 0);
  }
}
