/*
 * Lists the steps of the luxury lottery, each with the turns it takes and the base items it
 * brings, and marks the next one. The panel turns the table into ready-made entries once, during
 * set-up, and the rows only write them out. A draw made later therefore doesn't move the mark in a
 * list already built.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { BagCfg } from '../../../common/item/BagCfg';
import { GREEN_COLOR1 } from '../../../common/uiColors';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../../platform/ui/controls';
import { GodEquipLuxuryGiftCfg } from './GodEquipLuxuryGiftCfg';
import { GodEquipLuxuryGiftMgr } from './GodEquipLuxuryGiftMgr';
import { BASE_ITEM } from './values';

interface DialStep {
  dialCnt: string;
  rewardCnt: string;
  isNext: boolean;
}
export class DetailDescItem_IR extends ItemRenderer<DialStep> {
  declare dialCntLabel: Label;
  declare rewardLabel: Label;
  private ink = 0;

  /**
   * Keeps the colour of the skin before dataChanged can overwrite it. A row that is used again for
   * another step needs it to turn back from green.
   */
  protected override onUIComplete(): void {
    this.ink = this.dialCntLabel.textColor;
  }
  override dataChanged(): void {
    const { dialCnt, rewardCnt, isNext } = this.data;
    this.dialCntLabel.text = dialCnt;
    this.rewardLabel.text = `${BagCfg.ins().getItemName(BASE_ITEM)}*${rewardCnt}`;
    // Both labels share the ink that was taken from dialCntLabel.
    this.dialCntLabel.textColor = this.rewardLabel.textColor = isNext ? GREEN_COLOR1 : this.ink;
  }
}

/** How many turns of the dial each chance of the luxury lottery takes, and what it brings beside the prize. */
export class DetailDescUI extends PanelUILayer {
  readonly pskinName = 'detailDescUISkin';
  declare bkImg: Image;
  declare bgComp: BgComp;
  declare itemScroller: Scroller;

  protected override initCommon(): void {
    this.closesOnTap(this.bkImg);
    this.bindFrame(this.bgComp);
    const cfg = GodEquipLuxuryGiftCfg.ins();
    const next = cfg.getDialCountById(GodEquipLuxuryGiftMgr.ins().getNextStep());
    const steps = cfg.getAllTreasureCnt().map((step): DialStep => {
      const count = cfg.getDialCountById(step);
      // Rows are matched by their number of turns, not by their step. If the steps take 10, 30 and
      // 60 turns and step 2 is next, next is 30 and the second row is green.
      return { dialCnt: String(count), rewardCnt: String(cfg.getBaseRewardCountById(step)), isNext: count === next };
    });
    this.bindList(this.itemScroller, { dp: new ArrayCollection(steps), ir: DetailDescItem_IR, irsn: 'detailDesc_Item' });
  }
}
