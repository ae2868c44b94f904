import { sortBy } from '../../common/lists/sortBy';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_partner, AuxType_pet } from '../../ids/auxTypes';
import * as Local from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import type { JibanBaseCfg } from './JibanBaseCfg';
import type { JibanBaseMgr } from './JibanBaseMgr';
import { PartnerJibanCfg } from './PartnerJibanCfg';
import { PartnerJibanMgr } from './PartnerJibanMgr';
import { PetJibanCfg } from './PetJibanCfg';
import { PetJibanMgr } from './PetJibanMgr';

/** The bonds of pets and those of partners, as far as they differ. */
export interface JibanFamily {
  auxType: typeof AuxType_pet | typeof AuxType_partner;
  cfg: () => JibanBaseCfg;
  mgr: () => JibanBaseMgr;
  request: typeof Net.NetMsg_PETJIBAN_ActivityPetJiban | typeof Net.NetMsg_PARTNERJIBAN_ActivityPartnerJiban;
  push: typeof Net.NetMsg_PETJIBAN_onPetJibanNty | typeof Net.NetMsg_PARTNERJIBAN_onPartnerJibanNty;
  /** Members below the level of the bond hold it up. */
  needsLv: boolean;
  listed: (jibanId: number) => boolean;
  /** Tells of one member ... */
  tip: typeof Panel.Panel_PetJibanTipUI | typeof Panel.Panel_PartnerJibanTipUI;
  /** ... and leads to it in the panel of the companions. */
  home: number;
  goTo: typeof Local.LocalMsg_PETJIBAN_GotoPet | typeof Local.LocalMsg_PARTNERJIBAN_GotoPartner;
}

export const petBonds: JibanFamily = {
  auxType: AuxType_pet,
  cfg: () => PetJibanCfg.ins(),
  mgr: () => PetJibanMgr.ins(),
  request: Net.NetMsg_PETJIBAN_ActivityPetJiban,
  push: Net.NetMsg_PETJIBAN_onPetJibanNty,
  needsLv: true,
  listed: () => true,
  tip: Panel.Panel_PetJibanTipUI,
  home: Panel.Panel_PetUI,
  goTo: Local.LocalMsg_PETJIBAN_GotoPet,
};
/** These bonds stay unseen until the player owns that partner. */
const SECRET: Readonly<Record<number, number>> = { 1: 2018, 2: 2005 };
export const partnerBonds: JibanFamily = {
  auxType: AuxType_partner,
  cfg: () => PartnerJibanCfg.ins(),
  mgr: () => PartnerJibanMgr.ins(),
  request: Net.NetMsg_PARTNERJIBAN_ActivityPartnerJiban,
  push: Net.NetMsg_PARTNERJIBAN_onPartnerJibanNty,
  needsLv: false,
  listed: (jibanId) => PartnerJibanCfg.ins().getInvisible(jibanId) && (!(jibanId in SECRET) || isOwned(partnerBonds, SECRET[jibanId])),
  tip: Panel.Panel_PartnerJibanTipUI,
  home: Panel.Panel_PartnerUI,
  goTo: Local.LocalMsg_PARTNERJIBAN_GotoPartner,
};

export const isOwned = ({ auxType }: JibanFamily, typeId: number): boolean => Aux2Mgr.ins().getMgr(auxType).isActive(typeId);
/** The member has the level that the bond asks for. */
export const hasLevel = ({ auxType, cfg }: JibanFamily, jibanId: number, typeId: number): boolean =>
  Aux2Mgr.ins().getMgr(auxType).getLv(typeId) >= cfg().getLv(jibanId);

/** The player owns all members. True for active bonds too. */
export function canBond(family: JibanFamily, jibanId: number): boolean {
  const members = family.cfg().getMemberIds(jibanId);
  return members.length > 0 && members.every((id) => isOwned(family, id) && (!family.needsLv || hasLevel(family, jibanId, id)));
}
export const isReady = (family: JibanFamily, jibanId: number): boolean => canBond(family, jibanId) && !family.mgr().isActiveById(jibanId);

const AHEAD = 10_000_000;
const BEHIND = 1_000_000;
/** The bonds in the order of the list: those that are ready first, active ones last. */
export function listedBonds(family: JibanFamily): number[] {
  const cfg = family.cfg();
  const mgr = family.mgr();
  return sortBy(cfg.getJibanIds().filter(family.listed), (id) => {
    if (mgr.isActiveById(id)) return cfg.getOrder(id) + BEHIND;
    return cfg.getOrder(id) - (isReady(family, id) ? AHEAD : 0);
  });
}
