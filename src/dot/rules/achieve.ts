import { DotUtil } from '../../app/dot/DotUtil';
import { dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { DotEvent_achievement_draw, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_Achievement } from '../../ids/functions';
import { AchievementCfg } from '../../task/achieve/AchievementCfg';
import { hasReady } from '../../task/achieve/achievementState';

export const Dot_achievement_draw = rule((type: number) => ({
  func: Func_Achievement,
  events: [DotEvent_PlayerUpgrade, DotEvent_achievement_draw],
  test: () => hasReady(type),
}));
export const reg_achievementUI = (): DotRow[] =>
  AchievementCfg.ins()
    .getAchievementTypes()
    .map((type) => dot('Dot_achievement_draw', DotUtil.genAchievementDotType(type), type));
