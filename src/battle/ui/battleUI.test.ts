/*
 * Tests the battle display from outside: fights and rounds are started by local messages, buttons
 * are tapped by events, and the visible controls, tips and sent requests are compared. Each test
 * gets a new display in a test scene, with the battle player held in the playing state. Tables and
 * fight rules are registered before the start message, because the parts read them when a battle
 * or round begins.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, tips } from '../../../testing/client';
import { server } from '../../../testing/server';
import { FuncUtil } from '../../app/FuncUtil';
import { GmUI } from '../../app/GmUI';
import { NetTimer } from '../../app/NetTimer';
import { SysSettingMgr } from '../../app/sys/SysSettingMgr';
import { SN } from '../../boot/SN';
import { toCountDownTimeStr_Detail } from '../../common/timeTexts';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { LocalMsg_Battle_RefreshBossHurtRank, LocalMsg_Battle_Start, LocalMsg_Battle_StartRound } from '../../ids/localMessages';
import { Ev_Tap } from '../../platform/events';
import { withProps } from '../../platform/withProps';
import { TXDYMgr } from '../../pvp/crossserver/txdy/TXDYMgr';
import { FuliWeiDuanWeekCardMgr } from '../../shop/card/FuliWeiDuanWeekCardMgr';
import { VipUtil } from '../../shop/recharge/VipUtil';
import { BattlePlayer } from '../BattlePlayer';
import { BattleRecorder_Result } from '../battleRecord';
import { regFights } from '../fightRules';
import { FightTypeMgr } from '../FightTypeMgr';
import { BattleStatistics } from '../stage/BattleStatistics';
import { BattleState } from '../stage/PlayState';
import { BattleUI } from './BattleUI';

let hud: BattleUI;
/**
 * Counts how often a battle was told to close.
 */
const skipped = vi.fn();
const useRules = (fightType: number, row: object): void =>
  IntfcProxy.getCnfMgr().registerTables({ fight_type_base: { [fightType]: { max_round: 10, ...row } } });
const start = (fight_type: number, param1 = 1): void => SN.DLM(LocalMsg_Battle_Start, withProps(new BattleRecorder_Result(), { fight_type, param1 }));
/**
 * Waves count from 0, so a call with the round alone means the first wave.
 */
const round = (curRound: number, curWave = 0, maxRound = 10): void => SN.DLM(LocalMsg_Battle_StartRound, { curRound, maxRound, curWave });
/**
 * Makes a fight count as watched with others, at speed level 3.
 */
const watch = (fightType: number): void => regFights({ [fightType]: { barrage: { isWatched: () => true, speed: () => 3, startTick: () => 0 } } });

beforeEach(() => {
  hud = enterTestScene().addChild(new BattleUI());
  skipped.mockClear();
  // The real closing is replaced, so a skip is counted and the fight still looks as if it were
  // playing.
  vi.spyOn(BattlePlayer.ins(), 'enterState_CLOSING').mockImplementation(skipped);
  vi.spyOn(BattlePlayer.ins(), 'isInBattle').mockReturnValue(true);
  vi.spyOn(BattlePlayer.ins(), 'getState').mockReturnValue(BattleState.Playing);
});

// The columns are the name, the fight type, its table row, the set-up, the rounds to start and
// whether the button is visible in each of them.
test.each<[string, number, object, () => unknown, number[], boolean[]]>([
  ['its table names the third round', 2, { skip_round: 3 }, () => {}, [2, 3], [false, true]],
  ['waves count', 56, { skip_round: 1 }, () => {}, [1, 4], [false, false]],
  ['idle fights', 10001, { skip_round: 1 }, () => {}, [1, 9], [false, false]],
  ['a stage that was won before', 7, { skip_round: 9 }, () => regFights({ 7: { skipAtOnce: (stage) => stage <= 1 } }), [1, 2], [true, true]],
  ['who watches with others', 28, { skip_round: 1 }, () => watch(28), [1, 9], [false, false]],
  ['developers', 2, {}, () => (GmUI.CAN_SKIP_BATTLE = true), [1, 2], [true, true]],
])('the skip button: %s', (_what, fightType, row, given, rounds, shown) => {
  useRules(fightType, row);
  given();
  start(fightType);
  // The rounds run in one battle, so the second answer also shows what the first round left
  // behind.
  const seen = rounds.map((count) => {
    round(count);
    return hud.skipBtn.visible;
  });
  expect(seen).toEqual(shown);
});

// The last column is a part of the refusal tip; an empty text means that the skip must go through.
test.each([
  ['VIP level too low', { skip_vip: 5 }, 4, 30, 'VIP5'],
  ['high enough', { skip_vip: 5 }, 5, 30, ''],
  ['level instead of VIP', { skip_vip: 5, skip_lv: 30 }, 0, 30, ''],
  ['neither', { skip_vip: 5, skip_lv: 31 }, 4, 30, '31级'],
])('skipping by role: %s', (_what, row, vip, lv, refusal) => {
  server.push('RoleInfoNty', { vip, lv });
  useRules(2, { skip_round: 1, ...row });
  start(2);
  round(1);
  hud.skipBtn.emit(Ev_Tap);
  // One comparison covers both ends: a skip closes once without a tip, a refusal closes nothing
  // and names the missing need.
  expect([skipped.mock.calls.length, tips.join()]).toEqual([refusal ? 0 : 1, refusal ? expect.stringContaining(refusal) : '']);
});

test('the automatic skip ends a fight as soon as it is allowed', () => {
  FightTypeMgr.isAutoSkip = true;
  useRules(2, { skip_round: 2, auto_skip: 1 });
  start(2);
  round(1);
  // In round 1 the button is still hidden, so the automatic choice alone must not end the fight.
  hud.update(0.02);
  expect(skipped).not.toBeCalled();
  round(2);
  hud.update(0.02);
  // The state is still playing after the first skip, so only the flag for a try already made keeps
  // this second frame from closing again.
  hud.update(0.02);
  expect(skipped).toBeCalledTimes(1);
});

// The taps start from level 2. With nothing, 3 is refused and gives 1, then come 2 and 1 again,
// hence two tips. With the privilege, 3 is granted, 4 is refused and gives 1, then comes 2.
test.each([
  ['nothing', [1, 2, 1], ['vip_6_open_speed_3_cond', 'vip_6_open_speed_3_cond']],
  ['the privilege', [3, 1, 2], ['vip_6_active_week_card_open_speed_4_cond']],
  ['the privilege and the card', [3, 4, 1], []],
])('speeds with %s', (has, levels, told) => {
  vi.spyOn(FuncUtil, 'canShowFuliWeiDuanWeekCard').mockReturnValue(true);
  vi.spyOn(VipUtil, 'hasPrivilege').mockReturnValue(has !== 'nothing');
  // True only for the third case, whose name ends in card.
  vi.spyOn(FuliWeiDuanWeekCardMgr.ins(), 'hasWeiDuanWeekCard').mockReturnValue(has.endsWith('card'));
  SysSettingMgr.ins().setBattleSpeed(2);
  start(2);
  const chosen = levels.map(() => {
    hud.speedImg.emit(Ev_Tap);
    return SysSettingMgr.ins().getBattleSpeed();
  });
  expect(chosen).toEqual(levels);
  expect(tips).toEqual(told.map((key) => SN.GS(key)));
});
test('a speed that was lost goes back, and who watches can’t change it', () => {
  SysSettingMgr.ins().setBattleSpeed(4);
  start(2);
  // Level 4 was stored without its privilege, so drawing the button writes 2 back to the settings
  // and shows that picture.
  expect([SysSettingMgr.ins().getBattleSpeed(), hud.speedImg.source]).toEqual([2, 'resource/ui/meishuzi/erbeisu.png']);
  watch(28);
  start(28);
  // The picture is that of level 3, the speed of the watched fight, though the player's own
  // setting is 2.
  expect([hud.speedImg.touchEnabled, hud.speedImg.source]).toEqual([false, 'resource/ui/meishuzi/sanbeisu.png']);
});

test('who has hurt the boss, the player behind all others as long as he has not', () => {
  // Given before the start, since the ranking is drawn when the battle starts.
  BattleStatistics.ins().initRankInfo([{ roleId: 5, name: '甲', hurt: 250_000 }]);
  start(5);
  expect([hud.bossGrp.visible, hud.rankNameLabel1.text, hud.rankHurtLabel1.text, hud.rankNameLabel2.text]).toEqual([true, '1.甲', '25万', '']);
  // The one entry holds place 1, so a player without any hurt is shown at place 2 with 0.
  expect([hud.selfRankLabel.text, hud.selfHurtLabel.text]).toEqual(['2', '0']);
  regFights({ 54: { ownHurt: () => ({ hurt: '3万', rank: 7 }) } });
  start(54);
  SN.DLM(LocalMsg_Battle_RefreshBossHurtRank);
  // The rule of the fight replaces the statistics, both in the text and in the place.
  expect([hud.selfRankLabel.text, hud.selfHurtLabel.text]).toEqual(['7', '3万']);
});

test('a wall shows only where it can be attacked', () => {
  useRules(66, {});
  regFights({ 66: { wall: () => ({ picture: 'wall', hp: 40, maxHp: 100 }) } });
  start(66);
  // A limit of 30 differs from the 10 in the table, which marks a fight without a wall.
  round(1, 0, 30);
  expect(hud.bossGrp.visible).toBe(false);
  // Here the limit is 10 as in the table, so the wall appears with 40 of 100 HP and the boss
  // picture stays hidden.
  round(1);
  expect([hud.bossGrp.visible, hud.townNameImg.visible, hud.bossImg.visible, hud.bossHpBar.value]).toEqual([true, true, false, 40]);
});

test('the time that is left never grows', () => {
  const expectLeft = (seconds: number): void => expect(hud.timeLabel.text).toContain(toCountDownTimeStr_Detail(seconds));
  // The rule reads this variable at each call, so changing it plays the part of a new answer.
  let left = 100;
  regFights({ 56: { timeLeft: () => left } });
  start(56);
  expect(hud.timeGrp.visible).toBe(true);
  expectLeft(100);
  hud.visible = true;
  left = 500;
  hud.update_1s(1);
  // The answer of 500 is refused because it is longer; the display counts down from 100 by the
  // second that passed.
  expectLeft(99);
  left = 20;
  hud.update_1s(1);
  // A shorter answer is taken over at once, so the 99 drops to 20.
  expectLeft(20);
});

// The limit is 20 characters: the second line has exactly 20 and is sent, the third has 21 and is
// refused. The last is short enough, but the viewer is silenced until 1003 and the server time is
// 1000.
test.each([
  ['', false, 0],
  ['一二三四五六七八九十一二三四五六七八九十', true, 0],
  ['一二三四五六七八九十一二三四五六七八九十多', false, 0],
  ['好', false, 1003],
])('what a viewer says: %s', (line, sent, silentUntil) => {
  NetTimer.ins().setServerTime(1000);
  TXDYMgr.ins().setChatEndTime(silentUntil);
  watch(28);
  start(28);
  hud.chatEdit.text = line;
  hud.chatSendBtn.emit(Ev_Tap);
  const asked = server.sent.filter(({ name }) => name === 'TXDYSendBarrageReq').map(({ message }) => message.msg);
  // A sent line empties the field; a refused one stays there for changing and brings one tip.
  expect([asked, hud.chatEdit.text, tips.length]).toEqual(sent ? [[line], '', 0] : [[], line, 1]);
});
