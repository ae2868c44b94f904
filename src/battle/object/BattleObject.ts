import { SceneNode } from '../../platform/SceneNode';
import type { BattleRecorder_Actor, Side } from '../battleRecord';
import { RecordKind } from '../unitKinds';

/** A fighter on the stage of a battle. pending: its figure and what it does */
export class BattleObject extends SceneNode {
  id = 0;
  ownerId = 0;
  group: Side = 1;
  standPos = 1;
  hp = 0;
  maxHp = 0;

  getType(): RecordKind {
    return RecordKind.Monster;
  }
  init(_stage: unknown, _actor: BattleRecorder_Actor): void {}
  /** A bubble over its head with that line of the dialogue table. */
  showDialog(_dialogId: number): void {}
}
