import { outside } from '../../platform/outside';

type Answer<Data> = (data: Data) => void;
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

/** The bridge to the host of a mini-game; this one stands in where there is none. It does nothing, and never calls back. */
export class DebugPlatform {
  getUserInfo(): Promise<{ nickName: string }> {
    return Promise.resolve({ nickName: 'username' });
  }
  async login(): Promise<void> {}
  loginAsync(_callback: Answer<HostLogin>): void {}
  loginAsync_mixxyx(_callback: Answer<MixLogin>): void {}
  payCheckAsync(_info: object, _callback: Answer<any>): void {}
  payMethodAsync(_info: object, _callback: Answer<PayMethod>): void {}
  payAsync(_info: object, _callback: Answer<any>): void {}
  payAsync_mixxyx(_info: object, _callback: Answer<any>): void {}
  getMoneyAsync_mixxyx(_callback: Answer<any>): void {}
  payAsyncByOtherMethod(_info: object, _callback: Answer<any>): void {}
  report(_data: object): void {}
  reportStep(_data: object): void {}
  payReport(_data: object): void {}
  uploadRoleInfo(_data: object): void {}
  shareApp(_data: object): void {}
  getSystemInfoAsync(_done?: Answer<any>, _failed?: Answer<any>, _complete?: Answer<any>): void {}
  getLaunchOptionsSync(): any {}
  exitMiniProgramAsync(_done?: Answer<any>, _failed?: Answer<any>, _complete?: Answer<any>): void {}
  showModal(_data: object): void {}
  clearStorageAsync(_done?: Answer<any>, _failed?: Answer<any>, _complete?: Answer<any>): void {}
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
