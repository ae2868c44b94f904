/*
 * Previews a footprint skin by moving a dressed figure back and forth and dropping particles
 * behind it. `initMc` builds the figure once; after that `update` drives everything by `dt`, in
 * seconds. Each frame it moves the group, leaves a print when the countdown has run out, then ages
 * the prints and removes those whose life is over. The direction, the countdown and the list of
 * live prints are the state carried between frames.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import { McCompGrp } from '../../common/McCompGrp';
import type { PSParticleSystem } from '../../engine/particle/PSParticleSystem';
import * as Aux from '../../ids/auxTypes';
import type { Button, Group } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { SkinFootprintCfg } from '../../role/skin/SkinFootprintCfg';
import { SkinMgr } from '../../role/skin/SkinMgr';
import { AuxMgr } from './AuxMgr';

/** Pixels a second. */
const DEF_SPEED = 100;

/** The role runs to and fro and leaves its footprints. */
export class FootprintPreviewUI extends PanelUILayer<{ skinId: number }> {
  declare closeBtn: Button;
  declare mcGrp: Group;
  private run_right = true;
  /**
   * Seconds until the next print. Starting at 0 makes the first update leave one at once.
   */
  private footprint_tick = 0;
  private footprints: { particle: PSParticleSystem; life: number }[] = [];

  /**
   * Goes through a method so that a subclass can change the skin by overriding `getPskinName`.
   */
  get pskinName(): string {
    return this.getPskinName();
  }
  protected getPskinName(): string {
    return 'footprintPreviewUISkin';
  }

  protected override initCommon(): void {
    this.bindTap(this.closeBtn, () => this.close());
    this.initMc();
  }
  protected initMc(): void {
    const profession = RoleMgr.ins().getProfession();
    const look = (auxType: number): number => AuxMgr.ins().getMgr(auxType).calcCompSkinId();
    const figure = this.mcGrp.addChild(new McCompGrp(profession));
    // Bottom centre of the group, so the figure's origin stands on its lower edge.
    figure.x = this.mcGrp.width / 2;
    figure.y = this.mcGrp.height;
    figure.refresh({
      [Aux.AuxType_role]: profession,
      [Aux.AuxType_fashion]: SkinMgr.ins().getMgr(Aux.AuxType_fashion).getSkinId(),
      ...Object.fromEntries([Aux.AuxType_mount, Aux.AuxType_wing, Aux.AuxType_shenbing].map((auxType) => [auxType, look(auxType)])),
    });
    figure.runfront();
  }

  override update(dt: number): void {
    super.update(dt);
    this.run(dt);
    this.footprint_tick -= dt;
    if (this.footprint_tick <= 0) this.leaveFootprint();
    // A print left in this same frame is aged too. Particles are taken off the stage before the
    // filter drops them, since afterwards nothing here would refer to them.
    for (const print of this.footprints) print.life -= dt;
    for (const { particle } of this.footprints.filter(({ life }) => life <= 0)) particle.removeSelf();
    this.footprints = this.footprints.filter(({ life }) => life > 0);
  }
  private run(dt: number): void {
    const { mcGrp } = this;
    const half = mcGrp.width / 2;
    // `x` is treated as the group's middle: with a group 200 wide in a parent of 600, it runs
    // between 100 and 500.
    const edge = this.run_right ? (mcGrp.parent?.width ?? 0) - half : half;
    mcGrp.x += (this.run_right ? 1 : -1) * DEF_SPEED * dt;
    if (this.run_right ? mcGrp.x <= edge : mcGrp.x >= edge) return;
    mcGrp.x = edge; // a long frame must not carry it out of sight
    this.run_right = !this.run_right;
    // Mirrors the group at each turn so that the figure faces the way it runs.
    mcGrp.scaleX *= -1;
  }
  private leaveFootprint(): void {
    const { mcGrp } = this;
    // The countdown is set afresh, not added to, so a long frame leaves one print and not several.
    this.footprint_tick = GlobalUtil.ins().getValue('footprint_interval');
    const particle = SN.PSC(SkinMgr.ins().getCfg(Aux.AuxType_footprint).getSkinResKey(this.data.skinId));
    particle.setCycle(false);
    particle.x = mcGrp.x;
    particle.y = mcGrp.y;
    particle.scaleX = particle.scaleY = SkinFootprintCfg.FOOTPRINT_SCALE_SCENE;
    // Added to the group's parent, so the print stays where it fell while the group runs on; index
    // 0 puts it behind the other children.
    mcGrp.parent?.addChildAt(particle, 0);
    this.footprints.push({ particle, life: GlobalUtil.ins().getValue('footprint_life') });
  }
}
