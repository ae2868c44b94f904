/*
 * Shows a catalogue of the red mingge, whether the player owns them or not. The ids come from
 * redMinggeIds, and each row draws its mingge at level 1 through showLines, the same function that
 * the rows for owned mingge use.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { getMinggeQualityBaseImg, getMinggeQualityBgImg } from '../../../common/uiQuality';
import { ArrayCollection, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { redMinggeIds } from './compose';
import { Quality_Red } from './MinggeBagMgr';
import type { MinggeCell } from './MinggeCell';
import { type MinggeLines, showLines } from './MinggeRow';

export class MinggeTujianItem_IR extends ItemRenderer<{ itemId: number }> implements MinggeLines {
  declare itemComp: MinggeCell;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare attr1Label: Label;
  declare attr2Label: Label;

  override dataChanged(): void {
    // A made-up record without a stage, so no awakening is shown.
    showLines(this, { itemId: this.data.itemId, lv: 1 });
    // Both pictures are set to red after showLines, which draws the cell first; in the other order
    // that drawing could replace them.
    this.itemComp.baseImg.source = getMinggeQualityBaseImg(Quality_Red);
    this.itemComp.bgImg.source = getMinggeQualityBgImg(Quality_Red);
  }
}

/** All red mingge as they are at first. */
export class MinggeTujianUI extends PanelUILayer {
  readonly pskinName = 'minggeTujianUISkin';
  declare bgComp: BgComp;
  declare itemScroller: Scroller;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const dp = new ArrayCollection(redMinggeIds().map((itemId) => ({ itemId })));
    this.bindList(this.itemScroller, { dp, ir: MinggeTujianItem_IR, irsn: 'mingge_tujianitem' });
  }
}
