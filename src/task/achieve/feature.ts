/*
 * Bundles the achievement panel, its dot rules and the start step that initialises AchievementCfg
 * into one feature.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/achieve';
import { Panel_AchievementUI } from '../../ids/panels';
import { AchievementCfg } from './AchievementCfg';
import { AchievementUI } from './AchievementUI';

export const achieve = {
  panels: { [Panel_AchievementUI]: AchievementUI },
  dots,
  start: () => AchievementCfg.ins().init(),
} satisfies Feature;
