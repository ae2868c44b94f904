import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';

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
