/*
 * Gathers what the client needs to run the strongest team contest into one record: panels by id,
 * cells, the message handler, badge rules, fight settings and the activity entry. The fight type
 * ties the parts together: start registers a ZQZDMgr under it, and danOf looks the manager up
 * again by the same key.
 */
import type { Feature } from '../../../app/Feature';
import { SN } from '../../../boot/SN';
import * as dots from '../../../dot/rules/strongestTeam';
import { Activity_StrongestTeam } from '../../../ids/activities';
import { FightType_ZQZD } from '../../../ids/fightTypes';
import { LocalMsg_ZQZD_BATTLE_END_AUTOMATCH } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { TeamFubenMgr } from '../../../pve/team/TeamFubenMgr';
import { StrongestMemberCell } from './StrongestMemberCell';
import { StrongestTeamCfg } from './StrongestTeamCfg';
import { StrongestTeamChangeNameUI } from './StrongestTeamChangeNameUI';
import { StrongestTeamCreateTeamUI } from './StrongestTeamCreateTeamUI';
import { StrongestTeamJoinTeamApplyForUI } from './StrongestTeamJoinTeamApplyForUI';
import { StrongestTeamLeaderChangeUI } from './StrongestTeamLeaderChangeUI';
import { StrongestTeamListUI } from './StrongestTeamListUI';
import { StrongestTeamMgr } from './StrongestTeamMgr';
import { StrongestTeamMsgHdlr } from './StrongestTeamMsgHdlr';
import { StrongestTeamOnceMarsUI } from './StrongestTeamOnceMarsUI';
import { StrongestTeamRankRewardUI } from './StrongestTeamRankRewardUI';
import { StrongestTeamUI } from './StrongestTeamUI';
import { StrongestTeamVsUI } from './StrongestTeamVsUI';
import { TeamFaceCell } from './TeamFaceCell';
import { openStrongestTeam } from './teamPanels';
import { ZQZDMgr } from './ZQZDMgr';

/** The grade that a role shows in a fight: only the own team's, since that of others is not known. */
function danOf(roleId: number): number {
  const team = TeamFubenMgr.ins().getMgr(FightType_ZQZD);
  // The instanceof test also narrows the type, without which getTeamMemberInfoById could not be
  // called on what getMgr returns.
  const isOwn = team instanceof ZQZDMgr && !!team.getTeamMemberInfoById(roleId);
  // The score belongs to the team, so its members all show the same grade. A score below the first
  // grade still gives 1, which leaves 0 to mean that no grade is known.
  return isOwn ? StrongestTeamCfg.ins().getDanId(StrongestTeamMgr.ins().getSelfTeamInfo().score) : 0;
}

export const strongestTeam = {
  panels: {
    [Panel.Panel_StrongestTeamChangeNameUI]: StrongestTeamChangeNameUI,
    [Panel.Panel_StrongestTeamCreateTeamUI]: StrongestTeamCreateTeamUI,
    [Panel.Panel_StrongestTeamJoinTeamApplyForUI]: StrongestTeamJoinTeamApplyForUI,
    [Panel.Panel_StrongestTeamLeaderChangeUI]: StrongestTeamLeaderChangeUI,
    [Panel.Panel_StrongestTeamListUI]: StrongestTeamListUI,
    [Panel.Panel_StrongestTeamOnceMarsUI]: StrongestTeamOnceMarsUI,
    [Panel.Panel_StrongestTeamRankRewardUI]: StrongestTeamRankRewardUI,
    [Panel.Panel_StrongestTeamUI]: StrongestTeamUI,
    [Panel.Panel_StrongestTeamVsUI]: StrongestTeamVsUI,
  },
  cells: { StrongestMemberCell, TeamFaceCell },
  handlers: [StrongestTeamMsgHdlr],
  dots,
  fights: {
    [FightType_ZQZD]: {
      inTeam: true,
      danOf,
      // onMatchState sends the same message when the rest ends, so listeners may hear it twice for
      // one fight and have to bear that.
      followUp: () => SN.DLM(LocalMsg_ZQZD_BATTLE_END_AUTOMATCH), // the team may have rested before the player has seen the result
    },
  },
  /** Never open here: while the event runs, the HUD has another way in. */
  playActivities: { [Activity_StrongestTeam]: { isOpen: () => false, enter: openStrongestTeam } },
  // The manager is made when start is called, not when the module loads.
  start: () => TeamFubenMgr.ins().regMgr(FightType_ZQZD, new ZQZDMgr()),
} satisfies Feature;
