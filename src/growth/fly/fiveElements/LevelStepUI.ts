/*
 * Handles the buttons, the price and the requests for filling levels, while a subclass says what
 * is chosen and what its next step takes. The buttons start a single step or a run in StepRun,
 * which works through the callbacks bill, send and changed. An answer to send redraws the panel
 * and then reports whether the run may go on. A subclass has to call refreshCostInfo from its own
 * refresh to keep this part of the screen current.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { Bill } from '../../../common/growth/payment';
import { showEnd } from '../../../common/growth/showEnd';
import { showHeld } from '../../../common/growth/showHeld';
import { StepRun } from '../../../common/growth/StepRun';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { linkToSources } from '../../../common/source/sources';
import { RED_COLOR1 } from '../../../common/uiColors';
import { maxProgress } from '../../../common/uiStars';
import * as Net from '../../../ids/netMessages';
import type { Button, CheckBox, Image, Label, ProgressBar } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';

const COIN_COLOUR = 0x6a3705;

/** What the next step of the chosen thing takes. */
export interface LevelStep {
  lv: number;
  exp: number;
  /** The exp that fills the level. */
  fullExp: number;
  isTop: boolean;
  /**
   * Used for the dots on the buttons; whether a step may begin is decided by mayStep.
   */
  isReady: boolean;
  itemId: number;
  need: number;
  coin: number;
}

/** Fills the levels of what is chosen with items and coin: step by step, or by itself until a level is gained. */
export abstract class LevelStepUI extends PanelUILayer {
  protected override readonly redrawsOn = [
    Net.NetMsg_LINGBAO_onWxlbInfoNty,
    Net.NetMsg_LINGBAO_onBaguaInfoNty,
    Net.NetMsg_LINGBAO_onResonanceInfoNty,
    Net.NetMsg_BAG_onItemChange,
    Net.NetMsg_PLAYER_onCoinChange,
  ];
  /** Hidden at the top, with the icon. */
  declare costCaption?: Label;
  declare upgradeItemImg: Image;
  declare upgradeItemCostLabel: Label;
  declare upgradeCoinCostLabel: Label;
  /** The exp inside the present level. */
  declare expBar: ProgressBar;
  declare autoBuyCheck: CheckBox;
  declare upgradeBtn: Button;
  declare autoUpgradeBtn: Button;
  declare cancelUpgradeBtn: Button;
  declare getMethodLabel: Label;
  protected selectId = 0;

  protected abstract readonly stepMsg: typeof Net.NetMsg_LINGBAO_WxlbUpgrade | typeof Net.NetMsg_LINGBAO_BaguaUpgrade;
  protected abstract get step(): LevelStep;
  /** Whether all but the items is there; else the player is told what is missing. */
  protected abstract mayStep(): boolean;

  /**
   * These fields are set before those of a subclass, so stepMsg has no value yet at this point.
   * The callbacks are arrow functions and read it when they are called.
   */
  protected readonly steps = new StepRun({
    panel: this,
    bill: () => this.bill(),
    send: (costType, replied) => this.send(costType, replied),
    changed: () => this.refreshUpgradeBtns(),
    useGold: true,
  });

  protected override initCommon(): void {
    // Calling up through the instance lets a subclass put something before the step, such as
    // ending a run.
    this.bindTap(this.upgradeBtn, () => this.up());
    this.bindTap(this.autoUpgradeBtn, () => this.steps.auto.start());
    this.bindTap(this.cancelUpgradeBtn, () => this.cancelAuto());
    this.steps.payment.bindAutoBuy(this.autoBuyCheck);
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.addDotImg(button);
    // Passed as a function, because the item can change with the choice.
    linkToSources(this.getMethodLabel, () => this.step.itemId);
  }
  protected up(): void {
    this.steps.up();
  }
  protected cancelAuto(): void {
    this.steps.auto.stop();
  }

  protected refreshCostInfo(): void {
    const { exp, fullExp, isTop, itemId, need, coin } = this.step;
    this.expBar.maximum = fullExp;
    this.expBar.value = exp;
    maxProgress(this.expBar, isTop);
    this.upgradeItemImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.upgradeItemCostLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    // Has to come after showHeld, which fills the same label with the count.
    if (isTop) this.upgradeItemCostLabel.text = SN.GS('aux_maxlv_tip');
    showEnd(isTop, [this.costCaption, this.upgradeItemImg, this.autoBuyCheck], [this.upgradeBtn, this.autoUpgradeBtn]);
    this.upgradeCoinCostLabel.text = isTop ? '' : String(coin);
    // Having exactly the price is enough: 500 coin for a price of 500 keeps the normal colour.
    this.upgradeCoinCostLabel.textColor = RoleMgr.ins().getCoin() >= coin ? COIN_COLOUR : RED_COLOR1;
    this.refreshUpgradeBtns();
  }
  private refreshUpgradeBtns(): void {
    const { running } = this.steps;
    show(!running, this.autoUpgradeBtn);
    show(running, this.cancelUpgradeBtn);
    // Both dots go out during a run, even if the next step could be paid.
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.switchDotImg(button, !running && this.step.isReady);
  }

  private bill(): Bill | undefined {
    // The call can show a tip or open a panel, so asking for a bill does that too.
    if (!this.mayStep()) return undefined;
    const { itemId, need } = this.step;
    return { itemId, need, buy: 'gold' };
  }
  /** A run ends with the level. */
  private send(costType: number, replied: (goOn: boolean) => void): void {
    // The level is kept before the request, as step gives the new one after the answer.
    const { lv: before } = this.step;
    const answered = ({ lv }: { lv: number }): void => {
      this.refresh();
      // A run that began its step at level 4 goes on while the answer says 4, and ends when it
      // says 5 or the top is reached.
      replied(lv === before && !this.step.isTop);
    };
    this.requestMsg(this.stepMsg, { id: this.selectId, costType }, answered, () => replied(false));
  }
}
