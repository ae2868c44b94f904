import { FaxiangUtil } from '../../growth/aux2/faxiang/FaxiangUtil';
import { GodEquipMgr } from '../../growth/god/equip/GodEquipMgr';
import { EquipmentTypeList } from '../equip/slots';
import { RoleMgr } from '../RoleMgr';
import { RoleUtil } from '../RoleUtil';
import { AwakeGoldEquipCfg } from './AwakeGoldEquipCfg';
import { AwakeGoldEquipMgr } from './AwakeGoldEquipMgr';
import { FuyinUtil } from './FuyinUtil';
import { XiulianUtil } from './XiulianUtil';

/** What the change of profession gives. */
export class AwakeGoldEquipUtil {
  static getAwakeGoldEquipFc(): number {
    const worn = EquipmentTypeList.flatMap((slot) => AwakeGoldEquipMgr.ins().getEquipedByType(slot) ?? []);
    return worn.reduce((sum, { itemId }) => sum + AwakeGoldEquipCfg.ins().getEquipmentFc(itemId), 0);
  }
  /** The capacity of all systems that open with the change of profession. */
  static calcChangeProfessionFc(): number {
    return (
      AwakeGoldEquipUtil.getAwakeGoldEquipFc() +
      FaxiangUtil.getFaxiangTotalFc() +
      XiulianUtil.calFc() +
      FuyinUtil.calFc() +
      GodEquipMgr.ins().getGodEquipAwakeTotalFc()
    );
  }
  /** The role has better pieces in its bag than it wears. */
  static canEquipAny(): boolean {
    return RoleMgr.ins().hasChangeProfession() && EquipmentTypeList.some((slot) => AwakeGoldEquipMgr.ins().canEquipable(slot));
  }
  static getChangeProfessionTitleImgStr(profession: number): string {
    return RoleUtil.profession2Race(profession) === 1 ? 'tianren' : 'lingxian';
  }
}
