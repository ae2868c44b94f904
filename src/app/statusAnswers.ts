import { Layer_EnterGame } from '../boot/login/layers';
import { SceneMgr } from '../boot/SceneMgr';
import { SN } from '../boot/SN';
import { StrUtil } from '../boot/StrUtil';
import * as CommonUtil from '../common/CommonUtil';
import { LocalMsg_FLYTRAIL_LEADER_TIP, LocalMsg_Status_10652_9, LocalMsg_Status_11502 } from '../ids/localMessages';
import { Scene_Account } from '../ids/scenes';
import * as S from '../ids/statuses';
import { single } from '../platform/single';
import { EquipUtil } from '../role/equip/EquipUtil';
import { NetTimer } from './NetTimer';

/** Seconds between two looks at a full equipment bag. */
const BAG_CHECK_INTERVAL = 60;
const bagCheck = single(() => ({ _last_check_equipment_bag_enougth_tick: 0 }));

const silent: ReadonlySet<number> = new Set([S.Status_NoTip_604, S.Status_NoTip_703, S.Status_NoTip_705, S.Status_NoTip_900]);

/** What follows some tips. */
const more: Readonly<Record<number, (status: number) => void>> = {
  [S.Status_Code9]: () => SN.DLM(LocalMsg_Status_10652_9, null),
  [S.Status_Code10652]: () => SN.DLM(LocalMsg_Status_10652_9, null),
  [S.Status_Code11502]: () => SN.DLM(LocalMsg_Status_11502, null),
  [S.Status_EquipBagCheck_603]: checkEquipBag,
  [S.Status_FlyTrailMember1_11859]: tellFlyTrail,
  [S.Status_FlyTrailMember2_11860]: tellFlyTrail,
  [S.Status_FlyTrailBoth_11861]: tellFlyTrail,
};

/** The server has refused something. */
export function answerStatus(status: number): void {
  if (status === S.Status_ProtoNotMatch_22 || status === S.Status_ProtoNotMatch_36) return restart(status);
  if (silent.has(status)) return;
  showStatusTip(status);
  more[status]?.(status);
}

function showStatusTip(status: number): void {
  const key = `status_${status}`;
  SN.AMT(StrUtil.ins().hasString(key) ? SN.GS(key) : StrUtil.ins().getParamStr('status_other', status));
}
/** This client is too old for the server. */
function restart(status: number): void {
  console.warn('GameApp.onInvalidStatus ProtoNotMatch', status);
  if (SceneMgr.ins().getRunningSceneType() === Scene_Account) CommonUtil.openRestartModal();
  else SceneMgr.ins().switchScene(Scene_Account, { layer_type: Layer_EnterGame, maintain_complete_and_restart: true });
}
function tellFlyTrail(status: number): void {
  SN.DLM(LocalMsg_FLYTRAIL_LEADER_TIP, { status });
}
function checkEquipBag(): void {
  const now = NetTimer.ins().getServerTime();
  if (now - bagCheck()._last_check_equipment_bag_enougth_tick <= BAG_CHECK_INTERVAL) return;
  bagCheck()._last_check_equipment_bag_enougth_tick = now;
  EquipUtil.checkEquipmentBagEnougth();
}
