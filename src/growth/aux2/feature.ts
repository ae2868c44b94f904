/*
 * Gathers what the companion types share into one object: tip, pill and partner panels, cells,
 * badge rules, the message handler, looks and a start function. Classes and functions are only
 * handed over here; nothing is created or called while the module loads.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/aux2';
import type { LocalMsg_AUX2_BattleChange } from '../../ids/localMessages';
import { Panel_Aux2FlySkillTipUI, Panel_Aux2PillUI, Panel_Aux2SkillTip2UI, Panel_Aux2SkillTipUI, Panel_PartnerChoiceUI } from '../../ids/panels';
import { Aux2FlySkillTipUI } from './Aux2FlySkillTipUI';
import { Aux2MsgHdlr } from './Aux2MsgHdlr';
import { Aux2PillUI } from './Aux2PillUI';
import { Aux2SkillCell } from './Aux2SkillCell';
import { Aux2SkillTip2UI } from './Aux2SkillTip2UI';
import { Aux2SkillTipUI } from './Aux2SkillTipUI';
import { CompanionCell } from './CompanionCell';
import { regCompanionLines } from './lines';
import { companionLooks } from './looks';
import { PartnerChoiceUI } from './PartnerChoiceUI';
import { XilianSkillCell } from './XilianSkillCell';

/**
 * Merges the payload's type into the shared interface under the message id.
 */
declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** The companion whose place in the line-up another one took. */
    [LocalMsg_AUX2_BattleChange]: { typeId: number };
  }
}

/**
 * `start` holds `regCompanionLines` itself and not its result, so the companion lines are not
 * registered by importing this module.
 */
export const aux2 = {
  panels: {
    [Panel_Aux2FlySkillTipUI]: Aux2FlySkillTipUI,
    [Panel_Aux2PillUI]: Aux2PillUI,
    [Panel_Aux2SkillTip2UI]: Aux2SkillTip2UI,
    [Panel_Aux2SkillTipUI]: Aux2SkillTipUI,
    [Panel_PartnerChoiceUI]: PartnerChoiceUI,
  },
  smallPanels: [Panel_Aux2PillUI, Panel_Aux2SkillTip2UI],
  dots,
  cells: { Aux2SkillCell, CompanionCell, XilianSkillCell },
  handlers: [Aux2MsgHdlr],
  looks: companionLooks,
  start: regCompanionLines,
} satisfies Feature;
