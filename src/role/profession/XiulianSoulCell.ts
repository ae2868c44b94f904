/*
 * Draws one soul as its title picture and its grade text; the selection mark is left to the owner,
 * which sets selImg itself.
 */
import { Component, type Image, type Label } from '../../platform/ui/controls';
import { soulTitleUrl } from './soulTitles';
import { XiulianMgr } from './XiulianMgr';

/** One soul among the eight. */
export class XiulianSoulCell extends Component {
  declare titleImg: Image;
  declare selImg: Image;
  declare gradeLabel?: Label;

  show(soul: number): void {
    this.titleImg.source = soulTitleUrl(soul);
    if (this.gradeLabel) this.gradeLabel.text = XiulianMgr.ins().getGradeStr(soul);
  }
}
