import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { unlockedAndNext } from '../unlockedAndNext';

const TABLE = 'material_fuben';

/** Dungeons that give the items for one growth line each. */
export class MaterialFubenCfg extends TableCfg {
  static ins = single(() => new MaterialFubenCfg());

  getAllFubenIds = (): number[] => this.ids(TABLE);
  getDisplayFubenIds = (): number[] => unlockedAndNext(this.getAllFubenIds(), this.getUnlockLv);
  getName = (id: number): string => this.col(TABLE, id, 'name', '');
  getArtTitle = (id: number): string => this.col(TABLE, id, 'art_title', '');
  getArtTitleUrl = (id: number): string => this.lettering(TABLE, id, 'art_title');
  getUnlockLv = (id: number): number => this.col(TABLE, id, 'unlock_lv', 0);
  getSweepLv = (id: number): number => this.col(TABLE, id, 'sweep_lv', 0);
  getDisplayReward = (id: number): RewardList => this.col<RewardList>(TABLE, id, 'display_reward', []);
  /** The price of another run on the same day; `undefined` where none is sold. */
  getBuyGoldCost = (id: number): number | undefined => this.col<number>(TABLE, id, 'buy_gold_cost');
}
