import { fromTables } from '../../common/cnfRows';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_partner, AuxType_pet } from '../../ids/auxTypes';
import { single } from '../../platform/single';
import { PetExcNeidanCfg } from '../neidan/PetExcNeidanCfg';

interface Chip {
  auxId: number;
  /** The aux type that the chip belongs to. */
  firstType: number;
  clipType: number;
}
/** The star item of a partner, or the neidan that only one pet can have. */
const Clip_Star = 1;
const Clip_ExcNeidan = 2;

/** Whom an item is for. */
export class PartnerChipCfg {
  static ins = single(() => new PartnerChipCfg());
  private readonly chips = fromTables(() => {
    const chips = new Map<number, Chip>();
    const partners = Aux2Mgr.ins().getCfg(AuxType_partner);
    const pets = Aux2Mgr.ins().getCfg(AuxType_pet);
    for (const auxId of partners.getAllBaseCnfIds())
      chips.set(partners.getStarItemId(auxId), { auxId, firstType: AuxType_partner, clipType: Clip_Star });
    for (const itemId of PetExcNeidanCfg.ins().getAllIds())
      chips.set(itemId, { auxId: pets.getAuxIdByExcNeidanId(itemId), firstType: AuxType_pet, clipType: Clip_ExcNeidan });
    chips.delete(0);
    return chips;
  });
  getFirstType = (itemId: number): number => this.chips().get(itemId)?.firstType ?? 0;
  getAuxId = (itemId: number): number => this.chips().get(itemId)?.auxId ?? 0;
  getClipType = (itemId: number): number => this.chips().get(itemId)?.clipType ?? 0;
}
