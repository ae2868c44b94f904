import { SceneNode } from '../../platform/SceneNode';
import { single } from '../../platform/single';

/** Draws less after a while without a touch. pending: the countdown and its overlay */
export class SavePowerMgr {
  static ins = single(() => new SavePowerMgr());
  private readonly container = new SceneNode();

  attach(parent: SceneNode): void {
    parent.addChild(this.container);
  }
  isInSavePowerMode(): boolean {
    return false;
  }
  /** An idle fight was won; the overlay counts them. */
  statisticsMonsterAwardTick(): void {}
  resetEnterSavePowerTick(): void {}
  update_1s(_dt: number): void {}
  exit(): void {}
}
