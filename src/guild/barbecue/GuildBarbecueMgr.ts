import { UILayerMgr } from '../../app/UILayerMgr';
import { Panel_GuildBarbecueUI } from '../../ids/panels';
import { singleState } from '../../platform/single';
import { GuildBarbecueCfg } from './GuildBarbecueCfg';

/** The guild’s barbecue. pending: the server's word on it */
export class GuildBarbecueMgr {
  static ins = singleState(() => new GuildBarbecueMgr());
  clear(): void {}
  /** How many of its own roasts, and of all, the role may still eat. */
  getUseSelfToastLeftTimes(): number {
    return GuildBarbecueCfg.ins().getUseSelfToastTimes();
  }
  getUseToastLeftTimes(): number {
    return GuildBarbecueCfg.ins().getUseToastTimes();
  }
  /** The role carries a roast. */
  isPickupRoast = (): boolean => false;
  /** What lies on the gridiron, 0 for nothing. */
  getRoastItemId = (): number => 0;
  openGuildBarbecueUI(): void {
    UILayerMgr.ins().loadUILayer(Panel_GuildBarbecueUI);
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
