import { PhpUtil } from '../../engine/PhpUtil';
import { NetMsg_PLAYER_ChangePayOrderId, NetMsg_PLAYER_GenPayOrderId } from '../../ids/netMessages';
import { outside } from '../../platform/outside';
import { single } from '../../platform/single';
import { gaproxy, type PayExtra, type PayRecord } from '../gaproxy';
import { masked } from '../../engine/mask';
import { Op_Pay, OPTimeCtrl } from '../OPTimeCtrl';
import { SN } from '../SN';
import { codeOf, type SdkAnswer } from './answerCode';
import { getManagerRechargeUrl } from './endpoints';
import { hasH5SDK, hasMixXYXSDK, hasNativeSDK, hasWXSDK } from './hostFlags';
import { callNative } from './native';
import { osName } from './osName';
import { SDKPay_MixXYX, SDKPay_WX } from './wxPay';

/** Gold for a yuan. */
export const EXCHANGE_RATE = 10;
/** The order is with the channel now. */
const ORDER_STARTED = 200;
type Ordered = (orderId: string) => void;

/** Whether something was paid. Never called where the channel does not say. */
export type PayEnded = (paid: boolean) => void;

/** `LAST_PAY_INFO`: what the channel's kit was given last. `open`: who waits for the answer, by orders. */
export const payState = single(() => ({ LAST_PAY_INFO: null as Record<string, unknown> | null, open: new Map<string, PayEnded | undefined>() }));

/** Buys a product of the recharge table through the channel. `extra` is passed on to the platform. */
export function SDKPay(rechargeId: number, extra?: PayExtra, ended?: PayEnded): void {
  console.log('SDKPay', rechargeId);
  const ordered = (orderId: string): void => {
    payState().LAST_PAY_INFO = gaproxy().genPayInfo(rechargeId, orderId, extra);
    startOrder(orderId);
    payRoad()?.(rechargeId, orderId, extra);
  };
  order('SDKPay_GenPayOrderId_Res', rechargeId, ordered, ended);
}
/** Only the first answer to a payment counts. Some kits don't say which they mean: while several are open, such an answer ends none. */
export function endPayment(paid: boolean, orderId?: string): void {
  const { open } = payState();
  const meant = orderId === undefined ? [...open.keys()] : [orderId];
  const ended = meant.length === 1 ? open.get(meant[0]) : undefined;
  for (const order of meant) open.delete(order);
  ended?.(paid);
}
/** Nobody waits for the answer to this payment any more, so that a kit which doesn't say which it means can only mean another one. */
export function forgetPayment(ended?: PayEnded): void {
  const { open } = payState();
  for (const [orderId, waiting] of open) if (waiting === ended) open.delete(orderId);
}
/** The first kit that is there. */
function payRoad(): ((rechargeId: number, orderId: string, extra?: PayExtra) => void) | null {
  if (hasNativeSDK()) return SDKPay_Native;
  if (hasH5SDK()) return SDKPay_H5;
  if (hasWXSDK()) return SDKPay_WX;
  return hasMixXYXSDK() ? SDKPay_MixXYX : null;
}
function SDKPay_Native(): void {
  callNative(JSON.stringify({ type: 'pay', info: payState().LAST_PAY_INFO }));
}
function SDKPay_H5(): void {
  outside.page.h5sdk?.pay?.(payState().LAST_PAY_INFO);
}

/** Without a payment kit: tells the platform that the order is paid. */
export function simulatorRecharge(rechargeId: number, extra?: PayExtra, ended?: PayEnded): void {
  console.log('simulatorRecharge1');
  const ordered = (orderId: string): void => {
    startOrder(orderId);
    const form = gaproxy().genTestRechargeParam(rechargeId, orderId, extra);
    console.log('simulatorRecharge2', masked(form));
    postNotice(getManagerRechargeUrl(), form, 'php_req_success', (arrived) => {
      OPTimeCtrl.ins().clearTime(Op_Pay);
      endPayment(arrived, orderId);
    });
  };
  order('simulatorRecharge_GenPayOrderId_Res', rechargeId, ordered, ended);
}
/** Tells the platform of a payment. Any answer is a success. */
export function postNotice(url: string, form: PayRecord, success: string, ended?: (arrived: boolean) => void): void {
  const failed = (failure: unknown): void => {
    console.log('requestRegister error event:', masked(failure));
    SN.AMTK('php_req_fail');
    ended?.(false);
  };
  const arrived = (): void => {
    SN.AMTK(success);
    ended?.(true);
  };
  PhpUtil.tell(url, form, arrived, failed);
}

/** One order at a time; the server says why it refuses one. */
function order(log: string, rechargeId: number, ordered: Ordered, ended?: PayEnded): void {
  if (!OPTimeCtrl.ins().checkAndDo(Op_Pay)) return;
  const answered = ({ orderId, serverId }: { orderId: string; serverId: number }): void => {
    console.log(log, orderId, serverId);
    payState().open.set(orderId, ended);
    ordered(orderId);
  };
  const refused = (): void => {
    OPTimeCtrl.ins().clearTime(Op_Pay);
    ended?.(false);
  };
  SN.GNMH().requestMsg(NetMsg_PLAYER_GenPayOrderId, { productId: rechargeId }, answered, null, refused);
}
function startOrder(orderId: string): void {
  SN.GNMH().requestMsg(NetMsg_PLAYER_ChangePayOrderId, { orderId, orderState: ORDER_STARTED });
}

const tips: Record<number, string> = { 0: 'sdkpay_success', 1: 'sdkpay_fail', 2: 'sdkpay_cancel', 3: 'sdkpay_isdealing' };
const outcomes: Record<number, boolean> = { 0: true, 1: false, 2: false };

/** The app's payment has ended, or that of a host that answers for each order. */
export function SDKPayCallback(result: SdkAnswer, orderId?: string): void {
  console.log('SDKPayCallback', masked(result));
  tellPayment(result, undefined, orderId);
}
/** The web channel's payment has ended. */
export function SDKPayCallback_H5(result: SdkAnswer): void {
  console.log('SDKPayCallback_H5', masked(result));
  const failedOnDesktop = codeOf(result) === 1 && hasH5SDK() && osName() === 'Windows PC';
  tellPayment(result, failedOnDesktop ? 'sdkpay_fail_h5cp' : undefined);
}
function tellPayment(result: SdkAnswer, tip = tips[codeOf(result)], orderId?: string): void {
  OPTimeCtrl.ins().clearTime(Op_Pay);
  if (tip) SN.AMTK(tip);
  const paid = outcomes[codeOf(result)];
  if (paid !== undefined) endPayment(paid, orderId);
}
