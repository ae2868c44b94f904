import { bindTap } from '../boot/touch';
import type { Button } from '../platform/ui/controls';

export interface CountButtons {
  addBtn: Button;
  delBtn: Button;
  minBtn?: Button;
  maxBtn?: Button;
}
interface Counter {
  get(): number;
  set(count: number): void;
  max(): number;
}

/** At least one, even when nothing can be chosen. */
export const clampCount = (count: number, max: number): number => Math.max(Math.min(count, max), 1);

/** The buttons with which the player chooses how many. */
export function bindCountButtons({ addBtn, delBtn, minBtn, maxBtn }: CountButtons, counter: Counter): void {
  const choose = (count: number): void => counter.set(clampCount(count, counter.max()));
  bindTap(addBtn, () => choose(counter.get() + 1));
  bindTap(delBtn, () => choose(counter.get() - 1));
  if (minBtn) bindTap(minBtn, () => choose(1));
  if (maxBtn) bindTap(maxBtn, () => choose(counter.max()));
}
