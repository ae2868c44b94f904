import { AuxLookUI } from './AuxLookUI';
import { PET_CHANGES } from './petCompany';

/** The circle under the first battle pet. */
export class AuxTonglingUI extends AuxLookUI {
  protected override readonly company = ['pet'] as const;
  protected override readonly companionChanges = PET_CHANGES;
}
