import type { Label } from '../../platform/ui/controls';
import { show } from '../item/cellParts';
import { ClaimRow_IR } from './ClaimRow_IR';

/** A reward in the skin of the gifts for time online. */
export class TitledRow_IR extends ClaimRow_IR {
  declare titleLabel: Label;
  declare descLabel?: undefined;
  /** For rewards that come with time; others hide it. */
  declare timeTickLabel: Label;

  protected override get goalLabel(): Label {
    return this.titleLabel;
  }
  protected override refresh(): void {
    super.refresh();
    show(false, this.timeTickLabel);
  }
}
