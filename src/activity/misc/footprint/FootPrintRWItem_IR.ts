/*
 * Draws one reward in the preview strips: the entry getter picks the reward out of the row's data,
 * and dataChanged() adds the mark.
 */
import { show } from '../../../common/item/cellParts';
import { RewardAuxItem_IR_Particle, type RewardEntry } from '../../../common/item/rewardCells';
import type { TreasureReward } from './FootPrintTreasureCfg';
import { FootPrintTreasureMgr } from './FootPrintTreasureMgr';

/** A reward that can be dug up, marked once it was. */
export class FootPrintRWItem_IR extends RewardAuxItem_IR_Particle<TreasureReward> {
  protected override get entry(): RewardEntry {
    return this.data.reward;
  }
  override dataChanged(): void {
    super.dataChanged();
    // Marks go by treasure id, so several rewards of one treasure are marked together.
    show(FootPrintTreasureMgr.ins().isGot(this.data.id), this.gotImg);
  }
}
