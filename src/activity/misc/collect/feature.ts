/*
 * Gathers what the collection tasks and the continuous sign-in add to the app: a panel, a message
 * handler and a town icon for each, together with the dot rules. An icon carries the number of the
 * panel it belongs to, so that number must also be a key under "panels".
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/collect';
import { Activity_KaifuCollectTask, Activity_KaifuContinueSignIn } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_CollectTaskUI, Panel_ContinueSignInUI } from '../../../ids/panels';
import { CollectTaskMsgHdlr } from './CollectTaskMsgHdlr';
import { CollectTaskUI } from './CollectTaskUI';
import { ContinueSignInMsgHdlr } from './ContinueSignInMsgHdlr';
import { ContinueSignInUI } from './ContinueSignInUI';

/**
 * "satisfies" checks the shape against Feature but keeps the exact inferred type for those who
 * import it.
 */
export const collect = {
  panels: { [Panel_CollectTaskUI]: CollectTaskUI, [Panel_ContinueSignInUI]: ContinueSignInUI },
  handlers: [CollectTaskMsgHdlr, ContinueSignInMsgHdlr],
  townIcons: {
    recharges: [
      icon('continueSignInGrp', Activity_KaifuContinueSignIn, Panel_ContinueSignInUI, { dot: Badge.ContinueSignInDraw }),
      icon('collectTaskGrp', Activity_KaifuCollectTask, Panel_CollectTaskUI, { dot: Badge.CollectTaskDraw }),
    ],
  },
  dots,
} satisfies Feature;
