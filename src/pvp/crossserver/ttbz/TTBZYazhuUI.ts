/*
 * Draws the bracket of the finals with a mark on each match, and above it the round and a tip for
 * the current phase. The bracket gets callbacks instead of values, so each refresh reads the
 * present state of TTBZMgr. A tap on a match leads to TTBZBetUI, and a panel opened with a
 * resultIdx goes on to that match by itself.
 */
import { NetTimer } from '../../../app/NetTimer';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import * as Net from '../../../ids/netMessages';
import type { Label } from '../../../platform/ui/controls';
import type { CupBracketCell } from '../bracket/CupBracketCell';
import { Mark_Bet, Mark_None, Mark_Open, Mark_Replay } from '../bracket/cupMarks';
import { TTBZBetUI } from './TTBZBetUI';
import { TTBZMgr } from './TTBZMgr';
import { TTBZUtil } from './TTBZUtil';

/** The phase before the first bets. */
const Preparing = 20;
/**
 * The same phases as the keys of betPhases in TTBZMgr. Change both together, or the countdown and
 * the matches open for bets will disagree.
 */
const betting = [30, 50, 70, 90];

/** The bracket of the finals, and the way to the bets on its matches. */
export class TTBZYazhuUI extends PanelUILayer<{ resultIdx: number }> {
  readonly pskinName = 'ttbzYazhuUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_TTBZ_TiantingStateNty,
    Net.NetMsg_TTBZ_onTiantingInitNty,
    Net.NetMsg_TTBZ_TiantingDetailedInfoNty,
    Net.NetMsg_TTBZ_TiantingBetInfoNty,
  ];
  declare bgComp: BgComp;
  declare stateLabel: Label;
  declare tipLabel: Label;
  declare bracketComp: CupBracketCell;

  private get mgr(): TTBZMgr {
    return TTBZMgr.ins();
  }

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bracketComp.start({
      owner: 'TTBZYazhuUI',
      games: () => this.mgr.games,
      mark: (resultIdx) => this.markOf(resultIdx),
      open: TTBZBetUI.doOpen,
    });
    const { resultIdx } = this.data;
    // Used on the way back from a replay. The match opens a little later, on top of the bracket; a
    // resultIdx of 0 opens none.
    if (resultIdx) this.after(1, () => TTBZBetUI.doOpen(resultIdx));
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    // The countdown moves on without any message, so the tip alone is redrawn here and the bracket
    // is left as it is.
    this.refreshTipLabel();
  }

  protected override refresh(): void {
    this.refreshStateLabel();
    this.refreshTipLabel();
    this.bracketComp.refresh();
  }
  private refreshStateLabel(): void {
    this.stateLabel.text = TTBZUtil.getStateStr(this.mgr.getStateNum());
  }
  private refreshTipLabel(): void {
    const state = this.mgr.getStateNum();
    // Counts down to the end of the phase and stops at 0, even if the next phase is pushed late.
    // With an end at 100 and a server time of 97.4, 2 is shown.
    const left = Math.max(Math.floor(this.mgr.getStateTime() - NetTimer.ins().getServerTime()), 0);
    if (state === Preparing) this.tipLabel.text = SN.GS('ttbz_battle_prepare');
    else if (betting.includes(state)) this.tipLabel.text = SN.GS('ttbz_yazhu_end_time').replace('NUM', String(left));
    else this.tipLabel.text = SN.GS('ttbz_starting_time_tip');
  }
  /**
   * The order of the checks decides. A match that has battles offers its replay even while its
   * phase still takes bets, and so does one the phase takes no bets on. What remains is open for
   * bets: Mark_Bet if the role has placed one, else Mark_Open.
   */
  private markOf(resultIdx: number): number {
    if (this.mgr.getStateNum() === Preparing) return Mark_None;
    if (this.mgr.getResultInfo(resultIdx)?.battleIds.length || !this.mgr.isCanBet(resultIdx)) return Mark_Replay;
    return this.mgr.getBatInfo(resultIdx)?.betType ? Mark_Bet : Mark_Open;
  }
}
