import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { sameId } from '../../engine/ids';
import { NetMsg_JIEBAI_PushMember } from '../../ids/netMessages';
import type { Button, Image, Parts } from '../../platform/ui/controls';
import { RoleMgr } from '../../role/RoleMgr';
import { confirmJieBai } from './confirmJieBai';
import { JieBaiMgr } from './JieBaiMgr';
import type { JieBaiSlotCell } from './JieBaiSlotCell';
import { JieBaiUtil } from './JieBaiUtil';

/** The initiator removes members, or leaves. */
export class JieBaiPersonsKictoutUI extends PanelUILayer {
  readonly pskinName = 'jieBaiPersonsKictoutUISkin';
  declare bgComp: BgComp;
  declare titleImg: Image;
  declare headCompList: Parts<JieBaiSlotCell, 1, 0>;
  declare kictoutBtn: Button;
  declare exitBtn: Button;
  /** The members when the panel was opened. */
  private readonly members = JieBaiMgr.ins().getBrohtersInfo();

  protected override initCommon(): void {
    const mgr = JieBaiMgr.ins();
    this.bindFrame(this.bgComp);
    this.titleImg.source = JieBaiUtil.getTitleUrl(mgr.getTitleHeadId(), this.members.length, mgr.getTitleFootId());
    this.showMembers();
    this.bindTap(this.kictoutBtn, () => this.askToRemove());
    this.bindTap(this.exitBtn, () => JieBaiUtil.askToLeave(() => this.close()));
  }
  private showMembers(): void {
    this.headCompList.forEach((slot, i) => {
      const member = this.members[i];
      const isOther = !!member && !sameId(member.id, RoleMgr.ins().getRoleId());
      slot.show(member && { ...member, lv: isOther ? 0 : member.lv });
      slot.selCheck.visible = isOther;
    });
  }
  private askToRemove(): void {
    const slots = this.headCompList;
    const chosen = this.members.filter((_member, i) => slots[i]?.selCheck.selected);
    confirmJieBai({
      msg: SN.GS('jiebai_alert_tip_msg1_text1'),
      msg2: SN.GS('jiebai_alert_tip_msg2_text1'),
      msg3: SN.GS('jiebai_alert_tip_msg3_text2'),
      confirmFunc: () => {
        for (const { id: roleId } of chosen) this.requestMsg(NetMsg_JIEBAI_PushMember, { roleId }, () => this.close());
      },
    });
  }
}
