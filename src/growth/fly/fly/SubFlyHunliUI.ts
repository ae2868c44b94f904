/*
 * Shows the stage, the steps, the cost and the attributes of the soul power, and raises it by
 * single steps, by an automatic run or by a break. Taps go to a StepRun, which takes the price
 * from bill and sends through send; the answer redraws the page and tells the run whether to go
 * on. Stage, step and price are read afresh at each redraw. Messages about coin and items redraw
 * just the parts that depend on them.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { attrLine } from '../../../common/growth/attrLines';
import type { Bill } from '../../../common/growth/payment';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { StepRun } from '../../../common/growth/StepRun';
import { BagCfg } from '../../../common/item/BagCfg';
import { show } from '../../../common/item/cellParts';
import { standOwnFigure } from '../../../common/model/ownFigure';
import * as UIUtil from '../../../common/UIUtil';
import { Badge } from '../../../ids/badges';
import { Cost_AutoBuyGold } from '../../../ids/costs';
import * as Net from '../../../ids/netMessages';
import type { Button, CheckBox, Group, Image, Label } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { RoleMgr } from '../../../role/RoleMgr';
import { toAttrPairs } from '../../aux2/attrVals';
import { FlyCfg } from './FlyCfg';
import { FlyMgr } from './FlyMgr';
import { hunliAttrs, hunliBill, hunliItems, isBreakDue, isHunliAtTop } from './hunli';
import type { HunliStageCell } from './HunliStageCell';

/** Raises the soul power (hunli): ten steps a stage, then a break. */
export class SubFlyHunliUI extends PanelUILayer {
  readonly pskinName = 'subFlyHunliUISkin';
  declare mcGrp: Group;
  declare fcComp: FcCell;
  declare stageLabel: Label;
  declare stageComp: HunliStageCell;
  declare curParamLabel: Label;
  declare nextParamLabel: Label;
  declare maxLvLabel: Label;
  /** Hidden at the top. */
  declare costGrp: Group;
  declare upstageItemImg: Image;
  declare upstageItemCostLabel: Label;
  declare autoBuyCheck: CheckBox;
  declare upstageBtnGrp: Group;
  /** With the price in coin; hidden at the top too. */
  declare coinGrp?: Group;
  declare upstageCoinCostLabel: Label;
  declare upstageBtn: Button;
  declare autoUpstageBtn: Button;
  declare cancelUpstageBtn: Button;
  declare breakBtn: Button;
  private refreshModel!: () => void;
  /**
   * The callbacks are closures because this field is set up before initCommon; the buttons are
   * handed over there with bind.
   */
  private readonly steps = new StepRun({
    panel: this,
    bill: () => bill(),
    send: (costType, replied) => this.send(costType, replied),
    changed: () => {
      this.refreshAutoBtns();
      this.refreshStepDots();
    },
    useGold: true,
  });

  protected override initCommon(): void {
    this.steps.bind({ up: this.upstageBtn, auto: this.autoUpstageBtn, cancel: this.cancelUpstageBtn, autoBuy: this.autoBuyCheck });
    // A break uses the same path as a single step, with the same bill and the same request.
    this.bindTap(this.breakBtn, () => this.steps.up());
    for (const button of this.badged) this.addDotImg(button);
    this.refreshModel = standOwnFigure(this.mcGrp);
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_FLY_onFeishengInfoNty, () => this.refreshAll());
    this.addNetMsgHdlr(Net.NetMsg_PLAYER_onCoinChange, () => this.refreshCost());
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, ({ itemId }) => {
      const { step, break: forBreak } = hunliItems();
      // Steps and breaks take different items, so either may change what is shown; all other
      // changes in the bag are ignored.
      if (itemId !== step && itemId !== forBreak) return;
      this.refreshCost();
      this.refreshStepDots();
    });
  }
  protected override onDotsChanged(): void {
    this.refreshStepDots();
  }
  protected override refresh(): void {
    this.refreshModel();
    this.refreshAll();
  }

  private get badged(): Button[] {
    return [this.upstageBtn, this.autoUpstageBtn, this.breakBtn];
  }
  private refreshAll(): void {
    this.refreshCost();
    // With 3 steps made, the cell shows three images and two lines and puts the frame on the third
    // image; with 0 the frame is hidden.
    this.stageComp.refresh(FlyMgr.ins().getXianHunLv());
    UIUtil.setFcComp(this.fcComp, FlyMgr.ins().getHunliFc());
    this.refreshAutoBtns();
    this.refreshStepDots();
    this.refreshAttrs();
  }
  private refreshCost(): void {
    const stage = FlyMgr.ins().getXianHunStage();
    const next = hunliBill();
    // Written before the early return below, so the stage is also right when there is no further
    // bill.
    this.stageLabel.text = String(stage);
    showEnd(!next, [this.costGrp, this.coinGrp, this.autoBuyCheck], [this.upstageBtn, this.autoUpstageBtn]);
    // Without a bill there is no item or amount to show, and the lines below read fields of it.
    if (!next) return;
    const coin = FlyCfg.ins().getUpstageCoinCost(stage);
    this.upstageItemImg.source = BagCfg.ins().getMoneyIconUrl(next.itemId);
    showHeld(this.upstageItemCostLabel, next.have, next.need);
    this.upstageCoinCostLabel.text = UIUtil.getValueStr(coin);
    // Holding exactly the price is enough: for a price of 500, 500 coins give brown and 499 give
    // red.
    this.upstageCoinCostLabel.textColor = RoleMgr.ins().getCoin() >= coin ? UIUtil.BROWN_COLOR1 : UIUtil.RED_COLOR1;
  }
  private refreshAutoBtns(): void {
    const { running } = this.steps;
    // At the top no break is offered, even if one would be due by the steps.
    const breaks = isBreakDue() && !isHunliAtTop();
    show(!breaks, this.upstageBtnGrp);
    // While a run goes on the break button stays hidden, and the cancel button is the one switched
    // on.
    show(breaks && !running, this.breakBtn);
    show(!running, this.autoUpstageBtn);
    show(running, this.cancelUpstageBtn);
  }
  private refreshStepDots(): void {
    const lit = !this.isPauseRefreshDots() && this.isDotActive(Badge.FlyHunliUp);
    // Compares two booleans: when a break is due just the break button may be lit, otherwise just
    // the two step buttons. A step button with a break due gives false === true, so it stays dark.
    for (const button of this.badged) this.switchDotImg(button, lit && (button === this.breakBtn) === isBreakDue());
  }
  private refreshAttrs(): void {
    const atTop = isHunliAtTop();
    // Both texts leave out the steps of the unfinished stage, so they compare whole stages.
    this.curParamLabel.htmlText = attrText(false);
    this.nextParamLabel.htmlText = atTop ? '' : attrText(true);
    show(atTop, this.maxLvLabel);
  }

  private send(costType: number, replied: (goOn: boolean) => void): void {
    // The page is redrawn before the run hears of the success, so that whatever the run does next
    // starts from a page that is up to date.
    const answered = (): void => {
      this.refreshAll();
      replied(true);
    };
    // The dots are hidden last on purpose: the run's changed callback redraws them, and coming
    // afterwards it could light them again.
    const refused = (): void => {
      replied(false);
      for (const button of this.badged) this.hideDotImg(button);
    };
    // isAuto follows the way of paying, not the automatic run: it is true just when the cost type
    // is Cost_AutoBuyGold.
    this.requestMsg(Net.NetMsg_FLY_HunliLvUp, { isAuto: costType === Cost_AutoBuyGold }, answered, refused);
  }
}

/**
 * Used by the run, so the message about the highest level answers an attempt to raise. refreshCost
 * calls hunliBill directly, and a mere redraw at the top stays silent.
 */
function bill(): Bill | undefined {
  const next = hunliBill();
  if (!next) SN.AMTK('aux_maxlv_tip');
  return next;
}
/** The attributes of the soul power without the steps of the stage, which count when the stage is full. */
function attrText(next: boolean): string {
  const form = { sep: '+', colour: UIUtil.GREEN_COLOR1_STR };
  return toAttrPairs(hunliAttrs(next, true))
    .map((pair) => attrLine(pair, form))
    .join('\n');
}
