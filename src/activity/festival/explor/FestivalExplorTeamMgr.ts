/*
 * Asks explorActivity anew at each call, so the id follows whichever activity is running.
 */
import { TeamFubenBaseMgr } from '../../../pve/team/TeamFubenBaseMgr';
import { explorActivity } from './explorActivity';

/** The exploration's teams. */
export class FestivalExplorTeamMgr extends TeamFubenBaseMgr {
  getActivityId(): number {
    return explorActivity().id;
  }
}
