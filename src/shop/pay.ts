import { BaseParam } from '../boot/BaseParam';
import { BCUtil } from '../boot/BCUtil';
import type { PayExtra } from '../boot/gaproxy';
import { Op_Pay, OPTimeCtrl } from '../boot/OPTimeCtrl';
import type { PayEnded } from '../boot/platform/pay';
import { PlatformUtil } from '../boot/PlatformUtil';
import { SN } from '../boot/SN';
import { openPanel } from '../common/openPanel';
import { askWhile, type Question } from '../common/tip/confirm';
import { AttrType_Coin, AttrType_Gold, AttrType_GoldBind } from '../ids/attrTypes';
import { Panel_CoinNotEnough } from '../ids/panels';
import { outside } from '../platform/outside';
import type { SceneNode } from '../platform/SceneNode';
import { single } from '../platform/single';
import { withProps } from '../platform/withProps';
import { RoleMgr } from '../role/RoleMgr';
import { RechargeCfg } from './recharge/RechargeCfg';
import { RechargeMgr } from './recharge/RechargeMgr';
import { isCommonTier } from './recharge/rechargeTypes';
import { VipUtil } from './recharge/VipUtil';

type Purse = typeof AttrType_Gold | typeof AttrType_GoldBind;

/** Whether the player can pay a price; buttons, price labels and badges ask this. A price that no row tells is not free: nobody can pay it. */
export function hasGold(price: number | undefined, purse: Purse = AttrType_Gold): boolean {
  const held = purse === AttrType_Gold ? RoleMgr.ins().getGold() : RoleMgr.ins().getGoldbind();
  return price !== undefined && price >= 0 && price <= held;
}

/** Runs `send` if the role has the gold, else tells it what is missing. */
export function payGold(price: number | undefined, send: () => void, { purse }: { purse?: Purse } = {}): void {
  if (hasGold(price, purse)) send();
  else if (purse === AttrType_GoldBind) SN.AMTK('role_goldbind_not_enough');
  else VipUtil.openGoldNotEnougthTip();
}

/** `payGold` where a table names the currency, an attribute type. Only the server tests what is neither gold nor coins. */
export function payMoney(attrType: number, price: number | undefined, send: () => void): void {
  const isGold = attrType === AttrType_Gold || attrType === AttrType_GoldBind;
  if (price === undefined || isGold) return payGold(price, send, isGold ? { purse: attrType } : {});
  if (attrType === AttrType_Coin && RoleMgr.ins().getCoin() < price) openPanel(Panel_CoinNotEnough);
  else send();
}

export interface Sale {
  /** The question, as markup that names the price; without it the player isn't asked. */
  ask?: string;
  price: number | undefined;
  /** An attribute type; gold unless told. */
  currency?: number;
  send: () => void;
}
/**
 * Sells at the price that stands in the question when the player says yes; see `askWhile`.
 * `sale` tells what is sold now, or nothing once it can't be had any more; then it may tell the player why.
 */
export function sellWhile(asker: SceneNode | undefined, sale: () => Sale | void, once?: string): void {
  const pay = ({ currency = AttrType_Gold, price, send }: Sale): void => payMoney(currency, price, send);
  let read = sale();
  if (!read) return;
  if (!read.ask) return pay(read);
  const question = (): Question | void => {
    const now = sale();
    if (!now?.ask) return;
    if (now.ask === read?.ask && now.price !== read.price) return; // the text doesn't tell of the new price
    read = now;
    return { msg: now.ask, confirmFunc: () => pay(now) };
  };
  askWhile(asker, question, once);
}

/** Seconds in which a payment may still be made, and from then on be heard of by the server, while nobody has said that it is not. */
const PAID_WITHIN = 600;
/** Seconds between the push that counts a payment and the one that takes its offer off the screen. */
const OFFER_FOLLOWS = 5;

type OneTime = string | number | undefined;
interface Payment {
  role: number | string;
  rechargeId: number;
  /** The one-time offers that the payment uses up. */
  once: readonly OneTime[];
  /** How often the product was paid before. */
  before: number;
  /** The device millisecond of the order. */
  orderedAt?: number;
  /** The device second at which it is waited for no longer. */
  until: number;
  /** `made`: the channel says that it is paid, and the server has not told of it yet. `counted`: the server has. */
  state: 'ordered' | 'made' | 'counted';
  /** Hears the channel's answer. */
  ended?: PayEnded;
}
/** Some products are counted apart from the others. */
function timesPaid(rechargeId: number): number {
  const mgr = RechargeMgr.ins();
  return Math.max(mgr.getHistoryRechargeCnt(rechargeId), mgr.getExclusiveRechargeCnt(rechargeId), Number(mgr.hasRechargeDirectlyType(rechargeId)));
}
/** Payments that are made and not told of yet outlast the page: whoever loads it anew because nothing has come does not pay again. */
const MADE_KEY = 'MADE_PAYMENTS';
const underWay = single(() => new Set(readMade()));
/** Far more is left only if the device's clock was put back; it may be set right by some seconds at any time. */
function isAwaited({ until }: Payment): boolean {
  const left = until - BCUtil.getLocalTime();
  return left > 0 && left <= 2 * PAID_WITHIN;
}
/** A damaged note must not keep the player from paying. */
function readMade(): Payment[] {
  try {
    const made: Payment[] = JSON.parse(outside.store.get(MADE_KEY) || '[]');
    return made.filter((payment) => Array.isArray(payment.once) && isAwaited(payment)).map((payment) => ({ ...payment, state: 'made' }));
  } catch (error) {
    console.warn('readMade', error);
    return [];
  }
}
const isSame = (one: Payment, other: Payment): boolean =>
  one.role === other.role && one.rechargeId === other.rechargeId && one.orderedAt === other.orderedAt;
/** Other tabs of the browser note their payments in the same place, so only this one's line changes. */
function note(payment: Payment): void {
  const others = readMade().filter((made) => !isSame(made, payment));
  outside.store.set(MADE_KEY, JSON.stringify(payment.state === 'made' ? [...others, payment] : others));
}

/** Whose payments are noted. At a log-in this is known before the server tells of the role. */
const payer = (): number | string => BaseParam.LAST_LOGINCLIENT_ROLEID;
/** Also those that the role has made in another tab since. */
function paymentsOfRole(): Payment[] {
  const payments = underWay();
  for (const made of readMade()) if (![...payments].some((one) => isSame(one, made))) payments.add(made);
  for (const payment of payments) {
    if (isAwaited(payment)) continue;
    payments.delete(payment);
    PlatformUtil.forgetPayment(payment.ended);
  }
  return [...payments].filter(({ role }) => role === payer());
}
/** The server has told how often each product is paid. */
export function settlePayments(): void {
  const payments = paymentsOfRole();
  for (const payment of payments) {
    if (payment.state === 'counted' || timesPaid(payment.rechargeId) <= payment.before) continue;
    for (const other of payments) if (other.rechargeId === payment.rechargeId) other.before++;
    payment.state = 'counted';
    payment.until = BCUtil.getLocalTime() + OFFER_FOLLOWS;
    note(payment);
  }
}

interface Purchase {
  /** Data that is passed on to the platform. */
  extra?: PayExtra;
  /**
   * What the payment uses up; while it is on its way, nothing is paid that uses up the same. The product itself, unless told.
   * A bundle names its parts too, and products of one offer name that offer.
   */
  once?: readonly OneTime[];
}
/** For a product of the recharge panel: plain gold is sold as often as one likes, once its first purchase brings no more. */
export function payTier(rechargeId: number): void {
  const isPlainGold = isCommonTier(RechargeCfg.ins().getType(rechargeId)) && !RechargeMgr.ins().hasFirstBonus(rechargeId);
  payRecharge(rechargeId, isPlainGold ? { once: [] } : {});
}
/** The one way to real money. What exists once is not ordered again before the server has told of the payment, or the channel that there is none. */
export function payRecharge(
  rechargeId: number | undefined,
  { extra, once = [extra ? [rechargeId, ...extra].join() : rechargeId] }: Purchase = {},
): void {
  if (!rechargeId) return console.warn('payRecharge: no product');
  if (!PlatformUtil.canShowRecharge()) return SN.AMTK('func_not_open');
  if (paymentsOfRole().some((payment) => payment.once.some((it) => once.includes(it)))) return SN.AMTK('sdkpay_isdealing');
  if (!OPTimeCtrl.ins().checkCanTodo(Op_Pay)) return;
  const ended = (paid: boolean): void => {
    if (!paid) underWay().delete(payment);
    else if (payment.state === 'ordered') withProps(payment, { state: 'made', until: BCUtil.getLocalTime() + PAID_WITHIN });
    note(payment);
  };
  const payment: Payment = {
    role: payer(),
    rechargeId,
    once,
    before: timesPaid(rechargeId),
    orderedAt: outside.deviceTime(),
    until: BCUtil.getLocalTime() + PAID_WITHIN,
    state: 'ordered',
    ended,
  };
  underWay().add(payment);
  const pay = PlatformUtil.hasSDK() ? PlatformUtil.SDKPay : PlatformUtil.simulatorRecharge;
  pay(rechargeId, extra, ended);
}
