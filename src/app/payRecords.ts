import type { PayExtra, PayRecord } from '../boot/gaproxy';
import { LoginLogic } from '../boot/login/LoginLogic';
import { hostBridge } from '../boot/platform/DebugPlatform';
import { PlatformUtil } from '../boot/PlatformUtil';
import { GuildMgr } from '../guild/GuildMgr';
import { DungeonMgr } from '../pve/dungeon/DungeonMgr';
import { RoleMgr } from '../role/RoleMgr';
import { RechargeCfg } from '../shop/recharge/RechargeCfg';
import { NetTimer } from './NetTimer';

/** Cents; 1.1 yuan times 100 is not quite 110. */
const amountOf = (rechargeId: number): number => Math.round(RechargeCfg.ins().getPrice(rechargeId) * 100);

const who = (): PayRecord => ({ roleId: RoleMgr.ins().getRoleId(), roleName: RoleMgr.ins().getName(), roleLevel: RoleMgr.ins().getLv() });
/** Channels read the one or the other name. */
function where(): PayRecord {
  const id = LoginLogic.getCurServerId();
  const name = LoginLogic.getCurServerName();
  return { zoneId: id, zoneName: name, serverId: id, serverName: name };
}
const whoAndWhere = (): PayRecord => ({ ...who(), roleLv: RoleMgr.ins().getLv(), ...where() });

/** What comes back to the platform with the payment, for it to find the order. */
function genPayAppExtInfo(rechargeId: number, [first, second]: PayExtra = [0, 0]): string {
  const product = RechargeCfg.ins().getProductId(rechargeId);
  const { roleId } = who();
  return [LoginLogic.getCurServerId(), roleId, rechargeId, PlatformUtil.getSDKType(), PlatformUtil.getSDKName(), product, 0, 0, first, second].join();
}

/** For the channel's kit, in the order in which some of them sign it. */
export function genPayInfo(rechargeId: number, orderId: string, extra?: PayExtra): PayRecord {
  const cfg = RechargeCfg.ins();
  const role = RoleMgr.ins();
  return {
    rechargeType: cfg.getType(rechargeId),
    amount: amountOf(rechargeId),
    productId: cfg.getProductId(rechargeId),
    productName: cfg.getName(rechargeId),
    callbackUrl: PlatformUtil.getManagerRechargeUrl(),
    gameOrderId: orderId,
    appExtInfo: genPayAppExtInfo(rechargeId, extra),
    body: cfg.getDesc(rechargeId),
    exchange: PlatformUtil.EXCHANGE_RATE,
    ...whoAndWhere(),
    vip: role.getVip(),
    sdk_type: PlatformUtil.getSDKType(),
    guanqiaId: DungeonMgr.ins().getCurGuanQiaId(),
    ratio: '',
    userInfo: '',
    coinNum: String(role.getGold()),
    goodsNum: '',
    partyName: GuildMgr.ins().getGuildName(),
    createTime: role.getCreateTime(),
  };
}

/** Before a mini-game's payment by customer service. */
export function genPayPrepareParam(rechargeId: number, orderId: string, extra?: PayExtra): PayRecord {
  const { roleId } = who();
  return {
    k4uid: roleId,
    channel_uid: roleId,
    app_id: PlatformUtil.getWXSDKAppId(),
    channel_id: null,
    amount: amountOf(rechargeId),
    openid: PlatformUtil.getOpenId(),
    app_ext: genPayAppExtInfo(rechargeId, extra),
    goods_desc: RechargeCfg.ins().getDesc(rechargeId),
    cp_callback_url: PlatformUtil.getWXPayCallbackUrl(),
    cp_order_id: orderId,
    aid: hostBridge().getAid(),
  };
}
/** Asks whether the payment service knows the player's log-in. */
export const genPayLoginInfo = (rechargeId: number): PayRecord => ({
  k4uid: who().roleId,
  app_id: PlatformUtil.getWXSDKAppId(),
  openid: PlatformUtil.getOpenId(),
  session_key: PlatformUtil.getWXSessionKey(),
  amount: amountOf(rechargeId),
});

/** The platform's own notice of a payment, for tests without a channel. */
export function genTestRechargeParam(rechargeId: number, orderId: string, extra?: PayExtra): PayRecord {
  const amount = amountOf(rechargeId);
  return {
    ProductId: String(rechargeId),
    UserId: '1',
    ChannelId: PlatformUtil.getChannelId(),
    ChannelUserId: '1',
    ProductOrderId: orderId,
    OrderId: orderId,
    ChannelOrderId: orderId,
    ReqAmount: amount,
    PayAmount: amount,
    AppExt: genPayAppExtInfo(rechargeId, extra),
    Sign: 'no_sign',
    Code: 0,
  };
}

export const genRoleBaseInfo = (): PayRecord => ({
  ...whoAndWhere(),
  vip: RoleMgr.ins().getVip(),
  sdk_type: PlatformUtil.getSDKType(),
  guanqiaId: DungeonMgr.ins().getCurGuanQiaId(),
});
const purseAndGuild = (): PayRecord => ({
  balance: RoleMgr.ins().getGold(),
  vip: RoleMgr.ins().getVip(),
  partyId: GuildMgr.ins().getGuildId(),
  partyName: GuildMgr.ins().getGuildName(),
  createTime: RoleMgr.ins().getCreateTime(),
});
/** What channels want to know when a role is made, enters or rises. Apps take texts only. */
export function genUploadRoleInfo(typeId: number, asText = false): PayRecord {
  const record = {
    typeId,
    ...whoAndWhere(),
    ...purseAndGuild(),
    fc: RoleMgr.ins().getFinalFC(),
    upgradeTime: typeId === PlatformUtil.RoleReport_LevelUp ? Math.floor(NetTimer.ins().getServerTime()) : -1,
  };
  return asText ? Object.fromEntries(Object.entries(record).map(([field, value]) => [field, String(value)])) : record;
}
export const genUploadRoleRenameInfo = (): PayRecord => ({ ...who(), ...where(), ...purseAndGuild(), upgradeTime: -1 });
