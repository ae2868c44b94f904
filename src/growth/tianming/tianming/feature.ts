/*
 * Gathers the panels, the cell, the message handler and the badge rules of destiny into one object
 * for the app. Panels are keyed by the ids with which other code opens them, so callers need not
 * import the classes.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/tianming';
import * as Panel from '../../../ids/panels';
import { TianmingDetailUI } from './TianmingDetailUI';
import { TianmingDuantiUI } from './TianmingDuantiUI';
import { TianmingHuyouDetailUI } from './TianmingHuyouDetailUI';
import { TianmingHuyouSkillTipUI } from './TianmingHuyouSkillTipUI';
import { TianmingHuyouUI } from './TianmingHuyouUI';
import { TianmingMsgHdlr } from './TianmingMsgHdlr';
import { TianmingUI } from './TianmingUI';
import { TianmingZhenshenDetailUI } from './TianmingZhenshenDetailUI';
import { TianmingZhenshenUI } from './TianmingZhenshenUI';
import { ZhenshenFoodCell } from './ZhenshenFoodCell';

/**
 * Five of the eight panels are also listed as small; the hub, the true bodies and the guard are
 * not. The cell's key is its class name through the shorthand, so renaming the class changes the
 * key too. The satisfies check keeps the exact types of the entries.
 */
export const tianming = {
  panels: {
    [Panel.Panel_Tianming]: TianmingUI,
    [Panel.Panel_TianmingZhenshenUI]: TianmingZhenshenUI,
    [Panel.Panel_TianmingHuyouUI]: TianmingHuyouUI,
    [Panel.Panel_TianmingDuantiUI]: TianmingDuantiUI,
    [Panel.Panel_TianmingHuyouSkillTipUI]: TianmingHuyouSkillTipUI,
    [Panel.Panel_TianmingZhenshenDetailUI]: TianmingZhenshenDetailUI,
    [Panel.Panel_TianmingHuyouDetailUI]: TianmingHuyouDetailUI,
    [Panel.Panel_TianmingDetailUI]: TianmingDetailUI,
  },
  smallPanels: [
    Panel.Panel_TianmingDuantiUI,
    Panel.Panel_TianmingHuyouSkillTipUI,
    Panel.Panel_TianmingZhenshenDetailUI,
    Panel.Panel_TianmingHuyouDetailUI,
    Panel.Panel_TianmingDetailUI,
  ],
  cells: { ZhenshenFoodCell },
  handlers: [TianmingMsgHdlr],
  dots,
} satisfies Feature;
