import { show } from '../../../common/item/cellParts';
import type { ItemParts } from '../../../common/item/records';
import { type PrizeGrid, type PrizeGroup, PrizeGroupUI } from '../../../common/lists/PrizeGroupUI';
import { sortBy } from '../../../common/lists/sortBy';
import * as UIUtil from '../../../common/UIUtil';
import { type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { TianxianTreasureCfg } from './TianxianTreasureCfg';

/** Kinds of prizes: of the ordinary draw, and of the advanced one. */
export const Prizes_Ordinary = 1;
export const Prizes_Advanced = 2;

interface Prize {
  /** The row of its table. */
  id: number;
  type: number;
}
interface Reader {
  types(): number[];
  ids(group: number): number[];
  desc(id: number): string;
  order(id: number): number;
  itemId(id: number): number;
}
const cfg = (): TianxianTreasureCfg => TianxianTreasureCfg.ins();
const readers: Readonly<Record<number, Reader>> = {
  [Prizes_Ordinary]: {
    types: () => cfg().getOrdinaryTianxianTypes(),
    ids: (group) => cfg().getOrdinaryIds(group),
    desc: (id) => cfg().getOrdinaryDesc(id),
    order: (id) => cfg().getOrdinaryItemOrder(id),
    itemId: (id) => cfg().getOrdinaryItemId(id),
  },
  [Prizes_Advanced]: {
    types: () => cfg().getAdvancedTianxianTypes(),
    ids: (group) => cfg().getAdvancedIds(group),
    desc: (id) => cfg().getAdvancedDesc(id),
    order: (id) => cfg().getAdvancedOrder(id),
    itemId: (id) => cfg().getAdvancedItemId(id),
  },
};
const BY_ORDER = 1000;
/** All groups of one kind. */
export function tianxianPrizes(type: number): PrizeGroup<Prize>[] {
  const reader = readers[type]!;
  return reader.types().map((group) => {
    const ids = reader.ids(group);
    const cells = sortBy(ids, (id) => id + BY_ORDER * reader.order(id)).map((id) => ({ id, type }));
    return { text: reader.desc(ids[0]!), cells };
  });
}

/** A prize of the draw for tianxian. */
export class TianxianGroupItem_IR extends ItemRenderer<Prize> implements ItemParts {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;

  private get itemId(): number {
    return readers[this.data.type]!.itemId(this.data.id);
  }
  protected override onUIComplete(): void {
    super.onUIComplete();
    this.iconImg.aett(() => {
      if (this.itemId) UIUtil.loadCommonItemTip(this.itemId);
    });
  }
  override dataChanged(): void {
    UIUtil.initBagItem2ById(this, this.itemId);
    show(false, this.nameLabel, this.cntLabel);
  }
}

/** One group of prizes. */
export class TianxianGroupUI extends PrizeGroupUI<Prize> {
  declare tianxianScroller: Scroller;

  override get skinName(): string {
    return 'tianxianGroupUISkin';
  }
  protected get grid(): PrizeGrid<Prize> {
    const gaps = { paddingLeft: 6, horizontalGap: 25 };
    return { scroller: this.tianxianScroller, ir: TianxianGroupItem_IR, irsn: 'reward_item19', gaps };
  }
}
