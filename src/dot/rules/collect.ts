import { ContinueSignInUtil } from '../../activity/misc/collect/ContinueSignInUtil';
import { signInDays, signInPicture } from '../../activity/misc/collect/signInLines';
import { rule } from '../../app/dot/rule';
import { anyReady } from '../../common/claim/GoalLine';
import * as Event from '../../ids/dotEvents';
import { Func_ContinueSignIn } from '../../ids/functions';

export const Dot_continueSignInUI_draw = rule(
  () => ({
    func: Func_ContinueSignIn,
    events: [Event.DotEvent_ActivityGift, Event.DotEvent_ActivityOpenChange, Event.DotEvent_ActivityStateChange, Event.DotEvent_SignInCollectTask],
    test: () => ContinueSignInUtil.checkSignInOpen() && (anyReady(signInPicture) || anyReady(signInDays)),
  }),
  713,
);
