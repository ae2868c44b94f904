import type { SceneNode } from '../../platform/SceneNode';
import type { Label } from '../../platform/ui/controls';

/** Writes a description; where it needs more room than the skin gave it, its frame grows with it. Gives back by how much. */
export function growTip(frame: SceneNode | undefined, label: Label, markup: string): number {
  const room = label.height;
  label.htmlText = markup;
  const more = label.textHeight - room;
  if (more <= 0) return 0;
  if (frame) frame.height += more;
  label.height = label.textHeight;
  return more;
}
