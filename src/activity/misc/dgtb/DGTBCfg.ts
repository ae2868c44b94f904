import { SN } from '../../../boot/SN';
import { GlobalUtil } from '../../../common/GlobalUtil';
import type { RewardList } from '../../../common/item/records';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';
import { ShopUtil } from '../../../shop/base/ShopUtil';

const PRODUCTS = 'dgtb_product';
const REWARDS = 'dgtb_pass_reward';
const LAYERS = 'dgtb_monster_box_refresh';
const SHOP = 'dgtb_shop';
const constant = (name: string): number => GlobalUtil.ins().getValue(`dgtb_${name}`);

/** The underground: what lies there, what reaching a layer brings, and its shop. */
export class DGTBCfg extends TableCfg {
  static ins = single(() => new DGTBCfg());
  /** Rewards for layers that are shown at a time. */
  static readonly REWARD_CNT = 4;

  /** Empty for what has no picture. */
  getIconUrl = (productId: number): string => this.image('dgtb', this.col<string>(PRODUCTS, productId, 'icon'));
  getWeight = (productId: number): number => this.col(PRODUCTS, productId, 'weight', 0);

  getReward = (id: number): RewardList => this.col<RewardList>(REWARDS, id, 'reward', []);
  /** The layer to reach; nothing without a row. */
  getPassCnt = (id: number): number | undefined => this.col<number>(REWARDS, id, 'layer_cnt');
  getRewardMaxId = (): number => Math.max(0, ...this.ids(REWARDS));
  getRewardMaxLayer = (): number => Math.max(1, ...this.ids(REWARDS).map((id) => this.getPassCnt(id)!));
  getRewardIdByLayer = (layer: number): number => this.ids(REWARDS).find((id) => this.getPassCnt(id) === layer) ?? 1;
  /** The first of the four that a layer belongs to. */
  getRewardMinIdByLayer(layer: number): number {
    const next = this.ids(REWARDS).find((id) => this.getPassCnt(id)! >= layer) ?? this.getRewardIdByLayer(this.getRewardMaxLayer());
    return Math.floor((next - 1) / DGTBCfg.REWARD_CNT) * DGTBCfg.REWARD_CNT + 1;
  }
  /** The model of the monsters on a layer; nothing without a row. */
  getModelIdByLayer = (layer: number): number | undefined => this.col<number>(LAYERS, layer, 'model_id');

  getItemId = (productId: number): number => this.col(SHOP, productId, 'itemId', 0);
  getAttrType = (productId: number): number => this.col(SHOP, productId, 'attr_type', 0);
  getOldPrice = (productId: number): number => this.col(SHOP, productId, 'old_price', 0);
  /** Nothing without a row. */
  getPrice = (productId: number): number | undefined => this.col<number>(SHOP, productId, 'price');
  /** Items that one purchase brings. */
  getCount = (productId: number): number => this.col(SHOP, productId, 'count', 1);
  getLimitCount = (productId: number): number => this.col(SHOP, productId, 'limit_count', 0);
  isLimit = (): boolean => ShopUtil.isLimit(SN.CNF(SHOP));

  getShovelItemId = (): number => constant('shovel_item_id');
  getKeyItemId = (): number => constant('key_item_id');
  /** Shovels for one stone. */
  getShovelCost = (): number => constant('destroy_hinder_cost_shovel');
  /** Gold for one stone; nothing where no constant tells it, as with the next. */
  getShovelPrice = (): number | undefined => constant('shovel_price') || undefined;
  /** Gold for one point of power. */
  getBuyPowerCost = (): number | undefined => constant('buy_action_power_cost_gold') || undefined;
  /** Keys for one big box. */
  getKeyCost = (): number => constant('open_big_box_cost_key');
  /** Monsters to beat before the door opens. */
  getPassKillCount = (): number => constant('next_layer_kill_count');
  getMaxLayer = (): number => constant('max_layer_count');
}
