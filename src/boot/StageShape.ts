import { single } from '../platform/single';
import { gaproxy } from './gaproxy';
import { SceneMgr } from './SceneMgr';

/**
 * Layouts are fitted once, when they are made. So a stage whose window was turned or resized takes its new shape between two scenes.
 * Log-in and world are made anew as soon as nothing takes the player up.
 */
export class StageShape {
  static ins = single(() => new StageShape());
  private change: (() => void) | null = null;

  /** `change` gives the stage and its root their new size. */
  offer(change: (() => void) | null): void {
    this.change = change;
    if (change) SceneMgr.ins().rebuildAccountScene();
  }
  isWaiting(): boolean {
    return !!this.change;
  }
  /** No scene is shown. */
  take(): void {
    const { change } = this;
    if (!change) return;
    this.change = null;
    change();
    gaproxy().clearUICache(); // what was kept from scene to scene has the old shape
  }
}
