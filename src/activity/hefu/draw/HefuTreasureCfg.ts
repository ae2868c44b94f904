/*
 * Adds the luck tiers to the shared wheel table. They lie in a second table whose rows go by tier
 * number, and a tier without a row gives 0 or an empty text.
 */
import { Activity_HefuTreasure } from '../../../ids/activities';
import { single } from '../../../platform/single';
import { WheelTable } from '../../base/draw/WheelTable';

const LUCKY = 'hefu_xunbao_lucky';
const TOP_TIER = 4;

/** The wheel of a merged server, and what its luck brings in four tiers. */
export class HefuTreasureCfg extends WheelTable {
  static ins = single(() => new HefuTreasureCfg());

  constructor() {
    super('hefu_xunbao', [Activity_HefuTreasure], { plan: 'plan_id' });
  }
  /**
   * The last tier's luck is the maximum: tiers at 10, 20, 50 and 100 give 100. A further tier
   * would need TOP_TIER raised as well.
   */
  getMaxLuckyVal = (): number => this.getXunbaoLuck(TOP_TIER);
  getLuckyItemId = (tier: number): number => this.col(LUCKY, tier, 'item_id', 0);
  getXunbaoLuckyItemId = (tier: number): number => this.getLuckyItemId(tier);
  getXunbaoLuck = (tier: number): number => this.col(LUCKY, tier, 'lucky', 0);
  getXunbaoIcon = (tier: number): string => this.col(LUCKY, tier, 'icon', '');
}
