import { DotMgr } from '../app/dot/DotMgr';
import { GameApp } from '../app/GameApp';
import { ImagePreloadMgr } from '../app/sys/ImagePreloadMgr';
import { SysSettingMgr } from '../app/sys/SysSettingMgr';
import { RoleLoginLogic } from '../boot/login/RoleLoginLogic';
import { PlatformUtil } from '../boot/PlatformUtil';
import { SN } from '../boot/SN';
import * as Attr from '../ids/attrTypes';
import { Badge } from '../ids/badges';
import * as Dot from '../ids/dotEvents';
import type { Messages } from '../ids/messages';
import * as Net from '../ids/netMessages';
import { Privilege_BattleSpeed } from '../ids/privileges';
import { FuliWeiDuanWeekCardMgr } from '../shop/card/FuliWeiDuanWeekCardMgr';
import { shopsPaidIn } from '../shop/base/shopKinds';
import { VipUtil } from '../shop/recharge/VipUtil';
import { MapUI } from '../world/map/MapUI';
import { SceneUtil } from '../world/scene/SceneUtil';
import { RoleMgr } from './RoleMgr';

/** Who hears of a changed amount: panels that listen to `net`, and badges that listen to `dot`. */
const notices: Readonly<Record<number, { net?: number; dot?: number }>> = {
  [Attr.AttrType_Exp]: { net: Net.NetMsg_PLAYER_onExpChange, dot: Dot.DotEvent_ExpChange },
  [Attr.AttrType_Coin]: { net: Net.NetMsg_PLAYER_onCoinChange, dot: Dot.DotEvent_CoinChange },
  [Attr.AttrType_Gold]: { net: Net.NetMsg_PLAYER_onGoldChange, dot: Dot.DotEvent_ActRechargeConsume },
  [Attr.AttrType_GoldBind]: { net: Net.NetMsg_PLAYER_onGoldbindChange },
  [Attr.AttrType_GuildContribute]: { net: Net.NetMsg_PLAYER_GuildContributeChange, dot: Dot.DotEvent_GuildContributeChange },
  [Attr.AttrType_Intimacy]: { dot: Dot.DotEvent_PartnerIntimacyTarget },
  [Attr.AttrType_ArenaPoints]: { dot: Dot.DotEvent_ShopCurrency_12_13 },
  [Attr.AttrType_HaoliPoints]: { net: Net.NetMsg_CONSUMERANK_scoreNty },
  [Attr.AttrType_XianYu]: { dot: Dot.DotEvent_ShopCurrency_32 },
  [Attr.AttrType_BuddyPoints]: { dot: Dot.DotEvent_ShopCurrency_7 },
  [Attr.AttrType_FaxiangPoints]: { dot: Dot.DotEvent_ShopCurrency_58_61 },
  [Attr.AttrType_XingjunPoints]: { dot: Dot.DotEvent_ShopCurrency_58_61 },
  [Attr.AttrType_XiantongPoints]: { dot: Dot.DotEvent_ShopCurrency_58_61 },
  [Attr.AttrType_TianxianPoints]: { dot: Dot.DotEvent_ShopCurrency_58_61 },
  [Attr.AttrType_GuildGinsengFruit]: { dot: Dot.DotEvent_FestivalConvertGuildBuy },
  [Attr.AttrType_GuildPeach]: { dot: Dot.DotEvent_FestivalConvertGuildBuy },
  [Attr.AttrType_GuildZhuGuo]: { dot: Dot.DotEvent_FestivalConvertGuildBuy },
  [Attr.AttrType_GuildGodStone]: { dot: Dot.DotEvent_FestivalConvertGuildBuy },
  [Attr.AttrType_GuildFineIron]: { dot: Dot.DotEvent_FestivalConvertGuildBuy },
  [Attr.AttrType_GuildCrystal]: { dot: Dot.DotEvent_FestivalConvertGuildBuy },
};

/** Runs after the new amounts are stored. The level is announced first, because the exp bar is drawn from level and exp. */
export function onAttrsChanged({ attrs, lv, vip }: Messages['RoleAttrChangedNty']): void {
  if (lv && lv !== RoleMgr.ins().getLv()) onPlayerUpgrade({ lv });
  if (vip && vip !== RoleMgr.ins().getVip()) onVipChange({ vip });
  for (const { ck: attrType } of attrs) {
    const { net, dot } = notices[attrType] ?? {};
    if (net) SN.DNM(net);
    if (dot) DotMgr.ins().triggerDotEvent(dot);
    else for (const shopId of shopsPaidIn(attrType)) DotMgr.ins().triggerDotEvent(Dot.DotEvent_ShopCondChange, shopId);
  }
}

export function onPlayerUpgrade(record: { lv: number }): void {
  const role = RoleMgr.ins();
  role.setLvLast(role.getLv());
  role.setLv(record.lv);
  SN.DNM(Net.NetMsg_PLAYER_onPlayerUpgrade, record);
  DotMgr.ins().cancelCloseDotForever(Badge.FuliLvLimitShopVisit);
  DotMgr.ins().triggerDotEvent(Dot.DotEvent_PlayerUpgrade);
  ImagePreloadMgr.ins().loadImage(record.lv);
  if (PlatformUtil.hasSDK()) PlatformUtil.SDKUploadRoleInfo(PlatformUtil.RoleReport_LevelUp);
  MapUI.preloadMapUIRes();
  RoleLoginLogic.uploadRoleLvToWXCloudStorage();
}

export function onVipChange(record: { vip: number }): void {
  const role = RoleMgr.ins();
  role.setVipLast(role.getVip());
  role.setVip(record.vip);
  SN.DNM(Net.NetMsg_PLAYER_onVipChange, record);
  DotMgr.ins().triggerDotEvent(Dot.DotEvent_VipChange);
  const unlocks = VipUtil.getPrivilegeUnlockVip(Privilege_BattleSpeed);
  if (role.getVipLast() < unlocks && role.getVip() >= unlocks) speedUpBattles();
  PlatformUtil.SDKPayCheck();
}

function speedUpBattles(): void {
  const weekCard = FuliWeiDuanWeekCardMgr.ins().hasWeiDuanWeekCard();
  SN.AMTK(weekCard ? 'vip_6_open_speed_3_tip_week_card' : 'vip_6_open_speed_3_tip');
  SysSettingMgr.ins().setBattleSpeed(weekCard ? 4 : 3);
}

/** The world is built anew around the role; special maps keep the old figure until they are left. */
export function onProfessionChange(): void {
  DotMgr.ins().triggerDotEvent(Dot.DotEvent_RoleTransfer);
  if (SceneUtil.isInMainScene()) GameApp.ins().switchMainScene();
}
