/*
 * Registers the egg hunt and the gold eggs with the app: panels, message handlers, cells, the town
 * icon, badge rules and activity tabs. The hunt, its goals and its recharges become tabs of the
 * GodEquipRankConfig family. The gold eggs have two homes, a panel of their own and a tab among
 * the wonderful activities, and the town icon picks between them.
 */
import type { Feature } from '../../../app/Feature';
import { icon, type Target } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/egg';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_BreakGoldEggUI, Panel_WonderfulActivityUI } from '../../../ids/panels';
import { ActivityMgr } from '../../base/ActivityMgr';
import { GodEquipRankConfig } from '../../kaifu/godEquip/GodEquipRankConfig';
import { familyTab } from '../../kaifu/rank/RankFamily';
import { Tab_GoldEggs, wonderfulTab } from '../../wonderful/wonderfulTabs';
import { BreakGoldEggMsgHdlr } from './BreakGoldEggMsgHdlr';
import { BreakGoldEggUI, SubBreakGoldEggUI } from './BreakGoldEggUI';
import { CDLRMsgHdlr } from './CDLRMsgHdlr';
import { EggCell } from './EggCell';
import { SubCDLRGoalUI } from './SubCDLRGoalUI';
import { SubCDLRMainUI } from './SubCDLRMainUI';
import { SubCDLRRechargeUI } from './SubCDLRRechargeUI';

/** The gold eggs of the server's first weeks, and the badge that asks for a visit to them. */
const GOLD_EGGS = 1085;
/**
 * Handed to the icon as a function, so the choice follows the activities open at the time of the
 * call. While Activity_BgBreakGoldEgg is open it names the wonderful panel with the gold egg tab,
 * otherwise the separate panel.
 */
const goldEggs = (): Target =>
  ActivityMgr.ins().isActivityOpen(Act.Activity_BgBreakGoldEgg) ? [Panel_WonderfulActivityUI, { tabType: Tab_GoldEggs }] : [Panel_BreakGoldEggUI];

/**
 * The satisfies check at the end holds this object to the shape of Feature but keeps its own exact
 * type.
 */
export const egg = {
  panels: { [Panel_BreakGoldEggUI]: BreakGoldEggUI },
  handlers: [BreakGoldEggMsgHdlr, CDLRMsgHdlr],
  cells: { EggCell },
  townIcons: {
    draws: [
      icon('goldEggGrp', [GOLD_EGGS, Act.Activity_BgBreakGoldEgg], undefined, {
        target: goldEggs,
        setting: GOLD_EGGS,
        visitDot: () => Badge.BreakGoldEggVisit,
      }),
    ],
  },
  dots,
  activityTabs: [
    familyTab(GodEquipRankConfig, Act.Activity_KaifuCDLR_1152, () => new SubCDLRMainUI()),
    familyTab(GodEquipRankConfig, Act.Activity_KaifuCDLR_1154, (data) => new SubCDLRGoalUI(data)),
    familyTab(GodEquipRankConfig, Act.Activity_KaifuCDLRRecharge, (data) => new SubCDLRRechargeUI(data)),
    wonderfulTab(Act.Activity_BgBreakGoldEgg, (data) => new SubBreakGoldEggUI(data)),
  ],
} satisfies Feature;
