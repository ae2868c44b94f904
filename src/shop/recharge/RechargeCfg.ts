import { PlatformUtil } from '../../boot/PlatformUtil';
import { GlobalUtil } from '../../common/GlobalUtil';
import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import { VipUtil } from './VipUtil';

const TABLE = 'rechargedetail';

/** What can be bought for money. */
export class RechargeCfg extends TableCfg {
  static ins = single(() => new RechargeCfg());

  getIds(): number[] {
    return this.ids(TABLE);
  }
  /** The channel's own id of the product. */
  getProductId(rechargeId: number): string {
    return String(this.col(TABLE, rechargeId, PlatformUtil.getRechargeProductIdKey()) || rechargeId);
  }
  getType(rechargeId: number): number {
    return this.col(TABLE, rechargeId, 'type', 0);
  }
  /** Yuan. */
  getPrice(rechargeId: number): number {
    return PlatformUtil.getTestRechargePrice() || this.col(TABLE, rechargeId, 'price', 0);
  }
  getGold(rechargeId: number): number {
    return this.col(TABLE, rechargeId, 'gold', 0);
  }
  /** Gold beside it, with the first purchase or with every one. */
  getFirstExtra(rechargeId: number): number {
    return this.col(TABLE, rechargeId, 'first_extra', 0);
  }
  isDoubleBenefit(rechargeId: number): boolean {
    return this.col(TABLE, rechargeId, 'forever_double', 0) > 0;
  }
  getName(rechargeId: number): string {
    return this.col(TABLE, rechargeId, 'name', '');
  }
  getDesc(rechargeId: number): string {
    return this.col(TABLE, rechargeId, 'desc') || 'desc';
  }
  getGoldImg(rechargeId: number): string {
    return this.lettering(TABLE, rechargeId, 'gold_img');
  }
  getMarkImg(rechargeId: number): string {
    return this.col(TABLE, rechargeId, 'mark_img', '');
  }
  getIconImg(rechargeId: number): string {
    return this.col(TABLE, rechargeId, 'icon_img', '');
  }
  /** The place in the recharge panel; 0 for what is sold elsewhere. */
  getOrder(rechargeId: number): number {
    return this.col(TABLE, rechargeId, 'order', 0);
  }

  /** Ordinary gold at this price; 0 for none. */
  getIdByRMB(rmb: number): number {
    return this.getIds().find((id) => this.col(TABLE, id, 'price') === rmb && this.getType(id) === 1) ?? 0;
  }
  /** The highest price on the recharge panel. */
  getMaxPrice(): number {
    return Math.max(0, ...VipUtil.getShownRechargeIds().map((id) => this.getPrice(id)));
  }
  getRecommondRechargeId(): number {
    return GlobalUtil.ins().getValue(PlatformUtil.isWxGame() ? 's98_yuan_recharge_id' : 's198_yuan_recharge_id');
  }
}
