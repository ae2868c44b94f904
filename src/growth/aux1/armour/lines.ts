/*
 * Registers one ArmourBaseCfg and one ArmourBaseMgr per wearer in ArmourMgr, from which armourLine
 * and armourLook fetch them by auxType.
 */
import { ArmourBaseCfg } from './ArmourBaseCfg';
import { ArmourBaseMgr } from './ArmourBaseMgr';
import { armourWearers } from './armourKinds';
import { ArmourMgr } from './ArmourMgr';

export function regArmourLines(): void {
  for (const auxType of armourWearers) {
    ArmourMgr.ins().regCfg(auxType, new ArmourBaseCfg(auxType));
    ArmourMgr.ins().regMgr(auxType, new ArmourBaseMgr(auxType));
  }
}
