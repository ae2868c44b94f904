/*
 * Passes the messages shared by several families of rank activities to the manager of the family
 * concerned. The activity id in a push picks an entry of `states`, and that manager stores the
 * amounts, tasks or steps together with the gifts already taken. The request and the pushes all
 * name the same badge event.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import * as Activity from '../../../ids/activities';
import { DotEvent_RankActivity } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { ChangeProRankMgr } from './changepro/ChangeProRankMgr';
import { JindiHuntMgr } from './changepro/JindiHuntMgr';
import { FlyRankMgr } from './fly/FlyRankMgr';
import type { RankState } from './RankState';
import { TianxianRankMgr } from './tianxian/TianxianRankMgr';
import { XingjunRankMgr } from './xingjun/XingjunRankMgr';

const dots = [[DotEvent_RankActivity]] as const;

/** The state that keeps what the server tells of an activity. */
const states: Readonly<Record<number, (() => RankState) | undefined>> = {
  // Entries are functions, so a manager is fetched when a message arrives and not while this
  // module loads. The three activities of a family lead to one manager, which therefore holds the
  // state of all three.
  [Activity.Activity_KaifuChangeProUp]: () => ChangeProRankMgr.ins(),
  [Activity.Activity_KaifuChangeProLimit]: () => ChangeProRankMgr.ins(),
  [Activity.Activity_KaifuChangeProRecharge]: () => ChangeProRankMgr.ins(),
  // This hunt has a manager of its own, apart from the others around the change of profession.
  [Activity.Activity_KaifuJindiHunt]: () => JindiHuntMgr.ins(),
  [Activity.Activity_KaifuXingjunUp]: () => XingjunRankMgr.ins(),
  [Activity.Activity_KaifuXingjunLimit]: () => XingjunRankMgr.ins(),
  [Activity.Activity_KaifuXingjunRecharge]: () => XingjunRankMgr.ins(),
  [Activity.Activity_KaifuFlyUp]: () => FlyRankMgr.ins(),
  [Activity.Activity_KaifuFlyLimit]: () => FlyRankMgr.ins(),
  [Activity.Activity_KaifuFlyRecharge]: () => FlyRankMgr.ins(),
  [Activity.Activity_KaifuTianxianUp]: () => TianxianRankMgr.ins(),
  [Activity.Activity_KaifuTianxianLimit]: () => TianxianRankMgr.ins(),
  [Activity.Activity_KaifuTianxianRecharge]: () => TianxianRankMgr.ins(),
};

/** The families of rank activities. */
export class CommonRankMsgHdlr extends MsgHdlr {
  /**
   * Sends the activity and the row of its table. Nothing is written to `states` here; the lists of
   * gifts taken reach the managers through the pushes below.
   */
  static override requests = {
    [Net.NetMsg_COMMONRANK_RankActivityGet]: request(
      'RankActivityGetReq',
      ({ activityId, cfgId }: { activityId: number; cfgId: number }) => ({ activityId, cfgId }),
      undefined,
      dots,
    ),
  };
  /**
   * An id without an entry in `states` is skipped quietly by `?.`, so a new activity needs its
   * line there before its data is kept. The recharge and upgrade handlers pass the id on, but the
   * task handler doesn't, so `initLimitInfo` can't tell from its arguments which activity was
   * meant.
   */
  static override pushes = {
    [Net.NetMsg_COMMONRANK_onRankActivityRechargeNty]: push(
      'RankActivityRechargeNty',
      ({ activityId, rmb, rechargeGifts }) => states[activityId]?.().initRechargeInfo(activityId, rmb, rechargeGifts),
      dots,
    ),
    [Net.NetMsg_COMMONRANK_onRankActivityTaskNty]: push(
      'RankActivityTaskNty',
      ({ activityId, taskData, gotGiftIds, complexTaskData, innerComplexTaskData }) =>
        states[activityId]?.().initLimitInfo(taskData, gotGiftIds, complexTaskData, innerComplexTaskData),
      dots,
    ),
    [Net.NetMsg_COMMONRANK_onRankActivityUpgradeNty]: push(
      'RankActivityUpgradeNty',
      ({ activityId, upgradeData, gotGiftIds }) => states[activityId]?.().initUpInfo(activityId, upgradeData, gotGiftIds),
      dots,
    ),
  };
}
