/*
 * Connects the team messages with the managers of the fight types. Requests pass on the caller's
 * parameters, and pushes are stored in the manager of the fight type that they name, where panels
 * read them. A push for a fight type without a manager is dropped.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { DotEvent_subTeamFubenUI_challenge } from '../../ids/dotEvents';
import * as Net from '../../ids/netMessages';
import { TeamFubenMgr } from './TeamFubenMgr';

interface Stage {
  fightType: number;
  /** -1: every stage, or an event that has none. */
  fubenId: number;
}
interface Team {
  fightType: number;
  teamId: number;
}

/** Teams for dungeons and events. */
export class TeamFubenMsgHdlr extends MsgHdlr {
  /**
   * Where the callback returns its argument, the caller's keys are the fields of the message, so
   * both have to be named alike.
   */
  static override requests = {
    [Net.NetMsg_TEAMFUBEN_TeamBriefInfo]: request('TeamBriefInfoReq', (p: Stage) => p),
    [Net.NetMsg_TEAMFUBEN_TeamDetailedInfo]: request('TeamDetailedInfoReq', (p: Stage) => p),
    [Net.NetMsg_TEAMFUBEN_CreateTeam]: request('TeamfubenCreateTeamReq', (p: Stage) => p),
    /** Team 0 stands for any of the stage. */
    [Net.NetMsg_TEAMFUBEN_JoinTeam]: request('TeamfubenJoinTeamReq', (p: Stage & Team) => p),
    [Net.NetMsg_TEAMFUBEN_ExitTeam]: request('TeamfubenExitTeamReq', (p: Team) => p),
    [Net.NetMsg_TEAMFUBEN_KickMember]: request('TeamfubenKickMemberReq', ({ fightType, teamId, memberId }: Team & { memberId: number }) => ({
      fightType,
      teamId,
      memberId,
    })),
    [Net.NetMsg_TEAMFUBEN_NeedFc]: request('TeamfubenNeedFcReq', (p: Team & { needFc: number }) => p),
    [Net.NetMsg_TEAMFUBEN_CallPerson]: request('TeamfubenCallPersonReq'),
    [Net.NetMsg_TEAMFUBEN_TeamLeaderChange]: request('TeamLeaderChangeReq', (p: { roleId: number }) => p),
  };
  /**
   * A push replaces what was stored before. The brief list is one per fight type, so a list for
   * another stage displaces it, while detailed lists are kept per stage.
   */
  static override pushes = {
    [Net.NetMsg_TEAMFUBEN_onTeamBriefInfoNty]: push('TeamBriefInfoNty', ({ fightType, infos }) =>
      TeamFubenMgr.ins().getMgr(fightType)?.setTeamBriefInfos(infos),
    ),
    [Net.NetMsg_TEAMFUBEN_onTeamDetailedInfoNty]: push('TeamDetailedInfoNty', ({ fightType, fubenId, infos }) =>
      TeamFubenMgr.ins().getMgr(fightType)?.setTeamDetailedInfos(fubenId, infos),
    ),
    [Net.NetMsg_TEAMFUBEN_onTeamMemberInfoNty]: push('TeamMemberInfoNty', (team) => TeamFubenMgr.ins().getMgr(team.fightType)?.setOwnTeam(team)),
  };
  /**
   * Known by its name in place of a number, which is why a stage panel's progress may be this
   * string.
   */
  static override namedPushes = [
    push(
      'TeamfubenInfoNty',
      (info) => TeamFubenMgr.ins().getMgr(info.fightType)?.setProgress(info),
      ({ fightType }) => [[DotEvent_subTeamFubenUI_challenge, fightType]],
    ),
  ];
}
