/*
 * Limits the shared dungeon config to the stages under the plan of the current exploration
 * activity, and takes the rewards for a first win from the display that fits the day.
 */
import { SN } from '../../../boot/SN';
import type { RewardList } from '../../../common/item/records';
import { getCnfIdsByPlan } from '../../../common/planRows';
import { TeamFubenBaseCfg } from '../../../pve/team/TeamFubenBaseCfg';
import { explorActivity } from './explorActivity';
import { HolidayAdventureCfg } from './HolidayAdventureCfg';

/** The exploration's stages as dungeons for teams; each festival has its own. */
export class FestivalExplorCfg extends TeamFubenBaseCfg {
  override getIds(): number[] {
    return getCnfIdsByPlan(SN.CNF(this.table), explorActivity().plan());
  }
  /**
   * The activity id passed in is ignored; explorActivity decides it.
   */
  override getFirstPassReward(id: number, _activityId?: number): RewardList {
    return HolidayAdventureCfg.ins().getShownReward(id, 'reward', explorActivity().id);
  }
}
