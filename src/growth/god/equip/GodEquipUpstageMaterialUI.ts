/*
 * Lets the player choose a spare piece and hands its id to the callback of the opener. `things`
 * wraps each spare with a `pick` of its own, the row calls that on a tap, and the private `pick`
 * reports the id and closes the panel. No request is sent from here; what follows is up to
 * `picked`.
 */
import { ChooserUI } from '../../../common/growth/ChooserUI';
import * as UIUtil from '../../../common/UIUtil';
import type { Label } from '../../../platform/ui/controls';
import type { Equipment } from '../../../role/equip/EquipmentBag';
import { GodEquipMaterialItem_IR, type Material } from './GodEquipMaterialItem_IR';
import { GodEquipMgr } from './GodEquipMgr';
import { pieceName, stageText } from './godEquipTexts';
import { GodEquipUtil } from './GodEquipUtil';
import type { GodSlotCell } from './GodSlotCell';

/** Which spare piece is used up to raise the stage of a part. */
export class GodEquipUpstageMaterialUI extends ChooserUI<Material, { partType: number; picked: (equipId: number) => void }> {
  readonly pskinName = 'godEquipUpstageMaterialUISkin';
  /** The part that the material is for. */
  declare nowEquipComp: GodSlotCell;
  declare nameLabel: Label;
  declare stageLabel: Label;
  protected readonly cell = { ir: GodEquipMaterialItem_IR, irsn: 'godequip_materialitem', columns: 4 };

  protected things(): Material[] {
    // Each closure keeps its own piece, so the row can call `pick` without arguments.
    return GodEquipUtil.getSpares().map((piece) => ({ piece, pick: () => this.pick(piece) }));
  }
  protected refreshWorn(): void {
    const mgr = GodEquipMgr.ins();
    const part = this.data.partType;
    // These are the values of the part that is to be raised, while the rows show spares at their
    // first level.
    this.nowEquipComp.showPiece(part, mgr.getLv(part), mgr.getAwakeLv(part));
    this.nameLabel.text = pieceName(part, mgr.getLv(part));
    this.nameLabel.textColor = UIUtil.getQualityColorDCBG(UIUtil.GODEQUIP_QUALITY);
    this.stageLabel.text = stageText(mgr.getStage(part));
  }
  private pick({ id }: Equipment): void {
    // The callback runs while the panel is still open, and closing comes last.
    this.data.picked(id);
    this.close();
  }
}
