/*
 * Shows short messages that rise, rest, fade and vanish. `addTip` takes a tip from the pool or
 * makes one and appends it to `entries`; `update` then moves each entry by its age and the number
 * of newer ones, and finished tips return to the pool. Tips have a place in the scene tree only
 * once `attach` has put the container there.
 */
import { SceneNode } from '../../platform/SceneNode';
import { single } from '../../platform/single';
import { UILayerParam } from '../UILayerParam';
import { type MsgTipData, SMsgTip } from './SMsgTip';

enum TipState {
  FLOAT_UP = 2,
  FADE_OUT = 3,
  DEL = 4,
}
interface Entry {
  tip: SMsgTip;
  /** Seconds since it was added. */
  time: number;
  state: TipState;
}
/** However long a frame took. */
const LONGEST_STEP = 0.1;

/** The floating texts of the login module, above every scene: the newest lowest, older ones pushed up. */
export class SMsgTipMgr {
  static ins = single(() => new SMsgTipMgr());
  static i = this.ins;
  static readonly DEF_ZORDER = 1024;
  static readonly COMMON_ORI_Y = 580;
  static readonly COMMON_MIN_FLOAT_UP_DIST = 30;
  static readonly COMMON_TIP_H = 58;
  /** Pixels a second. */
  static readonly COMMON_FLOAT_UP_SPEED = 200;
  static readonly COMMON_FLOAT_UP_SPEED_FW = 100;
  /** Seconds. */
  static readonly COMMON_FADEAWAY_TICK_XM = 0.5;
  static readonly COMMON_TIP_ST_TIME_XM = { [TipState.FADE_OUT]: 2, [TipState.DEL]: 2.5 };
  private readonly container = new SceneNode();
  /**
   * Oldest first; `update` derives the number of newer tips from the index.
   */
  private readonly entries: Entry[] = [];
  private readonly pool: SMsgTip[] = [];

  attach(parent: SceneNode): void {
    parent.addChild(this.container);
    this.container.zorder = SMsgTipMgr.DEF_ZORDER;
  }
  addMsgTip(text: string): void {
    this.addTip(SMsgTip.toMsgTipData(text));
  }
  addTip(data: MsgTipData | null | undefined): void {
    if (!data) return;
    const tip = this.pool.pop() ?? new SMsgTip();
    tip.refresh(data);
    // On a screen wider than the design this shifts the tip by half the surplus.
    tip.x = (UILayerParam.LOGIC_WIDTH - UILayerParam.DEF_LOGIC_WIDTH) / 2;
    tip.y = SMsgTipMgr.COMMON_ORI_Y;
    this.container.addChild(tip);
    this.entries.push({ tip, time: 0, state: TipState.FLOAT_UP });
  }
  /** Hidden tips go on moving. */
  hideTip(): void {
    this.container.alpha = 0;
  }
  showTip(): void {
    this.container.alpha = 1;
  }

  update(dt: number): void {
    const step = Math.min(dt, LONGEST_STEP);
    // Backwards, because `#advance` may splice the current entry out.
    for (let i = this.entries.length - 1; i >= 0; i--) this.#advance(this.entries[i], this.entries.length - i - 1, step);
  }
  #advance(entry: Entry, newer: number, dt: number): void {
    const { COMMON_ORI_Y, COMMON_MIN_FLOAT_UP_DIST, COMMON_TIP_H, COMMON_TIP_ST_TIME_XM } = SMsgTipMgr;
    const { tip } = entry;
    entry.time += dt;
    let speed = SMsgTipMgr.COMMON_FLOAT_UP_SPEED;
    if (entry.state === TipState.FADE_OUT) {
      speed = SMsgTipMgr.COMMON_FLOAT_UP_SPEED_FW;
      tip.alpha = Math.max(tip.alpha - dt / SMsgTipMgr.COMMON_FADEAWAY_TICK_XM, 0);
    }
    // The newest stops at 580 - 30 = 550, one with two newer tips at 550 - 2 * 58 = 434. Each new
    // tip thus sends the older ones further up, and the clamp below keeps them from overshooting.
    const target = COMMON_ORI_Y - COMMON_MIN_FLOAT_UP_DIST - COMMON_TIP_H * newer;
    if (tip.y >= target) tip.y = Math.max(tip.y - speed * dt, target);
    // Fading starts with the step after the age has passed 2 s and takes 0.5 s, about as long as
    // the tip has left.
    if (entry.time > COMMON_TIP_ST_TIME_XM[TipState.DEL]) this.#remove(entry);
    else if (entry.time > COMMON_TIP_ST_TIME_XM[TipState.FADE_OUT]) entry.state = TipState.FADE_OUT;
  }
  #remove(entry: Entry): void {
    entry.state = TipState.DEL;
    entry.tip.removeSelf();
    // The tip will be used again, so its alpha and content are reset before it goes into the pool.
    entry.tip.alpha = 1;
    entry.tip.clear();
    this.pool.push(entry.tip);
    this.entries.splice(this.entries.indexOf(entry), 1);
  }
}
