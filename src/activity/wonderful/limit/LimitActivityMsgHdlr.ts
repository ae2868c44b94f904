/*
 * Carries the server's messages about limited activities into LimitActivityMgr. A push first has
 * its payload stored through mgr(), and names in dotsFirst the badge event that goes with it. The
 * two recharge pushes share one storing function, bound to different activities.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { Activity_LimitActivity_11001, Activity_LimitDailyRecharge } from '../../../ids/activities';
import { DotEvent_ActivityLimitTime, DotEvent_ActivityLimitTotalRecharge, DotEvent_LimitActivityGift } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { LimitActivityMgr } from '../../base/LimitActivityMgr';

/**
 * A function and not a constant, so the manager is looked up when a message comes and not while
 * the modules load.
 */
const mgr = (): LimitActivityMgr => LimitActivityMgr.ins();
/** Badges are told before the panels here. */
const timeDots = { dotsFirst: [[DotEvent_ActivityLimitTime]] } as const;
const rechargeDots = { dotsFirst: [[DotEvent_ActivityLimitTotalRecharge]] } as const;
interface Recharged {
  rmb: number;
  getList: readonly number[];
}
/**
 * The recharge messages do not say which activity they mean, so the id is bound when the table
 * below is built. With the daily id, { rmb: 30, getList: [1] } stores 30 yuan and marks reward 1
 * as taken for that activity alone.
 */
const storeFor =
  (activityId: number) =>
  ({ rmb, getList }: Recharged): void => {
    mgr().setTotalRechargeRmb(activityId, rmb);
    mgr().setTotalRechargeList(activityId, getList);
  };

export class LimitActivityMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_LIMITACTIVITY_ActivityLimitGet]: request('ActivityLimitGetReq', (p: { activityId: number; cfgId: number }) => p),
  };
  static override pushes = {
    [Net.NetMsg_LIMITACTIVITY_onActivityLimitTimeNty]: push('ActivityLimitTimeNty', ({ info }) => mgr().initActivityTimeInfo(info), timeDots),
    [Net.NetMsg_LIMITACTIVITY_onActivityLimitTimeChangeNty]: push(
      'ActivityLimitTimeChangeNty',
      ({ opType, info }) => mgr().setActivityTimeInfo(opType, info),
      timeDots,
    ),
    [Net.NetMsg_LIMITACTIVITY_onActivityLimitTotalRechargeNty]: push(
      'ActivityLimitTotalRechargeNty',
      storeFor(Activity_LimitActivity_11001),
      rechargeDots,
    ),
    [Net.NetMsg_LIMITACTIVITY_onActivityLimitEveryDayTotalRechargeNty]: push(
      'ActivityLimitEveryDayTotalRechargeNty',
      storeFor(Activity_LimitDailyRecharge),
      rechargeDots,
    ),
    [Net.NetMsg_LIMITACTIVITY_onLimitActivityGiftNty]: push('LimitActivityGiftNty', ({ giftIds }) => mgr().setLimitGiftInfos(giftIds), {
      dotsFirst: [[DotEvent_LimitActivityGift]],
    }),
  };
}
