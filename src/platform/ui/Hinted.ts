import type { SceneNode } from '../SceneNode';
import { Group } from './Group';
import { List, Scroller } from './lists';

/** Words with a scroller over them. They show only while the list in it has no rows. */
export class Hinted extends Group {
  protected override childSizeChanged(child: SceneNode): void {
    const [words, scroller] = this.children;
    if (scroller instanceof Scroller) words.visible = !(scroller.viewport instanceof List && scroller.viewport.dp?.length);
    super.childSizeChanged(child);
  }
}
