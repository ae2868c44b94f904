/*
 * Binds the points shop to its goods and words the rule by which points are earned.
 */
import { SN } from '../../../boot/SN';
import { Shop_HappyConsume } from '../../../ids/shops';
import { single } from '../../../platform/single';
import { ShopBaseCfg } from '../../../shop/base/ShopBaseCfg';

const BASE = 'happy_consume_base';

/** What points for spent gold buy, and how they are earned. */
export class IntegralHappyCfg extends ShopBaseCfg {
  static ins = single(() => new IntegralHappyCfg());

  constructor() {
    super();
    this.init(Shop_HappyConsume);
  }
  /** Markup. */
  getRule(): string {
    const [id] = this.ids(BASE);
    if (id === undefined) return SN.GS('n_activity_txt_interalhappy1');
    // The order counts: the first PARAM1 in the text takes score, the second coin, and a further
    // one becomes empty. With score 1 and coin 10, "PARAM1 for PARAM1" turns into "1 for 10".
    const numbers = [this.col(BASE, id, 'score', 0), this.col(BASE, id, 'coin', 0)];
    return SN.GS('n_activity_txt_interalhappy2').replaceAll('PARAM1', () => String(numbers.shift() ?? ''));
  }
}
