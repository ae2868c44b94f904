/*
 * Fills the shared buff shop with the numbers and the purchase of the forbidden land. Level and
 * limit come from the manager and the table, and the scene message redraws the panel because it
 * carries the bought level.
 */
import { NetMsg_JINDIBOSS_JindiBossBuy, NetMsg_JINDIBOSS_onJindiBossSceneNty } from '../../ids/netMessages';
import { BossBuffUI } from './BossBuffUI';
import { JindiBossCfg } from './JindiBossCfg';
import { JindiBossMgr } from './JindiBossMgr';

/** Activity buffs that each step raises. */
const BUFFS = [52, 53];

export class JindiBossBuffUI extends BossBuffUI {
  protected readonly maxTip = 'jindi_boss_buff_max_tip';
  protected readonly descTip = 'jindi_boss_buff_desc_tip';
  protected override readonly redrawsOn = [NetMsg_JINDIBOSS_onJindiBossSceneNty];

  /**
   * Both buffs rise together: after three purchases this gives 52 with 3 steps and 53 with 3
   * steps.
   */
  protected buffs(): [number, number][] {
    return BUFFS.map((id) => [id, this.bought()]);
  }
  protected bought(): number {
    return JindiBossMgr.ins().getBuffLv();
  }
  protected maxCount(): number {
    return JindiBossCfg.ins().getBuffMaxBuyCount();
  }
  protected price(n: number): number | undefined {
    return JindiBossCfg.ins().getBuffBuyCost(n);
  }
  /**
   * The base panel's callback is handed to the request, so that a step is counted there on an
   * answer and not at the tap.
   */
  protected buy(done: () => void): void {
    this.requestOnce(NetMsg_JINDIBOSS_JindiBossBuy, undefined, done);
  }
}
