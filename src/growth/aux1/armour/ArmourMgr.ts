import { TypeRegistry } from '../../../common/growth/TypeRegistry';
import { singleState } from '../../../platform/single';
import type { ArmourBaseCfg } from './ArmourBaseCfg';
import type { ArmourBaseMgr } from './ArmourBaseMgr';

/** The armour of xiantong, xingjun and tianxian, by aux type. */
export class ArmourMgr extends TypeRegistry<ArmourBaseCfg, ArmourBaseMgr> {
  static ins = singleState(() => new ArmourMgr());

  getAllMgrs(): ReadonlyMap<number, ArmourBaseMgr> {
    return new Map(this.mgrs);
  }
}
