import { sortBy } from '../common/lists/sortBy';
import { RoleMgr } from '../role/RoleMgr';

/** The things that a role is shown of those that open by level: all that are open, and the next one. */
export function unlockedAndNext(ids: readonly number[], unlockLv: (id: number) => number): number[] {
  const sorted = sortBy(ids, unlockLv);
  const next = sorted.findIndex((id) => unlockLv(id) > RoleMgr.ins().getLv());
  return next < 0 ? sorted : sorted.slice(0, next + 1);
}
