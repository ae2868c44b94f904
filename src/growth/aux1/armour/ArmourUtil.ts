import { Armour_Cuilian, Armour_Star, armourFuncs } from './armourKinds';

export class ArmourUtil {
  /** `undefined` for companions that wear no armour. */
  static ArmourType2FuncId(auxType: number, kind: number): number | undefined {
    return armourFuncs[auxType]?.[kind];
  }
  /** A title word. */
  static ArmourType2TitleStr(armourTabType: number): string {
    if (armourTabType === Armour_Star) return 'xingji';
    return armourTabType === Armour_Cuilian ? 'cuilian' : 'zhanjia';
  }
}
