import { SN } from '../../../boot/SN';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import type { Button, Label } from '../../../platform/ui/controls';
import { RivalsUI } from '../../arena/RivalsUI';
import { TTBZMgr } from './TTBZMgr';

/** Seeks an opponent from the moment it opens. The fight takes its place; before one is found, the player may give up. */
export class TTBZMatchUI extends RivalsUI {
  readonly pskinName = 'ttbzMatchUISkin';
  declare tipLabel: Label;
  declare cancelBtn: Button;
  private isSeeking = true;
  /** Seconds. */
  private waited = 0;

  protected override initCommon(): void {
    super.initCommon();
    this.bindTap(this.cancelBtn, () => this.giveUp());
    this.onClose(() => this.endSearch());
    this.requestMsg(Net.NetMsg_TTBZ_TiantingStartMatch, undefined, undefined, () => {
      this.isSeeking = false;
      this.giveUp();
    });
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_TTBZ_onTiantingSucMatchNty, () => {
      this.isSeeking = false;
      this.refresh();
    });
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, () => {
      this.isSeeking = false;
      this.close();
    });
  }
  protected override refresh(): void {
    this.showRivals(undefined);
    this.refreshTipLabel();
    this.cancelBtn.visible = this.isSeeking;
  }
  private refreshTipLabel(): void {
    this.tipLabel.text = this.isSeeking ? SN.GS('ttbz_matching').replace('NUM', String(Math.floor(this.waited))) : SN.GS('ttbz_match_success');
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.waited += dt;
    this.refreshTipLabel();
    if (!this.isSeeking && !TTBZMgr.ins().getIsBattleFlag()) this.close(); // nothing has come of it
  }

  /** Ends the automatic searches too; else the next one would begin at once. */
  private giveUp(): void {
    TTBZMgr.ins().setAutoChallenge(false);
    this.close();
  }
  private endSearch(): void {
    if (this.isSeeking) NetMsgHdlr.ins().requestMsg(Net.NetMsg_TTBZ_TiantingEndMatch, undefined);
  }
}
