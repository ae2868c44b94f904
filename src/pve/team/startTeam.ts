import { BattleUtil } from '../../battle/BattleUtil';
import type { TeamFubenBaseMgr } from './TeamFubenBaseMgr';

/** The leader asks for the team's fight. */
export function startTeam(mgr: TeamFubenBaseMgr): void {
  if (mgr.takeStart()) BattleUtil.reqTeamFubenChallenge(mgr.fightType, mgr.getCurFubenId(), null, () => mgr.startRefused());
}
export function startTeamByHand(mgr: TeamFubenBaseMgr): void {
  if (BattleUtil.checkCanBattle()) startTeam(mgr);
}
