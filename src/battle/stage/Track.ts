import { ActionKind, type BattleRecorder_Action } from '../battleRecord';
import type { BattleObject } from '../object/BattleObject';

/** Actions that are played one after the other. */
export class Track {
  _action_list: readonly BattleRecorder_Action[] = [];
  _action_idx = 0;
  /** Seconds until the next step, real ones. */
  _tick = 0;
  /** Whose part in the last action is awaited. */
  private obj: BattleObject | null = null;

  load(actions: readonly BattleRecorder_Action[]): void {
    this._action_list = actions;
    this._action_idx = 0;
    this.wait(0);
  }
  get hasNext(): boolean {
    return this._action_idx < this._action_list.length;
  }
  next(): BattleRecorder_Action {
    return this._action_list[this._action_idx++];
  }

  /** The one who has just acted calls others. */
  private get canTriggerSummonAction(): boolean {
    const caller = this._action_list[this._action_idx - 1];
    const first = this._action_list.at(this._action_idx);
    return caller.type === ActionKind.Attack && first?.type === ActionKind.Summoned && first.att_id === caller.att_id;
  }
  /** Takes out what they do, to play it beside the rest. */
  triggerSummonAction(): BattleRecorder_Action[] {
    if (!this.canTriggerSummonAction) return [];
    const end = this._action_list.findIndex((action, i) => i > this._action_idx && action.type === ActionKind.SummonEnd);
    const from = this._action_idx;
    this._action_idx = Math.max(end, from) + 1;
    return this._action_list.slice(from, this._action_idx);
  }

  wait(seconds: number): void {
    this._tick = seconds;
    this.obj = null;
  }
  /** Until the fighter has played what is queued for it, and no longer than that. */
  setTickByObj(seconds: number, obj: BattleObject): void {
    this._tick = seconds;
    this.obj = obj;
  }
  get isWaiting(): boolean {
    return this._tick > 0 && !this.obj?.isAtRest();
  }
  /** Something of it is still to be seen. */
  get isBusy(): boolean {
    return this.hasNext || this.isWaiting;
  }
  pass(dt: number): void {
    this._tick -= dt;
  }
}
