import type { SceneNode } from '../SceneNode';
import { Group } from './Group';
import { List, Scroller } from './lists';

/** Words with a scroller or a group over them. They show only while the list in it has no rows, or while nothing in the group shows. */
export class Hinted extends Group {
  protected override childSizeChanged(child: SceneNode): void {
    const [words, filled] = this.children;
    if (filled instanceof Scroller) words.visible = !(filled.viewport instanceof List && filled.viewport.dp?.length);
    else if (filled) words.visible = !filled.children.some(({ visible }) => visible);
    super.childSizeChanged(child);
  }
}
