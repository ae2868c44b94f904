import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import { showHeld } from '../../../common/growth/showHeld';
import { UPGRADE_EXP } from '../../../common/growth/values';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import type { ItemCell } from '../../../common/item/ItemCell';
import { show } from '../../../common/item/cellParts';
import { linkToSources } from '../../../common/source/sources';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import { type Button, type CheckBox, type Image, Label, type Parts, type ProgressBar } from '../../../platform/ui/controls';
import { withProps } from '../../../platform/withProps';
import type { FcCell } from '../../../role/FcCell';
import { pressRun } from './pressRun';
import type { Cost } from './TheKunCfg';

const NAME_COLOUR = 'c96800';
const VALUE_COLOUR = '0B9F00';

/** The thing that is being filled. */
export interface Filling {
  /** One of `TheKunUpgradeType`. */
  opType: number;
  now: readonly AttrPair[];
  next: readonly AttrPair[];
  fc: number;
  exp: number;
  fullExp: number;
  /** What one press takes. */
  price: Cost;
  isTop: boolean;
}

/** Fills something of a kun with exp: press by press, or by itself. */
export abstract class KunFillUI extends PanelUILayer<{ kunId: number }> {
  protected override readonly redrawsOn = [Net.NetMsg_BAG_onItemChange, Net.NetMsg_THEKUN_onKunInfoNty];
  declare bgComp?: BgComp;
  declare nowAttrLabelList: Parts<Label, 4, 0>;
  declare nowAttrImgList: Parts<Image, 4, 0>;
  declare nextAttrLabelList: Parts<Label, 4, 0>;
  declare nextAttrImgList: Parts<Image, 4, 0>;
  declare fcComp: FcCell;
  declare itemComp: ItemCell;
  declare itemInfoLabel: Label;
  declare hasItemLabel: Label;
  declare costLabel: Label;
  declare expBar: ProgressBar;
  declare activeBtn: Button;
  declare autoActiveBtn: Button;
  declare cancelUpgradeBtn: Button;
  declare autoBuyBtn: CheckBox;
  declare srcLabel: Label;
  protected readonly kunId = this.data.kunId;

  protected abstract readonly upgradeItemId: number;
  protected abstract get filling(): Filling;

  protected readonly presses = pressRun(this, {
    price: () => (this.filling.isTop ? undefined : this.filling.price),
    send: (costType, answered) => this.send(costType, answered),
    changed: () => this.refreshRun(),
  });

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.presses.bind({ up: this.activeBtn, auto: this.autoActiveBtn, cancel: this.cancelUpgradeBtn, autoBuy: this.autoBuyBtn });
    this.addDotImg(this.activeBtn);
    this.itemComp.iconImg.aett(() => UIUtil.loadCommonItemTip(this.upgradeItemId));
    UIUtil.initBagItem2ById(this.itemComp, this.upgradeItemId);
    linkToSources(this.srcLabel, () => this.upgradeItemId);
  }

  protected override refresh(): void {
    const { now, next, fc, exp, fullExp, price, isTop } = this.filling;
    this.refreshAttrs(this.nowAttrLabelList, this.nowAttrImgList, now);
    this.refreshAttrs(this.nextAttrLabelList, this.nextAttrImgList, next);
    UIUtil.setFcComp(this.fcComp, fc);
    this.expBar.maximum = fullExp;
    this.expBar.value = exp;
    UIUtil.maxProgress(this.expBar, isTop || exp >= fullExp);
    this.refreshCost(price, isTop);
    this.refreshRun();
  }
  private refreshAttrs(labels: Parts<Label>, grounds: Parts<Image>, attrs: readonly AttrPair[]): void {
    fillAttrs(labels, attrs, { sep: '：', colour: VALUE_COLOUR, grounds });
  }
  private refreshCost([itemId, need]: Cost, isTop: boolean): void {
    const held = BagMgr.ins().getItemCountByItemId(itemId);
    const isEnough = need > 0 && held >= need;
    const colour = isEnough ? UIUtil.GREEN_COLOR1_STR : UIUtil.RED_COLOR1_STR;
    this.itemInfoLabel.htmlText = UIUtil.fontTag(NAME_COLOUR, BagCfg.ins().getItemName(itemId)) + UIUtil.fontTag(colour, `*${need}`);
    this.hasItemLabel.htmlText = UIUtil.fontTag(NAME_COLOUR, SN.GS('the_kun_has_soming_txt')) + UIUtil.fontTag(colour, held);
    showHeld(this.costLabel, held, need);
    this.switchDotImg(this.activeBtn, isEnough && !isTop);
  }
  private refreshRun(): void {
    const { running } = this.presses;
    show(!running && !this.filling.isTop, this.autoActiveBtn);
    show(running, this.cancelUpgradeBtn);
  }

  private send(costType: number, answered: (goOn: boolean) => void): void {
    const { kunId, filling } = this;
    const done = (): void => {
      this.floatGain();
      this.refresh();
      answered(!this.filling.isTop);
    };
    this.requestMsg(Net.NetMsg_THEKUN_KunUpgrade, { kunId, opType: filling.opType, costType }, done, () => answered(false));
  }
  /** The exp of the press rises from the end of the bar. */
  private floatGain(): void {
    const { expBar } = this;
    const label = withProps(new Label(), { text: `+${UPGRADE_EXP}`, size: 24, textColor: UIUtil.GREEN_COLOR2, touchEnabled: false });
    withProps(label, { x: expBar.x + expBar.width, y: expBar.y });
    expBar.parent?.addChild(label);
    this.tween(label)
      .to({ y: expBar.y - 20, scaleX: 1.1, scaleY: 1.1 }, 100)
      .wait(100)
      .to({ y: expBar.y - 50, alpha: 0 }, 300)
      .call(() => label.removeSelf());
  }
}
