import { MsgHdlr, push, request } from '../boot/MsgHdlr';
import { SN } from '../boot/SN';
import { GameApp } from '../app/GameApp';
import { FuncMgr } from '../app/FuncMgr';
import { SysSettingMgr } from '../app/sys/SysSettingMgr';
import { BattleUtil } from '../battle/BattleUtil';
import * as Net from '../ids/netMessages';
import type { Messages } from '../ids/messages';
import { SceneUtil } from '../world/scene/SceneUtil';
import { onCommonInfoNty } from './commonInfo';
import { GainTipsNty2Reward, onNotifyReward } from './GainReward';
import { onAttrsChanged, onPlayerUpgrade, onProfessionChange, onVipChange } from './roleChanges';
import { RoleMgr } from './RoleMgr';

const onBagExpanded = ({ equipmentCapacity }: Messages['ExpandEquipSizeRes']): void => {
  SN.AMTK('role_expand_equip_cap_suc');
  if (equipmentCapacity) RoleMgr.ins().setEquipmentCapacity(equipmentCapacity);
};

/** A battle that may not be left is fought to its end first. */
function goToMap(): void {
  if (!SceneUtil.isInMainScene()) return;
  if (BattleUtil.isInBattleCannotBreak()) GameApp.ins().delayLoadMainScene();
  else GameApp.ins().loadMainScene();
}

/** The role's own requests, and what the server says about the role. */
export class PlayerMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_PLAYER_ManualUpgrade]: request('PlayerManualUpgradeReq'),
    [Net.NetMsg_PLAYER_expandEquipmentCapacity]: request('ExpandEquipSizeReq', (p: { capacity: number }) => p, onBagExpanded),
    [Net.NetMsg_PLAYER_SwitchMap]: request('PlayerSwitchMapReq', (p: { mapId: number }) => p),
    [Net.NetMsg_PLAYER_DelExpireAuxItem]: request('DelExpireAuxItemReq'),
    [Net.NetMsg_PLAYER_RoleReName]: request(
      'RoleReNameReq',
      (p: { newName: string }) => p,
      (_reply, { newName }) => RoleMgr.ins().setName(newName),
    ),
    [Net.NetMsg_PLAYER_ChangeCareer]: request(
      'PlayerChangeCareerReq',
      (p: { newCareer: number }) => p,
      (_reply, { newCareer }) => RoleMgr.ins().setProfession(newCareer),
      { after: onProfessionChange },
    ),
    [Net.NetMsg_PLAYER_Setting]: request('PlayerSettingReq'),
    [Net.NetMsg_PLAYER_SetSysOption]: request('SetSysOptionReq', (p: { options: Messages['CommonKV1'][] }) => p),
    [Net.NetMsg_PLAYER_GenPayOrderId]: request('GenPayOrderIdReq', (p: { productId: number }) => p),
    [Net.NetMsg_PLAYER_ChangePayOrderId]: request('ChangePayOrderIdReq', (p: { orderId: string; orderState: number }) => p, undefined, {
      noReply: true,
    }),
  };
  static override pushes = {
    [Net.NetMsg_PLAYER_onRoleAttrChangedNty]: push('RoleAttrChangedNty', ({ attrs, displayAttrs }) => RoleMgr.ins().setAttrs(attrs, displayAttrs), {
      after: onAttrsChanged,
    }),
    [Net.NetMsg_PLAYER_onGainTipsNty]: push('GainTipsNty', (notice) => onNotifyReward({ reward: GainTipsNty2Reward(notice) })),
    [Net.NetMsg_PLAYER_onSwitchMapNty]: push('SwitchMapNty', ({ mapId }) => RoleMgr.ins().setMapId(mapId), { after: goToMap }),
    [Net.NetMsg_PLAYER_onChatServerInfoNty]: push('ChatServerInfoNty', (info) => RoleMgr.ins().setChatServerInfo(info)),
    [Net.NetMsg_PLAYER_onAbnormalDisconnectNty]: push('AbnormalDisconnectNty', ({ msg }) => {
      if (msg) SN.AMT(msg);
      GameApp.ins().handleGameSrvDisconnect_AnotherDeviceLogin();
    }),
    [Net.NetMsg_PLAYER_onRoleReNameCountNty]: push('RoleReNameCountNty', ({ count }) => RoleMgr.ins().setRoleReNameCount(count)),
    [Net.NetMsg_PLAYER_onCommonInfoNty]: push('CommonInfoNty', onCommonInfoNty),
    [Net.NetMsg_PLAYER_onSettingNty]: push('SettingNty'),
    [Net.NetMsg_PLAYER_onSysOptionNty]: push('SysOptionNty', ({ options }) => SysSettingMgr.ins().initOptions(options)),
    [Net.NetMsg_PLAYER_onRoleFuncOpenSetNty]: push('RoleFuncOpenSetNty', ({ funcInfos, funcId }) => {
      FuncMgr.ins().setFuncInfos(funcInfos);
      FuncMgr.ins().setFuncId(funcId);
    }),
  };
  static override namedPushes = [push('RoleInfoNty', (info) => RoleMgr.ins().initData(info))];

  static GainTipsNty2Reward = GainTipsNty2Reward;
  static onNotifyReward = onNotifyReward;
  static onPlayerUpgrade = onPlayerUpgrade;
  static onVipChange = onVipChange;
}
