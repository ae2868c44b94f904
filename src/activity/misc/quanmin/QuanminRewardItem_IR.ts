import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import type { SceneNode } from '../../../platform/SceneNode';
import type { Label } from '../../../platform/ui/controls';

/** The reward for a number of draws; what it takes stands there until it is reached. */
export class QuanminRewardItem_IR extends ClaimRow_IR {
  declare descLabel: Label;
  declare goBtn?: undefined;
  declare notDrawBtn?: undefined;
  protected override readonly notYetSounds = false;

  protected override get notYet(): SceneNode {
    return this.descLabel;
  }
}
