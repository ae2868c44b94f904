import { single } from '../../platform/single';

/** What the guild boss leaves for sale. pending: all */
export class GuildBossShopMgr {
  static ins = single(() => new GuildBossShopMgr());
  isGuildBossShopOpen(): boolean {
    return false;
  }
}
