/*
 * Shows one puzzle piece while it is being filled, with its attributes, progress and price. The
 * piece is fixed when the panel is made, and `filling` hands its numbers to the base class. A
 * refresh that finds the piece finished tells the player and closes the panel.
 */
import { SN } from '../../../boot/SN';
import * as UIUtil from '../../../common/UIUtil';
import type { Image } from '../../../platform/ui/controls';
import { type Filling, KunFillUI } from './KunFillUI';
import { picture } from '../../../common/picture';
import { TheKunCfg } from './TheKunCfg';
import { TheKunMgr } from './TheKunMgr';
import { TheKunUpgradeType } from './TheKunUpgradeType';

/** Fills one piece of a kun's picture, and closes when that is finished. */
export class TheKunPuzzleActiveUI extends KunFillUI {
  readonly pskinName = 'theKunPuzzleActiveUISkin';
  declare puzzleImg: Image;
  protected readonly upgradeItemId = TheKunCfg.ins().getKunPuzzleUpgradeItemId();
  /**
   * Kept from the moment of opening: `isFinished` compares the manager's current index with it, so
   * reading it anew would hide the step to the next piece.
   */
  private readonly puzzleIndex = TheKunMgr.ins().getPuzzleIndex(this.kunId);

  private get isFinished(): boolean {
    return TheKunMgr.ins().getPuzzleIndex(this.kunId) !== this.puzzleIndex || TheKunMgr.ins().isActive(this.kunId);
  }
  protected get filling(): Filling {
    const cfg = TheKunCfg.ins();
    const mgr = TheKunMgr.ins();
    const { kunId, puzzleIndex: piece } = this;
    return {
      opType: TheKunUpgradeType.puzzle,
      now: mgr.getOnePuzzleAttr(kunId, piece),
      next: this.isFinished ? [] : mgr.getOnePuzzleAttr(kunId, piece, true),
      fc: mgr.getOnePuzzleFc(kunId, piece),
      exp: mgr.getPuzzleExp(kunId, piece),
      fullExp: cfg.getActivePuzzleNeedExp(kunId, piece),
      price: [this.upgradeItemId, cfg.getActivePuzzleCosume(kunId, piece)],
      isTop: this.isFinished,
    };
  }
  protected override refresh(): void {
    super.refresh();
    // Pieces count from 1 and pictures from 0: piece 3 of kun 2 is `2_2`.
    this.puzzleImg.source = picture('huakun', `${this.kunId}_${this.puzzleIndex - 1}`);
    UIUtil.setGrey(this.puzzleImg, !this.isFinished);
    // Push and reply may both refresh after the last press; `closed` keeps the tip from coming
    // twice.
    if (!this.isFinished || this.closed) return;
    SN.AMTK('the_kun_active_success_tip');
    this.close();
  }
}
