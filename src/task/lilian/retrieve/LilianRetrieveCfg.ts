/*
 * Reads the tables for buying back missed activities and for the attributes of offices. Prices and
 * rewards are keyed by activity, with separate columns for gold and bound gold, so the cost type
 * picks the column. Coins and experience come from formulas over the role's level, evaluated on
 * each call, so results follow the level.
 */
import { CalcEval } from '../../../common/CalcEval';
import { fcOfTotals } from '../../../common/growth/fcSums';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { Item_Coin, Item_Exp } from '../../../ids/moneyItems';
import { single } from '../../../platform/single';
import { RoleMgr } from '../../../role/RoleMgr';

const PRICES = 'findback_price';
const REWARDS = 'findback_reward';
const OFFICES = 'lilianguanzhi_guanzhi';

/** What can be bought back of the day before; also the attributes that offices give. */
export class LilianRetrieveCfg extends TableCfg {
  static ins = single(() => new LilianRetrieveCfg());

  getHuodongIds = (): number[] => this.ids(PRICES);
  getHuodongName = (activityId: number): string => this.col(PRICES, activityId, 'name', '');
  /** The price of one time. What has no price can't be bought. */
  getGoldPrice = (activityId: number): number | undefined => this.col(PRICES, activityId, 'gold_price');
  getGoldBindPrice = (activityId: number): number | undefined => this.col(PRICES, activityId, 'bind_gold_price');
  /**
   * Whatever is not gold is priced in bound gold. Undefined is passed on, and callers take it as
   * not for sale, unlike a price of 0.
   */
  getPrice = (activityId: number, costType: number): number | undefined =>
    costType === AttrType_Gold ? this.getGoldPrice(activityId) : this.getGoldBindPrice(activityId);

  /** What one time brings at the role's level: experience, coins, then items. */
  getRewards(activityId: number, costType: number): RewardList {
    const kind = costType === AttrType_Gold ? 'gold' : 'bind_gold';
    // An empty formula gives no entry at all rather than an amount of 0, so an activity without
    // rewards yields an empty list. At level 50 the formula 'lv*100' is evaluated as '50*100'.
    const amount = (itemId: number, formula: string | number): RewardList =>
      formula ? [[itemId, CalcEval.complexEval(String(formula).replace('lv', String(RoleMgr.ins().getLv())))]] : [];
    return [
      ...amount(Item_Exp, this.col<string>(REWARDS, activityId, `${kind}_exp`, '')),
      ...amount(Item_Coin, this.col<string>(REWARDS, activityId, `${kind}_coin`, '')),
      ...this.col<RewardList>(REWARDS, activityId, `${kind}_item`, []),
    ];
  }

  getGuanzhiLvs = (): number[] => this.ids(OFFICES);
  /**
   * The leading 0 is the result for an empty table, where Math.max would otherwise give -Infinity.
   */
  getMaxGuanzhiId = (): number => Math.max(0, ...this.getGuanzhiLvs().map((lv) => this.col(OFFICES, lv, 'guanzhiId', 0)));
  getHp = (lv: number): number => this.col(OFFICES, lv, 'hp', 0);
  getAtk = (lv: number): number => this.col(OFFICES, lv, 'atk', 0);
  getDefense = (lv: number): number => this.col(OFFICES, lv, 'defense', 0);
  getFc = (lv: number): number => fcOfTotals(this.getHp(lv), this.getAtk(lv), this.getDefense(lv));
}
