/*
 * Runs whole fights through BattleSimulator and compares the records they leave, with the random
 * source replaced so that each result can be worked out by hand. The helpers build units with
 * strong defaults, run a fight and boil a round down to who acted on whom. The tests share the
 * variable drawn and the registered skill sources, which are set anew before each test; a test
 * that needs other luck or other skills changes them before it simulates. The last table checks
 * formulas directly.
 */
import { beforeEach, expect, test } from 'vitest';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { outside } from '../../platform/outside';
import { ActionKind, type BattleRecorder_Result } from '../battleRecord';
import { HitState } from '../hitStates';
import { regSkillSources } from '../skillSources';
import { SimKind } from '../unitKinds';
import { BattleSimulator } from './BattleSimulator';
import { BattleSimulatorUtil } from './BattleSimulatorUtil';
import type { BaseAttrs, SimActorData } from './SimActorData';
import { FAXIANG_ATK_SKILL } from './skillEffects';

const SKILL = 1001;
/**
 * A hit of 1e9 puts the chance to land close to 1, so the usual draw of 0.5 doesn't miss.
 */
const strong = { hp: 1000, atk: 500, hit: 1e9 };
let drawn: number;

beforeEach(() => {
  drawn = 0.5;
  // The function reads drawn at each call, so a test can change its luck by assigning the
  // variable, even between two fights.
  outside.random = () => drawn;
  // Skill 1001 lies in the range 1 to 2500, whose owner is 1. Registering merges by field, so this
  // puts back all three functions that a test may have replaced.
  regSkillSources({ 1: { targets: () => 1, dmgRate: () => 1, dmgAdd: () => 0 } });
});
/**
 * What is given in more wins over the defaults, because it is spread last.
 */
const unit = (id: number, more: Partial<SimActorData> = {}): SimActorData => ({
  id,
  type: SimKind.Player,
  group: 1,
  position: id,
  protoId: 1,
  name: '',
  base_val_data: strong,
  skill_list: [{ skill_id: SKILL, skill_lv: 1 }],
  ...more,
});
const enemy = (id: number, more: Partial<SimActorData> = {}): SimActorData => unit(id, { type: SimKind.Monster, group: 2, ...more });
/**
 * Substitutes are only ever filed as pets here.
 */
const simulate = (a: SimActorData[], b: SimActorData[], waiting: SimActorData[] = []): BattleRecorder_Result =>
  BattleSimulator.ins().simulateBattle(10001, 1, a, b, new Map([[SimKind.Pet, waiting]]));
/** Who acts in a round, and whom it hits. */
const acts = (record: BattleRecorder_Result, round = 0) =>
  record.battle_round_list[round].battle_action_list.map((action) =>
    action.type === ActionKind.Attack ? [action.att_id, ...action.def_list.map((def) => def.def_id)] : ['enters', action.att_id],
  );

// A strong unit takes 500 a hit, so 900 hit points last until the second round. In the last row
// neither side has any attack, and the fight that runs out goes to group 2.
test.each([
  ['the other side dies out', strong, { hp: 900 }, 1, 2],
  ['the own side dies out', { hp: 900 }, { ...strong, speed: 1 }, 2, 2],
  ['the rounds run out', { hp: 1000 }, { hp: 1000 }, 2, BattleSimulator.DEF_MAX_ROUND],
])('a fight in which %s', (_what, own, other, winner, rounds) => {
  const record = simulate([unit(1, { base_val_data: own })], [enemy(2, { base_val_data: other })]);
  expect([record.win_grp, record.battle_round_list.length, record.recv_all_round]).toEqual([winner, rounds, true]);
});

test('who is faster acts first, of equals the lower id, and nobody after the last enemy fell', () => {
  // Without attack the two fast units are expected to act without a target in the record. That
  // leaves the enemy alive for unit 1, whose 500 exceed its 400 hit points; it falls before its
  // own turn.
  const fast = { ...strong, atk: 0, speed: 5 };
  const own = [unit(1), unit(2, { base_val_data: fast }), unit(3, { base_val_data: fast })];
  expect(acts(simulate(own, [enemy(4, { base_val_data: { hp: 400 } })]))).toEqual([[2], [3], [1, 4]]);
});

test('the skills of a unit take turns, from the first on', () => {
  // Both 1001 and 1002 belong to owner 1. Neither side has any attack, so the fight lasts beyond
  // the three rounds looked at.
  const skill_list = [SKILL, SKILL + 1].map((skill_id) => ({ skill_id, skill_lv: 1 }));
  const { battle_round_list } = simulate([unit(1, { skill_list, base_val_data: { hp: 1 } })], [enemy(2, { base_val_data: { hp: 1 } })]);
  // The first action of a round is that of unit 1, since speeds are equal and its id is lower.
  const used = battle_round_list.slice(0, 3).map(({ battle_action_list: [first] }) => first.type === ActionKind.Attack && first.skill_id);
  expect(used).toEqual([SKILL, SKILL + 1, SKILL]);
});

test('the same random numbers make the same fight', () => {
  const seeded = (): string => {
    // The seed starts at 7 in each call, so both fights draw the same sequence. The products stay
    // far below 2^53 and are therefore exact.
    let seed = 7;
    outside.random = () => (seed = (seed * 16807) % 2147483647) / 2147483647;
    // The id of the record is left out of the comparison; everything else has to match.
    const { id: _id, ...record } = simulate([unit(1), unit(2)], [enemy(3, { base_val_data: { ...strong, hp: 4000 } }), enemy(4)]);
    return JSON.stringify(record);
  };
  expect(seeded()).toBe(seeded());
});

test.each<[what: string, attrs: BaseAttrs, random: number, state: HitState, deltas: number[]]>([
  ['dodged', { hit: -70001, dodge: 1 }, 0.5, HitState.Dodged, []],
  ['critical, although magic strikes too', { crit: 1e9, magic_atk: 1 }, 0.5, HitState.Crit, [-750]],
  ['the harder the more its attacker adds to critical hits', { crit: 1e9, crit_add: 5000 }, 0.5, HitState.Crit, [-1000]],
  ['magic before xian', { magic_atk: 10, xian_atk: 8, xian_atk0: 8 }, 0.4, HitState.Magic, [-525]],
  ['xian', { xian_atk: 8, xian_atk0: 8 }, 0.5, HitState.Xian, [-510]],
  ['at least a tenth of the attack', { atk: 101, crit: -15000 }, 0.5, HitState.Plain, [-11]],
])('a hit is %s', (_what, attrs, random, state, deltas) => {
  // The expected numbers rest on these two factors: 500 * 1.5 = 750, with crit_add 5000 it is 500
  // * 2 = 1000, and 101 * 0.1 = 10.1 is rounded up to 11.
  IntfcProxy.getCnfMgr().registerTables({
    global2: { 1: { key: 'base_crit_factor', val: 1.5, type: 0 }, 2: { key: 'min_dmg_factor', val: 0.1, type: 0 } },
  });
  drawn = random;
  // Only the row that sets its own attack meets a defence of 1000, which pushes the damage below
  // the minimum. 5000 hit points outlast the hardest hit of the table.
  const target = enemy(2, { base_val_data: { hp: 5000, defense: attrs.atk ? 1000 : 0, dodge: attrs.dodge, atk: 0 } });
  const [action] = simulate([unit(1, { base_val_data: { ...strong, ...attrs } })], [target]).battle_round_list[0].battle_action_list;
  const [def] = action.type === ActionKind.Attack ? action.def_list : [];
  expect([def.hit_status, def.def_attr_change.map(({ delta_value }) => delta_value)]).toEqual([state, deltas]);
});

test.each([
  [1, [3]],
  [3, [3, 4]],
  [BattleSimulator.MAX_TAR_CNT, [2, 3, 4]],
])('a skill for %i targets', (count, hit) => {
  // dmgAdd is not named, but the one from beforeEach stays, because sources are merged.
  regSkillSources({ 1: { targets: () => count, dmgRate: () => 1 } });
  const weak = { base_val_data: { hp: 9000 } };
  // For a count of 3 there are just two foes, so that row also shows a skill with more targets
  // than the field holds. With one target and three foes, the draw of 0.5 picks the middle one.
  const foes = count === 3 ? [enemy(3, weak), enemy(4, weak)] : [enemy(2, weak), enemy(3, weak), enemy(4, weak)];
  const [[, ...targets]] = acts(simulate([unit(1, { base_val_data: { ...strong, speed: 1 } })], foes));
  // Compared as sets, since the order of the targets is not what is tested.
  expect(new Set(targets)).toEqual(new Set(hit));
});

test('a dead pet brings on a substitute after its own and after each later hit of the same attack', () => {
  regSkillSources({ 1: { targets: () => 10, dmgRate: () => 1 } });
  // Pet 1 falls at the first hit, while pet 2 outlives its 500; still, 3 and 4 are both expected
  // to enter.
  const pet = (id: number, hp: number): SimActorData => unit(id, { type: SimKind.Pet, base_val_data: { hp } });
  const killer = enemy(5, { base_val_data: { ...strong, speed: 9 } });
  const record = simulate([pet(1, 1), pet(2, 9000)], [killer], [pet(3, 9000), pet(4, 9000)]);
  expect(acts(record).slice(0, 3)).toEqual([
    [5, 1],
    ['enters', 3],
    ['enters', 4],
  ]); // what follows an entrance is not recorded
});

test('a faxiang acts in its own round only and before everyone, if it is lucky', () => {
  // The skill of the faxiang gives buff 3 with chance 1, so the buff is certain once the skill is
  // used.
  regSkillSources({ 52: { activeRow: () => ({ skill_act_id: 6, atk_buff: [1, 3] }), targets: () => 1 } });
  const faxiang = unit(1, { type: SimKind.Faxiang, faxiangAtkRound: 2, skill_list: [{ skill_id: FAXIANG_ATK_SKILL, skill_lv: 1 }] });
  const run = (): number[] => {
    // Nobody can end this fight early: the enemy has 1e6 hit points and no attack. Speed 99 puts
    // unit 2 first in each round in which the faxiang stays out.
    const record = simulate(
      [faxiang, unit(2, { base_val_data: { ...strong, atk: 0, speed: 99 } })],
      [enemy(3, { base_val_data: { hp: 1e6, atk: 0 } })],
    );
    return record.battle_round_list.slice(0, 3).map((round) => round.battle_action_list[0].att_id);
  };
  // At a draw of 0.5 the faxiang misses its chance even in round 2; at 0.01 it takes it.
  expect(run()).toEqual([2, 2, 2]);
  drawn = 0.01;
  expect(run()).toEqual([2, 1, 2]);
  // The recorder still holds the fight of the latest run, the lucky one.
  const [action] = BattleSimulator.ins().recorder.getResult().battle_round_list[1].battle_action_list;
  expect(action).toMatchObject({ buff_list: [{ instId: 2, buffid: 3, status: 0 }] });
});

test('a faxiang heals by its base hit points and the level of its skill, in the record only', () => {
  // The healing is 400 * 0.5 + 7 = 207, which on top of the 1000 of unit 3 makes the expected
  // 1207.
  const row = { skill_act_id: 6, atk_buff: [1, 2], param2: [0.5], param3: [7] };
  regSkillSources({ 52: { activeRow: () => row, targets: () => 1, getBaseHp: () => 400 } });
  drawn = 0.01;
  const faxiang = unit(1, { type: SimKind.Faxiang, faxiangAtkRound: 1, skill_list: [{ skill_id: 8301, skill_lv: 1 }] });
  const [action] = simulate([faxiang, unit(3)], [enemy(2)]).battle_round_list[0].battle_action_list;
  expect(action).toMatchObject({ def_list: [{ def_id: 3, hit_status: HitState.Gain, def_attr_change: [{ attr_value: 1207 }] }] });
});
test('nobody can hit a faxiang, and a side does not live on by it', () => {
  const faxiang = unit(1, { type: SimKind.Faxiang, faxiangAtkRound: 9 });
  // Unit 2 falls to the first hit, 500 against 400, and the fight ends in round 1 although the
  // faxiang is still there. Its own round would be the ninth.
  const record = simulate([faxiang, unit(2, { base_val_data: { hp: 400 } })], [enemy(3, { base_val_data: { ...strong, speed: 9 } })]);
  expect([record.battle_round_list.length, acts(record)]).toEqual([1, [[3, 2]]]);
});

test('a capture is one round, and the server knows how it ends', () => {
  const wild = enemy(2, { type: SimKind.Pet, base_val_data: undefined });
  // isSuc is handed in and decides the winner: group 1 if true, group 2 if false.
  const capture = (isSuc: boolean) => BattleSimulator.ins().simulatePetCaptureBattle(0, [unit(1)], [wild], 7, isSuc);
  expect(capture(true)).toMatchObject({ fight_type: 10002, param1: 7, max_round: 1, win_grp: 1 });
  expect(capture(false)).toMatchObject({
    win_grp: 2,
    battle_round_list: [{ battle_action_list: [{ type: 4, att_id: 1, def_list: [{ def_id: 2 }] }] }],
  });
});

// By hand: 70000 against a dodge of 1e9 is raised to 0.2, 15000 / 30000 is 0.5, 100 * (1 - 35000 /
// 70000) is 50, and 100 * 1.5 + 7 is 157. The two nines have no influence.
test.each([
  ['hit', BattleSimulatorUtil.calcFinalHit(0, 1e9), 0.2],
  ['crit', BattleSimulatorUtil.calcFinalCrit(14999, 0), 0.5],
  ['defence', BattleSimulatorUtil.calcFinalDef(100, 34999, 0), 50],
  ['attribute', BattleSimulatorUtil.calcFinalAttrVal(100, 9, 9, 0.5, 7), 157],
])('the formula of %s', (_what, value, expected) => {
  expect(value).toBeCloseTo(expected, 3);
});
