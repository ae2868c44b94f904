import { singleState } from '../../platform/single';

/** What the guild boss leaves for sale. pending: all */
export class GuildBossShopMgr {
  static ins = singleState(() => new GuildBossShopMgr());
  clear(): void {}
  isGuildBossShopOpen(): boolean {
    return false;
  }
}
