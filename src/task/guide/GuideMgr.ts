import type { SceneNode } from '../../platform/SceneNode';
import { single } from '../../platform/single';

/** pending: the tutorial itself */
export class GuideMgr {
  static ins = single(() => new GuideMgr());
  inGuide(): boolean {
    return false;
  }
  stopGuide(): void {}
  /** Starts the guide that belongs to this task of the main line, if there is one. */
  checkTaskGuide(_taskId: number): void {}
  update(_dt: number): void {}
  /** Where a step points that has no panel of its own. */
  initDefaultRoot(_root: SceneNode): void {}
  onUILayerCreate(_skinBaseName: string): void {}
  onUILayerClose(_skinBaseName: string): void {}
  /** As if the player had tapped it. */
  triggerTargetNodeTab(_node: SceneNode | undefined): void {}
}
