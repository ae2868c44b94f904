import { Component, type Image, type Label, type Parts } from '../../platform/ui/controls';

/** The chest of a stage on a treasure map, with the stars that the role has won there. */
export class BaowuCell extends Component {
  /** A frame around the selected treasure. */
  declare bgImg: Image;
  declare iconImg: Image;
  declare hadGetImg: Image;
  /** The treasure's place on the way. */
  declare orderLabel: Label;
  declare statImgList: Parts<Image, 3>;

  show(stage: number, stars: number, passed: boolean): void {
    this.orderLabel.text = String(stage);
    this.statImgList.forEach((img, i) => (img.source = i < stars ? '96xingxing1' : '96xingxing2'));
    this.hadGetImg.visible = passed;
    this.iconImg.source = passed ? '96baoxiang2' : '96baoxiang';
  }
}
