import type { ClaimState } from '../../common/claim/GoalLine';
import { sortBy } from '../../common/lists/sortBy';
import { AchievementCfg } from './AchievementCfg';
import { AchievementMgr } from './AchievementMgr';

/** A place in a ranking: the smaller the better, and nobody has place 0. */
const Type_Rank = 9;

export function isReached(type: number, id: number): boolean {
  const count = AchievementMgr.ins().getAchievementCount(id);
  const target = AchievementCfg.ins().getAchievementFinishCnt(type, id);
  return type === Type_Rank ? count > 0 && count <= target : count >= target;
}
export function stateOf(type: number, id: number): ClaimState {
  if (!isReached(type, id)) return 'locked';
  return AchievementMgr.ins().hasDrawAchievementReward(id) ? 'taken' : 'ready';
}
export const hasReady = (type: number): boolean =>
  AchievementCfg.ins()
    .getIdsByType(type)
    .some((id) => stateOf(type, id) === 'ready');

const places: Readonly<Record<ClaimState, number>> = { ready: 0, locked: 1, taken: 2 };
/** Achievements in the order of the list: those that can be drawn first, those that were drawn last. */
export const inOrder = (type: number): number[] => sortBy(AchievementCfg.ins().getIdsByType(type), (id) => places[stateOf(type, id)]);
