/*
 * Shows one peach by its grade, with icon and name images looked up in PeachPartyUtil. The
 * selection mark is switched separately, so a new grade leaves it as it was.
 */
import { show } from '../../../common/item/cellParts';
import { Component, type Image } from '../../../platform/ui/controls';
import { PeachPartyUtil } from './PeachPartyUtil';

/** A peach on the tree. */
export class PeachCell extends Component {
  declare iconImg: Image;
  declare nameImg: Image;
  declare selectImg: Image;

  showGrade(grade: number): void {
    this.iconImg.source = PeachPartyUtil.getPeachIconImg(grade);
    this.nameImg.source = PeachPartyUtil.getPeachNameImg(grade);
  }
  select(on: boolean): void {
    show(on, this.selectImg);
  }
}
