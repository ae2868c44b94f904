import { tellLack } from '../../platform/lacks';
import { outside } from '../../platform/outside';

type Answer<Data = unknown> = (data: Data) => void;
/** What mini-game hosts answer to a log-in. */
export interface HostLogin {
  /** 0 is good. */
  code: number;
  msg?: string;
  logincode?: string;
}
export interface MixLogin {
  code: number;
  msg?: string;
  res?: Record<'kdUid' | 'mobile' | 'userId' | 'channelUserId' | 'channelUserName' | 'token' | 'openid', string>;
}
/** How a mini-game on a phone of one maker may be paid for. */
export interface PayMethod {
  /** 0 is good. */
  ret: number;
  data: { pay_method: number; appid: string };
}
/** How a payment by the host has ended. */
export interface HostPaid {
  code: number;
  callbackUrl?: string;
  pay_info: Record<'productId' | 'gameOrderId' | 'appExtInfo' | 'callbackUrl', string> & { amount: number };
}

/** The bridge to the host of a mini-game; this one stands in where there is none. It does nothing, and never calls back. */
export class DebugPlatform {
  getUserInfo(): Promise<{ nickName: string }> {
    return Promise.resolve({ nickName: 'username' });
  }
  async login(): Promise<void> {}
  loginAsync(_callback: Answer<HostLogin>): void {
    tellLack('bridge', 'window.platform');
  }
  loginAsync_mixxyx(_callback: Answer<MixLogin>): void {
    tellLack('bridge', 'window.platform');
  }
  payCheckAsync(_info: object, _callback: Answer): void {}
  payMethodAsync(_info: object, _callback: Answer<PayMethod>): void {}
  payAsync(_info: object, _callback: Answer<HostPaid>): void {}
  payAsync_mixxyx(_info: object, _callback: Answer<HostPaid>): void {}
  getMoneyAsync_mixxyx(_callback: Answer): void {}
  payAsyncByOtherMethod(_info: object, _callback: Answer<HostPaid>): void {}
  report(_data: object): void {}
  reportStep(_data: object): void {}
  payReport(_data: object): void {}
  uploadRoleInfo(_data: object): void {}
  shareApp(_data: object): void {}
  getSystemInfoAsync(_done?: Answer, _failed?: Answer, _complete?: Answer): void {}
  getLaunchOptionsSync(): unknown {
    return undefined;
  }
  exitMiniProgramAsync(_done?: Answer, _failed?: Answer, _complete?: Answer): void {}
  showModal(_data: object): void {}
  clearStorageAsync(_done?: Answer, _failed?: Answer, _complete?: Answer): void {}
  openCustomerServiceConversation(_data: object): void {}
  setUserCloudStorage(_data: object): void {}
  triggerGC(): void {}
  getAid(): number | string {
    return 0;
  }
  getLaunchScene(): number {
    return 0;
  }
  setOpenId(_id: string): void {}
}

export const hostBridge = (): DebugPlatform => (outside.page.platform ??= new DebugPlatform());
