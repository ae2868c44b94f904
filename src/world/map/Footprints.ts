/*
 * Drops a particle on the ground where a player walks once its footprint is due, and takes it away
 * when its time is up. update needs the seconds since its last call: it adds new footprints first
 * and then ages the whole list. That list pairs each particle with its remaining life, so a
 * particle must join or leave the ground and the list together.
 */
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import type { PSParticleSystem } from '../../engine/particle/PSParticleSystem';
import { AuxType_footprint } from '../../ids/auxTypes';
import type { SceneNode } from '../../platform/SceneNode';
import { withProps } from '../../platform/withProps';
import { SkinFootprintCfg } from '../../role/skin/SkinFootprintCfg';
import { SkinMgr } from '../../role/skin/SkinMgr';
import type { Player } from '../actor/Player';
import { MAX_FOOTPRINT } from './values';

interface Footprint {
  particle: PSParticleSystem;
  /** Seconds left. */
  life: number;
}

/** What players leave behind them when they walk. */
export class Footprints {
  private readonly _footprints: Footprint[] = [];

  constructor(private readonly ground: SceneNode) {}

  /** Other players' footprints are hidden with them. */
  update(dt: number, players: ReadonlyMap<number, Player>): void {
    const setting = SysSettingMgr.ins();
    // Hiding footprints or reaching the limit only stops new ones; expire still runs below, so
    // those already on the ground run out as usual.
    if (!setting.getHideFootprint() && this._footprints.length < MAX_FOOTPRINT) {
      const others = !setting.getHideOtherPlayer();
      for (const player of players.values()) {
        if (player.getFootprint() > 0 && player.getFootprintTick() <= 0 && (others || player.mainPlayer)) this.add(player);
      }
    }
    this.expire(dt);
  }

  private add(player: Player): void {
    // Without the reset the tick would stay at 0 or less and the player would drop another
    // particle on the next update.
    player.resetFootprintTick();
    const particle = SN.PSC(SkinMgr.ins().getCfg(AuxType_footprint).getSkinResKey(player.getFootprint()));
    const scale = SkinFootprintCfg.FOOTPRINT_SCALE_SCENE;
    withProps(particle, { x: player.x, y: player.y, zorder: player.y, scaleX: scale, scaleY: scale, touchEnabled: false }); // under every actor
    particle.setCycle(false);
    this.ground.addChild(particle);
    this._footprints.push({ particle, life: GlobalUtil.ins().getValue('footprint_life') });
  }
  private expire(dt: number): void {
    // Goes backwards because splice moves later entries down; going forwards would skip the one
    // after each removal.
    for (let i = this._footprints.length - 1; i >= 0; i--) {
      const footprint = this._footprints[i];
      footprint.life -= dt;
      if (footprint.life > 0) continue;
      footprint.particle.removeSelf();
      this._footprints.splice(i, 1);
    }
  }
  get count(): number {
    return this._footprints.length;
  }
  clear(): void {
    // splice(0) empties the list in place and hands back its former entries.
    for (const { particle } of this._footprints.splice(0)) particle.removeSelf();
  }
}
