import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { singleState } from '../../../platform/single';
import type { MasterTip } from '../../../role/equip/EquipMasterTipUI';

const Kind_Kage = 8;
const Kind_Point = 9;

/** pending: all but the badges of kages and points, and the tip of a king that is not there yet */
export class MagicPowerMgr {
  static ins = singleState(() => new MagicPowerMgr());
  getKageDotType(kageId: number): number {
    return DotUtil.genMagicDotType(kageId, Kind_Kage);
  }
  getKagePointDotType(kageId: number, pointId: number): number {
    return DotUtil.genMagicDotType(kageId, Kind_Point, pointId);
  }
  getKageKingTipData(): MasterTip {
    const none = SN.GS('wu');
    return {
      titleIcon: 'resource/ui/meishuzi/345molingzhizhut.png',
      activeIcon: '06weijihuo',
      kingIcon: IntfcProxy.getRESHash().getResPath('resource/image/mogong/345molingzhizhu_icon.png'),
      curDesc: none,
      lvStr: `0${SN.GS('jie')}`,
      upLvStr: '(0/0)',
      curAttrs: [],
      isMaxLv: false,
      nxtDesc: none,
      nxtAttrs: [],
      upFightStr: SN.GS('equip_up_fc').replace('FC', '0'),
    };
  }
  clear(): void {}
}
