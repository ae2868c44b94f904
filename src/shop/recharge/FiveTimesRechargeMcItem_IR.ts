/*
 * Draws the model of one reward row, whose id is the data, moved vertically by the offset in the
 * same row.
 */
import { showcase } from '../../common/model/showcase';
import { type Group, ItemRenderer } from '../../platform/ui/controls';
import { FiveTimesRechargeCfg } from './FiveTimesRechargeCfg';

/** The figure of a reward. */
export class FiveTimesRechargeMcItem_IR extends ItemRenderer<number> {
  declare mcGrp: Group;

  override dataChanged(): void {
    const cfg = FiveTimesRechargeCfg.ins();
    showcase(this.mcGrp, { model: cfg.getModel(this.data) }, { y: cfg.getYOffset(this.data) });
  }
}
