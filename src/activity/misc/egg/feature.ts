import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/egg';
import { Activity_BgBreakGoldEgg, Activity_KaifuCDLR_1152, Activity_KaifuCDLR_1154, Activity_KaifuCDLRRecharge } from '../../../ids/activities';
import { Panel_BreakGoldEggUI } from '../../../ids/panels';
import { GodEquipRankConfig } from '../../kaifu/godEquip/GodEquipRankConfig';
import { familyTab } from '../../kaifu/rank/RankFamily';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import { BreakGoldEggMsgHdlr } from './BreakGoldEggMsgHdlr';
import { BreakGoldEggUI, SubBreakGoldEggUI } from './BreakGoldEggUI';
import { CDLRMsgHdlr } from './CDLRMsgHdlr';
import { EggCell } from './EggCell';
import { SubCDLRGoalUI } from './SubCDLRGoalUI';
import { SubCDLRMainUI } from './SubCDLRMainUI';
import { SubCDLRRechargeUI } from './SubCDLRRechargeUI';

export const egg = {
  panels: { [Panel_BreakGoldEggUI]: BreakGoldEggUI },
  handlers: [BreakGoldEggMsgHdlr, CDLRMsgHdlr],
  cells: { EggCell },
  dots,
  activityTabs: [
    familyTab(GodEquipRankConfig, Activity_KaifuCDLR_1152, () => new SubCDLRMainUI()),
    familyTab(GodEquipRankConfig, Activity_KaifuCDLR_1154, (data) => new SubCDLRGoalUI(data)),
    familyTab(GodEquipRankConfig, Activity_KaifuCDLRRecharge, (data) => new SubCDLRRechargeUI(data)),
    wonderfulTab(Activity_BgBreakGoldEgg, (data) => new SubBreakGoldEggUI(data)),
  ],
} satisfies Feature;
