/*
 * Reads which shops the combined list holds and what they are called. The table has row ids of its
 * own, so both public methods go through the type column, which holds the shop number.
 */
import { TableCfg } from '../../common/TableCfg';
import { Shop_Pet } from '../../ids/shops';
import { single } from '../../platform/single';

const TABLE = 'play2shop';

/** The shops that the list of all feature shops names. */
export class PlayShopCfg extends TableCfg {
  static ins = single(() => new PlayShopCfg());

  private shopOf(id: number): number {
    return this.col(TABLE, id, 'type', 0);
  }
  getAllIds(): number[] {
    return this.ids(TABLE)
      .map((id) => this.shopOf(id))
      .filter((shopId) => shopId !== Shop_Pet);
  }
  getName(shopId: number): string | undefined {
    // If several rows name the same shop, the first one gives the name.
    const id = this.ids(TABLE).find((row) => this.shopOf(row) === shopId);
    return id === undefined ? undefined : this.col(TABLE, id, 'name');
  }
}
