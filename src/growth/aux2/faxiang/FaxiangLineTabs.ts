/*
 * Runs and draws the star tab and the stage tab for the faxiang chosen in the panel. Each tab has
 * its own StepRun, which asks for a bill, sends the raise and calls refresh on a change; both
 * bills go through lineBill, which refuses inactive and fully raised faxiang. A subclass has to
 * call initLineTabs once its buttons exist, and then the two refresh methods whenever their tab is
 * to be drawn. The drawing reads the running state of the StepRuns to swap the auto and cancel
 * buttons and to keep the dots dark during a run.
 */
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { SN } from '../../../boot/SN';
import { canRaise, canStep, type Line, type Price } from '../../../common/growth/Line';
import type { Bill } from '../../../common/growth/payment';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { StepRun } from '../../../common/growth/StepRun';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { attrName } from '../../../common/uiFormat';
import * as UIUtil from '../../../common/UIUtil';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import { Skip_FaxiangXunbao } from '../../../ids/skips';
import type { Button, CheckBox, Group, Image, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { Aux2Mgr } from '../Aux2Mgr';
import { CompanionPanel } from '../CompanionPanel';
import type { Aux2FaxiangCfg } from './Aux2FaxiangCfg';
import type { Aux2FaxiangMgr } from './Aux2FaxiangMgr';
import type { FaxiangStageCell } from './FaxiangStageCell';
import { FaxiangUtil, Tab_FaxiangStage, Tab_FaxiangStar } from './FaxiangUtil';
import { stageLine, starLine } from './lines';

/** The two tabs on which the star and the stage of a faxiang rise. */
export abstract class FaxiangLineTabs extends CompanionPanel {
  declare upstarGrp: Group;
  /** The row of ten stars. */
  declare starComp: Group;
  declare starNowLabel: Label;
  declare starNextGrp: Group;
  declare starNextLabel: Label;
  declare starExpBar: ProgressBar;
  /** The price with its caption. */
  declare starCostGrp?: Group;
  declare starCostImg: Image;
  declare starCostLabel: Label;
  declare starSrcLabel: Label;
  declare upstarBtn: Button;
  declare autoUpstarBtn: Button;
  declare cancelUpstarBtn: Button;
  declare upstageGrp: Group;
  declare stageFcComp: FcCell;
  declare stageLabel: Label;
  declare stageCompList: Parts<FaxiangStageCell, 9>;
  /** The lines that join two lit stars. */
  declare lineOpenImgList: Parts<Image, 8>;
  declare stageNowLabel: Label;
  declare stageNextGrp: Group;
  declare stageNextLabel: Label;
  declare stageCostGrp?: Group;
  declare stageCostImg: Image;
  declare stageCostLabel: Label;
  declare stageAutoBuyCheck: CheckBox;
  declare upstageBtn: Button;
  declare autoUpstageBtn: Button;
  declare cancelUpstageBtn: Button;
  /** In place of `upstageBtn` when all nine stars are lit. */
  declare breakBtn: Button;

  protected readonly auxType = AuxType_faxiang;
  private readonly stars = new StepRun({
    panel: this,
    // The bill is a callback and not a fixed value, because the chosen faxiang and its price
    // change between steps.
    bill: () => this.lineBill(starLine, starLine.price(this.auxIdSel), 'nothing'),
    send: (costType, replied) => this.raise(FaxiangUtil.tabType2UpType(Tab_FaxiangStar)!, costType, replied),
    changed: () => this.refresh(),
  });
  private readonly stages = new StepRun({
    panel: this,
    // Uses stagePrice, so the same run pays for an ordinary star or for the break, whichever is
    // due.
    bill: () => this.lineBill(stageLine, this.stagePrice, 'gold'),
    send: (costType, replied) => this.raise(FaxiangUtil.tabType2UpType(Tab_FaxiangStage)!, costType, replied),
    changed: () => this.refresh(),
    useGold: true,
  });
  protected get mgr(): Aux2FaxiangMgr {
    return Aux2Mgr.ins().getMgr(AuxType_faxiang);
  }
  protected get cfg(): Aux2FaxiangCfg {
    return Aux2Mgr.ins().getCfg(AuxType_faxiang);
  }
  /** What the next star costs, or the break when all are lit. */
  private get stagePrice(): Price {
    // Lighting a star and breaking through are billed differently, yet both the bill and the price
    // label read this getter, so what is shown and what is charged stay the same.
    return stageLine.full(this.auxIdSel) ? stageLine.breakPrice(this.auxIdSel) : stageLine.price(this.auxIdSel);
  }

  protected initLineTabs(): void {
    this.stars.bind({ up: this.upstarBtn, auto: this.autoUpstarBtn, cancel: this.cancelUpstarBtn });
    this.bindLink(this.starSrcLabel, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_FaxiangXunbao));
    this.stages.bind({ up: this.upstageBtn, auto: this.autoUpstageBtn, cancel: this.cancelUpstageBtn, autoBuy: this.stageAutoBuyCheck });
    // The break button isn't part of the bind call above; it triggers the same single step as
    // upstageBtn, and stagePrice supplies the break price by then.
    this.bindTap(this.breakBtn, () => this.stages.up());
    for (const button of [this.upstarBtn, this.autoUpstarBtn, this.upstageBtn, this.autoUpstageBtn, this.breakBtn]) this.addDotImg(button);
  }
  /**
   * Gives the bill for one step, or undefined when no step is possible. An inactive faxiang is
   * refused silently; one at the top level, or with a need of 0, gets the max level tip. Just the
   * first item of the price is read.
   */
  private lineBill(line: Line, [[itemId, need]]: Price, buy: Bill['buy']): Bill | undefined {
    if (!this.isActive) return undefined;
    if (line.lv(this.auxIdSel) < line.top(this.auxIdSel) && need) return { itemId, need, buy };
    SN.AMTK('aux_maxlv_tip');
    return undefined;
  }

  protected refreshUpstarGrp(): void {
    const { auxIdSel: id, mgr, cfg, stars } = this;
    const star = mgr.getStarLv(id);
    const isTop = mgr.getStarLv(id) >= starLine.top(id);
    FaxiangUtil.refreshStarComp(this.starComp, star);
    // The current column shows values from star 2 on; at star 1 or below it lists bare names. The
    // next column does the same at the top, where it is hidden anyway.
    this.starNowLabel.htmlText = this.starTexts(star > 1, false);
    showColumn(this.starNextGrp, !isTop);
    this.starNextLabel.htmlText = this.starTexts(!isTop, true);
    this.starExpBar.maximum = cfg.getUpstarExp(id, star);
    this.starExpBar.value = mgr.getUpstarExp(id);
    UIUtil.maxProgress(this.starExpBar, isTop);
    showPrice(this.starCostImg, this.starCostLabel, starLine.price(id));
    showEnd(isTop, [this.starCostGrp, this.starCostImg, this.starCostLabel, this.starSrcLabel], [this.upstarBtn, this.autoUpstarBtn]);
    // The dots stay off during an automatic run, even if another step could be paid for.
    for (const button of [this.upstarBtn, this.autoUpstarBtn]) this.switchDotImg(button, !stars.running && canRaise(starLine, id));
    // Auto and cancel take turns: while the run is going cancel is shown, otherwise auto.
    show(!stars.running, this.autoUpstarBtn);
    show(stars.running, this.cancelUpstarBtn);
  }
  private starTexts(known: boolean, next: boolean): string {
    const { auxIdSel: id, mgr, cfg } = this;
    const values = [mgr.getUpstarHp(id, next, true), mgr.getUpstarAtk(id, next, true), mgr.getUpstarDef(id, next, true)];
    // Number(next) is 0 or 1, so with the skill at level 3 the current column reads Lv.3 and the
    // next one Lv.4.
    const skill = [cfg.getActSkillName(cfg.getActSkillId(id)), `Lv.${mgr.getActSkillLv(id) + Number(next)}`] as const;
    return lines([...basics(values), skill], known);
  }

  protected refreshUpstageGrp(): void {
    const { auxIdSel: id, mgr, stages } = this;
    const stage = mgr.getStageLv(id);
    const isTop = mgr.getStageLv(id) >= stageLine.top(id);
    const lit = mgr.getStageStarNum(id);
    UIUtil.setFcComp(this.stageFcComp, mgr.getUpstageFc(id));
    this.stageLabel.text = String(stage);
    // With 4 stars lit, cells 0 to 3 are bright and cell 3 gets the frame. With none lit, i === -1
    // never holds and no cell is framed.
    this.stageCompList.forEach((mark, i) => mark.light(i < lit, i === lit - 1));
    this.lineOpenImgList.forEach((line, i) => show(lit >= i + 2, line));
    // At stage 0 the current column has names without values.
    this.stageNowLabel.htmlText = this.stageTexts(stage > 0, false);
    showColumn(this.stageNextGrp, !isTop);
    this.stageNextLabel.htmlText = this.stageTexts(!isTop, true);
    showPrice(this.stageCostImg, this.stageCostLabel, this.stagePrice);
    const price = [this.stageCostGrp, this.stageCostImg, this.stageCostLabel, this.stageAutoBuyCheck];
    showEnd(isTop, price, [this.upstageBtn, this.autoUpstageBtn, this.breakBtn]);
    // Both flags are settled here, so the buttons and their dots are drawn from one reading of the
    // line.
    this.refreshStageBtns(stageLine.full(id), !stages.running && canStep(stageLine, id));
  }
  /**
   * When all stars are lit the break button replaces both the single and the auto button, and the
   * dot moves over to it. The cancel button depends on the run alone, so a run that reaches the
   * full state can still be stopped.
   */
  private refreshStageBtns(isFull: boolean, ready: boolean): void {
    for (const button of [this.upstageBtn, this.autoUpstageBtn]) this.switchDotImg(button, ready && !isFull);
    this.switchDotImg(this.breakBtn, ready && isFull);
    const { running } = this.stages;
    show(!isFull, this.upstageBtn);
    show(isFull, this.breakBtn);
    show(!running && !isFull, this.autoUpstageBtn);
    show(running, this.cancelUpstageBtn);
  }
  private stageTexts(known: boolean, next: boolean): string {
    const { auxIdSel: id, mgr } = this;
    // Takes the display variants of the stage values, not the getUpstage ones that the detail
    // panel reads.
    const values = [mgr.getDisplayUpstageHp(id, next), mgr.getDisplayUpstageAtk(id, next), mgr.getDisplayUpstageDef(id, next)];
    return lines([...basics(values), [SN.GS('faxiang_total_attr'), `+${mgr.getUpstageTotalUpAttr(id, next)}%`]], known);
  }
}

type Named = readonly [name: string, value: string];
/**
 * The order has to match the value arrays built in starTexts and stageTexts, since basics pairs
 * them by position.
 */
const BASICS = [AttrType_Hp, AttrType_Atk, AttrType_Defense];
const basics = (values: readonly number[]): Named[] => values.map((value, i) => [attrName(BASICS[i]), `+${value}`]);
/** The names, one a line; their values are left out while nothing is known yet. */
const lines = (named: readonly Named[], known: boolean): string =>
  named.map(([name, value]) => (known ? `${name} ${UIUtil.fontTag(UIUtil.GREEN_COLOR1_STR, value)}` : name)).join('\n');
/** Shows or hides one of two columns; the other one stands in the middle when it is alone. */
function showColumn(column: Group, on: boolean): void {
  // Leaving the layout as well as turning invisible is what frees the space; a column that is
  // merely invisible would keep its place.
  column.visible = column.includeInLayout = on;
}
/**
 * Sets the icon of the first price item beside the number held and the number needed; further
 * items in the price are ignored.
 */
function showPrice(icon: Image, label: Label, [[itemId, need]]: Price): void {
  icon.source = BagCfg.ins().getMoneyIconUrl(itemId);
  showHeld(label, BagMgr.ins().getItemCountByItemId(itemId), need);
}
