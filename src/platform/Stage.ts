import { single } from './single';
import { SceneNode } from './SceneNode';

/** The root of the display list. */
export class Stage extends SceneNode {
  static ins = single(() => new Stage());
  override onStage = true;
  override name = 'stage';
}
