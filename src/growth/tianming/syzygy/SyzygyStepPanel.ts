/*
 * Lets the player pick a beast on a strip and pay for steps of one line, singly or in an automatic
 * run. A subclass supplies the row, the badge kind, the line and the request; the selected id then
 * decides the price, the badges and the bill. `StepRun` asks `bill` what a step costs, `#send`
 * passes the request on, and the answer comes back through `replied`. Server pushes end in
 * `changed`, which redraws the strip and calls `refresh`. The strip has to exist before a step is
 * priced, because `bill` reads the selection from it.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { DotUtil } from '../../../app/dot/DotUtil';
import type { IconItem_IR } from '../../../common/growth/IconItem_IR';
import { isBelowTop, type Line } from '../../../common/growth/Line';
import type { Bill } from '../../../common/growth/payment';
import { showHeld } from '../../../common/growth/showHeld';
import { StepRun } from '../../../common/growth/StepRun';
import { BagCfg } from '../../../common/item/BagCfg';
import { BagMgr } from '../../../common/item/BagMgr';
import { show } from '../../../common/item/cellParts';
import { IconStrip } from '../../../common/lists/IconStrip';
import { Cost_AutoBuyGold } from '../../../ids/costs';
import * as Net from '../../../ids/netMessages';
import type { Button, CheckBox, Group, Image, Label, Scroller } from '../../../platform/ui/controls';
import type { FcCell } from '../../../role/FcCell';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { BeastItem } from './beastItems';

/** Chooses a beast and raises something of its, by hand or by itself. */
export abstract class SyzygyStepPanel extends PanelUILayer {
  declare mScroller: Scroller;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare fcComp: FcCell;
  declare costGrp: Group;
  declare costImg: Image;
  declare costLabel: Label;
  declare upBtn: Button;
  declare autoUpBtn: Button;
  declare cancelUpgradeBtn: Button;
  /** Buys what is missing. */
  declare autoBuyBox: CheckBox;
  declare maxLvTipLabel: Label;
  protected strip!: IconStrip<BeastItem>;
  /**
   * Filled by the first read of `steps` and kept, so that binding, stopping and the `running`
   * check meet the same run.
   */
  #steps?: StepRun;

  protected abstract readonly row: new () => IconItem_IR<BeastItem>;
  protected abstract readonly dotKind: number;
  protected abstract readonly line: Line;
  /** What its badge asks. */
  protected abstract mayRaise(id: number): boolean;
  protected abstract get upgradeItemId(): number;
  protected abstract beasts(): readonly number[];
  protected abstract send(costType: number, done: () => void, refused: () => void): void;

  protected get mIdSel(): number {
    return this.strip.selected;
  }
  /** Gold is asked for at once where the item is not sold for bound gold. */
  protected get steps(): StepRun {
    this.#steps ??= new StepRun({
      panel: this,
      useGold: ShopUtil.checkItemShopType(this.upgradeItemId) === Cost_AutoBuyGold,
      bill: () => this.bill(),
      send: (costType, replied) => this.#send(costType, replied),
      changed: () => this.refreshUpBtns(),
    });
    return this.#steps;
  }
  #send(costType: number, replied: (goOn: boolean) => void): void {
    // The run hears the answer before the redraw, so `refreshUpBtns` reads a `running` that
    // already takes it into account.
    const done = (): void => {
      replied(true);
      this.changed();
    };
    this.send(costType, done, () => replied(false));
  }

  protected override initCommon(): void {
    this.strip = new IconStrip(this, {
      scroller: this.mScroller,
      preBtn: this.preBtn,
      nextBtn: this.nextBtn,
      ir: this.row,
      irsn: 'syzygyHead_Item01',
      item: (id, sel) => ({ id, sel }),
      picked: (id) => this.select(id),
      lit: (id) => DotUtil.isHetiDotActive(id, this.dotKind),
    });
    this.strip.show(this.beasts(), this.beasts()[0]);
    this.steps.bind({ up: this.upBtn, auto: this.autoUpBtn, cancel: this.cancelUpgradeBtn, autoBuy: this.autoBuyBox });
    for (const button of [this.upBtn, this.autoUpBtn]) this.addDotImg(button);
  }
  protected override regNetMsgHdlrs(): void {
    // Bag changes are among them because the cost label shows how many of the item are held.
    const pushes = [Net.NetMsg_SYZYGY_onHetiNty, Net.NetMsg_SYZYGY_onHufuNty, Net.NetMsg_SYZYGY_onFaobaoNty, Net.NetMsg_BAG_onItemChange];
    for (const id of pushes) this.addNetMsgHdlr(id, () => this.changed());
  }
  protected override onDotsChanged(): void {
    this.strip.show(this.beasts());
  }
  /** A run raises what it was begun for. */
  private select(id: number): void {
    if (id === this.mIdSel) return;
    // Stopped before the selection moves: `bill` reads `mIdSel` at each call, so a run begun for
    // beast 1 would otherwise go on at the price of beast 2.
    this.steps.auto.stop();
    this.strip.selected = id;
    this.refresh();
  }
  private changed(): void {
    // A selection of 0 falls back to the first beast of the list, which is read anew here.
    this.strip.show(this.beasts(), this.mIdSel || this.beasts()[0]);
    this.refresh();
  }

  protected refreshCost(): void {
    // The first pair of the price is the one shown and billed; further pairs would be ignored here
    // and in `bill`.
    const [[itemId, need]] = this.line.price(this.mIdSel);
    this.costImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.costLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    this.refreshUpBtns();
  }
  private refreshUpBtns(): void {
    const { running } = this.steps;
    show(!running, this.autoUpBtn);
    show(running, this.cancelUpgradeBtn);
    // During a run the badges go out on both buttons, whatever `mayRaise` would say.
    const lit = !running && this.mayRaise(this.mIdSel);
    for (const button of [this.upBtn, this.autoUpBtn]) this.switchDotImg(button, lit);
  }
  /** Nothing at the top: a run ends there without a word. */
  protected bill(): Bill | undefined {
    const [[itemId, need]] = this.line.price(this.mIdSel);
    // A need of 0, which a level without a price row gives, yields no bill either.
    return need && isBelowTop(this.line, this.mIdSel) ? { itemId, need, backToBound: 'boundShopItem' } : undefined;
  }
}
