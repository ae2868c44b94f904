import { ClaimRow_IR } from '../../common/claim/ClaimRow_IR';
import type { GoalLine } from '../../common/claim/GoalLine';
import type { Label } from '../../platform/ui/controls';

/** A target in the skin that many activities share. */
export class BaseRechargeItem_IR<Line extends GoalLine = GoalLine> extends ClaimRow_IR<Line> {
  declare desLabel: Label;
  declare descLabel?: undefined;

  protected override get goalLabel(): Label {
    return this.desLabel;
  }
}
