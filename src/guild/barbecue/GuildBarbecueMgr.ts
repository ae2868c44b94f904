import { single } from '../../platform/single';
import { GuildBarbecueCfg } from './GuildBarbecueCfg';

/** The guild’s barbecue. pending: the server's word on it */
export class GuildBarbecueMgr {
  static ins = single(() => new GuildBarbecueMgr());
  /** How many of its own roasts, and of all, the role may still eat. */
  getUseSelfToastLeftTimes(): number {
    return GuildBarbecueCfg.ins().getUseSelfToastTimes();
  }
  getUseToastLeftTimes(): number {
    return GuildBarbecueCfg.ins().getUseToastTimes();
  }
  /** The player chooses who gets a roast. pending: the panel */
  openGuildBarbecueGiveSbUI(): void {}
  /** It opens soon. */
  isGuildBarbecueTipVisible(): boolean {
    return false;
  }
  /** Seconds. */
  getOpenRemainTime(): number {
    return 0;
  }
}
