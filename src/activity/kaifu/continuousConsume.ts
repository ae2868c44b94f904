/*
 * Describes the goals for spending gold on consecutive days, for the claim list to draw and judge.
 * The best streak decides what is reached, so a broken streak takes no reward away, while the text
 * reports the current one.
 */
import { SN } from '../../boot/SN';
import type { GoalLine } from '../../common/claim/GoalLine';
import { GREEN_COLOR1_STR, RED_COLOR1_STR } from '../../common/uiColors';
import { fontTag } from '../../common/uiRichText';
import { Activity_KaifuContinuousConsume } from '../../ids/activities';
import { act } from '../base/act';
import { activityLine } from '../base/activityLine';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { ContinuousConsumeCfg } from './ContinuousConsumeCfg';

/** The days of the streak that goes on, though the best one counts. */
function streakOf(id: number): string {
  const cfg = ContinuousConsumeCfg.ins();
  const mgr = KaifuActivityMgr.ins();
  const days = cfg.getDays(id) ?? 0;
  // Colour and number come from different streaks. With 3 days needed, a best of 4 and a current
  // streak of 1, the text ends in a green （1/3）; with a best of 2 it would be red.
  const colour = mgr.getTopContinConsumeDay() >= days ? GREEN_COLOR1_STR : RED_COLOR1_STR;
  const text = SN.GS('kaifu_continuous_consume_tip')
    .replace('DAY', String(days))
    .replace('GOLD', String(cfg.getGold(id)));
  return text + fontTag(colour, `（${mgr.getCurContinConsumeDay()}/${days}）`);
}

/** Rewards for spending gold on several days in a row. */
export const continuousConsume: GoalLine = activityLine(act(Activity_KaifuContinuousConsume), {
  // These are functions so that table and manager are asked at each use, not when the module
  // loads.
  ids: () => ContinuousConsumeCfg.ins().getAllIds(),
  have: () => KaifuActivityMgr.ins().getTopContinConsumeDay(),
  need: (id) => ContinuousConsumeCfg.ins().getDays(id),
  reward: (id) => ContinuousConsumeCfg.ins().getReward(id),
  text: streakOf,
  weights: { taken: 100000 },
});
