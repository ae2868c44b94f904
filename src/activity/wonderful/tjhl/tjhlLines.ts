/*
 * Joins the tables with the player's figures into goal lines, the common form in which a row gives
 * its state, reward, text and what a tap does. Single recharges and packs work out their own
 * state, while the two totals hand what the player has, needs and has taken to activityLine. The
 * figures are looked up inside functions, so lines built when the module loads still see later
 * pushes. The exchange has no goal line here, just two helpers for its limit and its price.
 */
import { SN } from '../../../boot/SN';
import { requestOnce } from '../../../boot/NetMsgHdlr';
import { type GoalLine, payout } from '../../../common/claim/GoalLine';
import { BagMgr } from '../../../common/item/BagMgr';
import { fillWords } from '../../../common/fillMarkup';
import * as Activity from '../../../ids/activities';
import { NetMsg_KAIFUACTIVITY_KaifuGiftBuy } from '../../../ids/netMessages';
import { CommonGiftMgr } from '../../../shop/gift/CommonGiftMgr';
import { payGold } from '../../../shop/pay';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { act } from '../../base/act';
import { activityLine } from '../../base/activityLine';
import { TjhlActivityMgr } from './TjhlActivityMgr';
import { TjhlDiscountGiftCfg } from './TjhlDiscountGiftCfg';
import { TjhlExchangeCfg, TjhlSingleRechargeCfg, TjhlTotalConsumeCfg, TjhlTotalRechargeCfg } from './tjhlTables';

const mgr = (): TjhlActivityMgr => TjhlActivityMgr.ins();

/** How often a row of the exchange can still be exchanged. */
export const exchangesLeft = (id: number): number => TjhlExchangeCfg.ins().getExchangeCnt(id) - mgr().getExchangeCnt(id);
/** A row without a price is never covered. */
export function canExchange(id: number): boolean {
  // The first pair alone is the price, as item id and amount: 3 tickets cover a price of 3 but not
  // of 4. The limit isn't looked at here, so a caller has to ask exchangesLeft as well.
  const [price] = TjhlExchangeCfg.ins().getNeedItems(id);
  return !!price && BagMgr.ins().getItemCountByItemId(price[0]!) >= price[1]!;
}

/** Rewards for each payment of an amount. */
export const tjhlSingleRecharge: GoalLine = {
  ids: () => TjhlSingleRechargeCfg.ins().getIds(),
  state(id) {
    // Of at most 3 rewards, 2 payments with 1 reward drawn are 'ready', and 1 payment with 1 drawn
    // is 'locked'. The limit is tested before payout, so a row that allows 0 rewards is 'taken'
    // from the start.
    const drawn = mgr().getSingleDrawCnt(id);
    const times = TjhlSingleRechargeCfg.ins().getTimes(id);
    return drawn >= times ? 'taken' : payout(mgr().getSingleRchgCnt(id), drawn, times); // 0 is no reward here
  },
  reward: (id) => TjhlSingleRechargeCfg.ins().getReward(id),
  text: (id) => fillWords(SN.GS('tjhl_single_recharge'), { RMB: String(TjhlSingleRechargeCfg.ins().getRmb(id)) }),
  claim: (id) => act(Activity.Activity_BgTjhlSingleRchg).claim(id),
  // Recharges the very amount that the row's text names.
  below: (id) => VipUtil.doRecharge(TjhlSingleRechargeCfg.ins().getRmb(id)),
  weights: { ready: -100_000, locked: 100_000, taken: 100_000 },
};
/** Rewards for gold that is spent. */
export const tjhlConsume: GoalLine = activityLine(act(Activity.Activity_BgTjhlTotalConsume), {
  ids: () => TjhlTotalConsumeCfg.ins().getIds(),
  have: () => mgr().getTotalConsume(),
  need: (id) => TjhlTotalConsumeCfg.ins().getGold(id),
  taken: (id) => mgr().isInTotalConsumeGift(id),
  reward: (id) => TjhlTotalConsumeCfg.ins().getReward(id),
  text: (id) => TjhlTotalConsumeCfg.ins().getDesc(id),
  weights: { taken: 100_000 },
});
/** Rewards for all that is recharged. */
export const tjhlRecharge: GoalLine = activityLine(act(Activity.Activity_BgTjhlTotalRchg), {
  ids: () => TjhlTotalRechargeCfg.ins().getIds(),
  have: () => mgr().getTotalRecharge(),
  need: (id) => TjhlTotalRechargeCfg.ins().getMoney(id),
  taken: (id) => mgr().isInTotalRechargeGift(id),
  reward: (id) => TjhlTotalRechargeCfg.ins().getReward(id),
  text: (id) => TjhlTotalRechargeCfg.ins().getDesc(id),
  weights: { taken: 100_000 },
});
/** Packs that gold buys, once each; until then the way to one is its price. */
export const tjhlPacks = (activityId: number): GoalLine => ({
  ids: () => TjhlDiscountGiftCfg.ins().getIds(activityId),
  // A pack is never 'ready': it goes from 'locked' straight to 'taken' once the gift manager knows
  // it as bought.
  state: (id) => (CommonGiftMgr.ins().isInCommonGift(activityId, id) ? 'taken' : 'locked'),
  reward: (id) => TjhlDiscountGiftCfg.ins().getReward(id),
  text: (id) => TjhlDiscountGiftCfg.ins().getDesc(id),
  // Does nothing, because no state here is 'ready'. Buying runs through `below`.
  claim: () => () => {},
  // The request sits in the callback of payGold, so a pack for 101 gold isn't requested with 100
  // in hand.
  below: (id) => payGold(TjhlDiscountGiftCfg.ins().getPrice(id), () => requestOnce(NetMsg_KAIFUACTIVITY_KaifuGiftBuy, { activityId, cfgId: id })),
  weights: { taken: 100_000 },
});
