import { SN } from '../../../boot/SN';
import type { Messages } from '../../../ids/messages';
import { singleState } from '../../../platform/single';
import type { ZQZDMacthType } from './ZQZDMacthType';

const fresh = () => ({
  event: SN.PBMSG('StrongestTeamInfoNty'),
  match: SN.PBMSG('StrongestTeamMatchStateNty'),
  team: SN.PBMSG('StrongestTeamRecord'),
});

/** The contest of the strongest teams, as the server last told it. pending: membership, seasons and grades */
export class StrongestTeamMgr {
  static ins = singleState(() => new StrongestTeamMgr());
  private told = fresh();
  clear(): void {
    this.told = fresh();
  }

  initInfo(event: Messages['StrongestTeamInfoNty']): void {
    this.told.event = event;
  }
  isOpen = (): boolean => this.told.event.isOpen;
  /** Server time at which the event ends. */
  getEndTick = (): number => this.told.event.closeTime;

  setSelfTeamInfo(team: Messages['StrongestTeamRecord']): void {
    this.told.team = team;
  }
  /** An empty record for who has no team. */
  getSelfTeamInfo = (): Messages['StrongestTeamRecord'] => this.told.team;

  initMatchState(match: Messages['StrongestTeamMatchStateNty']): void {
    this.told.match = match;
  }
  getVsStatus = (): ZQZDMacthType => this.told.match.state;
  /** Server times: the search began; the next one begins by itself. */
  getVsStatusTick = (): number => this.told.match.matchTick;
  getAutoMatchTick = (): number => this.told.match.autoMatchTick;

  /** The own team, 0 for none. */
  getSTeamId(): number {
    return 0;
  }
  /** 0 for none. */
  getLastSeasonDanId(): number {
    return 0;
  }
  getIsShowDan(): boolean {
    return false;
  }
  isEntranceOpen(): boolean {
    return false;
  }
}
