import type { Label } from '../platform/ui/controls';

/** Hp, attack and defence of one source. */
export type Basics = readonly [hp: number, atk: number, def: number];
export const NOTHING: Basics = [0, 0, 0];

export function fillBasics(labels: readonly Label[], values: Basics): void {
  labels.forEach((label, i) => (label.text = String(Math.floor(values[i]))));
}
