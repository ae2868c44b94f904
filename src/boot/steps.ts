import { BCUtil } from './BCUtil';
import { FRAME_SHARE } from './values';

/** A step that gives false is not done yet, and runs again. */
export type Step = () => boolean | void;

/** As many as a frame has time for. */
export function runSteps(steps: Step[]): void {
  const until = BCUtil.getLocalTimeInMs() + FRAME_SHARE;
  do runStep(steps);
  while (steps.length && BCUtil.getLocalTimeInMs() < until);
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
