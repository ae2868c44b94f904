import { Mode_ShouhunMoves } from '../../common/McCompGrp';
import { AuxLookUI } from './AuxLookUI';
import { PET_CHANGES } from './petCompany';

/** The beast soul that comes to the first battle pet. */
export class AuxShouhunUI extends AuxLookUI {
  protected override readonly company = ['pet'] as const;
  protected override readonly companionChanges = PET_CHANGES;
  protected override readonly mode = Mode_ShouhunMoves;
}
