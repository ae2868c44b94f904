import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** The cycle of the six paths. pending: all but the record */
export class LiudaolunhuiMgr {
  static ins = singleState(() => new LiudaolunhuiMgr());
  protected info?: Messages['LiuDaoLunHuiNty'];

  clear(): void {
    this.info = undefined;
  }
  initLiuDaoLunHuiInfo(info: Messages['LiuDaoLunHuiNty']): void {
    this.info = info;
  }
}
