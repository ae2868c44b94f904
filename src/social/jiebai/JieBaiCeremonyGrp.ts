import type { Params } from '../../app/contracts';
import { NetMsgHdlr, unlessAsked } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import { StrUtil } from '../../boot/StrUtil';
import { bindTap } from '../../boot/touch';
import type { ItemCell } from '../../common/item/ItemCell';
import { getAttrTypeImg } from '../../common/item/uiPrice';
import { openPanel } from '../../common/openPanel';
import { confirm } from '../../common/tip/confirm';
import { sameId } from '../../engine/ids';
import * as Net from '../../ids/netMessages';
import { Panel_JieBaiFriendsListUI } from '../../ids/panels';
import { escapeText } from '../../platform/text/markup';
import { Ev_Change } from '../../platform/events';
import { type Button, Component, type Image, type Label, type Parts } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { changeTitle } from './changeTitle';
import { bindGradeRewards, showGradeRewards } from './gradeRewards';
import { JieBaiCfg } from './JieBaiCfg';
import { type JieBaiMember, JieBaiMgr, MIN_MEMBERS } from './JieBaiMgr';
import type { JieBaiSlotCell } from './JieBaiSlotCell';
import { JieBaiUtil } from './JieBaiUtil';

/** Who is to take part in the ceremony, and how grand that will be. */
export class JieBaiCeremonyGrp extends Component {
  static override readonly keepsParts = true;
  /** The heads of those who are to swear; 0 is the initiator's. */
  declare headCompList: Parts<JieBaiSlotCell, 1, 0>;
  declare titleImg: Image;
  declare changeTitleBtn: Button;
  declare gradeImg: Image;
  declare rewardItemList: Parts<ItemCell, 2>;
  declare costImg: Image;
  declare costLabel: Label;
  declare preBtn: Button;
  declare nextBtn: Button;
  declare remainderLabel: Label;
  declare inviteGrpBtn: Button;
  declare startBtn: Button;
  declare exitInviteGrpBtn: Button;
  private readonly asked = new Set<unknown>();
  private readonly grades = JieBaiCfg.ins().getHouseGradeIds();
  private gradeIndex = this.indexOf(JieBaiMgr.ins().getDangCi());

  /** The grandest for a grade that there is not. */
  private indexOf(grade: number): number {
    return this.grades.includes(grade) ? this.grades.indexOf(grade) : this.grades.length - 1;
  }
  private get grade(): number {
    return this.grades[this.gradeIndex] ?? 0;
  }
  protected override onUIComplete(): void {
    bindTap(this.inviteGrpBtn, () => this.invite());
    bindTap(this.startBtn, () => this.start());
    bindTap(this.exitInviteGrpBtn, () => this.exit());
    bindTap(this.changeTitleBtn, changeTitle);
    bindTap(this.preBtn, () => this.showGrade(this.grades[this.gradeIndex - 1]));
    bindTap(this.nextBtn, () => this.showGrade(this.grades[this.gradeIndex + 1]));
    bindGradeRewards(this.rewardItemList, () => this.grade);
    this.headCompList.forEach((slot, i) => {
      bindTap(slot.emptyImg, () => this.invite());
      slot.selCheck.on(Ev_Change, () => this.confirmOwn(slot, i));
      if (slot.removeBtn) bindTap(slot.removeBtn, () => this.remove(i), false);
    });
  }

  refresh(): void {
    const mgr = JieBaiMgr.ins();
    const members = mgr.getInviteInfo();
    this.headCompList.forEach((slot, i) => this.showSlot(slot, i));
    this.remainderLabel.text = `${mgr.getTodayCanJieBaiTimes()}/1`;
    this.exitInviteGrpBtn.visible = members.length > 0;
    this.changeTitleBtn.visible = mgr.isOwnFaQiPerson();
    this.titleImg.source = JieBaiUtil.getTitleUrl(mgr.getTitleHeadId(), members.length, mgr.getTitleFootId());
    this.refreshGrade();
  }
  private showSlot(slot: JieBaiSlotCell, index: number): void {
    const mgr = JieBaiMgr.ins();
    const role = RoleMgr.ins();
    const members = mgr.getInviteInfo();
    const member = members[index];
    if (!members.length) return slot.show(index ? undefined : { name: role.getName(), career: role.getProfession(), lv: role.getLv() });
    slot.show(member && { ...member, lv: member.accept || index === 0 ? member.lv : 0 });
    slot.selCheck.selected = !!member?.accept;
    slot.selCheck.visible = !!member && !member.accept && index > 0;
    if (slot.removeBtn) slot.removeBtn.visible = !!member && index > 0 && mgr.isOwnFaQiPerson();
  }
  showGrade(grade: number | undefined): void {
    if (grade === undefined) return;
    this.gradeIndex = this.indexOf(grade);
    this.refreshGrade();
  }
  private refreshGrade(): void {
    const cfg = JieBaiCfg.ins();
    const isFaQi = JieBaiMgr.ins().isOwnFaQiPerson();
    this.gradeImg.source = JieBaiUtil.getHouseTitleImgByGrade(this.grade);
    showGradeRewards(this.rewardItemList, this.grade);
    this.costImg.source = getAttrTypeImg(cfg.getHouseCostTypeByGrade(this.grade));
    this.costLabel.text = String(cfg.getHouseCostNumByGrade(this.grade) ?? '');
    this.preBtn.visible = isFaQi && this.gradeIndex > 0;
    this.nextBtn.visible = isFaQi && this.gradeIndex < this.grades.length - 1;
  }

  /** Sends one request at a time, so that one ceremony begins however often the player taps. */
  private send<Id extends number>(id: Id, params: Params<Id>, done?: () => void): void {
    unlessAsked(this.asked, id, (granted, refused) => NetMsgHdlr.ins().requestMsg(id, params, granted, null, refused), done);
  }
  private invite(): void {
    const mgr = JieBaiMgr.ins();
    if (!mgr.isOwnFaQiPerson()) SN.AMTK('jiebai_invite_permissions_no_enough');
    else if (mgr.isInJieBaiing()) SN.AMTK('jiebai_is_inwaitting_agree_cannot_invite');
    else openPanel(Panel_JieBaiFriendsListUI);
  }
  private start(): void {
    const mgr = JieBaiMgr.ins();
    if (!mgr.isOwnFaQiPerson()) SN.AMTK('jiebai_startbtn_only_click_from_faqi_person');
    else if (mgr.getInviteInfo().length < MIN_MEMBERS) SN.AMTK('jiebai_min_person_need_got_two_tip');
    else if (mgr.isInJieBaiing()) SN.AMTK('jiebai_please_wait_others_agree');
    else this.send(Net.NetMsg_JIEBAI_FormalJieBai, { jieBaiTypeId: this.grade });
  }
  private exit(): void {
    const mgr = JieBaiMgr.ins();
    const leave = (): void => this.send(Net.NetMsg_JIEBAI_JieBaiDivorce, { roleId: mgr.getFaQiPersonRoleId() });
    if (mgr.isOwnFaQiPerson()) confirm({ msg: SN.GS('jiebai_inviter_exit_the_group_tip'), confirmFunc: leave });
    else leave();
  }

  /** Confirms for the player: only his own box can be ticked, and only the answer takes it away. */
  private confirmOwn(slot: JieBaiSlotCell, index: number): void {
    const member: JieBaiMember | undefined = JieBaiMgr.ins().getInviteInfo()[index];
    slot.selCheck.selected = !!member?.accept;
    if (!member || member.accept || index === 0 || !sameId(member.id, RoleMgr.ins().getRoleId())) return;
    this.send(Net.NetMsg_JIEBAI_ConfireJieBai, { roleId: JieBaiMgr.ins().getFaQiPersonRoleId() }, () => (slot.selCheck.visible = false));
  }
  private remove(index: number): void {
    const member = JieBaiMgr.ins().getInviteInfo()[index];
    if (!member) return;
    const msg = StrUtil.ins().getParamStr('jiebai_is_sure_kictout_this_exit_tip', escapeText(member.name));
    confirm({ msg, confirmFunc: () => this.send(Net.NetMsg_JIEBAI_PushJieBaiInvitMember, { RoleId: member.id }) });
  }
}
