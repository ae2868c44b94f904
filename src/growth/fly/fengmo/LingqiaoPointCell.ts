import { show } from '../../../common/item/cellParts';
import { setGrey } from '../../../common/uiTouch';
import { Component, type Image } from '../../../platform/ui/controls';

/** A point of a qishu: a star, or a book at the end of a stage. */
export class LingqiaoPointCell extends Component {
  declare starImg: Image;
  declare bookImg: Image;

  showPoint(isBook: boolean, lit: boolean): void {
    show(isBook, this.bookImg);
    show(!isBook, this.starImg);
    for (const img of [this.starImg, this.bookImg]) setGrey(img, !lit);
  }
}
