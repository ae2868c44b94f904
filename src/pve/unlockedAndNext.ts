import { sortBy } from '../common/lists/sortBy';
import { RoleMgr } from '../role/RoleMgr';

/** What a role is shown of things that open by level: all that are open, and the next one. */
export function unlockedAndNext(ids: readonly number[], unlockLv: (id: number) => number): number[] {
  const sorted = sortBy(ids, unlockLv);
  const next = sorted.findIndex((id) => unlockLv(id) > RoleMgr.ins().getLv());
  return next < 0 ? sorted : sorted.slice(0, next + 1);
}
