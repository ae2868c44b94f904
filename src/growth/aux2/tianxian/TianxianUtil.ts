import { AuxType_tianxian } from '../../../ids/auxTypes';
import { Aux2Mgr } from '../Aux2Mgr';
import { TianxianXianyuanCfg } from './TianxianXianyuanCfg';

/** What the tabs of the tianxian panel raise. */
export const Tianxian_Level = 1;
export const Tianxian_Star = 2;
export const Tianxian_Stage = 3;
export const Tianxian_Huahun = 4;

const kinds: Readonly<Record<number, { upType?: number; title: string }>> = {
  [Tianxian_Level]: { upType: 4, title: 'tianxian' },
  [Tianxian_Star]: { upType: 5, title: 'xianwei1' },
  [Tianxian_Stage]: { upType: 6, title: 'tianzi' },
  [Tianxian_Huahun]: { title: 'huahun' },
};

export class TianxianUtil {
  /** The `type` of an upgrade request. The soul has requests of its own. */
  static type2UpType(tianxianType: number): number | undefined {
    return kinds[tianxianType]?.upType;
  }
  static type2TitleStr(tianxianType: number): string {
    return kinds[tianxianType]?.title ?? '';
  }
  /** The player owns all of its members. */
  static checkCanActiveXianyuan(xianyuanId: number): boolean {
    const mgr = Aux2Mgr.ins().getMgr(AuxType_tianxian);
    return TianxianXianyuanCfg.ins()
      .getTianxianIds(xianyuanId)
      .every((typeId) => mgr.isActive(typeId));
  }
}
