/*
 * Adapts the talisman worn in one slot to the line shape that xilian panels work with, and builds
 * the data of a roll request. The slot is passed as a function and the worn id is looked up on
 * each call, so a line that is kept follows a change of slot or talisman. The row locks are shared
 * by every line made here.
 */
import { SN } from '../../../boot/SN';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../../ids/costs';
import { singlePerRole } from '../../../platform/single';
import { RowLocks } from '../xilian/RowLocks';
import type { XilianLine } from '../xilian/XilianLine';
import { newXilianAttrs, xilianAttrs } from './capacity';
import { TalismanCfg } from './TalismanCfg';
import { TalismanMgr } from './TalismanMgr';

/** Of each slot, for both panels. */
const locks = singlePerRole(() => new RowLocks());

/** The talisman in a slot. */
export function talismanXilian(slot: () => number, roll: XilianLine['roll']): XilianLine {
  const mgr = (): TalismanMgr => TalismanMgr.ins();
  const worn = (): number => mgr().getLibFabaoId(slot());
  return {
    table: TalismanCfg.ins(),
    locks,
    id: slot,
    attrs: () => xilianAttrs(worn()),
    newAttrs: () => newXilianAttrs(worn()),
    itemId: () => mgr().getTalismanXilianItemId(),
    itemCost: () => mgr().getTalismanXilianItemCost(),
    goldCost: () => mgr().getTalismanXilianGoldCost(),
    lossTip: 'fabao_xilian_tip',
    // Not a pure test: with nothing worn it also reports through SN.AMTK before it refuses.
    canRoll: () => {
      if (!worn()) SN.AMTK('fabao_xilian_not_equiped');
      return !!worn();
    },
    roll,
  };
}
/**
 * The id sent is that of the worn talisman, not the slot number.
 */
export const rollRequest = (slot: number, byGold: boolean, lockIndexes: number[]): { id: number; costType: number; lockIndexes: number[] } => ({
  id: TalismanMgr.ins().getLibFabaoId(slot),
  costType: byGold ? Cost_AutoBuyGold : Cost_ItemOnly,
  lockIndexes,
});
