/*
 * Takes in the state of the fashion offer and sees to it that its button goes when the time is up.
 * Each push stores its values in OptionalFashionMgr, tells the HUD to look again and may start a
 * timer for the end. That timer tells the HUD and the dots once more, since no push need come at
 * that moment.
 */
import { DotMgr } from '../../../app/dot/DotMgr';
import { NetTimer } from '../../../app/NetTimer';
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_FashionOptionalInfo } from '../../../ids/dotEvents';
import {
  NetMsg_CREATEACTIVITY_onCreateTimeNty,
  NetMsg_OPTIONALFASHION_onFashionOptionalInfoNty,
  NetMsg_OPTIONALFASHION_RecFashionOptional,
} from '../../../ids/netMessages';
import { Clock } from '../../../platform/Clock';
import { forThisLogin, singlePerLogin } from '../../../platform/single';
import { OptionalFashionMgr } from './OptionalFashionMgr';

const dots = [[DotEvent_FashionOptionalInfo]] as const;
/** Milliseconds from the end of the offer until its button goes. */
const GRACE = 5000;
/** The HUD looks again at what it offers. */
const tellHud = (): void => SN.DNM(NetMsg_CREATEACTIVITY_onCreateTimeNty, {});
/** The end of the offer is waited for once in a log-in. */
const offer = singlePerLogin(() => ({ isWaitedFor: false }));

export class OptionalFashionMsgHdlr extends MsgHdlr {
  static override requests = {
    [NetMsg_OPTIONALFASHION_RecFashionOptional]: request('RecFashionOptionalReq', (p: { giftId: number }) => p, undefined, dots),
  };
  static override pushes = {
    [NetMsg_OPTIONALFASHION_onFashionOptionalInfoNty]: push(
      'FashionOptionalInfoNty',
      ({ gifts, activityTime, rechargeRmb }) => {
        const mgr = OptionalFashionMgr.ins();
        mgr.setGifts(gifts);
        mgr.setActivityTime(activityTime);
        mgr.setRmb(rechargeRmb);
      },
      {
        after: ({ activityTime }) => {
          tellHud();
          OptionalFashionMsgHdlr.waitForEnd(activityTime);
        },
        dots,
      },
    ),
  };

  private static waitForEnd(end: number): void {
    // Both times are in seconds: an end of 1000 at server time 990.5 leaves 9.
    const left = Math.floor(end - NetTimer.ins().getServerTime());
    // Pushes come repeatedly, for example after a choice; without the flag each would start a
    // timer of its own. A push whose end has passed leaves the flag unset, so a later one with
    // time left can still start the timer.
    if (left <= 0 || offer().isWaitedFor) return;
    offer().isWaitedFor = true;
    const over = forThisLogin(() => {
      tellHud();
      DotMgr.ins().triggerDotEvent(DotEvent_FashionOptionalInfo);
    });
    // 9 seconds left make 9 * 1000 + 5000 = 14000 ms.
    Clock.ins().after(left * 1000 + GRACE, over);
  }
}
