/*
 * Feeds made-up server messages to the client so that the three first-recharge panels have
 * something to show. Each sample names a function that first plays the recharge sample and then
 * pushes the notices of its own panel. Times are taken from the client's server clock, so the data
 * stays current whenever it is played.
 */
import type { Sample } from '../../testing/samples';
import { NetTimer } from '../../src/app/NetTimer';
import { Panel_FirstRecharge, Panel_FirstRechargeLoginGiftUI, Panel_FirstRchgGiftUI } from '../../src/ids/panels';
import { server } from '../../testing/server';
import { playRecharge } from '../recharge/panels';

function playFirstRecharge(): void {
  playRecharge();
  const now = Math.floor(NetTimer.ins().getServerTime());
  // All three activities share one window around now, begun 100 000 ago and ending 500 000 ahead,
  // so each counts as running.
  const infos = [1008, 1009, 1180].map((activityId) => ({ activityId, planId: 1, startTime: now - 100_000, endTime: now + 500_000 }));
  server.push('KaifuActivityTimeNty', { infos });
  server.push('KaifuActivityGiftNty', { growthFund: [1], investmentplan: [1], invested: true, investplan: true, investplanTime: now - 100_000 });
  server.push('KaifuFirstRechargeNty', { gifts: [{ ck: 1, cv: 1 }] });
  server.push('RechargeFeedbackNty', { ids: [1], rmb: 98 });
}
function playGift(): void {
  playRecharge();
  const now = Math.floor(NetTimer.ins().getServerTime());
  server.push('FirstRechargeGiftNty', { open: true, plan: 1, zeroTime: now - 100_000, gifts: [1] });
}

function playLoginGift(): void {
  playRecharge();
  server.push('BagItemChangeNty', { id: 1, itemId: 14702, count: 1, createTime: Math.floor(NetTimer.ins().getServerTime()) });
}

/**
 * The login gift panel is told its item through data; 14702 has to equal the itemId that
 * playLoginGift puts in the bag.
 */
export const samples: Record<number, Sample> = {
  [Panel_FirstRecharge]: { prepare: playFirstRecharge },
  [Panel_FirstRchgGiftUI]: { prepare: playGift },
  [Panel_FirstRechargeLoginGiftUI]: { data: { itemId: 14702 }, prepare: playLoginGift },
};
