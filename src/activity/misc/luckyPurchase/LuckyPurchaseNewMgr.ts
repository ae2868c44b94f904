/*
 * Holds the player's points, purchase count, recharged sum and taken rewards, and starts
 * purchases. The server's messages are the only source of these values: the update methods write
 * them and the pages and reward lines read them through the getters. reqBuy changes nothing here
 * itself, so the new count and points show only after a push has arrived.
 */
import { TakenList } from '../../../common/claim/TakenList';
import { Activity_KaifuLuckyPurchaseNew } from '../../../ids/activities';
import { DrawCost_Gold } from '../../../ids/drawCosts';
import type { Messages } from '../../../ids/messages';
import { NetMsg_LUCKYPURCHASENEW_Buy } from '../../../ids/netMessages';
import { singleState } from '../../../platform/single';
import { payGold } from '../../../shop/pay';
import { drawOnce } from '../../base/draw/Playback';
import { showDrawn } from '../../base/draw/draw';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';
import { LuckyPurchaseNewCfg } from './LuckyPurchaseNewCfg';

type BigLog = Messages['WonderfulLuckyBuyLinkRes']['LuckBuyBigAwardLog'];
/**
 * A function rather than a shared constant, so that each reset gets its own TakenList objects and
 * no taken ids carry over from the state before.
 */
const makeState = () => ({
  score: 0,
  buyTimes: 0,
  /** Yuan. */
  recharged: 0,
  takenForBuying: new TakenList(),
  takenForRecharging: new TakenList(),
  bigLog: undefined as BigLog | undefined,
});

/** What the player has bought, and what has come of it. */
export class LuckyPurchaseNewMgr {
  static ins = singleState(() => new LuckyPurchaseNewMgr());
  private state = makeState();

  clear(): void {
    this.state = makeState();
  }
  updateInfo({ score, buyTimes }: Messages['WonderfulLuckyBuyNty']): void {
    // The spread keeps the other fields, including the same two TakenList objects; only score and
    // buyTimes are replaced.
    this.state = { ...this.state, score, buyTimes };
  }
  updateRechargeInfo({ rmb, ids }: Messages['WonderfulLuckyPrivilegeNty']): void {
    this.state.recharged = rmb;
    this.state.takenForRecharging.init(ids);
  }
  updateBuyInfo({ buyTimes, ids }: Messages['WonderfulLuckyFeedbackNty']): void {
    // updateInfo writes buyTimes too, so whichever message comes last decides the count.
    this.state.buyTimes = buyTimes;
    this.state.takenForBuying.init(ids);
  }
  initSuperBigRewardLog(log: BigLog | undefined): void {
    // A record without an item, or with item id 0, is stored as undefined. This also drops a
    // winner kept from an earlier reply, and hasSuperBigRewardLog then gives false.
    this.state.bigLog = log?.itemDict?.ck ? log : undefined;
  }
  hasSuperBigRewardLog = (): boolean => !!this.state.bigLog;
  getSuperBigRewardLog = (): BigLog | undefined => this.state.bigLog;

  isOpen = (): boolean => KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuLuckyPurchaseNew);
  getScore = (): number => this.state.score;
  getBuyTimes = (): number => this.state.buyTimes;
  /** Yuan that count for the rewards of the day. */
  getRechargeNum = (): number => this.state.recharged;
  isGotBR = (id: number): boolean => this.state.takenForBuying.has(id);
  isGotRR = (id: number): boolean => this.state.takenForRecharging.has(id);

  /** Buys a batch of purchases, and lists what it brings. */
  reqBuy(buyId: number): void {
    // The message goes out only from the callback of payGold. The same buyId picks the price, the
    // request and param2 of the result display, so the three always speak of one batch.
    payGold(LuckyPurchaseNewCfg.ins().getBuyCost(buyId), () =>
      drawOnce(NetMsg_LUCKYPURCHASENEW_Buy, { buyId }, ({ itemList }) =>
        showDrawn({ activityId: Activity_KaifuLuckyPurchaseNew, param1: DrawCost_Gold, param2: buyId, itemList, isItem: false }),
      ),
    );
  }
}
