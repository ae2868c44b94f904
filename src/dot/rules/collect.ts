/*
 * Lights the dots of the sign-in page and of the collect task page while a reward can be taken.
 * Both rules hold no state: they listen for activity changes and for the event of their own page,
 * and their tests ask the utilities and managers.
 */
import { CollectTaskMgr } from '../../activity/misc/collect/CollectTaskMgr';
import { ContinueSignInUtil } from '../../activity/misc/collect/ContinueSignInUtil';
import { signInDays, signInPicture } from '../../activity/misc/collect/signInLines';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import { Activity_KaifuCollectTask } from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Event from '../../ids/dotEvents';
import { Func_ContinueSignIn } from '../../ids/functions';

export const Dot_continueSignInUI_draw = rule(
  () => ({
    func: Func_ContinueSignIn,
    events: [Event.DotEvent_ActivityGift, Event.DotEvent_ActivityOpenChange, Event.DotEvent_ActivityStateChange, Event.DotEvent_SignInCollectTask],
    // The opening check covers both lines, so a ready reward doesn't show while sign-in is closed.
    // Either the picture or the days suffice.
    test: () => ContinueSignInUtil.checkSignInOpen() && (anyReady(signInPicture) || anyReady(signInDays)),
  }),
  Badge.ContinueSignInDraw,
);
export const Dot_collectTaskUI_draw = rule(
  () => ({
    act: [Activity_KaifuCollectTask, 'kaifu'],
    events: [Event.DotEvent_CollectTask, Event.DotEvent_ActivityOpenChange],
    test: () => CollectTaskMgr.ins().hasRewardToReceive(),
  }),
  Badge.CollectTaskDraw,
);
