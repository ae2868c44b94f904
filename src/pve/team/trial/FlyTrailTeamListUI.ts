/*
 * Lists the teams of the fly trail that have a free place, and lets the role join one or create
 * its own. The panel asks the server for teams on opening and then at intervals; an arriving
 * message leads to refresh, which rebuilds the rows from what the team manager holds. A row asks
 * for confirmation before it sends the request to join, and on success closes the whole list by
 * its panel id.
 */
import { PanelRow } from '../../../app/PanelRow';
import { PanelUILayer } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { BattleUtil } from '../../../battle/BattleUtil';
import { SN } from '../../../boot/SN';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import type { BgComp } from '../../../boot/ui/BgComp';
import { GlobalUtil } from '../../../common/GlobalUtil';
import { fillRole } from '../../../common/rank/person';
import { confirm } from '../../../common/tip/confirm';
import { getShortFcValueStr } from '../../../common/uiFormat';
import { FightType_FlyTrail } from '../../../ids/fightTypes';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { Panel_FlyTrailTeamListUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Image, type Label, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { TeamFubenMgr } from '../TeamFubenMgr';
import { TeamFubenUtil } from '../TeamFubenUtil';
import { DEF_REQ_TEAM_DETAILED_INFO_TICK } from '../TeamListUI';
import { FlyTrailCfg } from './FlyTrailCfg';
import { FlyTrailMgr } from './FlyTrailMgr';

const fightType = FightType_FlyTrail;

interface TeamEntry {
  info: Messages['TeamBriefInfo'];
  fight_type: number;
  fuben_id: number;
}

/** Teams that still look for members; the first bosses come first, and for each boss the strongest leader. */
export class FlyTrailTeamListUI extends PanelUILayer {
  readonly pskinName = 'flyTrailTeamListUISkin';
  protected override readonly redrawsOn = [Net.NetMsg_TEAMFUBEN_onTeamBriefInfoNty, Net.NetMsg_DUNGEON_onFeishengshilianInfoNty];
  declare bgComp: BgComp;
  declare teamScroller: Scroller;
  declare assistCntLabel: Label;
  declare createBtn: Button;
  private readonly teams = new ArrayCollection<TeamEntry>();

  protected override initCommon(): void {
    // The list is bound once to the teams collection; later redraws just replace its source.
    const rows = { dp: this.teams, ir: FlyTrailTeamListItem_IR, irsn: 'flytrail_teamlist_item01', layout: new VerticalLayout({ gap: 6 }) };
    this.bindFrame(this.bgComp);
    this.bindTap(this.createBtn, () => this.create());
    this.bindList(this.teamScroller, rows);
    // Asked at once as well, so the first list need not wait for a whole polling interval.
    this.reqTeams();
    this.poll(DEF_REQ_TEAM_DETAILED_INFO_TICK, () => this.reqTeams());
  }
  private reqTeams(): void {
    this.requestMsg(Net.NetMsg_TEAMFUBEN_TeamBriefInfo, { fightType, fubenId: -1 });
  }
  protected override refresh(): void {
    // With a limit of 5 and 2 assists used this reads "3/5"; before the server has sent the role's
    // info it reads "0/5".
    this.assistCntLabel.text = `${FlyTrailMgr.ins().getAssistTimes()}/${GlobalUtil.ins().getValue('feishengshilian_assist_count')}`;
    // Both filter and toSorted return new arrays, so the manager's own list keeps its order. Equal
    // boss ids give 0, which lets the leaders' strength decide: boss 3 with 500, boss 2 with 100
    // and boss 2 with 900 come out as 2 (900), 2 (100), 3 (500).
    const open = TeamFubenMgr.ins()
      .getMgr(fightType)!
      .getTeamBriefInfos()
      .filter(({ memberCnt }) => memberCnt < TeamFubenUtil.TEAM_MEM_MAX_CNT)
      .toSorted((a, b) => a.fubenId - b.fubenId || b.leaderFc - a.leaderFc);
    this.teams.source = open.map((info) => ({ info, fight_type: fightType, fuben_id: info.fubenId }));
  }
  private create(): void {
    if (!TeamFubenMgr.ins().checkNotInTeam()) return;
    // The team is made for the boss that the role has come to, and the list closes through the
    // callback, not right after sending.
    this.requestOnce(Net.NetMsg_TEAMFUBEN_CreateTeam, { fightType, fubenId: FlyTrailMgr.ins().getCurGuanqiaId() }, () => this.close());
  }
}

export class FlyTrailTeamListItem_IR extends PanelRow<TeamEntry> {
  declare headImg: Image;
  declare headBgImg: Image;
  declare nameLabel: Label;
  declare lvLabel: Label;
  declare fcLabel: Label;
  declare bossLabel: Label;
  declare bossLvLabel: Label;
  declare memCntLabel: Label;
  declare joinBtn: Button;

  protected override onUIComplete(): void {
    this.headBgImg.source = '65huangkuang';
    this.bindTap(this.joinBtn, () => this.ask());
  }
  override dataChanged(): void {
    const { info, fuben_id } = this.data;
    const { nameLabel, headImg } = this;
    fillRole({ nameLabel, headImg }, { name: info.leaderName, career: info.leaderCareer });
    this.lvLabel.text = `${SN.GS('level')} :${info.leaderLv}`;
    this.fcLabel.text = `${SN.GS('fc')} :${getShortFcValueStr(info.leaderFc)}`;
    this.bossLabel.text = FlyTrailCfg.ins().getMonsterName(fuben_id);
    this.bossLvLabel.text = FlyTrailCfg.ins().getMonsterLv(fuben_id) + SN.GS('ji');
    this.memCntLabel.text = `${info.memberCnt}/${TeamFubenUtil.TEAM_MEM_MAX_CNT}`;
  }
  /** Helping with another boss than the own one is no challenge. */
  private ask(): void {
    // Taken before the question is shown, so the answer concerns the team that was tapped even if
    // a poll gives this row other data meanwhile.
    const { info, fuben_id: fubenId } = this.data;
    const mgr = FlyTrailMgr.ins();
    // At boss 4 with 1 challenge left, a team for boss 4 counts as own; a team for boss 3 does
    // not, nor does one for boss 4 once 0 are left. This picks the wording alone, and joining
    // works the same either way.
    const isOwn = fubenId === mgr.getCurGuanqiaId() && mgr.getRemainTime() > 0;
    const join = (): void => {
      // Checked after the confirmation, since the role may have got into a team or a fight while
      // the question was open.
      if (!TeamFubenMgr.ins().checkNotInTeam() || !BattleUtil.checkCanBattle()) return;
      const leave = (): void => UILayerMgr.ins().releaseUILayerById(Panel_FlyTrailTeamListUI);
      NetMsgHdlr.ins().requestMsg(Net.NetMsg_TEAMFUBEN_JoinTeam, { fightType, fubenId, teamId: info.teamId }, leave);
    };
    confirm({ msg: SN.GS(isOwn ? 'flytrail_assist_tip2' : 'flytrail_assist_tip'), confirmFunc: join });
  }
}
