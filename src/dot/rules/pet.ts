import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_partner, AuxType_pet } from '../../ids/auxTypes';
import { PetDestinyCfg } from '../../pet/destiny/PetDestinyCfg';

const members = (auxType: number): number[] => Aux2Mgr.ins().getCfg(auxType).getAllBaseCnfIds();

export const reg_petUI_up = (): DotRow[] =>
  members(AuxType_pet).flatMap((id) => [
    comp(DotUtil.genPetDotType(id, 0), 'reg_pet', id),
    comp(DotUtil.genPetNeidanDotType(id, 1), 'reg_pet_neidan_comp', id),
  ]);
export const reg_pet = (id: number): DotRow[] => [
  dot('Dot_aux2_up', DotUtil.genPetDotType(id, 1), AuxType_pet, id),
  dot('Dot_aux2_active', DotUtil.genPetDotType(id, 2), AuxType_pet, id),
  dot('Dot_pet_zizhiup', DotUtil.genPetDotType(id, 3), id),
  dot('Dot_aux2_flyup', DotUtil.genPetDotType(id, 4), AuxType_pet, id),
];
export const reg_pet_neidan_comp = (id: number): DotRow[] => [
  dot('Dot_pet_neidan_equip', DotUtil.genPetNeidanDotType(id, 2), id),
  dot('Dot_pet_neidan_upgrade', DotUtil.genPetNeidanDotType(id, 4), id),
  dot('Dot_pet_neidan_up', DotUtil.genPetNeidanDotType(id, 3), id),
  comp(DotUtil.genPetNeidanDotType(id, 5), 'reg_pet_excneidan_comp', id),
];
export const reg_pet_excneidan_comp = (id: number): DotRow[] => [
  dot('Dot_pet_excneidan_equip', DotUtil.genPetNeidanDotType(id, 6), id),
  dot('Dot_pet_excneidan_upgrade', DotUtil.genPetNeidanDotType(id, 8), id),
  dot('Dot_pet_excneidan_up', DotUtil.genPetNeidanDotType(id, 7), id),
];

export const reg_partnerUI_up = (): DotRow[] =>
  members(AuxType_partner).map((id) =>
    comp(DotUtil.genPartnerDotType(id, 0), [
      dot('Dot_aux2_up', DotUtil.genPartnerDotType(id, 2), AuxType_partner, id),
      dot('Dot_aux2_active', DotUtil.genPartnerDotType(id, 3), AuxType_partner, id),
    ]),
  );
export const reg_partnerUI_upstar = (): DotRow[] =>
  members(AuxType_partner).map((id) => dot('Dot_partner_upstar', DotUtil.genPartnerDotType(id, 1), id));

export const reg_destinyUI_subPetDestinyUI = (): DotRow[] => [
  ...PetDestinyCfg.ins()
    .getAuxIds()
    .map((id) => comp(DotUtil.genPetDestinyDotType(id, 1), 'reg_DestinyUI_petDestinyUI_comp', id)),
  comp(1365, 'reg_petDestinyUI_connectUI'),
  comp(1366, [dot('Dot_petDestinyUI_changeFateUI_upgrade')]),
  comp(1367, [dot('Dot_petDestinyUI_soulFireUI_upgrade')]),
];
export const reg_DestinyUI_petDestinyUI_comp = (id: number): DotRow[] => [
  dot('Dot_destinyUI_subPetDestinyUI_active', DotUtil.genPetDestinyDotType(id, 2), id),
  dot('Dot_destinyUI_subPetDestinyUI_upgrade', DotUtil.genPetDestinyDotType(id, 3), id),
];
export const reg_petDestinyUI_connectUI = (): DotRow[] =>
  PetDestinyCfg.ins()
    .getAuxIds()
    .map((id) => dot('Dot_petDestinyUI_connectUI_upgrade', DotUtil.genPetDestinyDotType(id, 4), id));
