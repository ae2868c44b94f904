import { bindTap } from '../../../boot/touch';
import { serverName } from '../../../common/rank/person';
import { underline } from '../../../common/uiTouch';
import { sameId } from '../../../engine/ids';
import { type Button, Component, type Image, type Label } from '../../../platform/ui/controls';
import type { UserInfo } from '../../../role/UserInfo';

const WIN_IMG = '148sheng';
const FAIL_IMG = '148bai';

/** One of the three games of a match: who has won it, and the way to see it. */
export class CupGameCell extends Component {
  declare gameImg: Image;
  declare nameLabel1: Label;
  declare nameLabel2: Label;
  declare resultImg1: Image;
  declare resultImg2: Image;
  declare recordLabel: Label;
  declare fightingBtn: Button;

  onWatch(replay: () => void, live?: () => void): void {
    underline(this.recordLabel);
    bindTap(this.recordLabel, replay);
    if (live) bindTap(this.fightingBtn, live);
  }
  /** `word` is the name of a lettering. */
  show(word: string, rivals: readonly [UserInfo, UserInfo], winner: number, isFighting: boolean): void {
    this.gameImg.source = `resource/ui/meishuzi/${word}.png`;
    [this.nameLabel1, this.nameLabel2].forEach((label, i) => (label.text = serverName(rivals[i]!.name, rivals[i]!.id)));
    [this.resultImg1, this.resultImg2].forEach((image, i) => {
      image.source = sameId(rivals[i]!.id, winner) ? WIN_IMG : FAIL_IMG;
      image.visible = !isFighting;
    });
    this.recordLabel.visible = !isFighting;
    this.fightingBtn.visible = isFighting;
  }
}
