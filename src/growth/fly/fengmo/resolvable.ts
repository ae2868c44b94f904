import { FmSystemMgr } from './FmSystemMgr';

const PLAIN_QUALITIES = [1, 2, 3, 4];

/** Hunyu that the player will hardly miss: neither worn, locked nor precious. */
export const resolvable = (): number[] =>
  PLAIN_QUALITIES.flatMap((quality) => FmSystemMgr.ins().getBagIdsByQuality(quality)).filter((id) => !FmSystemMgr.ins().isLockHunyu(id));
