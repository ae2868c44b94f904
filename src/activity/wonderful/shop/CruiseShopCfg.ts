/*
 * Offers the inherited rare-item lookup, by star and plan, to callers as getRareItem.
 */
import { single } from '../../../platform/single';
import { StarShopCfg } from '../../festival/shop/StarShopCfg';

export class CruiseShopCfg extends StarShopCfg {
  static ins = single(() => new CruiseShopCfg());

  getRareItem(star: number, plan: number): number[] {
    return this.rareOf(star, plan);
  }
}
