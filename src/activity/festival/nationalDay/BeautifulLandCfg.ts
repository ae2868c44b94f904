import { SN } from '../../../boot/SN';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { getCnfIdsByPlanAndServerDay } from '../../../common/planRows';
import { single } from '../../../platform/single';
import { dayOf } from '../../base/ActivityTimes';

const CARDS = 'guoqing_itemcard_collect';
const PRIZES = 'guoqing_itemcard_big_reward';
export interface LandCard {
  itemid: number;
  /** Gold for the card of who has no item for it. */
  gold_active: number;
}

/** The cards of beautiful lands, and what their collector wins. */
export class BeautifulLandCfg extends TableCfg {
  static ins = single(() => new BeautifulLandCfg());

  getCardIds = (plan: number, activityId: number): number[] => getCnfIdsByPlanAndServerDay(SN.CNF(CARDS), plan, dayOf(activityId));
  getCnfById = (id: number): LandCard | undefined => this.row<LandCard>(CARDS, id);
  /** The reward of the last level, which the day's last row tells. */
  getLastLvRewardByPlan(plan: number, activityId: number): RewardList {
    const last = getCnfIdsByPlanAndServerDay(SN.CNF(PRIZES), plan, dayOf(activityId)).at(-1);
    return last === undefined ? [] : this.col(PRIZES, last, 'reward_id', []);
  }
  getImgUrl = (itemId: number): string => this.image('festival', itemId);
}
