/*
 * Draws and carries out four steps on the selected ring: activating, raising the stage,
 * reinforcing and tempering. A subclass calls initSteps once to bind the buttons, then calls the
 * refresh method of the group it shows. The refresh methods read level, top and price from the
 * ring's line, and the tap handlers check the same line again before they send a request. A
 * successful check leads to a request, whose reply refreshes the whole page. The choice to use a
 * blessing lives in LingjieMgr, where both drawing and sending read it.
 */
import { SN } from '../../../boot/SN';
import { fillAttrs } from '../../../common/growth/attrLines';
import type { AttrPair } from '../../../common/growth/fcSums';
import { isBelowTop, isCovered, type Line, type Price } from '../../../common/growth/Line';
import { roundNearest } from '../../../common/growth/roundDown';
import { showEnd } from '../../../common/growth/showEnd';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import type { ItemCell } from '../../../common/item/ItemCell';
import { initBagItem2ById } from '../../../common/item/uiItemCell';
import { getQualityColorDCBG } from '../../../common/uiQuality';
import * as Net from '../../../ids/netMessages';
import { Ev_Change } from '../../../platform/events';
import type { Button, CheckBox, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { LingjieCfg } from './LingjieCfg';
import { LingjieFumoPanel } from './LingjieFumoPanel';
import { LingjieMgr } from './LingjieMgr';
import { canRaiseRing, cuilianLine, reinforceLine, stageLine } from './lines';
import { activeAttrs, cuilianAttrs, reinforceAttrs, stageAttrs } from './ringAttrs';
import { showCost } from './showCost';
import { GREEN, LINGJIE_ACTIVE_CNT, LINGJIE_COMP_CENTER_X, LINGJIE_COMP_X } from './values';

/** The parts of the rings' page that activate one, raise its stage, reinforce and temper it. */
export abstract class LingjieStepPanel<Data> extends LingjieFumoPanel<Data> {
  declare activeGrp: Group;
  declare activeLingjieComp: ItemCell;
  declare activeCostNameLabel: Label;
  declare activeCountLabel: Label;
  declare activeAttrLabelList: Parts<Label>;
  declare activeBtn: Button;
  declare baseGrp: Group;
  declare baseStageLabel: Label;
  declare nextBaseStageLabel: Label;
  declare baseLingjieCompList: Parts<ItemCell, 2>;
  declare baseAttrLabelList: Parts<Label>;
  declare nextBaseAttrLabelList: Parts<Label>;
  declare baseUpgradeBtn: Button;
  declare upGrp: Group;
  declare upLvLabel: Label;
  declare nextUpLvLabel: Label;
  /** The material, and the blessing behind `addImg`. */
  declare upLingjieComp1: ItemCell;
  declare upLingjieComp2: ItemCell;
  declare addImg: Image;
  declare successLabel: Label;
  declare upAttrLabelList: Parts<Label>;
  declare nextUpAttrLabelList: Parts<Label>;
  declare blessCheck: CheckBox;
  declare upgradeBtn: Button;
  declare cuilianGrp: Group;
  declare cuilianLvLabel: Label;
  declare nextCuilianLvLabel: Label;
  declare cuilianLingjieComp: ItemCell;
  declare cuilianAttrLabelList: Parts<Label>;
  declare nextCuilianAttrLabelList: Parts<Label>;
  declare cuilianBtn: Button;
  /** The server is told, but a shortage always leads to the item's source. */
  protected readonly cuilianAutoBuy: boolean = false;

  /**
   * Buttons and steps are paired by their place in the two arrays, so a step added to one must go
   * to the same place in the other. The dot images added here are what the refresh methods switch
   * later.
   */
  protected initSteps(): void {
    const buttons = [this.activeBtn, this.baseUpgradeBtn, this.upgradeBtn, this.cuilianBtn];
    const steps = [() => this.activate(), () => this.raiseStage(), () => this.reinforce(), () => this.temper()];
    buttons.forEach((button, i) => {
      this.bindTap(button, steps[i]!);
      this.addDotImg(button);
    });
    // The box starts from the choice kept in LingjieMgr and writes each change back there. Only
    // the reinforcing group depends on it, so only that group is redrawn.
    this.blessCheck.selected = LingjieMgr.ins().getIsUseBless();
    this.blessCheck.on(Ev_Change, () => {
      LingjieMgr.ins().setIsUseBless(this.blessCheck.selected);
      this.refreshReinforce();
    });
  }

  /**
   * The name label tells what activation takes, as name*amount, and the count label tells what the
   * player holds.
   */
  protected refreshActivation(): void {
    const bag = BagCfg.ins();
    const itemId = LingjieCfg.ins().getActiveId(this.selIndex);
    initBagItem2ById(this.activeLingjieComp, itemId);
    this.activeCostNameLabel.text = `${bag.getItemName(itemId)}*${LINGJIE_ACTIVE_CNT}`;
    this.activeCostNameLabel.textColor = getQualityColorDCBG(bag.getItemQuality(itemId));
    this.activeCountLabel.text = String(BagMgr.ins().getItemCountByItemId(itemId));
    this.fill(this.activeAttrLabelList, activeAttrs(this.selIndex));
    this.switchDotImg(this.activeBtn, LingjieMgr.ins().canLingjieActive(this.selIndex));
  }
  /**
   * Shows the present stage beside the next: at stage 2 of 5, stages 2 and 3 with their
   * attributes. At the top the next stage gives way to a notice and its attribute list is empty.
   */
  protected refreshStage(): void {
    const id = this.selIndex;
    const stage = stageLine.lv(id);
    const isTop = !isBelowTop(stageLine, id);
    const name = (value: number): string => SN.GS('di') + value + SN.GS('jie');
    this.baseStageLabel.text = name(stage);
    this.nextBaseStageLabel.text = isTop ? SN.GS('lingjie_max_stage') : name(stage + 1);
    showEnd(isTop, [], [this.baseUpgradeBtn]);
    // The price is drawn at the top as well, because stageLine limits the step it looks up to the
    // last one. It has two entries, one for each cell of the list.
    stageLine.price(id).forEach((cost, i) => showCost(this.baseLingjieCompList[i]!, cost));
    this.fill(this.baseAttrLabelList, stageAttrs(id, stage));
    this.fill(this.nextBaseAttrLabelList, isTop ? [] : stageAttrs(id, stage + 1));
    this.switchDotImg(this.baseUpgradeBtn, canRaiseRing(stageLine, id));
  }
  /**
   * Redraws cost, chance, levels and attributes of reinforcing. It runs after a change of the
   * blessing box too, so everything that depends on the blessing has to be set here.
   */
  protected refreshReinforce(): void {
    const id = this.selIndex;
    const lv = reinforceLine.lv(id);
    const isTop = !isBelowTop(reinforceLine, id);
    const blesses = LingjieMgr.ins().getIsUseBless();
    showEnd(isTop, [this.upLingjieComp1], [this.upgradeBtn]);
    // This price is looked up by the present level with no limit at the top, so it is read only
    // while a further level exists.
    if (!isTop) showCost(this.upLingjieComp1, reinforceLine.price(id)[0]!);
    showCost(this.upLingjieComp2, this.blessing);
    // The blessing's cell and the sign before it show only when a blessing is chosen and a level
    // is left to gain. Without a blessing the material moves to the centre.
    show(blesses && !isTop, this.upLingjieComp2, this.addImg);
    this.upLingjieComp1.x = blesses ? LINGJIE_COMP_X : LINGJIE_COMP_CENTER_X;
    this.successLabel.text = isTop ? '' : this.chance(lv, blesses);
    this.showLevels([this.upLvLabel, this.nextUpLvLabel], 'lingjie_up', lv, isTop);
    this.fill(this.upAttrLabelList, reinforceAttrs(id, lv));
    this.fill(this.nextUpAttrLabelList, isTop ? [] : reinforceAttrs(id, lv + 1));
    this.switchDotImg(this.upgradeBtn, canRaiseRing(reinforceLine, id));
  }
  /**
   * The blessing and the number needed at the ring's present level, in the form of a price entry,
   * so that the cell and the payment check use the same pair.
   */
  private get blessing(): readonly [itemId: number, need: number] {
    const cfg = LingjieCfg.ins();
    return [cfg.getBlessItemId(), cfg.getReinforceBlessNum(this.selIndex, reinforceLine.lv(this.selIndex))];
  }
  /** A blessing adds what is missing. */
  private chance(lv: number, blesses: boolean): string {
    // The configured rate is divided by 100 to give a percentage: 8700 becomes 87%. With a
    // blessing the rest up to 100 is added, and the text ends in 87%+13%.
    const percent = roundNearest(LingjieCfg.ins().getReinforceRate(this.selIndex, lv) / 100);
    return `${SN.GS('lingjie_up_success_rate')}：${percent}%${blesses ? `+${100 - percent}%` : ''}`;
  }
  protected refreshCuilian(): void {
    const id = this.selIndex;
    const lv = cuilianLine.lv(id);
    const isTop = !isBelowTop(cuilianLine, id);
    showEnd(isTop, [this.cuilianLingjieComp], [this.cuilianBtn]);
    // As with reinforcing, the price is not read at the top, where the cell is left as it was.
    if (!isTop) showCost(this.cuilianLingjieComp, cuilianLine.price(id)[0]!);
    this.showLevels([this.cuilianLvLabel, this.nextCuilianLvLabel], 'lingjie_cuilian', lv, isTop);
    this.fill(this.cuilianAttrLabelList, cuilianAttrs(lv));
    this.fill(this.nextCuilianAttrLabelList, isTop ? [] : cuilianAttrs(lv + 1));
    this.switchDotImg(this.cuilianBtn, canRaiseRing(cuilianLine, id));
  }
  /**
   * Level 3 gives the word with +3 and +4; at the top the second label says that the highest level
   * is reached.
   */
  private showLevels([now, next]: readonly [Label, Label], word: string, lv: number, isTop: boolean): void {
    now.text = `${SN.GS(word)}+${lv}`;
    next.text = isTop ? SN.GS('lingjie_max_lv') : `${SN.GS(word)}+${lv + 1}`;
  }
  private fill(labels: Parts<Label>, attrs: readonly AttrPair[]): void {
    fillAttrs(labels, attrs, { sep: '+', colour: GREEN });
  }

  /**
   * Activation has no line and no top to check, just a fixed number of the ring's own item. It
   * shares its request with raising the stage, and the ring's id is all that is sent.
   */
  private activate(): void {
    const itemId = LingjieCfg.ins().getActiveId(this.selIndex);
    if (this.isPaid([[itemId, LINGJIE_ACTIVE_CNT]])) this.sendUpgrade();
  }
  private raiseStage(): void {
    if (this.mayRaise(stageLine, 'lingjie_max_stage')) this.sendUpgrade();
  }
  /** Activates or raises the ring. It is sent once: the same request, coming twice, would do both. */
  private sendUpgrade(): void {
    this.requestOnce(Net.NetMsg_LINGJIE_LingjieUpgrade, { id: this.selIndex }, () => this.refresh());
  }
  /**
   * The blessing joins the price only when it is chosen. With the box ticked and one blessing held
   * where two are needed, nothing is sent, even if the material is there.
   */
  private reinforce(): void {
    const useBless = LingjieMgr.ins().getIsUseBless();
    if (this.mayRaise(reinforceLine, 'lingjie_max_lv', useBless ? [this.blessing] : []))
      this.requestOnce(Net.NetMsg_LINGJIE_Upgrade, { id: this.selIndex, useBless }, () => this.refresh(), `reinforce ${this.selIndex}`);
  }
  private temper(): void {
    if (this.mayRaise(cuilianLine, 'lingjie_max_lv'))
      this.requestOnce(
        Net.NetMsg_LINGJIE_Cuilian,
        { id: this.selIndex, autoBuy: this.cuilianAutoBuy },
        () => this.refresh(),
        `temper ${this.selIndex}`,
      );
  }
  /**
   * The top is checked before the price, since a price may not be looked up for a level past the
   * last. At the top the player gets the tip and no shop opens.
   */
  private mayRaise(line: Line, topTip: string, extra: Price = []): boolean {
    if (isBelowTop(line, this.selIndex)) return this.isPaid([...line.price(this.selIndex), ...extra]);
    SN.AMTK(topTip);
    return false;
  }
  /** Whether the price is there; else the player sees where the first missing item comes from. */
  private isPaid(price: Price): boolean {
    // What is still lacking of one entry: 5 needed and 3 held give 2, and that number is handed on
    // to the buying window. Zero or less means that the entry is covered. As a shortage opens a
    // window, isPaid belongs in tap handlers and not in a refresh.
    const missing = ([itemId, need]: Price[number]): number => need - BagMgr.ins().getItemCountByItemId(itemId);
    const short = price.find((cost) => missing(cost) > 0);
    if (short) ShopUtil.openItemSrcOrBuyUI(short[0], missing(short));
    return isCovered(price);
  }
}
