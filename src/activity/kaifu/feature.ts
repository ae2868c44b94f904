/*
 * Gathers what this feature offers into one object: panels by their ids, dot rules, message
 * handlers, town icons and activity tabs. Panels are listed as classes, while each tab comes with
 * a factory that takes its data, so no page is built when this module loads.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/kaifu';
import * as Panel from '../../ids/panels';
import { KaifuActivityMsgHdlr } from './KaifuActivityMsgHdlr';
import { KaifuActivityUI } from './KaifuActivityUI';
import * as Tab from './kaifuTabs';
import { MContinuousConsumeUI, SubContinuousConsumeUI } from './SubContinuousConsumeUI';
import { MContinuousRechargeUI, SubContinuousRechargeUI } from './SubContinuousRechargeUI';
import { SubGroupRechargeUI } from './SubGroupRechargeUI';
import { MTotalRechargeUI, SubTotalRechargeUI } from './SubTotalRechargeUI';
import { SubTotalConsumeUI, TotalConsumeUI } from './TotalConsumeUI';
import { townIcons } from './townIcons';

/**
 * A panel or tab class is reachable through this object only if it is entered here under its id.
 * The closing satisfies checks the shape against Feature yet keeps the exact type of the object,
 * so its keys stay known to the compiler.
 */
export const kaifu = {
  panels: {
    [Panel.Panel_KaifuActivityUI]: KaifuActivityUI,
    [Panel.Panel_TotalConsumeUI]: TotalConsumeUI,
    [Panel.Panel_MTotalRechargeUI]: MTotalRechargeUI,
    [Panel.Panel_MContinuousRechargeUI]: MContinuousRechargeUI,
    [Panel.Panel_MContinuousConsumeUI]: MContinuousConsumeUI,
  },
  dots,
  handlers: [KaifuActivityMsgHdlr],
  townIcons,
  activityTabs: [
    Tab.kaifuTab(Tab.Tab_ContinuousRecharge, (data) => new SubContinuousRechargeUI(data)),
    Tab.kaifuTab(Tab.Tab_ContinuousConsume, (data) => new SubContinuousConsumeUI(data)),
    Tab.kaifuTab(Tab.Tab_TotalRecharge, (data) => new SubTotalRechargeUI(data)),
    Tab.kaifuTab(Tab.Tab_TotalConsume, (data) => new SubTotalConsumeUI(data)),
    Tab.kaifuTab(Tab.Tab_GroupRecharge, (data) => new SubGroupRechargeUI(data)),
  ],
} satisfies Feature;
