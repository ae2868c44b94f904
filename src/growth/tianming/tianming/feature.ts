import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/tianming';
import * as Panel from '../../../ids/panels';
import { TianmingMsgHdlr } from './TianmingMsgHdlr';
import { TianmingUI } from './TianmingUI';

export const tianming = {
  panels: { [Panel.Panel_Tianming]: TianmingUI },
  handlers: [TianmingMsgHdlr],
  dots,
} satisfies Feature;
