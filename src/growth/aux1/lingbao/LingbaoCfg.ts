import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const BASE = 'lingbao_base';
const FRAGMENTS = 'lingbao_frag';
/** The clip of this model comes from another kind of figure. */
const PARTNER_MODEL = 2016;

export type LingbaoAttr = readonly [attrType: number, value: number];

/** Spirit treasures and their fragments. What each waits for is a task; `param1` to `param3` belong to its type. */
export class LingbaoCfg extends TableCfg {
  static ins = single(() => new LingbaoCfg());

  getIds = (): number[] => this.ids(BASE);
  getName = (id: number): string => this.col(BASE, id, 'name', '');
  getIconUrl = (id: number): string => this.image('lingbao', this.col(BASE, id, 'icon', ''));
  getResId = (id: number): number => this.col(BASE, id, 'res_id', 0);
  getQuality = (id: number): number => this.col(BASE, id, 'quality', 0);
  /** The day of the server from which on it can be activated. */
  getActiveDay = (id: number): number => this.col(BASE, id, 'active_day', 0);
  /** The one that comes before it, 0 for none. */
  getActiveId = (id: number): number => this.col(BASE, id, 'active_id', 0);
  getTaskType = (id: number): number => this.col(BASE, id, 'type', 0);
  getParam1 = (id: number): number => this.col(BASE, id, 'param1', 0);
  getParam2 = (id: number): number => this.col(BASE, id, 'param2', 0);
  getParam3 = (id: number): number => this.col(BASE, id, 'param3', 0);
  getActiveAttr1 = (id: number): LingbaoAttr | undefined => this.getActiveAttr(id, 1);
  getActiveAttr2 = (id: number): LingbaoAttr | undefined => this.getActiveAttr(id, 2);
  getActiveAttr3 = (id: number): LingbaoAttr | undefined => this.getActiveAttr(id, 3);
  /** Slots 1 to 3. */
  getActiveAttr(id: number, slot: number): LingbaoAttr | undefined {
    return this.attr(BASE, id, slot);
  }
  /** The clip of a model. */
  getResKey(resId: number): string {
    return resId === PARTNER_MODEL ? `partner_${resId}` : `lingbao_${resId}`;
  }

  getFragIds = (id: number): number[] => this.ids(FRAGMENTS).filter((fragId) => this.col(FRAGMENTS, fragId, 'lingbao_id') === id);
  getFragName = (fragId: number): string => this.col(FRAGMENTS, fragId, 'name', '');
  /** What the player has to do for it. */
  getFragTitle = (fragId: number): string => this.col(FRAGMENTS, fragId, 'mark', '');
  /** Where that is done: a row of the item sources. */
  getFragSkipId = (fragId: number): number => this.col(FRAGMENTS, fragId, 'skip_id', 0);
  getFragTaskType = (fragId: number): number => this.col(FRAGMENTS, fragId, 'type', 0);
  getFragParam1 = (fragId: number): number => this.col(FRAGMENTS, fragId, 'param1', 0);
  getFragParam2 = (fragId: number): number => this.col(FRAGMENTS, fragId, 'param2', 0);
  getFragParam3 = (fragId: number): number => this.col(FRAGMENTS, fragId, 'param3', 0);
  getFragActiveAttr1 = (fragId: number): LingbaoAttr | undefined => this.getFragActiveAttr(fragId, 1);
  getFragActiveAttr2 = (fragId: number): LingbaoAttr | undefined => this.getFragActiveAttr(fragId, 2);
  getFragActiveAttr3 = (fragId: number): LingbaoAttr | undefined => this.getFragActiveAttr(fragId, 3);
  getFragActiveAttr(fragId: number, slot: number): LingbaoAttr | undefined {
    return this.attr(FRAGMENTS, fragId, slot);
  }

  private attr(table: string, id: number, slot: number): LingbaoAttr | undefined {
    const pair = this.col<LingbaoAttr>(table, id, `attr_${slot}`);
    return pair?.length === 2 ? pair : undefined;
  }
}
