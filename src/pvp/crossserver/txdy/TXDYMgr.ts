import { NetTimer } from '../../../app/NetTimer';
import { SN } from '../../../boot/SN';
import { FightType_TXDYWatch } from '../../../ids/fightTypes';
import type { Messages } from '../../../ids/messages';
import { singlePerLogin } from '../../../platform/single';
import { CupMgr } from '../bracket/CupMgr';

type Champion = Messages['TXDYChampionInfoRes'];

/** The tournament of the first under heaven: the strongest of all servers enrol, sixteen of them meet in a bracket. */
export class TXDYMgr extends CupMgr<Messages['TXDYInfoNty']> {
  static ins = singlePerLogin(() => new TXDYMgr(SN.PBMSG('TXDYInfoNty'), FightType_TXDYWatch));
  /** The last place by fighting capacity that may enrol. */
  static readonly FC_RANK_COND = 100;
  private champion: Champion | null = null;
  private chatEndTime = 0;
  private barrageOpen = false;

  initTXDYEliminationGameData(games: Messages['TXDYEliminationGameNty']): void {
    this.initGames(games);
  }
  initChampionInfo(champion: Champion): void {
    this.champion = champion;
  }
  /** The champion and the other finalist, as soon as they were asked for. */
  getChampionInfo = (): Champion | null => this.champion;

  /** A viewer sees the input for his own words, also in the tournament of all servers. */
  isBarrageOpen(): boolean {
    return this.barrageOpen;
  }
  setBarrageOpen(open: boolean): void {
    this.barrageOpen = open;
  }
  /** Server time in seconds until which the viewer has to be silent. */
  getChatEndTime(): number {
    return this.chatEndTime;
  }
  setChatEndTime(endTime: number): void {
    this.chatEndTime = endTime;
  }

  /** The tournament opens soon, so the HUD tells of it. */
  isTXDYTipVisible(): boolean {
    return this.getOpenRemainTime() > 0;
  }
  /** Seconds until the tournament opens. */
  getOpenRemainTime(): number {
    return Math.max(this.info.openTick - NetTimer.ins().getServerTime(), 0);
  }
}
