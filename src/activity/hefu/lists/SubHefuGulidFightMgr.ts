import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

/** Which rewards of the guild war after a merge of servers the player has earned. pending: the readers of its page */
export class SubHefuGulidFightMgr {
  static ins = singleState(() => new SubHefuGulidFightMgr());
  private info?: Messages['HefuGuildWarNty'];

  clear(): void {
    delete this.info;
  }
  updateHefuGulidFightInfo(info: Messages['HefuGuildWarNty']): void {
    this.info = info;
  }
}
