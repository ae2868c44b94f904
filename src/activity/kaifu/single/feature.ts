/*
 * Gathers the panels, cells, badge rules, message handler, town icons and hub tab of these
 * activities into one object for the app to register. Three of the pages are panels opened from an
 * icon of their own, each with a badge; the perfect partner page is a tab of the activity hub and
 * therefore stands under activityTabs instead.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/kaifuSingle';
import * as Act from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_GodPetComingUI, Panel_IntimacyTargetUI, Panel_MagicLimitTimeUnlockUI } from '../../../ids/panels';
import { kaifuTab, Tab_PerfectPartner } from '../kaifuTabs';
import { GodPetComingUI } from './GodPetComingUI';
import { IntimacyTargetMsgHdlr } from './IntimacyTargetMsgHdlr';
import { IntimacyTargetUI } from './IntimacyTargetUI';
import { MagicLimitTimeUnlockUI, UnlockBoxCell } from './MagicLimitTimeUnlockUI';
import { SubPerfectPartnerUI } from './SubPerfectPartnerUI';

/**
 * A new panel opened from the town needs an entry in panels and an icon with the same panel id.
 * satisfies checks the shape against Feature yet keeps the exact type of the object.
 */
export const kaifuSingle = {
  panels: {
    [Panel_GodPetComingUI]: GodPetComingUI,
    [Panel_IntimacyTargetUI]: IntimacyTargetUI,
    [Panel_MagicLimitTimeUnlockUI]: MagicLimitTimeUnlockUI,
  },
  cells: { UnlockBoxCell },
  dots,
  handlers: [IntimacyTargetMsgHdlr],
  townIcons: {
    recharges: [
      icon('magicUnlockGrp', Act.Activity_KaifuMagicLimitTimeUnlock, Panel_MagicLimitTimeUnlockUI, { dot: Badge.MagicLimitTimeUnlockDraw }),
      icon('intimacyTargetGrp', Act.Activity_KaifuIntimacyTarget, Panel_IntimacyTargetUI, { dot: Badge.IntimacyTargetDraw }),
      icon('godPetComingGrp', [Act.Activity_KaifuGodPetComing, Act.Activity_BgGodPetComing], Panel_GodPetComingUI, { dot: Badge.GodPetComingDraw }),
    ],
  },
  activityTabs: [kaifuTab(Tab_PerfectPartner, (data) => new SubPerfectPartnerUI(data))],
} satisfies Feature;
