import type { Messages } from '../../ids/messages';
import { singleState } from '../../platform/single';

const nobody = () => ({ superVip: false });

/** Players who have recharged so much that somebody looks after them in person. */
export class SuperVipMgr {
  static ins = singleState(() => new SuperVipMgr());
  private fromServer = nobody();

  clear(): void {
    this.fromServer = nobody();
  }
  initSuperVip({ superVip }: Messages['SuperVipNty']): void {
    this.fromServer = { superVip };
  }
  isSuperVip(): boolean {
    return this.fromServer.superVip;
  }
}
