import { Shop_KaifuDiscount } from '../../../ids/shops';
import { single } from '../../../platform/single';
import { StageShopCfg } from './StageShopCfg';

/** Goods for one day of the server each, unlocked by the stage of a growth line. */
export class DiscountShopCfg extends StageShopCfg {
  static ins = single(() => new DiscountShopCfg());

  constructor() {
    super();
    this.init(Shop_KaifuDiscount);
  }
  getIds(day: number): number[] {
    return this.getAllItemCnfIds().filter((id) => this.getDays(id) === day);
  }
  getDays = (id: number): number => this.of(id, 'days', 0);
  /** The next stage that unlocks something on that day, whichever growth line it is of; the same one when there is none. */
  getNextCondCnt(lv: number, day: number): number {
    return this.nextStage(this.getIds(day), lv);
  }
}
