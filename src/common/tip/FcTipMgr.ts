import { single } from '../../platform/single';
import { SceneNode } from '../../platform/SceneNode';

/** Tells the player that the fighting capacity has grown. pending */
export class FcTipMgr {
  static ins = single(() => new FcTipMgr());
  private readonly container = new SceneNode();

  showTip(_fc: number, _add: number): void {}
  hideTip(): void {}
  attach(parent: SceneNode): void {
    parent.addChild(this.container);
  }
  update(_dt: number): void {}
}
