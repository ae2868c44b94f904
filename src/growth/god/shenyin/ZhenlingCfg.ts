import type { AttrPair } from '../../../common/growth/fcSums';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { type Cost, type LevelRow, priced } from './levelRows';

const STAGES = 'zhenfa_puppet';
const POSITIONS = 'zhenfa_godarray';
const CHAIN = 'zhenfa_godarray_chain';
const PRICES = 'zhenfa_godarray_cost';

/** The spirits (zhenling) of the seals, and the positions of the formation (zhenwei). */
export class ZhenlingCfg extends TableCfg {
  static ins = single(() => new ZhenlingCfg());

  getMaxStage = (type: number): number => this.top(STAGES, { type }, 'lv');
  getUpExp = (type: number, stage: number): number => this.stage(type, stage)?.up_exp ?? 0;
  getUpCoin = (type: number, stage: number): number => this.stage(type, stage)?.up_coin ?? 0;
  getUpItem = (type: number, stage: number): Cost | undefined => priced(this.stage(type, stage)?.up_item);
  getAttrs = (type: number, stage: number): AttrPair[] => this.attrs(this.stage(type, stage), 3);
  /** What the spirit gives to companions in the formation, in ten thousandths. */
  getBonus = (type: number, stage: number): AttrPair => this.attrs(this.stage(type, stage), 4)[3];

  getZhenweiIds = (): number[] => this.ids(POSITIONS);
  getZhenweiName = (position: number): string => this.col(POSITIONS, position, 'name', '');
  getZhenweiIsOpen = (position: number): number => this.col(POSITIONS, position, 'is_open', 0);
  /** Positions that the game has opened so far, whatever the player has. */
  getCanOpenCount = (): number => this.getZhenweiIds().filter((position) => this.getZhenweiIsOpen(position)).length;
  /** How many the player can open at all. */
  getZhenweiMaxCount = (): number => this.top(PRICES, {}, 'count');
  /** By so many per cent the bonuses rise while `count` seals stand in the formation. */
  getZhenweiAdd = (count: number): number => this.col(CHAIN, Math.min(count, this.getZhenweiMaxCount()), 'percentage', 0);
  /** The item for the position that makes them `count`; past the end that of the last one. */
  getActiveCostItemId = (count: number): number | undefined => this.price(count)?.item_id;
  getActiveCostItemCount = (count: number): number | undefined => this.price(count)?.item_count;

  private stage(type: number, lv: number): LevelRow | undefined {
    return this.at<LevelRow>(STAGES, { type, lv });
  }
  private price(count: number): { item_id: number; item_count: number } | undefined {
    return this.at(PRICES, { count: Math.min(count, this.getZhenweiMaxCount()) });
  }
}
