/*
 * Shows a dot on the button that raises all skills at once, as long as the manager returns at
 * least one skill entry to raise.
 */
import { dot } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { DotEvent_CoinChange, DotEvent_PlayerUpgrade, DotEvent_SkillUpgrade } from '../../ids/dotEvents';
import { SkillMgr } from '../../role/skill/SkillMgr';

const UP_ALL = 9401;

export const Dot_roleUI_subSkillUI_upAllBtn = rule(() => ({
  events: [DotEvent_PlayerUpgrade, DotEvent_CoinChange, DotEvent_SkillUpgrade],
  test: () => SkillMgr.ins().getUpAllSkillData().length > 0,
}));
/**
 * The string repeats the name of the rule exported above, so a rename has to touch both.
 */
export const reg_roleUI_subSkillUI = [dot('Dot_roleUI_subSkillUI_upAllBtn', UP_ALL)];
