/*
 * Lays out one line of a price: caption, icon, amount held and "/cost".
 */
import { GREEN_COLOR1, RED_COLOR1 } from '../../common/uiColors';
import { centerHorzImgAndLabels } from '../../common/uiCenter';
import { Component, type Image, type Label } from '../../platform/ui/controls';

/**
 * The size travels with the picture, since show() sets both on the same image.
 */
export interface CostIcon {
  source: string;
  width: number;
  height: number;
}

/** What the next step costs, beside what the player has of it. */
export class StepCostCell extends Component {
  declare costLabel: Label;
  declare costImg: Image;
  declare totalLabel: Label;
  declare countLabel: Label;

  show(icon: CostIcon, total: number, cost: number): void {
    this.costImg.source = icon.source;
    this.costImg.width = icon.width;
    this.costImg.height = icon.height;
    this.totalLabel.text = String(total);
    // Holding exactly the cost is enough: 5 of 5 is green, 4 of 5 red.
    this.totalLabel.textColor = total >= cost ? GREEN_COLOR1 : RED_COLOR1;
    this.countLabel.text = `/${cost}`;
    // Comes last because the texts and the icon size set above decide how wide the row is.
    centerHorzImgAndLabels([this.costLabel, this.costImg, this.totalLabel, this.countLabel]);
  }
}
