/**
 * Steps bring double rewards for a while after each of some targets. Past the last target the piece goes for that many steps again and again.
 * `targets`: totals of steps, ascending.
 */
export function nextTarget(targets: readonly number[], step: number): number {
  return targets.find((target) => step <= target) ?? targets.at(-1) ?? 1;
}
/** Steps that still bring double rewards; 0 outside such a stretch. */
export function doubleStepsLeft(targets: readonly number[], length: number, step: number): number {
  const last = targets.at(-1);
  if (!last) return 0;
  const reached = step >= last ? step - (step % last) : (targets.findLast((target) => target <= step) ?? 0);
  return reached ? Math.max(reached + length - step, 0) : 0;
}
