/*
 * Answers, for each part of the practice hub, whether something can be drawn, promoted or hunted
 * now. Each check reads progress from a manager and the requirement from the matching config
 * table. Where a reward hangs on reaching a number, both go through goal together with whether it
 * is already drawn. Nothing is stored here, so each call gives the answer for the present state
 * and level.
 */
import { claimBy, goal, type GoalLine } from '../../common/claim/GoalLine';
import { SN } from '../../boot/SN';
import { NetMsg_LILIAN_GuajiReward } from '../../ids/netMessages';
import { RoleMgr } from '../../role/RoleMgr';
import { LilianGuajiCfg } from './LilianGuajiCfg';
import { LilianGuanzhiCfg } from './LilianGuanzhiCfg';
import { LilianGuanzhiMgr } from './LilianGuanzhiMgr';
import { LilianTeamCfg } from './LilianTeamCfg';
import { LilianZhuoguiCfg } from './LilianZhuoguiCfg';
import { LilianZhuoguiMgr } from './LilianZhuoguiMgr';
import { LilianGuajiMgr, LilianTeamMgr } from './waves';

const lv = (): number => RoleMgr.ins().getLv();

/** The rewards of the idle routine, drawn one after the other. */
export const guajiRewards: GoalLine = {
  ids: () => Array.from({ length: LilianGuajiCfg.ins().getMaxIndex() }, (_, i) => i + 1),
  state: (index) => {
    const { wave, drawn } = { wave: LilianGuajiMgr.ins().getWave(), drawn: LilianGuajiMgr.ins().getRewardIndex() };
    // Rewards are drawn in order, so only the one after the last drawn can be open: with 2 drawn,
    // index 3 goes on to the comparison with the wave and index 4 is locked, however high the wave
    // is.
    if (index > drawn + 1) return 'locked';
    return goal(wave, LilianGuajiCfg.ins().getRingByLv(index, lv()), index <= drawn);
  },
  reward: (index) => LilianGuajiCfg.ins().getExpAndRewardByLv(index, lv()),
  claim: () => claimBy(NetMsg_LILIAN_GuajiReward, undefined),
  text: (index) => SN.GS('lilian_guaji_ring').replace('NUM', String(LilianGuajiCfg.ins().getRingByLv(index, lv()) ?? 0)),
};

export const isTeamRewardReady = (): boolean =>
  goal(LilianTeamMgr.ins().getWave(), LilianTeamCfg.ins().getRing(lv()), LilianTeamMgr.ins().hasRewardDraw()) === 'ready';

export const isSalaryReady = (): boolean =>
  LilianGuanzhiCfg.ins().getDailyReward(LilianGuanzhiMgr.ins().getLevel()).length > 0 && LilianGuanzhiMgr.ins().getGuanzhiRwdFlag();

export function canBePromoted(): boolean {
  const cfg = LilianGuanzhiCfg.ins();
  const office = LilianGuanzhiMgr.ins();
  // The level is checked first, so the table is not asked for an office above the last. At level 3
  // the experience held is compared with the row of level 4.
  return office.getLevel() < cfg.getMaxLv() && goal(office.getExp(), cfg.getExp(office.getLevel() + 1), false) === 'ready';
}

/** The hunt has chances and a reason to use them now: the extra reward, or that no more can be kept. */
export function isHuntWorthwhile(): boolean {
  const ghosts = LilianZhuoguiMgr.ins();
  if (ghosts.getLeftTimes() <= 0) return false;
  // With the extra reward drawn, only a full stock of chances counts: with a maximum of 10, 9 left
  // gives false and 10 gives true.
  if (ghosts.hasDrawReward()) return ghosts.getLeftTimes() >= ghosts.getMaxTimes();
  return ghosts.getCurTimes() < LilianZhuoguiCfg.ins().getExtraTimes(lv());
}
export function isExtraRewardReady(): boolean {
  const ghosts = LilianZhuoguiMgr.ins();
  const need = LilianZhuoguiCfg.ins().getExtraTimes(lv());
  // A requirement of 0 means no extra reward at this level; without this test 0 hunts would
  // already satisfy it.
  return need > 0 && !ghosts.hasDrawReward() && ghosts.getCurTimes() >= need;
}
