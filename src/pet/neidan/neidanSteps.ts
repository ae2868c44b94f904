/*
 * Answers what can be worn or raised, and what a pet's neidans add up to, by bringing together the
 * config, the bag and the pet's own data. Nothing is stored here, so an answer holds for the
 * moment of the call. The functions that take a cfg serve both kinds of neidan; the others look up
 * a pet's slots or its exclusive neidan themselves.
 */
import { type AttrPair, fcOfEach } from '../../common/growth/fcSums';
import { isCovered } from '../../common/growth/Line';
import { BagMgr } from '../../common/item/BagMgr';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../../ids/auxTypes';
import type { Neidan, NeidanBaseCfg } from './NeidanBaseCfg';
import { PetExcNeidanCfg } from './PetExcNeidanCfg';
import { PetExcNeidanMgr } from './PetExcNeidanMgr';
import { PetNeidanCfg } from './PetNeidanCfg';
import { PetNeidanMgr } from './PetNeidanMgr';

// What panels and badges both ask.

export const neidanFc = (cfg: NeidanBaseCfg, neidan: Neidan): number => fcOfEach(cfg.attrsOf(neidan));

/**
 * The limit is checked before the price, so no price is asked for a step past the end. With a last
 * level of 5, a neidan at 5 gives false whatever the player holds.
 */
export const canRaiseLv = (cfg: NeidanBaseCfg, neidan: Neidan): boolean =>
  neidan.lv < cfg.lvRange(neidan.itemId)[1] && isCovered(cfg.lvPrice(neidan));
export const canRaiseStage = (cfg: NeidanBaseCfg, neidan: Neidan): boolean =>
  cfg.isStageable(neidan.itemId) && neidan.stage < cfg.stageRange(neidan.itemId)[1] && isCovered(cfg.stagePrice(neidan));

export const isSlotOpen = (petId: number, type: number): boolean =>
  Aux2Mgr.ins().getMgr(AuxType_pet).getLv(petId) >= PetNeidanCfg.ins().getNeidanOpenLv(type);
/**
 * Goes from pet and slot to the id in the bag, and from that to the neidan; an empty slot gives
 * undefined.
 */
export const wornNeidan = (petId: number, type: number): Neidan | undefined =>
  PetNeidanMgr.ins().getPetNeidanById(PetNeidanMgr.ins().getNeidanEquipedId(petId, type));
/** The slot is empty, and there is something for it. */
export function canFillSlot(petId: number, type: number): boolean {
  // The pet's quality limits what may be worn, so a neidan that is too good for it doesn't count.
  const quality = Aux2Mgr.ins().getCfg(AuxType_pet).getQuality(petId);
  return !PetNeidanMgr.ins().hasEquipedNeidan(petId, type) && PetNeidanMgr.ins().getUnEquipedNeidansByType(quality, type).length > 0;
}

export const wornExcNeidan = (petId: number): Neidan | undefined =>
  PetExcNeidanMgr.ins().getPetExcNeidanById(PetExcNeidanMgr.ins().getExcNeidanEquipedId(petId));
/** What all neidans of a pet give. */
export function neidanAttrsOf(petId: number): AttrPair[] {
  const own = wornExcNeidan(petId);
  // The ?? [] makes flatMap drop the empty slots.
  const inSlots = PetNeidanCfg.ins()
    .getNeidanIds()
    .flatMap((type) => wornNeidan(petId, type) ?? []);
  return [...inSlots.flatMap((neidan) => PetNeidanCfg.ins().attrsOf(neidan)), ...(own ? PetExcNeidanCfg.ins().attrsOf(own) : [])];
}
/**
 * Counted by item id, because a pet takes just the one item that its config names.
 */
export const canWearExcNeidan = (petId: number): boolean =>
  !PetExcNeidanMgr.ins().hasEquipedExcNeidan(petId) && BagMgr.ins().getItemCountByItemId(Aux2Mgr.ins().getCfg(AuxType_pet).getExcNeidanId(petId)) > 0;
