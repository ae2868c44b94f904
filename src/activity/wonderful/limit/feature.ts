import type { Feature } from '../../../app/Feature';
import { Panel_LimitActivityUI } from '../../../ids/panels';
import { LimitActivityMsgHdlr } from './LimitActivityMsgHdlr';
import { LimitActivityUI } from './LimitActivityUI';

export const limit = { panels: { [Panel_LimitActivityUI]: LimitActivityUI }, handlers: [LimitActivityMsgHdlr] } satisfies Feature;
