/*
 * Keeps the manager up to date with what the server tells about online draws, and raises the badge
 * when the next draw falls due. A push fills the manager first, and waitForDraw then reads the
 * wait back from it. The single timer lives in due.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { DotEvent_NewcomerLottry } from '../../../ids/dotEvents';
import { NetMsg_NEWPEOPLETREASURE_NewcomerLottry, NetMsg_NEWPEOPLETREASURE_onNewcomerLottryNty } from '../../../ids/netMessages';
import { Clock, type Timer } from '../../../platform/Clock';
import { forThisLogin, single } from '../../../platform/single';
import { NewPeopleTreasureMgr } from './NewPeopleTreasureMgr';

const dots = [[DotEvent_NewcomerLottry]] as const;
const due = single((): { timer?: Timer } => ({}));

/** Raises the badge when the role has been online long enough for its next draw: no message tells that. */
function waitForDraw(): void {
  // A push may come while an older timer still runs; stopping that one keeps a single timer
  // pending.
  due().timer?.stop();
  const seconds = NewPeopleTreasureMgr.ins().getWait();
  // Also ends the chain of timers once the draws are closed or all earned.
  if (seconds <= 0) return;
  const tell = (): void => {
    MsgHdlr.raiseDots(dots);
    waitForDraw();
  };
  // Rounded up to whole seconds: a wait of 9.2 becomes 10000 ms.
  due().timer = Clock.ins().after(Math.ceil(seconds) * 1000, forThisLogin(tell));
}

export class NewPeopleTreasureMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_NEWPEOPLETREASURE_NewcomerLottry]: request('NewcomerLottryReq'),
  };
  static override pushes = {
    [NetMsg_NEWPEOPLETREASURE_onNewcomerLottryNty]: push(
      'NewcomerLottryNty',
      ({ clientStarTime, onlineTime, totalCount, gotIds }) => NewPeopleTreasureMgr.ins().initData(clientStarTime, onlineTime, totalCount, gotIds),
      { after: waitForDraw, dots },
    ),
  };
}
