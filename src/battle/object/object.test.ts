/*
 * Checks how a fighter takes part in a battle: its bars and numbers, blows, falls, revival, buffs,
 * shields and attacks. beforeEach opens a stage, enters a battle and stops its playback, so
 * fighters 1 (role) and 11 (monster) do only what a test asks. They are driven by direct calls or
 * by queued states, and time moves when Clock is told to. Spies and the children of the node tell
 * what came of it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { actor, loses, makeRecord, openBattleStage, useMotions } from '../../../testing/battle';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Clock } from '../../platform/Clock';
import type { SceneNode } from '../../platform/SceneNode';
import { Image, ProgressBar } from '../../platform/ui/controls';
import type { Untyped } from '../../platform/untyped';
import { withProps } from '../../platform/withProps';
import { BattlePlayer } from '../BattlePlayer';
import * as Rec from '../battleRecord';
import { HitState } from '../hitStates';
import { regSkillSources } from '../skillSources';
import type { BattleLayer } from '../stage/BattleLayer';
import type { BattleObject } from './BattleObject';
import { BattleObjSTData as State } from './BattleObjSTData';
import { strikeWay } from './blows';
import { playback } from './playback';

const SKILL = 10401;
const MOTION = 1;
let stage: BattleLayer;
let role: BattleObject;
let monster: BattleObject;

beforeEach(() => {
  stage = openBattleStage();
  BattlePlayer.ins().enterBattle(makeRecord());
  BattlePlayer.ins().clear(); // the test itself says what the fighters do
  role = stage.getBattleObject(1)!;
  monster = stage.getBattleObject(11)!;
  Clock.ins().step(20);
});

const attack = (skillId = SKILL): Rec.BattleRecorder_Action_ATTACK => new Rec.BattleRecorder_Action_ATTACK(1, skillId, 1);
const def = (state: HitState, hp = 10): Rec.BattleRecorder_DefData => new Rec.BattleRecorder_DefData(11, state, loses(hp));
/**
 * Status 0 starts a buff, 1 changes it and 2 ends it. For a shield tipsValue1 is the most it holds
 * and tipsValue2 what is left.
 */
const buff = (buffid: number, tipsValue1 = 0, tipsValue2 = 0, status = 0): Rec.BattleRecorder_BuffData =>
  new Rec.BattleRecorder_BuffData(11, status, buffid, 0, 0, tipsValue1, tipsValue2);
/**
 * The hit point bar comes first, the shield bar second.
 */
const bars = (obj: SceneNode): ProgressBar[] => obj.children.filter((child) => child instanceof ProgressBar);
/** Where the body of a fighter is, as against its feet. */
const body = (obj: BattleObject): number[] => [obj['_sprite_container'].x, obj['_sprite_container'].y];

// A living fighter keeps at least 100 on the bar, so 5 of 1000 can still be seen; only 0 empties
// it.
test.each([
  [1000, 1000],
  [500, 500],
  [5, 100],
  [0, 0],
])('with %i of 1000 hit points the bar shows %i', (hp, shown) => {
  monster.hp = hp;
  monster.refreshHpBar();
  expect(bars(monster)[0].value).toBe(shown);
});

test('numbers of one burst stand over each other, counted from its first one', () => {
  const heights = [0, 100, 100, 200].map((ms) => {
    Clock.ins().advance(ms);
    return monster.createNumOffset().offset_y;
  });
  // Now 600 ms have gone since the first number, too many for its burst, while the number at 400
  // ms still joined. The gap before it was 200 ms both times, so a new number does not prolong the
  // burst. toEqual tells -0 from 0, hence the signs.
  Clock.ins().advance(200);
  expect([...heights, monster.createNumOffset().offset_y]).toEqual([-0, -30, -60, -90, -0]);
});

test('names of passive skills that come together stand over each other', () => {
  regSkillSources({ 10020: { passiveNameUrl: () => 'name.png' } });
  const heights = (): number[] =>
    monster.children.filter((child) => child.children[0] instanceof Image).map(({ y }) => Math.round(y + monster.getHeight()));
  for (let i = 0; i < 3; i++) monster.playPSkillBattleName(10701);
  expect(heights()).toEqual([-10, -40, -70]);
  // A second is enough for the earlier names to go, so the next one starts at -10 again.
  Clock.ins().advance(1000);
  monster.playPSkillBattleName(10701);
  expect(heights()).toEqual([-10]);
});

test.each<[string, HitState, number, { acts: boolean; reactions: number; inNeed: number }]>([
  ['a hit throws it back', HitState.Plain, 500, { acts: true, reactions: 2, inNeed: 0 }],
  ['a hit when little is left', HitState.Crit, 950, { acts: true, reactions: 2, inNeed: 1 }],
  ['a dodged one does not touch it', HitState.Dodged, 0, { acts: false, reactions: 1, inNeed: 0 }],
  ['healing is no blow', HitState.Gain, 500, { acts: false, reactions: 2, inNeed: 0 }],
  ['the last one', HitState.Plain, 1000, { acts: true, reactions: 1, inNeed: 0 }],
])('%s', (_what, state, lost, expected) => {
  const [acts, reactions, inNeed] = (['beAtkedAct', 'onBeAtked', 'onLowHp'] as const).map((name) => vi.spyOn(monster as Untyped, name));
  // Lowered before the blow, as the reaction depends on what is left: 950 of 1000 leaves 50 and
  // calls onLowHp once, while 1000 leaves nothing and does not call it.
  monster.hp -= lost;
  monster.beAtked(attack(), def(state));
  expect({ acts: acts.mock.calls.length > 0, reactions: reactions.mock.calls.length, inNeed: inNeed.mock.calls.length }).toEqual(expected);
});

test('a hit shows its particles on the target, healing does not', () => {
  const particles = vi.spyOn(monster, 'createParticle');
  monster.beAtked(attack(), def(HitState.Gain));
  expect(particles).not.toHaveBeenCalled();
  monster.beAtked(attack(), def(HitState.Plain));
  expect(particles).toHaveBeenCalledWith('UI_212', 0, -monster.getHeight() / 2, 100, -1, 0.5, 1);
});

test('a hit by nobody is none', () => {
  const warned = vi.spyOn(console, 'warn').mockReturnValue();
  // Fighter 99 is not on the stage, so the blow is dropped together with its buff, and no shield
  // of 100 comes.
  monster.beAtked(new Rec.BattleRecorder_Action_ATTACK(99, SKILL, 1), def(HitState.Plain), [buff(1, 100, 100)]);
  expect([warned.mock.calls, monster.shieldHp]).toEqual([[['BattleObject.beAtked invalid attacker', 99]], 0]);
});

test('at double speed a knock-back takes half the time', () => {
  playback().speed = 2;
  monster.beAtked(attack(), def(HitState.Plain));
  // Looked at after 30, 105 and 135 ms: 30 pixels out, still out, and back.
  const places = [30, 75, 30].map((ms) => {
    Clock.ins().advance(ms, 5);
    return Math.round(Math.hypot(...body(monster)));
  });
  expect(places).toEqual([30, 30, 0]);
});

test('a dead fighter falls a little later, and is gone', () => {
  monster.hp = 0;
  monster.beAtked(attack(), def(HitState.Plain));
  expect([monster.isDead, bars(monster)[0].visible]).toEqual([true, true]);
  Clock.ins().advance(500);
  expect(bars(monster)[0].visible).toBe(false);
  Clock.ins().advance(5000);
  expect(monster.visible).toBe(false);
});

test('who revives falls and gets up', () => {
  const falls = vi.spyOn(monster, 'dieAct');
  const stands = vi.spyOn(monster, 'standAct');
  // The flag alone makes it fall; the test does not lower its hit points. It is down by 600 ms and
  // up again by 1200 ms.
  monster.beAtked(attack(), withProps(def(HitState.Plain), { dead_revive: true }));
  Clock.ins().advance(600);
  expect([falls.mock.calls.length, stands.mock.calls.length]).toEqual([1, 0]);
  Clock.ins().advance(600);
  expect([stands.mock.calls.length, monster.isDead, monster.visible]).toEqual([1, false, true]);
});

test('a struck-away fighter bounces off two edges and flies far away', () => {
  // It flies against the given direction. From (400, 300) it needs 290 / 0.8 = 362.5 to reach y =
  // 10, which takes 217.5 off x and leaves 182.5. Turned downwards it reaches x = 10 after 287.5,
  // at y = 240. The last stretch is 4500 long: 10 + 2700 and 240 + 3600.
  const way = strikeWay({ x: 400, y: 300 }, { x: 0.6, y: 0.8 }).map(({ x, y }) => [x, y].map((value) => Math.round(value * 10) / 10));
  expect(way).toEqual([
    [182.5, 10],
    [10, 240],
    [2710, 3840],
  ]);
});

test('a shield counts once, changes with the word of the server, and ends', () => {
  monster.changeBuff(buff(1, 100, 80));
  // Were it added, the shield would be 580 of 600; it stays 80 of 100.
  monster.changeBuff(buff(100001, 500, 500)); // one more instance of the same
  expect([monster.shieldHp, monster.shieldMaxHp, bars(monster)[1].visible]).toEqual([80, 100, true]);
  monster.changeBuff(buff(1, 100, 30, 1));
  expect(monster.shieldHp).toBe(30);
  monster.changeBuff(buff(1, 0, 0, 2));
  expect(bars(monster)[1].visible).toBe(false);
});

test('what is drawn of a buff goes with it; a second shield still holds when the first has ended', () => {
  IntfcProxy.getCnfMgr().registerTables({ buff_detail: { 1: { type: 401 }, 3: { type: 2, res_type: 2, res: '3' }, 7: { type: 406 } } });
  const before = monster.children.length;
  monster.changeBuff(buff(3));
  expect(monster.children.length).toBe(before + 1);
  monster.changeBuff(buff(3, 0, 0, 2));
  expect(monster.children.length).toBe(before);
  for (const id of [1, 7]) monster.changeBuff(buff(id, 100, 80));
  // Buff 7 still holds 80, so the bar must not go with buff 1.
  monster.changeBuff(buff(1, 0, 0, 2));
  expect(bars(monster)[1].visible).toBe(true);
});

test('a bomb is seen each time, and leaves nothing behind', () => {
  const shown = (): number => monster.children.length;
  const before = shown();
  for (const status of [0, 0, 2]) monster.changeBuff(buff(5, 0, 0, status));
  // Each start adds a picture of its own, and status 2 takes none away; they go by themselves
  // within 1.5 seconds.
  expect(shown()).toBe(before + 2);
  Clock.ins().advance(1500);
  expect(shown()).toBe(before);
});

/** Lets the role make an attack of its own. */
function strike(time: number, delay: number, skillId = SKILL): void {
  // Whatever was queued goes first, so that the attack starts with the next step.
  role.clearBattleObjState();
  role.pushBattleObjSTData(State.createState_ATTACK(time, attack(skillId), [buff(3)], undefined, delay));
  role.pushBattleObjSTData(State.createState_IDLE(1e6));
  Clock.ins().step(1);
}

test.each([
  ['in its middle', 1, 0.3, 350],
  ['at its end, when that comes first', 0.2, 0.5, 240],
])("an attacker's own changes come %s, once", (_when, time, delay, at) => {
  const changes = vi.spyOn(role, 'changeBuff');
  strike(time, delay);
  // The change is due at the earlier of delay and end: 300 ms in the first case, 200 in the
  // second. It is looked for at 250 and 350, or at 140 and 240.
  Clock.ins().advance(at - 100, 10);
  expect(changes).not.toHaveBeenCalled();
  Clock.ins().advance(100, 10);
  expect(changes).toHaveBeenCalledTimes(1);
  Clock.ins().advance(2000);
  expect(changes).toHaveBeenCalledTimes(1);
});

test.each([
  ['close', 1, 1, true],
  ['remote', 2, 1, false],
  ['close, but short', 1, 0.3, false],
])('a %s attack lifts the attacker over others: %s', (_what, type, time, lifts) => {
  useMotions({ [MOTION]: { type } });
  strike(time, 0.1);
  let lifted = false;
  // 60 steps of 20 ms outlast the longest attack of 1 second, so zorder must be back at y by the
  // end.
  for (let i = 0; i < 60; i++) {
    Clock.ins().step(20);
    lifted ||= role.zorder > role.y;
  }
  expect([lifted, role.zorder]).toEqual([lifts, role.y]);
});

test('an attacker that has nothing left falls when its attack is over', () => {
  strike(0.5, 0.1);
  // Taken away in mid-attack: at 400 ms it still strikes, by 600 the 0.5 seconds are over and it
  // falls.
  role.hp = 0;
  Clock.ins().advance(400);
  expect(role.isDead).toBe(false);
  Clock.ins().advance(200);
  expect(role.isDead).toBe(true);
});

test('what was still to come is not lost when something else is asked', () => {
  monster.pushBattleObjSTData(State.createState_BEATKED(0.5, attack(), def(HitState.Plain), [buff(1, 9, 9)]));
  monster.clearBattleObjState();
  // No time has passed for the blow, yet clearing the queue applied the buff it carried.
  expect(monster.shieldHp).toBe(9);
});

test('effects of a motion belong to its frames; while its clip is not loaded they come at once', () => {
  useMotions({
    [MOTION]: {
      type: 2,
      particle_grp_a: [
        [3, 5, 'UI_213', 10, 60, 200, 0.3, 1, 1, 0, 0, 0, 0, 0, 0],
        [4, 1, '', 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0, 0],
      ],
    },
  });
  const shown = vi.spyOn(stage, 'createParticle');
  role.attack(attack());
  // Only the first row gives an effect. Its offset 10 is added to x and 60 taken from y, so a
  // positive one points up.
  expect(shown.mock.calls).toEqual([['UI_213', role.x + 10, role.y - 60, 200, 0.3, 1, 1, 0]]);
});

test.each([
  ['', 8 / 12],
  ['1|6|2|6', 2 / 6 + 6 / 12],
])('an attack with the frame rates "%s" takes %f seconds', (sp_frm_rate2, seconds) => {
  useMotions({ [MOTION]: { sp_frm_rate2 } });
  // Rates can slow single frames: with 1|6|2|6 two frames run at 6 a second and six at 12, which
  // makes 0.83 seconds.
  expect(monster.getSpAtk2ActTime(-1, MOTION)).toBeCloseTo(seconds);
});

test('the boss of a ranked fight tells its hit points', () => {
  BattlePlayer.ins().enterBattle(makeRecord(undefined, { fight: 5, units: [actor(1), actor(11, { hp: 700 })] }));
  expect(stage.getBattleObject(11)!.isBoss()).toBe(true);
});
