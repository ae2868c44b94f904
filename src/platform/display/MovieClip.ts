import { Widget } from '../ui/Widget';
import type { ClipData } from './ClipData';

/** Each time the last frame has been shown; `Ev_Complete` comes after the last time. */
export const Ev_LoopComplete = 'loopComplete';
/** A frame with an event has been reached; `data` is the event's name. */
export const Ev_ClipFrame = 'clipFrame';

/** A frame animation. It plays while it is on the stage; without valid data it shows nothing and waits. pending: playing */
export class MovieClip extends Widget {
  /** While on, no clip advances; afterwards each catches up. */
  static PAUSE_UPDATE = false;
  clipData: ClipData | null = null;
  /** Frames a second, fractions too; not-a-number takes the data's own. */
  frameRate = NaN;
  currentFrame = 0;
  isPlaying = false;

  /** `times`: -1 loops, n plays n times, 0 keeps the count (a fresh clip loops). A label that the data lacks does nothing. */
  gotoAndPlay(_frame: number | string, _times = 0): void {}
  gotoAndStop(_frame: number | string): void {}
  play(_times = 0): void {}
  stop(): void {}
}
