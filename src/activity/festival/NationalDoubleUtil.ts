import { Activity_HuiguiBuffActivity_10005, Activity_HuiguiNationalDouble } from '../../ids/activities';
import { HuiguiBuffActivityCfg } from '../hefu/huigui/HuiguiBuffActivityCfg';
import { KaifuActivityMgr } from '../kaifu/KaifuActivityMgr';

/** Functions whose rewards an activity changes. pending: the festival's double rewards */
export class NationalDoubleUtil {
  static getAllFanbeiFuncIds(): readonly number[] {
    return [];
  }
  /** Those that bring more to players who have come back. */
  static getAllZhuanshuFuncIds(): readonly number[] {
    const runs = [Activity_HuiguiNationalDouble, Activity_HuiguiBuffActivity_10005].some((id) => KaifuActivityMgr.ins().isActivityOpen(id));
    return runs ? HuiguiBuffActivityCfg.ins().getAllFuncIds() : [];
  }
}
