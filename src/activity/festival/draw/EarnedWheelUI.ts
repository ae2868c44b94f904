/*
 * Lets the player spend earned chances on a wheel and lists the sources that earn them. Subclasses
 * supply the count, the sources, the badge type and the push id. The button, list and countdown
 * are bound in initCommon, refresh writes the count and sources, and a push goes through
 * playback.redraw instead of calling refresh directly.
 */
import { SN } from '../../../boot/SN';
import { toCountDownTimeStr_Long } from '../../../common/timeTexts';
import { DrawCost_Chance } from '../../../ids/drawCosts';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { act } from '../../base/act';
import { TreaBaseUI } from '../../base/draw/TreaBaseUI';
import { ActiveTreasureItem_IR, type DrawSource } from './ActiveTreasureItem_IR';

/** A wheel whose draws the player earns, with a list of what earns them. */
export abstract class EarnedWheelUI extends TreaBaseUI {
  declare timeTickLabel: Label;
  declare treasureBtn: Button;
  declare leftCountLabel: Label;
  declare activeScroller: Scroller;
  /**
   * The list is bound to this one collection, so refresh swaps its contents and needs no new
   * binding.
   */
  private readonly sourceRows = new ArrayCollection<DrawSource>();

  /** Draws that the player can make. */
  protected abstract get draws(): number;
  protected abstract get dotType(): number;
  protected abstract get sources(): DrawSource[];
  /** The id of the push that tells of earned draws. */
  protected abstract readonly push: number;

  protected override initCommon(): void {
    super.initCommon();
    // The count is read at the tap, not taken from the label, so draws earned since the last
    // refresh can be used. At 0 only a message appears.
    this.bindTap(this.treasureBtn, () => {
      if (this.draws > 0) this.treasure(DrawCost_Chance, 1);
      else SN.AMTK('at_count_not_enough');
    });
    this.bindList(this.activeScroller, {
      dp: this.sourceRows,
      ir: ActiveTreasureItem_IR,
      irsn: 'active_treasure_pro_item',
      layout: new VerticalLayout({ gap: 4 }),
    });
    this.countdown(
      this.timeTickLabel,
      () => act(this.activityId).endTime(),
      (seconds) => toCountDownTimeStr_Long(Math.floor(seconds)),
    );
  }
  protected override refresh(): void {
    this.leftCountLabel.text = String(this.draws);
    this.sourceRows.replaceAll(this.sources);
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(this.push, () => this.playback.redraw());
  }
  protected override regDots(): void {
    this.regDot(this.dotType, this.treasureBtn);
  }
}
