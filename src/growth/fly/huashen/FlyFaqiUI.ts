/*
 * Shows the four faqi of one avatar and lets the player raise the selected one by a star. A tap on
 * a cell changes `selected` and redraws; the raise button sends a request whose reply redraws too.
 * Stars come from FlyHuashenMgr, attribute rows and unlock levels from FlyHuashenCfg, and star,
 * top and price of the selected faqi from the `line` made for this avatar. The total capacity
 * covers the avatar's four cells together, while stars, attributes and cost belong to the
 * selection.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillAttrs } from '../../../common/growth/attrLines';
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { isBelowTop } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { fillWords } from '../../../common/fillMarkup';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { FaqiCell } from './FaqiCell';
import { FlyHuashenCfg } from './FlyHuashenCfg';
import { FlyHuashenMgr } from './FlyHuashenMgr';
import { canRaiseFaqi, faqiLineOf, isFaqiOpen } from './lines';
import { standHuashen } from './showHuashen';

/** Raises the four magic weapons (faqi) of one avatar, star by star. */
export class FlyFaqiUI extends PanelUILayer<{ id: number }> {
  readonly pskinName = 'flyFaqiUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_FLY_onHuashenInfoNty, Net.NetMsg_BAG_onItemChange];
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare faqiCompList: Parts<FaqiCell, 4>;
  /** The capacity of all four faqi together. */
  declare fcComp: FcCell;
  declare lockGrp: Group;
  declare lockLabel: Label;
  declare upGrp: Group;
  declare curStarLabel: Label;
  declare nextStarLabel: Label;
  declare curAttrLabelList: Parts<Label, 3>;
  declare curFcLabel: Label;
  declare nextAttrLabelList: Parts<Label, 3>;
  declare nextFcLabel: Label;
  /** Hidden at the top. */
  declare costGrp: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare upBtn: Button;
  /**
   * Made once from the panel's data, so `data` must be set before this field is initialised, and
   * the panel stays with one avatar for its lifetime.
   */
  private readonly line = faqiLineOf(this.data.id);
  /**
   * A faqi id, not an index: cell 0 stands for faqi 1. `refresh` takes the ids of the cells from
   * the config but marks the selection by `i + 1`, so the config must list the ids as 1, 2, 3, 4
   * in that order.
   */
  private selected = 1;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.faqiCompList.forEach((cell, i) => {
      for (const part of [cell.iconImg, cell.bgImg]) this.bindTap(part, () => this.select(i + 1), false);
    });
    this.bindTap(this.upBtn, () => this.raise());
    this.addDotImg(this.upBtn);
    standHuashen(this.mcGrp)(this.data.id);
  }
  private select(faqiId: number): void {
    if (faqiId === this.selected) return;
    this.selected = faqiId;
    this.refresh();
  }

  protected override refresh(): void {
    const { id } = this.data;
    this.faqiCompList.forEach((cell, i) => cell.showFaqi(id, FlyHuashenCfg.ins().getFaqiIds()[i], i + 1 === this.selected));
    const open = isFaqiOpen(id, this.selected);
    show(open, this.upGrp);
    show(!open, this.lockGrp);
    // While the selected faqi is locked the star labels are not updated; they are filled again
    // when an open one is selected or this one opens.
    if (open) this.refreshStars();
    else this.lockLabel.text = `*${fillWords(SN.GS('fly_faqi_open_tip'), { LV: FlyHuashenCfg.ins().getFaqiActiveLv(this.selected) })}*`;
    UIUtil.setFcComp(this.fcComp, fcOfEach(FlyHuashenMgr.ins().getFaqiAttrs(id)));
  }
  private refreshStars(): void {
    const { selected: faqiId, line } = this;
    const star = line.lv(faqiId);
    const top = line.top(faqiId);
    this.curStarLabel.text = String(star);
    // Held at the top: star 4 of 5 shows 5 as the next star, and star 5 of 5 shows 5 again instead
    // of 6.
    this.nextStarLabel.text = String(Math.min(star + 1, top));
    const labels = this.curAttrLabelList;
    showAttrs(labels, this.curFcLabel, FlyHuashenCfg.ins().getUpstarAttrs(faqiId, Math.min(star, top)));
    const nextLabels = this.nextAttrLabelList;
    // At the top there is no row for a next star, so an empty list goes in and no attributes are
    // looked up.
    showAttrs(nextLabels, this.nextFcLabel, star < top ? FlyHuashenCfg.ins().getUpstarAttrs(faqiId, star + 1) : []);
    // Must follow `showAttrs`, which writes a capacity into the same label and would overwrite
    // this text.
    if (star >= top) this.nextFcLabel.text = SN.GS('partner_skill_lv_max');
    this.refreshCost();
  }
  private refreshCost(): void {
    // The price is a list of pairs, of which the first is used. A need of 0 means that no star
    // follows, and `showEnd` gets this as its sign of the end.
    const [[itemId, need]] = this.line.price(this.selected);
    showEnd(!need, [this.costGrp], [this.upBtn]);
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    this.switchDotImg(this.upBtn, canRaiseFaqi(this.data.id, this.selected));
  }

  /**
   * Tests run from the top downwards: a faqi at its top gets a message, too few items open the way
   * to get them, and just what is left sends the request. With a need of 10 and 7 held, `missing`
   * is 3 and that number is passed on; with 12 held it is -2 and the request goes out. A need of 0
   * sends nothing.
   */
  private raise(): void {
    const { selected: xianqiId, line } = this;
    if (!isBelowTop(line, xianqiId)) return SN.AMTK('partner_skill_lv_max');
    const [[itemId, need]] = line.price(xianqiId);
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    else if (need) this.requestOnce(Net.NetMsg_FLY_XianqiLvUp, { type: this.data.id, xianqiId }, () => this.refresh());
  }
}

function showAttrs(labels: readonly Label[], fcLabel: Label, attrs: readonly AttrPair[]): void {
  fillAttrs(labels, attrs, { sep: '：' });
  fcLabel.text = `${SN.GS('fc')}：${fcOfEach(attrs)}`;
}
