/*
 * Plays single pieces of a battle on a real stage and checks what becomes visible: numbers,
 * shaking, effects, speech and the damage ranking. Before each test a battle is entered and its
 * playback cleared, so fighters such as 1 and 11 stand there while nothing runs by itself. Time
 * passes only as the tests move the shared clock, in milliseconds. The later tests drive the
 * speech layer, the bubble and the statistics in the same way.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { loses, makeRecord, openBattleStage } from '../../../testing/battle';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import { SN } from '../../boot/SN';
import { Main_Field, Main_Town } from '../../app/values';
import { FightType_HurtRankBoss } from '../../ids/fightTypes';
import * as Local from '../../ids/localMessages';
import { Clock } from '../../platform/Clock';
import { Stage } from '../../platform/Stage';
import { Skins } from '../../platform/ui/skins';
import { withProps } from '../../platform/withProps';
import { RoleMgr } from '../../role/RoleMgr';
import { BattlePlayer } from '../BattlePlayer';
import * as Rec from '../battleRecord';
import { HitState } from '../hitStates';
import { ActorDlg } from './ActorDlg';
import { BattleDlgUI } from './BattleDlgUI';
import type { BattleLayer } from './BattleLayer';
import { BattleStatistics } from './BattleStatistics';

let stage: BattleLayer;
// Entering the battle puts the fighters of the record on the stage; clearing the player afterwards
// leaves the tests to trigger each effect themselves.
beforeEach(() => {
  stage = openBattleStage();
  BattlePlayer.ins().enterBattle(makeRecord());
  BattlePlayer.ins().clear();
});

/**
 * Fighter 11 is the one that is hit, with one loss for each number given.
 */
const def = (state: HitState, ...lost: number[]): Rec.BattleRecorder_DefData => new Rec.BattleRecorder_DefData(11, state, lost.flatMap(loses));
const change = (state: HitState, lost: number, passiveType = 0): Rec.BattleRecorder_PSkillAttrChangeData =>
  new Rec.BattleRecorder_PSkillAttrChangeData(11, state, loses(lost), 1, 0, 1, passiveType);
/**
 * Numbers start 30 units over the fighter, since y grows downwards.
 */
const above = { offset_x: 0, offset_y: -30 };

// Three losses in a row climb by 30 units each, to 30, 60 and 90 over the fighter, even though the
// third comes from a separate hit. The one with a summon flag also moves 30 to the right. A dodge
// shows 0 whatever was lost, and a silent hit shows nothing.
test('each loss of a hit has its number, one over the other', () => {
  const shown = vi.spyOn(stage, 'createNum');
  const { x, y } = stage.getBattleObject(11)!;
  stage.playDefEff(def(HitState.Plain, 5, 6), above);
  stage.playDefEff(withProps(def(HitState.Plain, 7), { summon_flag: 2 }), above);
  stage.playDefEff(def(HitState.Dodged, 8), above);
  stage.playDefEff(def(HitState.Silent, 9), above);
  // Only place, state and value are compared; further arguments of createNum are left open.
  expect(shown.mock.calls.map((args) => args.slice(0, 4))).toEqual([
    [x, y - 30, HitState.Plain, -5],
    [x, y - 60, HitState.Plain, -6],
    [x + 30, y - 90, HitState.Plain, -7],
    [x, y - 30, HitState.Dodged, 0],
  ]);
});

test.each([
  ['at once', HitState.Hit5, 0, [1, 1]],
  ['late', HitState.Delayed, 0, [0, 1]],
  ['late for its passive type', HitState.Gain, 29, [0, 1]],
  ['never', HitState.Plain, 0, [0, 0]],
])('a change by a passive skill shows its number %s', (_when, state, passiveType, counts) => {
  // The first count is taken before the clock moves, the second 1200 ms later, just past the 1.1
  // seconds of NUM_DELAY. Both are totals, so [1, 1] means one number at once and no second one
  // later.
  const shown = vi.spyOn(stage, 'createNum');
  stage.playPSkillAttrChangeEff(change(state, 5, passiveType), above);
  const atOnce = shown.mock.calls.length;
  Clock.ins().advance(1200);
  expect([atOnce, shown.mock.calls.length]).toEqual(counts);
});

test('only critical hits shake the screen, one at a time', () => {
  stage.playDefEff(def(HitState.Crit, 5), above);
  Clock.ins().advance(60);
  const { x, y } = stage;
  // The distance from the resting place is checked and not the direction.
  expect(Math.hypot(x, y)).toBeCloseTo(5);
  // A second shake is asked for while the first has just begun; 60 ms later the stage must be back
  // at its origin.
  stage.shockScreen(0, 1);
  Clock.ins().advance(60);
  expect([stage.x, stage.y]).toEqual([0, 0]);
});

test('effects that end together leave one by one', () => {
  const entities = stage.getBattleObject(1)!.parent!;
  // The count beforehand is subtracted later, so that fighters and other children don't matter.
  const before = entities.children.length;
  for (let i = 0; i < 3; i++) stage.createParticle('UI_212', 0, 0, 0, 0.1);
  Clock.ins().step(100);
  // All three effects last 0.1 seconds and so are over after the first step, yet each further step
  // may take away only one: 2, 1, then 0 remain.
  const left = [1, 2, 3, 4].map(() => {
    Clock.ins().step(100);
    return entities.children.length - before;
  });
  expect(left).toEqual([2, 1, 0, 0]);
});

test('what flies level stands still', () => {
  // Both get the same 100 for the way across and differ only in the last argument. After one
  // second the first is at 100, 30, while the one with 0 has not moved sideways either.
  const [flies, stands] = [30, 0].map((speedY) => stage.createFlightParticle('UI_212', 0, 0, 0, 9, 1, 1, 0, 100, speedY));
  Clock.ins().step(1000);
  expect([flies.x, flies.y, stands.x]).toEqual([100, 30, 0]);
});

test('monsters of a stage speak in certain rounds', () => {
  const said: number[] = [];
  LocalMsgDispatcher.ins().addMsgListener(Local.LocalMsg_Battle_ShowDlg, ({ dialog_id }) => said.push(dialog_id));
  // Both the kind of fight and its parameter become 1, which makes this stage 1.
  stage.fight_type = stage.param1 = 1;
  for (const index of [0, 1, 2]) stage.onNewRound(index, new Rec.BattleRecorder_Round());
  stage.fight_type = 2; // its parameter is no stage
  stage.onNewRound(0, new Rec.BattleRecorder_Round());
  // Three rounds bring two dialogs, and the round in the other kind of fight adds none.
  expect(said).toEqual([1, 2]);
});

/** Speech over the stage, and what is said there now. */
function openSpeech(): () => string[] {
  // The layer is not part of the opened battle stage, so it is added here and must be updated by
  // hand on each frame. The returned function reads the bubbles anew at each call.
  const layer = Stage.ins().addChild(new BattleDlgUI(stage));
  Clock.ins().onFrame((dt) => layer.update(dt));
  return () => layer.children.flatMap((child) => (child instanceof ActorDlg ? child.msgLabel.text : []));
}
const say = (id: number, dialog_id: number): void => SN.DLM(Local.LocalMsg_Battle_ShowDlg, { id, dialog_id, offset_y: 100 });

// After the second request there is still a single bubble. One is left at 4000 ms and none at 5200
// ms. The switch to town and back must leave neither the speech that was showing nor the one asked
// for in town.
test('a fighter says one thing at a time, for a while, and only in the field', () => {
  const said = openSpeech();
  say(99, 1); // is not there
  say(11, 1);
  Clock.ins().advance(2000);
  say(11, 3);
  expect(said()).toEqual(['看我的！']);
  Clock.ins().advance(2000);
  expect(said()).toHaveLength(1);
  Clock.ins().advance(1200);
  expect(said()).toEqual([]);
  say(1, 1);
  SN.DLM(Local.LocalMsg_MainUI_Switch, { id: Main_Town });
  say(1, 1);
  SN.DLM(Local.LocalMsg_MainUI_Switch, { id: Main_Field });
  expect(said()).toEqual([]);
});

test.each([
  [12, 1],
  [13, 2],
])('a text of %i signs makes a bubble of %i lines', (length, lines) => {
  // The test brings its own skin, so that the expected sizes don't depend on the real one.
  Skins.ins().define('actorDlgSkin', '<Skin><Image id="bgImg" x="5" y="104" width="290" height="56"/><Label id="msgLabel" x="25" y="86"/></Skin>');
  const bubble = Stage.ins().addChild(new ActorDlg());
  const first = bubble.bgImg.height;
  bubble.setMsg('云'.repeat(length));
  expect([bubble.msgLabel.height, bubble.bgImg.height]).toEqual(lines === 1 ? [20, first] : [40, 80]);
  // The text starts 20 units right of the background's edge, 25 against 5, and the same margin on
  // the other side makes 40.
  expect(bubble.bgImg.width).toBe(bubble.msgLabel.width + 40);
});

test('the damage of the own side is ranked, in fights that rank it', () => {
  const ranking = BattleStatistics.ins();
  const redrawn = vi.fn();
  LocalMsgDispatcher.ins().addMsgListener(Local.LocalMsg_Battle_RefreshBossHurtRank, redrawn);
  vi.spyOn(RoleMgr.ins(), 'getRoleId').mockReturnValue(7);
  // Fights of kind 1 are not ranked, so this loss is neither listed nor announced.
  ranking.init(1);
  ranking.statistics(def(HitState.Plain, 50));
  expect([ranking.getHurtRankInfos(), redrawn.mock.calls.length]).toEqual([[], 0]);
  ranking.init(FightType_HurtRankBoss);
  ranking.initRankInfo([
    { roleId: 1, name: 'a', hurt: 10 },
    { roleId: 2, name: 'b', hurt: 100 },
  ]);
  // Role 7 is not in the list and has done no damage, which puts it behind both others, at place
  // 3.
  expect([ranking.getSelfHurtRank(), ranking.getSelfHurt()]).toEqual([3, 0]);
  ranking.statistics(def(HitState.Dodged, 50));
  expect([ranking.hasSelfHurtInfo(), ranking.getSelfHurt()]).toEqual([true, 0]);
  // The gain of 20 is not taken off: 50 and 5 make 55, which lies between 100 and 10 and so gives
  // place 2.
  ranking.statistics(def(HitState.Plain, 50, -20, 5));
  expect([ranking.getSelfHurt(), ranking.getSelfHurtRank(), redrawn.mock.calls.length]).toEqual([55, 2, 2]);
});

test('the ranking of the fishery stays in the order of the server', () => {
  const ranking = BattleStatistics.ins();
  ranking.initKuafuFisheryRankInfo([5, 9].map((score, i) => ({ roleId: i, name: '', score })));
  // By damage 9 would come before 5; here the given order must stay, with the score taking the
  // place of the damage.
  expect(ranking.getHurtRankInfos().map(({ hurt }) => hurt)).toEqual([5, 9]);
});
