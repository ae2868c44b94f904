import { SkinCell } from './SkinCell';

export interface SkinItemData {
  firstType: number;
  id: number;
  sel: boolean;
}
/** One of the role's own skins. */
export class SkinItem_IR2 extends SkinCell<SkinItemData> {
  protected override get firstType(): number {
    return this.data.firstType;
  }
}
