import { single } from '../platform/single';

/** The guild war. pending: all but its tick */
export class GuildWarMgr {
  static ins = single(() => new GuildWarMgr());
  update_1s(_dt: number): void {}
}
