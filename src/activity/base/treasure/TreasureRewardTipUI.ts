import { PanelUILayer } from '../../../app/PanelUILayer';

/** How luck wins prizes on the treasure wheel; the skin says it all. */
export class TreasureRewardTipUI extends PanelUILayer {
  readonly pskinName = 'treasureRewardTipUISkin';

  protected override initCommon(): void {
    this.closesOnTap(this);
  }
}
