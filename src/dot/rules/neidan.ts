/*
 * Builds the dots for the neidan of a pet and for its exclusive one. The rows for a pet hold three
 * dots and a nested composite, which leads to three more. ofSlots makes the rules that search the
 * slots, and exclusive makes those for the single exclusive neidan. Both ask first whether the pet
 * is owned, and the upgrade rules add the items they depend on.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { type Rule, rule } from '../../app/dot/rule';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../../ids/auxTypes';
import * as On from '../../ids/dotEvents';
import { Func_PetExcNeidan, Func_PetNeidan } from '../../ids/functions';
import * as Kind from '../../pet/neidan/dotKinds';
import type { Neidan } from '../../pet/neidan/NeidanBaseCfg';
import { canFillSlot, canRaiseLv, canRaiseStage, canWearExcNeidan, isSlotOpen, wornExcNeidan, wornNeidan } from '../../pet/neidan/neidanSteps';
import { PetExcNeidanCfg } from '../../pet/neidan/PetExcNeidanCfg';
import { PetNeidanCfg } from '../../pet/neidan/PetNeidanCfg';

/**
 * The last row is a composite whose builder gets the same pet id, so the exclusive dots hang below
 * those of the pet.
 */
export const reg_pet_neidan_comp = (id: number): DotRow[] => [
  dot('Dot_pet_neidan_equip', DotUtil.genPetNeidanDotType(id, Kind.Dot_NeidanWear), id),
  dot('Dot_pet_neidan_upgrade', DotUtil.genPetNeidanDotType(id, Kind.Dot_NeidanLevel), id),
  dot('Dot_pet_neidan_up', DotUtil.genPetNeidanDotType(id, Kind.Dot_NeidanStage), id),
  comp(DotUtil.genPetNeidanDotType(id, Kind.Dot_ExcNeidan), 'reg_pet_excneidan_comp', id),
];
export const reg_pet_excneidan_comp = (id: number): DotRow[] => [
  dot('Dot_pet_excneidan_equip', DotUtil.genPetNeidanDotType(id, Kind.Dot_ExcNeidanWear), id),
  dot('Dot_pet_excneidan_upgrade', DotUtil.genPetNeidanDotType(id, Kind.Dot_ExcNeidanLevel), id),
  dot('Dot_pet_excneidan_up', DotUtil.genPetNeidanDotType(id, Kind.Dot_ExcNeidanStage), id),
];

/**
 * Keeps the dots off for pets that aren't active, whatever the bag holds.
 */
const isOwned = (petId: number): boolean => Aux2Mgr.ins().getMgr(AuxType_pet).isActive(petId);

/** Some slot that the pet has by its level. */
const ofSlots = (petId: number, test: (type: number) => boolean): Rule => ({
  func: Func_PetNeidan,
  events: [On.DotEvent_PlayerUpgrade, On.DotEvent_Aux2Upgrade, On.DotEvent_Aux2Change, On.DotEvent_PetNeidanChange, On.DotEvent_PetNeidanInset],
  // The slot that is open has to be the one that passes the test. An open slot that fails and a
  // closed one that would pass leave the dot off.
  test: () =>
    isOwned(petId) &&
    PetNeidanCfg.ins()
      .getNeidanIds()
      .some((type) => isSlotOpen(petId, type) && test(type)),
});
/**
 * Turns a test of a neidan into a test of a slot type, the form that ofSlots wants. An empty slot
 * gives false, so test gets no missing neidan.
 */
const worn =
  (petId: number, test: (neidan: Neidan) => boolean) =>
  (type: number): boolean => {
    const neidan = wornNeidan(petId, type);
    return !!neidan && test(neidan);
  };
export const Dot_pet_neidan_equip = rule((petId: number) => ofSlots(petId, (type) => canFillSlot(petId, type)));
/**
 * Spreads the common rule and adds items to it, because ofSlots sets none.
 */
export const Dot_pet_neidan_upgrade = rule((petId: number) => ({
  ...ofSlots(
    petId,
    worn(petId, (neidan) => canRaiseLv(PetNeidanCfg.ins(), neidan)),
  ),
  items: [PetNeidanCfg.ins().getFenjieItemId1()],
}));
/**
 * Two items are listed here, against one for the level, so a change of either concerns this dot.
 */
export const Dot_pet_neidan_up = rule((petId: number) => ({
  ...ofSlots(
    petId,
    worn(petId, (neidan) => canRaiseStage(PetNeidanCfg.ins(), neidan)),
  ),
  items: [PetNeidanCfg.ins().getFenjieItemId2(), PetNeidanCfg.ins().getFenjieItemId3()],
}));

/**
 * Names both functions, where ofSlots names only the first. There is no search over slots, and the
 * level event of the pet isn't listed.
 */
const exclusive = (petId: number, test: () => boolean): Rule => ({
  func: [Func_PetNeidan, Func_PetExcNeidan],
  events: [On.DotEvent_PlayerUpgrade, On.DotEvent_Aux2Change, On.DotEvent_PetExcNeidanChange, On.DotEvent_PetExcNeidanInset],
  test: () => isOwned(petId) && test(),
});
/**
 * The counterpart of worn without a slot type: a pet has one exclusive neidan at most, so the pet
 * id is enough to find it.
 */
const wornExclusive = (petId: number, test: (neidan: Neidan) => boolean) => (): boolean => {
  const neidan = wornExcNeidan(petId);
  return !!neidan && test(neidan);
};
export const Dot_pet_excneidan_equip = rule((petId: number) => exclusive(petId, () => canWearExcNeidan(petId)));
export const Dot_pet_excneidan_upgrade = rule((petId: number) => ({
  ...exclusive(
    petId,
    wornExclusive(petId, (neidan) => canRaiseLv(PetExcNeidanCfg.ins(), neidan)),
  ),
  items: [PetExcNeidanCfg.ins().getFenjieItemId1()],
}));
/**
 * Same shape as the stage rule above, but the config of the exclusive ones gives one item instead
 * of two.
 */
export const Dot_pet_excneidan_up = rule((petId: number) => ({
  ...exclusive(
    petId,
    wornExclusive(petId, (neidan) => canRaiseStage(PetExcNeidanCfg.ins(), neidan)),
  ),
  items: [PetExcNeidanCfg.ins().getFenjieItemId2()],
}));
