/*
 * Drives the magic power page, where exp is paid into the current ball until it awakens, and a
 * full stage is broken through. A step by hand or from the automatic run goes the same way: the
 * payment is chosen, the request is sent, and the answer leads either straight to goOn or to an
 * animation that ends there. Until then the automatic helper is in its waiting state, in which no
 * second step or break starts and pushed messages do not redraw the page. Each path that sends a
 * request must therefore end in goOn, or the page would stay locked.
 */
import type { Params } from '../../../app/contracts';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { AutoUpgrade } from '../../../common/growth/AutoUpgrade';
import { type Bill, missingOf, payCheck, StepPayment, useGoldText } from '../../../common/growth/payment';
import { show } from '../../../common/item/cellParts';
import { linkToSources } from '../../../common/source/sources';
import { askWhile } from '../../../common/tip/confirm';
import { addMcToGrp, removeMcFromGrp } from '../../../common/uiEffect';
import { AUTO_UPGRADE_INTERVAL } from '../../../common/uiValues';
import { Badge } from '../../../ids/badges';
import { Cost_AutoBuyGold, Cost_AutoBuyGoldBind, Cost_ItemOnly } from '../../../ids/costs';
import * as Net from '../../../ids/netMessages';
import { Panel_MagicPowerAttrDetailUI, Panel_MagicPowerKageUI, Panel_SysDescScrollerUI } from '../../../ids/panels';
import { middle } from '../../../platform/Stage';
import { sineOut } from '../../../platform/Tween';
import type { Button, CheckBox, Group, Image, Label, Parts } from '../../../platform/ui/controls';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import { VipUtil } from '../../../shop/recharge/VipUtil';
import { showCost } from './costLine';
import { MagicPowerMgr } from './MagicPowerMgr';
import * as Show from './powerShow';

/** Fills the balls of the magic power one after another, breaks through to the next stage, and leads to the kages. */
export class SubMagicPowerUI extends PanelUILayer {
  readonly pskinName = 'subMagicPowerUISkin';
  declare descBtn: Button;
  declare powerDescBtn: Button;
  declare detailBtn: Button;
  declare kageBtn: Button;
  declare stageLabel: Label;
  declare lineImg: Image;
  declare ballGrpList: Parts<Group, 10>;
  /** The pool in which the exp gathers. */
  declare expGrp: Group;
  declare expLabel: Label;
  /** Turns about the middle of the pool. */
  declare beamGrp: Group;
  declare btnGrp: Group;
  declare awakeGrp: Group;
  declare awakeBtn: Button;
  declare autoBtn: Button;
  declare breakGrp: Group;
  declare breakBtn: Button;
  declare costImg: Image;
  declare costLabel: Label;
  declare srcLabel: Label;
  declare autoBuyCheck: CheckBox;
  declare maxStageLabel: Label;
  protected override readonly descKey = 'magic_power_desc1';
  protected override readonly descPanel = Panel_SysDescScrollerUI;
  private readonly mgr = MagicPowerMgr.ins();
  /** Ends the wait for a step, when its answer has been shown. */
  private replied: (goOn: boolean) => void = () => {};
  /** The player has agreed to pay with gold where bound gold is short. */
  private usesGold = false;
  private readonly breakPayment = new StepPayment(this, true);
  /**
   * The first step of a run may open the panel for a missing item; the later ones are quiet about
   * it, so a run that uses up the items just ends.
   */
  private readonly auto = new AutoUpgrade({ step: (first) => this.addExp(!first), panel: this, changed: () => this.refreshAutoBtn() });

  protected override initCommon(): void {
    this.bindTap(this.awakeBtn, () => this.addExp());
    this.bindTap(this.autoBtn, () => (this.auto.running ? this.auto.stop() : this.auto.start()));
    this.bindTap(this.breakBtn, () => this.break());
    this.bindPanel(this.kageBtn, Panel_MagicPowerKageUI);
    this.bindPanel(this.detailBtn, Panel_MagicPowerAttrDetailUI);
    this.bindPanel(this.powerDescBtn, Panel_SysDescScrollerUI, { key: 'magic_power_mogong_desc' });
    // Looked up on demand, since a ball step and a break may cost different items.
    linkToSources(this.srcLabel, () => this.mgr.getBallCost()?.[0]);
    this.breakPayment.bindAutoBuy(this.autoBuyCheck);
    this.expGrp.clip = { x: 0, y: 0, width: this.expGrp.width, height: this.expGrp.height };
    addMcToGrp(this.expGrp, Show.WATER, 0, 0, Show.WATER);
  }
  protected override regNetMsgHdlrs(): void {
    // The manager may already hold the new state while an animation still shows the old one.
    // Redrawing now would spoil it, so the message is passed over and goOn catches up with a full
    // refresh.
    this.addNetMsgHdlr(Net.NetMsg_MAGIC_onMagicPowerInfoNty, () => !this.auto.makesWait && this.refresh());
    this.addNetMsgHdlr(Net.NetMsg_BAG_onItemChange, () => !this.auto.makesWait && this.refreshBtn());
  }
  protected override regDots(): void {
    this.regDot(Badge.MagicPowerKage, this.kageBtn);
    for (const button of [this.awakeBtn, this.breakBtn]) this.regDot(Badge.MagicPowerUp, button);
  }

  protected override refresh(): void {
    this.refreshBalls();
    this.refreshPool(this.curExp, this.mgr.getBallUpgradeExp());
    this.refreshBtn();
    this.refreshAutoBtn();
  }
  /**
   * The current index is 0 when a break is due and before the first push. No ball is stored at 0,
   * so the exp is then 0.
   */
  private get curExp(): number {
    return this.mgr.getBallInfo(this.mgr.getCurBallIdx())?.exp ?? 0;
  }
  private refreshBalls(): void {
    this.ballGrpList.forEach((ball, i) => {
      if (this.mgr.isBallAwake(i + 1)) addMcToGrp(ball, Show.GLOW, 0, 0, Show.GLOW, -1, false);
      else removeMcFromGrp(ball, Show.GLOW);
    });
    // The line reaches the last awake ball, with the first size as the least. If ball 4 is being
    // filled, progress is 3 and the third size is used; for balls 1 and 2 it is the first. A due
    // break has no current ball, so it takes the last size.
    const progress = this.mgr.isBreak() ? Show.LINE_SIZES.length : Math.max(1, this.mgr.getCurBallIdx() - 1);
    const [width, height] = Show.LINE_SIZES[progress - 1];
    this.lineImg.clip = { x: 0, y: this.lineImg.height - height, width, height }; // it begins below on the left
    this.stageLabel.text = String(this.mgr.getLv());
  }
  private refreshPool(exp: number, need: number): void {
    const water = addMcToGrp(this.expGrp, Show.WATER, 0, 0, Show.WATER, -1, false);
    // The water sinks by the part that is missing: 30 of 120 exp puts it at three quarters of the
    // height, and the clip of the pool cuts off what hangs below. Exp beyond the need counts as
    // full, and a need of 0 as empty, which also avoids dividing by zero.
    water.y = this.expGrp.height * (1 - (need ? Math.min(exp / need, 1) : 0));
    this.expLabel.text = `${exp}/${need}`;
  }
  private refreshBtn(): void {
    const cost = this.mgr.getBallCost();
    const isTop = this.mgr.isCannotUpgrade();
    // At the last full stage the manager still gives a break price, so the cost alone is not
    // enough to decide. Before the first push there is no cost, and the return below leaves the
    // two inner groups as they were.
    show(!!cost && !isTop, this.btnGrp);
    show(isTop, this.maxStageLabel);
    if (!cost) return;
    show(this.mgr.isBreak(), this.breakGrp);
    show(!this.mgr.isBreak(), this.awakeGrp);
    showCost(this.costImg, this.costLabel, cost);
  }
  private refreshAutoBtn(): void {
    this.autoBtn.label = SN.GS(this.auto.running ? 'magic_power_stop' : 'magic_power_auto');
  }

  /** One step towards the next ball; false when nothing was sent. */
  private addExp(quiet = false): boolean {
    const cost = this.mgr.getBallCost();
    if (this.auto.makesWait) return false;
    if (!cost?.[1] || this.mgr.isBreak()) return false;
    const costType = this.payFor(cost, quiet);
    if (!costType) return false;
    const index = this.mgr.getCurBallIdx();
    this.ask(Net.NetMsg_MAGIC_PowerUp, { costType }, () => {
      // The index was taken before the request, so a difference means that this step filled the
      // ball. That holds for the tenth too, after which the current index is 0.
      if (index === this.mgr.getCurBallIdx()) this.goOn();
      else this.showAwakening(index);
    });
    return true;
  }
  /** The kind of cost with which the step can be sent; otherwise the player is told what is missing. */
  private payFor([itemId, need]: readonly [number, number], quiet: boolean): number | undefined {
    const bill = { itemId, need, backToBound: 'never' } as const;
    // Bound gold is tried first, and other gold only once the player has agreed. Without auto-buy,
    // items alone may pay. The first kind that can pay wins; if none can, the answer for the last
    // kind decides what the player is told.
    const kinds = this.usesGold ? [Cost_AutoBuyGoldBind, Cost_AutoBuyGold] : [Cost_AutoBuyGoldBind];
    const answers = (this.autoBuyCheck.selected ? kinds : [Cost_ItemOnly]).map((kind) => payCheck(bill, kind));
    const paid = answers.find(({ answer }) => answer === 'pay');
    if (paid) return paid.kind;
    const { answer } = answers.at(-1)!;
    // Quiet silences this case alone; short gold and the question about gold come up during an
    // automatic run as well.
    if (answer === 'itemShort' && !quiet) ShopUtil.openItemSrcOrBuyUI(itemId, missingOf(bill));
    if (answer === 'goldShort') VipUtil.openGoldNotEnougthTip();
    if (answer === 'askGold') this.askForGold(bill);
    return undefined;
  }
  private askForGold(bill: Bill): void {
    // Chosen before the question opens, so that agreeing resumes a run even if it has stopped in
    // the meantime, and a single step otherwise.
    const again = this.auto.running ? (): void => this.auto.start() : (): void => void this.addExp();
    const confirmFunc = (): void => {
      // Nothing here resets this, so the player is not asked again as long as this page object
      // lives.
      this.usesGold = true;
      again();
    };
    askWhile(this, () => (this.shown ? { msg: useGoldText(bill), confirmFunc } : undefined));
  }
  private break(): void {
    const cost = this.mgr.getBallCost();
    if (this.auto.makesWait) return;
    if (!this.mgr.isBreak() || !cost?.[1]) return this.refresh();
    const [itemId, need] = cost;
    if (!this.breakPayment.settle({ itemId, need, buy: 'gold' }, () => {})) return;
    this.ask(Net.NetMsg_MAGIC_PowerBreak, { autoCost: this.autoBuyCheck.selected }, () => this.showBreak());
  }
  private ask<Id extends number>(request: Id, params: Params<Id>, done: () => void): void {
    // A refusal ends the run but still passes through goOn, which ends the wait and brings back
    // the true state.
    const refused = (): void => {
      this.auto.stop();
      this.goOn();
    };
    // Set before sending, so that the answer finds the callback of its own request.
    this.replied = this.auto.awaitReply();
    this.requestMsg(request, params, done, refused);
  }
  /** Called when all has been shown that the last answer changed. */
  private goOn(): void {
    this.refresh();
    // A due break is reported as false, because it needs a different request from the ball steps.
    // After a successful break the next stage has balls to fill, and the value is true.
    this.replied(!this.mgr.isBreak());
    this.auto.tick = AUTO_UPGRADE_INTERVAL;
  }

  /**
   * Plays the surge, the beam and the spark in turn for the ball that was just filled. The manager
   * has already moved on, so the pool is first drawn full and drops to the new ball's exp only
   * when the beam starts.
   */
  private showAwakening(index: number): void {
    const need = this.mgr.getBallUpgradeExp();
    const ball = this.ballGrpList[index - 1];
    this.refreshPool(need, need);
    addMcToGrp(this.expGrp, Show.SURGE, 0, 0, Show.SURGE, 1);
    const shine = (): void => {
      this.refreshPool(this.curExp, need);
      removeMcFromGrp(this.expGrp, Show.SURGE);
      this.beamGrp.rotation = Show.BEAM_ANGLES[index - 1];
      addMcToGrp(this.beamGrp, Show.BEAM, -50, 30, Show.BEAM, 1, true, 20);
    };
    const strike = (): void => {
      removeMcFromGrp(this.beamGrp, Show.BEAM);
      addMcToGrp(ball, Show.SPARK, -5, 5, Show.SPARK, 1);
    };
    const glow = (): void => {
      removeMcFromGrp(ball, Show.SPARK);
      this.goOn();
    };
    this.tween(this.expGrp).wait(Show.SURGE_LASTS).call(shine).wait(Show.BEAM_LASTS).call(strike).wait(Show.SPARK_LASTS).call(glow);
  }
  /** Shows the break: the glows fly into the pool. */
  private showBreak(): void {
    const { x, y } = this.middleOf(this.expGrp);
    for (const ball of this.ballGrpList) {
      // The manager is already at the new stage, where these balls no longer count as awake. The
      // glows still on the page tell which ones were, which works because redraws are held back
      // during the wait.
      if (!ball.children.some(({ name }) => name === Show.GLOW)) continue;
      removeMcFromGrp(ball, Show.GLOW);
      const glow = addMcToGrp(this, Show.GLOW);
      // Ball and pool sit in different groups, so both middles are converted to this page's
      // coordinates, in which the loose glow moves.
      const from = this.middleOf(ball);
      glow.x = from.x;
      glow.y = from.y;
      this.tween(glow)
        .to({ x, y }, Show.FLIGHT_LASTS, sineOut)
        .call(() => glow.removeSelf());
    }
    const surge = (): void => void addMcToGrp(this.expGrp, Show.SURGE, 0, 0, Show.SURGE, 1);
    const end = (): void => {
      removeMcFromGrp(this.expGrp, Show.SURGE);
      this.goOn();
    };
    // The wait ends with this tween, not with the flights, so it runs its full course even if no
    // ball had a glow.
    this.tween(this.expGrp).wait(Show.SURGE_AFTER_FLIGHT).call(surge).wait(Show.SURGE_LASTS).call(end);
  }
  private middleOf(group: Group): { x: number; y: number } {
    const { x, y } = middle(group);
    return this.globalToLocal(x, y);
  }
}
