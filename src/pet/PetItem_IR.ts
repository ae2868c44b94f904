import { DotUtil } from '../app/dot/DotUtil';
import { Dot_Pet } from './dotKinds';
import { PetBaseItemIR } from './PetBaseItemIR';
import { Tab_PetUp } from './tabs';

/** A pet in the strip of its panel. */
export class PetItem_IR extends PetBaseItemIR {
  protected override isLit(): boolean {
    const { id, kind } = this.data;
    return kind === Tab_PetUp && (DotUtil.isPetDotActive(id, Dot_Pet) || this.couldFight);
  }
}
