/*
 * Prepares the welfare panels by playing the messages a server would send. playWelfare builds on
 * the cards and sets the common state, and playChests adds the shakes on top of it. The offline
 * panel gets its figures as data instead.
 */
import { pageFlags } from '../../src/boot/platform/page';
import { CommonMgr } from '../../src/common/CommonMgr';
import { HOUR } from '../../src/common/timeUnits';
import * as Panel from '../../src/ids/panels';
import { FuliLvLimitShopMgr } from '../../src/shop/fuli/FuliLvLimitShopMgr';
import { withProps } from '../../src/platform/withProps';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playCards } from '../card/panels';

/** A role that has taken some of everything, with offers of which one is still locked. */
export function playWelfare(): void {
  playCards();
  pageFlags().FULIWXFULI = true;
  // Makes the check for the activation code say yes, whatever it would answer otherwise.
  withProps(CommonMgr.ins(), { isOpenActiveCode: () => true });
  // Pairs an id with 1 for taken, the same form the server sends.
  const marked = (...ids: number[]): { ck: number; cv: number }[] => ids.map((ck) => ({ ck, cv: 1 }));
  server.push('WelfareSignInInfoNty', { signInDays: 8, rewardData: marked(1) });
  server.push('WelfareOnlineGifInfoNty', { onlineTime: 400, rewardData: marked(1) });
  server.push('WelfareLevelGiftInfoNty', { gifts: [1] });
  server.push('WelfareWorldLevelNty', { rwdIdx: 1, practiceVal: 70 });
  const rankInfo = ['苏沐雪', '一剑霜寒', '顾长风', '叶知秋'].map((name, i) => ({ roleId: i + 1, name, career: 1, lv: 90 - i }));
  server.push('WelfareWorldLevelRankInfoNty', { worldLevel: 88, rankInfo });
  // Times are in seconds; buy is 0 for the offer that cannot be bought yet.
  FuliLvLimitShopMgr.ins().initShopList([
    { id: 1001, remain: 1, remainTime: 20 * HOUR, buy: 1 },
    { id: 1002, remain: 2, remainTime: 30 * HOUR, buy: 1 },
    { id: 1003, remain: 1, remainTime: 72 * HOUR, buy: 0 },
  ]);
}
/** Shakes for two chests, of which one is open. The next shake is free, as the sandbox sees it. */
function playChests(): void {
  playWelfare();
  server.push('WelfareCashTreeNty', { cfgId: 1, times: 12 });
}

/**
 * The offline coins and experience are those of 180 minutes at the server's 300 and 20 a minute;
 * the card's share is a tenth of each.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_FuliUI]: { data: {}, prepare: playWelfare },
  [Panel.Panel_FuliCashTreeRewardUI]: { prepare: playChests },
  [Panel.Panel_FuliExGiftUI]: { prepare: playWelfare },
  [Panel.Panel_FuliOfflineBenefitUI]: {
    data: { offlineTime: 3 * HOUR + 65, money: 54_000, monthCardMoney: 5400, exp: 3600, monthCardExp: 360, equipNum: 12, soldEquipNum: 3 },
    prepare: playWelfare,
  },
};
