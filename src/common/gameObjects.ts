import * as Aux from '../ids/auxTypes';
import * as Func from '../ids/functions';

/** The growth system of a unit in a line-up, and the function that opens it. */
const unitKinds: Readonly<Record<number, readonly [auxType: number, funcId?: number]>> = {
  0: [Aux.AuxType_role],
  2: [Aux.AuxType_pet, Func.Func_Pet],
  4: [Aux.AuxType_tianxian, Func.Func_Tianxian],
  9: [Aux.AuxType_xingjun, Func.Func_Xingjun],
  11: [Aux.AuxType_partner, Func.Func_Partner],
  12: [Aux.AuxType_yijieshenmo, Func.Func_Yijieshenmo],
  13: [Aux.AuxType_tiannv, Func.Func_Tiannv],
  15: [Aux.AuxType_xiantong, Func.Func_Xiantong],
};
/** The kinds of companions that line-ups show. */
export const GameObjectTypeList: readonly number[] = [2, 11, 13, 15, 9, 4, 12];
export const gameObjectType2AuxType = (objectType: number): number => unitKinds[objectType]?.[0] ?? 0;
/** 0 when nothing guards it. */
export const gameObjectType2FuncId = (objectType: number): number => unitKinds[objectType]?.[1] ?? 0;
