import { ShopBaseCfg } from '../../../shop/base/ShopBaseCfg';

/** Goods that the stages of growth lines unlock. */
export abstract class StageShopCfg extends ShopBaseCfg {
  /** The growth line whose stage unlocks the goods: an aux type. */
  getCondType = (id: number): number => this.of(id, 'cond_type', 0);
  getCondCnt = (id: number): number => this.of(id, 'cond_cnt', 0);
  /** The stage that unlocks the next of these goods; the present one when there is none. */
  protected nextStage(ids: readonly number[], lv: number): number {
    return ids.map(this.getCondCnt).find((stage) => stage > lv) ?? lv;
  }
}
