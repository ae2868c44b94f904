import { AuxLookUI } from './AuxLookUI';

/** The wing on the back of the role, whose hands are empty. */
export class AuxWingUI extends AuxLookUI {
  protected override readonly company = ['role', 'mount'] as const;

  protected override initCommon(): void {
    this.mcCompGrp.setNeedShenbing(false);
    super.initCommon();
  }
}
