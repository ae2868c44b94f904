import type { Feature } from '../../../app/Feature';
import { Activity_KaifuLBNTerRecharge, Activity_KaifuLuckyBoxNew } from '../../../ids/activities';
import { Panel_LuckyBoxNewUI, Panel_LuckyBoxUI } from '../../../ids/panels';
import { familyTab } from '../../kaifu/rank/RankFamily';
import { boxFamily } from './boxFamily';
import { LuckyBoxMsgHdlr } from './LuckyBoxMsgHdlr';
import { LuckyBoxNewUI } from './LuckyBoxNewUI';
import { LuckyBoxUI } from './LuckyBoxUI';
import { SubLBNTerRechargeUI } from './SubLBNTerRechargeUI';
import { SubLuckyBoxNewUI } from './SubLuckyBoxNewUI';

/** Asks for a first look at the recharge. */
const VISIT_RECHARGE = 1345;

export const luckyBox = {
  panels: { [Panel_LuckyBoxNewUI]: LuckyBoxNewUI, [Panel_LuckyBoxUI]: LuckyBoxUI },
  handlers: [LuckyBoxMsgHdlr],
  activityTabs: [
    familyTab(boxFamily, Activity_KaifuLuckyBoxNew, () => new SubLuckyBoxNewUI()),
    familyTab(boxFamily, Activity_KaifuLBNTerRecharge, (data) => new SubLBNTerRechargeUI(data), { visitDot: VISIT_RECHARGE }),
  ],
} satisfies Feature;
