import { Component, type Image } from '../../platform/ui/controls';

/** The chest of a stage on a treasure map, with the stars that the role has won there. */
export class BaowuCell extends Component {
  /** Around the selected one. */
  declare bgImg: Image;
  declare iconImg: Image;
  declare hadGetImg: Image;
  declare statImg1: Image;
  declare statImg2: Image;
  declare statImg3: Image;

  show(stars: number, passed: boolean): void {
    this.numbered(this.statImg1).forEach((img, i) => (img.source = i < stars ? '96xingxing1' : '96xingxing2'));
    this.hadGetImg.visible = passed;
    this.iconImg.source = passed ? '96baoxiang2' : '96baoxiang';
  }
}
