import { SN } from '../../boot/SN';
import type { GoalLine } from '../../common/claim/GoalLine';
import { Activity_KaifuContinuousRecharge } from '../../ids/activities';
import { act } from '../base/act';
import { activityLine } from '../base/activityLine';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { ContinuousRechargeCfg } from './ContinuousRechargeCfg';

/** "（2/5）": the days of the streak that goes on, though the best one counts. */
export const streakText = (days: number | undefined, current: number): string =>
  `${SN.GS('kaifu_continuous_recharge_tip').replace('DAY', String(days ?? 0))}（${current}/${days ?? 0}）`;

/** Rewards for recharging on several days in a row. */
export const continuousRecharge: GoalLine = activityLine(act(Activity_KaifuContinuousRecharge), {
  ids: () => ContinuousRechargeCfg.ins().getAllIds(),
  have: () => KaifuActivityMgr.ins().getTopContinuousDay(),
  need: (id) => ContinuousRechargeCfg.ins().getDays(id),
  reward: (id) => ContinuousRechargeCfg.ins().getReward(id),
  text: (id) => streakText(ContinuousRechargeCfg.ins().getDays(id), KaifuActivityMgr.ins().getCurContinuousDay()),
  weights: { taken: 100000 },
});
