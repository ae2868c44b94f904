import { PanelUILayer } from '../../../app/PanelUILayer';
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { openPanel } from '../../../common/openPanel';
import { FightType_BLCX } from '../../../ids/fightTypes';
import { LocalMsg_Battle_Start } from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { Panel_TeamUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Label, type ProgressBar, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import type { TeamFubenBaseMgr } from '../../../pve/team/TeamFubenBaseMgr';
import { TeamFubenMgr } from '../../../pve/team/TeamFubenMgr';
import { DEF_REQ_TEAM_DETAILED_INFO_TICK, EVERY_STAGE, goToTeam, TeamListRow } from '../../../pve/team/TeamListUI';
import { refuseNonLeader, setHpBar } from '../../../world/overlay/overlayParts';
import { BLCXMgr } from './BLCXMgr';

/** Teams of the own camp. Any other type is the map on which the teams to attack stand. */
const Type_Join = 3;
const fightType = FightType_BLCX;
const ownTeam = (): TeamFubenBaseMgr | undefined => TeamFubenMgr.ins().getMgr(fightType);

interface TeamRow {
  info: Messages['TeamDetailedInfo'];
  type: number;
}

/** The siege's teams: those that the role can join, and those of the other camp. */
export class BLCXTeamListUI extends PanelUILayer {
  readonly pskinName = 'blcxTeamListUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_TEAMFUBEN_onTeamDetailedInfoNty];
  declare bgComp: BgComp;
  declare teamScroller: Scroller;
  declare joinBtn: Button;
  declare attackBtn: Button;
  declare teamBtn: Button;
  declare noTeamLabel: Label;
  private type = Type_Join;
  private readonly teams = new ArrayCollection<TeamRow>();

  private get fubenId(): number {
    return this.type === Type_Join ? EVERY_STAGE : this.type;
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.joinBtn, () => this.selType(Type_Join));
    this.bindTap(this.attackBtn, () => this.selType(BLCXMgr.ins().getCurLayer()));
    this.bindTap(this.teamBtn, () => this.onTeamBtnTab());
    this.bindList(this.teamScroller, { dp: this.teams, ir: BLCXTeamListItem_IR, irsn: 'blcx_teamlist_item', layout: new VerticalLayout({ gap: 6 }) });
    this.reqTeams();
    this.poll(DEF_REQ_TEAM_DETAILED_INFO_TICK, () => this.reqTeams());
  }
  protected override regNetMsgHdlrs(): void {
    this.addNetMsgHdlr(Net.NetMsg_TEAMFUBEN_onTeamMemberInfoNty, () => {
      this.refresh();
      this.reqTeams();
    });
  }
  /** The fight shows on the map behind. */
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_Battle_Start, (fight) => fight.fight_type === fightType && this.close());
  }
  private selType(type: number): void {
    this.type = type;
    this.refresh();
    this.reqTeams();
  }
  private reqTeams(): void {
    this.requestMsg(Net.NetMsg_TEAMFUBEN_TeamDetailedInfo, { fightType, fubenId: this.fubenId });
  }
  protected override refresh(): void {
    const { type } = this;
    this.joinBtn.enabled = type !== Type_Join;
    this.attackBtn.enabled = type === Type_Join;
    this.teamBtn.label = SN.GS(ownTeam()?.isInTeam() ? 'blcx_my_team' : 'blcx_create_team');
    this.teams.replaceAll((ownTeam()?.getTeamDetailedInfosByFubenId(this.fubenId) ?? []).map((info) => ({ info, type })));
    this.noTeamLabel.visible = !this.teams.length;
  }
  private onTeamBtnTab(): void {
    if (ownTeam()?.isInTeam()) openPanel(Panel_TeamUI, { fight_type: fightType });
    else if (TeamFubenMgr.ins().checkNotInTeam())
      this.requestOnce(Net.NetMsg_TEAMFUBEN_CreateTeam, { fightType, fubenId: EVERY_STAGE }, () => goToTeam(fightType));
  }
}

/** A team of the siege, and how much strength it has left. */
export class BLCXTeamListItem_IR extends TeamListRow<TeamRow> {
  declare needFcGrp: Group;
  declare exitBtn: Button;
  declare battleBtn: Button;
  declare hpBar: ProgressBar;
  declare hpLabel: Label;

  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.applyBtn, () => this.join());
    this.bindTap(this.exitBtn, () => this.requestOnce(Net.NetMsg_TEAMFUBEN_ExitTeam, { fightType, teamId: ownTeam()?.getCurTeamId() ?? 0 }));
    this.bindTap(this.battleBtn, () => this.attack());
  }
  override dataChanged(): void {
    const { info, type } = this.data;
    const joins = type === Type_Join;
    const isOwn = !!ownTeam()?.isMyTeam(info.teamId);
    this.exitBtn.visible = joins && isOwn;
    this.applyBtn.visible = this.needFcGrp.visible = joins && !isOwn;
    this.battleBtn.visible = !joins;
    this.showTeam(info);
    const sum = (key: 'hp' | 'hpLmt'): number => info.infos.reduce((total, member) => total + member[key], 0);
    setHpBar(this.hpBar, this.hpLabel, sum('hp'), sum('hpLmt'));
  }
  protected join(): void {
    const { info, type } = this.data;
    if (type === Type_Join) this.requestOnce(Net.NetMsg_TEAMFUBEN_JoinTeam, { fightType, fubenId: EVERY_STAGE, teamId: info.teamId });
  }
  private attack(): void {
    if (refuseNonLeader(fightType)) return;
    if (BLCXMgr.ins().hasTeamJoin(ownTeam()?.getCurTeamId() ?? 0)) SN.AMTK('blcx_join_team_can_not_battle');
    else BattleUtil.challengeByHand(fightType, this.data.info.teamId, null);
  }
}
