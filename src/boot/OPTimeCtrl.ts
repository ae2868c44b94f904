import { single } from '../platform/single';
import { BCUtil } from './BCUtil';
import { SN } from './SN';

/** What may not be repeated at once. */
export const Op_SDKLogin = 1;
export const Op_Pay = 2;
export const Op_EnterGame = 3;
export const Op_AutoMelt = 4;
export const Op_CreateRole = 5;

/** Throttles repeated taps: each slot runs again only when its interval has passed. */
export class OPTimeCtrl {
  static ins = single(() => new OPTimeCtrl());
  static i = this.ins;
  /** Seconds. */
  static readonly DEF_INTERVAL = 3;
  /** Slot to the device second of its last run. */
  private readonly _times = new Map<number, number>();

  logTime(slot: number): void {
    this._times.set(slot, BCUtil.getLocalTime());
  }
  clearTime(slot: number): void {
    this._times.delete(slot);
  }
  getTime(slot: number): number {
    return this._times.get(slot) ?? 0;
  }

  canTodo(slot: number): boolean {
    const passed = this.#passed(slot);
    return passed > OPTimeCtrl.DEF_INTERVAL || passed < 0; // somebody has set the clock back
  }
  getTodoRemainderTime(slot: number): number {
    return this.canTodo(slot) ? 0 : OPTimeCtrl.DEF_INTERVAL - this.#passed(slot);
  }
  checkCanTodo(slot: number, showTip = true): boolean {
    if (this.canTodo(slot)) return true;
    if (showTip) SN.AMT(SN.GS('op_time_ctrl_tip').replace('TIME', String(Math.max(this.getTodoRemainderTime(slot), 1))));
    return false;
  }
  /** Takes the slot when it is free. */
  checkAndDo(slot: number, showTip = true): boolean {
    if (!this.checkCanTodo(slot, showTip)) return false;
    this.logTime(slot);
    return true;
  }

  #passed(slot: number): number {
    return BCUtil.getLocalTime() - this.getTime(slot);
  }
}
