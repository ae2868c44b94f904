import { DotUtil } from '../../app/dot/DotUtil';
import { PetBaseItemIR } from '../PetBaseItemIR';
import { Dot_Neidan } from './dotKinds';

/** A pet in the strip above its neidans. */
export class PetNeidanItem_IR extends PetBaseItemIR {
  protected override isLit(): boolean {
    return DotUtil.isPetNeidanDotActive(this.data.id, Dot_Neidan);
  }
}
