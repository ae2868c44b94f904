import { BCUtil } from '../boot/BCUtil';
import type { PayExtra } from '../boot/gaproxy';
import { Op_Pay, OPTimeCtrl } from '../boot/OPTimeCtrl';
import { PlatformUtil } from '../boot/PlatformUtil';
import { SN } from '../boot/SN';
import { openPanel } from '../common/openPanel';
import { confirm } from '../common/tip/confirm';
import { AttrType_Coin, AttrType_Gold, AttrType_GoldBind } from '../ids/attrTypes';
import { Panel_CoinNotEnough } from '../ids/panels';
import { single } from '../platform/single';
import { RoleMgr } from '../role/RoleMgr';
import { RechargeCfg } from './recharge/RechargeCfg';
import { RechargeMgr } from './recharge/RechargeMgr';
import { isCommonTier } from './recharge/rechargeTypes';
import { VipUtil } from './recharge/VipUtil';

type Purse = typeof AttrType_Gold | typeof AttrType_GoldBind;

/** For buttons, price labels and badges. A price that no row tells is not free: nobody can pay it. */
export function hasGold(price: number | undefined, purse: Purse = AttrType_Gold): boolean {
  const held = purse === AttrType_Gold ? RoleMgr.ins().getGold() : RoleMgr.ins().getGoldbind();
  return price !== undefined && price >= 0 && price <= held;
}

interface GoldPayment {
  /** A question, as markup, that comes before the gold is looked at. */
  ask?: string;
  purse?: Purse;
}
/** Runs `send` if the role has the gold, else tells it what is missing. */
export function payGold(price: number | undefined, send: () => void, { ask, purse }: GoldPayment = {}): void {
  const pay = (): void => {
    if (hasGold(price, purse)) send();
    else if (purse === AttrType_GoldBind) SN.AMTK('role_goldbind_not_enough');
    else VipUtil.openGoldNotEnougthTip();
  };
  if (ask) confirm({ msg: ask, confirmFunc: pay });
  else pay();
}

/** The same where a table names the currency, an attribute type. Only the server tests what is neither gold nor coins. */
export function payMoney(attrType: number, price: number | undefined, send: () => void, ask?: string): void {
  const isGold = attrType === AttrType_Gold || attrType === AttrType_GoldBind;
  if (price === undefined || isGold) return payGold(price, send, { ask, purse: isGold ? attrType : undefined });
  const pay = (): void => (attrType === AttrType_Coin && RoleMgr.ins().getCoin() < price ? openPanel(Panel_CoinNotEnough) : send());
  if (ask) confirm({ msg: ask, confirmFunc: pay });
  else pay();
}

/** Seconds in which a channel that says nothing may still be paid, and in which the server hears of a payment. */
const PAID_WITHIN = 60;
const ARRIVES_WITHIN = 600;

/** Payments on their way, by role and product: until when they are waited for, and what the role had recharged before. */
const underWay = single(() => new Map<string, { until: number; before: number }>());

function isUnderWay(key: string): boolean {
  const payment = underWay().get(key);
  return !!payment && BCUtil.getLocalTime() < payment.until && RechargeMgr.ins().getAccumRechargeRmb() <= payment.before;
}

/** The one way to real money. An offer is not paid a second time while the push that takes it off the screen is still on its way. */
export function payRecharge(rechargeId: number | undefined, extra?: PayExtra): void {
  if (!rechargeId) return console.warn('payRecharge: no product');
  const key = [RoleMgr.ins().getRoleId(), rechargeId, ...(extra ?? [])].join();
  if (isUnderWay(key)) return SN.AMTK('sdkpay_isdealing');
  if (!OPTimeCtrl.ins().checkCanTodo(Op_Pay)) return;
  const before = RechargeMgr.ins().getAccumRechargeRmb();
  const waitFor = (seconds: number): void => void underWay().set(key, { until: BCUtil.getLocalTime() + seconds, before });
  const isOffer = !isCommonTier(RechargeCfg.ins().getType(rechargeId));
  if (isOffer) waitFor(PAID_WITHIN);
  const pay = PlatformUtil.hasSDK() ? PlatformUtil.SDKPay : PlatformUtil.simulatorRecharge;
  pay(rechargeId, extra, (paid) => {
    if (!paid) underWay().delete(key);
    else if (isOffer) waitFor(ARRIVES_WITHIN);
  });
}
