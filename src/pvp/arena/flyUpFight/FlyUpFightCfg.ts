import { fromTables } from '../../../common/cnfRows';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const STAGES = 'flyupfight_stagelv';
const WEEKLY = 'flyupfight_weekly_reward';

/** The stages of the fly-up fight, the best one first. */
export class FlyUpFightCfg extends TableCfg {
  static ins = single(() => new FlyUpFightCfg());
  private readonly maxStars = fromTables(() => {
    const stars = this.getLvIds().flatMap((id) => (this.getStarLv(id) ? [[this.getLv(id), this.getStarLv(id)] as const] : []));
    return new Map(stars.toReversed());
  });

  /** The stage and stars of a player with this place and score. Without a place (0) the score alone counts; who reaches no stage is in the lowest. */
  getLvAndStarLv(rank: number, score: number): readonly [stage: number, star: number] {
    const ids = this.getLvIds();
    const reached = (id: number): boolean => score >= this.getScore(id) && (!this.getRank(id) || rank <= this.getRank(id));
    const id = ids.find(reached) ?? ids.at(-1);
    return id === undefined ? [0, 0] : [this.getLv(id), this.getStarLv(id)];
  }
  /** The stars of a stage; 0 for one without any. */
  getMaxStarNum(stage: number): number {
    return this.maxStars().get(stage) ?? 0;
  }

  getLvIds = (): number[] => this.ids(STAGES);
  getLvName = (id: number): string => this.col(STAGES, id, 'name', '');
  getLv = (id: number): number => this.col(STAGES, id, 'lv', 0);
  getStarLv = (id: number): number => this.col(STAGES, id, 'star_lv', 0);
  getScore = (id: number): number => this.col(STAGES, id, 'score', 0);
  /** The last place that reaches it, 0 for any. */
  getRank = (id: number): number => this.col(STAGES, id, 'rank', 0);

  getWeeklyReward(stage: number, star: number): RewardList {
    const fits = (id: number): boolean => this.col(WEEKLY, id, 'lv') === stage && [0, star].includes(this.col(WEEKLY, id, 'star_lv', 0));
    const id = this.ids(WEEKLY).find(fits);
    return id === undefined ? [] : this.col(WEEKLY, id, 'reward', []);
  }
}
