/*
 * Turns a server notice of a revived boss into a short-lived line with the boss's icon, level and
 * name that can be tapped. Both kinds of boss end in `tell`, which keeps the panel for the tap and
 * starts `bossTipTick`; `update` counts it down. A tap, an expiry and a boss id of 0 or less leave
 * through `hide`, which resets tick and group together.
 */
import { MonsterCfg } from '../../../battle/MonsterCfg';
import { SN } from '../../../boot/SN';
import { NetMsg_JINDIBOSS_onJindiBossReviveNty, NetMsg_WORLDBOSS_onBossReviveNty } from '../../../ids/netMessages';
import { Panel_BossUI, Panel_JindiBossUI } from '../../../ids/panels';
import { JindiBossCfg } from '../../../pve/boss/JindiBossCfg';
import { WorldBossCfg } from '../../../pve/boss/WorldBossCfg';
import { UILayerMgr } from '../../UILayerMgr';
import { HudSection } from './HudSection';
import { BOSS_TIP_TIME } from './values';

interface Boss {
  monsterId: number;
  lv: number;
  name: string;
}

/** Says for a while that a boss is back. */
export class BossTip extends HudSection {
  /** Seconds left; below 0 nothing is said. */
  bossTipTick = -1;
  /** Where a tap leads. */
  private panel = Panel_BossUI;

  initBossTipGrp(): void {
    this.hud.bossTipGrp.visible = false;
    this.hud.bindTap(this.hud.bossTipGrp, () => {
      this.hide();
      UILayerMgr.ins().loadUILayer(this.panel);
    });
  }
  override listen(): void {
    this.hud.addNetMsgHdlr(NetMsg_WORLDBOSS_onBossReviveNty, ({ bossId }) => this.refreshBossTip(bossId));
    this.hud.addNetMsgHdlr(NetMsg_JINDIBOSS_onJindiBossReviveNty, ({ bossId }) => this.refreshJindiBossTip(bossId));
  }
  refreshBossTip(bossId: number): void {
    const cfg = WorldBossCfg.ins();
    this.tell(Panel_BossUI, bossId, { monsterId: cfg.getMonsterId(bossId), lv: cfg.getUnlockLv(bossId), name: cfg.getName(bossId) });
  }
  refreshJindiBossTip(bossId: number): void {
    const cfg = JindiBossCfg.ins();
    this.tell(Panel_JindiBossUI, bossId, { monsterId: cfg.getMonsterId(bossId), lv: cfg.getMonsterLv(bossId), name: cfg.getMonsterName(bossId) });
  }
  private tell(panel: number, bossId: number, { monsterId, lv, name }: Boss): void {
    // With that boss panel already up the notice is dropped, and a tip from before stays as it is.
    if (UILayerMgr.ins().hasUILayer(panel)) return;
    if (bossId <= 0) return this.hide();
    const { hud } = this;
    this.panel = panel;
    // Panel and tick are set first, so they already hold when the HUD refreshes its groups.
    this.bossTipTick = BOSS_TIP_TIME;
    hud.refreshGrpVisible();
    hud.bossTipIconImg.source = `resource/image/auxicon/${MonsterCfg.ins().getModelId(monsterId)}.png`;
    hud.bossTipLabel.text = lv + SN.GS('ji') + name;
  }
  private hide(): void {
    this.bossTipTick = -1;
    this.hud.bossTipGrp.visible = false;
  }
  /** `dt`: seconds. */
  update(dt: number): void {
    // The tick falls only from 0 or more, so a hidden tip is left alone. With 0.5 left, a `dt` of
    // 0.75 gives -0.25 and hides it.
    if (this.bossTipTick >= 0 && (this.bossTipTick -= dt) < 0) this.hide();
  }
}
