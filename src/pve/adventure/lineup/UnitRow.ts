/*
 * Base of the rows that draw one unit. New data first clears the marks and then goes to the
 * subclass's `drawUnit`.
 */
import { PanelRow } from '../../../app/PanelRow';
import type { Group, Image, Label, ProgressBar } from '../../../platform/ui/controls';
import type { UnitSlot } from './unitSlots';

/** A unit in a list. */
export abstract class UnitRow<Data extends { typeId: number; gameObjectType: number }> extends PanelRow<Data> implements UnitSlot {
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

  override dataChanged(): void {
    // Hidden before `drawUnit`, which may show them again. Otherwise a row given another unit
    // could keep the marks of the last one.
    for (const mark of [this.selectImg, this.dotImg, this.lockImg]) mark.visible = false;
    this.drawUnit();
  }
  protected abstract drawUnit(): void;
}
