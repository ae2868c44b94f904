import type { BattleObject } from './BattleObject';
import { BattleObjST, type BattleObjSTData } from './BattleObjSTData';
import { playback } from './playback';
import { type StateRule, stateRules } from './stateRules';
import { MAX_STATE_TIME } from './values';

/** Enters, updates and leaves what a fighter does, one state after the other. */
export class BattleObjState {
  type = BattleObjST.IDLE;
  /** Seconds at normal speed. */
  duration = 0;
  left = 0;
  /** Of an attack: time since it began, when its target reacts, and whether the attacker's own changes are still to come. */
  beatked_tick = 0;
  beatked_delay = 0;
  beatked_flag = false;
  skill_id = -1;
  skill_act_type = -1;
  private data: BattleObjSTData | null = null;
  /** Of the state that runs; most have none. */
  private step: StateRule['update'];

  constructor(readonly obj: BattleObject) {}

  get isOver(): boolean {
    return this.left <= 0;
  }
  /** In a state that lasts until something else is asked of the fighter, or in none. */
  get isResting(): boolean {
    return this.isOver || this.duration >= MAX_STATE_TIME;
  }

  enterState(type: BattleObjST, data: BattleObjSTData): void {
    this.type = type;
    this.data = data;
    this.step = rule(type).update;
    this.duration = this.left = data.st_time;
    rule(type).enter(this.obj, data, this);
  }
  exitState(type: BattleObjST, data: BattleObjSTData): void {
    rule(type).exit?.(this.obj, data, this);
  }
  /** `dt`: real seconds. */
  updateState(dt: number): void {
    const time = dt * playback().speed;
    this.left = Math.max(this.left - time, 0);
    if (this.data) this.step?.(this.obj, this.data, this, time);
  }
  /** Ends the state that runs, if any. */
  leave(): void {
    const { type, data } = this;
    this.data = null;
    this.left = 0;
    if (data) this.exitState(type, data);
  }
}
const rule = (type: BattleObjST): StateRule => stateRules[type];
