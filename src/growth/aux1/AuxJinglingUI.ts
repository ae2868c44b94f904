import { Mode_JinglingFliesIn } from '../../common/McCompGrp';
import { AuxLookUI } from './AuxLookUI';

/** Smaller than other figures, so that the spirit has room beside its role. */
const FIGURE_SCALE = 1.2;

/** The spirit flies to the role's side. */
export class AuxJinglingUI extends AuxLookUI {
  protected override readonly company = ['role', 'mount', 'wing', 'shenbing'] as const;
  protected override readonly mode = Mode_JinglingFliesIn;

  protected override initCommon(): void {
    super.initCommon();
    this.mcGrp.scaleX = this.mcGrp.scaleY = FIGURE_SCALE;
  }
}
