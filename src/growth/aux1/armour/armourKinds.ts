import * as Aux from '../../../ids/auxTypes';
import * as Func from '../../../ids/functions';

/** The parts of a companion's armour. */
export const ArmourTypeList = [1, 2, 3, 4, 5, 6] as const;
/** The companion lines that wear armour. */
export const armourWearers = [Aux.AuxType_xiantong, Aux.AuxType_xingjun, Aux.AuxType_tianxian] as const;

/** What of a part is raised; these also number the tabs, their functions and their badges. */
export const Armour_Stage = 1;
export const Armour_Star = 2;
/** Tempering (cuilian). */
export const Armour_Cuilian = 3;
export const Armour_Gem = 4;
/** What badges call the lines that can go on; the kinds themselves are those of the tabs. */
export const Armour_StageDot = 5;
export const Armour_StarDot = 6;
export const Armour_CuilianDot = 7;
/** Making gems. */
export const Armour_ComposeDot = 8;
export type ArmourLineKind = typeof Armour_Stage | typeof Armour_Star | typeof Armour_Cuilian;

/** By kind. */
export const armourFuncs: Readonly<Record<number, Readonly<Record<number, number>>>> = {
  [Aux.AuxType_xiantong]: {
    [Armour_Stage]: Func.Func_XiantongArmourUpstage,
    [Armour_Star]: Func.Func_XiantongArmourUpstar,
    [Armour_Cuilian]: Func.Func_XiantongArmourCuilian,
    [Armour_Gem]: Func.Func_XiantongArmourGem,
  },
  [Aux.AuxType_xingjun]: {
    [Armour_Stage]: Func.Func_XingjunArmourUpstage,
    [Armour_Star]: Func.Func_XingjunArmourUpstar,
    [Armour_Cuilian]: Func.Func_XingjunArmourCuilian,
    [Armour_Gem]: Func.Func_XingjunArmourGem,
  },
  [Aux.AuxType_tianxian]: {
    [Armour_Stage]: Func.Func_TianxianArmourUpstage,
    [Armour_Star]: Func.Func_TianxianArmourUpstar,
    [Armour_Cuilian]: Func.Func_TianxianArmourCuilian,
    [Armour_Gem]: Func.Func_TianxianArmourGem,
  },
};
