/*
 * Plays fights through the sandbox's handlers and checks what reaches the client. `newPlayer`
 * makes a role, `challenge` sends a request and reads the record back from the client's
 * `BattleAssembler`, and `standing` replays the attacks to see which side is left, so that the
 * named winner has to agree with the hit points. Several cases build up their state step by step,
 * since a stage can be fought only after the one before it.
 */
import { expect, test } from 'vitest';
import { playInSandbox } from '../../../testing/sandboxRole';
import { server } from '../../../testing/server';
import { BattleAssembler } from '../../../src/battle/BattleAssembler';
import { ActionKind, type BattleRecorder_Result } from '../../../src/battle/battleRecord';
import { FightType_TXDYWatch } from '../../../src/ids/fightTypes';
import { entrants, rivalsOf } from '../../cup/server/games';
import { handlers } from './battle';
import { gain } from '../../common/server';
import { closet, handlers as equipment } from '../../equipment/server/equip';
import * as role from '../../role/server/role';
import { RoleMgr } from '../../../src/role/RoleMgr';
import type { Player } from '../../../sandbox/server/Player';
import { number } from '../../../sandbox/server/tables';
import { handlers as talismans, talismanSkills } from '../../talisman/server';

/** Whatever the sandbox sends reaches the client. */
function newPlayer(): Player {
  const player = playInSandbox([]);
  server.push('RoleInfoNty', { id: 1 });
  return player;
}
const challenge = (player: Player, fightType: number, param1: number): BattleRecorder_Result => {
  // The handler sends the record to the client and returns just the type of fight, so the result
  // is read where the client keeps it. A refused challenge throws from here.
  handlers.DungeonChallengeReq!({ fightType, param1 }, player);
  return BattleAssembler.ins().recorder!.getResult();
};
/** Hit points at the end, as the playback would apply them. */
function standing(record: BattleRecorder_Result): Set<number> {
  // These are the units of the record itself, so setting `hp` changes it. Each `attr_value` is
  // taken as the new total, not as a difference: the last hit on a unit decides whether it still
  // stands for its group.
  const units = new Map([...record.battle_objs_grp_a, ...record.battle_objs_grp_b].map((unit) => [unit.id, unit]));
  for (const action of record.battle_round_list.flatMap((round) => round.battle_action_list))
    if (action.type === ActionKind.Attack)
      for (const def of action.def_list) for (const { attr_value } of def.def_attr_change) units.get(def.def_id)!.hp = attr_value!;
  return new Set([...units.values()].filter(({ hp }) => hp > 0).map(({ group }) => group));
}

test('monsters of the map and the first stage can be won, with a reward and the next stage', () => {
  const player = newPlayer();
  const wild = challenge(player, 33, 5);
  expect([wild.win_grp, [...standing(wild)], wild.gainTipsNty?.itemlist.length]).toEqual([1, [1], 1]);
  const stage = challenge(player, 1, 1);
  expect([stage.win_grp, [...standing(stage)]]).toEqual([1, [1]]);
  expect(() => challenge(player, 1, 1)).toThrow(); // passed
  expect(wild.battle_start_skill_act_list.length).toBe(2);
});

test('the road leads from the last stage of the first map into the second, and no further than the role has come', () => {
  const player = playInSandbox([role]);
  const travel = (mapId: number): void => void role.handlers.PlayerSwitchMapReq!({ mapId }, player);
  for (let stage = 1; stage <= 6; stage++) {
    // The second map is refused before each of the six stages, also when just the sixth is
    // missing.
    expect(() => travel(2)).toThrow();
    challenge(player, 1, stage);
  }
  travel(2);
  expect(RoleMgr.ins().getMapId()).toBe(2);
  expect(challenge(player, 1, 7).win_grp).toBe(1);
  expect(() => travel(3)).toThrow();
  role.entered(player); // after the next log-in
  expect(RoleMgr.ins().getMapId()).toBe(2);
});

test('whoever watches a match sees the two who fight', () => {
  const player = newPlayer();
  // The handler divides the report id by ten, so 810 asks for match 81.
  handlers.ViewBattleReq!({ fightType: FightType_TXDYWatch, reportId: 10 * 81 }, player);
  const { battle_objs_grp_a, battle_objs_grp_b, battle_round_list } = BattleAssembler.ins().recorder!.getResult();
  expect(battle_round_list.length).toBeGreaterThan(8);
  const names = rivalsOf(entrants(player), 81).map(({ name }) => name);
  expect([battle_objs_grp_a, battle_objs_grp_b].map((group) => group.map(({ name }) => name))).toEqual(names.map((name) => [name]));
  expect(new Set(names).size).toBe(2);
});

test('the last stage is lost to a leader who calls for help, until the role has put on its equipment', () => {
  const player = newPlayer();
  // Stages must be won in order, so the eleven before the last come first.
  for (let stage = 1; stage < 12; stage++) expect(challenge(player, 1, stage).win_grp).toBe(1);
  const last = challenge(player, 1, 12);
  expect([last.win_grp, [...standing(last)], last.gainTipsNty]).toEqual([2, [2], null]);
  const kinds = new Set(last.battle_round_list.flatMap((round) => round.battle_action_list.map(({ type }) => type)));
  expect(kinds).toEqual(new Set([ActionKind.Attack, ActionKind.Summoned, ActionKind.SummonEnd]));

  const pieces = closet(player).pieces.toSorted((a, b) => a.quality - b.quality); // the last one for a slot stays on
  const equipList = pieces.map(({ id, itemId }) => ({ id, type: number('equipment', itemId, 'type') }));
  equipment.EquipAllReq!({ equipList }, player);
  // A lost stage stays the next one, so it can be tried again at once.
  expect(challenge(player, 1, 12).win_grp).toBe(1);
});

test('a worn talisman takes part with its skill', () => {
  const player = newPlayer();
  // Luck decides how often this runs. The ids are expected to rise by one with each talisman made,
  // so `id` names the newest; the loop ends when one that is worn has a skill.
  for (let id = 2_000_001; !talismanSkills(player).length; id++) {
    gain(player, [[13503, 1]]);
    talismans.MakeTalismanReq!({ type: 2, autoCost: false }, player); // by luck a legendary one, which has an active skill
    talismans.PutOnTalismanReq!({ index: 1, id }, player);
  }
  const used = challenge(player, 33, 5).battle_round_list.flatMap((round) => round.battle_action_list);
  expect(used.some((action) => action.type === ActionKind.Attack && talismanSkills(player).includes(action.skill_id))).toBe(true);
});
