import { BattlePlayer } from '../src/battle/BattlePlayer';
import { BattleRecorder_Actor, type BattleRecorder_Result } from '../src/battle/battleRecord';
import { BattleRecorder } from '../src/battle/BattleRecorder';
import { BattleLayer } from '../src/battle/stage/BattleLayer';
import { RecordKind } from '../src/battle/unitKinds';
import { BaseParam } from '../src/boot/BaseParam';
import { IntfcProxy } from '../src/engine/IntfcProxy';
import { Clock } from '../src/platform/Clock';
import { Stage } from '../src/platform/Stage';
import { withProps } from '../src/platform/withProps';

/** A stage that plays with the clock, at normal speed, as the world scene drives it. */
export function openBattleStage(): BattleLayer {
  BaseParam.ENTER_MAIN_SCENE = true;
  BattlePlayer.BATTLE_SPEED = 1;
  const stage = Stage.ins().addChild(new BattleLayer());
  Clock.ins().onFrame((dt) => {
    stage.update(dt);
    BattlePlayer.ins().update(dt);
  });
  return stage;
}

/** Ids below 10 are on the player's side. */
export function actor(id: number, more: Partial<BattleRecorder_Actor> = {}): BattleRecorder_Actor {
  const [group, position] = id < 10 ? ([1, id] as const) : ([2, id - 10] as const);
  const made = new BattleRecorder_Actor(id, id === 1 ? RecordKind.Player : RecordKind.Monster, 1, group, position, 1000, 1000, 101);
  return withProps(made, more);
}
/** A whole record: the role against one monster, unless others are given. */
export function makeRecord(
  fill: (recorder: BattleRecorder) => void = () => {},
  { fight = 1, units = [actor(1), actor(11)] } = {},
): BattleRecorder_Result {
  const recorder = new BattleRecorder();
  recorder.setFightType(fight);
  for (const unit of units) (unit.group === 1 ? recorder.addBattleObjGrpA : recorder.addBattleObjGrpB)(unit);
  recorder.setWinGrp(1);
  fill(recorder);
  recorder.getResult().recv_all_round = true;
  return recorder.getResult();
}
export const loses = (hp: number): { attr_id: number; delta_value: number }[] => [{ attr_id: 1, delta_value: -hp }];

/** Motions of their own, by id: a row of "skillact". */
export function useMotions(rows: Record<number, object>): void {
  IntfcProxy.getCnfMgr().registerTables({ skillact: rows });
}
