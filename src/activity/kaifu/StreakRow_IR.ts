/*
 * Gives rows about a run of days their own button for a goal that is not met, and stops that
 * button from taking touches.
 */
import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import type { Button } from '../../platform/ui/controls';

/** A number of days. */
export class StreakRow_IR extends ClaimRow_IR {
  declare notDrawBtn: Button;
  declare goBtn?: undefined;
  protected override get notYet(): Button {
    return this.notDrawBtn;
  }
  /**
   * The touch is switched off only after the base has run, when the parts of the skin exist.
   */
  protected override onUIComplete(): void {
    super.onUIComplete();
    this.notDrawBtn.touchEnabled = false;
  }
}
