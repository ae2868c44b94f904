import { single } from './single';
import { type Point, SceneNode } from './SceneNode';

/** The root of the display list. */
export class Stage extends SceneNode {
  static ins = single(() => new Stage());
  override onStage = true;
  override name = 'stage';
}

/** On the stage. */
export const middle = (node: SceneNode): Point => node.localToGlobal(node.width / 2, node.height / 2);
/** Whether a tap on its middle reaches it: it is shown, and nothing lies over it. */
export function isReachable(node: SceneNode): boolean {
  const { x, y } = middle(node);
  return node.contains(Stage.ins().hitTest(x, y));
}
