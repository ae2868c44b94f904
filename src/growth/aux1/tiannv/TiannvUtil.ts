import { SN } from '../../../boot/SN';
import { canRaise, isCovered } from '../../../common/growth/Line';
import * as Aux from '../../../ids/auxTypes';
import { LocalMsg_TNSP_TargetReset } from '../../../ids/localMessages';
import { AuxMgr } from '../AuxMgr';
import { drawPrice, starLine } from '../starpower/starLines';
import { Tab_Stars, Tab_StarUp, XINGTU_ID } from '../starpower/starTabs';
import { TiannvStarPowerCfg } from '../starpower/TiannvStarPowerCfg';
import { TiannvStarPowerMgr } from '../starpower/TiannvStarPowerMgr';

/** By skill type, from 1. */
const kinds = [Aux.AuxType_tiannv, Aux.AuxType_xianqi, Aux.AuxType_huanian, Aux.AuxType_lingqi];

interface StarLook {
  /** The picture of the star in the list of stars. */
  entry: string;
  /** The picture behind the star's parts; a complete suit has the same name with a 1 at its end. */
  suit?: string;
}
const starLooks: Readonly<Record<number, StarLook>> = {
  1: { entry: '209juxiez_yeqian', suit: '209sanxingbg' },
  2: { entry: '209baiyangzuo_yeqian', suit: '209sixingbg' },
  3: { entry: '209shizizuo_yeqian', suit: '209wuxingbg' },
  4: { entry: '209jinniuzuo_yeqian', suit: '209qixingbg' },
  5: { entry: '209shuangyuzuo_yeqian', suit: '209jiuxingbg' },
  6: { entry: '209sheshouzuo_yeqian', suit: '209shierxingbg' },
  [XINGTU_ID]: { entry: '315xingtutubiao' },
};

/** The tiannv: a heavenly maid in four kinds that share their active skills, and her stars. */
export class TiannvUtil {
  static tnActSkillType2AuxType(type: number): number | undefined {
    return kinds[type - 1];
  }
  /** The first kind shows all skills, the others their own. */
  static getSkillIds(auxType: number): number[] {
    const cfg = AuxMgr.ins().getCfg(Aux.AuxType_tiannv);
    return auxType === Aux.AuxType_tiannv ? cfg.getTNActSkillIds() : cfg.getTNActSkillIdsByType(kinds.indexOf(auxType) + 1);
  }

  static starId2ScrollerImg(starId: number): string {
    return starLooks[starId]?.entry ?? '';
  }
  static starId2SuitActiveImg(starId: number): string {
    return starLooks[starId]?.suit ?? '';
  }
  static resetXilianTargetId(): void {
    TiannvStarPowerMgr.ins().resetTargetPartId();
    SN.DLM(LocalMsg_TNSP_TargetReset);
  }
  /** Something can be done on the star: a part drawn for an empty position, or its level raised. */
  static isTNSPItemDotActive(starId: number, tab: number): boolean {
    if (tab === Tab_StarUp) return canRaise(starLine, starId);
    const positions = TiannvStarPowerCfg.ins().getStarPartIds(starId);
    return tab === Tab_Stars && positions.some((_, i) => !TiannvStarPowerMgr.ins().getXingtuPartId(starId, i)) && isCovered([drawPrice()]);
  }
}
