/*
 * Shows the present layer of a dice board with the next one waiting above it, and plays each throw
 * on it. `sendThrow` gives the base class the message and a function that makes a face and a path
 * out of the reply; `spotOf`, `hopTo`, `arrive` and `walked` serve the walk. HJTXMgr holds the
 * state of the server, while `pos` is the cell where the piece is drawn, so the two differ during
 * a walk. `redraw` brings them together again and puts the board at rest.
 */
import { SN } from '../../../boot/SN';
import { tapMeans } from '../../../boot/tapMeans';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillMarkup } from '../../../common/fillMarkup';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { loadCommonItemTip, onRewardList2Notify } from '../../../common/item/uiItemTip';
import { askWhile } from '../../../common/tip/confirm';
import { stageTween } from '../../../common/uiMotion';
import { RoleCfg } from '../../../boot/RoleCfg';
import { Activity_KaifuHJTX } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Item_Gold } from '../../../ids/moneyItems';
import { NetMsg_HJTX_onInfosNty, NetMsg_HJTX_Throw } from '../../../ids/netMessages';
import { Panel_HJTXLayerRewardUI } from '../../../ids/panels';
import { sineInOut, sineOut, Tween } from '../../../platform/Tween';
import type { Button, Group, Image, Label, Scroller } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import { RoleMgr } from '../../../role/RoleMgr';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { DiceBoardUI } from '../../base/dice/DiceBoardUI';
import { HJTXCfg } from './HJTXCfg';
import type { HJTXCell } from './HJTXCell';
import { HJTXMgr } from './HJTXMgr';
import * as Board from './values';

const LAST = Board.PosNum - 1;

/** The illusion: the piece climbs from layer to layer and takes what lies on its way. */
export class HJTXUI extends DiceBoardUI {
  readonly pskinName = 'hjtxUISkin';
  declare bgComp: BgComp;
  declare diceBtn: Button;
  declare autoDiceBtn: Button;
  declare skipAniGrp: Group;
  declare skipAniImg?: Image;
  declare layerAwardBtn: Button;
  declare itemsScr: Scroller;
  /** Holds both layers, the present and the next one. */
  declare itemsGrp: Group;
  declare itemComp0: HJTXCell;
  declare itemComp100: HJTXCell;
  declare headImg?: Image;
  declare layerLabel: Label;
  declare freeLabel: Label;
  declare costImg: Image;
  declare costLabel: Label;
  protected override readonly descKey = 'hjtx_desc';
  protected readonly rollTime = Board.RollTime;
  /** The layer at which automatic throwing ends; 0 when it is off. */
  private autoGoalLayer = 0;

  protected get walkSpeed(): number {
    return this.timed(Board.WalkSpeed);
  }
  /** Milliseconds; none for who skips what moves. */
  private timed(ms: number): number {
    return this.isSkipAni ? 0 : ms;
  }
  private cells(next = false): HJTXCell[] {
    // The position in this array serves as the number of the cell, for the present layer and the
    // next one alike.
    return this.numbered<HJTXCell>(next ? 'itemComp100' : 'itemComp0').slice(0, Board.PosNum);
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuHJTX));
    if (this.headImg) this.headImg.source = RoleCfg.ins().getHeadUrlByProfession(RoleMgr.ins().getProfession());
    this.showFace(1);
    this.bindTap(this.diceBtn, () => this.isCanHandle() && this.throw());
    this.bindTap(this.autoDiceBtn, () => this.onAutoThrowClick());
    this.bindTap(this.skipAniGrp, () => this.onSkipAniClick());
    this.bindPanel(this.layerAwardBtn, Panel_HJTXLayerRewardUI);
    this.itemsScr.scrollPolicyV = 'off';
    this.initCells();
    show(this.isSkipAni, this.skipAniImg);
  }
  /**
   * Each twin is put NextLayerMovePosY above its cell. When `itemsGrp` has come down by the same
   * distance, the twins stand where the cells stood, so the later return to y 0 shows no jump.
   */
  private initCells(): void {
    const twins = this.cells(true);
    this.cells().forEach((cell, i) => {
      const twin = twins[i]!;
      this.bindTap(cell, () => this.onItemClick(i));
      withProps(twin, { x: cell.x, y: cell.y - Board.NextLayerMovePosY });
      // Cells 0, 5, 10 and so on keep the base size of the skin; the others get the small one.
      if (i % 5 === 0) return;
      for (const { botCircleImg } of [cell, twin]) botCircleImg.scaleX = botCircleImg.scaleY = Board.SMALL_BASE;
    });
  }
  protected override regNetMsgHdlrs(): void {
    // This push can arrive before the reply to a throw, with the new place already in it. Going
    // through `playback` keeps the old picture until the walk has been shown.
    this.addNetMsgHdlr(NetMsg_HJTX_onInfosNty, () => this.playback.redraw());
  }
  protected override regDots(): void {
    this.regDot(Badge.HJTXLoops, this.layerAwardBtn);
  }
  protected override refresh(): void {
    this.playback.redraw();
  }

  protected redraw(): void {
    this.recoverInitState();
    const mgr = HJTXMgr.ins();
    const free = mgr.getFreeTimes();
    this.layerLabel.text = fillMarkup(SN.GS('hjtx_layer'), [mgr.getLayer()]);
    this.freeLabel.text = fillMarkup(SN.GS('hjtx_free_times'), [free]);
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(Item_Gold);
    this.costLabel.text = String(mgr.getThrowCost() ?? '');
    // Ties the tap to what it costs at the moment: true for a free throw, otherwise the price. A
    // finger still tapping for the free throw then does not pay as soon as the price appears.
    tapMeans(this.diceBtn, free > 0 || mgr.getThrowCost());
    show(free > 0, this.freeLabel);
    show(free <= 0, this.costImg, this.costLabel);
    this.autoDiceBtn.label = SN.GS(this.isAutoThrow ? 'hjtx_cancel_throw' : 'hjtx_auto_throw');
  }
  /** The board at rest, with the layer of the piece. */
  private recoverInitState(): void {
    // Comes before y is set, as a descent still running would move the group away again.
    Tween.removeTweens(this.itemsGrp);
    this.itemsGrp.y = 0;
    this.pos = HJTXMgr.ins().getPos();
    this.refreshItemCompList();
    withProps(this.headGrp, this.spotOf(this.pos));
  }
  private refreshItemCompList(next = false): void {
    this.cells(next).forEach((cell, i) => cell.showContent(this.contentOf(i)));
  }
  /**
   * Goes by the place in the manager, not by `pos`. At place 3 the cells 1 to 3 are empty and 4 is
   * the first with content; cell 0 is tested first and so keeps its start image.
   */
  private contentOf(cell: number): readonly number[] | 'unknown' | 'start' | undefined {
    if (cell === 0) return 'start';
    if (cell <= HJTXMgr.ins().getPos()) return undefined;
    return HJTXMgr.ins().getCfgIds()[cell] === Board.WhyGridId ? 'unknown' : HJTXMgr.ins().getPosItem(cell);
  }
  private onItemClick(cell: number): void {
    // Asked for at the tap, so a cell that was emptied since the last redraw opens no tip, and
    // neither does an unknown one.
    const content = this.contentOf(cell);
    if (typeof content === 'object') loadCommonItemTip(content[0]!);
  }

  protected price(): { free: number; gold: number | undefined } {
    return { free: HJTXMgr.ins().getFreeTimes(), gold: HJTXMgr.ins().getThrowCost() };
  }
  protected override autoInterval(): number {
    return HJTXCfg.ins().getAutoThrowInterval();
  }
  protected spotOf(cell: number, next = false): { x: number; y: number } {
    const { x, y } = this.cells(next)[cell] ?? this.itemComp0;
    return { x, y };
  }
  protected hopTo(cell: number): number {
    return cell - this.pos;
  }
  /**
   * Empties the cell under the piece and moves `pos` along, on which `walked` relies to tell the
   * end of the layer.
   */
  protected arrive(cell: number): void {
    this.cells()[cell]?.take(this.timed(Board.ItemFadeInT));
    this.pos = cell;
  }
  protected override walked(done: () => void): void {
    if (this.pos === LAST) this.switchToNextLayer(done);
    else done();
  }
  /** Lets the next layer come down from above, and the piece steps onto its first cell. */
  private switchToNextLayer(done: () => void): void {
    const time = this.timed(Board.NextLayerMoveTime);
    // Fills the twins from the manager, which has to hold the place on the new layer by now; with
    // the old place, the cells up to it would come down empty.
    this.refreshItemCompList(true);
    // The piece waits for half of the descent and then goes to the first twin. Both motions end
    // after `time`, and `done` hangs on that of the layers.
    stageTween(this.headGrp)
      .wait(time / 2)
      .to(this.spotOf(0, true), time / 2, sineInOut);
    stageTween(this.itemsGrp).to({ y: Board.NextLayerMovePosY }, time, sineOut).call(done);
  }

  protected sendThrow(point: number): void {
    this.move(
      NetMsg_HJTX_Throw,
      { point },
      {
        // The path starts at the drawn place, because the manager may already hold the new one.
        // With 16 cells, a throw from 13 that leads to 0 walks over 14 and 15, and `walked` then
        // brings the next layer.
        move: ({ point: face, curSite }) => ({ face, path: HJTXMgr.ins().getPaths(this.pos, curSite) }),
        gains: ({ itemList }) => onRewardList2Notify(itemList),
      },
    );
  }
  private onSkipAniClick(): void {
    this.isSkipAni = !this.isSkipAni;
    show(this.isSkipAni, this.skipAniImg);
  }
  private onAutoThrowClick(): void {
    // Switching off comes before the check of `isCanHandle`, so automatic throwing can be stopped
    // while the piece walks.
    if (this.isAutoThrow) {
      this.setAutoThrow(false);
      return SN.AMTK('hjtx_cancel_throw');
    }
    if (!this.isCanHandle()) return;
    askWhile(this, () => {
      const goal = HJTXMgr.ins().getAutoThrowStopLayer();
      return { msg: fillMarkup(SN.GS('hjtx_auto_confirm'), [goal, this.price().gold ?? 0]), confirmFunc: () => this.throwUntil(goal) };
    });
  }
  private throwUntil(layer: number): void {
    // Checked once more, since the board may have become busy while the question was open.
    if (!this.isCanHandle()) return;
    // Set before the first throw: with a goal of 0, `isAutoOver` would be true on any layer.
    this.autoGoalLayer = layer;
    this.setAutoThrow(true);
    this.throw();
  }
  protected override setAutoThrow(on: boolean): void {
    super.setAutoThrow(on);
    if (!on) this.autoGoalLayer = 0;
    this.autoDiceBtn.label = SN.GS(on ? 'hjtx_cancel_throw' : 'hjtx_auto_throw');
  }
  /**
   * Started on layer 9, the goal is 10 * 0 + 11 = 11, and it stays 11 however far a throw leads.
   */
  protected override isAutoOver(): boolean {
    return HJTXMgr.ins().getLayer() >= this.autoGoalLayer;
  }
}
