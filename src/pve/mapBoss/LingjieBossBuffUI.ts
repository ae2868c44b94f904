/*
 * Fills the shared buff purchase panel with the data of this boss. What was bought comes from
 * LingjieBossMgr, limits and prices from LingjieBossCfg.
 */
import { NetMsg_LINGJIEBOSS_LingjieBossBuy, NetMsg_LINGJIEBOSS_onLingjieBossPersonalInfoNty } from '../../ids/netMessages';
import { BossBuffUI } from './BossBuffUI';
import { LingjieBossCfg } from './LingjieBossCfg';
import { LingjieBossMgr } from './LingjieBossMgr';

export class LingjieBossBuffUI extends BossBuffUI {
  protected readonly maxTip = 'lingjie_boss_buff_max_tip';
  protected readonly descTip = 'lingjie_boss_buff_desc_tip';
  /**
   * The reply to a purchase stores nothing in the manager; the new count and buffs come with this
   * push, so the panel redraws on it.
   */
  protected override readonly redrawsOn = [NetMsg_LINGJIEBOSS_onLingjieBossPersonalInfoNty];

  protected buffs(): [number, number][] {
    return LingjieBossMgr.ins()
      .getBuffs()
      .map(({ ck, cv }) => [ck, cv]);
  }
  protected bought(): number {
    return LingjieBossMgr.ins().getBuffBuyCnt();
  }
  protected maxCount(): number {
    return LingjieBossCfg.ins().getBuffMaxBuyCount();
  }
  /**
   * Past the last price row the last price is returned; undefined means that the table has no
   * price.
   */
  protected price(n: number): number | undefined {
    return LingjieBossCfg.ins().getBuffCost(n);
  }
  protected buy(done: () => void): void {
    this.requestOnce(NetMsg_LINGJIEBOSS_LingjieBossBuy, undefined, done);
  }
}
