import type { FcComp } from '../common/uiFormat';
import { Component, type Group, type Image, type Label } from '../platform/ui/controls';

/** A fighting capacity in its own frame. */
export class FcCell extends Component implements FcComp {
  declare fcLabel: Label;
  /** The ground, which some skins do without. */
  declare fcBgImg?: Image;
  declare fcGrp?: Group;
}
