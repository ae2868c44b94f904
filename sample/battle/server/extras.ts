import * as Rec from '../../../src/battle/battleRecord';
import { HitState } from '../../../src/battle/hitStates';
import { Status_Removed } from '../../../src/battle/object/buffTypes';
import { RecordKind } from '../../../src/battle/unitKinds';

const BUFF_SHIELD = 1;
const BUFF_ATK = 3;
const HELPER = 9000;
const BEAST = 9001;
const BEAST_STAND = 4;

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

/** Lets talismans act: from the first attack on, each of their skills takes the place of one of the role's, whose hits stay. */
function useTalismans(record: Rec.BattleRecorder_Result, ownId: number, skillIds: readonly number[]): void {
  const actions = record.battle_round_list.flatMap((round) => round.battle_action_list);
  const attacks = actions.filter((action) => action.type === Rec.ActionKind.Attack && action.att_id === ownId) as Rec.BattleRecorder_Action_ATTACK[];
  skillIds.slice(0, attacks.length).forEach((skillId, i) => (attacks[i]!.skill_id = skillId));
}

/** The player's fusion beast comes for one attack, with its main skill. */
export function addBeast(record: Rec.BattleRecorder_Result, beast: { hetiId: number; skillId: number; skillLv: number } | undefined): void {
  const [own] = record.battle_objs_grp_a;
  if (!own || !beast) return;
  for (const round of record.battle_round_list) {
    if (!halve(round.battle_action_list, own, new Rec.BattleRecorder_Action_ATTACK(BEAST, beast.skillId, beast.skillLv))) continue;
    round.hetiInstId1 = BEAST;
    record.battle_objs_grp_a.push(new Rec.BattleRecorder_Actor(BEAST, RecordKind.Heti, own.lv, 1, BEAST_STAND, 1, 1, beast.hetiId));
    return;
  }
}

function addHelper(actions: Rec.BattleRecorder_Action[], leader: Rec.BattleRecorder_Actor): boolean {
  const attack = firstBlow(actions, leader);
  const blow = new Rec.BattleRecorder_Action_ATTACK(HELPER, attack?.skill_id ?? 0, 1);
  if (!halve(actions, leader, blow)) return false;
  const helper = new Rec.BattleRecorder_Actor(HELPER, RecordKind.Tianxian, leader.lv, 2, leader.position, 1, 1, 1);
  helper.summonInstId = leader.id;
  const at = actions.indexOf(blow);
  actions.splice(at, 1, new Rec.BattleRecorder_Action_SUMMONED(leader.id, [helper]), blow, new Rec.BattleRecorder_Action_SUMMONEND(HELPER));
  return true;
}
const firstBlow = (actions: readonly Rec.BattleRecorder_Action[], { id }: Rec.BattleRecorder_Actor): Rec.BattleRecorder_Action_ATTACK | undefined =>
  actions.find(
    (action): action is Rec.BattleRecorder_Action_ATTACK =>
      action.att_id === id && action.type === Rec.ActionKind.Attack && action.def_list.some(hurts),
  );
/** The second blow follows the attacker's first one and takes over half of it, so the fight comes out the same. */
function halve(actions: Rec.BattleRecorder_Action[], attacker: Rec.BattleRecorder_Actor, blow: Rec.BattleRecorder_Action_ATTACK): boolean {
  const attack = firstBlow(actions, attacker);
  if (!attack) return false;
  for (const { def_id, def_attr_change } of attack.def_list.filter(hurts)) {
    const half = Math.ceil(def_attr_change[0]!.delta_value / 2);
    def_attr_change[0]!.delta_value -= half;
    blow.def_list.push(new Rec.BattleRecorder_DefData(def_id, HitState.Plain, [{ attr_id: 1, delta_value: half }]));
  }
  actions.splice(actions.indexOf(attack) + 1, 0, blow);
  return true;
}
const hurts = (def: Rec.BattleRecorder_DefData): boolean => (def.def_attr_change[0]?.delta_value ?? 0) < -1;
