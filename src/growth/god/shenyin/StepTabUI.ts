/*
 * Carries the common part of a page that raises something of one chosen seal. A strip holds the
 * choice, and a step runner asks this class for the bill, lets it send each step and tells it when
 * the buttons have to change. Subclasses supply the seals, the price, the obstacle, the request
 * and the drawing of the seal itself. The chosen seal is kept nowhere but in the strip, so
 * initCommon has to build the strip before type is read or refresh runs.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { type Bill, missingOf } from '../../../common/growth/payment';
import { showEnd } from '../../../common/growth/showEnd';
import { StepRun } from '../../../common/growth/StepRun';
import { show } from '../../../common/item/cellParts';
import { IconStrip } from '../../../common/lists/IconStrip';
import { BROWN_COLOR1 } from '../../../common/uiColors';
import { loadCommonItemTip } from '../../../common/item/uiItemTip';
import { AUTO_UPGRADE_INTERVAL } from '../../../common/uiValues';
import { Cost_AutoBuyGold } from '../../../ids/costs';
import * as Net from '../../../ids/netMessages';
import { Sound_BtnTap } from '../../../ids/sounds';
import type { Button, CheckBox, Group, Image, Label, Scroller } from '../../../platform/ui/controls';
import type { Cost } from './levelRows';
import { baseOf, showCost } from './looks';
import type { SealEntry, SealRow } from './sealRow';

/** Raises what belongs to a seal, step by step or by itself; the player chooses the seal from a strip. */
export abstract class StepTabUI extends PanelUILayer {
  protected override readonly redrawsOn = [
    Net.NetMsg_ZHENFA_onZhenfaInfoNty,
    Net.NetMsg_ZHENFA_onZhenqiInfoNty,
    Net.NetMsg_ZHENFA_onZhenlingInfoNty,
    Net.NetMsg_BAG_onItemChange,
    Net.NetMsg_PLAYER_onCoinChange,
  ];
  declare shenyinScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare baseImg: Image;
  /** The price with its caption, and the box that buys what is missing. */
  declare costGrp?: Group;
  declare upCostImg: Image;
  declare upCostLabel: Label;
  declare upgradeAutoBuyBtn: CheckBox;
  declare upgradeBtn: Button;
  declare autoUpgradeBtn: Button;
  declare cancelUpgradeBtn: Button;
  protected strip!: IconStrip<SealEntry>;
  /**
   * The callbacks read the price and the seal when they are called, but interval is read once,
   * during construction. An override of interval therefore can't rely on fields that a subclass
   * sets.
   */
  protected readonly steps = new StepRun({
    panel: this,
    bill: () => this.bill(),
    // The request asks for buying only if that way of paying is chosen and the bag really lacks
    // something; with enough items in the bag the flag stays false although the box is ticked.
    send: (kind, replied) => this.send(kind === Cost_AutoBuyGold && !!this.cost && missingOf(billOf(this.cost)) > 0, replied),
    changed: () => this.refreshButtons(),
    useGold: true,
    interval: this.interval,
  });

  protected abstract readonly row: SealRow;
  protected abstract get ids(): number[];
  /** Whether the seal can be raised, which lights the badge on its icon. */
  protected abstract canRaise(type: number): boolean;
  /** Whether the buttons for a step have theirs. */
  protected abstract get canUpgrade(): boolean;
  /** What the next step takes. */
  protected abstract get cost(): Cost | undefined;
  /** The key of the text that tells why there is no step, whatever the bag holds. */
  protected abstract get obstacle(): string | undefined;
  /** Seconds between two steps of a run. */
  protected get interval(): number {
    return AUTO_UPGRADE_INTERVAL;
  }
  protected abstract send(isAuto: boolean, replied: (goOn: boolean) => void): void;
  protected abstract refreshSeal(): void;

  protected override initCommon(): void {
    this.strip = new IconStrip<SealEntry>(this, {
      scroller: this.shenyinScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ...this.row,
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.select(id),
      lit: (id) => this.canRaise(id),
    });
    // Without any seal the choice becomes 0, so the methods of a subclass may be asked about type
    // 0.
    this.strip.selected = this.ids[0] ?? 0;
    this.steps.bind({ up: this.upgradeBtn, auto: this.autoUpgradeBtn, cancel: this.cancelUpgradeBtn });
    // The price is looked up at the tap, because it changes with the seal and its progress;
    // without a price the tap does nothing.
    this.bindTap(this.upCostImg, () => this.cost && loadCommonItemTip(this.cost[0]));
    this.steps.payment.bindAutoBuy(this.upgradeAutoBuyBtn, Sound_BtnTap);
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.addDotImg(button);
  }
  private select(type: number): void {
    // The run stops before the choice changes, or its next step could go to the newly chosen seal.
    this.steps.auto.stop();
    this.strip.selected = type;
    this.refresh();
  }
  protected get type(): number {
    return this.strip.selected;
  }

  protected override refresh(): void {
    this.strip.show(this.ids);
    this.baseImg.source = baseOf(this.type);
    showCost(this.upCostImg, this.upCostLabel, this.cost, BROWN_COLOR1);
    // No cost means that there is no further step, which is why the price and both step buttons
    // are handed over together.
    showEnd(!this.cost, [this.costGrp], [this.upgradeBtn, this.autoUpgradeBtn]);
    this.refreshSeal();
    this.refreshButtons();
  }
  /**
   * Kept apart from refresh so that the step runner can call it alone. The automatic and the
   * cancel button take turns, and a run puts out both dots even if another step is possible.
   */
  protected refreshButtons(): void {
    const { running } = this.steps;
    show(!running, this.autoUpgradeBtn);
    show(running, this.cancelUpgradeBtn);
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.switchDotImg(button, !running && this.canUpgrade);
  }

  /**
   * An obstacle goes before the price: its text is shown even if a cost exists. With neither an
   * obstacle nor a cost the tip says that the highest level is reached. Undefined tells the runner
   * that there is nothing to pay for.
   */
  private bill(): Bill | undefined {
    const { cost, obstacle } = this;
    if (cost && !obstacle) return billOf(cost);
    SN.AMTK(obstacle ?? 'aux_maxlv_tip');
    return undefined;
  }
}
/**
 * Standing below the class is fine, since it is called from methods and callbacks only, after the
 * module has loaded.
 */
const billOf = ([itemId, need]: Cost): Bill => ({ itemId, need, buy: 'gold' });
