import { TableCfg } from '../../../common/TableCfg';
import { GodEquipUtil } from '../../../growth/god/equip/GodEquipUtil';
import { single } from '../../../platform/single';

const SLOTS = 'shenzhuang_lottery';
const STEPS = 'shenzhuang_lottery_times';

/** A prize on the wheel, by its place from 1 to 8. */
export interface LuxurySlot {
  reward: readonly [itemId: number, count: number];
  pos: number;
}

/** The luxury lottery: the prizes of its wheel, and how many draws of the god equipment's dial each chance takes. */
export class GodEquipLuxuryGiftCfg extends TableCfg {
  static ins = single(() => new GodEquipLuxuryGiftCfg());

  getIds = (): number[] => this.ids(SLOTS);
  getAllRewards(): LuxurySlot[] {
    const slots = this.getIds().map((id): LuxurySlot => ({
      reward: [this.col(SLOTS, id, 'item_id', 0), this.col(SLOTS, id, 'item_count', 0)],
      pos: this.getPosition(id),
    }));
    return slots.toSorted((a, b) => a.pos - b.pos);
  }
  /** The place of a prize; 0 for a row that does not exist. */
  getPosition = (id: number): number => this.col(SLOTS, id, 'position', 0);
  /** The scale of a prize's picture; 0 for prizes that are shown in a cell. */
  getRateByPos(position: number): number {
    const id = this.getIds().find((one) => this.getPosition(one) === position);
    return id === undefined ? 0 : this.col(SLOTS, id, 'rate', 0);
  }

  /** The steps of the lottery: its chances, from 1 on. */
  getAllTreasureCnt = (): number[] => this.ids(STEPS);
  /** Draws of the dial that each step takes. */
  getAllDialCount = (): number[] => this.getAllTreasureCnt().map((step) => this.getDialCountById(step));
  /** Chances for so many draws of the dial. */
  getTreasureCount(dialCount: number): number {
    return this.getAllTreasureCnt().findLast((step) => this.getDialCountById(step) <= dialCount) ?? 0;
  }
  getDialCountById = (step: number): number => this.col(STEPS, GodEquipUtil.limitTreasureCount(step), 'count', 0);
  /** The base reward that a draw of this step brings beside its prize. */
  getBaseReward = (step: number): number => this.col(SLOTS, GodEquipUtil.limitTreasureCount(step), 'reward_base', 0);
  getBaseRewardCountById = (step: number): number => this.col(STEPS, GodEquipUtil.limitTreasureCount(step), 'god_fram', 0);
}
