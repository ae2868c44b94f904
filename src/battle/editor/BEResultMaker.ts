import { AuxType_mount, AuxType_shenbing, AuxType_wing } from '../../ids/auxTypes';
import { withProps } from '../../platform/withProps';
import * as Rec from '../battleRecord';
import { HitState } from '../hitStates';
import type { RecordKind } from '../unitKinds';
import { BEditorUI } from './BEditorUI';

export interface BEActor {
  type: RecordKind;
  /** The profession, or the id of the monster, pet ... */
  id: number;
}
const HP = 1000;
const HURT = 500;
/** First ids of both sides. */
const FIRST = { 1: 1, 2: 11 } as const;

/** A battle of one attack, to look at a motion. */
export class BEResultMaker {
  /** `group`: the side that attacks; `position` and `beatked`: the first that is hit, and how many. */
  static genBattleResult(
    own: BEActor,
    other: BEActor,
    skillActId: number,
    group: Rec.Side,
    count: number,
    position: number,
    beatked: number,
  ): Rec.BattleRecorder_Result {
    const target = group === 1 ? 2 : 1;
    const attack = new Rec.BattleRecorder_Action_ATTACK(FIRST[group], -1, 1);
    attack.skill_act_id = skillActId;
    attack.def_list = Array.from({ length: beatked }, (_, i) => hurt(FIRST[target] + position - 1 + i));
    const round = new Rec.BattleRecorder_Round();
    round.battle_action_list.push(attack);
    return withProps(new Rec.BattleRecorder_Result(), {
      battle_objs_grp_a: side(1, own, target === 1 ? count : 1),
      battle_objs_grp_b: side(2, other, target === 2 ? count : 1),
      battle_round_list: [round],
      recv_all_round: true,
    });
  }
}

/** Only the first one is dressed. */
function side(group: Rec.Side, { type, id: protoId }: BEActor, count: number): Rec.BattleRecorder_Actor[] {
  const looks = { [AuxType_shenbing]: 0, [AuxType_mount]: Number(BEditorUI.showmount), [AuxType_wing]: Number(BEditorUI.showwing) };
  return Array.from(
    { length: count },
    (_, i) => new Rec.BattleRecorder_Actor(FIRST[group] + i, type, 1, group, i + 1, HP, HP, protoId, '', i ? {} : looks),
  );
}
const hurt = (id: number): Rec.BattleRecorder_DefData =>
  new Rec.BattleRecorder_DefData(id, HitState.Plain, [{ attr_id: Rec.ATTR_HP, attr_value: HP - HURT, delta_value: -HURT }]);
