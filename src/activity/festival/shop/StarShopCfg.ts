import { rowByRange } from '../../../common/rowBy';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { Shop_Thanksgiving } from '../../../ids/shops';
import { ShopBaseCfg } from '../../../shop/base/ShopBaseCfg';
import { ShopMgr } from '../../../shop/base/ShopMgr';

const STARS = 'ganen_shop_star';
const COSTS = 'ganen_shop_reset_cost';
type Range = readonly [from: number, to: number];

/** The shop whose star rises as the player has its goods renewed: each star brings rarer ones. Two activities have it. */
export abstract class StarShopCfg extends ShopBaseCfg {
  constructor() {
    super();
    this.init(Shop_Thanksgiving);
  }
  /** Goods that only this star brings. */
  abstract getRareItem(star: number, plan: number): number[];
  protected rareOf = (star: number, plan: number): number[] =>
    this.getAllItemCnfIds().filter((id) => this.isRareItem(id) && this.of(id, 'star', 0) === star && this.of(id, 'plan', 0) === plan);

  private rowsOf = (table: string, plan: number): number[] => this.ids(table).filter((id) => this.col(table, id, 'plan') === plan);
  /** Renewals during which the shop has each star. */
  private bands(plan: number): { star: number; range: Range }[] {
    return this.rowsOf(STARS, plan).map((id) => ({ star: this.col(STARS, id, 'star', 0), range: this.col<Range>(STARS, id, 'reset_count', [0, 0]) }));
  }
  getShopMaxStar = (plan: number): number => Math.max(0, ...this.bands(plan).map(({ star }) => star));
  /** How many renewals raise the shop by a star. */
  getShopStarMaxProgress(star: number, plan: number): number {
    const bands = this.bands(plan);
    const at = bands.findIndex((band) => band.star === star);
    return at < 0 ? 0 : bands[at]!.range[1] - (bands[at - 1]?.range[1] ?? 0);
  }
  getShopStarExtent = (star: number, plan: number): Range => this.bands(plan).find((band) => band.star === star)?.range ?? [0, 0];

  override getMaxRefreshCount(plan = 0): number {
    return Math.max(0, ...this.rowsOf(COSTS, plan).map((id) => this.col<Range>(COSTS, id, 'reset_count', [0, 0])[1]));
  }
  override getFreeRefreshTimes(plan: number): number {
    const free = this.rowsOf(COSTS, plan).find((id) => this.col(COSTS, id, 'cost') === 0);
    return free === undefined ? 0 : this.col<Range>(COSTS, free, 'reset_count', [0, 0])[1];
  }
  /** The price of the next renewal, whatever count is asked for. */
  override getRefreshCost(_count: number, plan = 0): number {
    const next = ShopMgr.getMgr(this.shop_id).getCurTimes() + 1;
    return rowByRange<{ cost: number }>(COSTS, 'reset_count', next, { ids: this.rowsOf(COSTS, plan) })?.cost ?? -1;
  }
  override getRefreshCostAttrType(): number {
    return AttrType_Gold;
  }
}
