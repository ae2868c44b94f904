import { SkinCell } from '../../role/skin/SkinCell';

export interface AuxSkinItem {
  id: number;
  auxType: number;
  sel: boolean;
}
/** A skin of a growth line. */
export class SkinItem_IR extends SkinCell<AuxSkinItem> {
  protected override get firstType(): number {
    return this.data.auxType;
  }
}
