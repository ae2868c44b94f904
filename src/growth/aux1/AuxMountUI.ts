import { AuxLookUI } from './AuxLookUI';

/** The role on its mount. */
export class AuxMountUI extends AuxLookUI {
  protected override readonly company = ['role'] as const;
}
