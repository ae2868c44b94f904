import { BCUtil } from './BCUtil';

/** A step that gives false is not done yet, and runs again. */
export type Step = () => boolean | void;

/** After a longer pause, in ms, the page has slept: that tells nothing about its frames. */
const LONGEST_FRAME = 300;

/**
 * Runs steps for `share` ms of this frame, or for two thirds of what the last frame took where that is longer: a slow device would else take for ever.
 * `dt`: seconds that the last frame took.
 */
export function runSteps(steps: Step[], share: number, dt: number): void {
  const lastFrame = Math.min(dt * 1000, LONGEST_FRAME);
  const until = BCUtil.getLocalTimeInMs() + Math.max(share, (lastFrame * 2) / 3);
  do runStep(steps);
  while (steps.length && BCUtil.getLocalTimeInMs() < until);
}

/** Runs all that are left, at once. */
export function finishSteps(steps: Step[]): void {
  while (steps.length) runStep(steps);
}

/** Takes the first step. One that fails is lost, not those behind it. */
function runStep(steps: Step[]): void {
  const step = steps.shift();
  try {
    const isDone = step?.() !== false;
    if (!isDone) steps.unshift(step!);
  } catch (error) {
    console.error('step', error);
  }
}
