import { FuncMgr } from '../../app/FuncMgr';
import { NetTimer } from '../../app/NetTimer';
import { openInTurn } from '../../app/popups';
import { DAY } from '../../common/timeUnits';
import type { Messages } from '../../ids/messages';
import { Func_FuliMoonCard } from '../../ids/functions';
import { Panel_MonthCardRenewUI } from '../../ids/panels';
import { keepStaticsOfRole, singleState } from '../../platform/single';
import { TimedCard } from './TimedCard';

/** Seconds for which a card that has ended is still spoken of. */
const REMINDS_FOR = 3 * DAY;

export class FuliMoonCardMgr extends TimedCard<Messages['WelfareMonthCardNty']> {
  static ins = singleState(() => new FuliMoonCardMgr());
  /** The role has logged in for the first time today. */
  private static firstLogin = false;

  hasMoonCard(): boolean {
    return this.runs;
  }
  getBuyCount(): number {
    return this.record?.buyCount ?? 0;
  }
  /** Gifts of the activation that are still to take. */
  getLaveDrawCount(): number {
    return this.record?.leavActiReward ?? 0;
  }
  setLaveDrawCount(leavActiReward: number): void {
    if (this.record) this.record = { ...this.record, leavActiReward };
  }

  setFirstLogin(): void {
    FuliMoonCardMgr.firstLogin = true;
  }
  /** Offers to renew a card that ends within a day, once a day, or that has just ended. */
  checkOpenMoonCardTip(): void {
    if (!FuncMgr.ins().isFuncOpen(Func_FuliMoonCard)) return;
    const left = this.getExpirationTime() - NetTimer.ins().getServerTime();
    const endsSoon = left > 0 && left < DAY && FuliMoonCardMgr.firstLogin;
    if (endsSoon) FuliMoonCardMgr.firstLogin = false;
    if (endsSoon || (left < 0 && left > -REMINDS_FOR)) openInTurn(Panel_MonthCardRenewUI);
  }
}
keepStaticsOfRole(FuliMoonCardMgr);
