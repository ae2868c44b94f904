import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import * as Aux from '../../ids/auxTypes';
import { RoleMgr } from '../../role/RoleMgr';
import { selfLook } from '../../role/UserInfo';
import { Look_ExcNeidan, partnerSlots, petSlots, playerSlots } from '../actor/lookSlots';
import { Partner } from '../actor/Partner';
import { Pet } from '../actor/Pet';
import type { MapLayerImpl } from './MapLayerImpl';

/** Puts on the role, its pet or its partner what the slot shows now. Who is not on the map is left out. */
export function showOwnLook(layer: MapLayerImpl, slot: number): void {
  const id = RoleMgr.ins().getRoleId();
  const [player, pet, partner] = [layer.getPlayer(id), layer.getPet(id), layer.getPartner(id)];
  if (player) playerSlots[slot]?.set?.(player, selfLook(slot));
  if (pet) petSlots[slot]?.set?.(pet, selfLook(slot));
  if (partner) partnerSlots[slot]?.set?.(partner, selfLook(slot));
}

/** Functions that bring the role its first look of a kind, and the slot of that look. */
const slotOfFunc: ReadonlyMap<number, number> = new Map(
  [playerSlots, petSlots, partnerSlots].flatMap((slots) =>
    Object.entries(slots).flatMap(([slot, { funcId }]): [number, number][] => (funcId ? [[funcId, Number(slot)]] : [])),
  ),
);
export const funcsWithLooks: readonly number[] = [...slotOfFunc.keys()];
export function openNewFunc(layer: MapLayerImpl, funcId: number): void {
  const slot = slotOfFunc.get(funcId);
  if (slot !== undefined) showOwnLook(layer, slot);
}

/** The role's companions are the first ones of its battle order. */
export function refreshAux2(layer: MapLayerImpl): void {
  const id = RoleMgr.ins().getRoleId();
  const owner = layer.getPlayer(id);
  if (!owner) return;
  const { x, y } = owner;
  const petId = shownPetId();
  if (petId) {
    const looks = [Aux.AuxType_shouhun, Aux.AuxType_tongling, Look_ExcNeidan].map(selfLook) as [number, number, number];
    layer.createPet(id, Pet.genData(-1, '', petId, layer.getMapId(), x, y, ...looks));
  } else layer.removePet(id);
  const partnerId = Aux2Mgr.ins().getMgr(Aux.AuxType_partner).getBattleId1st();
  if (partnerId <= 0) layer.removePartner(id);
  else if (layer.getPartner(id)?.getProtoId() !== partnerId) {
    const looks = [Aux.AuxType_fazhen, Aux.AuxType_xianwei].map(selfLook) as [number, number];
    layer.createPartner(id, Partner.genData(-1, '', partnerId, layer.getMapId(), x, y, ...looks));
  }
}
/** Negative for its fly look, 0 for none. */
export function shownPetId(): number {
  const pets = Aux2Mgr.ins().getMgr(Aux.AuxType_pet);
  const id = pets.getBattleId1st();
  const fly = id > 0 && Aux2Mgr.ins().getCfg(Aux.AuxType_pet).getFlyAttrId(id);
  return fly && pets.isSkinHuanhua(fly) ? -id : id;
}
