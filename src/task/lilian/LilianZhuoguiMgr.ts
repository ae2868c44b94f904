import { DotMgr } from '../../app/dot/DotMgr';
import { NetTimer } from '../../app/NetTimer';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { DotEvent_LilianZhuoguiCntRecover } from '../../ids/dotEvents';
import { LocalMsg_LILIAN_ZhuoguiCntRecover } from '../../ids/localMessages';
import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

/** Ghost catching: chances that come back with time. */
export class LilianZhuoguiMgr {
  static ins = singleState(() => new LilianZhuoguiMgr());
  private info: Messages['LilianZhuoguiInfoNty'] | null = null;

  clear(): void {
    this.info = null;
  }
  init(info: Messages['LilianZhuoguiInfoNty']): void {
    this.info = { ...info };
  }
  getLeftTimes = (): number => this.info?.leftTimes ?? 0;
  getCurTimes = (): number => this.info?.curTimes ?? 0;
  /** Server seconds at which the next chance comes back. */
  getUpdateTime = (): number => this.info?.updateTime ?? 0;
  getGuanqiaId = (): number => this.info?.id ?? 0;
  getStar = (): number => this.info?.star ?? 0;
  hasDrawReward = (): boolean => (this.info?.rwdIdx ?? 0) > 0;
  getMaxTimes = (): number => GlobalUtil.ins().getValue('lilian_zhuogui_max_remainder');

  setLeftTimes(leftTimes: number): void {
    if (this.info) this.info.leftTimes = leftTimes;
  }
  setUpdateTime(updateTime: number): void {
    if (this.info) this.info.updateTime = Math.floor(updateTime);
  }

  /** Adds chances with the time, one a tick at most; the server's next record puts right what a long sleep has missed. */
  update_1s(_dt: number): void {
    const now = NetTimer.ins().getServerTime();
    if (!this.info || now <= this.info.updateTime) return;
    this.setLeftTimes(Math.min(this.info.leftTimes + 1, this.getMaxTimes()));
    this.setUpdateTime(now + GlobalUtil.ins().getValue('lilian_zhuogui_refresh_time'));
    SN.DLM(LocalMsg_LILIAN_ZhuoguiCntRecover);
    DotMgr.ins().triggerDotEvent(DotEvent_LilianZhuoguiCntRecover);
  }
}
