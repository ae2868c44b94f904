import { Clock } from '../Clock';
import { Ev_Complete } from '../events';
import { clamp } from '../math';
import type { ClipData, ClipFrame } from './ClipData';
import { keepStatics } from '../single';
import { Pictured } from './Pictured';

/** The last frame has been shown once more; `Ev_Complete` comes after the last time. */
export const Ev_LoopComplete = 'loopComplete';
/** A frame with an event has been reached; `data` is its text. */
export const Ev_ClipFrame = 'clipFrame';

/** A frame animation. It plays while it is on the stage; without valid data it shows nothing and waits. */
export class MovieClip extends Pictured {
  /** While on, no clip advances; afterwards each catches up. */
  static PAUSE_UPDATE = false;
  /** Frames a second, fractions too; 0 takes the data's own. */
  frameRate = 0;
  /** Texts by frame number, in place of the data's own events. */
  frameEvents: readonly string[] | null = null;
  #data: ClipData | null = null;
  #frame = 0;
  /** What is repeated: the frames of a label, or all. */
  #first = 1;
  #last = 0;
  #playing = false;
  /** Plays that were asked for, and those left; below 0 without end. */
  #times = -1;
  #left = -1;
  /** Engine time at which the frame that is shown was due. */
  #since = 0;
  #eventDue = false;
  #stopTicks: (() => void) | null = null;

  get clipData(): ClipData | null {
    return this.#data;
  }
  set clipData(value: ClipData | null) {
    if (value === this.#data) return;
    if (this.#data) this.#data.onTexture = null;
    this.#data = value;
    if (value) value.onTexture = () => this.#redraw();
    this.#first = 1;
    this.#last = this.totalFrames;
    this.#show(Math.min(1, this.#last));
  }
  get currentFrame(): number {
    return this.#frame;
  }
  get currentLabel(): string {
    return this.#data?.labelAt(this.#frame)?.name ?? '';
  }
  get totalFrames(): number {
    return this.#data?.numFrames ?? 0;
  }
  get isPlaying(): boolean {
    return this.#playing;
  }
  /** What is drawn now. */
  get shownFrame(): ClipFrame | null {
    return this.#data?.valid ? this.#data.frame(this.#frame) : null;
  }

  /** `times`: -1 loops, n plays n times, 0 keeps the count (a fresh clip loops). A label that the data lacks does nothing. */
  gotoAndPlay(frame: number | string, times = 0): void {
    if (this.#goto(frame)) this.play(times);
  }
  gotoAndStop(frame: number | string): void {
    if (this.#goto(frame)) this.stop();
  }
  play(times = 0): void {
    if (times) this.#times = times;
    this.#left = this.#times;
    this.#playing = true;
    this.#since = Clock.ins().now;
    this.#switchTicks();
  }
  stop(): void {
    this.#playing = false;
    this.#switchTicks();
  }

  #goto(frame: number | string): boolean {
    const data = this.#data;
    if (!data?.valid) return false;
    const label = typeof frame === 'string' ? data.label(frame) : { frame: 1, end: data.numFrames };
    if (!label) return false;
    this.#first = label.frame;
    this.#last = label.end;
    this.#show(typeof frame === 'string' ? label.frame : clamp(Math.trunc(frame), 1, data.numFrames));
    return true;
  }
  #show(frame: number): void {
    this.#frame = frame;
    this.#eventDue = true;
    this.#redraw();
  }
  #redraw(): void {
    this.hold(this.#data?.texture?.bitmapData ?? null);
    this.contentChanged();
  }

  protected override enterStage(): void {
    if (!this.onStage) this.#since = Clock.ins().now;
    super.enterStage();
    this.#switchTicks();
  }
  protected override leaveStage(): void {
    super.leaveStage();
    this.#switchTicks();
  }
  #switchTicks(): void {
    const wanted = this.#playing && this.onStage;
    if (wanted && !this.#stopTicks) this.#stopTicks = Clock.ins().onFrame(() => this.#advance());
    if (wanted || !this.#stopTicks) return;
    this.#stopTicks();
    this.#stopTicks = null;
  }

  /** Shows all frames that are due: after a pause these may be many. */
  #advance(): void {
    if (MovieClip.PAUSE_UPDATE || !this.#data?.valid) return;
    this.#tellFrame();
    const { now } = Clock.ins();
    if (!this.#isDue(now)) return;
    this.#skipLoops(now);
    while (this.#isDue(now)) {
      this.#since += this.#frameTime;
      this.#step();
      this.#tellFrame();
    }
  }
  #isDue(now: number): boolean {
    return this.#playing && this.#since + this.#frameTime <= now + 0.01;
  }
  get #frameTime(): number {
    return 1000 / (this.frameRate > 0 ? this.frameRate : this.#data!.frameRate);
  }
  /** An endless clip that has slept for long need not show each loop that it missed. */
  #skipLoops(now: number): void {
    const loop = (this.#last - this.#first + 1) * this.#frameTime;
    if (this.#left < 0) this.#since += Math.max(Math.floor((now - this.#since) / loop) - 1, 0) * loop;
  }
  #step(): void {
    if (this.#frame < this.#last) return this.#show(this.#frame + 1);
    if (this.#left > 0) this.#left--;
    if (this.#left) this.#show(this.#first);
    else this.stop();
    this.emit(Ev_LoopComplete);
    if (!this.#left) this.emit(Ev_Complete);
  }
  #tellFrame(): void {
    if (!this.#eventDue) return;
    this.#eventDue = false;
    const text = (this.frameEvents ?? this.#data?.events)?.[this.#frame];
    if (text) this.emit(Ev_ClipFrame, text);
  }

  override get measuredWidth(): number {
    const frame = this.shownFrame;
    return frame?.texture ? frame.x + frame.texture.width : 0;
  }
  override get measuredHeight(): number {
    const frame = this.shownFrame;
    return frame?.texture ? frame.y + frame.texture.height : 0;
  }
  /** An effect that takes no taps doesn't widen the button on which it plays either, or that would take those of its neighbours. */
  protected override hitsSelf(x: number, y: number): boolean {
    const frame = this.shownFrame;
    if (!frame?.texture || !this.touchEnabled) return false;
    return x >= frame.x && y >= frame.y && x < frame.x + frame.texture.width && y < frame.y + frame.texture.height;
  }
  /** Its data's maker loads the sheet again. */
  override loseBitmap(): void {
    if (this.#data) this.#data.texture = null;
  }
}
keepStatics(MovieClip);
