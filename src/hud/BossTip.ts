/*
 * Shows a tip on a HUD when a world boss or a boss of the forbidden land revives. A message leads
 * through one of the two refresh methods, which gather monster, level and name from their own
 * config, into tell(), which fills the group and starts the countdown. The HUD has to call
 * initBossTipGrp() and listen() once and update() regularly, or the tip would never run out. There
 * is one group, so a newer boss replaces the one on show.
 */
import { MonsterCfg } from '../battle/MonsterCfg';
import { SN } from '../boot/SN';
import { openPanel } from '../common/openPanel';
import { NetMsg_JINDIBOSS_onJindiBossReviveNty, NetMsg_WORLDBOSS_onBossReviveNty } from '../ids/netMessages';
import { Panel_BossUI, Panel_JindiBossUI } from '../ids/panels';
import type { Group, Image, Label } from '../platform/ui/controls';
import { JindiBossCfg } from '../pve/mapBoss/JindiBossCfg';
import { Tab_WorldBoss } from '../pve/boss/bossTabs';
import { WorldBossCfg } from '../pve/boss/WorldBossCfg';
import { UILayerMgr } from '../app/UILayerMgr';
import type { HudPanel } from './HudPanel';
import { BOSS_TIP_TIME } from './values';

/** A HUD with a place for the tip in its skin. */
interface Host extends HudPanel {
  bossTipGrp: Group;
  bossTipIconImg: Image;
  bossTipLabel: Label;
  refreshGrpVisible(): void;
}
interface Boss {
  monsterId: number;
  lv: number;
  name: string;
}
type Place = readonly [x: number, y: number];

/** Says for a while that a boss is back. */
export class BossTip {
  /** Seconds left; below 0 nothing is said. */
  bossTipTick = -1;
  /** Where a tap leads. */
  private panel = Panel_BossUI;

  /** `places`: for world bosses and those of the forbidden land, where they differ. */
  constructor(
    private readonly hud: Host,
    private readonly places?: readonly [world: Place, jindi: Place],
  ) {}

  /**
   * The tap reads `panel` when it happens, so it leads to the boss reported last. Only the world
   * boss panel is given a tab to open on.
   */
  initBossTipGrp(): void {
    this.hud.bossTipGrp.visible = false;
    this.hud.bindTap(this.hud.bossTipGrp, () => {
      this.hide();
      openPanel(this.panel, this.panel === Panel_BossUI ? { tabType: Tab_WorldBoss } : undefined);
    });
  }
  listen(): void {
    this.hud.addNetMsgHdlr(NetMsg_WORLDBOSS_onBossReviveNty, ({ bossId }) => this.refreshBossTip(bossId));
    this.hud.addNetMsgHdlr(NetMsg_JINDIBOSS_onJindiBossReviveNty, ({ bossId }) => this.refreshJindiBossTip(bossId));
  }
  refreshBossTip(bossId: number): void {
    const cfg = WorldBossCfg.ins();
    const boss = { monsterId: cfg.getMonsterId(bossId), lv: cfg.getUnlockLv(bossId), name: cfg.getName(bossId) };
    this.tell(Panel_BossUI, bossId, boss, this.places?.[0]);
  }
  refreshJindiBossTip(bossId: number): void {
    const cfg = JindiBossCfg.ins();
    const boss = { monsterId: cfg.getMonsterId(bossId), lv: cfg.getMonsterLv(bossId), name: cfg.getMonsterName(bossId) };
    this.tell(Panel_JindiBossUI, bossId, boss, this.places?.[1]);
  }
  /**
   * If the panel for this kind of boss is already open, nothing changes, not even a tip that is
   * still running. Otherwise an id of 0 or less takes the tip away.
   */
  private tell(panel: number, bossId: number, { monsterId, lv, name }: Boss, place?: Place): void {
    const { hud } = this;
    if (UILayerMgr.ins().hasUILayer(panel)) return;
    if (bossId <= 0) return this.hide();
    this.panel = panel;
    this.bossTipTick = BOSS_TIP_TIME;
    // Must come after the countdown is set: MainTownUI, for one, derives the group's visibility
    // from `bossTipTick`.
    hud.refreshGrpVisible();
    // Without a place the group stays where it is.
    if (place) [hud.bossTipGrp.x, hud.bossTipGrp.y] = place;
    hud.bossTipIconImg.source = `resource/image/auxicon/${MonsterCfg.ins().getModelId(monsterId)}.png`;
    hud.bossTipLabel.text = lv + SN.GS('ji') + name;
  }
  private hide(): void {
    this.bossTipTick = -1;
    this.hud.bossTipGrp.visible = false;
  }
  /** `dt`: seconds. */
  update(dt: number): void {
    // At -1 the first test fails and nothing is subtracted. With 0.5 left and a `dt` of 0.6 the
    // result is below 0 and hide() sets it back to -1; exactly 0 still shows.
    if (this.bossTipTick >= 0 && (this.bossTipTick -= dt) < 0) this.hide();
  }
}
