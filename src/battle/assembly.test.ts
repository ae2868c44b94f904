import { beforeEach, expect, test, vi } from 'vitest';
import { server } from '../../testing/server';
import { NetTimer } from '../app/NetTimer';
import { SysSettingMgr } from '../app/sys/SysSettingMgr';
import { IntfcProxy } from '../engine/IntfcProxy';
import { LocalMsg_Battle_Start } from '../ids/localMessages';
import { Clock } from '../platform/Clock';
import { CQZDCfg } from '../pvp/crossserver/cqzd/CQZDCfg';
import { CQZDMgr } from '../pvp/crossserver/cqzd/CQZDMgr';
import { BattleAssembler } from './BattleAssembler';
import { BattlePlayer } from './BattlePlayer';
import { ActionKind, type BattleRecorder_Result } from './battleRecord';
import { regFights } from './fightRules';
import { HitState } from './hitStates';
import { ServerKind } from './unitKinds';

const ME = 77;
const OTHER = 88;
const started: BattleRecorder_Result[] = [];

beforeEach(() => {
  started.length = 0;
  IntfcProxy.getLocalMsgDispatcher().addMsgListener(LocalMsg_Battle_Start, (record) => started.push(record));
  server.push('RoleInfoNty', { id: ME });
  IntfcProxy.getCnfMgr().registerTables({
    fight_type_base: { 2: { max_round: 12 }, 19: { max_round: 9 }, 58: { max_round: 20 } },
    monster_passiveskill: { 10701: { passive_type: 29 } },
  });
});

const soldier = (instId: number, pos: number, more = {}) => ({
  instId,
  pos,
  type: ServerKind.Monster,
  soldierProp: { hpLmt: 100, hp: 80 },
  cfgId: 1,
  ...more,
});
const role = (instId: number, pos: number, ownerId: number, more = {}) => soldier(instId, pos, { type: ServerKind.Player, ownerId, ...more });
const start = (fightType = 2, soldierList: object[] = [role(1, 1, ME), soldier(2, 16)], more = {}): void =>
  server.push('BattleStartNty', { initData: { fightType, param1: 5, soldierList: soldierList as never, startedAt: 0, hurtRanks: [], ...more } });
const round = (): void => {
  server.push('BattleNewRoundNty', {});
  server.push('BattleEndRoundNty', {});
};
const end = (winId = 1): void => server.push('BattleEndNty', { winId });
const record = (): BattleRecorder_Result => BattleAssembler.ins().recorder!.getResult();

test('the player is always on side 1, wherever the server put him', () => {
  start(2, [soldier(1, 2), role(2, 17, ME), soldier(3, 104, { ownerId: ME })], { suppressor: 2 });
  end(1);
  expect(record().battle_objs_grp_b).toMatchObject([{ id: 1, group: 2, position: 2, hp: 80, maxHp: 100 }]);
  expect(record().battle_objs_grp_a).toMatchObject([
    { id: 2, group: 1, position: 2 },
    { id: 3, position: 104 },
  ]);
  expect([record().win_grp, record().suppressor, record().max_round]).toEqual([2, 1, 12]);
});

test.each([
  ['monsters', 19, soldier(2, 16), 9],
  ['a player', 19, role(2, 16, OTHER), 30],
  ['a player in another kind of fight', 2, role(2, 16, OTHER), 12],
  ['a player over a mine, whose fights have compound types', 30058, role(2, 16, OTHER), 20],
  ['somebody in a fight without a row', 61, role(2, 16, OTHER), 0],
])('rounds against %s', (_what, fightType, other, rounds) => {
  start(fightType, [role(1, 1, ME), other]);
  expect(record().max_round).toBe(rounds);
});

test('a round has its entrances, start skills, actions and end', () => {
  start();
  server.push('BattleNewRoundNty', { curWave: 1, hetiInstId1: 9, msgs: [soldier(3, 17), soldier(4, 18)] as never });
  const hurt = { instId: 2, reaction: 104, curHp: 30, hp: 50 };
  server.push('BattleRoundStartSkillNty', {
    actionMsg: [
      { attackerInstId: 1, skillId: 10701, buffList: [], hurtList: [hurt] },
      { attackerInstId: 2, skillId: 10701, buffList: [], hurtList: [] },
    ],
  });
  const buff = { instId: 1, status: 0, buffid: 1, value: 0, tipsValue1: 90, tipsValue2: 70 };
  const passive = { ownerInstId: 2, skillId: 10701, skillLv: 3, hurt: { ...hurt, reaction: 14 } };
  server.push('BattleActionNty', {
    kind: ActionKind.Attack,
    attackerInstId: 1,
    skillId: 1001,
    skillLv: 2,
    comboIndex: 1,
    comboCount: 3,
    hurtList: [hurt, { ...hurt, reaction: 203 }],
    buffList: [buff],
    pskillHurtList: [passive],
  });
  server.push('BattleActionNty', { kind: ActionKind.Summoned, attackerInstId: 1, msgs: [soldier(5, 3, { summonerInstId: 1 })] as never });
  server.push('BattleActionNty', { kind: ActionKind.SummonEnd, attackerInstId: 5 });
  server.push('BattleEndRoundNty', { hurtList: [{ ...hurt, hp: -5 }], buffList: [buff] });

  const [made] = record().battle_round_list;
  const change = [{ attr_id: 1, attr_value: 30, delta_value: -50 }];
  expect(made).toMatchObject({ cur_wave: 1, hetiInstId1: 9 });
  expect(made.round_start_skill_act_list).toMatchObject([
    { att_id: 1, pskillattrchange_list: [{ pskill_id: 10701, pskill_lv: 1, passive_type: 29, dead_revive: true, def_attr_change: change }] },
  ]);
  expect(made.battle_action_list).toMatchObject([
    { type: ActionKind.EnterStage, att_id: 3, actors: [{ id: 3, enter_stage: true, position: 2 }, { id: 4 }] },
    {
      skill_id: 1001,
      skill_level: 2,
      first_act: false,
      last_act: false,
      combo_index: 1,
      def_list: [
        { hit_status: HitState.Plain, dead_revive: true, def_attr_change: change },
        { hit_status: HitState.Dodged, dead_actskill: true },
      ],
      buff_list: [{ tipsValue1: 90, tipsValue2: 70, reserved: 0 }],
      pskillattrchange_list: [{ hit_status: HitState.Magic, pskill_owner_id: 2, pskill_lv: 3, passive_type: 29 }],
    },
    { type: ActionKind.Summoned, actors: [{ id: 5, summonInstId: 1 }] },
    { type: ActionKind.SummonEnd, att_id: 5 },
  ]);
  expect(made.end_round_action).toMatchObject({ def_list: [{ def_attr_change: [{ delta_value: 5 }] }], buff_list: [{ buffid: 1 }] });
});

test('a long fight plays from its first rounds on, and is announced once', () => {
  const rounds = vi.spyOn(BattlePlayer.ins(), 'pushRound');
  const result = vi.spyOn(BattlePlayer.ins(), 'setBattleResult');
  start(20);
  for (let i = 1; i <= BattlePlayer.RECV_FRAG_ROUND_CNT + 1; i++) {
    expect(started.length).toBe(i > BattlePlayer.RECV_FRAG_ROUND_CNT ? 1 : 0);
    round();
  }
  end();
  Clock.ins().advance(100);
  expect([started.length, rounds.mock.calls.length, result.mock.calls.length]).toEqual([1, 1, 1]);
  start(20);
  end();
  Clock.ins().advance(100);
  expect([started.length, result.mock.calls.length]).toEqual([2, 1]); // too short to play early
});

test('what is announced late is the battle that ended, even if the next one has begun', () => {
  start(68);
  round();
  end();
  const first = record();
  start(2);
  Clock.ins().advance(2900);
  expect(started).toEqual([]);
  Clock.ins().advance(200);
  expect(started).toEqual([first]);
});

test('a battle joined late goes on where it stands, and one that is over is left out', () => {
  const join = (startedAt: number): void => {
    start(2, [role(1, 1, ME), soldier(2, 16), soldier(3, 17)], { startedAt, hurtRanks: [] });
    for (let i = 0; i < 3; i++) {
      server.push('BattleNewRoundNty', {});
      server.push('BattleRoundStartSkillNty', { actionMsg: [{ attackerInstId: 1, hurtList: [{ instId: 3, reaction: 4, curHp: 0, hp: 80 }] }] });
      server.push('BattleActionNty', {
        kind: ActionKind.Attack,
        attackerInstId: 1,
        hurtList: [{ instId: 2, reaction: 4, curHp: 60 - 20 * i, hp: 20 }],
      });
    }
    end();
    Clock.ins().advance(50);
  };
  SysSettingMgr.ins().setBattleSpeed(1);
  NetTimer.ins().setServerTime(1000);
  join(998.5);
  expect(started[0].battle_live).toMatchObject({ round_idx: 1, battle_objs_grp_b: [{ id: 2, hp: 60 }] });
  join(990);
  expect(started.length).toBe(1);
  expect(server.last('BattleEndNtf')).toBeTruthy();
  join(0);
  expect(started[1].battle_live).toBeUndefined();
});

test('a watched fight goes on where the others see it', () => {
  NetTimer.ins().setServerTime(1000);
  regFights({ 28: { barrage: { isWatched: () => true, speed: () => 1, startTick: () => 500 } } });
  start(28);
  round();
  round();
  end();
  Clock.ins().advance(50);
  expect(started[0].battle_live?.round_idx).toBe(1);
});

test('the chosen opponent of the arena stands in for the server’s, with the skills of his race', () => {
  regFights({ 11: { opponent: () => ({ career: 3, name: '玄霜', skins: [{ ck: 17, cv: 4 }] }), titleOf: (id) => Number(id === OTHER) && 9 } });
  start(11, [role(1, 1, ME, { cfgId: 1 }), role(2, 16, OTHER, { cfgId: 1 })]);
  server.push('BattleNewRoundNty', {});
  for (const attackerInstId of [1, 2]) server.push('BattleActionNty', { kind: ActionKind.Attack, attackerInstId, skillId: 1002 });
  expect(record().battle_objs_grp_b).toMatchObject([{ protoId: 3, name: '玄霜', skin_data: { 17: 4 } }]);
  expect(record().battle_round_list[0].battle_action_list).toMatchObject([{ skill_id: 1002 }, { skill_id: 2002 }]);
});

test('the first of the CQZD ranking wears its title', () => {
  vi.spyOn(CQZDMgr.ins(), 'getTop1RoleId').mockReturnValue(ME + 1);
  vi.spyOn(CQZDCfg.ins(), 'getCQZDTitleId').mockReturnValue(100009);
  start(18, [role(1, 1, ME), role(2, 16, ME + 1)]);
  const { battle_objs_grp_a, battle_objs_grp_b } = BattleAssembler.ins().recorder!.getResult();
  expect([battle_objs_grp_a[0].skin_data, battle_objs_grp_b[0].skin_data]).toEqual([{}, { 18: 100009 }]);
});

test('messages of a battle whose start was missed are left alone', () => {
  const complaint = vi.spyOn(console, 'error').mockImplementation(() => {});
  round();
  end();
  expect(complaint.mock.calls.flat().join()).toMatch(/onNewRound.*onEndRound.*onBattleEnd/);
});

test('an unknown reaction is a plain hit', () => {
  const complaint = vi.spyOn(console, 'warn').mockImplementation(() => {});
  expect([BattleAssembler.reaction_2_hit_state(102), BattleAssembler.reaction_2_hit_state(19)]).toEqual([HitState.Plain, HitState.Gain17]);
  expect(complaint).toHaveBeenCalledWith('reaction_2_hit_state invalid reaction', 102);
});
