import { single } from '../platform/single';

/** The guild boss. pending: all but its tick */
export class GuildBossMgr {
  static ins = single(() => new GuildBossMgr());
  update_1s(_dt: number): void {}
}
