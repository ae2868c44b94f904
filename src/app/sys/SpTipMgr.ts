import { SN } from '../../boot/SN';
import { centred, Overlay } from '../../common/tip/Overlay';
import { DEF_ANIM } from '../../common/uiValues';
import type { SceneNode } from '../../platform/SceneNode';
import { single } from '../../platform/single';

/** Effects that play once above every scene. */
export class SpTipMgr extends Overlay {
  static ins = single(() => new SpTipMgr());
  static readonly ORI_X = 320;
  static readonly ORI_Y = 400;
  /** Seconds. */
  static readonly DEF_LIFE = 5;
  private readonly tips: { node: SceneNode; life: number }[] = [];

  addParticleTip(key: string, dx = 0, dy = 0, scaleTime = 1): void {
    const particles = SN.PSC(key);
    particles.setScaleTime(scaleTime);
    this.add(particles, dx, dy, SpTipMgr.DEF_LIFE);
  }
  /** `life` in seconds. */
  addMcParticleTip(key: string, dx = 0, dy = 0, life = 1, frameRate = 10): void {
    const clip = SN.MCC(key);
    clip.playAnimation(DEF_ANIM, 1);
    clip.frameRate = frameRate;
    this.add(clip, dx, dy, life);
  }
  private add(node: SceneNode, dx: number, dy: number, life: number): void {
    node.x = centred(SpTipMgr.ORI_X + dx);
    node.y = SpTipMgr.ORI_Y + dy;
    node.touchEnabled = false;
    this.container.addChild(node);
    this.tips.push({ node, life });
  }

  /** At most one ends in a frame, and those behind it wait. */
  override update(dt: number): void {
    for (let i = 0; i < this.tips.length; i++) {
      this.tips[i].life -= dt;
      if (this.tips[i].life < 0) return this.remove(i);
    }
  }
  private remove(index: number): void {
    const [{ node }] = this.tips.splice(index, 1);
    if (node.parent === this.container) node.removeSelf(); // else its pool has handed it to another user
  }
}
