/*
 * Lists the role's fights from the personal info that TTBZMgr holds, and redraws when a new one is
 * pushed. The panel only sorts; each row turns its log entry into a time, a sentence and a
 * coloured outcome.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import * as CommonUtil from '../../../common/CommonUtil';
import { NetMsg_TTBZ_TiantingPersonalInfoNty } from '../../../ids/netMessages';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { type TTBZLog, TTBZMgr } from './TTBZMgr';
import { TTBZUtil } from './TTBZUtil';

const COLORS = { won: 0x00a708, lost: 0xe20505 };

/** The role's fights in the qualifying rounds, newest first. */
export class TTBZRecordUI extends PanelUILayer {
  readonly pskinName = 'ttbzRecordUISkin';
  protected override readonly redrawsOn = [NetMsg_TTBZ_TiantingPersonalInfoNty];
  declare bgComp?: BgComp;
  declare recordScroller: Scroller;
  private readonly logs = new ArrayCollection<TTBZLog>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindList(this.recordScroller, { dp: this.logs, ir: TTBZRecord_IR, irsn: 'ttbz_recorditem' });
  }
  /**
   * toSorted returns a new array, so the list kept by the manager stays in the server's order.
   * Ticks 10, 30, 20 come out as 30, 20, 10.
   */
  protected override refresh(): void {
    this.logs.source = TTBZMgr.ins()
      .getBallteLogs()
      .toSorted((a, b) => b.tick - a.tick);
  }
}

export class TTBZRecord_IR extends ItemRenderer<TTBZLog> {
  declare timeLabel: Label;
  declare logLabel: Label;
  declare logStatusLabel: Label;

  override dataChanged(): void {
    const { tick, isSuc, isAttr, name, roleId, score } = this.data;
    this.timeLabel.text = CommonUtil.timestampStr(tick);
    // logFormat returns markup with the name already escaped, so it must go to htmlText; as plain
    // text its tags would be seen. A lost fight with isAttr set uses the key ttbz_battle_fail_tip;
    // without isAttr it is ttbz_passive_battle_fail_tip.
    this.logLabel.htmlText = TTBZUtil.logFormat(isSuc, isAttr, name, roleId, score);
    this.logStatusLabel.text = SN.GS(isSuc ? 'success' : 'fail');
    this.logStatusLabel.textColor = isSuc ? COLORS.won : COLORS.lost;
  }
}
