import { DotUtil } from '../../app/dot/DotUtil';
import { PetBaseItemIR } from '../PetBaseItemIR';

/** A pet in the strip above its neidans. */
export class PetNeidanItem_IR extends PetBaseItemIR {
  protected override isLit(): boolean {
    return DotUtil.isPetNeidanDotActive(this.data.id, 1);
  }
}
