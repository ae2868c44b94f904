/*
 * Carries the server's messages about strongest teams into StrongestTeamMgr and on to the screens.
 * What a push brings is stored in the manager before the local message goes out, so a listener
 * that redraws reads the new state. A notice of a team change tells only the kind of change, so
 * for the kinds in the table the team is requested again and the local message waits for the
 * reply. The request and push tables in the class tie the message ids to their records and to the
 * handlers above it.
 */
import { UILayerMgr } from '../../../app/UILayerMgr';
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { SN } from '../../../boot/SN';
import { openPanel } from '../../../common/openPanel';
import { DotEvent_StrongestTeamApplyFor } from '../../../ids/dotEvents';
import * as Local from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { Panel_StrongestTeamJoinTeamApplyForUI, Panel_StrongestTeamVsUI } from '../../../ids/panels';
import { StrongestTeamJoinTeamApplyForUI } from './StrongestTeamJoinTeamApplyForUI';
import { StrongestTeamMgr } from './StrongestTeamMgr';
import { ZQZDDataChangeType } from './ZQZDDataChangeType';
import { ZQZDMacthType } from './ZQZDMacthType';

const mgr = (): StrongestTeamMgr => StrongestTeamMgr.ins();

/** Says what the change means to the map: a search begins or ends, or the team has rested after a fight. */
function onMatchState(match: Messages['StrongestTeamMatchStateNty']): void {
  // Read before initMatchState replaces the state. Read afterwards, it would equal match.state,
  // and the end of a search would never be announced.
  const before = mgr().getVsStatus();
  mgr().initMatchState(match);
  // The order of the branches matters: from matching to CanMatch only MATCHEND goes out, while
  // from noMatch to CanMatch it is the message for the rest after a fight. A push that repeats
  // matching announces the start again, because the earlier state is not compared here.
  if (match.state === ZQZDMacthType.matching) SN.DLM(Local.LocalMsg_BATTLE_MATCHSTART);
  else if (before === ZQZDMacthType.matching) SN.DLM(Local.LocalMsg_BATTLE_MATCHEND);
  else if (before === ZQZDMacthType.noMatch && match.state === ZQZDMacthType.CanMatch) SN.DLM(Local.LocalMsg_ZQZD_BATTLE_END_AUTOMATCH);
}
function onOwnTeam(own: Messages['StrongestTeamPersonalInfoNty']): void {
  // Comes before both messages, whose listeners read the manager. With teamId 0 and no record it
  // also empties the team and the list of applicants, so nothing of a former team stays behind.
  mgr().initPersonalInfo(own);
  SN.DLM(Local.LocalMsg_Score_Update);
  SN.DLM(Local.LocalMsg_ZQZD_DAN_STATU_CHANGE);
}
/** The former one may still be shown, if that fight never began. */
function onOpponent(data: Messages['StrongestTeamOpponentInfoNty']): void {
  // The panel fills its labels and faces while it is set up and counts down from its own fields,
  // so a new opponent needs a new panel.
  UILayerMgr.ins().releaseUILayerById(Panel_StrongestTeamVsUI);
  openPanel(Panel_StrongestTeamVsUI, { data });
}

/**
 * Used twice: a reply with the team raises the dot event only while the applications are not on
 * screen, and a change among the applicants resets isSee only then.
 */
const isReadingApplications = (): boolean => UILayerMgr.ins().hasUILayer(Panel_StrongestTeamJoinTeamApplyForUI);
/** The local message for each kind of change, sent once the client knows the team as it is now. */
const changes: Readonly<Record<number, number>> = {
  [ZQZDDataChangeType.TeamName]: Local.LocalMsg_ZQZD_TEAMNAME_CHANGE,
  [ZQZDDataChangeType.TeamLeader]: Local.LocalMsg_ZQZD_TEAMLEADER_CHANGE,
  [ZQZDDataChangeType.TeamMember]: Local.LocalMsg_ZQZD_TEAMMEMBER_CHANGE,
  [ZQZDDataChangeType.TeamApplyFor]: Local.LocalMsg_ZQZD_TEAM_APPLYFOR_CHANGE,
};
/**
 * A change of team id is announced at once, without a request. The kinds in the table first fetch
 * the team, whose reply fills the manager, and only then tell the screens.
 */
function onTeamChange({ dataChangeType }: Messages['StrongestTeamDataChangeNty']): void {
  if (dataChangeType === ZQZDDataChangeType.TeamId) return SN.DLM(Local.LocalMsg_ZQZD_TEAMID_CHANGE);
  const change = changes[dataChangeType];
  // A kind that the table lacks ends here, with neither a request nor a local message.
  if (!change) return;
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_STRONGESTTEAM_ViewStrongestTeam, undefined, () => {
    SN.DLM(change);
    // While the list of applications is open, isSee keeps its value, since the player has the list
    // in view.
    if (dataChangeType === ZQZDDataChangeType.TeamApplyFor && !isReadingApplications()) StrongestTeamJoinTeamApplyForUI.isSee = false;
  });
}

/** The life of the strongest teams, their seasons and their opponents. */
export class StrongestTeamMsgHdlr extends MsgHdlr {
  /**
   * A function after the record's name takes the caller's parameters and gives the fields of the
   * message. Entries without one are sent without parameters.
   */
  static override requests = {
    [Net.NetMsg_STRONGESTTEAM_StrongestTeamStartMatch]: request('StrongestTeamStartMatchReq'),
    [Net.NetMsg_STRONGESTTEAM_StrongestTeamEndMatch]: request('StrongestTeamEndMatchReq'),
    [Net.NetMsg_STRONGESTTEAM_CreateStrongestTeam]: request('CreateStrongestTeamReq', (p: { name: string; fc: number }) => p),
    /** `applyType` 0 applies, 1 withdraws the application. */
    [Net.NetMsg_STRONGESTTEAM_ApplyStrongestTeam]: request('ApplyStrongestTeamReq', (p: { teamId: number; applyType: number }) => p),
    [Net.NetMsg_STRONGESTTEAM_ExitStrongestTeam]: request('ExitStrongestTeamReq'),
    [Net.NetMsg_STRONGESTTEAM_KickOffStrongestTeam]: request('KickOffStrongestTeamReq', (p: { memberId: number }) => p),
    /** `state` 1 agrees, 2 refuses, 0 without a role refuses all. */
    [Net.NetMsg_STRONGESTTEAM_DealStrongestTeamApply]: request('DealStrongestTeamApplyReq', (p: { roleId?: number; state: number }) => p),
    [Net.NetMsg_STRONGESTTEAM_ModifyStrongestTeamName]: request('ModifyStrongestTeamNameReq', (p: { name: string }) => p),
    [Net.NetMsg_STRONGESTTEAM_WorshipStrongestTeam]: request('WorshipStrongestTeamReq'),
    [Net.NetMsg_STRONGESTTEAM_DissolveStrongestTeam]: request('DissolveStrongestTeamReq'),
    [Net.NetMsg_STRONGESTTEAM_ModifyStrongestTeamLeader]: request('ModifyStrongestTeamLeaderReq', (p: { roleId: number }) => p),
    [Net.NetMsg_STRONGESTTEAM_ViewStrongestTeamRank]: request('ViewStrongestTeamRankReq'),
    [Net.NetMsg_STRONGESTTEAM_ViewStrongestTeam]: request(
      'ViewStrongestTeamReq',
      undefined,
      ({ team, applicants }) => {
        // Team and applicants come from the same reply and are replaced together, so isLeader and
        // the list of applicants describe the same moment.
        mgr().setSelfTeamInfo(team);
        mgr().setStApplicantInfo(applicants);
      },
      () => (isReadingApplications() ? [] : [[DotEvent_StrongestTeamApplyFor]]), // who leads, and who applies, comes with it
    ),
    /** The lists of these two come by push. */
    [Net.NetMsg_STRONGESTTEAM_ViewStrongestTeamWinner]: request('ViewStrongestTeamWinnerReq'),
    [Net.NetMsg_STRONGESTTEAM_ViewStrongestTeamBriefInfo]: request('ViewStrongestTeamBriefInfoReq'),
  };
  /**
   * The lists of winners and of teams are replaced whole by each push, not merged, so a team
   * missing from the new list is gone.
   */
  static override pushes = {
    [Net.NetMsg_STRONGEST_TEAM_onStrongestTeamInfoNty]: push('StrongestTeamInfoNty', (event) => {
      // Stored first, so that who hears LocalMsg_ZQZD_ACTIVITY_OPEN_DOOR already gets the new
      // answer from isOpen and isEntranceOpen.
      mgr().initInfo(event);
      SN.DLM(Local.LocalMsg_ZQZD_ACTIVITY_OPEN_DOOR);
    }),
    [Net.NetMsg_STRONGEST_TEAM_onStrongestTeamWinnerInfoNty]: push('StrongestTeamWinnerInfoNty', ({ infos }) => mgr().setOnceMarsInfo(infos)),
    [Net.NetMsg_STRONGEST_TEAM_onStrongestTeamBriefInfoNty]: push('StrongestTeamBriefInfoNty', ({ infos }) => mgr().setAllSTeam(infos)),
    [Net.NetMsg_STRONGEST_TEAM_onStrongestTeamPersonalInfoNty]: push('StrongestTeamPersonalInfoNty', onOwnTeam, [[DotEvent_StrongestTeamApplyFor]]),
    /** The fights that move the places have changed the own team too. */
    [Net.NetMsg_STRONGEST_TEAM_onStrongestTeamSeasonRankInfoNty]: push('StrongestTeamSeasonRankInfoNty', undefined, {
      // Nothing is stored for this push. SubStrongestTeamInfoUI answers the local message by
      // asking for the own team again.
      after: () => SN.DLM(Local.LocalMsg_ZQZD_DATA_CHANGE),
    }),
    [Net.NetMsg_STRONGEST_TEAM_onStrongestTeamOpponentInfoNty]: push('StrongestTeamOpponentInfoNty', onOpponent),
    [Net.NetMsg_STRONGEST_TEAM_onStrongestTeamMatchStateNty]: push('StrongestTeamMatchStateNty', onMatchState),
    [Net.NetMsg_STRONGEST_TEAM_onStrongestTeamFightTeamIdNty]: push('StrongestTeamFightTeamIdNty', ({ teamId }) => mgr().setFightTeamId(teamId)),
    [Net.NetMsg_STRONGESTTEAM_onStrongestTeamDataChangeNty]: push('StrongestTeamDataChangeNty', onTeamChange),
  };
}
