/*
 * Lights the red packet dot when the manager says that one can be robbed. The rule listens only to
 * the opening and state of activities, not to an event of its own.
 */
import { FestivalRedPacketMgr } from '../../activity/festival/redPacket/FestivalRedPacketMgr';
import { rule } from '../../app/dot/rule';
import { DotEvent_ActivityOpenChange, DotEvent_ActivityStateChange } from '../../ids/dotEvents';

/** A share of a red packet waits for the player. */
export const Dot_festivalActivityUI_subFestivalRedPacketUI_rob = rule((activityId: number, func: number) => ({
  func,
  act: activityId,
  events: [DotEvent_ActivityOpenChange, DotEvent_ActivityStateChange],
  test: () => FestivalRedPacketMgr.ins().isCanRobRedPacket(),
}));
