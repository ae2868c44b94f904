/*
 * Lets the player choose the world bosses whose return is announced. The panel lists those that
 * the role's level has unlocked, highest level first; the rows read and change the list in
 * WorldBossMgr, and the server's reply then replaces that list.
 */
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { sortBy } from '../../common/lists/sortBy';
import { NetMsg_WORLDBOSS_BossMention } from '../../ids/netMessages';
import { RoleMgr } from '../../role/RoleMgr';
import { BossMentionItem_IR, BossMentionUI } from './BossMentionUI';
import { WorldBossCfg } from './WorldBossCfg';
import { WorldBossMgr } from './WorldBossMgr';

interface Entry {
  id: number;
  lv: number;
}

export class WorldbossmentionItem_IR extends BossMentionItem_IR<Entry> {
  protected boss(): Entry & { name: string } {
    return { ...this.data, name: WorldBossCfg.ins().getName(this.data.id) };
  }
  protected isOnList(bossId: number): boolean {
    return WorldBossMgr.ins().getMentionState(bossId);
  }
  protected changeList(bossId: number, on: boolean): void {
    if (on) WorldBossMgr.ins().addBossMentionIds(bossId);
    else WorldBossMgr.ins().removeBossMentionIds(bossId);
  }
  /**
   * The whole list goes out, not the single change, so changeList must have run before this.
   */
  protected sendList(refused: () => void): void {
    NetMsgHdlr.ins().requestMsg(NetMsg_WORLDBOSS_BossMention, WorldBossMgr.ins().getBossMention(), undefined, undefined, refused);
  }
}

export class WorldBossMentionUI extends BossMentionUI<Entry> {
  protected readonly row = WorldbossmentionItem_IR;

  protected override refresh(): void {
    const cfg = WorldBossCfg.ins();
    const entries = cfg.getAllIds().map((id) => ({ id, lv: cfg.getUnlockLv(id) }));
    // The limit is inclusive: at level 35 a boss for level 35 is listed, one for 36 is not.
    const open = entries.filter(({ lv }) => lv <= RoleMgr.ins().getLv());
    this.bosses.source = sortBy(open, ({ lv }) => -lv);
  }
}
