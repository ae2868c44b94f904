import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { Cost_ItemOnly } from '../../ids/costs';
import type { Button, CheckBox, Group, Image, Label } from '../../platform/ui/controls';
import { BagCfg } from '../item/BagCfg';
import { BagMgr } from '../item/BagMgr';
import { show } from '../item/cellParts';
import { canRaise, isBelowTop, type Line } from './Line';
import type { Bill } from './payment';
import { showEnd } from './showEnd';
import { showHeld } from './showHeld';
import { StepRun } from './StepRun';

/** A panel that raises one line with one item, by hand or by itself. */
export abstract class StepPanel<Data = void> extends PanelUILayer<Data> {
  declare upgradeBtn: Button;
  declare autoUpgradeBtn: Button;
  declare cancelUpgradeBtn: Button;
  declare autoBuyCheck: CheckBox;
  /** The price with its caption, and the box that buys what is missing. */
  declare costGrp?: Group;
  #steps?: StepRun;
  protected abstract readonly line: Line;
  /** How missing items are bought; with gold at first, unless bound gold will do. */
  protected readonly buying: Pick<Bill, 'buy' | 'backToBound'> = { backToBound: 'boundShopItem' };
  /** Otherwise missing items cost bound gold until the player has agreed to gold. */
  protected readonly goldFirst: boolean = true;

  /** Which of the line is raised. */
  protected abstract get lineId(): number;
  protected abstract get costParts(): { label: Label; img: Image };
  protected abstract send(buysMissing: boolean, replied: (reply: { status?: unknown }) => void, refused: () => void): void;

  protected get steps(): StepRun {
    this.#steps ??= new StepRun({
      panel: this,
      useGold: this.goldFirst,
      bill: () => this.#bill(),
      send: (kind, replied) =>
        this.send(
          kind !== Cost_ItemOnly,
          ({ status }) => replied(!!status),
          () => replied(false),
        ),
      changed: () => this.refreshUpBtns(),
    });
    return this.#steps;
  }

  protected override initCommon(): void {
    this.steps.bind({ up: this.upgradeBtn, auto: this.autoUpgradeBtn, cancel: this.cancelUpgradeBtn, autoBuy: this.autoBuyCheck });
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.addDotImg(button);
  }

  /** What the bag holds of the next step's price, if there is such a step, and the buttons. */
  protected refreshCost(): void {
    const [[itemId, need]] = this.line.price(this.lineId);
    const { label, img } = this.costParts;
    img.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(label, BagMgr.ins().getItemCountByItemId(itemId), need);
    showEnd(!need || !isBelowTop(this.line, this.lineId), [label, img, this.costGrp], [this.upgradeBtn, this.autoUpgradeBtn]);
    this.refreshUpBtns();
  }
  protected refreshUpBtns(): void {
    const { running } = this.steps;
    show(!running, this.autoUpgradeBtn);
    show(running, this.cancelUpgradeBtn);
    const lit = !running && canRaise(this.line, this.lineId);
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.switchDotImg(button, lit);
  }

  /** Whether it can be raised at all; tells the player why not. */
  protected mayRaise(): boolean {
    return true;
  }
  #bill(): Bill | undefined {
    if (!this.mayRaise()) return undefined;
    const [[itemId, need]] = this.line.price(this.lineId);
    const isTop = !isBelowTop(this.line, this.lineId);
    if (isTop) SN.AMTK('aux_maxlv_tip');
    return need && !isTop ? this.billFor({ itemId, need, ...this.buying }) : undefined;
  }
  /** For a line whose steps are paid in another way. */
  protected billFor(bill: Bill): Bill {
    return bill;
  }
}
