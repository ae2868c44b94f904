import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/kaifuSingle';
import { Panel_GodPetComingUI, Panel_IntimacyTargetUI, Panel_MagicLimitTimeUnlockUI } from '../../../ids/panels';
import { kaifuTab, Tab_PerfectPartner } from '../kaifuTabs';
import { GodPetComingUI } from './GodPetComingUI';
import { IntimacyTargetMsgHdlr } from './IntimacyTargetMsgHdlr';
import { IntimacyTargetUI } from './IntimacyTargetUI';
import { MagicLimitTimeUnlockUI } from './MagicLimitTimeUnlockUI';
import { SubPerfectPartnerUI } from './SubPerfectPartnerUI';

export const kaifuSingle = {
  panels: {
    [Panel_GodPetComingUI]: GodPetComingUI,
    [Panel_IntimacyTargetUI]: IntimacyTargetUI,
    [Panel_MagicLimitTimeUnlockUI]: MagicLimitTimeUnlockUI,
  },
  dots,
  handlers: [IntimacyTargetMsgHdlr],
  activityTabs: [kaifuTab(Tab_PerfectPartner, (data) => new SubPerfectPartnerUI(data))],
} satisfies Feature;
