import { PanelRow } from '../../../app/PanelRow';
import { show } from '../../../common/item/cellParts';
import type { Image, Label, Parts, ProgressBar } from '../../../platform/ui/controls';
import { segmentValue } from '../../base/progress';

export interface DialProgress {
  maxValue: number;
  curValue: number;
  /** The marks on the bar. */
  scaleList: readonly number[];
}
/** Pixels between a mark's number and the end of its share, and by how much its ground is wider. */
const GAP = 1;
const RIM = 2;

/** How often the dial was turned. The marks lie evenly, whatever their numbers. */
export class GodEquipActivityBar_item_IR extends PanelRow<DialProgress> {
  declare bar: ProgressBar;
  declare scaleLabelList: Parts<Label, 8>;
  declare scaleImgList: Parts<Image, 8>;

  override dataChanged(): void {
    const { maxValue, curValue, scaleList } = this.data;
    this.bar.maximum = maxValue;
    this.bar.value = segmentValue(curValue, scaleList, maxValue);
    const grounds = this.scaleImgList;
    this.scaleLabelList.forEach((label, i) => {
      show(i < scaleList.length, label, grounds[i]);
      if (i < scaleList.length) this.place(label, grounds[i]!, i);
    });
  }
  private place(label: Label, ground: Image, i: number): void {
    const { scaleList } = this.data;
    const end = this.bar.x + (this.bar.width * (i + 1)) / scaleList.length;
    label.text = String(scaleList[i]);
    label.x = end - GAP - label.width;
    ground.width = label.width + RIM;
    ground.x = end - ground.width;
  }
}
