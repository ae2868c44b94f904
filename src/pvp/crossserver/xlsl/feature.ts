import type { Feature } from '../../../app/Feature';
import { Panel_XLSLRewardUI } from '../../../ids/panels';
import { XLSLMsgHdlr } from './XLSLMsgHdlr';
import { XLSLRewardUI } from './XLSLRewardUI';

export const xlsl = {
  panels: { [Panel_XLSLRewardUI]: XLSLRewardUI },
  handlers: [XLSLMsgHdlr],
} satisfies Feature;
