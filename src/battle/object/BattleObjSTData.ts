/*
 * Describes the states a fighter can be put in: a kind, a length in seconds and the few extra
 * values which that kind needs. The constructor is private, so states come from the factories
 * here. A fighter keeps them in a queue; when one reaches the front, its `type` picks the rule
 * that runs it and its `st_time` becomes the time left. Records and lists handed in are kept by
 * reference, not copied.
 */
import type {
  BattleRecorder_Action_ATTACK,
  BattleRecorder_Action_PET_CAPTURE,
  BattleRecorder_BuffData,
  BattleRecorder_DefData,
  BattleRecorder_PSkillAttrChangeData,
} from '../battleRecord';
import type { Point } from '../standGrid';

/**
 * The number is the key into `stateRules`, and `enterState` reads the rule without checking that
 * there is one. A new kind therefore needs a rule there as well as a factory below.
 */
export enum BattleObjST {
  IDLE = 1,
  ATTACK = 2,
  BEATKED = 3,
  RUSH = 4,
  RUSHBACK = 5,
  DIE = 6,
  ENDATTACK = 7,
  VISIBLE = 8,
  PREPARE = 9,
  ENTERSTAGE = 10,
  PET_CAPTURE = 11,
  BEATKEDACT = 12,
  FADEIN = 13,
  FADEOUT = 14,
  SUMMONED = 15,
  SUMMON = 16,
}

/** What a single state needs to know beside its time. */
interface Fields {
  /** The attack that the fighter makes, or that hits it. */
  round_data?: BattleRecorder_Action_ATTACK;
  buff_data_list?: readonly BattleRecorder_BuffData[];
  pskillattrchange_data?: BattleRecorder_PSkillAttrChangeData;
  /**
   * Set by ATTACK alone, and 0 unless the caller gives one.
   */
  beatked_delay?: number;
  attack2_act?: boolean;
  summoned_atk_def_list?: readonly BattleRecorder_DefData[];
  def_data?: BattleRecorder_DefData;
  /** A second hit on the same fighter. */
  def_data2?: BattleRecorder_DefData;
  target?: Point;
  /** Units a second; without it the fighter's usual one. */
  speed?: number;
  visible?: boolean;
  capture?: BattleRecorder_Action_PET_CAPTURE;
}

/** One thing that a fighter does, or lets happen, for a while. `st_time` is in seconds at normal speed. */
export class BattleObjSTData {
  /**
   * `of` falls back to an empty object, so reading a field from a state that carries none, such as
   * IDLE, gives undefined instead of failing.
   */
  private constructor(
    readonly type: BattleObjST,
    readonly st_time: number,
    readonly of: Readonly<Fields> = {},
  ) {}

  static createState_IDLE = (time: number): BattleObjSTData => new BattleObjSTData(BattleObjST.IDLE, time);
  static createState_ATTACK(
    time: number,
    round_data: BattleRecorder_Action_ATTACK,
    buff_data_list: readonly BattleRecorder_BuffData[] = [],
    pskillattrchange_data?: BattleRecorder_PSkillAttrChangeData,
    beatked_delay = 0,
    attack2_act = false,
    summoned_atk_def_list: readonly BattleRecorder_DefData[] = [],
  ): BattleObjSTData {
    // The defaults replace undefined, so a caller can skip a middle argument by passing undefined.
    // A list left out is then empty and can be looped over without a check.
    const of = { round_data, buff_data_list, pskillattrchange_data, beatked_delay, attack2_act, summoned_atk_def_list };
    return new BattleObjSTData(BattleObjST.ATTACK, time, of);
  }
  /**
   * When `clearBattleObjState` empties a queue, waiting states of this kind are still entered
   * while the others are dropped. The hit therefore has to count on entry and must not depend on
   * the state's time running out.
   */
  static createState_BEATKED(
    time: number,
    round_data: BattleRecorder_Action_ATTACK,
    def_data?: BattleRecorder_DefData,
    buff_data_list: readonly BattleRecorder_BuffData[] = [],
    pskillattrchange_data?: BattleRecorder_PSkillAttrChangeData,
    def_data2?: BattleRecorder_DefData,
  ): BattleObjSTData {
    return new BattleObjSTData(BattleObjST.BEATKED, time, { round_data, def_data, buff_data_list, pskillattrchange_data, def_data2 });
  }
  static createState_RUSH(time: number, target: Point, speed?: number): BattleObjSTData {
    return new BattleObjSTData(BattleObjST.RUSH, time, { target, speed });
  }
  /**
   * Takes no target, unlike RUSH; only the speed can be chosen.
   */
  static createState_RUSHBACK = (time: number, speed?: number): BattleObjSTData => new BattleObjSTData(BattleObjST.RUSHBACK, time, { speed });
  static createState_DIE = (time: number): BattleObjSTData => new BattleObjSTData(BattleObjST.DIE, time);
  static createState_ENDATTACK = (time: number): BattleObjSTData => new BattleObjSTData(BattleObjST.ENDATTACK, time);
  static createState_VISIBLE = (time: number, visible: boolean): BattleObjSTData => new BattleObjSTData(BattleObjST.VISIBLE, time, { visible });
  static createState_PREPARE = (time: number): BattleObjSTData => new BattleObjSTData(BattleObjST.PREPARE, time);
  static createState_ENTERSTAGE = (time: number): BattleObjSTData => new BattleObjSTData(BattleObjST.ENTERSTAGE, time);
  static createState_PET_CAPTURE(time: number, capture: BattleRecorder_Action_PET_CAPTURE): BattleObjSTData {
    return new BattleObjSTData(BattleObjST.PET_CAPTURE, time, { capture });
  }
  static createState_BEATKEDACT = (time: number): BattleObjSTData => new BattleObjSTData(BattleObjST.BEATKEDACT, time);
  static createState_FADEIN = (time: number): BattleObjSTData => new BattleObjSTData(BattleObjST.FADEIN, time);
  static createState_FADEOUT = (time: number): BattleObjSTData => new BattleObjSTData(BattleObjST.FADEOUT, time);
  static createState_SUMMONED = (time: number): BattleObjSTData => new BattleObjSTData(BattleObjST.SUMMONED, time);
  static createState_SUMMON = (time: number): BattleObjSTData => new BattleObjSTData(BattleObjST.SUMMON, time);
}
