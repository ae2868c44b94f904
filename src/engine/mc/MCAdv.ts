import type { ClipData } from '../../platform/display/ClipData';
import { MovieClip } from '../../platform/display/MovieClip';
import { tellLack } from '../../platform/lacks';
import { MCCnfMgr } from './MCCnfMgr';
import type { MCPool } from './MCPool';

/** A movie clip from the pool: it shows an action as soon as that is loaded, without a further call. */
export class MCAdv extends MovieClip {
  /** The action that was asked for last, shown or still loading. */
  action = '';
  #frame: number | string = '';
  #times = 0;
  #stops = false;
  readonly #dataOf = new Map<string, ClipData>();

  constructor(
    readonly key: string,
    private readonly pool: MCPool,
  ) {
    super();
  }

  /** -1 loops, n plays n times, 0 keeps the count. What the clip does not have is ignored. */
  playAnimation(label: string, times = 0): void {
    if (!MCCnfMgr.ins().hasMc(this.key)) return tellLack('movie clip', this.key);
    if (!MCCnfMgr.ins().hasMcLabel(this.key, label)) return tellLack('action', `${this.key}_${label}`);
    this.action = label;
    this.#want(label, times, false);
    this.replayAnimation();
  }
  PA(label: string, times = 0): void {
    this.playAnimation(label, times);
  }
  /** What was asked for, once more; it is loaded if need be. */
  replayAnimation(): void {
    const data = this.action ? this.getMCData(this.action) : undefined;
    if (!data) return this.action ? this.pool.loadMCData(this.action) : undefined;
    this.clipData = data;
    this.pool.loadTexture(this.action);
    this.#go();
  }

  override gotoAndPlay(frame: number | string, times = 0): void {
    if (!MCCnfMgr.ins().hasMc(this.key)) return;
    this.#want(frame, times, false);
    this.#go();
  }
  override gotoAndStop(frame: number | string): void {
    if (!MCCnfMgr.ins().hasMc(this.key)) return;
    this.#want(frame, 0, true);
    this.#go();
  }
  #want(frame: number | string, times: number, stops: boolean): void {
    this.#frame = frame;
    this.#times = times;
    this.#stops = stops;
  }
  #go(): void {
    if (this.#stops) super.gotoAndStop(this.#frame);
    else super.gotoAndPlay(this.#frame, this.#times);
  }

  getCurLabelName(): string {
    return String(this.#frame);
  }
  clearAnimData(): void {
    this.#want('', 0, false);
    this.action = '';
  }
  /** For the pool: nothing of the last user stays. */
  forget(): void {
    this.clearAnimData();
    this.play(-1); // a new clip loops
    this.stop();
    this.clipData = null;
    this.frameRate = 0;
    this.frameEvents = null;
  }

  getMCData(label: string): ClipData | undefined {
    let data = this.#dataOf.get(label);
    if (!data) data = this.pool.createMovieClipData(this.pool.labelname_2_filename(label));
    if (data) this.#dataOf.set(label, data);
    return data;
  }
  isMCDataValid(label: string): boolean {
    return !!this.getMCData(label)?.valid;
  }
  loadMCData(label: string): void {
    this.pool.loadMCData(label);
  }
  loadTexture(label: string): void {
    this.pool.loadTexture(label);
  }
  isTextureValid(label: string): boolean {
    return this.pool.isTextureValid(label);
  }

  /** 0 while the data is not loaded, -1 for a label that the data lacks. */
  getAniFrmCount(label: string): number {
    const data = MCCnfMgr.ins().hasMc(this.key) ? this.getMCData(label) : undefined;
    if (!data) return 0;
    const found = data.label(label);
    return found ? found.end - found.frame + 1 : -1;
  }
  /** The first and last frame of an action, once its data is in. */
  getFrameStartEndResult(label: string, out: number[]): void {
    const data = this.getMCData(label);
    if (data) {
      out[0] = 1;
      out[1] = data.numFrames;
    }
  }

  /** The sheet was freed while the clip was away, or is freed now: it loads again for whoever shows it. */
  override loseBitmap(): void {
    super.loseBitmap();
    if (this.action) this.pool.loadTexture(this.action);
  }
}
