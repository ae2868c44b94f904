import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import { FuliLifeLongCardMgr } from './FuliLifeLongCardMgr';
import { FuliMoonCardMgr } from './FuliMoonCardMgr';
import { FuliWeekCardMgr } from './FuliWeekCardMgr';
import { FuliWeiDuanWeekCardMgr } from './FuliWeiDuanWeekCardMgr';

/** A card that brings gold each day while the player holds it. */
export interface Card {
  /** The product that buys it. */
  rechargeId: number;
  /** The request for today's gold, the push that tells of the card, and the badge of its page. */
  draw: number;
  push: number;
  dot: number;
  held(): boolean;
  /** Today's gold is taken. */
  drawn(): boolean;
  /** Server seconds, 0 for a card that was never bought. */
  end(): number;
  /** A gift of the activation can be taken. */
  hasGift(): boolean;
}

const moon = (): FuliMoonCardMgr => FuliMoonCardMgr.ins();
export const moonCard: Card = {
  rechargeId: 1002,
  draw: Net.NetMsg_WELFARE_WelfareMonthCardRcvGold,
  push: Net.NetMsg_WELFARE_onWelfareMonthCardNty,
  dot: Badge.FuliMoonCardDraw,
  held: () => moon().hasMoonCard(),
  drawn: () => moon().isCurDayGoldRcd(),
  end: () => moon().getExpirationTime(),
  hasGift: () => moon().getLaveDrawCount() > 0,
};

const life = (): FuliLifeLongCardMgr => FuliLifeLongCardMgr.ins();
export const lifeLongCard: Card = {
  rechargeId: 1004,
  draw: Net.NetMsg_WELFARE_WelfareLifeLongCardGold,
  push: Net.NetMsg_WELFARE_onWelfareLifeLongCardNty,
  dot: Badge.FuliLifeLongCardDraw,
  held: () => life().hasLifeLongCard(),
  drawn: () => life().isGoldReceived(),
  end: () => 0,
  hasGift: () => life().hasLifeLongCard() && !life().hasDrawGift(),
};

const week = (): FuliWeekCardMgr => FuliWeekCardMgr.ins();
export const weekCard: Card = {
  rechargeId: 1003,
  draw: Net.NetMsg_WELFARE_WelfareWeekCardRcvGold,
  push: Net.NetMsg_WELFARE_onWelfareWeekCardNty,
  dot: Badge.FuliWeekCardDraw,
  held: () => week().hasWeekCard(),
  drawn: () => week().isCurDayGoldRcd(),
  end: () => week().getExpirationTime(),
  hasGift: () => false,
};

const client = (): FuliWeiDuanWeekCardMgr => FuliWeiDuanWeekCardMgr.ins();
export const weiDuanWeekCard: Card = {
  rechargeId: 1125,
  draw: Net.NetMsg_WELFARE_WelfareWeiDuanWeekCardRcvGold,
  push: Net.NetMsg_WELFARE_onWelfareWeiduanWeekCardNty,
  dot: Badge.FuliWeiDuanWeekCardDraw,
  held: () => client().hasWeiDuanWeekCard(),
  drawn: () => client().isCurDayGoldRcd(),
  end: () => client().getExpirationTime(),
  hasGift: () => false,
};

export const canDrawGold = (card: Card): boolean => card.held() && !card.drawn();
