import type { FcComp } from '../common/uiFormat';
import { Component, type Group, type Image, type Label } from '../platform/ui/controls';

/** A fighting capacity in its own frame. */
export class FcCell extends Component implements FcComp {
  declare fcLabel: Label;
  /** Of skins that can do without their ground. */
  declare fcBgImg?: Image;
  declare fcGrp?: Group;
}
