import { SceneNode } from '../platform/SceneNode';

/** The stage on which a battle plays, above the map. pending: all but its ticks */
export class BattleLayer extends SceneNode {
  update(_dt: number): void {}
  update_1s(_dt: number): void {}
}
