/*
 * One badge rule that walks the list kept under `Friend_Fans` and lights as soon as `canReceive`
 * accepts one id; an empty list leaves it dark.
 */
import { rule } from '../../app/dot/rule';
import { Badge } from '../../ids/badges';
import { DotEvent_BuddyInfo, DotEvent_FriendValue, DotEvent_RecviveValue } from '../../ids/dotEvents';
import { Func_TownBtn } from '../../ids/functions';
import { Friend_Fans, FriendMgr } from '../../social/friend/FriendMgr';

/** A gift of somebody who still follows the player. */
export const Dot_friendUI_myFollowerUI_receiveBtn = rule(
  () => ({
    func: Func_TownBtn,
    events: [DotEvent_BuddyInfo, DotEvent_FriendValue, DotEvent_RecviveValue],
    test: () =>
      FriendMgr.ins()
        .getAllBuddyInfo(Friend_Fans)
        .some(({ id }) => FriendMgr.ins().canReceive(id)),
  }),
  Badge.FriendGift,
);
