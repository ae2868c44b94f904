import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';
import { AuxType_pet } from '../../ids/auxTypes';
import { members } from '../members';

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
