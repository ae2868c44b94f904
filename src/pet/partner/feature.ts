/*
 * Gathers what the app needs to know of partners into one object: which class stands behind each
 * panel id and cell name, who handles the messages, and how partners take part in skills, battle
 * and dots. Panels and managers are tied together here by id rather than by importing one
 * another's classes. The check with satisfies compares the object with Feature yet keeps its exact
 * types.
 */
import type { Feature } from '../../app/Feature';
import { SimKind } from '../../battle/unitKinds';
import * as dots from '../../dot/rules/partner';
import { companionSkills, wideSkills } from '../../growth/aux2/companionSkills';
import { lineupAllies } from '../../growth/aux2/lineupAllies';
import { AuxType_partner } from '../../ids/auxTypes';
import type { LocalMsg_PARTNERJIBAN_GotoPartner } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { Aux2PartnerCfg } from './Aux2PartnerCfg';
import { Aux2PartnerMgr } from './Aux2PartnerMgr';
import { IntimacyMsgHdlr } from './IntimacyMsgHdlr';
import { PartnerBattleUI } from './PartnerBattleUI';
import { PartnerDetailUI } from './PartnerDetailUI';
import { partnerInFight } from './partnerInFight';
import { PartnerIntimacyUI } from './PartnerIntimacyUI';
import { PartnerItem_IR } from './PartnerItem_IR';
import { PartnerQiyuanTipUI } from './PartnerQiyuanTipUI';
import { PartnerSkillCell, PartnerStarCell } from './PartnerStarCell';
import { PartnerTotalAttrUI } from './PartnerTotalAttrUI';
import { PartnerUI } from './PartnerUI';

/**
 * Merges the payload of this message into the shared interface, which lets the listener in
 * PartnerUI take typeId out of it with its type known.
 */
declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** The partner panel shows this one. */
    [LocalMsg_PARTNERJIBAN_GotoPartner]: { typeId: number };
  }
}

/** Their passive skills come from bonds, which answer for those. */
const { passiveType: _type, passiveNameUrl: _url, ...activeSkills } = companionSkills(AuxType_partner);

/**
 * In the skills, wideSkills is spread last, so its entries win where a key occurs in both. The two
 * passive keys were taken out beforehand and must not come back through activeSkills.
 */
export const partner = {
  panels: {
    [Panel.Panel_PartnerBattleUI]: PartnerBattleUI,
    [Panel.Panel_PartnerDetailUI]: PartnerDetailUI,
    [Panel.Panel_PartnerIntimacyUI]: PartnerIntimacyUI,
    [Panel.Panel_PartnerQiyuanTipUI]: PartnerQiyuanTipUI,
    [Panel.Panel_PartnerTotalAttrUI]: PartnerTotalAttrUI,
    [Panel.Panel_PartnerUI]: PartnerUI,
  },
  smallPanels: [Panel.Panel_PartnerBattleUI, Panel.Panel_PartnerQiyuanTipUI, Panel.Panel_PartnerTotalAttrUI],
  cells: { PartnerItem_IR, PartnerSkillCell, PartnerStarCell },
  handlers: [IntimacyMsgHdlr],
  companions: { [AuxType_partner]: { cfg: Aux2PartnerCfg, mgr: Aux2PartnerMgr } },
  skills: { [AuxType_partner]: { ...activeSkills, ...wideSkills(AuxType_partner) } },
  allies: lineupAllies(AuxType_partner, SimKind.Partner, (mgr, typeId) => mgr.getSkillXiLianCnt(typeId), partnerInFight),
  dots,
} satisfies Feature;
