/*
 * Draws one goal that earns draws. The count goes from none to all at once: a goal worth 3 reads
 * "0/3" in red until reached, then "3/3" in green.
 */
import { GREEN_COLOR1, RED_COLOR1 } from '../../../common/uiColors';
import { ItemRenderer, type Label } from '../../../platform/ui/controls';

export interface DrawSource {
  text: string;
  /** The draws that the goal earns. */
  count: number;
  reached: boolean;
}
/** What earns draws of a wheel. */
export class ActiveTreasureItem_IR extends ItemRenderer<DrawSource> {
  declare descLabel: Label;
  declare cntLabel: Label;

  override dataChanged(): void {
    const { text, count, reached } = this.data;
    this.descLabel.text = text;
    this.cntLabel.text = `${reached ? count : 0}/${count}`;
    this.cntLabel.textColor = reached ? GREEN_COLOR1 : RED_COLOR1;
  }
}
