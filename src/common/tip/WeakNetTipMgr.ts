import { single } from '../../platform/single';
import { SceneNode } from '../../platform/SceneNode';

/** The spinner of a weak connection. pending */
export class WeakNetTipMgr {
  static ins = single(() => new WeakNetTipMgr());
  private readonly container = new SceneNode();

  showTip(): void {}
  hideTip(): void {}
  attach(parent: SceneNode): void {
    parent.addChild(this.container);
  }
  update(_dt: number): void {}
}
