import type { Feature } from '../../../app/Feature';
import { openPanel } from '../../../common/openPanel';
import { Activity_KuafuXLSL } from '../../../ids/activities';
import * as Panel from '../../../ids/panels';
import { XLSLHurtRankUI, XLSLScoreRankUI } from './rankPanels';
import { XLSLBuffDetailedUI } from './XLSLBuffDetailedUI';
import { XLSLEnterUI } from './XLSLEnterUI';
import { XLSLMgr } from './XLSLMgr';
import { XLSLMsgHdlr } from './XLSLMsgHdlr';
import { XLSLReviveUI } from './XLSLReviveUI';
import { XLSLRewardUI } from './XLSLRewardUI';
import { XLSLRewardViewUI } from './XLSLRewardViewUI';

export const xlsl = {
  panels: {
    [Panel.Panel_XLSLEnterUI]: XLSLEnterUI,
    [Panel.Panel_XLSLBuffDetailedUI]: XLSLBuffDetailedUI,
    [Panel.Panel_XLSLScoreRankUI]: XLSLScoreRankUI,
    [Panel.Panel_XLSLHurtRankUI]: XLSLHurtRankUI,
    [Panel.Panel_XLSLReviveUI]: XLSLReviveUI,
    [Panel.Panel_XLSLRewardUI]: XLSLRewardUI,
    [Panel.Panel_XLSLRewardViewUI]: XLSLRewardViewUI,
  },
  smallPanels: [Panel.Panel_XLSLScoreRankUI, Panel.Panel_XLSLHurtRankUI],
  handlers: [XLSLMsgHdlr],
  playActivities: {
    [Activity_KuafuXLSL]: {
      isOpen: () => XLSLMgr.ins().isOpen() && XLSLMgr.ins().isCanTotal(),
      enter: () => openPanel(Panel.Panel_XLSLEnterUI),
      hasFinals: () => XLSLMgr.ins().isCanTotal(),
    },
  },
} satisfies Feature;
