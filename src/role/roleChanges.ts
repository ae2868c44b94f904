import { DotMgr } from '../app/dot/DotMgr';
import { GameApp } from '../app/GameApp';
import { ImagePreloadMgr } from '../app/sys/ImagePreloadMgr';
import { SysSettingMgr } from '../app/sys/SysSettingMgr';
import { RoleLoginLogic } from '../boot/login/RoleLoginLogic';
import { PlatformUtil } from '../boot/PlatformUtil';
import { SN } from '../boot/SN';
import { AttrType_Coin, AttrType_Exp, AttrType_Gold, AttrType_GoldBind, AttrType_GuildContribute } from '../ids/attrTypes';
import {
  DotEvent_CoinChange,
  DotEvent_ExpChange,
  DotEvent_GuildContributeChange,
  DotEvent_PlayerUpgrade,
  DotEvent_VipChange,
} from '../ids/dotEvents';
import type { Messages } from '../ids/messages';
import * as Net from '../ids/netMessages';
import { Privilege_BattleSpeed } from '../ids/privileges';
import { FuliWeiDuanWeekCardMgr } from '../shop/FuliWeiDuanWeekCardMgr';
import { VipUtil } from '../shop/VipUtil';
import { MapUI } from '../world/map/MapUI';
import { SceneUtil } from '../world/scene/SceneUtil';
import { RoleMgr } from './RoleMgr';

/** The badge of the shop tab for the role's level; the player's visit closes it until the next level. */
const DOT_LV_LIMIT_SHOP = 407;
const REPORT_UPGRADE = 3;

/** Whom a changed value concerns. */
const notices: readonly { attrType: number; net: number; dot?: number }[] = [
  { attrType: AttrType_Exp, net: Net.NetMsg_PLAYER_onExpChange, dot: DotEvent_ExpChange },
  { attrType: AttrType_Coin, net: Net.NetMsg_PLAYER_onCoinChange, dot: DotEvent_CoinChange },
  { attrType: AttrType_Gold, net: Net.NetMsg_PLAYER_onGoldChange },
  { attrType: AttrType_GoldBind, net: Net.NetMsg_PLAYER_onGoldbindChange },
  { attrType: AttrType_GuildContribute, net: Net.NetMsg_PLAYER_GuildContributeChange, dot: DotEvent_GuildContributeChange },
];

/** The values are in place already. The new level first: the exp bar needs both. */
export function onAttrsChanged({ attrs, lv, vip }: Messages['RoleAttrChangedNty']): void {
  if (lv && lv !== RoleMgr.ins().getLv()) onPlayerUpgrade({ lv });
  if (vip && vip !== RoleMgr.ins().getVip()) onVipChange({ vip });
  for (const { attrType, net, dot } of notices) {
    if (!attrs.some(({ ck }) => ck === attrType)) continue;
    SN.DNM(net);
    if (dot) DotMgr.ins().triggerDotEvent(dot);
  }
}

export function onPlayerUpgrade(record: { lv: number }): void {
  const role = RoleMgr.ins();
  role.setLvLast(role.getLv());
  role.setLv(record.lv);
  SN.DNM(Net.NetMsg_PLAYER_onPlayerUpgrade, record);
  DotMgr.ins().cancelCloseDotForever(DOT_LV_LIMIT_SHOP);
  DotMgr.ins().triggerDotEvent(DotEvent_PlayerUpgrade);
  ImagePreloadMgr.ins().loadImage(record.lv);
  if (PlatformUtil.hasSDK()) PlatformUtil.SDKUploadRoleInfo(REPORT_UPGRADE);
  MapUI.preloadMapUIRes();
  RoleLoginLogic.uploadRoleLvToWXCloudStorage();
}

export function onVipChange(record: { vip: number }): void {
  const role = RoleMgr.ins();
  role.setVipLast(role.getVip());
  role.setVip(record.vip);
  SN.DNM(Net.NetMsg_PLAYER_onVipChange, record);
  DotMgr.ins().triggerDotEvent(DotEvent_VipChange);
  const unlocks = VipUtil.getPrivilegeUnlockVip(Privilege_BattleSpeed);
  if (role.getVipLast() < unlocks && role.getVip() >= unlocks) speedUpBattles();
  PlatformUtil.SDKPayCheck();
}

function speedUpBattles(): void {
  const weekCard = FuliWeiDuanWeekCardMgr.ins().hasWeiDuanWeekCard();
  SN.AMTK(weekCard ? 'vip_6_open_speed_3_tip_week_card' : 'vip_6_open_speed_3_tip');
  SysSettingMgr.ins().setBattleSpeed(weekCard ? 4 : 3);
}

/** The world is built anew around a role whose profession has changed; special maps keep the old figure until they are left. */
export function showNewFigure(): void {
  if (SceneUtil.isInMainScene()) GameApp.ins().switchMainScene();
}
