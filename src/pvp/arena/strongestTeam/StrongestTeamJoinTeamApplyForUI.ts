import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { DotMgr } from '../../../app/dot/DotMgr';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillWords } from '../../../common/fillMarkup';
import { fillRole } from '../../../common/rank/person';
import { askWhile, type Question } from '../../../common/tip/confirm';
import { getShortFcValueStr } from '../../../common/uiFormat';
import { sameId } from '../../../engine/ids';
import { DotEvent_StrongestTeamApplyFor } from '../../../ids/dotEvents';
import { LocalMsg_ZQZD_TEAM_APPLYFOR_CHANGE } from '../../../ids/localMessages';
import { NetMsg_STRONGESTTEAM_DealStrongestTeamApply } from '../../../ids/netMessages';
import { keepStaticsOfRole } from '../../../platform/single';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { type StrongestTeamApplicantRecord, StrongestTeamMgr } from './StrongestTeamMgr';

const RefuseAll = 0;
const Agree = 1;
const Refuse = 2;

/** Who would like to join the team that the player leads. */
export class StrongestTeamJoinTeamApplyForUI extends PanelUILayer {
  /** The leader has seen all applications that there are. */
  static isSee = false;
  readonly pskinName = 'strongestTeamJoinTeamApplyForUISkin';
  protected override readonly redrawsOnLocal = [LocalMsg_ZQZD_TEAM_APPLYFOR_CHANGE];
  declare bgComp: BgComp;
  declare applyScroller: Scroller;
  declare emptyLabel: Label;
  declare refuseAllBtn: Button;
  private readonly applicants = new ArrayCollection<StrongestTeamApplicantRecord>();

  protected override initCommon(): void {
    StrongestTeamJoinTeamApplyForUI.isSee = true;
    DotMgr.ins().triggerDotEvent(DotEvent_StrongestTeamApplyFor);
    this.bindFrame(this.bgComp);
    this.bindTap(this.refuseAllBtn, () => this.refuseAll(), false);
    const layout = new VerticalLayout({ gap: 6 });
    const rows = { dp: this.applicants, ir: StrongestTeamJoinTeamApplyForItem_IR, irsn: 'strongestTeamJoinTeamApplyFor_item', layout };
    this.bindList(this.applyScroller, rows);
  }
  protected override refresh(): void {
    this.applicants.source = [...StrongestTeamMgr.ins().getStApplicantInfo()];
    this.emptyLabel.visible = !this.applicants.length;
  }
  private refuseAll(): void {
    if (!StrongestTeamMgr.ins().getStApplicantInfo().length) return;
    this.requestOnce(NetMsg_STRONGESTTEAM_DealStrongestTeamApply, { state: RefuseAll }, () => {
      StrongestTeamMgr.ins().clearStApplicantInfo();
      this.refresh();
    });
  }
}
keepStaticsOfRole(StrongestTeamJoinTeamApplyForUI);

export class StrongestTeamJoinTeamApplyForItem_IR extends PanelRow<StrongestTeamApplicantRecord> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare agreeBtn: Button;
  declare refuseBtn: Button;

  protected override onUIComplete(): void {
    this.bindTap(this.agreeBtn, () => {
      const { roleId } = this.data;
      askWhile(this, () => this.agreement(roleId));
    });
    this.bindTap(this.refuseBtn, () => this.deal(this.data.roleId, Refuse));
  }
  override dataChanged(): void {
    const { name, career, lv, flyLv, fighting } = this.data;
    fillRole({ headImg: this.headImg, nameLabel: this.nameLabel }, { name, career });
    this.lvLabel.htmlText = `${SN.GS('zqzd_dengji_txt')}${lv}${SN.GS('ji')}${fillWords(SN.GS('rank_fly_lv'), { LV: flyLv })}`;
    this.fcLabel.text = SN.GS('zqzd_power_str_txt') + getShortFcValueStr(fighting);
  }
  /** The question before somebody is admitted; nothing once he has withdrawn the application. */
  private agreement(roleId: number): Question | void {
    const waits = StrongestTeamMgr.ins()
      .getStApplicantInfo()
      .some((one) => sameId(one.roleId, roleId));
    if (waits) return { msg: SN.GS('zqzd_shi_fou_queren_jieshou_ci_duiyuan'), confirmFunc: () => this.deal(roleId, Agree) };
  }
  private deal(roleId: number, state: number): void {
    this.requestOnce(NetMsg_STRONGESTTEAM_DealStrongestTeamApply, { roleId, state }, () => {
      StrongestTeamMgr.ins().clearStApplicantInfoByRoleId(roleId);
      SN.DLM(LocalMsg_ZQZD_TEAM_APPLYFOR_CHANGE);
    });
  }
}
