import type { AttrPair } from '../../../common/growth/fcSums';
import { singleState } from '../../../platform/single';

/** The armour of one companion line. pending: all */
export class ArmourBaseMgr {
  getArmourFc(_typeId: number): number {
    return 0;
  }
  /** All attributes that the armour of one companion gives. */
  getArmourAttrs(_typeId: number): AttrPair[] {
    return [];
  }
}

/** Armour is worn by xiantong, xingjun and tianxian. pending: all */
export class ArmourMgr {
  static ins = singleState(() => new ArmourMgr());
  private readonly mgr = new ArmourBaseMgr();

  clear(): void {}
  getMgr(_auxType: number): ArmourBaseMgr {
    return this.mgr;
  }
}
