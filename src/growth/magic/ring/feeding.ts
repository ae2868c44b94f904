import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { sortBy } from '../../../common/lists/sortBy';
import type { BagItem } from '../../../common/item/records';
import { NetMsg_MAGIC_RingTipin } from '../../../ids/netMessages';
import { singlePerLogin } from '../../../platform/single';
import { MagicCfg } from '../magic/MagicCfg';
import { MagicMgr } from '../magic/MagicMgr';
import { foodsOf } from './lines';
import { FOOD_SLOTS } from './values';

const mgr = (): MagicMgr => MagicMgr.ins();
const expOf = ({ itemId }: BagItem): number => MagicCfg.ins().getMagicRingProvideExp(itemId);

/** Experience that the ring can still use, beyond what is chosen. */
const missingExp = (ringType: number): number => mgr().getRingTotalExp(ringType, true) - mgr().getRingTotalExp(ringType) - mgr().getSelExp();
export const hasEnough = (ringType: number): boolean => missingExp(ringType) <= 0;

/** Chooses units that are not chosen yet, as long as the ring can use more; the last one may go beyond that. */
function choose(ringType: number, food: BagItem): void {
  const free = food.count - mgr().getUpgradeSelCnt(food.id);
  const units = Math.min(free, Math.ceil(missingExp(ringType) / expOf(food)));
  if (units > 0) mgr().addUpgradeSelId(food.id, units);
}
/** Chooses all food of the bag, in its order. */
export function chooseAll(ringType: number): void {
  for (const food of foodsOf(ringType)) choose(ringType, food);
}
/** Chooses as many entries as the panel has places for, the richest first. */
export function chooseBest(ringType: number): void {
  mgr().resetUpgradeSelIds();
  for (const food of sortBy(foodsOf(ringType), (one) => -expOf(one)).slice(0, FOOD_SLOTS)) choose(ringType, food);
}

const meal = singlePerLogin(() => ({ isOut: false }));
export const isFeeding = (): boolean => meal().isOut;
/** Whichever panel asks, the next meal waits for the answer to the last. */
export function feed(typeId: number, items: { ck: number; cv: number }[], fed: () => void = () => {}): void {
  const mine = meal();
  if (mine.isOut || !items.length) return;
  mine.isOut = true;
  const answered = (): void => void (mine.isOut = false);
  const done = (): void => {
    answered();
    fed();
  };
  NetMsgHdlr.ins().requestMsg(NetMsg_MAGIC_RingTipin, { typeId, items }, done, null, answered);
}
