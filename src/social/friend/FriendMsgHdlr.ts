import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_BuddyInfo, DotEvent_FriendValue, DotEvent_RecviveValue } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { FriendMgr } from './FriendMgr';

const friends = FriendMgr.ins;
/** What a buddy request does. */
export const Buddy_Follow = 1;
export const Buddy_Unfollow = 2;
export const Buddy_Block = 3;
export const Buddy_Unblock = 4;
/** The ways of a gift. */
export const Gift_Send = 1;
export const Gift_Receive = 2;

interface Gifts {
  sent: readonly number[];
  received: readonly number[];
  waiting: readonly number[];
}
function initGifts({ sent, received, waiting }: Gifts): void {
  friends().initSendList(sent);
  friends().initReceiveList(received);
  friends().initReceiveQueue(waiting);
}
const changed = [[DotEvent_BuddyInfo]] as const;

export class FriendMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_FRIEND_onBuddyOperate]: request('BuddyOperateReq', (p: { type: number; id: number }) => p),
    [Net.NetMsg_FRIEND_onAddBuddyByName]: request('AddBuddyByNameReq', (p: { name: string }) => p),
    [Net.NetMsg_FRIEND_onGetRecommendFriendList]: request('GetRecommendFriendListReq', undefined, ({ Info }) =>
      friends().initRecommendBuddyInfo(Info),
    ),
    [Net.NetMsg_FRIEND_onFriendValue]: request(
      'FriendValueReq',
      (p: { id: number; type: number }) => p,
      ({ type, id }) => (type === Gift_Send ? friends().updateSendList(id) : friends().updateReceiveList(id)),
      [[DotEvent_FriendValue]],
    ),
    [Net.NetMsg_FRIEND_FriendValueAll]: request(
      'FriendValueAllReq',
      (p: { type: number }) => p,
      ({ newSendList, newReceiveList, newReceiveQueue }) => initGifts({ sent: newSendList, received: newReceiveList, waiting: newReceiveQueue }),
      { sent: () => MsgHdlr.raiseDots(changed), dots: changed },
    ),
  };
  static override pushes = {
    [Net.NetMsg_FRIEND_onBuddyInfoNty]: push(
      'BuddyInfoNty',
      ({ info, sendList, receiveList, receiveQueue }) => {
        friends().initBuddyInfo(info);
        initGifts({ sent: sendList, received: receiveList, waiting: receiveQueue });
      },
      changed,
    ),
    [Net.NetMsg_FRIEND_onBuddyUpdateNty]: push(
      'BuddyUpdateNty',
      ({ infos }) => {
        friends().updateBuddyInfo(infos);
        friends().updateRecommendBuddyInfo(infos);
      },
      changed,
    ),
    [Net.NetMsg_FRIEND_onRecviveValueNty]: push('RecviveValueNty', ({ id }) => friends().updateReceiveQueue(id), [[DotEvent_RecviveValue]]),
  };
}
