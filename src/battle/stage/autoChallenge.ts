import { singlePerRole } from '../../platform/single';
import { fightRules } from '../fightRules';

const MAX_FAILURES = 5;
/** By fight type; a win does not reset them. */
const failures = singlePerRole(() => new Map<number, number>());

/** A won dungeon goes on by itself, until so many attempts have failed. */
export function switchAutoChallenge(fightType: number, won: boolean): void {
  const auto = fightRules(fightType).autoChallenge;
  if (!auto) return;
  if (won) return auto.set(!auto.allPassed?.());
  const count = (failures().get(fightType) ?? 0) + 1;
  if (count === MAX_FAILURES) auto.set(false);
  failures().set(fightType, count % MAX_FAILURES);
}
