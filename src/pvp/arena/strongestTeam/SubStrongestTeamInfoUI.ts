/*
 * Shows how the own team stands, the daily reward of its grade and the hours of the event, and
 * takes the player to the event's map. StrongestTeamPage draws the record, and refresh here adds
 * the reward and the state of the fight team's controls. The dot on the start button follows the
 * event's own push and not refresh. Creating, joining and leaving a fight team, and excluding its
 * members, go through the TEAMFUBEN requests, apart from those for the strongest team itself.
 */
import { SN } from '../../../boot/SN';
import { Activity_StrongestTeam } from '../../../ids/activities';
import { FightType_ZQZD } from '../../../ids/fightTypes';
import { LocalMsg_ZQZD_DATA_CHANGE } from '../../../ids/localMessages';
import { Map_ZQZD2 } from '../../../ids/maps';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import type { Button, Group, Label, Parts, Scroller } from '../../../platform/ui/controls';
import type { TeamFubenBaseMgr } from '../../../pve/team/TeamFubenBaseMgr';
import { TeamFubenMgr } from '../../../pve/team/TeamFubenMgr';
import { ShopTab_StrongestTeam } from '../../../shop/base/playShopTabs';
import { ActivityHallUtil } from '../../../task/play/ActivityHallUtil';
import { PlayActivityCfg } from '../../../task/play/PlayActivityCfg';
import { SceneUtil } from '../../../world/scene/SceneUtil';
import { showRankReward } from '../rewardRow';
import { seasonRewardTip } from './season';
import { StrongestTeamCfg } from './StrongestTeamCfg';
import { StrongestTeamMgr } from './StrongestTeamMgr';
import { StrongestTeamPage } from './StrongestTeamPage';
import { closeOwnTeam, Tab_SeasonRank } from './teamPanels';

/** The event has no stages. */
const NO_STAGE = -1;
const ANY_LAYER = -1;
const REWARDS = { gap: 10, centre: [5, 84, 10] } as const;

/** How the own team stands, what that brings, and the way into the event. */
export class SubStrongestTeamInfoUI extends StrongestTeamPage {
  readonly pskinName = 'subStrongestTeamInfoUISkin';
  /**
   * These pushes tell of the fight team, on which the word on fightTeamBtn depends.
   */
  protected override readonly redrawsOn = [
    Net.NetMsg_TEAMFUBEN_onTeamMemberInfoNty,
    Net.NetMsg_TEAMFUBEN_onTeamBriefInfoNty,
    Net.NetMsg_STRONGEST_TEAM_onStrongestTeamFightTeamIdNty,
  ];
  declare timeLabel: Label;
  declare seasonRewardLabel: Label;
  declare dayRewardScroller: Scroller;
  declare teamListBtn: Button;
  declare rankRewardBtn: Button;
  declare shopBtn: Button;
  declare startBtn: Button;
  /** The event puts its teams together by itself: these two stay hidden. */
  declare fightTeamBtn: Button;
  declare fightTeamGrp: Group;
  declare noFightTeamGrp: Group;
  /** Buttons that exclude a member, one for each. */
  declare kickBtnList: Parts<Button>;

  protected override initCommon(): void {
    // Asks for the team, whose reply calls refresh. The texts and the dot set below do not depend
    // on that reply.
    super.initCommon();
    this.bindPanel(this.teamListBtn, Panel.Panel_StrongestTeamListUI);
    this.bindPanel(this.rankRewardBtn, Panel.Panel_StrongestTeamRankRewardUI, { tabType: Tab_SeasonRank });
    this.bindPanel(this.shopBtn, Panel.Panel_Shop, { tabType: ShopTab_StrongestTeam });
    this.bindTap(this.startBtn, () => this.start());
    this.bindTap(this.fightTeamBtn, () => this.changeFightTeam());
    // A button is tied to a place and not to a member, so kick looks up who stands there at the
    // time of the tap.
    this.kickBtnList.forEach((button, i) => this.bindTap(button, () => this.kick(i), false));
    this.addDotImg(this.startBtn);
    // The dot has to be added before its state is set, and it is set here once because the event's
    // push may have come before the page opened.
    this.refreshStartDot();
    this.timeLabel.htmlText = eventTime();
    this.seasonRewardLabel.htmlText = seasonRewardTip();
  }
  protected override regNetMsgHdlrs(): void {
    super.regNetMsgHdlrs();
    this.addNetMsgHdlr(Net.NetMsg_STRONGEST_TEAM_onStrongestTeamInfoNty, () => this.refreshStartDot());
  }
  protected override regLocalMsgHdlrs(): void {
    super.regLocalMsgHdlrs();
    // Sent after a push of the season's places. The record held here may be out of date by then,
    // so the team is requested anew instead of merely redrawn.
    this.addLocalMsgListener(LocalMsg_ZQZD_DATA_CHANGE, () => this.askTeam());
  }

  protected override refresh(): void {
    super.refresh();
    const cfg = StrongestTeamCfg.ins();
    // Set on each refresh, so a redraw after a push cannot bring the two back.
    this.fightTeamBtn.visible = this.fightTeamGrp.visible = false;
    this.noFightTeamGrp.visible = true;
    // Goes from score to grade to reward: the team's score gives the grade, and the grade's id
    // finds what it brings each day.
    showRankReward(this.dayRewardScroller, cfg.getDayRewardById(cfg.getDanId(StrongestTeamMgr.ins().getSelfTeamInfo().score)), REWARDS);
    this.refreshBtnState();
  }
  private refreshStartDot(): void {
    this.switchDotImg(this.startBtn, StrongestTeamMgr.ins().isOpen());
  }
  private refreshBtnState(): void {
    const mgr = StrongestTeamMgr.ins();
    // The first match wins: a closed event says create whatever team is held, a player inside the
    // fight team sees exit, one outside an existing team sees join, and without a team it is
    // create again.
    const word = !mgr.isOpen() ? 'create' : this.fightTeam?.isInTeam() ? 'exit' : mgr.isHasTeam() ? 'join' : 'create';
    this.fightTeamBtn.label = SN.GS(`zqzd_${word}_team_btn_txt`);
  }

  private start(): void {
    if (!StrongestTeamMgr.ins().isOpen()) return SN.AMTK('zqzd_is_not_in_activity_time');
    // Whoever is already in one of the two event scenes is told so and sends no request to enter.
    if (SceneUtil.isInZQZDScene1() || SceneUtil.isInZQZDScene2()) return SN.AMTK('zqzd_mapping_join_dont_again');
    // The team's panels close through the callback of the request, not at the tap.
    this.requestOnce(Net.NetMsg_MAP_EnterScene, { sceneId: Map_ZQZD2, layer: ANY_LAYER }, closeOwnTeam);
  }

  /**
   * Undefined when no manager exists for this fight type; the callers use ?. and then treat the
   * player as being in no team.
   */
  private get fightTeam(): TeamFubenBaseMgr | undefined {
    return TeamFubenMgr.ins().getMgr(FightType_ZQZD);
  }
  private changeFightTeam(): void {
    const mgr = StrongestTeamMgr.ins();
    // The id is 0 without a fight team, but then the branch for creating one is taken, which does
    // not use this object.
    const team = { fightType: FightType_ZQZD, teamId: mgr.getFightTeamId() };
    const redraw = (): void => this.refresh();
    if (!mgr.isOpen()) SN.AMTK('zqzd_is_not_in_activity_time');
    else if (!mgr.isHasTeam()) this.requestOnce(Net.NetMsg_TEAMFUBEN_CreateTeam, { fightType: FightType_ZQZD, fubenId: NO_STAGE }, redraw);
    else if (this.fightTeam?.isInTeam()) this.requestOnce(Net.NetMsg_TEAMFUBEN_ExitTeam, team);
    else this.requestOnce(Net.NetMsg_TEAMFUBEN_JoinTeam, { ...team, fubenId: NO_STAGE }, redraw);
  }
  private kick(place: number): void {
    const member = this.fightTeam?.getTeamMemberInfoByIndex(place);
    // A place without a member, or a missing manager, ends the tap without a request.
    if (!member) return;
    const team = { fightType: FightType_ZQZD, fubenId: NO_STAGE, teamId: StrongestTeamMgr.ins().getFightTeamId() };
    this.requestMsg(Net.NetMsg_TEAMFUBEN_KickMember, { ...team, memberId: member.id });
  }
}

/** The hours of the event in words: "每周一、三的20:00-20:30", as markup. */
function eventTime(): string {
  const cfg = PlayActivityCfg.ins();
  // The word for week is taken out of the first text before the days are added, so that it is not
  // said twice in a result like the one above. As a plain string pattern, it removes only the
  // first occurrence.
  const days = SN.GS('everyweek').replace(SN.GS('n_week'), '') + ActivityHallUtil.getWeekStr(Activity_StrongestTeam);
  const hours = `${cfg.getStartTimeStr(Activity_StrongestTeam)}-${cfg.getCloseTimeStr(Activity_StrongestTeam)}`;
  return days + SN.GS('de') + hours + SN.GS('n_zqzd_tiptxt_1');
}
