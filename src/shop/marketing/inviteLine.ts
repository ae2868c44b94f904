/*
 * Joins two reward tables, for the number of friends and for their level, into one GoalLine. Both
 * tables number their rows independently, so level rows get an offset in the joint ids, which each
 * function takes off again before it asks the config or the manager.
 */
import { SN } from '../../boot/SN';
import { claimBy, goal, type GoalLine } from '../../common/claim/GoalLine';
import { NetMsg_ACTIVITY_GetInviteGift } from '../../ids/netMessages';
import { MarketingActivityCfg } from './MarketingActivityCfg';
import { MarketingActivityMgr } from './MarketingActivityMgr';

const Invite_Num = 1;
const Invite_Lv = 2;
/** Added to the ids of the rewards for the friends' level, which follow those for their number. */
const LV_ROWS = 1000;
/**
 * Holds only while the ids of the number table stay below 1000.
 */
const isLv = (id: number): boolean => id >= LV_ROWS;
const cfg = (): MarketingActivityCfg => MarketingActivityCfg.ins();
const mgr = (): MarketingActivityMgr => MarketingActivityMgr.ins();

function request(id: number): ReturnType<GoalLine['claim']> {
  const giftType = isLv(id) ? Invite_Lv : Invite_Num;
  // Joint id 1002 is sent as giftId 2 with giftType 2; id 2 is sent as giftId 2 with giftType 1.
  return claimBy(NetMsg_ACTIVITY_GetInviteGift, { giftId: id % LV_ROWS, giftType });
}
const isTaken = (id: number): boolean => (isLv(id) ? mgr().isDrawInviteLvReward(id - LV_ROWS) : mgr().isDrawInviteNumReward(id));

/** Rewards for inviting friends, and for the level that they reach. */
export const inviteLine: GoalLine = {
  ids: () => [
    ...cfg().getInviteNumRewardIds(),
    ...cfg()
      .getInviteLvRewardIds()
      .map((id) => LV_ROWS + id),
  ],
  state: (id) =>
    isLv(id)
      ? goal(mgr().getInviteLv(), cfg().getInviteLvRequire(id - LV_ROWS), isTaken(id))
      : goal(mgr().getInviteNum(), cfg().getInviteNumRequire(id), isTaken(id)),
  reward: (id) => (isLv(id) ? cfg().getInviteLvReward(id - LV_ROWS) : cfg().getInviteNumReward(id)),
  text: (id) =>
    isLv(id)
      ? SN.GS('h5_friends_lv_require').replace('LV', String(cfg().getInviteLvRequire(id - LV_ROWS)))
      : SN.GS('h5_friends_num_require').replace('NUM', String(cfg().getInviteNumRequire(id))),
  claim: request,
  /** The server says what is missing. */
  below: (id) => request(id)(),
  // Taken rows sink below open ones. With 1 and 1001 taken, the places are 2, 3, 1002, 10001 and
  // 101001.
  place: (id) => id + (isTaken(id) ? (isLv(id) ? 100_000 : 10_000) : 0),
};
