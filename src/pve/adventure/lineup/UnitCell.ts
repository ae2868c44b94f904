/*
 * Declares the parts of a place for `fillSlot` and `emptySlot` to draw on. `declare` creates no
 * fields, so parts assigned by the base class are not overwritten.
 */
import { Component, type Group, type Image, type Label, type ProgressBar } from '../../../platform/ui/controls';
import type { UnitSlot } from './unitSlots';

/** A place in a line-up, in rows and panels. */
export class UnitCell extends Component implements UnitSlot {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare mcGrp?: Group;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare hpBar: ProgressBar;
  declare deadLabel: Label;
  declare selectImg: Image;
  declare dotImg: Image;
  declare lockImg: Image;
  declare freeImg?: Image;
}
