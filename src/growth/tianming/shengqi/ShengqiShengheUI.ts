/*
 * Shows the core of one artifact, with its present and next attributes, and raises it by steps or
 * by a break. The getter breaks tells which of the two is due, and the price, the visible button,
 * its dot and the request type follow from it. Both buttons call up, which checks the conditions
 * and sends one message. The new state arrives with the artifact push, which triggers refresh; bag
 * changes of the artifact's own item or its fragment do the same.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import { attrLine } from '../../../common/growth/attrLines';
import { type AttrPair, fcOfEach } from '../../../common/growth/fcSums';
import { isBelowTop } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { UPGRADE_EXP } from '../../../common/growth/values';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { GREEN_COLOR1_STR } from '../../../common/uiColors';
import { setFcComp } from '../../../common/uiFormat';
import { fontTag } from '../../../common/uiRichText';
import * as Net from '../../../ids/netMessages';
import type { Button, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { canRaiseShenghe, mayBreak, shengheLine } from './lines';
import { type Cost, ShengqiCfg } from './ShengqiCfg';
import { ShengqiMgr } from './ShengqiMgr';
import { standShengqi } from './showShengqi';
import { Shenghe_Break, Shenghe_Step } from './steps';

/** The core (shenghe) of an artifact: steps fill its level, then it is broken through. */
export class ShengqiShengheUI extends PanelUILayer<{ id: number }> {
  readonly pskinName = 'shengqiShengheUISkin';
  declare bgComp?: BgComp;
  declare mcGrp: Group;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcComp: FcCell;
  declare attrLabelList: Parts<Label>;
  declare nextAttrLabelList: Parts<Label>;
  declare upStageImgList: Parts<Image, 10>;
  /** The price with its caption. */
  declare upStageCostGrp?: Group;
  declare upStageCostLabel: Label;
  declare upStageCostImg: Image;
  declare upStageBtn: Button;
  declare upStageBreakBtn: Button;
  declare tipLabel: Label;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // The artifact is fixed by the data the panel was opened with, so its model and name are set
    // once here and not in refresh.
    standShengqi(this.mcGrp, this.nameLabel)(this.data.id);
    for (const button of [this.upStageBtn, this.upStageBreakBtn]) {
      this.bindTap(button, () => this.up());
      this.addDotImg(button);
    }
  }
  protected override regNetMsgHdlrs(): void {
    const cfg = ShengqiCfg.ins();
    const { id } = this.data;
    const items = [cfg.getShengqiActiveItemId(id), cfg.getShengqiFragId(id)];
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => items.includes(itemId) && this.refresh());
    this.addNetMsgHdlr(Net.NetMsg_TIANMING_onShengqiInfoNty, () => this.refresh());
  }

  /**
   * A break is due when the exp fills the level and a further level exists. At the top this stays
   * false even with full exp, so the step button is the one chosen there.
   */
  private get breaks(): boolean {
    return isBelowTop(shengheLine, this.data.id) && shengheLine.full(this.data.id);
  }
  private get cost(): Cost {
    // Only the first entry of the price is shown and paid, so the line must give at least one
    // entry, even at the top level.
    const [price] = this.breaks ? shengheLine.breakPrice(this.data.id) : shengheLine.price(this.data.id);
    return price!;
  }
  protected override refresh(): void {
    const { id } = this.data;
    const mgr = ShengqiMgr.ins();
    const lv = shengheLine.lv(id);
    const below = isBelowTop(shengheLine, id);
    // Counts filled steps, where a begun step is lit too: an exp of 3.5 times UPGRADE_EXP lights
    // images 0 to 3, which makes four. At the top, Infinity lights them all.
    const lit = below ? mgr.getShengheExp(id) / UPGRADE_EXP : Infinity;
    const attrs = mgr.getShengheAttrs(id);
    const labels = this.attrLabelList;
    this.lvLabel.text = String(lv);
    fillLabels(labels, [...attrs.map(attrText), ratioText(id, lv)]);
    // The next column shows the core one level higher, without the exp of the present level; at
    // the top a single line says that the maximum is reached.
    fillLabels(this.nextAttrLabelList, below ? [...mgr.getShengheAttrs(id, true).map(attrText), ratioText(id, lv + 1)] : [SN.GS('aux_skill_maxlv')]);
    // Counts just the attributes that have a label, so the capacity matches what can be read on
    // the panel.
    setFcComp(this.fcComp, fcOfEach(attrs.slice(0, labels.length)));
    this.upStageImgList.forEach((img, i) => (img.source = i < lit ? '332shenghetupotubiao' : '332shenghetupotubiao1'));
    this.tipLabel.text = below ? limitText(id) : '';
    this.refreshCost();
  }
  private refreshCost(): void {
    const {
      breaks,
      cost: [itemId, need],
    } = this;
    show(breaks, this.upStageBreakBtn);
    show(!breaks, this.upStageBtn);
    this.upStageCostImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.upStageCostLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    const price = [this.upStageCostGrp, this.upStageCostImg, this.upStageCostLabel];
    // The level is checked besides the price, so the end is shown at the top level whatever price
    // the line returns there.
    showEnd(!need || !isBelowTop(shengheLine, this.data.id), price, [this.upStageBtn, this.upStageBreakBtn]);
    const lit = canRaiseShenghe(this.data.id);
    // The same rule serves both buttons, and breaks sends the dot to the one that is visible.
    this.switchDotImg(this.upStageBreakBtn, lit && breaks);
    this.switchDotImg(this.upStageBtn, lit && !breaks);
  }

  /**
   * The checks run from what no item can solve to what the shop can: top level, then the level
   * limit of a break, then missing items. With 10 needed and 4 held, the shop opens for 6. An
   * inactive artifact is left without any hint.
   */
  private up(): void {
    const {
      data: { id },
      breaks,
      cost: [itemId, need],
    } = this;
    if (!ShengqiMgr.ins().isShengqiActive(id)) return;
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    if (!isBelowTop(shengheLine, id)) SN.AMTK('aux_maxlv_tip');
    else if (breaks && !mayBreak(id)) SN.AMT(limitText(id));
    else if (missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    else if (need && breaks) this.requestOnce(Net.NetMsg_SHENGQI_ShengheHandler, { shengqiId: id, type: Shenghe_Break });
    else if (need) this.requestOnce(Net.NetMsg_SHENGQI_ShengheHandler, { shengqiId: id, type: Shenghe_Step });
  }
}

function fillLabels(labels: readonly Label[], lines: readonly string[]): void {
  // Labels without a line are emptied, so no text stays from a longer list; lines beyond the last
  // label are dropped.
  labels.forEach((label, i) => (label.htmlText = lines[i] ?? ''));
}
const attrText = (attr: AttrPair): string => attrLine(attr, { sep: '：', colour: GREEN_COLOR1_STR });
/**
 * The ratio is in ten thousandths, so dividing by 100 gives percent: 1250 reads +12.50%.
 */
const ratioText = (id: number, lv: number): string =>
  SN.GS('tianming_shengqi_attr_add') + fontTag(GREEN_COLOR1_STR, `+${(ShengqiMgr.ins().getShengheUpgradeRatio(id, lv) / 100).toFixed(2)}%`);
/**
 * Names the limit for a break from the present level; the tip line and the refusal in up share
 * this text.
 */
const limitText = (id: number): string =>
  fillWords(SN.GS('tianming_shengqi_shenghe_limit_lv'), { LV: ShengqiCfg.ins().getShengheBreakLimitLv(id, shengheLine.lv(id)) });
