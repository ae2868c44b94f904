import { GREEN_COLOR1_STR, RED_COLOR1_STR } from '../../common/uiColors';
import { fontTag } from '../../common/uiRichText';

interface ProgressLook {
  /** Shows no more than what is needed. */
  cap?: boolean;
  /** Writes the numbers, for large ones. */
  text?: (value: number) => string;
}
/** Markup: "(3/5)", green when it is reached. */
export function progressText(have: number, need: number, { cap = false, text = String }: ProgressLook = {}): string {
  const shown = cap ? Math.min(have, need) : have;
  return fontTag(have >= need ? GREEN_COLOR1_STR : RED_COLOR1_STR, `(${text(shown)}/${text(need)})`);
}

/** Where a bar stands whose marks lie evenly, whatever the thresholds beneath them: it fills each share in proportion. */
export function segmentValue(value: number, thresholds: readonly number[], max: number): number {
  const reached = thresholds.filter((threshold) => value >= threshold).length;
  if (reached === thresholds.length) return reached && max; // empty without any marks
  const from = thresholds[reached - 1] ?? 0;
  const to = thresholds[reached]!;
  return (max / thresholds.length) * (reached + (value - from) / (to - from));
}
