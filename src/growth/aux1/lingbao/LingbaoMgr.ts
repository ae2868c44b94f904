import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type LingbaoInfo = Messages['LingbaoRecord'];

/** The lingbao of the role and their fragments. pending: what panels and badges ask */
export class LingbaoMgr {
  static ins = singleState(() => new LingbaoMgr());
  private infos: LingbaoInfo[] = [];

  clear(): void {
    this.infos = [];
  }
  initLingbaoInfos(infos: readonly LingbaoInfo[]): void {
    this.infos = [...infos];
  }
  setLingbaoInfo(info: LingbaoInfo): void {
    const at = this.infos.findIndex(({ id, type }) => id === info.id && type === info.type);
    if (at < 0) this.infos.push(info);
    else this.infos[at] = info;
  }
}
