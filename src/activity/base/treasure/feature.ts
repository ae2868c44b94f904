/*
 * Registers the treasure panels by their ids, and the icons in town that lead to them. Two of the
 * icons name their panel directly. The one for the lucky dial leaves it undefined and takes a
 * function instead, which works out the panel and tab from what is open when it is called.
 */
import type { Feature } from '../../../app/Feature';
import { FuncMgr } from '../../../app/FuncMgr';
import { icon, type Target } from '../../../hud/town/townIcons';
import { Activity_TreasureGodEquipDial, Activity_TreasureZhanwenTreasure } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_GodEquipDial, Func_LuckyDial, Func_Treasure } from '../../../ids/functions';
import * as Panel from '../../../ids/panels';
import { KaifuActivityMgr } from '../KaifuActivityMgr';
import { GodPetDialLogUI } from './GodPetDialLogUI';
import { GodTreasureUI } from './GodTreasureUI';
import { TreasureRewardTipUI } from './TreasureRewardTipUI';
import { Tab_GodEquipDial, Tab_LuckyDial } from './treasureTabs';
import { TreasureUI } from './TreasureUI';
import { ZhanwenTreasureUI } from './ZhanwenTreasureUI';

/** The dial of the god equipment is the player's first choice while it turns. */
const luckyDial = (): Target => {
  // The activity has to run and the function has to be open to the player. If the activity runs
  // but the function is still closed, the lucky dial is chosen.
  const godEquip = KaifuActivityMgr.ins().isActivityOpen(Activity_TreasureGodEquipDial) && FuncMgr.ins().isFuncOpen(Func_GodEquipDial);
  // Both choices lead to the same panel; only the tab differs.
  return [Panel.Panel_GodTreasureUI, { tabType: godEquip ? Tab_GodEquipDial : Tab_LuckyDial }];
};

/**
 * Checked with satisfies, which keeps the exact keys in the type instead of widening it to
 * Feature.
 */
export const treasure = {
  panels: {
    [Panel.Panel_GodPetDialLogUI]: GodPetDialLogUI,
    [Panel.Panel_GodTreasureUI]: GodTreasureUI,
    [Panel.Panel_TreasureRewardTipUI]: TreasureRewardTipUI,
    [Panel.Panel_TreasureUI]: TreasureUI,
    [Panel.Panel_ZhanwenTreasureUI]: ZhanwenTreasureUI,
  },
  townIcons: {
    draws: [
      icon('treasureGrp', [], Panel.Panel_TreasureUI, { place: 1, func: Func_Treasure, dot: Badge.Treasure, icon: '01xunbao' }),
      icon('luckyDialGrp', [], undefined, {
        place: 3,
        func: Func_LuckyDial,
        target: luckyDial,
        setting: 2007,
        dot: Badge.GodTreasure,
        icon: '01xingyunzhuanpan',
      }),
      icon('zhanwenTreasureGrp', Activity_TreasureZhanwenTreasure, Panel.Panel_ZhanwenTreasureUI, { dot: Badge.ZhanwenTreasure }),
    ],
  },
} satisfies Feature;
