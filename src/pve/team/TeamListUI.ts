import { PanelRow } from '../../app/PanelRow';
import { PanelUILayer } from '../../app/PanelUILayer';
import { BattleUtil } from '../../battle/BattleUtil';
import type { BgComp } from '../../boot/ui/BgComp';
import { openPanel } from '../../common/openPanel';
import { followLabel } from '../../common/uiLayout';
import { UILayerMgr } from '../../app/UILayerMgr';
import { FightType_GuildWar3Team } from '../../ids/fightTypes';
import type { Messages } from '../../ids/messages';
import * as Net from '../../ids/netMessages';
import { Panel_TeamListUI, Panel_TeamUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { forThisLogin } from '../../platform/single';
import { ArrayCollection, type Button, type Label, type Parts, type Scroller } from '../../platform/ui/controls';
import { VerticalLayout } from '../../platform/ui/layouts';
import { TeamFubenMgr } from './TeamFubenMgr';
import { TeamFubenUtil } from './TeamFubenUtil';
import type { TeamSlotCell } from './TeamSlotCell';

/** Stands for the teams of every stage. */
export const EVERY_STAGE = -1;
/** Seconds between two looks at the teams. */
export const DEF_REQ_TEAM_DETAILED_INFO_TICK = 4;
/** Milliseconds in which the push with the new team arrives. */
const JOINING = 300;
const TEN_THOUSAND = 10000;

interface TeamEntry {
  info: Messages['TeamDetailedInfo'];
  fight_type: number;
  fuben_id: number;
}

/** A request has brought the player into a team: its panel takes the place of the list. */
export function goToTeam(fightType: number, wait = JOINING): void {
  UILayerMgr.ins().releaseUILayerById(Panel_TeamListUI);
  const show = (): void => {
    if (TeamFubenMgr.ins().getMgr(fightType)?.isInTeam()) openPanel(Panel_TeamUI, { fight_type: fightType });
  };
  Clock.ins().after(wait, forThisLogin(show));
}

/** The open teams of an event. */
export class TeamListUI extends PanelUILayer<{ fight_type: number }> {
  readonly pskinName = 'teamListUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_TEAMFUBEN_onTeamDetailedInfoNty];
  declare bgComp: BgComp;
  declare teamScroller: Scroller;
  declare createBtn: Button;
  private readonly teams = new ArrayCollection<TeamEntry>();

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.createBtn, () => this.onCreateBtnTab());
    this.bindList(this.teamScroller, { dp: this.teams, ir: TeamListItem_IR, irsn: 'teamlist_item01', layout: new VerticalLayout({ gap: 6 }) });
    this.reqTeams();
    this.poll(DEF_REQ_TEAM_DETAILED_INFO_TICK, () => this.reqTeams());
  }
  private reqTeams(): void {
    this.requestMsg(Net.NetMsg_TEAMFUBEN_TeamDetailedInfo, { fightType: this.data.fight_type, fubenId: EVERY_STAGE });
  }
  protected override refresh(): void {
    const { fight_type } = this.data;
    const infos = TeamFubenMgr.ins().getMgr(fight_type)?.getTeamDetailedInfosByFubenId(EVERY_STAGE) ?? [];
    this.teams.source = infos.map((info) => ({ info, fight_type, fuben_id: EVERY_STAGE }));
  }
  private onCreateBtnTab(): void {
    const { fight_type: fightType } = this.data;
    if (TeamFubenMgr.ins().checkNotInTeam())
      this.requestOnce(Net.NetMsg_TEAMFUBEN_CreateTeam, { fightType, fubenId: EVERY_STAGE }, () => goToTeam(fightType));
  }
}

/** An open team, with a plus for each of its free places. */
export abstract class TeamListRow<T> extends PanelRow<T> {
  declare memItemList: Parts<TeamSlotCell>;
  declare leaderNameLabel: Label;
  declare teamLabel: Label;
  declare memCntLabel: Label;
  declare needFcLabel: Label;
  declare applyBtn: Button;

  protected abstract join(): void;

  protected override onUIComplete(): void {
    for (const { addImg } of this.memItemList) this.bindTap(addImg, () => this.join(), false);
  }
  protected showTeam({ infos, needFc }: Messages['TeamDetailedInfo']): void {
    this.memItemList.forEach((slot, i) => slot.show(infos[i]));
    this.leaderNameLabel.text = infos[0]?.name ?? '';
    this.memCntLabel.text = `(${infos.length}/${TeamFubenUtil.TEAM_MEM_MAX_CNT})`;
    this.needFcLabel.text = needFc < TEN_THOUSAND ? String(needFc) : `${Math.floor(needFc / TEN_THOUSAND)}W`;
    followLabel(this.leaderNameLabel, this.teamLabel);
    followLabel(this.teamLabel, this.memCntLabel);
  }
}

export class TeamListItem_IR extends TeamListRow<TeamEntry> {
  protected override onUIComplete(): void {
    super.onUIComplete();
    this.bindTap(this.applyBtn, () => {
      if (this.data.fight_type !== FightType_GuildWar3Team || BattleUtil.checkCanBattle()) this.join();
    });
  }
  override dataChanged(): void {
    this.showTeam(this.data.info);
  }
  protected join(): void {
    const { fight_type: fightType, fuben_id: fubenId, info } = this.data;
    if (!TeamFubenMgr.ins().checkNotInTeam()) return;
    this.requestOnce(Net.NetMsg_TEAMFUBEN_JoinTeam, { fightType, fubenId, teamId: info.teamId }, () => goToTeam(fightType));
  }
}
