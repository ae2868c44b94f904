import { PanelRow } from '../../../app/PanelRow';
import { SN } from '../../../boot/SN';
import { BagMgr } from '../../../common/item/BagMgr';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { fontTag } from '../../../common/uiRichText';
import { GREEN_COLOR1_STR, RED_COLOR1_STR } from '../../../common/uiColors';
import type { Button, Image, Label } from '../../../platform/ui/controls';
import { BoxGreatGiftCfg } from './BoxGreatGiftCfg';
import { Box_NoKeys, Box_NoneLeft, Box_Ready, BoxGreatGiftMgr } from './BoxGreatGiftMgr';

/** How often a box can be opened at once. */
const MOST = 10;

/** A box with what it costs, and how often the player wants to open it. */
export class BoxCell_IR extends PanelRow<number> {
  declare boxImg: Image;
  /** Keys in the bag, of those that it takes. */
  declare keyLabel: Label;
  /** How often the box can still be opened. */
  declare leftLabel: Label;
  declare numLabel: Label;
  declare minusBtn: Button;
  declare plusBtn: Button;
  declare openBtn: Button;

  private get mgr(): BoxGreatGiftMgr {
    return BoxGreatGiftMgr.ins();
  }
  /** How often one tap opens the box: as often as the player has chosen, and as there are openings left. */
  private get times(): number {
    return Math.min(this.mgr.getSelOpenNum(this.data), Math.max(this.openings, 1));
  }
  private get openings(): number {
    const count = BoxGreatGiftCfg.ins().getCount(this.data);
    return count > 0 ? Math.max(count - this.mgr.getOpenCount(this.data), 0) : Infinity;
  }

  protected override onUIComplete(): void {
    this.bindTap(this.minusBtn, () => this.choose(this.times - 1));
    this.bindTap(this.plusBtn, () => this.choose(this.times + 1));
    this.bindTap(this.openBtn, () => this.open());
    this.bindTap(this.boxImg, () => {
      const [sure] = BoxGreatGiftCfg.ins().getMustReward(this.data);
      if (sure) loadCommonItemTip(sure[0]);
    });
  }
  override dataChanged(): void {
    const cfg = BoxGreatGiftCfg.ins();
    const boxId = this.data;
    const { openings, times } = this;
    this.boxImg.source = cfg.getBoxUrl(cfg.getBoxType(boxId), this.mgr.getOpenBoxStatus(boxId) === Box_NoneLeft);
    const keys = BagMgr.ins().getItemCountByItemId(cfg.getOpenBoxItem(boxId));
    const need = (cfg.getOpenBoxCost(boxId) ?? 0) * times;
    this.keyLabel.htmlText = `${fontTag(keys >= need ? GREEN_COLOR1_STR : RED_COLOR1_STR, keys)}/${need}`;
    this.leftLabel.text = Number.isFinite(openings) ? String(openings) : SN.GS('box_great_gift_no_limit');
    this.numLabel.text = String(times);
    this.openBtn.enabled = openings > 0;
  }
  private choose(times: number): void {
    this.mgr.setSelOpenNum(this.data, Math.max(1, Math.min(times, MOST)));
    this.dataChanged();
  }
  private open(): void {
    const status = this.mgr.getOpenBoxStatus(this.data, this.times);
    if (status === Box_Ready) this.mgr.openBox(this.data, this.times);
    else SN.AMTK(status === Box_NoKeys ? 'box_great_gift_no_key' : 'at_count_not_enough');
  }
}
