/*
 * Spends energies to make talismans, lists the new ones and opens the choice of a talisman for
 * each slot. A tap on the make button checks the price for the present fuzhou level, raises the
 * shared flag `FUZHOU_MAKING` and sends the request. While the flag is up, `XiuchanFuzhouBagMgr`
 * notes the talismans that enter the bag, and `refresh` copies that list into the scroller.
 * `underWay` counts open requests, so the flag falls only with the last answer.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { openPanel } from '../../../common/openPanel';
import * as Net from '../../../ids/netMessages';
import { Panel_XiuchanFuzhouSelUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Image, type Label, type Parts, type ProgressBar, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { shortEnergy, showEnergyCost } from '../xiuchan/costCells';
import { Fuzhou_Make } from '../xiuchan/lists';
import { XiuchanCfg } from '../xiuchan/XiuchanCfg';
import { XiuchanMgr } from '../xiuchan/XiuchanMgr';
import type { FuzhouSlotCell } from './FuzhouSlotCell';
import { XiuchanFuzhouBagMgr } from './XiuchanFuzhouBagMgr';
import { XiuchanFuzhouItem04_IR } from './XiuchanFuzhouItem04_IR';

const COLUMNS = { requestedColumnCount: 5, horizontalGap: 8, verticalGap: 8 };

/** Makes talismans out of energies, and puts them on. */
export class SubXcjnJuningUI extends PanelUILayer {
  readonly pskinName = 'subXcjnJuningUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_XIUCHAN_onXiuchanFuzhouInfoNty,
    Net.NetMsg_XIUCHAN_onXiuchanFuzhouBagNty,
    Net.NetMsg_BAG_onItemChange,
  ];
  declare slotCompList: Parts<FuzhouSlotCell, 6>;
  declare lvLabel: Label;
  declare expBar: ProgressBar;
  declare itemScroller: Scroller;
  declare noneLabel: Label;
  declare costImgList: Parts<Image, 2>;
  declare costLabelList: Parts<Label, 2>;
  declare makeBtn: Button;
  private readonly made = new ArrayCollection<{ item: BagItem }>();
  /** Talismans that have been asked for. */
  private underWay = 0;
  private readonly types = XiuchanCfg.ins().getFuzhouIds();

  protected override initCommon(): void {
    // What an earlier visit made is forgotten before the list is first drawn.
    XiuchanFuzhouBagMgr.ins().clearMakFuzhouItems();
    this.bindList(this.itemScroller, {
      dp: this.made,
      ir: XiuchanFuzhouItem04_IR,
      irsn: 'xiuchan_fuzhou_item04',
      layout: new TileLayout(COLUMNS),
    });
    this.slotCompList.forEach((cell, i) => this.bindTap(cell, () => this.openSlot(this.types[i])));
    this.bindTap(this.makeBtn, () => this.make());
    // Without this the flag would stay up after closing, and talismans gained elsewhere would be
    // listed as made.
    this.onClose(() => (XiuchanFuzhouBagMgr.FUZHOU_MAKING = false));
  }
  protected override regNetMsgHdlrs(): void {
    // Energies affect nothing here but the price, so the slots and the list are left alone.
    this.addNetMsgHdlr('XiuchanLingnengNty', () => this.refreshCost());
  }
  protected override refresh(): void {
    const lv = XiuchanMgr.ins().getFuzhouLv();
    const need = XiuchanCfg.ins().getFuzhouLvExp(lv);
    this.lvLabel.text = String(lv);
    const exp = XiuchanMgr.ins().getFuzhouExp();
    // No needed experience means the top level: the bar is then drawn full as 1 of 1. With 30 of
    // 120 it stands at a quarter and reads 30/120.
    this.expBar.maximum = need || 1;
    this.expBar.value = need ? exp : 1;
    // The function holds on to the `exp` and `need` of this refresh, so it is replaced each time.
    this.expBar.labelFunction = () => (need ? `${exp}/${need}` : SN.GS('aux_maxlv_tip'));
    this.made.source = XiuchanFuzhouBagMgr.ins()
      .getMakeFuzhouItems()
      .map((item) => ({ item }));
    show(!this.made.length, this.noneLabel);
    this.refreshSlots();
    this.refreshCost();
  }
  protected override onDotsChanged(): void {
    this.refreshSlots();
  }
  private refreshSlots(): void {
    this.slotCompList.forEach((cell, i) => {
      // Slots beyond the configured kinds are hidden and skipped, as they have no type to show.
      show(i < this.types.length, cell);
      if (i < this.types.length) cell.showType(this.types[i], true);
    });
  }
  private get cost(): ReturnType<XiuchanCfg['getFuzhouMakeCost']> {
    // Worked out on each use, because the price depends on the fuzhou level, which may rise while
    // the panel is open.
    return XiuchanCfg.ins().getFuzhouMakeCost(XiuchanMgr.ins().getFuzhouLv());
  }
  private refreshCost(): void {
    showEnergyCost(this.costImgList, this.costLabelList, this.cost);
  }

  private openSlot(type: number): void {
    const openLv = XiuchanCfg.ins().getFuzhouOpenLv(type);
    // The opening level itself is enough: a kind that opens at 5 is refused at level 4 and opens
    // at 5.
    if (openLv > XiuchanMgr.ins().getFuzhouLv()) SN.AMT(SN.GS('xiuchan_fuzhou_open_cond').replace('LV', String(openLv)));
    else openPanel(Panel_XiuchanFuzhouSelUI, { selIndex: type });
  }
  /** Makes talismans. Those that reach the bag before the answer are listed as made. */
  private make(): void {
    const { cost } = this;
    // Without a configured price nothing is sent and nothing is told.
    if (!cost?.length) return;
    // Gives the energy that is lacking, whose name goes into the message, or a falsy value when
    // the price can be paid.
    const short = shortEnergy(cost);
    if (short) return SN.AMT(XiuchanCfg.ins().getLingnengName(short) + SN.GS('aux_item_count_not_enough'));
    this.underWay++;
    // Has to be up before the request leaves, since the talisman may enter the bag ahead of the
    // answer.
    XiuchanFuzhouBagMgr.FUZHOU_MAKING = true;
    const over = (): void => {
      // Counts down first, then compares. After two quick taps `underWay` is 2: the first answer
      // leaves 1 and the flag stays up, the second leaves 0 and lowers it.
      XiuchanFuzhouBagMgr.FUZHOU_MAKING = --this.underWay > 0;
      this.refresh();
    };
    // Success and failure share one handler; a failed request that wasn't counted down would keep
    // the flag up.
    this.requestMsg(Net.NetMsg_XIUCHAN_Fuzhou, { id: 0, type: Fuzhou_Make }, over, over);
  }
}
