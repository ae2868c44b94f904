import { NetTimer } from '../../app/NetTimer';
import type { Messages } from '../../ids/messages';
import { Shop_GuildBoss } from '../../ids/shops';
import { singleState } from '../../platform/single';
import { ShopBaseMgr } from '../../shop/base/ShopBaseMgr';

/** The shop that opens for a while after the guild boss, and what it has left. */
export class GuildBossShopMgr extends ShopBaseMgr {
  static ins = singleState(() => new GuildBossShopMgr());
  protected override readonly SHOP_LIST_EXPIRE_TIME: number = 1;
  /** Server seconds. */
  private startTime = 0;
  private endTime = 0;
  /** How much is left of each of the goods, for all players together. */
  private stock = new Map<number, number>();

  constructor() {
    super();
    this.init(Shop_GuildBoss);
  }
  override clear(): void {
    super.clear();
    this.stock = new Map();
    this.initTime(0, 0);
  }
  initTime(start: number, end: number): void {
    this.startTime = start;
    this.endTime = end;
  }
  getStartTime = (): number => this.startTime;
  getEndTime = (): number => this.endTime;
  isGuildBossShopOpen(): boolean {
    return this.startTime !== 0 && this.endTime > NetTimer.ins().getServerTime();
  }

  override initShopList(products: Messages['ShopListRes']['products']): void {
    super.initShopList(products);
    this.stock = new Map(products.map(({ id, allLave }) => [id, allLave]));
  }
  getIds(): number[] {
    return this.getAllItemIds().sort((a, b) => a - b);
  }
  getAllLave = (id: number): number => this.stock.get(id) ?? 0;
}
