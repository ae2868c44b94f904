import * as UIUtil from '../../../common/UIUtil';
import { type Button, Component, type Image, type Label } from '../../../platform/ui/controls';
import { buffLine } from './buffLines';
import { TSLXUtil } from './TSLXUtil';

/** A buff that a stage offers. */
export class BuffOfferCell extends Component {
  declare difficultyBgImg: Image;
  declare attrImg: Image;
  declare attrIconImg: Image;
  declare attrLabel: Label;
  /** The price of the buff, where it is sold for stars. */
  declare costLabel?: Label;
  declare selectBtn: Button;
  declare selImg: Image;

  /** `place`: from 1; `value` in ten thousandths. */
  show(place: number, attrType: number, value: number): void {
    this.difficultyBgImg.source = TSLXUtil.difficulty2BgUrl(place);
    this.attrImg.source = TSLXUtil.attrType2Url(attrType);
    this.attrIconImg.source = TSLXUtil.attrType2IconUrl(attrType);
    this.attrLabel.htmlText = buffLine(attrType, value);
  }
  /** Shows that one of the offers has been chosen: this one, or another. */
  showChosen(isThis: boolean, isAny: boolean): void {
    this.selImg.visible = isThis;
    this.touchChildren = !isAny;
    UIUtil.setGrey(this.selectBtn, isAny);
  }
}
