import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { Bill } from '../../common/growth/payment';
import { canRaise, type Line } from '../../common/growth/Line';
import { showHeld } from '../../common/growth/showHeld';
import { StepRun } from '../../common/growth/StepRun';
import { BagCfg } from '../../common/item/BagCfg';
import { BagMgr } from '../../common/item/BagMgr';
import { show } from '../../common/item/cellParts';
import { AuxType_devilring80 } from '../../ids/auxTypes';
import type * as Net from '../../ids/netMessages';
import { Ev_Change } from '../../platform/events';
import type { Button, CheckBox, Image, Label } from '../../platform/ui/controls';

type Step = typeof Net.NetMsg_PETDESTINY_TmUpgrade | typeof Net.NetMsg_PETDESTINY_TmHunhuo | typeof Net.NetMsg_PETDESTINY_TmGanged;

/** Raises what is chosen with one item: by hand, or by itself until something is missing. */
export abstract class NodeUpUI extends PanelUILayer {
  declare upgradeCostImg: Image;
  declare upgradeCostLabel: Label;
  declare autoBuyCheck: CheckBox;
  declare upgradeBtn: Button;
  declare autoUpgradeBtn: Button;
  declare cancelUpgradeBtn: Button;

  /** What the button and the badge ask. */
  protected abstract readonly line: Line;
  protected abstract readonly stepMsg: Step;
  /** What the next step raises; 0 or less for nothing. */
  protected abstract get raisedId(): number;
  protected abstract refreshAll(): void;

  protected readonly auxType = AuxType_devilring80;
  protected readonly steps = new StepRun({
    dots: this,
    bill: () => this.bill(),
    send: (costType, replied) => this.send(costType, replied),
    changed: () => this.refreshUpgradeCost(),
    useGold: true,
  });

  protected override initCommon(): void {
    this.bindTap(this.upgradeBtn, () => this.steps.up());
    this.bindTap(this.autoUpgradeBtn, () => this.steps.auto.start());
    this.bindTap(this.cancelUpgradeBtn, () => this.steps.auto.stop());
    this.autoBuyCheck.on(Ev_Change, () => this.steps.payment.setAutoBuy(this.autoBuyCheck.selected));
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.addDotImg(button);
  }
  protected override refresh(): void {
    this.refreshAll();
  }
  override update(dt: number): void {
    super.update(dt);
    this.steps.auto.update(dt);
  }
  override onSubTabOut(): void {
    this.steps.auto.stop();
  }

  protected refreshUpgradeCost(): void {
    const [{ line, steps }, id] = [this, this.raisedId];
    const [[itemId, need]] = line.price(id);
    const ready = !steps.running && id > 0 && canRaise(line, id);
    this.upgradeCostImg.source = BagCfg.ins().getMoneyIconUrl(itemId);
    showHeld(this.upgradeCostLabel, BagMgr.ins().getItemCountByItemId(itemId), need);
    show(!steps.running, this.autoUpgradeBtn);
    show(steps.running, this.cancelUpgradeBtn);
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.switchDotImg(button, ready);
  }

  /** Nothing when there is no next step, and the player has been told why. */
  private bill(): Bill | undefined {
    const [{ line }, id] = [this, this.raisedId];
    if (id <= 0) return undefined;
    const [[itemId, need]] = line.price(id);
    if (line.lv(id) < line.top(id) && need) return { itemId, need, buy: 'gold' };
    SN.AMTK('aux_maxlv_tip');
    return undefined;
  }
  private send(costType: number, replied: (goOn: boolean) => void): void {
    const answered = (reply: { times?: number; status?: unknown }): void => {
      this.refreshAll();
      replied(true);
      this.onStep(reply.times ?? 1);
    };
    this.requestMsg(this.stepMsg, { auxType: this.auxType, costType, idx: this.raisedId }, answered, () => replied(false));
  }
  /** A step has been made; `times` above 1 counted for so many. */
  protected onStep(_times: number): void {}
}
