import { GlobalUtil } from '../../../common/GlobalUtil';
import { Activity_WonderfulTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { PlateCfg } from './PlateCfg';

const LUCK = 'resident_treasure_lucky';
const WONDERFUL_LUCK = 'wonderful_treasurelucky';

/** The treasure wheel and the prizes that luck brings. */
export class TreasureCfg extends PlateCfg {
  static ins = single(() => new TreasureCfg('resident_treasure', { table: 'wonderful_treasure', activityId: Activity_WonderfulTreasure }));

  /** The gift that a role's first draw brings besides. */
  getFirstItemId = (): number => GlobalUtil.ins().getValue('treasure_first_itemId');
  /** The luck that wins the last of the prizes, and that which fills the bar. */
  getMaxLuckyVal = (): number => GlobalUtil.ins().getValue('treasure_sum_lucky');
  getMaxLuckyVal2 = (): number => GlobalUtil.ins().getValue('treasure_lucky_limit');
  /** The prizes on the bar of luck, from 1. */
  getXunbaoLuckyItemId = (id: number): number => this.col(LUCK, id, 'item_id', 0);
  getXunbaoLuck = (id: number): number => this.col(LUCK, id, 'lucky', 0);
  getXunbaoIcon = (id: number): string => this.col(LUCK, id, 'icon', '');
  /** The prizes of luck of the wonderful treasure. */
  getLuckyItemId = (id: number): number => this.col(WONDERFUL_LUCK, id, 'item_id', 0);
}
