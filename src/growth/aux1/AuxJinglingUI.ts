import { Mode_JinglingFliesIn } from '../../common/McCompGrp';
import { AuxLookUI } from './AuxLookUI';

/** The spirit flies to the role's side. */
export class AuxJinglingUI extends AuxLookUI {
  protected override readonly company = ['role', 'mount', 'wing', 'shenbing'] as const;
  protected override readonly mode = Mode_JinglingFliesIn;
}
