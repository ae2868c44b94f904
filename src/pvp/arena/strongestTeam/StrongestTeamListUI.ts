import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { fillRole } from '../../../common/rank/person';
import { getShortFcValueStr } from '../../../common/uiFormat';
import { LocalMsg_ZQZD_TEAMID_CHANGE } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import { Panel_StrongestTeamCreateTeamUI } from '../../../ids/panels';
import { Sound_BtnTap } from '../../../ids/sounds';
import { ArrayCollection, type Button, type Image, type Label, type List, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { openPanel } from '../../../common/openPanel';
import { type StrongestTeamBriefRecord, StrongestTeamMgr } from './StrongestTeamMgr';
import { openOwnTeam } from './teamPanels';

const Apply = 0;
const Withdraw = 1;

/** The teams that can be joined. */
export class StrongestTeamListUI extends PanelUILayer {
  readonly pskinName = 'strongestTeamListUISkin';
  declare bgComp: BgComp;
  declare teamScroller: Scroller;
  declare emptyLabel: Label;
  declare createBtn: Button;
  protected override readonly descKey = 'strongest_team_list_desc';
  protected override readonly descSound = Sound_BtnTap;
  private readonly teams = new ArrayCollection<StrongestTeamBriefRecord>();
  private list!: List<StrongestTeamBriefRecord>;
  private isFirstFillPending = true;
  /** The height of the list while the button stands below it. */
  private listHeight = 0;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.createBtn, () => openPanel(Panel_StrongestTeamCreateTeamUI), false);
    this.listHeight = this.teamScroller.height;
    const layout = new VerticalLayout({ gap: 6 });
    this.list = this.bindList(this.teamScroller, { dp: this.teams, ir: StrongestTeamListItem_IR, irsn: 'strongestTeamList_item', layout });
    this.requestMsg(Net.NetMsg_STRONGESTTEAM_ViewStrongestTeamBriefInfo, undefined);
  }
  /** Lists the teams. Who has one can't found another, so the list takes the button's room. */
  protected override refresh(): void {
    const { createBtn, teamScroller } = this;
    createBtn.visible = !StrongestTeamMgr.ins().isHasSTeam();
    teamScroller.height = createBtn.visible ? this.listHeight : createBtn.y + createBtn.height - teamScroller.y;
    this.fill();
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_STRONGEST_TEAM_onStrongestTeamBriefInfoNty, () => this.onTeams());
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_ZQZD_TEAMID_CHANGE, () => {
      if (!StrongestTeamMgr.ins().isHasSTeam()) return this.refresh();
      this.close();
      openOwnTeam();
    });
  }

  private fill(): void {
    this.teams.source = [...StrongestTeamMgr.ins().getAllSTeam()];
    this.emptyLabel.visible = !this.teams.length;
  }
  /** The list is filled once; later answers are about the team whose button was tapped. */
  private onTeams(): void {
    const { selectedIndex, selectedItem } = this.list;
    if (this.isFirstFillPending && selectedIndex <= 0) {
      this.isFirstFillPending = false;
      return this.fill();
    }
    const now = StrongestTeamMgr.ins()
      .getAllSTeam()
      .find(({ teamId }) => teamId === selectedItem?.teamId);
    if (now) this.teams.replaceItemAt(now, selectedIndex);
  }
}

export class StrongestTeamListItem_IR extends PanelRow<StrongestTeamBriefRecord> {
  declare headImg: Image;
  declare nameLabel: Label;
  declare teamNameLabel: Label;
  declare cntLabel: Label;
  declare fcLabel: Label;
  declare applyBtn: Button;
  declare applyingImg: Image;

  protected override onUIComplete(): void {
    this.bindTap(this.applyBtn, () => this.apply());
  }
  override dataChanged(): void {
    const { chairmanName: name, career, memberNum, fc, teamName, isApply } = this.data;
    const isFree = !StrongestTeamMgr.ins().isHasSTeam();
    fillRole(this, { name, career });
    this.teamNameLabel.text = teamName;
    this.cntLabel.text = `${memberNum}/${StrongestTeamMgr.MAX_MEMBERS}`;
    this.fcLabel.text = SN.GS('zqzd_power_str_txt') + getShortFcValueStr(fc);
    this.applyBtn.visible = isFree;
    this.applyBtn.label = SN.GS(isApply ? 'zqzd_apply_foring' : 'zqzd_apply_for');
    this.applyingImg.visible = isFree && isApply;
  }
  private apply(): void {
    const { teamId, memberNum, isApply } = this.data;
    if (memberNum >= StrongestTeamMgr.MAX_MEMBERS) return SN.AMTK('zqzd_zhandui_yi_manyuan');
    this.requestOnce(Net.NetMsg_STRONGESTTEAM_ApplyStrongestTeam, { teamId, applyType: isApply ? Withdraw : Apply }, () => {
      SN.AMTK(isApply ? 'zqzd_over_quxiao_applyforing_tip' : 'zqzd_send_apply_for_success');
      this.requestMsg(Net.NetMsg_STRONGESTTEAM_ViewStrongestTeamBriefInfo, undefined);
    });
  }
}
