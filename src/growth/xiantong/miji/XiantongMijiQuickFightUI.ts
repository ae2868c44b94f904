/*
 * Runs plunder requests for the missing fragments of one book and shows the attempts as they come
 * in. The fragments wait in a queue; fightNext takes one, sends a request for it, and the answer
 * either leads to the next call or ends the run. So there is one request at a time, and the
 * attempts collect in a single array from which the display is built anew after each answer.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { stackPrizeGroups } from '../../../common/lists/PrizeGroupUI';
import { NetMsg_XIANTONGMIJIFIGHT_ChestFightCleanout } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { MijiFightMgr } from './MijiFightMgr';
import { MijiFightUtil } from './MijiFightUtil';
import { type QuickFight, XiantongMijiQuickFightGroupUI, XiantongMijiQuickFightItem1_IR } from './XiantongMijiQuickFightGroupUI';

/** More attempts than this are rows of a list, which are only made when they come into sight. */
const GROUPS = 10;

/** Fights for the missing fragments of a book, one after the other, until all are there or no challenge is left. */
export class XiantongMijiQuickFightUI extends PanelUILayer<{ itemId: number }> {
  readonly pskinName = 'xiantongMijiQuickFightUISkin';
  declare bgComp?: BgComp;
  declare resultScroller: Scroller;
  declare stateLabel: Label;
  declare exitBtn: Button;
  private readonly attempts: QuickFight[] = [];
  /**
   * One entry for each missing piece: [[101, 2], [102, 1]] becomes 101, 101, 102. The panel's data
   * must be set before this initialiser runs.
   */
  private readonly missing = MijiFightUtil.missingFrags(this.data.itemId).flatMap(([itemId, count]) => Array.from({ length: count }, () => itemId));

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.closesOnTap(this.exitBtn, true);
    this.stateLabel.text = SN.GS('xiantong_miji_quick_running');
    this.fightNext();
  }
  private fightNext(): void {
    const fragmentId = this.missing.shift();
    // An empty queue means that every piece asked for was won. A book that misses nothing ends
    // here at once, without a request.
    if (!fragmentId) return this.end('xiantong_miji_quick_done');
    const params = { fragmentId, isAuto: MijiFightMgr.ins().getAutoBuyCnt() };
    const fought = ({ results }: { results: QuickFight['info'][] }): void => {
      // The length is read before the push takes place, so the first attempt gets 1, and the count
      // goes on across answers.
      for (const info of results) this.attempts.push({ info, infoIndex: this.attempts.length + 1 });
      this.showAttempts();
      // One success among the results is enough to go on to the next piece. An answer without any
      // ends the run, and the rest of the queue is not tried.
      if (results.some(({ isSuc }) => isSuc)) this.fightNext();
      else this.end('xiantong_miji_quick_over');
    };
    this.requestMsg(NetMsg_XIANTONGMIJIFIGHT_ChestFightCleanout, params, fought, () => this.end('xiantong_miji_quick_over'));
  }
  private end(key: string): void {
    this.stateLabel.text = SN.GS(key);
  }
  private showAttempts(): void {
    const { attempts, resultScroller } = this;
    // Ten attempts are still groups; the eleventh turns all of them into rows.
    if (attempts.length <= GROUPS) {
      return stackPrizeGroups(
        resultScroller,
        attempts.map((attempt) => new XiantongMijiQuickFightGroupUI(attempt)),
      );
    }
    const layout = new VerticalLayout({ gap: XiantongMijiQuickFightGroupUI.GROUP_SPACE });
    const rows = { dp: new ArrayCollection([...attempts]), ir: XiantongMijiQuickFightItem1_IR, irsn: 'xiantong_miji_quickfight_item1', layout };
    this.bindList(resultScroller, rows);
  }
}
