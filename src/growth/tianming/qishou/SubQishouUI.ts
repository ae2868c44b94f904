/*
 * Runs the page of the beasts, where one is selected and is either still to be activated or
 * already active. The refresh branches on that: an inactive beast gets the two ways of activation
 * with their costs and countdown, an active one gets the tabs for levels and stages. The selection
 * and the open tab are kept here and shared by the drawing and the tap handlers. Requests go out
 * from activate, spendShouyuan and upStage, and the page is drawn anew when the server reports the
 * beasts. The model is drawn apart from the refresh, as it depends on the selection alone.
 */
import { KaifuActivityMgr } from '../../../activity/base/KaifuActivityMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import { fillAttrs } from '../../../common/growth/attrLines';
import { isCovered } from '../../../common/growth/Line';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { showcase } from '../../../common/model/showcase';
import { openPanel } from '../../../common/openPanel';
import { toCountDownActivityIconTimeStr } from '../../../common/timeTexts';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Image, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { Dot_QishouStage } from '../tianming/dotKinds';
import { canRaiseQishou } from '../tianming/lines';
import { Active_Best, Active_Simple, Raise_Levels } from '../tianming/steps';
import { TianmingCfg } from '../tianming/TianmingCfg';
import { TianmingMgr } from '../tianming/TianmingMgr';
import type { QishouCell } from './QishouCell';
import { fillStars, showStage, type StageParts, type StageRows, upStage } from './stages';
import { Tab_Shouyuan, Tab_Stage } from './tabs';

/**
 * Shared by the four attribute lists that this page fills itself; the next-level list adds its own
 * text for the top.
 */
const ATTRS = { sep: '+', colour: UIUtil.GREEN_COLOR1_STR };

/** The beasts (qishou): activated by waiting or with an item, raised with years (shouyuan), and stage by stage. */
export class SubQishouUI extends PanelUILayer implements StageParts {
  readonly pskinName = 'subQishouUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_TIANMING_onTmQishouNty];
  declare descBtn: Button;
  declare qishouCompList: Parts<QishouCell>;
  declare mcGrp?: Group;
  declare hunhuoBtn: Button;
  declare shoulingBtn: Button;
  declare zizhiBtn: Button;
  declare gongmingBtn: Button;
  /** How many years a day adds to the beast's age. */
  declare tipLabel: Label;
  /** A link to the pills. */
  declare getSyDanLabel: Label;

  declare actGrp: Group;
  declare simpleAttrLabelList: Parts<Label>;
  declare simpleActLabel: Label;
  declare simpleActBtn: Button;
  declare bestAttrLabelList: Parts<Label>;
  declare bestActLabel: Label;
  declare bestActCostImg: Image;
  declare bestActCostLabel: Label;
  declare bestActBtn: Button;

  /** The two buttons that choose between levels and stages. */
  declare tabGrp: Group;
  declare shouyuanTabBtn: Button;
  declare stageTabBtn: Button;
  declare shouyuanGrp: Group;
  declare attrLabelList: Parts<Label>;
  declare nextAttrLabelList: Parts<Label>;
  declare shouyuanExpBar: ProgressBar;
  declare curShouyuanLabel: Label;
  declare todayShouyuanLabel: Label;
  declare shouyuanUpBtn: Button;
  declare stageGrp: Group;
  declare stageAttrLabelList: Parts<Label>;
  declare nextStageAttrLabelList: Parts<Label>;
  declare upStageImgList: Parts<Image>;
  declare upTipLabel: Label;
  declare upStageCostGrp?: Group;
  declare upStageCostImg: Image;
  declare upStageCostLabel: Label;
  declare upStageBtn: Button;
  protected override readonly descKey = 'tianming_qishou_desc';
  /**
   * The page starts on the first beast, whether it is active or not.
   */
  selIndex = 1;
  tabType = Tab_Shouyuan;

  protected override initCommon(): void {
    this.qishouCompList.forEach((cell, i) => this.bindTap(cell.iconImg, () => this.select(i + 1)));
    this.bindPanel(this.hunhuoBtn, Panel.Panel_QishouHunhuoUI);
    this.bindPanel(this.shoulingBtn, Panel.Panel_QishouShoulingUI);
    this.bindPanel(this.gongmingBtn, Panel.Panel_QishouGongmingUI);
    this.bindLink(this.getSyDanLabel, () => openPanel(Panel.Panel_GetSyDanUI));
    // The selection is read at the moment of the tap, so the other panel opens on the beast shown
    // now.
    this.bindTap(this.zizhiBtn, () => openPanel(Panel.Panel_QishouZizhiUI, { selIndex: this.selIndex }));
    this.bindTap(this.shouyuanTabBtn, () => this.selTab(Tab_Shouyuan));
    this.bindTap(this.stageTabBtn, () => this.selTab(Tab_Stage));
    this.bindTap(this.simpleActBtn, () => this.activate(Active_Simple));
    this.bindTap(this.bestActBtn, () => this.activate(Active_Best));
    this.bindTap(this.shouyuanUpBtn, () => this.spendShouyuan());
    this.bindTap(this.upStageBtn, () => upStage(this.selIndex));
    for (const button of [this.zizhiBtn, this.simpleActBtn, this.bestActBtn, this.shouyuanUpBtn, this.upStageBtn]) this.addDotImg(button);
    // The first model has to be drawn here, since refresh does not touch it and select returns
    // early for the beast already selected.
    this.showBeast();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      const cfg = TianmingCfg.ins();
      // An item matters if it activates or stages up one of the beasts. The active cost is a pair
      // of item id and amount, hence the index 0.
      const isOurs = (id: number): boolean => cfg.getQishouActiveCost(id)[0] === itemId || cfg.getQishouUpstageItemId(id) === itemId;
      if (cfg.getQishouIds().some(isOurs)) this.refresh();
    });
  }
  protected override regDots(): void {
    this.regDot(Badge.QishouHunhuo, this.hunhuoBtn);
    this.regDot(Badge.QishouShouling, this.shoulingBtn);
  }
  protected override onDotsChanged(): void {
    // The cells and the two stage buttons follow the dot tree here. The dots for activating and
    // for spending years are worked out during a refresh.
    this.qishouCompList.forEach((cell, i) => cell.showDot(i + 1));
    this.refreshStageDots();
  }

  private select(id: number): void {
    // Tapping the selected beast changes nothing, and a cell beyond the known ids is ignored.
    if (id === this.selIndex || !TianmingCfg.ins().getQishouIds().includes(id)) return;
    this.selIndex = id;
    this.showBeast();
    this.refresh();
  }
  private showBeast(): void {
    if (this.mcGrp) showcase(this.mcGrp, { model: TianmingCfg.ins().getQishouResKey(this.selIndex) });
  }
  private selTab(tabType: number): void {
    this.tabType = tabType;
    this.refresh();
  }
  private showDailyYears(): void {
    // Both numbers in the tip depend on how many days the server has been open, so they are worked
    // out again at each refresh.
    const days = KaifuActivityMgr.ins().getOpenServerDays();
    const count = TianmingCfg.ins().getQishouShouyuanCnt(days);
    const max = TianmingCfg.ins().getQishouShouyuanMaxCnt(days);
    this.tipLabel.htmlText = fillWords(SN.GS('tianming_qishou_shouyuan_tip'), { NUM1: count, NUM2: max });
  }

  protected override refresh(): void {
    const { selIndex: id, tabType } = this;
    const active = TianmingMgr.ins().isQishouActive(id);
    this.refreshRow();
    this.showDailyYears();
    // An inactive beast shows the activation group alone. An active one shows the tab buttons and
    // the one group that matches tabType.
    show(!active, this.actGrp);
    show(active, this.tabGrp);
    show(active && tabType === Tab_Shouyuan, this.shouyuanGrp);
    show(active && tabType === Tab_Stage, this.stageGrp);
    // The button of the open tab is disabled, which marks it as chosen and leaves just the other
    // one to tap.
    this.shouyuanTabBtn.enabled = tabType !== Tab_Shouyuan;
    this.stageTabBtn.enabled = tabType !== Tab_Stage;
    if (active) this.refreshActive(id);
    else this.refreshActivation(id);
    this.refreshStageDots();
  }
  private refreshRow(): void {
    const ids = TianmingCfg.ins().getQishouIds();
    this.qishouCompList.forEach((cell, i) => {
      show(i < ids.length, cell);
      cell.showQishou(i + 1, i + 1 === this.selIndex);
    });
  }
  private refreshStageDots(): void {
    // Both buttons lead to raising the stage of the selected beast, so they share one dot.
    const lit = DotUtil.isTianmingDotActive(this.selIndex, Dot_QishouStage);
    for (const button of [this.zizhiBtn, this.upStageBtn]) this.switchDotImg(button, lit);
  }

  private refreshActivation(id: number): void {
    const cfg = TianmingCfg.ins();
    const mgr = TianmingMgr.ins();
    const more = cfg.getQishouBestActiveAddLv();
    const cost = cfg.getQishouActiveCost(id);
    fillAttrs(this.simpleAttrLabelList, mgr.getQishouShouyuanAttrs(id), ATTRS);
    // The second argument counts levels on top of the present one. This list thus shows what the
    // beast would have with the extra levels of the paid way, beside the plain list above.
    fillAttrs(this.bestAttrLabelList, mgr.getQishouShouyuanAttrs(id, more), ATTRS);
    this.bestActLabel.text = fillWords(SN.GS('tianming_qishou_best_active_lv'), { NUM: more });
    // With a cost of zero the icon and the amount are both hidden.
    show(cost[1] > 0, this.bestActCostImg, this.bestActCostLabel);
    this.bestActCostImg.source = BagCfg.ins().getMoneyIconUrl(cost[0]);
    showHeld(this.bestActCostLabel, BagMgr.ins().getItemCountByItemId(cost[0]), cost[1]);
    this.switchDotImg(this.bestActBtn, isCovered([cost]));
    this.showWaiting(id);
    // The time is passed as a function, so it can be read again while the label counts down. The
    // last callback redraws the page, which brings the free button and its dot up to date.
    this.countdown(
      this.simpleActLabel,
      () => mgr.getQishouSimpleActiveTime(id),
      waitText,
      () => this.refresh(),
    );
  }
  private showWaiting(id: number): void {
    // The button and its dot follow the same answer from the manager, so the dot never points to a
    // disabled button.
    const ready = TianmingMgr.ins().canQishouSimpleActive(id);
    this.simpleActBtn.enabled = ready;
    this.switchDotImg(this.simpleActBtn, ready);
  }
  /** A beast comes once, whichever button was tapped. */
  private activate(type: number): void {
    const { selIndex: id } = this;
    const [itemId, need] = TianmingCfg.ins().getQishouActiveCost(id);
    // Zero or less means that enough is held. With 3 needed and 1 held, 2 are missing, and that is
    // the amount passed on to the shop.
    const missing = need - BagMgr.ins().getItemCountByItemId(itemId);
    // A paid activation that lacks items leads to where they are found and sends nothing.
    // Otherwise the free way is sent as it is, and the paid way only if it has a cost. The key of
    // the request holds the beast but not the type, so the two buttons share it.
    if (type === Active_Best && missing > 0) ShopUtil.openItemSrcOrBuyUI(itemId, missing);
    else if (type === Active_Simple || need) this.requestOnce(Net.NetMsg_TIANMING_TmQishouActive, { id, type }, undefined, `activate ${id}`);
  }

  private refreshActive(id: number): void {
    const cfg = TianmingCfg.ins();
    const mgr = TianmingMgr.ins();
    const lv = mgr.getQishouLv(id);
    // This top concerns the selected beast alone, while the button for spending years ends when
    // all beasts are at theirs.
    const isTop = lv >= cfg.getQishouUpgradeMaxLv(id);
    fillAttrs(this.attrLabelList, mgr.getQishouShouyuanAttrs(id), ATTRS);
    fillAttrs(this.nextAttrLabelList, isTop ? [] : mgr.getQishouShouyuanAttrs(id, 1), { ...ATTRS, none: SN.GS('aux_skill_maxlv') });
    this.shouyuanExpBar.maximum = cfg.getQishouUpgradeCost(id, lv);
    this.shouyuanExpBar.value = mgr.getQishouLvExp(id);
    UIUtil.maxProgress(this.shouyuanExpBar, isTop);
    // The years are asked without an id: they form one pool for the beasts and do not change with
    // the selection.
    this.curShouyuanLabel.text = String(mgr.getQishouCurShouyuan());
    this.todayShouyuanLabel.text = String(mgr.getQishouTodayShouyuan());
    showEnd(mgr.isAllQishouMaxLv(), [], [this.shouyuanUpBtn]);
    this.switchDotImg(this.shouyuanUpBtn, canRaiseQishou(id));
    showStage(this, this.stageRows, id);
    // Has to come after showStage, which is given the same stars; in the other order the full row
    // of the top tier could be drawn over.
    this.showResonance();
  }
  /**
   * Built on each read from the current skin parts, so it must not be used before they exist.
   */
  private get stageRows(): StageRows {
    return {
      now: this.stageAttrLabelList,
      next: this.nextStageAttrLabelList,
      stars: this.upStageImgList,
    };
  }
  /** At the top tier all stars shine, whatever the stage. */
  private showResonance(): void {
    const cfg = TianmingCfg.ins();
    // The tier hangs on the lowest level among the beasts, so one beast left behind holds it back.
    const tier = cfg.getGongmingCurLv(TianmingMgr.ins().getQishouMinLv());
    const isTop = tier >= cfg.getGongmingMaxLv();
    if (isTop) fillStars(this.stageRows.stars);
    // The level for tier + 1 is looked up just below the top. If the lowest level gives tier 2,
    // the tip names the level that tier 3 asks for.
    this.upTipLabel.text = isTop ? '' : fillWords(SN.GS('tianming_qishou_gongming_tip'), { LV: cfg.getGongmingActiveLv(tier + 1) });
  }
  private spendShouyuan(): void {
    // The top is checked before the pool, so a player with years left over is told that the beasts
    // are done. The request names no beast.
    if (TianmingMgr.ins().isAllQishouMaxLv()) SN.AMTK('aux_maxlv_tip');
    else if (TianmingMgr.ins().getQishouCurShouyuan() <= 0) SN.AMTK('tianming_qishou_shouyuan_not_enough');
    else this.requestOnce(Net.NetMsg_TIANMING_TmQishouUpgrade, { type: Raise_Levels });
  }
}

/**
 * Gives an empty text once the wait is over or when it has no finite length. Seconds are rounded
 * up, so 0.4 still counts as 1 and the text does not reach zero early.
 */
const waitText = (seconds: number): string =>
  seconds > 0 && Number.isFinite(seconds) ? toCountDownActivityIconTimeStr(Math.ceil(seconds)) + SN.GS('tianming_qishou_simple_active') : '';
