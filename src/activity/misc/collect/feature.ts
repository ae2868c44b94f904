import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/collect';
import { Panel_CollectTaskUI, Panel_ContinueSignInUI } from '../../../ids/panels';
import { CollectTaskMsgHdlr } from './CollectTaskMsgHdlr';
import { CollectTaskUI } from './CollectTaskUI';
import { ContinueSignInMsgHdlr } from './ContinueSignInMsgHdlr';
import { ContinueSignInUI } from './ContinueSignInUI';

export const collect = {
  panels: { [Panel_CollectTaskUI]: CollectTaskUI, [Panel_ContinueSignInUI]: ContinueSignInUI },
  handlers: [CollectTaskMsgHdlr, ContinueSignInMsgHdlr],
  dots,
} satisfies Feature;
