import type { SceneNode } from '../SceneNode';
import { Group } from './Group';
import { Label } from './Label';

/** A caption with its label behind it. It shows only while the label says something. */
export class Captioned extends Group {
  protected override childSizeChanged(child: SceneNode): void {
    const [caption, label] = this.children;
    if (label instanceof Label) caption.visible = label.visible && label.text !== '';
    super.childSizeChanged(child);
  }
}
