import * as Activity from '../../ids/activities';
import { ActivityMgr } from '../base/ActivityMgr';
import { KaifuActivityMgr } from '../base/KaifuActivityMgr';
import { HuiguiBuffActivityCfg } from '../hefu/huigui/HuiguiBuffActivityCfg';
import { FestivalDoubleCfg } from './explor/FestivalDoubleCfg';

/** The activity that doubles rewards: the festival's, or that of the wonderful activities. */
const adventures = [Activity.Activity_FestivalAdventureDouble, Activity.Activity_WonderfulAdventureDouble];
const dungeons = [Activity.Activity_FestivalFubenDouble, Activity.Activity_WonderfulFubenDouble];
function doubledBy(ids: readonly number[]): number[] {
  const running = ids.find((id) => ActivityMgr.ins().isActivityOpen(id));
  return running ? FestivalDoubleCfg.ins().getAllFuncIds(running) : [];
}
const returns = [Activity.Activity_HuiguiNationalDouble, Activity.Activity_HuiguiBuffActivity_10005];

/** Functions whose rewards an activity changes. */
export class NationalDoubleUtil {
  /** The functions that bring twice as much; one may stand there twice. */
  static getAllFanbeiFuncIds(): readonly number[] {
    return [...doubledBy(adventures), ...doubledBy(dungeons)];
  }
  /** The functions that bring more to players who have come back. */
  static getAllZhuanshuFuncIds(): readonly number[] {
    return returns.some((id) => KaifuActivityMgr.ins().isActivityOpen(id)) ? HuiguiBuffActivityCfg.ins().getAllFuncIds() : [];
  }
}
