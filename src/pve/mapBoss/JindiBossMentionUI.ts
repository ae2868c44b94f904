/*
 * Lets the player choose which bosses of the forbidden land to be told about. The manager holds
 * the chosen ids; a row changes that list and then sends it whole, and the answer redraws the
 * panel.
 */
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { NetMsg_JINDIBOSS_JindiBossTips } from '../../ids/netMessages';
import { BossMentionItem_IR, BossMentionUI } from '../boss/BossMentionUI';
import { JindiBossCfg } from './JindiBossCfg';
import { JindiBossMgr } from './JindiBossMgr';

/** Its data is the boss. */
export class JindibossmentionItem_IR extends BossMentionItem_IR<number> {
  protected boss(): { id: number; name: string; lv: number } {
    const cfg = JindiBossCfg.ins();
    const id = this.data;
    return { id, name: cfg.getMonsterName(id), lv: cfg.getMonsterLv(id) };
  }
  protected isOnList(bossId: number): boolean {
    return JindiBossMgr.ins().getBossTips().includes(bossId);
  }
  /**
   * The id is taken out first in either case, so switching on a boss twice leaves no duplicate.
   * With 1 and 2 on the list, switching on 1 gives 2, 1.
   */
  protected changeList(bossId: number, on: boolean): void {
    const others = JindiBossMgr.ins()
      .getBossTips()
      .filter((one) => one !== bossId);
    JindiBossMgr.ins().setBossTips(on ? [...others, bossId] : others);
  }
  /**
   * Reads the list back from the manager, so the change has to be made there before this is
   * called.
   */
  protected sendList(refused: () => void): void {
    const bossTips = JindiBossMgr.ins().getBossTips();
    NetMsgHdlr.ins().requestMsg(NetMsg_JINDIBOSS_JindiBossTips, { bossTips }, undefined, undefined, refused);
  }
}

export class JindiBossMentionUI extends BossMentionUI<number> {
  protected readonly row = JindibossmentionItem_IR;
  protected override readonly redrawsOn = [NetMsg_JINDIBOSS_JindiBossTips];

  protected override refresh(): void {
    this.bosses.source = JindiBossCfg.ins().getBossIds();
  }
}
