/*
 * Shows one chosen seal in one of three states: not active, due for a break, or ready to be fed.
 * The choice is kept in type, while level and exp are read from the manager at each drawing, so a
 * redraw is enough after a change. Taps on activation and break go straight to the server; feeding
 * first passes through the payment, which may hold it back. The functions at the end turn break
 * levels and feeding results into text.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import { attrLine } from '../../../common/growth/attrLines';
import { type Bill, missingOf, StepPayment } from '../../../common/growth/payment';
import { showEnd } from '../../../common/growth/showEnd';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import * as UIUtil from '../../../common/UIUtil';
import { Cost_AutoBuyGold } from '../../../ids/costs';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { Panel_ShenyinActiveDetailUI } from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import type { Button, CheckBox, Group, Image, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import type { Cost } from './levelRows';
import { baseOf, showCost, showExp } from './looks';
import type { ShenyinCell } from './ShenyinCell';
import { ShenyinCfg } from './ShenyinCfg';
import { ShenyinMgr } from './ShenyinMgr';
import { ShenyinUtil } from './ShenyinUtil';
import { goToSource, showSources } from '../../../common/source/sources';
import { canRaiseShenyin, isBreakDue } from './steps';

const VALUE_COLOUR = '089a01';
/** Feedings that one tap makes. */
const UPGRADE_COUNT_ONE = 1;
const UPGRADE_COUNT_TEN = 10;
const UPGRADE_COUNT_FIFTY = 50;

/** The seals (shenyin): activated with fragments, then fed, and broken through now and then. */
export class SubShenyinUI extends PanelUILayer {
  readonly pskinName = 'subShenyinUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_ZHENFA_onZhenfaInfoNty, Net.NetMsg_BAG_onItemChange];
  declare shenyinCompList: Parts<ShenyinCell, 8>;
  declare baseImg: Image;
  declare nameLabel: Label;
  declare fcLabel: Label;
  /** The capacity of all active seals. */
  declare totalFcLabel: Label;
  declare detailBtn: Button;

  declare activeGrp: Group;
  declare activeLvLabel: Label;
  declare activeAttrLabel: Label;
  declare activeItemNameLabel: Label;
  declare activeItemImg: Image;
  declare activeItemLabel: Label;
  declare activeBtn: Button;
  declare srcLabel: Label;
  declare srcLabel2: Label;

  declare detailedGrp: Group;
  declare lvLabel: Label;
  declare fragItemImg: Image;
  declare fragItemLabel: Label;
  declare expValBar: ProgressBar;
  declare expValLabel: Label;
  /** The price with its caption. */
  declare upCostGrp?: Group;
  declare upItemImg: Image;
  declare upItemLabel: Label;
  declare attrVal1Label: Label;
  declare attrVal2Label: Label;
  declare attrVal3Label: Label;
  declare nowUpAttrGrp: Group;
  declare jpLvLabel: Label;
  declare jpAttrLabel: Label;
  declare nextUpAttrGrp: Group;
  declare nextJpLvLabel: Label;
  declare nextJpAttrLabel: Label;
  declare upgradeAutoBuyBtn: CheckBox;
  declare upgradeOneBtn: Button;
  declare upgradeTenBtn: Button;
  declare upgradeFiftyBtn: Button;

  declare breakGrp: Group;
  declare nowAttrValLabel: Label;
  declare nextAttrGrp: Group;
  declare nextAttrLvLabel: Label;
  declare nextAttrValLabel: Label;
  declare breakItemNameLabel: Label;
  declare breakItemImg: Image;
  declare breakItemLabel: Label;
  declare breakBtn: Button;
  declare breakSrcLabel: Label;
  declare breakSrcLabel2: Label;
  /**
   * The first cell's seal, since cells and seals are matched by index plus one.
   */
  private type = 1;
  private readonly payment = new StepPayment(this, true);

  protected override initCommon(): void {
    // Cell 0 stands for seal 1, and so on; refresh draws the cells by the same rule, so both have
    // to change together.
    this.shenyinCompList.forEach((cell, i) => this.bindTap(cell, () => this.select(i + 1)));
    this.bindTap(this.detailBtn, () => openPanel(Panel_ShenyinActiveDetailUI, { type: this.type }));
    // The reply itself is not among the messages in redrawsOn, so the callback redraws; without it
    // the page would wait for a push or a change in the bag.
    this.bindTap(this.activeBtn, () => this.requestOnce(Net.NetMsg_ZHENFA_ZhenfaActivity, { type: this.type }, () => this.refresh()));
    this.bindTap(this.breakBtn, () => this.requestOnce(Net.NetMsg_ZHENFA_ZhenfaBreak, { type: this.type }, () => this.refresh()));
    this.bindTap(this.upgradeOneBtn, () => this.upgrade(UPGRADE_COUNT_ONE));
    this.bindTap(this.upgradeTenBtn, () => this.upgrade(UPGRADE_COUNT_TEN));
    this.bindTap(this.upgradeFiftyBtn, () => this.upgrade(UPGRADE_COUNT_FIFTY));
    this.payment.bindAutoBuy(this.upgradeAutoBuyBtn, Sound_BtnTap);
    this.bindItems();
  }
  private bindItems(): void {
    // Both are functions because the taps are bound once, while the item depends on the seal and
    // level at the time of the tap. An absent item becomes 0.
    const fragment = (): number => this.fragment?.[0] ?? 0;
    const stone = (): number => this.price?.[0] ?? 0;
    this.srcLabels.forEach((label, i) => this.bindTap(label, () => goToSource(fragment(), i), false));
    this.breakSrcLabels.forEach((label, i) => this.bindTap(label, () => goToSource(stone(), i), false));
    for (const img of [this.activeItemImg, this.fragItemImg]) this.bindTap(img, () => UIUtil.loadCommonItemTip(fragment()));
    // Feeding and breaking share one price getter, so one item id serves both pictures.
    for (const img of [this.upItemImg, this.breakItemImg]) this.bindTap(img, () => UIUtil.loadCommonItemTip(stone()));
  }
  private select(type: number): void {
    this.type = type;
    this.refresh();
  }

  private get srcLabels(): readonly Label[] {
    return [this.srcLabel, this.srcLabel2];
  }
  private get breakSrcLabels(): readonly Label[] {
    return [this.breakSrcLabel, this.breakSrcLabel2];
  }
  /**
   * Read afresh each time, so it can't lag behind the manager; 0 means that the seal is not
   * active.
   */
  private get lv(): number {
    return ShenyinMgr.ins().getShenyinLv(this.type);
  }
  /** What activates the seal. */
  private get fragment(): Cost | undefined {
    return ShenyinCfg.ins().getActivateItem(this.type);
  }
  /** The price of one feeding, or of the break. */
  private get price(): Cost | undefined {
    return ShenyinCfg.ins().getUpItem(this.type, this.lv);
  }

  protected override refresh(): void {
    this.shenyinCompList.forEach((cell, i) => cell.draw(i + 1));
    this.refreshHeader();
    this.activeItemNameLabel.text = nameOf(this.fragment);
    // An inactive seal is tested first, then a due break, and feeding is what remains. Only the
    // group for that state is filled; the labels of the others keep their old text while hidden.
    const isActive = this.lv > 0;
    const breaks = isBreakDue(this.type);
    show(!isActive, this.activeGrp);
    show(isActive && !breaks, this.detailedGrp);
    show(breaks, this.breakGrp);
    if (!isActive) this.refreshActiveGrp();
    else if (breaks) this.refreshBreakGrp();
    else this.refreshDetailedGrp();
  }
  private refreshHeader(): void {
    const active = ShenyinCfg.ins()
      .getShenyinIds()
      .filter((type) => ShenyinMgr.ins().isShenyinActive(type));
    // Counts the attributes of the activation together with those of the level.
    const fcOf = (type: number): number => ShenyinUtil.calcShenyinFc(type, ShenyinMgr.ins().getShenyinLv(type));
    // Starting the sum from 0 gives "0" while no seal is active.
    this.totalFcLabel.text = String(active.reduce((sum, type) => sum + fcOf(type), 0));
    this.baseImg.source = baseOf(this.type);
    this.nameLabel.text = ShenyinCfg.ins().getShenyinName(this.type);
    // An inactive seal shows what its activation alone would be worth.
    this.fcLabel.text = String(this.lv ? fcOf(this.type) : ShenyinUtil.calcActiveFc(this.type));
  }
  private refreshActiveGrp(): void {
    // The preview shows the bonus of the first break level. A seal without break levels gets an
    // empty level text and asks for the bonus of level 0.
    const [firstBreak] = ShenyinCfg.ins().getBreakLvs(this.type);
    this.activeLvLabel.text = firstBreak ? fromLv(firstBreak) : '';
    this.activeAttrLabel.text = bonusAt(this.type, firstBreak ?? 0);
    showCost(this.activeItemImg, this.activeItemLabel, this.fragment);
    this.activeBtn.enabled = canRaiseShenyin(this.type);
    showSources(this.srcLabels, this.fragment?.[0] ?? 0);
  }
  private refreshDetailedGrp(): void {
    const cfg = ShenyinCfg.ins();
    const { type, lv } = this;
    const exp = ShenyinMgr.ins().getShenyinExp(type);
    const need = cfg.getUpExp(type, lv);
    this.lvLabel.text = String(lv);
    this.refreshFragments(this.fragment?.[0] ?? 0);
    // The last argument marks the highest level, at which there is no next level to fill the bar
    // for.
    showExp(this.expValBar, this.expValLabel, exp, need, lv >= cfg.getMaxLv(type));
    showCost(this.upItemImg, this.upItemLabel, this.price);
    showEnd(!this.price, [this.upCostGrp, this.upgradeAutoBuyBtn], [this.upgradeOneBtn, this.upgradeTenBtn, this.upgradeFiftyBtn]);
    const attrs = cfg.getAttrs(type, lv);
    [this.attrVal1Label, this.attrVal2Label, this.attrVal3Label].forEach((label, i) => {
      // The config has to give at least three attributes for each level, because a shorter list
      // would fail at this index. An attribute worth 0 leaves its label empty.
      label.htmlText = attrs[i][1] > 0 ? attrLine(attrs[i], { sep: ':  ', colour: VALUE_COLOUR }) : '';
    });
    this.refreshBonuses();
  }
  /** The item that activates the seal, and how many of it the bag holds; 0 for an active seal. */
  private refreshFragments(itemId: number): void {
    this.fragItemImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    this.fragItemLabel.text = String(BagMgr.ins().getItemCountByItemId(itemId));
  }
  private refreshBonuses(): void {
    // Below the first break level now is 0, and past the last one next is 0; the group concerned
    // is hidden, though its labels are still written.
    const { now, next } = bonusLvs(this.type, this.lv);
    show(!!now, this.nowUpAttrGrp);
    show(!!next, this.nextUpAttrGrp);
    this.jpLvLabel.text = `(${SN.GS('zhenfa_now_lv').replace('LV', String(now))})`;
    this.jpAttrLabel.text = bonusAt(this.type, now);
    this.nextJpLvLabel.text = fromLv(next);
    this.nextJpAttrLabel.text = bonusAt(this.type, next);
  }
  /**
   * The break is paid with the same price getter as a feeding, and the bonus lines follow the same
   * break levels as in the feeding view.
   */
  private refreshBreakGrp(): void {
    const { now, next } = bonusLvs(this.type, this.lv);
    this.nowAttrValLabel.text = bonusAt(this.type, now);
    show(!!next, this.nextAttrGrp);
    this.nextAttrLvLabel.text = fromLv(next);
    this.nextAttrValLabel.text = bonusAt(this.type, next);
    this.breakItemNameLabel.text = nameOf(this.price);
    showCost(this.breakItemImg, this.breakItemLabel, this.price);
    this.breakBtn.enabled = canRaiseShenyin(this.type);
    showSources(this.breakSrcLabels, this.price?.[0] ?? 0);
  }

  /**
   * Feeds the seal count times with a single request. The checks run in order: highest level,
   * payment, then sending. When settle gives false nothing is sent; the callback it gets starts
   * over and reads seal, level and price anew.
   */
  private upgrade(count: number): void {
    const { type, lv, price } = this;
    if (!price || lv >= ShenyinCfg.ins().getMaxLv(type)) return SN.AMTK('aux_maxlv_tip');
    // The price is for one feeding, so ten feedings at 3 stones need 30.
    const bill: Bill = { itemId: price[0], need: count * price[1], buy: 'gold' };
    if (!this.payment.settle(bill, () => this.upgrade(count))) return;
    // Worked out after settle, because the way of paying has to be known. With 30 stones needed
    // and 30 in the bag it is false even if buying with gold is chosen.
    const isAuto = this.payment.kind === Cost_AutoBuyGold && missingOf(bill) > 0;
    this.requestOnce(
      Net.NetMsg_ZHENFA_ZhenfaUpgrade,
      { type, count, isAuto },
      ({ logs }) => {
        // The page is redrawn before the tips tell what the feedings gave.
        this.refresh();
        tellGains(logs);
      },
      `upgrade ${type}`,
    );
  }
}

/** The levels that the bonus in force and the next one come from; 0 for none. */
function bonusLvs(type: number, lv: number): { now: number; next: number } {
  // With break levels 10, 20 and 30, level 20 gives now 20 and next 30, level 5 gives 0 and 10,
  // and level 30 gives 30 and 0. The list has to ascend, since the last entry not above the level
  // and the first one above it are taken.
  const breakLvs = ShenyinCfg.ins().getBreakLvs(type);
  return { now: ShenyinUtil.calcNowActiveLv(type, lv, breakLvs), next: ShenyinUtil.calcNextActiveLv(type, lv, breakLvs) };
}
const fromLv = (lv: number): string => `(${lv}${SN.GS('partner_skill_active')})`;
function bonusAt(type: number, lv: number): string {
  // The config has to return a pair for level 0 too, as callers pass 0 when there is no bonus
  // level.
  const [attrType, value] = ShenyinCfg.ins().getBonus(type, lv);
  // The value is in hundredths of a percent: 250 reads as +2.5%. A value of 0 gives an empty text.
  return value > 0 ? `${UIUtil.attrName(attrType)}+${value / 100}%` : '';
}
const nameOf = (cost: Cost | undefined): string => (cost ? BagCfg.ins().getItemName(cost[0]) : '');

/** One tip for each outcome: exp to how many feedings gave it. */
function tellGains(logs: readonly Messages['CommonKV1'][]): void {
  // The smallest exp of a feeding is the measure: an outcome equal to it is a normal one, and
  // others are told as a multiple of it.
  const normal = ShenyinCfg.ins().getMinExp();
  for (const { ck: exp, cv: times } of logs) {
    // With a normal exp of 10, seven such feedings are told as 7 times and 70 exp.
    if (exp === normal) SN.AMT(fillWords(SN.GS('zhenfa_upgrade_success_tip'), { NUM1: times, NUM2: exp * times }));
    else {
      // With a normal exp of 10, three feedings of 20 each give the factor 2, and NUM2 is 30, the
      // sum before the factor. The factor is not rounded, so 25 exp would read as 2.5.
      const factor = exp / normal;
      SN.AMT(fillWords(SN.GS('zhenfa_upgrade_success_baoji_tip'), { NUM1: times, NUM2: normal * times, NUM3: factor, NUM4: factor }));
    }
  }
}
