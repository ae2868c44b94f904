import { DotUtil } from '../app/dot/DotUtil';
import { PetBaseItemIR } from './PetBaseItemIR';
import { Tab_PetUp } from './tabs';

/** A pet in the strip of its panel. */
export class PetItem_IR extends PetBaseItemIR {
  protected override isLit(): boolean {
    const { id, kind } = this.data;
    return kind === Tab_PetUp && (DotUtil.isPetDotActive(id, 0) || this.couldFight);
  }
}
