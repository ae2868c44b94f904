/*
 * One badge rule for the challenge button, which reads the function's visibility and the state of
 * the contest whenever its test runs.
 */
import { rule } from '../../app/dot/rule';
import { FuncCfg } from '../../app/FuncCfg';
import { Badge } from '../../ids/badges';
import { DotEvent_FlyHegemonyUserInfo, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_FlyUpFight } from '../../ids/functions';
import { FlyUpFightMgr } from '../../pvp/arena/flyUpFight/FlyUpFightMgr';

/** The contest is on, and challenges are left. */
export const Dot_arenaUI_subFlyUpFightUI_challenge = rule(
  () => ({
    func: Func_FlyUpFight,
    events: [DotEvent_FlyHegemonyUserInfo, DotEvent_PlayerUpgrade],
    // Checked from left to right, so the count is asked for only while the contest is open.
    test: () => FuncCfg.ins().isVisible(Func_FlyUpFight) && FlyUpFightMgr.ins().getIsOpen() && FlyUpFightMgr.ins().getCurrentAvaiableCount() > 0,
  }),
  Badge.FlyUpFightChallenge,
);
