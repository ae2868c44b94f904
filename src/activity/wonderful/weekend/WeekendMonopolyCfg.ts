import { SN } from '../../../boot/SN';
import { sortCnfsById } from '../../../common/cnfRows';
import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const CELLS = 'weekend_zillionaire';
const SPECIALS = 'weekend_zillionaire_gen_reward';
const EVENTS = 'weekend_zillionaire_caishen';
const DOUBLES = 'weekend_zillionaire_steps_double_reward';
const GIFTS = 'weekend_zillionaire_gift';
const RANKS = 'weekend_zillionaire_rank';
const LOOPS = 'weekend_zillionaire_turns_reward';

export interface BoardItem {
  id: number;
  num: number;
}
/** An event that a throw can bring besides. */
export interface RandEvent {
  id: number;
  itemId: number;
  itemCount: number;
  desc: string;
}
export interface MonopolyGift {
  id: number;
  name: string;
  /** Yuan. */
  old_price: number;
  price: number;
  reward: RewardList;
  recharge_id: number;
}
export interface MonopolyRank {
  /** The last place of the band. */
  id: number;
  /** Rounds that the place asks for. */
  turn_num: number;
  cond_desc: string;
  reward: RewardList;
}
export interface LoopReward {
  /** The rounds that the reward takes. */
  id: number;
  reward: RewardList;
}
const global = (key: string) => (): number => GlobalUtil.ins().getValue(key);
/** A price that no constant tells is no price. */
const price = (key: string) => (): number | undefined => GlobalUtil.ins().getPrice(key);

/** The board of the weekend monopoly, and what its rounds, places and packs bring. */
export class WeekendMonopolyCfg extends TableCfg {
  static ins = single(() => new WeekendMonopolyCfg());

  getFreeTimes = global('weekend_zillionaire_free_count');
  getThrowCost = price('weekend_zillionaire_throw_cost');
  /** Milliseconds. */
  getAutoThrowInterval = global('weekendmonopoly_auto_throw_interval');
  getJumpCostItemId = global('weekend_zillionaire_jump_item_id');
  getJumpCostGold = price('weekend_zillionaire_jump_cost');
  getSelDicePointItemId = global('weekend_zillionaire_handler_point_item_id');
  /** How many steps double rewards last. */
  getDoubleAwardSteps = global('weekend_zillionaire_double_step');

  getItem(cfgId: number): BoardItem | undefined {
    return this.item(CELLS, cfgId);
  }
  getSpecialItem(id: number): BoardItem | undefined {
    return this.item(SPECIALS, id);
  }
  getSpecialItemId(id: number): number {
    return this.col(SPECIALS, id, 'item_id', 0);
  }
  private item(table: string, id: number): BoardItem | undefined {
    const itemId = this.col<number>(table, id, 'item_id');
    return itemId === undefined ? undefined : { id: itemId, num: this.col(table, id, 'item_count', 0) };
  }
  getRandEvent(id: number): RandEvent {
    const itemId = this.col(EVENTS, id, 'item_id', 0);
    const itemCount = this.col(EVENTS, id, 'item_count', 0);
    return { id, itemId, itemCount, desc: this.col(EVENTS, id, 'desc', '') };
  }
  /** The stretches of double rewards; each begins at the total of steps that is its id. */
  getDoubleAwardCnfs(): { id: number }[] {
    return sortCnfsById(SN.CNF(DOUBLES));
  }

  getGiftCnfs(): MonopolyGift[] {
    return sortCnfsById(SN.CNF(GIFTS));
  }
  getRechargeCnfs(): MonopolyGift[] {
    return this.getGiftCnfs();
  }
  getGiftCnf(id: number): MonopolyGift | undefined {
    return this.row(GIFTS, id);
  }
  getRankCnfs(): MonopolyRank[] {
    return sortCnfsById(SN.CNF(RANKS));
  }
  getRankCnf(id: number): MonopolyRank | undefined {
    return this.row(RANKS, id);
  }
  /** Rounds that a place asks for; 0 for a place without a reward. */
  getCondTurnNum(rank: number): number {
    return this.getRankCnfs().find(({ id }) => id >= rank)?.turn_num ?? 0;
  }
  getLoopCnfs(): LoopReward[] {
    return sortCnfsById(SN.CNF(LOOPS));
  }
  getCircleIds(): number[] {
    return this.ids(LOOPS);
  }
  getCircleRewardById(id: number): RewardList {
    return this.col<RewardList>(LOOPS, id, 'reward', []);
  }
}
