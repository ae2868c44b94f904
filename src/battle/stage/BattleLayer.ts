import { SceneNode } from '../../platform/SceneNode';
import type { BattleRecorder_Result, BattleRecorder_Round } from '../battleRecord';
import type { BattleObject } from '../object/BattleObject';

/** The stage on which a battle plays, above the map. It gives itself to the battle player while it is shown. pending: all */
export class BattleLayer extends SceneNode {
  /** Of the battle shown, 0 when none. */
  fight_type = 0;
  param1 = 0;

  update(_dt: number): void {}
  update_1s(_dt: number): void {}
  enterBattle(_record: BattleRecorder_Result): void {}
  exitBattle(): void {}
  /** A round of the record begins; the first has index 0. */
  onNewRound(_index: number, _round: BattleRecorder_Round): void {}
  getBattleObject(_instId: number): BattleObject | undefined {
    return undefined;
  }
}
