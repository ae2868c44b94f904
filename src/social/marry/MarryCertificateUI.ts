/*
 * Shows the couple's certificate with both portraits, both names and the day of the marriage. The
 * player's own data is at hand, but the spouse's must be requested, so the content stays hidden
 * until the answer has filled every part of it. Without a spouse nothing is requested and only the
 * frame appears.
 */
import { NetTimer } from '../../app/NetTimer';
import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { fillRole } from '../../common/rank/person';
import { NetMsg_USERINFO_UserInfo } from '../../ids/netMessages';
import type { Button, Group, Image, Label } from '../../platform/ui/controls';
import type { UserInfo } from '../../role/UserInfo';
import { MarryMgr } from './MarryMgr';
import { MarryUtil } from './MarryUtil';

export class MarryCertificateUI extends PanelUILayer {
  readonly pskinName = 'marryCertificateUISkin';
  declare bgComp: BgComp;
  declare contentGrp: Group;
  declare headImg1: Image;
  declare headImg2: Image;
  declare nameLabel1: Label;
  declare nameLabel2: Label;
  declare dateLabel: Label;
  declare confirmBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.confirmBtn, () => this.close());
    this.contentGrp.visible = false;
    const mgr = MarryMgr.ins();
    // The spouse is checked again when the answer comes, since the marriage may have changed in
    // between; an answer without info leaves the content hidden.
    if (mgr.hasMate())
      this.requestMsg(NetMsg_USERINFO_UserInfo, { id: mgr.getMateId() }, ({ info }) => info && mgr.isMate(info.id) && this.show(info));
  }
  private show(mate: UserInfo): void {
    const [left, right] = MarryUtil.inPlaces(mate);
    fillRole({ headImg: this.headImg1, nameLabel: this.nameLabel1 }, left);
    fillRole({ headImg: this.headImg2, nameLabel: this.nameLabel2 }, right);
    this.dateLabel.text = registered(MarryMgr.ins().getMarryTime());
    this.contentGrp.visible = true;
  }
}

function registered(seconds: number): string {
  const { year, month, day } = NetTimer.ins().calcDateByTimeStampInSec(seconds);
  // The month counts from 0, so 2 is written as 3 for March.
  const parts: Record<string, number> = { YEAR: year, MONTH: month + 1, DAY: day };
  return SN.GS('marry_register_date').replace(/YEAR|MONTH|DAY/g, (part) => String(parts[part]));
}
