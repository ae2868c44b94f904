import { singleState } from '../../platform/single';

/** What the guild boss leaves for sale. pending: all */
export class GuildBossShopMgr {
  static ins = singleState(() => new GuildBossShopMgr());
  clear(): void {}
  /** Server seconds between which it is open. */
  getStartTime = (): number => 0;
  getEndTime = (): number => 0;
  isGuildBossShopOpen(): boolean {
    return false;
  }
}
