/*
 * Lights the dots of three tower modes. For the demon tower and the eighty-one tower it looks for
 * a reward box that was reached and not claimed, through one shared function that gets the config,
 * the floor passed and a lookup of claimed boxes. The third mode has one dot for attempts left and
 * one for first pass rewards.
 */
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import { Func_Demon, Func_EightyOne, Func_XingjunDazhen } from '../../ids/functions';
import { DungeonMgr } from '../../pve/dungeon/DungeonMgr';
import type { StageTowerCfg } from '../../pve/StageTowerCfg';
import { DemonCfg } from '../../pve/tower/DemonCfg';
import { DemonMgr } from '../../pve/tower/DemonMgr';
import { EightyOneCfg } from '../../pve/tower/EightyOneCfg';
import { firstPasses } from '../../pve/tower/firstPasses';
import { XingjunDazhenMgr } from '../../pve/tower/XingjunDazhenMgr';

/**
 * Shared by the two box rules, which each add their own award event; the third mode does not use
 * it.
 */
const events = [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_GuanqiaAward, Dot.DotEvent_DragonGet, Dot.DotEvent_DungeonChallenge];

/** A box is reached and not claimed. */
function hasBox(cfg: StageTowerCfg, passed: number, isGot: (boxId: number) => boolean): boolean {
  // Relies on box ids rising with the floors, since reaching one box counts as reaching all with a
  // lower id. If the highest reached is 3 and 1 and 2 are claimed, box 3 lights the dot, while 4
  // is ignored.
  const reached = cfg.getAwardIdByMaxGuanqia(passed);
  return cfg.getAllAwardId().some((boxId) => boxId <= reached && !isGot(boxId));
}
export const Dot_fubenUI_subDemonUI_draw = rule(
  () => ({
    func: Func_Demon,
    events: [...events, Dot.DotEvent_DemonAward],
    // Passed floor and claimed boxes must come from the same manager, here the one for demons.
    test: () => hasBox(DemonCfg.ins(), DemonMgr.ins().getDemonPassLayer(), (boxId) => DemonMgr.ins().isInBoxGotList(boxId)),
  }),
  Badge.DemonDraw,
);
export const Dot_fubenUI_subEightyOneUI_draw = rule(
  () => ({
    func: Func_EightyOne,
    events: [...events, Dot.DotEvent_EightyOneAward],
    // This tower keeps its progress and its claimed boxes in the dungeon manager, not in one of
    // its own.
    test: () => hasBox(EightyOneCfg.ins(), DungeonMgr.ins().getEightyOnePassLayer(), (boxId) => DungeonMgr.ins().isInBoxGotList(boxId)),
  }),
  Badge.EightyOneDraw,
);

export const Dot_fubenUI_subXingjunDazhenUI_challenge = rule(
  () => ({
    func: Func_XingjunDazhen,
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_XingxiuDungeonInfo],
    // Attempts alone are not enough: once the mode is finished, any that remain no longer light
    // the dot.
    test: () => XingjunDazhenMgr.ins().getCurrentAvaiableCount() > 0 && !XingjunDazhenMgr.ins().isFinished(),
  }),
  Badge.XingjunDazhenChallenge,
);
export const Dot_fubenUI_subXingjunDazhenUI_reward = rule(
  () => ({
    func: Func_XingjunDazhen,
    events: [Dot.DotEvent_PlayerUpgrade, Dot.DotEvent_XingxiuDungeonInfo, Dot.DotEvent_XingxiuGetGift],
    // Independent of the attempts, so a reward can still show after the last one is used.
    test: () => anyReady(firstPasses),
  }),
  Badge.XingjunDazhenReward,
);
