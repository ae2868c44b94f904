import { BCUtil } from './BCUtil';

/** A step that gives false is not done yet, and runs again. */
export type Step = () => boolean | void;

/** After a longer pause, in ms, the page has slept: that tells nothing about its frames. */
const LONGEST_FRAME = 300;

/** As many as fit into a part of a frame, in ms. `dt`: seconds since the last one; where frames are slow, two thirds of the time go to the steps. */
export function runSteps(steps: Step[], share: number, dt: number): void {
  const until = BCUtil.getLocalTimeInMs() + Math.max(share, (Math.min(dt * 1000, LONGEST_FRAME) * 2) / 3);
  do runStep(steps);
  while (steps.length && BCUtil.getLocalTimeInMs() < until);
}

/** Those that are left, at once. */
export function finishSteps(steps: Step[]): void {
  while (steps.length) runStep(steps);
}

/** A step that fails is lost, not those behind it. */
export function runStep(steps: Step[]): void {
  const step = steps.shift();
  try {
    if (step?.() === false) steps.unshift(step);
  } catch (error) {
    console.error('step', error);
  }
}
