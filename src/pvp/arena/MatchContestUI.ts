import { SN } from '../../boot/SN';
import { LocalMsg_Battle_End } from '../../ids/localMessages';
import type { Button, Label } from '../../platform/ui/controls';
import type { UserInfo } from '../../role/UserInfo';
import { KingFightUtil } from './kingFight/KingFightUtil';
import { RivalsUI } from './RivalsUI';

export interface MatchContest {
  /** The request for an opponent. Its handler raises the battle flag, and lowers it on a refusal. */
  match: number;
  /** The push with the state of the contest. */
  info: number;
  fightType: number;
  /** How many challenges are left. */
  left: () => number;
  /** The key of what the player hears without any. */
  none: string;
  /** The role fights, or searches for an opponent. */
  isFighting: () => boolean;
  opponent: () => UserInfo | undefined;
}

/**
 * A contest in which the server finds the opponent: he is shown for some seconds, then the fight starts by itself. `onEnter` of its fight type
 * leads there, since the player may have left the panel by then.
 */
export abstract class MatchContestUI extends RivalsUI {
  protected override readonly redrawsOnLocal = [LocalMsg_Battle_End];
  declare cntLabel: Label;
  declare addBtn: Button;
  declare matchBtn: Button;
  /** `fight.isFighting` as the panel last showed it. */
  private isFighting = false;

  protected abstract readonly contest: MatchContest;
  /** Offers one more challenge. */
  protected abstract buy(): void;

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.matchBtn, () => this.match());
    this.bindTap(this.addBtn, () => this.buy());
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(this.contest.info, () => this.refresh());
  }
  /** The search can come to nothing, and the result lies above the panel. */
  override update_1s(dt: number): void {
    super.update_1s(dt);
    if (this.isFighting !== this.contest.isFighting()) this.refresh();
  }
  protected override refresh(): void {
    const { left, isFighting, opponent } = this.contest;
    this.isFighting = isFighting();
    this.showRivals(isFighting() ? opponent() : undefined);
    this.cntLabel.text = String(left());
    this.matchBtn.enabled = !isFighting();
  }

  private match(): void {
    const { match, fightType, left, none, isFighting } = this.contest;
    if (isFighting() || !KingFightUtil.checkCanBattle(fightType)) return;
    if (left() <= 0) return SN.AMTK(none);
    const redraw = (): void => this.refresh();
    this.requestMsg(match, undefined, redraw, redraw);
    this.refresh();
  }
}
