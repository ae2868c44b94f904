import { single } from '../platform/single';
import { SceneNode } from '../platform/SceneNode';

/** Coins that fly to their counter. pending */
export class CoinEffMgr {
  static ins = single(() => new CoinEffMgr());
  private readonly container = new SceneNode();

  /** Kind 0 coins, 1 bound gold, 2 gold. */
  play(_kind: number, _count: number, _x = 320, _y = 400, _rangeW = 300, _rangeH = 100): void {}
  attach(parent: SceneNode): void {
    parent.addChild(this.container);
  }
  update(_dt: number): void {}
}
