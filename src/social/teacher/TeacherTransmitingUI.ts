/*
 * Shows teacher and student side by side while a bar fills for five seconds, then sends the
 * transmit request and closes itself. initCommon draws the empty bar and asks for the other role,
 * whose reply places both figures. update adds the frame times up in passed, from which
 * showProgress derives bar and label. The request leaves only from update once the time is full,
 * so a panel closed earlier sends none.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { McCompGrp } from '../../common/McCompGrp';
import { userInfo2RoleSkinDatas } from '../../common/roleLooks';
import { AuxJinglingCfg } from '../../growth/aux1/AuxJinglingCfg';
import type { Messages } from '../../ids/messages';
import { NetMsg_TEACHER_TeacherTransmit, NetMsg_USERINFO_UserInfo } from '../../ids/netMessages';
import type { Group, Label, ProgressBar } from '../../platform/ui/controls';
import { selfUserInfo } from '../../role/UserInfo';

/** Whether the player passes experience on or takes it. The first figure is the teacher's. */
export const Transmit_Teach = 1;
export const Transmit_Receive = 2;
/** Seconds, and how many per cent pass in each. */
const LASTS = 5;
/**
 * Must fit LASTS: 5 seconds at 20 per cent make 100. With only one of them changed, the bar would
 * end early or jump.
 */
const SPEED = 20;

/** Experience passes between teacher and student; who leaves early stops it. */
export class TeacherTransmitingUI extends PanelUILayer<{ roleId: number; type: number }> {
  readonly pskinName = 'teacherTransmitingUISkin';
  declare bgComp: BgComp;
  declare mcGrp1: Group;
  declare mcGrp2: Group;
  declare expBar: ProgressBar;
  declare expLabel: Label;
  private passed = 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.showProgress();
    this.requestMsg(NetMsg_USERINFO_UserInfo, { id: this.data.roleId }, ({ info }) => {
      const self = selfUserInfo();
      const isTeacher = this.data.type === Transmit_Teach;
      stand(isTeacher ? self : info, this.mcGrp1);
      stand(isTeacher ? info : self, this.mcGrp2);
    });
  }
  override update(dt: number): void {
    super.update(dt);
    // Once passed has reached LASTS this returns at once, so a further frame can't send the
    // request twice.
    if (!this.data.roleId || this.passed >= LASTS) return;
    this.passed += dt;
    this.showProgress();
    if (this.passed < LASTS) return;
    this.requestMsg(NetMsg_TEACHER_TeacherTransmit, { roleId: this.data.roleId });
    this.close();
  }
  private showProgress(): void {
    // The last frame mostly overshoots: 5.1 seconds would give 102, which is cut to 100.
    const percent = Math.min(this.passed * SPEED, 100);
    this.expBar.value = percent;
    this.expLabel.text = `${Math.floor(percent)}%`;
  }
}
function stand(info: Messages['UserInfo'] | null, place: Group): void {
  if (!info) return;
  const figure = new McCompGrp(info.career);
  figure.setJinglingOffset(AuxJinglingCfg.JINGLING_OFFSET_X_UI2, AuxJinglingCfg.JINGLING_OFFSET_Y_UI2);
  figure.standIn(place);
  figure.refresh(userInfo2RoleSkinDatas(info));
}
