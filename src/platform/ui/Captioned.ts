import type { SceneNode } from '../SceneNode';
import { Group } from './Group';
import { Label } from './Label';

const IS_AMOUNT = /[\d)]$/;

/** A caption with its label behind it, which shows only while the label says something. A unit may follow, for a bare number. */
export class Captioned extends Group {
  protected override childSizeChanged(child: SceneNode): void {
    const [caption, label, unit] = this.children;
    if (label instanceof Label) caption.visible = label.visible && label.text !== '';
    if (unit) unit.visible = caption.visible && IS_AMOUNT.test((label as Label).text);
    super.childSizeChanged(child);
  }
}
