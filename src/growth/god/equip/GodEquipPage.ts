import { PanelUILayer } from '../../../app/PanelUILayer';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { show } from '../../../common/item/cellParts';
import { openPanel } from '../../../common/openPanel';
import { Panel_GodEquipDetailedTipUI } from '../../../ids/panels';
import { Skip_GodEquipSrc, Skip_GodTreasure } from '../../../ids/skips';
import type { Label, Parts } from '../../../platform/ui/controls';
import { EquipMgr } from '../../../role/equip/EquipMgr';
import { GodEquipDetailedTipUI } from './GodEquipDetailedTipUI';
import { GodEquipMgr } from './GodEquipMgr';
import { GodEquipUtil } from './GodEquipUtil';
import type { GodSlotCell, SlotMarks } from './GodSlotCell';

/** A page of god equipment: the ten parts around one of them. */
export abstract class GodEquipPage<Data = void> extends PanelUILayer<Data> {
  declare equipCompList: Parts<GodSlotCell, 10>;
  declare nowEquipComp: GodSlotCell;
  /** A link to where more pieces come from. */
  declare srcLabel1: Label;
  declare srcLabel2: Label;
  /** The part that is raised; 0 while none can be. */
  selType = GodEquipMgr.ins().get1stValidGodEquipPartType();

  /** The marks on the cell of a part. */
  protected abstract marks(part: number): SlotMarks;

  protected override initCommon(): void {
    this.cells().forEach((cell, i) => this.bindTap(cell, () => this.pick(i + 1), false));
    this.bindLink(this.srcLabel1, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_GodTreasure), false);
    this.bindLink(this.srcLabel2, () => SysFuncSkipUtil.sysFuncSkipToUILayer(Skip_GodEquipSrc), false);
  }
  /** Redraws the page on these messages: they change the parts, the bag, or what both show of each other. */
  protected refreshOn(...ids: number[]): void {
    for (const id of ids) this.addNetMsgHdlr(id, () => this.refresh());
  }
  protected override onDotsChanged(): void {
    this.refreshCells();
  }

  protected cells = (): readonly GodSlotCell[] => this.equipCompList;
  protected pick(part: number): void {
    if (part === this.selType) return;
    this.selType = part;
    this.refresh();
  }
  refreshCells(): void {
    this.cells().forEach((cell, i) => {
      const part = i + 1;
      if (GodEquipUtil.checkHasGodEquip(part)) this.showWorn(cell, part);
      else cell.showEmpty(part);
      cell.showMarks(this.marks(part));
    });
  }
  protected showWorn(cell: GodSlotCell, part: number): void {
    cell.showPiece(part, GodEquipMgr.ins().getLv(part), GodEquipMgr.ins().getAwakeLv(part));
  }
  protected highlight(part: number): void {
    this.cells().forEach((cell, i) => show(i + 1 === part, cell.selImg));
  }
  /** Shows the worn piece of a part as it is at a level. */
  protected openWornTip(part: number, lv: number, awakeLv = GodEquipMgr.ins().getAwakeLv(part)): void {
    const id = EquipMgr.ins().getGodEquipedByType(part)?.id ?? 0;
    openPanel(Panel_GodEquipDetailedTipUI, GodEquipDetailedTipUI.genSelfGodEqiupTipData(part, lv, id, awakeLv));
  }
}
