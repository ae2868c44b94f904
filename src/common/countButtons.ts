/*
 * Wires plus, minus, smallest and largest buttons to a counter that the caller owns. Nothing is
 * stored here: each tap reads the count, changes it, clamps it and hands it back through `set`.
 */
import { bindTap } from '../boot/touch';
import type { Button } from '../platform/ui/controls';

export interface CountButtons {
  addBtn: Button;
  delBtn: Button;
  minBtn?: Button;
  maxBtn?: Button;
  /** Larger steps. */
  add10Btn?: Button;
  del10Btn?: Button;
  add50Btn?: Button;
  del50Btn?: Button;
}
interface Counter {
  get(): number;
  set(count: number): void;
  max(): number;
}

/** At least one, even when nothing can be chosen. */
export const clampCount = (count: number, max: number): number => Math.max(Math.min(count, max), 1);

/** The buttons with which the player chooses how many. */
export function bindCountButtons(buttons: CountButtons, counter: Counter): void {
  // The limit is asked for at each tap, so it may change while the buttons are bound. With a limit
  // of 12, 5 + 10 gives 12 and 5 - 10 gives 1.
  const choose = (count: number): void => counter.set(clampCount(count, counter.max()));
  const step = (button: Button | undefined, by: number): void => {
    // Skins may lack the larger steps.
    if (button) bindTap(button, () => choose(counter.get() + by));
  };
  const { minBtn, maxBtn } = buttons;
  for (const [add, del, by] of [
    [buttons.addBtn, buttons.delBtn, 1],
    [buttons.add10Btn, buttons.del10Btn, 10],
    [buttons.add50Btn, buttons.del50Btn, 50],
  ] as const) {
    step(add, by);
    step(del, -by);
  }
  if (minBtn) bindTap(minBtn, () => choose(1));
  // With a limit of 0 this still sets 1.
  if (maxBtn) bindTap(maxBtn, () => choose(counter.max()));
}
