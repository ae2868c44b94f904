/*
 * Puts particle and movie-clip effects on one child-sorted layer and shakes the whole stage. Each
 * effect enters a timed list as it joins the layer; the update methods pass the elapsed time to
 * those lists, and clearing empties both. A shake moves this node itself, so everything on the
 * stage moves with it, and one flag keeps shakes from overlapping.
 */
import type { MCAdv } from '../../engine/mc/MCAdv';
import { MathUtil } from '../../engine/MathUtil';
import type { PSParticleSystem } from '../../engine/particle/PSParticleSystem';
import { VectorUtil } from '../../engine/VectorUtil';
import { SceneNode } from '../../platform/SceneNode';
import { Tween } from '../../platform/Tween';
import { type EffectArgs, makeMcEff, makeParticle, TimedEffects } from '../object/effects';

const SHAKE = { by: 5, ms: 60 };

/** Where fighters and effects stand among each other: what is further down is in front. */
export class EffectStage extends SceneNode {
  protected readonly _entityLayer = new SceneNode();
  private readonly _particleDatas = new TimedEffects();
  private readonly _mcEffDatas = new TimedEffects();
  private _screenShocking = false;

  constructor() {
    super();
    this._entityLayer.$sortChildren = true;
  }

  createParticle(...args: EffectArgs): PSParticleSystem {
    return this.addParticle(args);
  }
  /** The speeds are in units a second. */
  createFlightParticle(...args: [...Required<EffectArgs>, speedX: number, speedY: number]): PSParticleSystem {
    const [key, x, y, z, life, scale, scaleTime, rotation, speedX, speedY] = args;
    return this.addParticle([key, x, y, z, life, scale, scaleTime, rotation], speedX, speedY);
  }
  private addParticle(args: EffectArgs, speedX = 0, speedY = 0): PSParticleSystem {
    const made = makeParticle(args);
    // Adds the starting height to the zorder that the effect already has, so that sorting puts a
    // lower effect in front.
    made.node.zorder += made.node.y;
    return this._entityLayer.addChild(this._particleDatas.add(made, speedX, speedY));
  }
  createMcEff(...args: EffectArgs): MCAdv {
    return this._entityLayer.addChild(this._mcEffDatas.add(makeMcEff(args)));
  }
  updateParticle(dt: number): void {
    this._particleDatas.dropOneExpired(dt);
  }
  updateMcEff(dt: number): void {
    this._mcEffDatas.dropOneExpired(dt);
  }
  protected clearEffects(): void {
    this._particleDatas.clear();
    this._mcEffDatas.clear();
  }

  /** In a random direction when none is given. */
  shockScreen(dx = 0, dy = 0): void {
    // A shock that comes during another is dropped, or two tweens would pull at the same position.
    if (this._screenShocking) return;
    this._screenShocking = true;
    // A given direction is not normalized: (1, 0) moves the stage 5 units left in 60 ms and back
    // in another 60.
    const [x, y] = dx || dy ? [dx, dy] : VectorUtil.calcNormalize(MathUtil.randInRange(-10, 10), MathUtil.randInRange(-10, 10));
    Tween.get<EffectStage>(this)
      .to({ x: -x * SHAKE.by, y: -y * SHAKE.by }, SHAKE.ms)
      .to({ x: 0, y: 0 }, SHAKE.ms)
      .call(() => (this._screenShocking = false));
  }
  /** It stands at rest. */
  protected stopShock(): void {
    // Removing the tween also removes its final callback, so the flag must be reset by hand or
    // later shocks would be ignored.
    Tween.removeTweens(this);
    this._screenShocking = false;
    this.x = this.y = 0;
  }
}
