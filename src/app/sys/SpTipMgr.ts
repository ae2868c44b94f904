import { single } from '../../platform/single';
import { SceneNode } from '../../platform/SceneNode';

/** Effects that play above every scene. pending */
export class SpTipMgr {
  static ins = single(() => new SpTipMgr());
  private readonly container = new SceneNode();
  attach(parent: SceneNode): void {
    parent.addChild(this.container);
  }
  update(_dt: number): void {}
}
