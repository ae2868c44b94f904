import { SN } from '../../boot/SN';
import { RoleCfg } from '../../boot/RoleCfg';
import { fillRole } from '../../common/rank/person';
import { GREEN_COLOR1, RED_COLOR1 } from '../../common/uiColors';
import { getValueStr } from '../../common/uiFormat';
import { type Button, Component, type Image, type Label } from '../../platform/ui/controls';
import type { Bond } from './TeacherMgr';
import { TeacherUtil } from './TeacherUtil';

/** How far today's transmission is for this player. */
type Stage = 'ready' | 'waiting' | 'done' | 'over';

/** A teacher or student, with the experience that passes between the two. */
export class BondCell extends Component {
  declare headImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare onlineLabel: Label;
  declare actBtn: Button;
  declare expImg: Image;
  declare expLabel: Label;
  declare timeTitleLabel: Label;
  /** Counts down to the next transmission. */
  declare timeLabel: Label;
  declare outLabel: Label;

  /** `isTeacher`: the other one teaches the player. */
  show(bond: Bond, isTeacher: boolean, exp: number): void {
    const { name, career, lv, online } = bond;
    fillRole(this, { name, career });
    this.headImg.source = RoleCfg.ins().getHeadUrlByProfession(career);
    this.lvLabel.text = lv + SN.GS('ji');
    this.onlineLabel.text = SN.GS(online ? 'online' : 'offline');
    this.onlineLabel.textColor = online ? GREEN_COLOR1 : RED_COLOR1;
    this.expLabel.text = getValueStr(exp);
    this.showStage(stageOf(bond, isTeacher));
  }
  private showStage(stage: Stage): void {
    this.actBtn.visible = this.expImg.visible = this.expLabel.visible = stage === 'ready' || stage === 'waiting';
    this.actBtn.enabled = stage === 'ready';
    this.timeTitleLabel.visible = this.timeLabel.visible = stage === 'done';
    this.outLabel.visible = stage === 'over';
  }
}

function stageOf({ time, isTransmit, isReceive }: Bond, isTeacher: boolean): Stage {
  if (!TeacherUtil.isRunning(time)) return 'over';
  if (isTransmit && isReceive) return 'done';
  return isTransmit === isTeacher ? 'ready' : 'waiting';
}
