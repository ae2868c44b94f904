/*
 * Gathers the destiny screens, their list cells, the message handler and the badge rules into one
 * plain object. Screens are keyed by panel id, and smallPanels names three of those same ids again
 * to mark them out.
 */
import type { Feature } from '../../app/Feature';
import * as dots from '../../dot/rules/destiny';
import * as Panel from '../../ids/panels';
import { ChangeFateSkillTipUI } from './ChangeFateSkillTipUI';
import { ChangeFateUI } from './ChangeFateUI';
import { ConnectCell } from './ConnectCell';
import { ConnectUI } from './ConnectUI';
import { DestinyUI } from './DestinyUI';
import { FateCell } from './FateCell';
import { PetDestinyDetailUI } from './PetDestinyDetailUI';
import { PetDestinyMsgHdlr } from './PetDestinyMsgHdlr';
import { SoulFireCell } from './SoulFireCell';
import { soulFireSkillUI } from './soulFireSkillUI';
import { SoulFireUI } from './SoulFireUI';

/**
 * Checked with satisfies and not annotated as Feature, so a wrong shape fails to compile while the
 * exact keys and classes stay in the type.
 */
export const destiny = {
  panels: {
    [Panel.Panel_ChangeFateSkillTipUI]: ChangeFateSkillTipUI,
    [Panel.Panel_ChangeFateUI]: ChangeFateUI,
    [Panel.Panel_ConnectUI]: ConnectUI,
    [Panel.Panel_DestinyUI]: DestinyUI,
    [Panel.Panel_PetDestinyDetailUI]: PetDestinyDetailUI,
    [Panel.Panel_SoulFireUI]: SoulFireUI,
    [Panel.Panel_soulFireSkillUI]: soulFireSkillUI,
  },
  smallPanels: [Panel.Panel_ChangeFateSkillTipUI, Panel.Panel_PetDestinyDetailUI, Panel.Panel_soulFireSkillUI],
  cells: { ConnectCell, FateCell, SoulFireCell },
  handlers: [PetDestinyMsgHdlr],
  dots,
} satisfies Feature;
