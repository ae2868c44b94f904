import { SN } from '../../../boot/SN';
import { fillWords } from '../../../common/fillMarkup';
import * as Status from '../../../ids/statuses';
import type { TeamFubenBaseMgr } from '../TeamFubenBaseMgr';
import { FlyTrailMgr } from './FlyTrailMgr';

/** What a member who does not lead can expect of the fight that begins; empty when it is what he came for. */
export function memberTip(fubenId: number): string {
  const mgr = FlyTrailMgr.ins();
  const isOwn = mgr.checkSelfHasChallenge(fubenId);
  if (mgr.getRemainTime() > 0) return isOwn ? 'flytrail_challenge_tip2' : '';
  if (mgr.getAssistTimes() <= 0) return 'flytrail_assist_cnt_no_reward_tip';
  return isOwn ? 'flytrail_challenge_tip1' : 'flytrail_challenge_tip3';
}

/** Names the members for whom the server refused the start. */
export function tellWhoIsMissing(status: number, team: TeamFubenBaseMgr): void {
  const name = (index: number): string => team.getTeamMemberInfoByIndex(index)?.name ?? '';
  const tellOne = (index: number): void => SN.AMT(fillWords(SN.GS('flytrail_challenge_team_leader_tip1'), { PARAM: name(index) }));
  if (status === Status.Status_FlyTrailMember1_11859) tellOne(1);
  if (status === Status.Status_FlyTrailMember2_11860) tellOne(2);
  if (status === Status.Status_FlyTrailBoth_11861)
    SN.AMT(fillWords(SN.GS('flytrail_challenge_team_leader_tip2'), { PARAM1: name(1), PARAM2: name(2) }));
}
