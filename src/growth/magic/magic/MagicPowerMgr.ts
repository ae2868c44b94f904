import { DotUtil } from '../../../app/dot/DotUtil';
import { singleState } from '../../../platform/single';

const Kind_Kage = 8;
const Kind_Point = 9;

/** pending: all but the badges of kages and points */
export class MagicPowerMgr {
  static ins = singleState(() => new MagicPowerMgr());
  getKageDotType(kageId: number): number {
    return DotUtil.genMagicDotType(kageId, Kind_Kage);
  }
  getKagePointDotType(kageId: number, pointId: number): number {
    return DotUtil.genMagicDotType(kageId, Kind_Point, pointId);
  }
  clear(): void {}
}
