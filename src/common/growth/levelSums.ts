import type { AttrPair, AttrPairs } from './fcSums';
import { UPGRADE_EXP } from './values';

/** How far a line has come that is filled with exp in steps, each of which gives attributes at once. */
export interface LevelRun {
  /** The first level of the table. */
  from: number;
  level: number;
  /** Inside the level. Left out, the level's own steps don't count: what the next level will give when it is reached. */
  exp?: number;
  /** The exp that fills a level. */
  need(level: number): number;
  /** The exp of one step, unless it is `UPGRADE_EXP`. */
  step?: number;
  /** Whether the exp of a step that is not finished counts for its share. */
  steps: 'whole' | 'share';
  /** For lines that round what each level's steps give; the others keep fractions. */
  round?: (gain: number) => number;
}

/** What a line has gained of each attribute, in the order in which they first come. What has gained nothing yet is in the list with 0. `reached` is given by a level itself, from its first moment. */
export function sumLevels(run: LevelRun, perStep: (level: number) => AttrPairs, reached?: (level: number) => AttrPairs): AttrPair[] {
  const sums = new Map<number, number>();
  const add = (attrType: number, value: number): void => void sums.set(attrType, (sums.get(attrType) ?? 0) + value);
  for (let level = run.from; reached && level <= run.level; level++) for (const [type, value] of reached(level)) add(type, value);
  const last = run.exp === undefined ? run.level - 1 : run.level;
  for (let level = run.from; level <= last; level++) for (const [type, value] of perStep(level)) add(type, gainOf(run, level, value));
  return [...sums];
}
/** The same where the table has a column for each attribute. */
export function sumOneAttr(run: LevelRun, perStep: (level: number) => number, reached: (level: number) => number = () => 0): number {
  const [[, sum] = [0, 0]] = sumLevels(
    run,
    (level) => [[0, perStep(level)]],
    (level) => [[0, reached(level)]],
  );
  return sum;
}

/** Of the steps made inside one level. */
function gainOf(run: LevelRun, level: number, perStep: number): number {
  const exp = level < run.level ? run.need(level) : run.exp!;
  const made = exp / (run.step ?? UPGRADE_EXP);
  const gain = (run.steps === 'whole' ? Math.floor(made) : made) * perStep;
  return run.round ? run.round(gain) : gain;
}
