import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/kaifu';
import { Panel_KaifuActivityUI } from '../../ids/panels';
import { KaifuActivityMsgHdlr } from './KaifuActivityMsgHdlr';
import { KaifuActivityUI } from './KaifuActivityUI';
import { kaifuTab, Tab_ContinuousRecharge } from './kaifuTabs';
import { SubContinuousRechargeUI } from './SubContinuousRechargeUI';

export const kaifu = {
  panels: { [Panel_KaifuActivityUI]: KaifuActivityUI },
  dots,
  handlers: [KaifuActivityMsgHdlr],
  activityTabs: [kaifuTab(Tab_ContinuousRecharge, (data) => new SubContinuousRechargeUI(data))],
} satisfies Feature;
