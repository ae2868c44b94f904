import { Look_ExcNeidan, selfLook } from '../../common/model/lookKeys';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import * as Aux from '../../ids/auxTypes';
import { RoleMgr } from '../../role/RoleMgr';
import { partnerSlots, petSlots, playerSlots } from '../actor/lookSlots';
import { Partner } from '../actor/Partner';
import { Pet } from '../actor/Pet';
import type { MapLayerImpl } from './MapLayerImpl';

/** Shows the current look of a slot on the role, its pet or its partner, as far as they are on the map. */
export function showOwnLook(layer: MapLayerImpl, slot: number): void {
  const id = RoleMgr.ins().getRoleId();
  const player = layer.getPlayer(id);
  const pet = layer.getPet(id);
  const partner = layer.getPartner(id);
  if (player) playerSlots[slot]?.set?.(player, selfLook(slot));
  if (pet) petSlots[slot]?.set?.(pet, selfLook(slot));
  if (partner) partnerSlots[slot]?.set?.(partner, selfLook(slot));
}

/** Functions that bring the role its first look of a kind, and the slot of that look. */
const slotOfFunc = new Map<number, number>();
for (const [slot, { funcId }] of Object.entries({ ...playerSlots, ...petSlots, ...partnerSlots })) {
  if (funcId) slotOfFunc.set(funcId, Number(slot));
}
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
    const looks = [selfLook(Aux.AuxType_shouhun), selfLook(Aux.AuxType_tongling), selfLook(Look_ExcNeidan)] as const;
    layer.createPet(id, Pet.genData(-1, '', petId, layer.getMapId(), x, y, ...looks));
  } else layer.removePet(id);
  const partnerId = Aux2Mgr.ins().getMgr(Aux.AuxType_partner).getBattleId1st();
  if (partnerId <= 0) layer.removePartner(id);
  else if (layer.getPartner(id)?.getProtoId() !== partnerId) {
    const looks = [selfLook(Aux.AuxType_fazhen), selfLook(Aux.AuxType_xianwei)] as const;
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
