/** Levels inside a bigger step: after the last one comes level 0 of the next bigger step. */
export type Place = readonly [major: number, lv: number];

/** Nothing at the very top. */
export function nextStep([major, lv]: Place, top: number, levels: number): Place | undefined {
  if (lv < levels) return [major, lv + 1];
  return major < top ? [major + 1, 0] : undefined;
}
