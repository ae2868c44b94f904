/*
 * Shows the kages as a scrolling list in two columns, together with the king's level and a button
 * to his panel. The kage ids come from the configuration and the level from the manager, which
 * works it out anew on each refresh, so no level is stored here. Info pushes, kage upgrades and
 * changed dots lead to the same full redraw.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { NetMsg_MAGIC_onMagicPowerInfoNty, NetMsg_MAGIC_PowerKageUpgrade } from '../../../ids/netMessages';
import { Panel_GoldEquipMaster } from '../../../ids/panels';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { MagicPowerCfg } from './MagicPowerCfg';
import { MagicPowerKageItem } from './MagicPowerKageItem';
import { MagicPowerMgr } from './MagicPowerMgr';

/** The kages, and the way to what their king gives. */
export class MagicPowerKageUI extends PanelUILayer {
  readonly pskinName = 'magicPowerKageUISkin';
  protected override readonly redrawsOn = [NetMsg_MAGIC_onMagicPowerInfoNty, NetMsg_MAGIC_PowerKageUpgrade];
  declare bgComp?: BgComp;
  declare kageScroller: Scroller;
  declare kingBtn: Button;
  declare kingLvLabel: Label;
  private readonly kages = new ArrayCollection<number>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindPanel(this.kingBtn, Panel_GoldEquipMaster, { master: 'powerKing' });
    const layout = new TileLayout({ requestedColumnCount: 2, horizontalGap: 12, verticalGap: 12 });
    this.bindList(this.kageScroller, { dp: this.kages, ir: MagicPowerKageItem, irsn: 'magic_power_kageitem', layout });
  }
  protected override onDotsChanged(): void {
    this.refresh();
  }
  protected override refresh(): void {
    this.kages.source = MagicPowerCfg.ins().getKageIds();
    // The king's level depends on the sum of the kage levels, and a kage counts with its lowest
    // point: points at 3, 3 and 2 add 2.
    this.kingLvLabel.text = String(MagicPowerMgr.ins().getKingLv());
  }
}
