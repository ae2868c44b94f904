import { DotUtil } from '../../../app/dot/DotUtil';
import { IconItem_IR, type IconLook } from '../../../common/growth/IconItem_IR';
import { armourLook } from './armourLook';

export interface ArmourItem {
  /** The part. */
  id: number;
  sel: boolean;
  auxType: number;
  typeId: number;
}
/** A part of armour on the tab of the gems. */
export class ArmourItem_IR extends IconItem_IR<ArmourItem> {
  protected override look({ id, sel, auxType, typeId }: ArmourItem): IconLook {
    return { ...armourLook(auxType, typeId, id), sel, lit: DotUtil.isArmourGemDotActive(auxType, typeId, id, 1) };
  }
}
