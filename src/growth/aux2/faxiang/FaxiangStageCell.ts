import { Component, type Image } from '../../../platform/ui/controls';

/** One of the nine stars of a stage. */
export class FaxiangStageCell extends Component {
  declare starImg: Image;
  /** A frame round the last star that is lit. */
  declare selImg: Image;

  light(lit: boolean, last: boolean): void {
    this.starImg.source = lit ? '203_shengjie04' : '203_shengjie03';
    this.selImg.visible = last;
  }
}
