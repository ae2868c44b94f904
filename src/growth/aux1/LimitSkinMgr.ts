import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

type Infos = Messages['LimitSkinInfoNty']['infos'];

/** When timed skins end, of the type that the server told of last; `SkinMgr` knows it of every type. */
export class LimitSkinMgr {
  static ins = singleState(() => new LimitSkinMgr());
  private firstType = 0;
  private infos: Readonly<Infos> = [];

  initInfo(firstType: number, infos: Readonly<Infos>): void {
    this.firstType = firstType;
    this.infos = infos;
  }
  /** Server seconds, 0 for none. */
  getEndTime(type: number, skinId: number): number {
    if (type !== this.firstType) return 0;
    return this.infos.find((info) => info.skinId === skinId)?.expiredTime ?? 0;
  }
  clear(): void {
    this.initInfo(0, []);
  }
}
