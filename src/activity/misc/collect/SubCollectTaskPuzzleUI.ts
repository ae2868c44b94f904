/*
 * Draws the picture twice from one collection: as a board of image pieces and as a row of the
 * items that light them. The lists and fixed texts are set up once, and each refresh rebuilds the
 * pieces from the manager, so that board, item row, counter and claim button agree. The final
 * claim is checked against the manager before it is sent, and its result shows with the next state
 * push.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { showClaim } from '../../../common/claim/showClaim';
import { goal } from '../../../common/claim/GoalLine';
import { RewardAuxItem_IR } from '../../../common/item/rewardCells';
import { rewardStrip } from '../../../common/item/rewardStrip';
import type { ItemParts } from '../../../common/item/records';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { openPanel } from '../../../common/openPanel';
import { NetMsg_COLLECT_TASK_onCollectTaskNty, NetMsg_COLLECTTASK_CollectTaskFinalRwd } from '../../../ids/netMessages';
import { Panel_FootprintPreviewUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout, TileLayout } from '../../../platform/ui/layouts';
import { CollectTaskCfg } from './CollectTaskCfg';
import { CollectTaskMgr } from './CollectTaskMgr';
import { CollectTaskUtil } from './CollectTaskUtil';

/**
 * With the 16 pieces of the config this gives a board of 4 rows.
 */
const COLUMNS = 4;
interface Piece {
  position: number;
  lit: boolean;
}
export class CollectPuzzleItem_IR extends ItemRenderer<Piece> {
  declare pieceImg: Image;

  override dataChanged(): void {
    // The image depends on both place and state, so a piece that becomes lit needs a new source
    // and not just a new tint.
    this.pieceImg.source = CollectTaskUtil.getPuzzleImg(this.data.position, this.data.lit);
  }
}
/** The item that lights a piece. */
export class CollectPieceItem_IR extends ItemRenderer<Piece> implements ItemParts {
  declare iconImg: Image;
  declare bgImg: Image;
  declare baseImg: Image;
  declare nameLabel: Label;
  declare cntLabel: Label;

  /**
   * Derived from the current data on every read, because a renderer can be given another piece
   * later.
   */
  private get itemId(): number {
    return CollectTaskCfg.ins().getItemId(this.data.position);
  }
  protected override onUIComplete(): void {
    // Bound once, but the id is read when the handler runs, so the tip matches the piece that the
    // cell shows then.
    this.iconImg.aett(() => loadCommonItemTip(this.itemId));
  }
  override dataChanged(): void {
    CollectTaskUtil.initRewardItem21(this, this.itemId, this.data.lit);
  }
}

/** The picture, and what it brings once all of it is lit. */
export class SubCollectTaskPuzzleUI extends PanelUILayer {
  readonly pskinName = 'subCollectTaskPuzzleUISkin';
  protected override readonly redrawsOn = [NetMsg_COLLECT_TASK_onCollectTaskNty];
  declare boardScroller: Scroller;
  declare pieceScroller: Scroller;
  declare rewardScroller: Scroller;
  declare countLabel: Label;
  declare nameLabel: Label;
  declare descLabel: Label;
  declare previewBtn: Button;
  declare drawBtn: Button;
  declare dotImg: Image;
  declare hasDrawImg: Image;
  /**
   * Shared by both lists, so one replacement updates the board and the item row together.
   */
  private readonly pieces = new ArrayCollection<Piece>();

  protected override initCommon(): void {
    const dp = this.pieces;
    const cfg = CollectTaskCfg.ins();
    // Gaps of 0 make the neighbouring pieces touch, so that they read as one picture.
    const board = new TileLayout({ requestedColumnCount: COLUMNS, horizontalGap: 0, verticalGap: 0 });
    this.bindList(this.boardScroller, { dp, ir: CollectPuzzleItem_IR, irsn: 'collecttask_piece_item', layout: board });
    this.bindList(this.pieceScroller, { dp, ir: CollectPieceItem_IR, irsn: 'reward_auxitem08', layout: new HorizontalLayout({ gap: 8 }) });
    // The board stands still in both directions, while the row of items loses only its vertical
    // scrolling and can still move sideways.
    this.boardScroller.scrollPolicyH = this.boardScroller.scrollPolicyV = this.pieceScroller.scrollPolicyV = 'off';
    this.nameLabel.text = cfg.getActivityName();
    this.descLabel.htmlText = cfg.getActivityDesc();
    rewardStrip(this.rewardScroller, cfg.getActivityReward(), { irsn: 'reward_auxitem08', gap: 8, ir: RewardAuxItem_IR });
    this.bindTap(this.previewBtn, () => openPanel(Panel_FootprintPreviewUI, { skinId: cfg.getFootprintId() }));
    this.bindTap(this.drawBtn, () => this.draw());
  }
  protected override refresh(): void {
    const mgr = CollectTaskMgr.ins();
    const pieces = CollectTaskCfg.ins()
      .GetAllPositions()
      .map((position) => ({ position, lit: mgr.isPosActive(position) }));
    // Counts from the list just built, so the label and the claim state rest on the same snapshot
    // that the lists show.
    const lit = pieces.filter((piece) => piece.lit).length;
    this.pieces.replaceAll(pieces);
    this.countLabel.text = `${lit}/${pieces.length}`;
    // The goal is the number of pieces: 15 of 16 lit shows "15/16" and cannot be claimed yet, 16
    // of 16 can, until the manager reports the reward as received.
    showClaim({ draw: this.drawBtn, taken: this.hasDrawImg, dot: this.dotImg }, goal(lit, pieces.length, mgr.isFinalRewardRecv()));
  }
  private draw(): void {
    // Asks the manager again at the tap, so an incomplete picture or a reward already received
    // sends nothing. Two quick taps on a complete picture send a single request.
    if (CollectTaskMgr.ins().hasFinalRewardToReceive()) this.requestOnce(NetMsg_COLLECTTASK_CollectTaskFinalRwd, undefined);
  }
}
