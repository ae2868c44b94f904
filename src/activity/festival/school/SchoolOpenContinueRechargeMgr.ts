import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';

type State = Messages['KaixueContinueRechargeNty'];
const empty = (): State => ({ continueRmb: [], receiveCfgIds: [], day: 0 });

/** What was recharged on each day since school began. pending: the days in a row, and whether a reward waits */
export class SchoolOpenContinueRechargeMgr {
  static ins = singleState(() => new SchoolOpenContinueRechargeMgr());
  private state = empty();

  clear(): void {
    this.state = empty();
  }
  initData(state: State): void {
    this.state = state;
  }
  isGotGift = (id: number): boolean => this.state.receiveCfgIds.includes(id);
}
