/*
 * Lets the player use a number of attribute pills and shows the pill, how many were used and what
 * they gave. Subclasses supply the item id, title, numbers and request; this class ties them to
 * the bag, whose stock is the upper limit of the count. A change in the bag sets the count again,
 * and `refresh` redraws the numbers.
 */
import type { BgComp } from '../boot/ui/BgComp';
import { NetMsg_BAG_onItemChange } from '../ids/netMessages';
import type { Button, Label } from '../platform/ui/controls';
import { ShopUtil } from '../shop/base/ShopUtil';
import { CountPanel } from './CountPanel';
import { BagCfg } from './item/BagCfg';
import { BagMgr } from './item/BagMgr';
import type { ItemCell } from './item/ItemCell';
import * as UIUtil from './UIUtil';

/** Pills that raise attributes for good; each growth system has its own. */
export abstract class AttrPillBaseUI<Data = void> extends CountPanel<Data> {
  /**
   * Typed as string, not as the literal, so that a subclass can name another skin.
   */
  readonly pskinName: string = 'attrPillUISkin';
  declare bgComp?: BgComp;
  declare titleLabel: Label;
  declare itemComp: ItemCell;
  declare nameLabel: Label;
  declare usedLabel: Label;
  declare hpLabel: Label;
  declare atkLabel: Label;
  declare defLabel: Label;
  declare cntLabel: Label;
  declare useBtn: Button;
  protected pillItemId = 0;

  /** Sets `pillItemId`. */
  protected abstract initPillItemId(): void;
  protected abstract initTitle(): void;
  /** Pills used so far. */
  protected abstract getItemUsed(): number;
  /** What they have given. */
  protected abstract refreshAttrsLabel(): void;
  /** Sends `count` pills, once for each answer; the reply calls `refresh` and `refreshAttrsLabel`. */
  protected abstract reqUsePillMsg(): void;

  protected override get maxCount(): number {
    return BagMgr.ins().getItemCountByItemId(this.pillItemId);
  }

  protected override initCommon(): void {
    super.initCommon();
    // Has to come before the lines below: icon, name, quality and `maxCount` all depend on
    // `pillItemId`, which is 0 until then.
    this.initPillItemId();
    this.initTitle();
    this.bindFrame(this.bgComp);
    this.bindTap(this.useBtn, () => this.use());
    this.addDotImg(this.useBtn);
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.pillItemId));
    UIUtil.initBagItem2ById(this.itemComp, this.pillItemId);
    this.nameLabel.text = BagCfg.ins().getItemName(this.pillItemId);
    UIUtil.initColourItemName(this.nameLabel, BagCfg.ins().getItemQuality(this.pillItemId));
    this.refreshAttrsLabel();
  }
  protected override regNetMsgHdlrs(): void {
    // Sets the same count again, because the limit may have moved with the stock.
    this.addNetMsgHdlr(NetMsg_BAG_onItemChange, () => this.setCount(this.count));
  }
  protected override refresh(): void {
    this.usedLabel.text = String(this.getItemUsed());
    // With 3 chosen of 5 owned it reads 3/5; with none owned the text turns red and the dot on the
    // button goes off.
    this.cntLabel.text = `${this.count}/${this.maxCount}`;
    this.cntLabel.textColor = this.maxCount ? UIUtil.GREEN_COLOR1 : UIUtil.RED_COLOR1;
    this.switchDotImg(this.useBtn, this.maxCount > 0);
  }
  private use(): void {
    // Without a pill in the bag no request goes out.
    if (this.maxCount) this.reqUsePillMsg();
    else ShopUtil.openItemSrcOrBuyUI(this.pillItemId);
  }
}
