import { requestOnce } from '../../boot/NetMsgHdlr';
import type { Claim } from '../../common/claim/GoalLine';
import * as Activity from '../../ids/activities';
import {
  NetMsg_ACTIVITY_ActivityGet,
  NetMsg_COMMONRANK_RankActivityGet,
  NetMsg_KAIFUACTIVITY_KaifuActivityGet,
  NetMsg_KAIFUACTIVITY_XiantongActivityGet,
  NetMsg_LIMITACTIVITY_ActivityLimitGet,
  NetMsg_MINGGEACTIVITY_MinggeActivityGet,
} from '../../ids/netMessages';
import { KaifuActivityMgr } from './KaifuActivityMgr';
import { ActivityMgr } from './ActivityMgr';
import { dayOf, planOf, runningOf, timeOf } from './ActivityTimes';
import { LimitActivityMgr } from './LimitActivityMgr';

/** One activity, whichever manager keeps it. Each call answers for the moment. */
export interface ActivityHandle {
  readonly id: number;
  isOpen(): boolean;
  /** The plan, which says which rows of its tables hold; 0 while it does not run. */
  plan(): number;
  /** The day of the activity: 1 on its first, 0 while it does not run. */
  day(): number;
  /** Server seconds; 0 while it does not run. */
  startTime(): number;
  endTime(): number;
  /** False for activities whose taken rows only their own manager keeps. */
  isTaken(row: number): boolean;
  /** Takes a reward row: `act(5004).claim(row)()`. Outside the server's opening it also buys gift rows with gold. */
  claim(row: number): Claim;
}

/** Of several ids of one feature the first that runs, else the last: `act(festival, wonderful)`. */
export const act = (...ids: readonly [number, ...number[]]): ActivityHandle => new Handle(ids);

class Handle implements ActivityHandle {
  constructor(private readonly ids: readonly number[]) {}
  get id(): number {
    return runningOf(this.ids);
  }
  isOpen = (): boolean => !!timeOf(this.id);
  plan = (): number => planOf(this.id);
  day = (): number => dayOf(this.id);
  startTime = (): number => timeOf(this.id)?.startTime ?? 0;
  endTime = (): number => timeOf(this.id)?.endTime ?? 0;
  isTaken = (row: number): boolean => keepers().some((isTaken) => isTaken(this.id, row));
  claim(row: number): Claim {
    const params = { activityId: this.id, cfgId: row };
    return () => requestOnce(claimOf(params.activityId), params);
  }
}

/** Who keeps the taken rows of activities. No two of them keep the same activity. */
const keepers = (): ((activityId: number, row: number) => boolean)[] => [
  KaifuActivityMgr.ins().isTaken,
  ActivityMgr.ins().isInActivityIdList,
  ActivityMgr.ins().isReceivedInCommonList,
  LimitActivityMgr.ins().isGetRechargeReward,
];

/** Activities that are not claimed as the others of their family. */
const ownClaims: Readonly<Record<number, readonly number[]>> = {
  [NetMsg_KAIFUACTIVITY_XiantongActivityGet]: [
    Activity.Activity_KaifuXiantongUp,
    Activity.Activity_KaifuXiantongRecharge,
    Activity.Activity_KaifuXianJun,
  ],
  [NetMsg_MINGGEACTIVITY_MinggeActivityGet]: [
    Activity.Activity_KaifuMinggeUp,
    Activity.Activity_KaifuMinggeRecharge,
    Activity.Activity_KaifuMinggeSevenStar,
  ],
  [NetMsg_COMMONRANK_RankActivityGet]: [
    Activity.Activity_KaifuChangeProUp,
    Activity.Activity_KaifuChangeProRecharge,
    Activity.Activity_KaifuChangeProLimit,
    Activity.Activity_KaifuJindiHunt,
    Activity.Activity_KaifuXingjunUp,
    Activity.Activity_KaifuXingjunRecharge,
    Activity.Activity_KaifuXingjunLimit,
    Activity.Activity_KaifuFlyUp,
    Activity.Activity_KaifuFlyRecharge,
    Activity.Activity_KaifuFlyLimit,
    Activity.Activity_KaifuTianxianUp,
    Activity.Activity_KaifuTianxianRecharge,
    Activity.Activity_KaifuTianxianLimit,
    Activity.Activity_WonderfulPowerOfFate,
  ],
  [NetMsg_ACTIVITY_ActivityGet]: [Activity.Activity_KaifuQiXingLZ_1177],
};
/** The request that takes a reward of the activity. */
export function claimOf(activityId: number): number {
  const own = Object.entries(ownClaims).find(([, ids]) => ids.includes(activityId));
  if (own) return Number(own[0]);
  if (activityId >= 1000 && activityId < 4000) return NetMsg_KAIFUACTIVITY_KaifuActivityGet;
  return activityId >= 11000 && activityId < 12000 ? NetMsg_LIMITACTIVITY_ActivityLimitGet : NetMsg_ACTIVITY_ActivityGet;
}
