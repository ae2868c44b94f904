import type { SceneNode } from '../../platform/SceneNode';
import { setGrey } from '../uiTouch';
import type { ClaimState } from './GoalLine';

interface ClaimParts {
  draw: SceneNode;
  taken?: SceneNode;
  /** "Not yet": a button that leads to where the goal is reached, a picture or a text. */
  notYet?: SceneNode;
  dot?: SceneNode;
}

/** Shows the one part that fits. Where the skin has none for it, the greyed draw button stands there; `live`: it can be tapped before the goal is reached. */
export function showClaim({ draw, taken, notYet, dot }: ClaimParts, state: ClaimState, live = false): void {
  const shown = { ready: draw, taken: taken ?? draw, locked: notYet ?? draw }[state];
  for (const part of [draw, taken, notYet]) if (part) part.visible = part === shown;
  if (dot) dot.visible = state === 'ready';
  setGrey(draw, state !== 'ready');
  draw.touchEnabled = state === 'ready' || (live && state === 'locked');
}
