import { bindTap } from '../../../boot/touch';
import { lettering } from '../../../common/picture';
import { serverName } from '../../../common/rank/person';
import { underline } from '../../../common/uiTouch';
import { sameId } from '../../../engine/ids';
import { type Button, Component, type Image, type Label, type Parts } from '../../../platform/ui/controls';
import type { UserInfo } from '../../../role/UserInfo';

const WIN_IMG = '148sheng';
const FAIL_IMG = '148bai';

/** One of the three games of a match: who has won it, and the way to see it. */
export class CupGameCell extends Component {
  declare gameImg: Image;
  declare nameLabelList: Parts<Label, 2>;
  declare resultImgList: Parts<Image, 2>;
  declare recordLabel: Label;
  declare fightingBtn: Button;

  onWatch(replay: () => void, live?: () => void): void {
    underline(this.recordLabel);
    bindTap(this.recordLabel, replay);
    if (live) bindTap(this.fightingBtn, live);
  }
  /** `word` is the name of a lettering. The rivals may still be unknown. */
  show(word: string, rivals: readonly [UserInfo, UserInfo] | null, winner: number, isFighting: boolean): void {
    this.gameImg.source = lettering(word);
    this.nameLabelList.forEach((label, i) => (label.text = rivals ? serverName(rivals[i]!.name, rivals[i]!.id) : ''));
    this.resultImgList.forEach((image, i) => {
      image.source = sameId(rivals?.[i]!.id, winner) ? WIN_IMG : FAIL_IMG;
      image.visible = !isFighting && !!rivals;
    });
    this.recordLabel.visible = !isFighting;
    this.fightingBtn.visible = isFighting;
  }
}
