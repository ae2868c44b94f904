/*
 * Lists the pieces that may be smelted and lets the player tick some of them. The ticks live in
 * EquipMgr, not here: the cells change them there, and their local message makes the panel redraw
 * its counter. The selection is reset on opening and on leaving; confirm() hands the ids on
 * through a local message before that.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { LocalMsg_EQUIP_RonglianSelConfirm, LocalMsg_EQUIP_SELEQUIPCHANGE } from '../../ids/localMessages';
import { ArrayCollection, type Button, type Label, type List } from '../../platform/ui/controls';
import { TileLayout } from '../../platform/ui/layouts';
import type { Equipment } from './EquipmentBag';
import { EquipMgr } from './EquipMgr';
import { EquipRonglianItem02_IR } from './EquipRonglianItem02_IR';

const THREE_COLUMNS = { requestedColumnCount: 3, horizontalGap: 12, verticalGap: 12 };

/** The player picks what goes into the furnace. */
export class EquipRonglianSelUI extends PanelUILayer {
  readonly pskinName = 'equipRonglianSelUISkin';
  protected override readonly redrawsOnLocal = [LocalMsg_EQUIP_SELEQUIPCHANGE];
  /** Pieces that can be picked, and that the list offers at most. */
  static readonly RONGLIAN_CNT = 9;
  static readonly RONGLIAN_MAX_CNT = 10000;
  declare bgComp?: BgComp;
  declare equipList: List<Equipment>;
  declare countLabel: Label;
  declare confirmBtn: Button;

  protected override initCommon(): void {
    // Must come before the list is bound, since its cells read their ticks from this selection.
    EquipMgr.ins().resetRonglianSelIds();
    this.bindFrame(this.bgComp, () => this.leave());
    this.bindTap(this.confirmBtn, () => this.confirm());
    const dp = new ArrayCollection(EquipMgr.ins().getRonglianList(EquipRonglianSelUI.RONGLIAN_MAX_CNT, false));
    const layout = new TileLayout(THREE_COLUMNS);
    this.bindList(this.equipList, { dp, ir: EquipRonglianItem02_IR, irsn: 'equip_ronglianitem02', layout });
  }
  protected override refresh(): void {
    this.countLabel.text = `${EquipMgr.ins().getSelCount()}/${EquipRonglianSelUI.RONGLIAN_CNT}`;
  }

  private confirm(): void {
    // Sent before leave(), which resets the selection that the ids are taken from.
    SN.DLM(LocalMsg_EQUIP_RonglianSelConfirm, { ids: EquipMgr.ins().getRonglianSelIds() });
    this.leave();
  }
  /**
   * Also the way out through the frame, without confirming: the picks are dropped and no ids are
   * sent.
   */
  private leave(): void {
    EquipMgr.ins().resetRonglianSelIds();
    this.close();
  }
}
