import { DotUtil } from '../../app/dot/DotUtil';
import { comp, dot, type DotRow } from '../../app/dot/rows';

/** The armour of one member of xiantong, xingjun or tianxian. */
export const reg_armourUI = (auxType: number, typeId: number): DotRow[] =>
  ['reg_armourUI_equip', 'reg_armourUI_star', 'reg_armourUI_cuilian', 'reg_armourUI_gem'].map((builder, i) =>
    comp(DotUtil.genArmourDotType(auxType, typeId, i + 1), builder, auxType, typeId),
  );
/** Stage, star, cuilian and the gems; the last kind is the badge for composing them. */
export const reg_armourUI_equip = (auxType: number, typeId: number): DotRow[] => [
  dot('Dot_armour_upstage', DotUtil.genArmourDotType(auxType, typeId, 5), auxType, typeId),
];
export const reg_armourUI_star = (auxType: number, typeId: number): DotRow[] => [
  dot('Dot_armour_upstar', DotUtil.genArmourDotType(auxType, typeId, 6), auxType, typeId),
];
export const reg_armourUI_cuilian = (auxType: number, typeId: number): DotRow[] => [
  dot('Dot_armour_cuilian', DotUtil.genArmourDotType(auxType, typeId, 7), auxType, typeId),
];
