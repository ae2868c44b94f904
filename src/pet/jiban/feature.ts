/*
 * Gathers what the bonds add to the program: panels, a message handler, sources of passive skills
 * and dot rules.
 */
import type { Feature } from '../../app/Feature';
import { PSkillOwner_PetJiban } from '../../battle/skillOwners';
import type { SkillSource } from '../../battle/skillSources';
import * as dots from '../../dot/rules/jiban';
import { AuxType_partner } from '../../ids/auxTypes';
import * as Panel from '../../ids/panels';
import { type JibanFamily, partnerBonds, petBonds } from './families';
import { JibanUI } from './JibanUI';
import { PartnerJibanMsgHdlr } from './PartnerJibanMsgHdlr';
import { PartnerJibanTipUI } from './PartnerJibanTipUI';
import { PetJibanTipUI } from './PetJibanTipUI';

/**
 * The config is asked for inside each lookup, so building the table below doesn't create it yet.
 */
const passives = ({ cfg }: JibanFamily): SkillSource => ({
  passiveType: (id) => cfg().getPSkillPassiveType(id),
  passiveNameUrl: (id) => cfg().getPSkillBattleNameUrl(id),
});

/**
 * The passives of pet bonds stand under an owner id of their own, those of partner bonds under the
 * aux type of partners.
 */
export const jiban = {
  panels: {
    [Panel.Panel_JibanUI]: JibanUI,
    [Panel.Panel_PartnerJibanTipUI]: PartnerJibanTipUI,
    [Panel.Panel_PetJibanTipUI]: PetJibanTipUI,
  },
  smallPanels: [Panel.Panel_PartnerJibanTipUI, Panel.Panel_PetJibanTipUI],
  handlers: [PartnerJibanMsgHdlr],
  skills: { [PSkillOwner_PetJiban]: passives(petBonds), [AuxType_partner]: passives(partnerBonds) },
  dots,
} satisfies Feature;
