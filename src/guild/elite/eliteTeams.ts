import { compareIds } from '../../engine/ids';
import { FightType_GuildElite } from '../../ids/fightTypes';
import type { Messages } from '../../ids/messages';
import { NetMsg_TEAMFUBEN_TeamDetailedInfo } from '../../ids/netMessages';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { TeamFubenMgr } from '../../pve/team/TeamFubenMgr';

/** Stands for the teams of the whole event. */
const ALL = -1;
/** Seconds between two looks at the teams: a count of 3 that has to fall below 0. */
export const DEF_REQ_TEAM_DETAILED_INFO_TICK = 4;

export interface EliteTeamRow {
  memberType: number;
  info: Messages['TeamDetailedInfo'];
  fight_type: number;
  fuben_id: number;
}
/** The teams in the order of their numbers stand for the posts. */
export function eliteTeams(fight_type = FightType_GuildElite): EliteTeamRow[] {
  const infos = TeamFubenMgr.ins().getMgr(fight_type)?.getTeamDetailedInfosByFubenId(ALL) ?? [];
  return infos.toSorted((a, b) => compareIds(a.teamId, b.teamId)).map((info, i) => ({ memberType: i + 1, info, fight_type, fuben_id: ALL }));
}
export function reqEliteTeams(fightType = FightType_GuildElite): void {
  NetMsgHdlr.ins().requestMsg(NetMsg_TEAMFUBEN_TeamDetailedInfo, { fightType, fubenId: ALL });
}
