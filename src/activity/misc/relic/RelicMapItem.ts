import type { SceneNode } from '../../../platform/SceneNode';
import { Component, type Group, type Image, type Label } from '../../../platform/ui/controls';

/** A quarter on the map of the ruins. */
export class RelicMapItem extends Component {
  declare touchBtn: SceneNode;
  /** Marks where the quarter lies. */
  declare posImg: Image;
  declare bgImg: Image;
  declare costGrp: Group;
  declare costLabel: Label;
  declare progressLabel: Label;
  declare hasDrawImg: SceneNode;
}
