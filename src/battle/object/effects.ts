import { SN } from '../../boot/SN';
import type { MCAdv } from '../../engine/mc/MCAdv';
import type { PSParticleSystem } from '../../engine/particle/PSParticleSystem';
import type { SceneNode } from '../../platform/SceneNode';
import { withProps } from '../../platform/withProps';
import { DEF_MCEFF_ANIM, DEF_MCEFF_FRMRATE, EFFECT_LIFE } from './values';

/** How an effect is asked for: a life below 0 is one cycle of it, `scaleTime` how fast its time runs. */
export type EffectArgs = [key: string, x?: number, y?: number, z?: number, life?: number, scale?: number, scaleTime?: number, rotation?: number];
interface Made<Node> {
  node: Node;
  /** Seconds of its own time. */
  life: number;
  scaleTime: number;
}
/** An effect that is not loaded yet does not know its length. */
export const cycleTime = (seconds: number): number => (seconds > 0 ? seconds : EFFECT_LIFE);
const cycle = (life: number, whole: number): number => (life >= 0 ? life : cycleTime(whole));

export function makeParticle([key, x = 0, y = 0, z = 0, life = -1, scale = 1, scaleTime = 1, rotation = 0]: EffectArgs): Made<PSParticleSystem> {
  const node = SN.PSC(key);
  withProps(node, { x, y, zorder: z, scaleX: scale, scaleY: scale, rotation });
  node.setScaleTime(scaleTime);
  return { node, life: cycle(life, node.getCycleTotalTime()), scaleTime };
}
export function makeMcEff([key, x = 0, y = 0, z = 0, life = -1, scale = 1, scaleTime = 1, rotation = 0]: EffectArgs): Made<MCAdv> {
  const node = SN.MCC(key);
  withProps(node, { x, y, zorder: y + z, scaleX: scale, scaleY: scale, rotation, frameRate: DEF_MCEFF_FRMRATE * scaleTime });
  node.playAnimation(DEF_MCEFF_ANIM, 1);
  return { node, life: cycle(life, node.getAniFrmCount(DEF_MCEFF_ANIM) / DEF_MCEFF_FRMRATE), scaleTime };
}

interface Effect {
  node: SceneNode;
  cur_life: number;
  max_life: number;
  scale_time: number;
  /** Units a second, of what flies. */
  speed_x: number;
  speed_y: number;
}

/** Effects that leave the display when their time is over. */
export class TimedEffects {
  readonly list: Effect[] = [];

  add<Node extends SceneNode>({ node, life, scaleTime }: Made<Node>, speed_x = 0, speed_y = 0): Node {
    this.list.push({ node, cur_life: 0, max_life: life, scale_time: scaleTime, speed_x, speed_y });
    return node;
  }
  /** All whose time is over go. */
  dropExpired(dt: number): void {
    for (let i = this.list.length - 1; i >= 0; i--) if (this.age(this.list[i], dt)) this.drop(i);
  }
  /** From the newest on; only one goes, and those that are older than it don't age then. */
  dropOneExpired(dt: number): void {
    for (let i = this.list.length - 1; i >= 0; i--) if (this.age(this.list[i], dt)) return this.drop(i);
  }
  clear(): void {
    for (const { node } of this.list.splice(0)) node.removeSelf();
  }

  /** Whether its time is over. What flies moves only if it does so both ways: authored effects rely on it. */
  private age(effect: Effect, dt: number): boolean {
    effect.cur_life += dt * effect.scale_time;
    if (effect.speed_x && effect.speed_y) {
      effect.node.x += effect.speed_x * dt;
      effect.node.y += effect.speed_y * dt;
    }
    return effect.cur_life > effect.max_life;
  }
  private drop(index: number): void {
    this.list[index].node.removeSelf();
    this.list.splice(index, 1);
  }
}
