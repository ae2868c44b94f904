import { getCnfIdsByKey } from '../../../common/cnfRows';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { SN } from '../../../boot/SN';
import { single } from '../../../platform/single';
import { MineFightMgr } from './MineFightMgr';

const TIERS = 'minefight_power_reward';
const UNLOCK = 'minefight_unlock';

/** What a dig plan brings a team of some power. */
export interface DigTier {
  type: number;
  plan: number;
  floor: number;
  /** The power that a team must exceed. */
  enegy: number;
  desc: string;
  /** How long the plan digs, in minutes. */
  cost_times: number;
  display_reward: RewardList;
}

/** The tables of the mine fight. */
export class MineFightCfg extends TableCfg {
  static ins = single(() => new MineFightCfg());

  private tiersOf = (kind: number): number[] => getCnfIdsByKey(SN.CNF(TIERS), kind, 'type');
  private tier = (id: number): DigTier => this.row<DigTier>(TIERS, id)!;
  getDigPlanById = (id: number): DigTier | undefined => this.row(TIERS, id);
  getExplainDataById = (id: number): DigTier | undefined => this.row(TIERS, id);

  /** A row for each power that the kind asks for. */
  getExplainByType(kind: number): number[] {
    const tiers = this.tiersOf(kind);
    const powers = tiers.map((id) => this.tier(id).enegy);
    return tiers.filter((_id, i) => powers.indexOf(powers[i]) === i);
  }
  /** The highest tier of each plan that the power reaches, in the order of the plans. The mines of a kind don't differ. */
  getDigPlanByType(kind: number, _mine: number, power: number): number[] {
    const best = new Map<number, number>();
    for (const id of this.tiersOf(kind)) if (this.tier(id).enegy < power) best.set(this.tier(id).plan, id);
    return [...best].toSorted(([a], [b]) => a - b).map(([, id]) => id);
  }

  getMaxRobTimes = (): number => this.col('minefight_rob_limit', 1, 'thief_times', 0);
  /** Seconds in which one attempt comes back. */
  getRobTimesCD = (): number => this.col('minefight_rob_limit', 1, 'recover_times', 0);
  /** Cells in which a cart shows its reward. */
  getCarGeziNum = (): number => this.col('minefight_rob_limit', 1, 'kuangche_reward_gezi_num', 0);
  /** The price of another search for players to rob. */
  getNeedSearchAgainCost = (): number => this.col('minefight_rob_limit', 1, 'cost_num', 0);

  private nextUnlock = (kind: number): { cost_money: number } | undefined =>
    this.at(UNLOCK, { team: MineFightMgr.ins().getNowUnlockIndex(kind) + 1 });
  /** The price of the kind's next mine; 0 when there is none. */
  getUnlockCost = (kind: number): number => this.nextUnlock(kind)?.cost_money ?? 0;
  hasUnlockCost = (kind: number): boolean => !!this.nextUnlock(kind);

  /** Per cent of power that a leader of this quality adds. */
  getSkillAddPowerByQuality = (quality: number): number =>
    this.at<{ addition: number }>('minefight_leader_skills', { pinzhi: quality })?.addition ?? 0;
}
