/*
 * Shared behaviour of the tabs that raise one worn talisman step by step. It keeps the selected
 * kind, lists the kinds in a scroller and sends the step request, while a subclass supplies the
 * checks, the drawing of the details and the texts. Manual taps and the automatic run both go
 * through `up`, which asks `mayStep` first and waits for the reply. A good reply runs the hook
 * `stepped`, then a full refresh, then tells the automatic run the outcome.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { AutoUpgrade } from '../../../common/growth/AutoUpgrade';
import { show } from '../../../common/item/cellParts';
import type { FcComp } from '../../../common/uiFormat';
import { AUTO_UPGRADE_INTERVAL } from '../../../common/uiValues';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Scroller } from '../../../platform/ui/controls';
import { HorizontalLayout } from '../../../platform/ui/layouts';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';
import { XiuchanMgr } from '../xiuchan/XiuchanMgr';
import { type FuzhouTypeEntry, XiuchanFuzhouItem05_IR } from './XiuchanFuzhouItem05_IR';

/**
 * Stands for no selection. `up` tests for it before it asks the subclass or sends a request.
 */
const NONE = -1;

/** Raises something of one worn talisman, by hand or by itself. */
export abstract class FuzhouStepTab extends PanelUILayer {
  protected override readonly redrawsOn = [Net.NetMsg_XIUCHAN_onXiuchanFuzhouInfoNty, Net.NetMsg_BAG_onItemChange, 'XiuchanLingnengNty'];
  declare fuzhouScroller: Scroller;
  declare upgradeBtn: Button;
  declare autoUpgradeBtn: Button;
  declare cancelUpgradeBtn: Button;
  declare fcComp: FcComp;
  protected abstract readonly tabType: number;
  /** What `XiuchanFuzhouReq` calls the step. */
  protected abstract readonly step: number;
  /** The key of what is told where nothing is worn. */
  protected abstract readonly emptyTip: string;
  /** The kind whose worn talisman is raised; negative while the role wears none. */
  protected fuzhouTypeSel = NONE;
  private readonly types = new ArrayCollection<FuzhouTypeEntry>();
  /**
   * The first step of a run may explain a refusal; the later ones are passed as quiet.
   */
  protected readonly auto = new AutoUpgrade({ step: (first) => this.up(!first), panel: this, changed: () => this.refreshUpBtns() });

  /** Whether the step is possible and paid for. */
  protected abstract canStep(type: number): boolean;
  /** Whether the step can be made; unless `quiet` the player is told why not. */
  protected abstract mayStep(type: number, quiet: boolean): boolean;
  protected abstract refreshSelected(type: number): void;
  /**
   * Runs after a successful reply and before the redraw, so a subclass can set flags that
   * `refreshSelected` reads.
   */
  protected stepped(): void {}
  /**
   * Runs only when the player picks another worn kind, while `fuzhouTypeSel` still holds the old
   * one.
   */
  protected typeChanged(): void {}

  protected override initCommon(): void {
    this.bindList(this.fuzhouScroller, {
      dp: this.types,
      ir: XiuchanFuzhouItem05_IR,
      irsn: 'xiuchan_fuzhou_item05',
      layout: new HorizontalLayout({ gap: 6 }),
      picked: (_entry, index) => this.selectType(index),
    });
    this.bindTap(this.upgradeBtn, () => this.up());
    this.bindTap(this.autoUpgradeBtn, () => this.auto.start());
    this.bindTap(this.cancelUpgradeBtn, () => this.auto.stop());
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.addDotImg(button);
  }

  protected override refresh(): void {
    const ids = XiuchanCfg.ins().getFuzhouIds();
    const isWorn = (type: number): boolean => XiuchanMgr.ins().hasEquipFuzhouByType(type);
    // The selection stays as long as that kind is worn. Otherwise the first worn kind in the order
    // of the configuration takes over: with ids 1, 2, 3 and only 2 and 3 worn, a selection of 1
    // becomes 2.
    if (!isWorn(this.fuzhouTypeSel)) this.fuzhouTypeSel = ids.find(isWorn) ?? NONE;
    // Must follow the choice above, because each entry stores whether it is the selected one.
    this.types.source = ids.map((id) => this.entry(id));
    this.refreshSelected(this.fuzhouTypeSel);
    this.refreshUpBtns();
  }
  private entry(id: number): FuzhouTypeEntry {
    return XiuchanFuzhouItem05_IR.toScrollerItemData(id, id === this.fuzhouTypeSel, this.tabType);
  }
  private selectType(index: number): void {
    const type = XiuchanCfg.ins().getFuzhouIds()[index];
    if (type === this.fuzhouTypeSel) return;
    if (!XiuchanMgr.ins().hasEquipFuzhouByType(type)) return SN.AMTK(this.emptyTip);
    this.typeChanged();
    this.fuzhouTypeSel = type;
    // An automatic run belongs to the kind it was started for; without this it would go on with
    // the newly picked one.
    this.auto.stop();
    this.refresh();
  }
  protected override onDotsChanged(): void {
    // Badges don't alter the selection or the details, so redrawing the cells is enough.
    this.types.refresh();
  }
  protected refreshUpBtns(): void {
    const { running } = this.auto;
    show(!running, this.autoUpgradeBtn);
    show(running, this.cancelUpgradeBtn);
    // The dots go out during an automatic run, even when a further step could be paid for.
    const lit = !running && this.canStep(this.fuzhouTypeSel);
    for (const button of [this.upgradeBtn, this.autoUpgradeBtn]) this.switchDotImg(button, lit);
  }

  /** Makes one step; false when nothing was sent. */
  private up(quiet = false): boolean {
    if (this.auto.makesWait) return false;
    const id = this.fuzhouTypeSel;
    // The empty case is told here and returns before `mayStep`, which therefore gets a real
    // selection.
    if (id === NONE) SN.AMTK(this.emptyTip);
    if (id === NONE || !this.mayStep(id, quiet)) return false;
    // Taken before the request goes out, so that both the good and the bad answer have something
    // to report to.
    const replied = this.auto.awaitReply();
    const stepped = (): void => {
      this.stepped();
      this.refresh();
      replied(true);
    };
    this.requestMsg(Net.NetMsg_XIUCHAN_Fuzhou, { id, type: this.step }, stepped, () => replied(false));
    this.auto.tick = AUTO_UPGRADE_INTERVAL;
    return true;
  }
}
