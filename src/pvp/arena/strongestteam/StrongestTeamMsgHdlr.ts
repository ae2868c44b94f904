/*
 * Takes in the server's messages about the contest and passes them on inside the client. What
 * arrives is stored in StrongestTeamMgr first and announced by a local message only afterwards, so
 * listeners that read the manager find the new values.
 */
import { MsgHdlr, push, request } from '../../../boot/MsgHdlr';
import { SN } from '../../../boot/SN';
import * as Local from '../../../ids/localMessages';
import type { Messages } from '../../../ids/messages';
import * as Net from '../../../ids/netMessages';
import { StrongestTeamMgr } from './StrongestTeamMgr';
import { ZQZDMacthType } from './ZQZDMacthType';

/** Says what the change means to the map: a search begins or ends, or the team has rested after a fight. */
function onMatchState(match: Messages['StrongestTeamMatchStateNty']): void {
  // Has to be read before initMatchState overwrites it, as the same new state can mean different
  // things: CanMatch after matching ends a search, while CanMatch after noMatch ends a rest.
  const before = StrongestTeamMgr.ins().getVsStatus();
  StrongestTeamMgr.ins().initMatchState(match);
  if (match.state === ZQZDMacthType.matching) SN.DLM(Local.LocalMsg_BATTLE_MATCHSTART);
  else if (before === ZQZDMacthType.matching) SN.DLM(Local.LocalMsg_BATTLE_MATCHEND);
  else if (before === ZQZDMacthType.noMatch && match.state === ZQZDMacthType.CanMatch) SN.DLM(Local.LocalMsg_ZQZD_BATTLE_END_AUTOMATCH);
}
function onOwnTeam({ team }: Messages['StrongestTeamPersonalInfoNty']): void {
  // Without a team an empty record replaces the old one, so readers need no null check and nothing
  // of a former team stays behind.
  StrongestTeamMgr.ins().setSelfTeamInfo(team ?? SN.PBMSG('StrongestTeamRecord'));
  SN.DLM(Local.LocalMsg_Score_Update);
}

/** pending: the life of a team, its seasons and its opponents */
export class StrongestTeamMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_STRONGESTTEAM_StrongestTeamStartMatch]: request('StrongestTeamStartMatchReq'),
    [Net.NetMsg_STRONGESTTEAM_StrongestTeamEndMatch]: request('StrongestTeamEndMatchReq'),
  };
  static override pushes = {
    [Net.NetMsg_STRONGEST_TEAM_onStrongestTeamInfoNty]: push('StrongestTeamInfoNty', (event) => StrongestTeamMgr.ins().initInfo(event)),
    [Net.NetMsg_STRONGEST_TEAM_onStrongestTeamPersonalInfoNty]: push('StrongestTeamPersonalInfoNty', onOwnTeam),
    [Net.NetMsg_STRONGEST_TEAM_onStrongestTeamMatchStateNty]: push('StrongestTeamMatchStateNty', onMatchState),
  };
}
