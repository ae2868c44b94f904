/*
 * Plays made-up battle records through the player on a test stage and checks what is seen,
 * announced and rewarded. A test builds a record, enters the battle and steps the clock until a
 * condition holds or the battle is over. Listeners collect the started rounds and the ended fight
 * types in shared arrays, which are renewed with the stage before each test. Units 1 and 11 are
 * the usual opponents and begin with 1000 life, so the expected life values follow from the damage
 * in the record.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { actor, loses, makeRecord, openBattleStage } from '../../../testing/battle';
import { enterTestScene, openPanel } from '../../../testing/client';
import { server } from '../../../testing/server';
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { BaseParam } from '../../boot/BaseParam';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { SN } from '../../boot/SN';
import { MsgTipMgr } from '../../common/tip/MsgTipMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_Coin } from '../../ids/attrTypes';
import * as Fight from '../../ids/fightTypes';
import { LocalMsg_Battle_End, LocalMsg_Battle_StartRound } from '../../ids/localMessages';
import { Panel_RoleUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { BattlePlayer } from '../BattlePlayer';
import { BattleRecorder_DefData, BattleRecorder_PSkillAttrChangeData, BattleRecorder_Round, type BattleRecorder_Result } from '../battleRecord';
import type { BattleRecorder } from '../BattleRecorder';
import { regFights } from '../fightRules';
import { HitState } from '../hitStates';
import { RecordKind } from '../unitKinds';
import type { BattleLayer } from './BattleLayer';
import { BattleStatistics } from './BattleStatistics';
import { BattleState } from './PlayState';
import type { FightEnd } from './results';

let stage: BattleLayer;
let rounds: number[][];
let ends: number[];
const player = (): BattlePlayer => BattlePlayer.ins();
/**
 * Undefined when the stage has no such unit, which is how a test sees that the fighters were
 * cleared away.
 */
const hp = (id: number): number | undefined => stage.getBattleObject(id)?.hp;

beforeEach(() => {
  stage = openBattleStage();
  rounds = [];
  ends = [];
  // Each pair is the round number as shown, counted from 1, and the wave, counted from 0.
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_Battle_StartRound, ({ curRound, curWave }) => rounds.push([curRound, curWave]));
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_Battle_End, ({ fight_type }) => ends.push(fight_type));
});

/** Plays on until the battle is over; gives back the seconds that it took. */
function playOut(limit = 60): number {
  const begin = Clock.ins().now;
  // The limit is in seconds of the test clock. A battle that hangs leaves the loop there and fails
  // the check below instead of running forever.
  while (player().isInBattle() && Clock.ins().now - begin < limit * 1000) Clock.ins().step(20);
  expect(player().isInBattle()).toBe(false);
  return (Clock.ins().now - begin) / 1000;
}
/** Plays on until it holds. */
function until(condition: () => boolean): void {
  // Gives up after 1000 steps of 20 ms, which is 20 seconds of play. The condition is checked
  // before the first step, so one that holds already costs no time.
  for (let i = 0; i < 1000 && !condition(); i++) Clock.ins().step(20);
  expect(condition()).toBe(true);
}
function hit(recorder: BattleRecorder, from: number, to: number, damage: number, state = HitState.Plain): void {
  // The attack has to be created first, because the damage names only its target and joins the
  // action that was made last.
  recorder.createAction_ATTACK(from, 1, 1);
  recorder.pushDefData(to, state, loses(damage));
}

test('a fight is played blow by blow to its end, and the faster the sooner', () => {
  const record = (): BattleRecorder_Result =>
    makeRecord((recorder) => {
      recorder.createRound();
      hit(recorder, 1, 11, 400);
      hit(recorder, 11, 1, 100);
      recorder.createRound();
      hit(recorder, 1, 11, 600);
    });
  player().enterBattle(record());
  // Stopping at each value shows the order: 11 has lost its 400 before 1 loses anything.
  until(() => hp(11) === 600);
  expect(hp(1)).toBe(1000);
  until(() => hp(1) === 900);
  until(() => hp(11) === 0);
  playOut();
  // Once it is over, both rounds and one end have been announced, the stage is hidden and its
  // units are gone.
  expect([rounds, ends, stage.visible, hp(11)]).toEqual([
    [
      [1, 0],
      [2, 0],
    ],
    [1],
    false,
    undefined,
  ]);
  player().enterBattle(record());
  const slow = playOut();
  BattlePlayer.BATTLE_SPEED = 4;
  player().enterBattle(record());
  // The required ratio is below the speed of 4, which leaves room for parts of the playback that
  // do not shorten as much.
  expect(slow / playOut()).toBeGreaterThan(2.5);
});

test.each<[string, (record: BattleRecorder_Result) => void]>([
  ['has no rounds', (record) => (record.battle_round_list = [])],
  ['names nobody who is there', (record) => record.battle_round_list[0].battle_action_list.forEach((action) => (action.att_id = 99))],
  ['has broken rounds', (record) => (record.battle_round_list = [null as never])],
  ['has a broken side', (record) => (record.battle_objs_grp_b = [null as never])],
])('a record that %s ends, and the player is free', (_what, spoil) => {
  // Errors are expected here, so the console is silenced; what counts is that the battle ends in
  // spite of them.
  vi.spyOn(console, 'error').mockReturnValue();
  const record = makeRecord((recorder) => {
    recorder.createRound();
    hit(recorder, 1, 11, 1000);
  });
  // The record is damaged after it was built, so the recorder itself does not meet the broken
  // data.
  spoil(record);
  player().enterBattle(record);
  expect(playOut()).toBeLessThan(4);
  expect(ends).toEqual([1]);
});

test('a listener that fails, and a stage that leaves, end the battle all the same', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  // The failing exit stays in place for the second battle too, which ends by the removal of the
  // stage rather than by playing out.
  vi.spyOn(stage, 'exitBattle').mockImplementation(() => {
    throw new Error('stage');
  });
  player().enterBattle(makeRecord());
  playOut();
  player().enterBattle(makeRecord((recorder) => recorder.createRound()));
  stage.removeSelf();
  expect(player().isInBattle()).toBe(false);
  player().enterBattle(makeRecord());
  expect(player().isInBattle()).toBe(false); // nothing plays without a stage
});

test('a scene that is left in the middle of a fight gets no result panel', () => {
  const showResult = vi.fn(() => true);
  regFights({ 2: { showResult } });
  player().enterBattle(makeRecord(undefined, { fight: 2 }));
  stage.removeSelf();
  // The end is still announced to listeners; just the panel is left out.
  expect([ends, showResult.mock.calls]).toEqual([[2], []]);
});

test('the player’s damage to a boss of many counts on from the ranking that the battle brings', () => {
  // The player needs the id 7 before the battle, so that the first entry of the ranking is known
  // as the player's own.
  server.push('RoleInfoNty', { id: 7, name: '我' });
  const record = makeRecord((recorder) => (recorder.createRound(), hit(recorder, 1, 11, 400)), { fight: Fight.FightType_HurtRankBoss });
  record.hurt_ranks = [
    { roleId: 7, name: '我', hurt: 200 },
    { roleId: 8, name: '甲', hurt: 500 },
  ];
  player().enterBattle(record);
  // The 200 brought along stand behind the 500 of the other. The blow of 400 makes 600, which
  // takes the first place.
  expect(BattleStatistics.ins().getSelfHurtRank()).toBe(2);
  until(() => BattleStatistics.ins().getSelfHurt() === 600);
  expect(BattleStatistics.ins().getSelfHurtRank()).toBe(1);
});

test.each<[string, () => void, number]>([
  ['the player is attacked', () => player().enterBattle(makeRecord(undefined, { fight: 2 })), 1],
  ['the scene is left', () => stage.removeSelf(), 1],
  ['the connection is lost', () => ((BaseParam.ENTER_MAIN_SCENE = false), stage.removeSelf()), 0],
])('what a fight has brought is told when %s in the middle of it', (_what, breakOff, times) => {
  const gained = vi.spyOn(MsgTipMgr.ins(), 'addCoinTip');
  const record = makeRecord((recorder) => recorder.createRound(), { fight: 2 });
  // The gain comes with the record itself, so there is something to tell from the moment the
  // battle is entered.
  record.gainTipsNty = { ...SN.PBMSG('GainTipsNty'), kvs: [{ ck: AttrType_Coin, cv: 200 }] };
  player().enterBattle(record);
  breakOff();
  expect(gained.mock.calls).toHaveLength(times);
});
test('the reward of a fight never shows as that of the next', () => {
  const showResult = vi.fn(() => true);
  regFights({ [Fight.FightType_GuanqiaClient]: { showResult } });
  const play = (): void => player().enterBattle(makeRecord(undefined, { fight: Fight.FightType_GuanqiaClient }));
  play();
  // The request is kept before the second fight starts, because that fight sends one of its own
  // and would then be the last.
  const late = server.last('GetMonsterAwardReq');
  playOut();
  play();
  // The answer to the first fight arrives during the second. Neither result may carry it: the
  // first was shown too early, and the second is another fight.
  late.reply({ winAwardTips: {} });
  playOut();
  expect(showResult.mock.calls).toMatchObject([[{ gainTipsNty: null }], [{ gainTipsNty: null }]]);
});

test('an action that cannot be played costs half a second', () => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.spyOn(console, 'error').mockReturnValue();
  player().enterBattle(
    makeRecord((recorder) => {
      recorder.createRound();
      // Without its list of targets this attack fails when it is played, and the next action has
      // to follow all the same.
      recorder.createAction_ATTACK(1, 1, 1).def_list = null as never;
      hit(recorder, 1, 11, 10);
    }),
  );
  // Time is taken from here so that the fading in of the stage does not count.
  until(() => player().getState() === BattleState.Playing);
  const begin = Clock.ins().now;
  until(() => hp(11) === 990);
  // A precision of -2 allows a difference of less than 50, so the second blow must land between
  // 450 and 550 ms.
  expect(Clock.ins().now - begin).toBeCloseTo(500, -2);
});

// The third level without the privilege falls back to 1.5, the factor of the second, while the
// fourth runs at 3 without it.
test.each([
  [1, false, 1],
  [2, false, 1.5],
  [3, false, 1.5],
  [3, true, 2],
  [4, false, 3],
])('speed level %i, with the privilege for the third: %s', (level, privileged, factor) => {
  vi.spyOn(VipUtil, 'hasPrivilege').mockReturnValue(privileged);
  SysSettingMgr.ins().setBattleSpeed(level);
  // Zero stands for a speed not chosen yet, so entering the battle has to take it from the stored
  // level.
  BattlePlayer.BATTLE_SPEED = 0;
  player().enterBattle(makeRecord());
  expect(player().getPlaySpeedFactor()).toBe(factor);
});

test('without its constant the speed is normal', () => {
  // The table is there but empty, so the lookup of the constant finds nothing. The battle must
  // still run to its end at factor 1.
  IntfcProxy.getCnfMgr().registerTables({ global2: {} });
  BattlePlayer.BATTLE_SPEED = 0;
  player().enterBattle(makeRecord((recorder) => recorder.createRound()));
  expect(player().getPlaySpeedFactor()).toBe(1);
  playOut();
});

test.each([
  [
    2,
    [
      [1, 0],
      [2, 0],
      [1, 1],
      [2, 1],
    ],
  ],
  [
    58,
    [
      [1, 0],
      [2, 0],
      [3, 1],
      [4, 1],
    ],
  ],
  [
    10058,
    [
      [1, 0],
      [2, 0],
      [3, 1],
      [4, 1],
    ],
  ],
])('in a fight of type %i rounds are counted as %j', (fight, shown) => {
  // Four rounds lie in waves 0, 0, 1 and 1. Type 2 counts from 1 again in the second wave, while
  // 58 and 10058 count on to 4.
  player().enterBattle(makeRecord((recorder) => [0, 0, 1, 1].forEach((wave) => recorder.createRound(wave)), { fight }));
  playOut();
  expect(rounds).toEqual(shown);
});

test('a battle that was joined late shows who is left, from the round that it has reached', () => {
  const record = makeRecord((recorder) => [0, 1, 1].forEach((wave) => recorder.createRound(wave)));
  // The live state replaces the units of the record: 1 is down to 5 life and 11 is gone. Index 2
  // is the third round, the second one of wave 1, hence the single entry [2, 1].
  record.battle_live = { battle_objs_grp_a: [actor(1, { hp: 5 })], battle_objs_grp_b: [], round_idx: 2 };
  player().enterBattle(record);
  expect([hp(1), hp(11)]).toEqual([5, undefined]);
  playOut();
  expect(rounds).toEqual([[2, 1]]);
});

test('a capture waits for the player', () => {
  player().enterBattle(makeRecord((recorder) => recorder.createRound(), { fight: Fight.FightType_PetCapture }));
  // Even 20 seconds do not start a round while the battle is paused; lifting the pause does.
  Clock.ins().advance(20_000);
  expect([rounds, player().isInBattle()]).toEqual([[], true]);
  player().setPause(false);
  playOut();
  expect(rounds).toEqual([[1, 0]]);
});

test('who has nothing left at the end of a round falls; what the server says is left holds, until the next round changes it', () => {
  // The value left and the change disagree on purpose: 1000 less 100 is not 250, so the test can
  // tell which of the two is used.
  const left = (id: number, attr_value: number) => new BattleRecorder_DefData(id, HitState.Plain, [{ attr_id: 1, attr_value, delta_value: -100 }]);
  player().enterBattle(
    makeRecord((recorder) => {
      recorder.createRound();
      recorder.endRound([left(1, 250), left(11, 0)], []);
      recorder.createRound();
      // A negative loss is a gain. The 50 are added to the 250 that the round before left, which
      // makes 300.
      recorder.createAction_ROUND_START_SKILL(1, [], [new BattleRecorder_PSkillAttrChangeData(1, HitState.Gain, loses(-50), 1, 0, 0, 0)]);
    }),
  );
  until(() => rounds.length === 2);
  expect([hp(1), stage.getBattleObject(1)!.isDead, stage.getBattleObject(11)!.isDead]).toEqual([300, false, true]);
});

test('who died earlier in the round does not act', () => {
  player().enterBattle(
    makeRecord((recorder) => {
      recorder.createRound();
      hit(recorder, 1, 11, 1000);
      hit(recorder, 11, 1, 300);
    }),
  );
  // The spy can be set only after entering, because that is what puts the unit on the stage. The
  // blow of 1000 then kills 11 before its own recorded attack is due.
  const fought = vi.spyOn(stage.getBattleObject(11)!, 'attack');
  // Stops at closing, while the units are still there.
  until(() => player().getState() === BattleState.Closing);
  expect(fought).not.toHaveBeenCalled();
});

/** Plays an attack of the role; gives back how far from home it was in each frame until the battle closes. */
function distancesIn(fill: (recorder: BattleRecorder) => void, units = [actor(1), actor(11)]): number[] {
  player().enterBattle(makeRecord((recorder) => (recorder.createRound(), fill(recorder)), { units }));
  const role = stage.getBattleObject(1)!;
  const fromHome: number[] = [];
  // The condition also takes the measurements, so there is one distance before each step of 20 ms
  // and a last one on closing.
  until(() => {
    fromHome.push(Math.hypot(role.x - role.getOriPos().x, role.y - role.getOriPos().y));
    return player().getState() === BattleState.Closing;
  });
  return fromHome;
}
test('an attacker that strikes once more stays at its target in between', () => {
  player().enterBattle(
    makeRecord((recorder) => {
      recorder.createRound();
      recorder.createAction_ATTACK(1, 1, 1, 0, 0, 0, true, false, false, true);
      recorder.pushDefData(11, HitState.Plain, loses(10));
      recorder.createAction_ATTACK(1, 1, 1, 0, 0, 0, false, true, true);
      recorder.pushDefData(11, HitState.Plain, loses(10));
    }),
  );
  // 980 means that both blows of 10 have landed. The role is looked at in that very moment, before
  // it has had time to go home.
  until(() => hp(11) === 980);
  const role = stage.getBattleObject(1)!;
  expect(Math.abs(role.y - role.getOriPos().y)).toBeGreaterThan(50);
});

test('nobody runs off the field to hit a faxiang', () => {
  const fromHome = distancesIn((recorder) => hit(recorder, 1, 11, 10), [actor(1), actor(11, { type: RecordKind.Faxiang })]);
  // The life of 990 proves that the attack did take place, so a distance of 0 does not come from
  // an attacker that did nothing.
  expect([Math.max(...fromHome), hp(11)]).toEqual([0, 990]);
});

test('a close attacker that dies of its own attack stays where it fell', () => {
  const fromHome = distancesIn((recorder) => {
    hit(recorder, 1, 11, 10);
    // The attacker loses its whole life within its own attack, while it is away from home.
    recorder.pushPSkillAttrChangeData(1, HitState.Hit14, loses(1000), 11, 0, 0, 0);
  });
  // The last distance is the one on closing; a fighter that had walked back would be near 0.
  expect(fromHome.at(-1)).toBeGreaterThan(100);
});

test('a change of shape delays the first blow, a buff of any other kind does not', () => {
  const firstBlow = (buffId: number): number => {
    // The second measurement enters while the first battle is still going on. Its fresh units
    // bring 11 back to 1000, or the wait below would be over at once.
    player().enterBattle(
      makeRecord((recorder) => {
        recorder.createRound();
        recorder.createAction_ROUND_START_SKILL(
          1,
          [{ instId: 1, status: 0, buffid: buffId, reserved: 0, value: 0, tipsValue1: 0, tipsValue2: 0 }],
          [],
        );
        hit(recorder, 1, 11, 10);
      }),
    );
    const begin = Clock.ins().now;
    until(() => hp(11) === 990);
    return Clock.ins().now - begin;
  };
  // Both records differ in the buff alone, so the fade and the attack itself cancel out. What
  // remains is the delay, between 550 and 650 ms.
  expect(firstBlow(6) - firstBlow(3)).toBeCloseTo(600, -2);
});

test('two hits of one attack on the same unit are one reaction with two numbers', () => {
  player().enterBattle(
    makeRecord((recorder) => {
      recorder.createRound();
      hit(recorder, 1, 11, 10);
      // No new attack is created, so this second hit joins the one above.
      recorder.pushDefData(11, HitState.Crit, loses(20));
    }),
  );
  const reactions = vi.spyOn(stage.getBattleObject(11)!, 'beAtked');
  const numbers = vi.spyOn(stage, 'playDefEff');
  const ranked = vi.spyOn(BattleStatistics.ins(), 'statistics');
  playOut();
  // The reaction is played once for the unit, but each hit has its own number and its own entry in
  // the statistics.
  expect([reactions, numbers, ranked].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 2]);
});

test('those whom a fighter calls strike while it does, and the next one waits for them', () => {
  // Unit 5 is not there from the start; the action that calls it brings it along.
  const helper = actor(5, { type: RecordKind.Tianxian, summonInstId: 1 });
  player().enterBattle(
    makeRecord((recorder) => {
      recorder.createRound();
      hit(recorder, 1, 11, 100);
      recorder.createAction_SUMMONED(1, [helper]);
      hit(recorder, 5, 11, 10);
      hit(recorder, 5, 11, 10);
      // Marks where the part of the helper ends. What lies between the call and this mark is taken
      // out of the main list and played beside it, and the blow of 11 is what the main list goes
      // on with.
      recorder.createAction_SUMMONEND(5);
      hit(recorder, 11, 1, 1);
    }),
  );
  // 1000 less 100 by the caller and 10 by the helper.
  until(() => hp(11) === 890); // both have begun
  expect(stage.getBattleObject(1)!.isAtRest()).toBe(false);
  until(() => hp(11) === 880);
  // Both helper blows are in and 11 has not struck back yet, so the main list did wait.
  expect(hp(1)).toBe(1000);
  until(() => hp(1) === 999);
  playOut();
});

test('a long battle plays on as its rounds arrive, and ends without a result when its end never comes', () => {
  const record = makeRecord((recorder) => recorder.createRound());
  // Says that more rounds may come, so running out of them makes the player wait instead of
  // closing.
  record.recv_all_round = false;
  player().enterBattle(record);
  until(() => rounds.length === 1);
  Clock.ins().advance(2000);
  player().pushRound(record.id, new BattleRecorder_Round());
  // This round bears the id of another battle and must be ignored, which is why two rounds are
  // counted in the end and not three.
  player().pushRound(record.id + 1, new BattleRecorder_Round());
  const notified = vi.spyOn(IntfcProxy.getNetMsgHdlr(), 'notifyMsg').mockReturnValue();
  // The long time is the wait for an end that does not arrive. After it the battle closes by
  // itself and sends a single message.
  expect(playOut()).toBeGreaterThan(5);
  expect([rounds.length, notified.mock.calls]).toEqual([2, [[20002]]]);
});

test('only its own end says how a long battle was fought', () => {
  const showResult = vi.fn((_end: FightEnd) => true);
  regFights({ 20: { showResult } });
  const record = makeRecord((recorder) => recorder.createRound(), { fight: 20 });
  player().enterBattle(record);
  player().setBattleResult(record.id, null, 1);
  // Meant for another battle and naming the other side as winner; were it accepted, the result
  // would read as lost.
  player().setBattleResult(record.id + 1, null, 2);
  playOut();
  expect(showResult.mock.calls).toMatchObject([[{ won: true }]]);
});

test.each([
  [Fight.FightType_Guaji, 7],
  [Fight.FightType_GuanqiaClient, -7],
])('a won fight of type %i asks for its reward at %i', (fight, sceneId) => {
  const record = makeRecord((recorder) => recorder.setParam1(7), { fight });
  player().enterBattle(record);
  // Checked right after entering: the request goes out before the fight has been played. The same
  // parameter 7 is sent as it is for one type and negated for the other.
  expect(server.last('GetMonsterAwardReq').message.sceneId).toBe(sceneId);
});

test('what an idle fight brings does not cover an open panel', () => {
  const tips = vi.spyOn(MsgTipMgr.ins(), 'addCoinTip');
  const win = (): void => {
    player().enterBattle(makeRecord((recorder) => recorder.setParam1(7), { fight: Fight.FightType_Guaji }));
    // The reward is here before the battle ends, so an absent tip is due to the panel and not to a
    // late answer.
    server.last('GetMonsterAwardReq').reply({ winAwardTips: { kvs: [{ ck: AttrType_Coin, cv: 200 }] } });
    playOut();
  };
  // The panel is opened in a real scene, and the same win is played with it open and then closed.
  enterTestScene();
  const panel = openPanel(Panel_RoleUI);
  win();
  expect(tips).not.toHaveBeenCalled();
  panel.close();
  win();
  // A single call also shows that the tip held back by the panel is not made up for later.
  expect(tips.mock.calls).toEqual([[200]]);
});

test('a dungeon goes on by itself until five attempts have failed', () => {
  const switches: boolean[] = [];
  regFights({ [Fight.FightType_Yaowangta]: { autoChallenge: { set: (on) => switches.push(on) } } });
  const fight = (won: boolean): void => {
    player().enterBattle(makeRecord((recorder) => recorder.setWinGrp(won ? 1 : 2), { fight: Fight.FightType_Yaowangta }));
    // Breaks the battle off instead of playing it out, and frees the player for the next one.
    player().clear();
  };
  // Four losses count to 4. The win switches on and leaves the count alone, so the next loss is
  // the fifth: it switches off and starts again from 0. The last loss counts as 1 and switches
  // nothing.
  for (const won of [false, false, false, false, true, false, false]) fight(won);
  expect(switches).toEqual([true, false]);
});
