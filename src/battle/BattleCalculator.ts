import * as Fight from '../ids/fightTypes';
import { single } from '../platform/single';
import type { BattleLive, BattleRecorder_Result } from './battleRecord';

/** Fights that the client computes; they are no compounds of 1, 2 and 3. */
const CLIENT_FIGHTS: readonly number[] = [Fight.FightType_Guaji, Fight.FightType_PetCapture, Fight.FightType_GuanqiaClient];
const COMPOUND = 10000;

/** Runs a record forward without playing it, to join a battle that is under way. pending: the running */
export class BattleCalculator {
  static ins = single(() => new BattleCalculator());

  /** The base type of a fight type as received: some kinds add a multiple of 10000. */
  static calcFightType(fightType: number): number {
    return CLIENT_FIGHTS.includes(fightType) ? fightType : fightType % COMPOUND;
  }

  enterBattle(_record: BattleRecorder_Result, _elapsed: number): void {}
  calcBattleLive(): BattleLive {
    return { battle_objs_grp_a: [], battle_objs_grp_b: [], round_idx: 0 };
  }
  /** Seconds that the whole record plays. */
  calcBattleResultTime(_record: BattleRecorder_Result): number {
    return 0;
  }
}
