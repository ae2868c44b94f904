/*
 * Connects the sign-in messages to their manager and to the badge. The full push carries the
 * complete state, while the answer to the final claim sets just one flag. A push for a single
 * piece is only announced under the name of the full push, so listeners redraw without any change
 * to the manager.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import { DotEvent_SignInCollectTask } from '../../../ids/dotEvents';
import * as Net from '../../../ids/netMessages';
import { ContinueSignInMgr } from './ContinueSignInMgr';

/**
 * Looks the manager up on every call, so that no handler keeps hold of an earlier instance.
 */
const mgr = (): ContinueSignInMgr => ContinueSignInMgr.ins();

export class ContinueSignInMsgHdlr extends MsgHdlr {
  /**
   * Only the final claim has an answer step here, which marks the reward as taken without waiting
   * for a full push.
   */
  static override requests = {
    [Net.NetMsg_CONTINUESIGNIN_FinalRwd]: request('SignInCollectTaskFinalRwdReq', undefined, () => mgr().setRece(), {
      dotsFirst: [[DotEvent_SignInCollectTask]],
    }),
    [Net.NetMsg_CONTINUESIGNIN_Rwd]: request('SignInCollectTaskRwdReq', ({ taskId }: { taskId: number }) => ({ taskId })),
  };
  static override pushes = {
    [Net.NetMsg_CONTINUESIGNIN_onSignInCollectTaskNty]: push(
      'SignInCollectTaskNty',
      ({ received, positions, signInDays, taskIds }) => mgr().initCollectInfo(received, positions, signInDays, taskIds),
      [[DotEvent_SignInCollectTask]],
    ),
  };
  /** A new piece; the whole picture comes with the next full push. */
  static override namedPushes = [
    push('SignInCollectTaskPosNty', (data) => SN.DNM(Net.NetMsg_CONTINUESIGNIN_onSignInCollectTaskNty, data), [[DotEvent_SignInCollectTask]]),
  ];
}
