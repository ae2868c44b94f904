import type { Feature } from '../../../app/Feature';
import { openPanel } from '../../../common/openPanel';
import { Activity_KuafuXLSL } from '../../../ids/activities';
import { Panel_XLSLEnterUI, Panel_XLSLRewardUI } from '../../../ids/panels';
import { XLSLMgr } from './XLSLMgr';
import { XLSLMsgHdlr } from './XLSLMsgHdlr';
import { XLSLRewardUI } from './XLSLRewardUI';

export const xlsl = {
  panels: { [Panel_XLSLRewardUI]: XLSLRewardUI },
  handlers: [XLSLMsgHdlr],
  playActivities: {
    [Activity_KuafuXLSL]: {
      isOpen: () => XLSLMgr.ins().isOpen() && XLSLMgr.ins().isCanTotal(),
      enter: () => openPanel(Panel_XLSLEnterUI),
      hasFinals: () => XLSLMgr.ins().isCanTotal(),
    },
  },
} satisfies Feature;
