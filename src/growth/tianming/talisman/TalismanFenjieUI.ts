/*
 * Lists the talismans of the bag in the reverse of the bestFirst order and asks for the ticked
 * ones to be destroyed. The ticks are kept by talisman id in one selection, apart from the rows: a
 * refresh first prunes it against the bag and the locks, then builds new row records from it. A
 * single tick only counts the gain again, while ticking in bulk redraws the list. Sending removes
 * nothing here; the list follows what TalismanMgr holds at the next refresh.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { Selection } from '../../../common/lists/Selection';
import * as Net from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { bestFirst } from './bestFirst';
import { isSpare } from './slots';
import { Kind_Make } from './tabs';
import { TalismanCfg } from './TalismanCfg';
import { type TalismanChoice, TalismanFenjieItem_IR } from './TalismanFenjieItem_IR';
import { TalismanMgr } from './TalismanMgr';

/** Takes spare talismans apart, for what raises the slots. */
export class TalismanFenjieUI extends PanelUILayer {
  readonly pskinName = 'talismanFenjieUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_Talisman_onTalismanInfoNty,
    Net.NetMsg_Talisman_onLockTalisman,
    Net.NetMsg_Talisman_onDestroyTalisman,
  ];
  declare bgComp: BgComp;
  declare itemScroller: Scroller;
  declare noneLabel: Label;
  declare gainLabel: Label;
  declare selAllBtn: Button;
  declare fenjieBtn: Button;
  private readonly spares = new ArrayCollection<TalismanChoice>();
  private readonly chosen = new Selection();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    const layout = new TileLayout({ requestedColumnCount: 5, horizontalGap: 6, verticalGap: 10 });
    this.bindList(this.itemScroller, { dp: this.spares, ir: TalismanFenjieItem_IR, irsn: 'talisman_fenjie_item', layout });
    this.bindTap(this.selAllBtn, () => this.selectAll());
    this.bindTap(this.fenjieBtn, () => this.takeApart());
  }
  protected override refresh(): void {
    const mgr = TalismanMgr.ins();
    const items = bestFirst(mgr.getFabaoBagItems()).reverse();
    // Has to run before the rows and the gain are built from the selection. A ticked talisman that
    // has since left the bag or been locked would otherwise still count and be sent with the rest.
    this.chosen.keep((id) => items.some((item) => item.id === id) && !mgr.isInBlockIds(id));
    const choices = items.map((fabao) => ({ fabao, chosen: this.chosen.has(fabao.id), choose: (on: boolean) => this.choose(fabao.id, on) }));
    // With -1 the row has no slot to fill, so a double tap on the icon puts nothing on and just
    // opens the tip.
    this.spares.source = choices.map((choice) => ({ ...choice, selIndex: -1, talismanType: Kind_Make }));
    show(!items.length, this.noneLabel);
    this.refreshGain();
  }
  private refreshGain(): void {
    // The selection holds ids of single talismans while the config goes by kind, so each id is
    // turned into an item id, then a quality, then a yield. Two ticked ones that yield 10 and 30
    // show 40.
    const quality = (id: number): number => TalismanCfg.ins().getFabaoQuality(TalismanMgr.ins().getItemId(id));
    this.gainLabel.text = String(this.chosen.sum((id) => TalismanCfg.ins().getFenjieCount(quality(id))));
  }
  private choose(id: number, on: boolean): void {
    this.chosen.put(id, on);
    this.refreshGain();
  }
  /** The two best qualities are left to the player. */
  private selectAll(): void {
    // Only adds ticks: what the player ticked by hand stays chosen, even where isSpare says no. A
    // locked talisman that gets in here is dropped again by the refresh below, before the gain is
    // counted.
    for (const item of TalismanMgr.ins().getFabaoBagItems()) if (isSpare(item)) this.chosen.put(item.id, true);
    this.refresh();
  }
  private takeApart(): void {
    if (!this.chosen.size) return SN.AMTK('fabao_fenjie_none');
    this.requestOnce(Net.NetMsg_Talisman_onDestroyTalisman, { ids: this.chosen.ids }, undefined, 'chosen');
  }
}
