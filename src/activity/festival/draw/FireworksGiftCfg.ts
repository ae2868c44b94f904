import { SN } from '../../../boot/SN';
import { getCnfIds } from '../../../common/cnfRows';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { FireworksGiftMgr } from './FireworksGiftMgr';
import { FireworksGiftUtil } from './FireworksGiftUtil';

const GIFTS = 'kaifu_fireworks_gift_new';
const MILESTONES = 'kaifu_fireworks_times_reward';
const LUCKY = 'kaifu_fireworks_reward';
const idsOf = (table: string, plan: number): number[] => getCnfIds(SN.CNF(table)).filter((id) => SN.CNFVAL(table, id, 'plan') === plan);

/** Fireworks that the player earns by spending gold. */
export class FireworksGiftCfg extends TableCfg {
  static ins = single(() => new FireworksGiftCfg());

  getAllGiftIds = (plan: number): number[] => idsOf(MILESTONES, plan);
  getGiftTimes = (id: number): number | undefined => this.col(MILESTONES, id, 'times');
  getGiftDisplayReward = (id: number): RewardList => this.col(MILESTONES, id, 'display', []);

  /** The most fireworks that can be earned. */
  getMaxCount = (plan: number): number => this.giftCell(plan, 'count') ?? 0;
  /** Gold for one of them; nothing while no such activity runs. */
  getPerGold(): number | undefined {
    return FireworksGiftUtil.checkFireworksOpen() ? this.giftCell(FireworksGiftUtil.getActPlanId()[1], 'gold') : undefined;
  }
  private giftCell(plan: number, column: 'count' | 'gold'): number | undefined {
    const [id] = idsOf(GIFTS, plan);
    return id === undefined ? undefined : this.col(GIFTS, id, column);
  }
  /** Gold that is still to be spent for the next firework; -1 when all are earned. */
  getNeedGold(plan: number, gold: number): number {
    const earned = FireworksGiftMgr.ins().getCanFireTimes();
    const perGold = this.getPerGold();
    return perGold && this.getMaxCount(plan) > earned ? (earned + 1) * perGold - gold : -1;
  }

  getLuckReward(plan: number): RewardList {
    const [id] = idsOf(LUCKY, plan);
    return id === undefined ? [] : this.luckOf(id);
  }
  /** The prizes of luck by their places. */
  getAllLuckReward(plan: number): RewardList[] {
    const places: RewardList[] = [];
    for (const id of idsOf(LUCKY, plan)) {
      const place = this.col(LUCKY, id, 'position', 0);
      if (place) places[place - 1] = this.luckOf(id);
    }
    return places;
  }
  private luckOf = (id: number): RewardList => this.col(LUCKY, id, 'display', []);
}
