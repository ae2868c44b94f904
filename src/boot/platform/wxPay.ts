import { PhpUtil } from '../../engine/PhpUtil';
import { md5 } from '../../platform/md5';
import { BCUtil } from '../BCUtil';
import { gaproxy, type PayExtra, type PayRecord } from '../gaproxy';
import { masked } from '../../engine/mask';
import { Op_Pay, OPTimeCtrl } from '../OPTimeCtrl';
import { SN } from '../SN';
import { getOpenId } from './account';
import type { SdkAnswer } from './answerCode';
import { hostBridge, type HostPaid, type PayMethod } from './DebugPlatform';
import { getWXPayLoginInfoURL, getWXPreparePayURL } from './endpoints';
import { isWXIOS } from './hostFlags';
import { showPlatformModal } from './hostPage';
import { osName } from './osName';
import { isSet, pageFlags, serverCnf } from './page';
import { endPayment, payState, postNotice, SDKPayCallback } from './pay';

type Checked = (good: boolean) => void;
/** The pay method that needs the recharge guide. */
const METHOD_WITH_GUIDE = 2;
/** As the kits say that the player has not paid, and that the payment is still on its way. */
const Pay_Cancelled = 2;
const Pay_UnderWay = 3;

/** The payment service sends players to its customer service. */
export const isWXKDPAY = (): boolean => isSet(pageFlags().WXKDPAY);
export const canWXIosRecharge = (): boolean => !isWXIOS() || !isSet(pageFlags().WX_FORBID_IOS_RECHARGE);
/** The secret that signs what the client tells of payments; the channel sets it. */
const getWxKey = (): string => serverCnf().WX_KEY ?? '';

export function SDKPay_WX(rechargeId: number, orderId: string, extra?: PayExtra): void {
  if (serverCnf().WX_ASK_PAY_METHOD) SDKPay_WX_XYXPVRN(rechargeId, orderId, extra);
  else SDKPay_WX_XYXKD(rechargeId, orderId, extra);
}
export function SDKPay_MixXYX(_rechargeId: number, orderId: string): void {
  hostBridge().payAsync_mixxyx(payState().LAST_PAY_INFO ?? {}, (result) => _sdkpay_wx_xyx_callback(result, orderId));
}

/** By customer service where that is on and both checks pass, else by the host itself. */
export function SDKPay_WX_XYXKD(rechargeId: number, orderId: string, extra?: PayExtra): void {
  const info = gaproxy().genPayInfo(rechargeId, orderId, extra);
  const payByHost = (): void => {
    if (canWXIosRecharge()) return hostBridge().payAsync(info, (result) => SDKPay_WX_XYXKD_Callback(result, orderId));
    SN.AMTK('wx_ios_can_not_recharge');
    endPayment(false, orderId);
  };
  if (!isWXKDPAY()) return payByHost();
  SDKPayLoginInfo_WX(rechargeId, (known) => {
    if (!known) return payByHost();
    SDKPayPrepare_WX(rechargeId, orderId, extra, (prepared) => (prepared ? openCustomerService() : payByHost()));
  });
}
function SDKPay_WX_XYXKD_Callback(result: SdkAnswer, orderId: string): void {
  SDKPayCallback(result, orderId);
}

function openCustomerService(): void {
  const open = (): void => hostBridge().openCustomerServiceConversation({});
  const content = '即将跳转官方【客服会话】充值，给客服回复【充值】获取充值链接。';
  showPlatformModal(SN.GS('充值教程'), SN.GS(content), open, open);
}
export function SDKPayPrepare_WX(rechargeId: number, orderId: string, extra: PayExtra | undefined, callback: Checked, thisObj?: unknown): void {
  check('SDKPayPrepare_WX', getWXPreparePayURL(), gaproxy().genPayPrepareParam(rechargeId, orderId, extra), callback, thisObj);
}
export function SDKPayLoginInfo_WX(rechargeId: number, callback: Checked, thisObj?: unknown): void {
  check('SDKPayLoginInfo_WX', getWXPayLoginInfoURL(), gaproxy().genPayLoginInfo(rechargeId), callback, thisObj);
}
/** Good is only an answer with status 0. */
function check(name: string, url: string, form: PayRecord, callback: Checked, thisObj: unknown): void {
  console.log(name, url, masked(form));
  const answered = (answer: { status?: unknown } | undefined): void => {
    console.log(`${name} callback data:`, masked(answer));
    callback.call(thisObj, answer?.status === 0);
  };
  const failed = (failure?: unknown): void => {
    console.log(`${name} error event:`, masked(failure));
    callback.call(thisObj, false);
  };
  PhpUtil.post_mt(url, form, answered, failed, null, 1);
}

/** Where phones of one maker pay in different ways, the host is asked for the way. */
export function SDKPay_WX_XYXPVRN(rechargeId: number, orderId: string, extra?: PayExtra): void {
  const info = gaproxy().genPayInfo(rechargeId, orderId, extra);
  if (osName() === 'Android') return hostBridge().payAsync(info, (result) => SDKPay_WX_XYXPVRN_Callback(result, orderId));
  hostBridge().payMethodAsync(info, ({ ret, data }: PayMethod) => {
    if (ret !== 0) return endPayment(false, orderId);
    const { pay_method, appid } = data;
    info.extra_pay_info = { pay_method, appid };
    const ended = (result: SdkAnswer): void => SDKPay_WX_XYXKD_Callback(result, orderId);
    const pay = (): void => hostBridge().payAsyncByOtherMethod(info, ended);
    if (pay_method === METHOD_WITH_GUIDE && gaproxy().isNeedRechargeGuide()) gaproxy().gotoRechargeGuide(pay, () => ended({ code: Pay_Cancelled }));
    else pay();
  });
}
function SDKPay_WX_XYXPVRN_Callback(result: HostPaid, orderId: string): void {
  _sdkpay_wx_xyx_callback(result, orderId);
}

/** This host tells only the client that something was paid, so the client tells the platform. */
export function _sdkpay_wx_xyx_callback(result: HostPaid, orderId?: string): void {
  console.log('_sdkpay_wx_xyx_callback', masked(result));
  OPTimeCtrl.ins().clearTime(Op_Pay);
  if (result.code !== Pay_UnderWay) endPayment(result.code === 0, orderId);
  if (result.code !== 0) return;
  SN.AMTK('sdkpay_success');
  const { productId, gameOrderId, amount, appExtInfo, callbackUrl } = result.pay_info;
  const openId = getOpenId();
  const signed = {
    ProductId: productId,
    UserId: openId,
    ChannelId: openId,
    ChannelUserId: openId,
    ProductOrderId: gameOrderId,
    OrderId: gameOrderId,
    ChannelOrderId: gameOrderId,
    ReqAmount: amount,
    PayAmount: amount,
    AppExt: appExtInfo,
  };
  const key = getWxKey();
  const Sign = key && md5([...Object.values(signed), key].join('&'));
  postNotice(result.callbackUrl ?? callbackUrl, { ...signed, Code: 0, Sign }, 'pay_req_success');
  SDKPayReport_XYX(gameOrderId, amount);
}
function SDKPayReport_XYX(orderId: string, amount: number): void {
  hostBridge().payReport({ orderId, amount, time: BCUtil.getLocalTime() });
}
