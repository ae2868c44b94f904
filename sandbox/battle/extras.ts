import * as Rec from '../../src/battle/battleRecord';
import { HitState } from '../../src/battle/hitStates';
import { Status_Removed } from '../../src/battle/object/buffTypes';
import { RecordKind } from '../../src/battle/unitKinds';

const BUFF_SHIELD = 1;
const BUFF_ATK = 3;
const HELPER = 9000;

/** What the client's own computing leaves out: the role has a shield in the first round and uses its talismans, the leader of the other side has a buff and a helper. */
export function addExtras(record: Rec.BattleRecorder_Result, talismanSkills: readonly number[]): void {
  const [own] = record.battle_objs_grp_a;
  const [leader] = record.battle_objs_grp_b;
  if (!own || !leader) return;
  const shield = new Rec.BattleRecorder_BuffData(own.id, 0, BUFF_SHIELD, 0, 0, own.maxHp, own.maxHp);
  const anger = new Rec.BattleRecorder_BuffData(leader.id, 0, BUFF_ATK, 0, 0, 0, 0);
  record.battle_start_skill_act_list.push(
    new Rec.BattleRecorder_Action_BATTLE_START_SKILL(own.id, [shield]),
    new Rec.BattleRecorder_Action_BATTLE_START_SKILL(leader.id, [anger]),
  );
  const gone = new Rec.BattleRecorder_BuffData(own.id, Status_Removed, BUFF_SHIELD, 0, 0, 0, 0);
  const [first] = record.battle_round_list;
  if (first) first.end_round_action = new Rec.BattleRecorder_EndRoundAction([], [gone]);
  for (const { battle_action_list: actions } of record.battle_round_list) if (addHelper(actions, leader)) break;
  useTalismans(record, own.id, talismanSkills);
}

/** From the first attack on, each skill of a talisman takes the place of one of the role's, whose hits stay. */
function useTalismans(record: Rec.BattleRecorder_Result, ownId: number, skillIds: readonly number[]): void {
  const actions = record.battle_round_list.flatMap((round) => round.battle_action_list);
  const attacks = actions.filter((action) => action.type === Rec.ActionKind.Attack && action.att_id === ownId) as Rec.BattleRecorder_Action_ATTACK[];
  skillIds.slice(0, attacks.length).forEach((skillId, i) => (attacks[i]!.skill_id = skillId));
}

/** The helper takes over half of one of the leader's hits, so the fight comes out the same. */
function addHelper(actions: Rec.BattleRecorder_Action[], leader: Rec.BattleRecorder_Actor): boolean {
  const at = actions.findIndex((action) => action.att_id === leader.id && action.type === Rec.ActionKind.Attack && action.def_list.some(hurts));
  const attack = actions[at] as Rec.BattleRecorder_Action_ATTACK | undefined;
  if (!attack) return false;
  const helper = new Rec.BattleRecorder_Actor(HELPER, RecordKind.Tianxian, leader.lv, 2, leader.position, 1, 1, 1);
  helper.summonInstId = leader.id;
  const blow = new Rec.BattleRecorder_Action_ATTACK(HELPER, attack.skill_id, 1);
  for (const { def_id, def_attr_change } of attack.def_list.filter(hurts)) {
    const half = Math.ceil(def_attr_change[0]!.delta_value / 2);
    def_attr_change[0]!.delta_value -= half;
    blow.def_list.push(new Rec.BattleRecorder_DefData(def_id, HitState.Plain, [{ attr_id: 1, delta_value: half }]));
  }
  const coming = new Rec.BattleRecorder_Action_SUMMONED(leader.id, [helper]);
  actions.splice(at + 1, 0, coming, blow, new Rec.BattleRecorder_Action_SUMMONEND(HELPER));
  return true;
}
const hurts = (def: Rec.BattleRecorder_DefData): boolean => (def.def_attr_change[0]?.delta_value ?? 0) < -1;
