import { SysSettingMgr } from '../app/sys/SysSettingMgr';
import { GlobalUtil } from '../common/GlobalUtil';
import { Privilege_BattleSpeed } from '../ids/privileges';
import { VipUtil } from '../shop/recharge/VipUtil';
import { getBarrageBattleSpeed, isInViewBarrage } from './challenge';

/** How fast battles of a fight type play; every time of the playback is divided by it. */
export function calcPlaySpeedFactor(fightType: number): number {
  const level = isInViewBarrage(fightType) ? getBarrageBattleSpeed(fightType) : SysSettingMgr.ins().getBattleSpeed();
  const allowed = level === 1 || level === 4 || (level === 3 && VipUtil.hasPrivilege(Privilege_BattleSpeed)) ? level : 2;
  const factor = GlobalUtil.ins().getValue(`battle_speed_${allowed}`) / 100;
  return factor > 0 ? factor : 1; // without the constant every wait would be endless
}
