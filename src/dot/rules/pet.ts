/*
 * Lists the badge rows of the pet window and decides two of its badges. reg_petUI_up gives each
 * member of the pet type a group that names reg_pet and passes the id on; reg_pet then places the
 * single badges for that id. Rows refer to rules and lists by name in quotes, so a rename has to
 * change both places.
 */
import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { rule } from '../../app/dot/rule';
import { held } from '../../common/item/BagMgr';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AuxType_pet } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import { DotEvent_Aux2Change } from '../../ids/dotEvents';
import { Func_Pet } from '../../ids/functions';
import * as Kind from '../../pet/dotKinds';
import { Dot_Neidan } from '../../pet/neidan/dotKinds';
import { members } from '../members';

export const reg_petUI_up = (): DotRow[] =>
  members(AuxType_pet).flatMap((id) => [
    comp(DotUtil.genPetDotType(id, Kind.Dot_Pet), 'reg_pet', id),
    comp(DotUtil.genPetNeidanDotType(id, Dot_Neidan), 'reg_pet_neidan_comp', id),
  ]);
/**
 * The aux2 rules take the type and the id. Dot_pet_zizhiup takes the id alone, as it sets the pet
 * type itself.
 */
export const reg_pet = (id: number): DotRow[] => [
  dot('Dot_aux2_up', DotUtil.genPetDotType(id, Kind.Dot_PetLevel), AuxType_pet, id),
  dot('Dot_aux2_active', DotUtil.genPetDotType(id, Kind.Dot_PetActive), AuxType_pet, id),
  dot('Dot_pet_zizhiup', DotUtil.genPetDotType(id, Kind.Dot_PetAptitude), id),
  dot('Dot_aux2_flyup', DotUtil.genPetDotType(id, Kind.Dot_PetFly), AuxType_pet, id),
];

/** What activates a pet raises its aptitude later on. */
export const Dot_pet_zizhiup = rule((typeId: number) => {
  const cfg = Aux2Mgr.ins().getCfg(AuxType_pet);
  const mgr = Aux2Mgr.ins().getMgr(AuxType_pet);
  const itemId = cfg.getActItemId(typeId);
  return {
    items: [itemId],
    events: [DotEvent_Aux2Change],
    own: [AuxType_pet, typeId],
    // While the pet is not active, the item does not light this badge; once it is, a single one is
    // enough.
    test: () => mgr.isActive(typeId) && held(itemId) > 0,
  };
});
export const Dot_petUI_xilianBtn = rule(() => {
  const mgr = Aux2Mgr.ins().getMgr(AuxType_pet);
  // Either item alone lights the badge.
  const items = [mgr.getXilianItemId(), mgr.getAdvXilianItemId()];
  return { func: Func_Pet, items, test: () => items.some((itemId) => held(itemId) > 0) };
}, Badge.PetXilian);
