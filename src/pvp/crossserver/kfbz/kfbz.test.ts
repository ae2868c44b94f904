/*
 * Drives the season's tab and its ranking panel through the real managers, with a fake server that
 * records requests and lets a test answer, refuse or push. The sample functions playKfbzCup and
 * playSeaBattle set the season's state, which a test overrides field by field. Time passes by
 * calling update_1s, so no test waits. Most checks compare what is visible or how many requests
 * went out.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { question, setMoney, tap, watchPanels } from '../../../../testing/overlays';
import { playKfbzCup, playSeaBattle } from '../../../../sample/kfbz/panels';
import { cupMembers } from '../../../../sample/txdy/panels';
import { rowsOf } from '../../../../testing/rows';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncMgr } from '../../../app/FuncMgr';
import { showResult } from '../../../battle/stage/results';
import { SN } from '../../../boot/SN';
import { AuxType_role, AuxType_title } from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import { FightType_BattleChat } from '../../../ids/fightTypes';
import { Panel_ArenaUI, Panel_BattleWinUI, Panel_KfbzMatchUI, Panel_KfbzRankRewardUI } from '../../../ids/panels';
import { Ev_Change } from '../../../platform/events';
import type { ArenaUI } from '../../arena/ArenaUI';
import { Tab_KFBZ } from '../../arena/arenaTabs';
import { KfbzCfg } from './KfbzCfg';
import { KfbzMgr } from './KfbzMgr';
import type { KfbzRankRewardUI } from './KfbzRankRewardUI';
import { SubKfbzReward_IR, SubKfbzScoreReward_IR, type SubKfbzRewardUI, type SubKfbzScoreRewardUI } from './rewardPages';
import type { SubKFBZUI } from './SubKFBZUI';

// Skins and scene come first because the panels need them; the spy opens every function, so no
// level or quest keeps the tab shut.
beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
});
/**
 * Goes through the arena hall, as a player does, and picks the tab's own layer out of it.
 */
const openTab = (): SubKFBZUI => openPanel<ArenaUI>(Panel_ArenaUI, { tabType: Tab_KFBZ })._subLayers.get(Tab_KFBZ) as SubKFBZUI;
const matches = (): number => sent('KfbzMatchReq');
/**
 * Steps of one second, handed straight to the panel: five of them make up one automatic countdown.
 */
const seconds = (panel: SubKFBZUI, count: number): void => {
  for (let i = 0; i < count; i++) panel.update_1s(1);
};
/**
 * Flips the box and then sends the change event by hand, since the tab's handler listens to the
 * event.
 */
function tick(panel: SubKFBZUI): void {
  panel.autoCheck.selected = !panel.autoCheck.selected;
  panel.autoCheck.emit(Ev_Change);
}

// Each row gives the info laid over the sample, the parts that should be visible, and whether the
// badge is lit. The first has the enrolment time running in state 0, which must still offer
// nothing.
test.each<[string, object, string[], boolean]>([
  ['before the state is known', { state: 0, isEnrollTime: true, isEnroll: true }, ['stopImg'], false],
  ['while one may enrol', { state: 5, isEnroll: false, canMobai: false }, ['prepareGrp'], true],
  ['after enrolment', { state: 5, isEnroll: true, canMobai: false }, ['enrollImg'], false],
  ['in the sea battle', { state: 20, isEnroll: true, canMobai: false }, ['startGrp'], false],
  ['in the sea battle without enrolment', { state: 20, isEnroll: false, canMobai: false }, ['notEnrollLabel'], false],
  ['in the sea battle, for who may worship', { state: 20, isEnroll: true, canMobai: true }, ['startGrp'], true],
  ['while matches lack a bet', { state: 52 }, ['stopImg'], true],
  ['between the bets', { state: 54 }, ['stopImg'], false],
])('the tab offers what the phase has, and so does its badge: %s', (_case, info, shown, hasBadge) => {
  DotMgr.ins().initDotTree();
  playKfbzCup({ bets: [], ...info });
  const tab = openTab();
  const { prepareGrp, enrollImg, startGrp, notEnrollLabel, stopImg } = tab;
  const parts = Object.entries({ prepareGrp, enrollImg, startGrp, notEnrollLabel, stopImg });
  // Comparing the whole list of visible parts also proves that the other four are hidden.
  expect(parts.flatMap(([name, { visible }]) => (visible ? [name] : []))).toEqual(shown);
  expect(DotMgr.ins().isDotActive(Badge.KFBZChallenge)).toBe(hasBadge);
});

test('the overlord likes himself, whom others worship', () => {
  playSeaBattle();
  const { worshipBtn } = openTab();
  tap(worshipBtn);
  tap(worshipBtn);
  // The second tap comes before any answer, so it must not send a second request.
  expect([worshipBtn.label, sent('KfbzWorshipReq')]).toEqual(['膜 拜', 1]);
  // This member bears the player's own id, which turns worship into a like. The winner is pushed
  // again after the new info, so that the last check has both an own title and a spent worship.
  server.push('CrossOverlordWinnerInfoNty', { winner: cupMembers[0] });
  playSeaBattle({ canMobai: false });
  server.push('CrossOverlordWinnerInfoNty', { winner: cupMembers[0] });
  expect([worshipBtn.label, worshipBtn.enabled]).toEqual(['点 赞', false]);
});

test('the statue wears what the overlord wears, or the defaults, and always the title', () => {
  playKfbzCup();
  expect(KfbzMgr.ins().getBzInfoDatas()).toMatchObject({ [AuxType_role]: cupMembers[2]!.career, [AuxType_title]: 19001 });
  // A push without a winner clears the overlord, and the figure falls back to role 1.
  server.push('CrossOverlordWinnerInfoNty', {});
  expect([KfbzMgr.ins().getBzInfo(), KfbzMgr.ins().getBzInfoDatas()[AuxType_role]]).toEqual([null, 1]);
});

describe('a match', () => {
  // The tap after the answer falls within the fight and must send nothing. showResult ends the
  // fight, so the third tap brings the count to 2.
  test('is sought once until its fight is over, and shows the opponent', () => {
    playSeaBattle();
    const { matchBtn } = openTab();
    const opened = watchPanels();
    tap(matchBtn);
    server.last('KfbzMatchReq').reply({ opponent: cupMembers[1] });
    tap(matchBtn);
    expect([matches(), opened.at(-1)?.[0]]).toEqual([1, Panel_KfbzMatchUI]);
    showResult({ fightType: FightType_BattleChat, param1: 0, won: true });
    // No game was being watched, so the usual win panel opens instead of the way back to a bet.
    expect(opened.at(-1)?.[0]).toBe(Panel_BattleWinUI);
    tap(matchBtn);
    expect(matches()).toBe(2);
  });
  // The tips are compared as a whole list, so a second tip beside the expected one would fail too.
  test.each<[string, object, string]>([
    ['enrolment', { isEnroll: false }, 'kfbz_you_no_sign_up'],
    ['battle times', { battleTimes: 0 }, 'kfbz_power_no_enought'],
  ])('is not sought without %s', (_what, info, tip) => {
    playSeaBattle(info);
    tap(openTab().matchBtn);
    expect([tips, matches()]).toEqual([[SN.GS(tip)], 0]);
  });
  test('follows the other by itself, until the server refuses one', () => {
    playSeaBattle();
    const tab = openTab();
    tick(tab);
    seconds(tab, 5);
    server.last('KfbzMatchReq').reply({ opponent: cupMembers[1] });
    // Seven seconds outlast the countdown of five, so it is the running fight and not the clock
    // that holds the next match back.
    seconds(tab, 7);
    expect(matches()).toBe(1);
    KfbzMgr.ins().setIsChallenge(false); // its fight is over
    // The countdown has already run out, so the first of these seconds sends the second request,
    // and the other four are too few for a third.
    seconds(tab, 5);
    expect(matches()).toBe(2);
    server.last('KfbzMatchReq').refuse();
    // Four countdowns' worth of time: a refusal must end the automation, not delay it.
    seconds(tab, 20);
    expect([matches(), tab.autoCheck.selected]).toEqual([2, false]);
  });
  test('is not sought by itself in a season without enrolment', () => {
    KfbzMgr.isAutoChallenge = true; // since the last one
    playSeaBattle({ isEnroll: false });
    // Time enough for two matches, had the kept flag been enough by itself.
    seconds(openTab(), 10);
    expect(matches()).toBe(0);
  });
  test('can’t be left to the client without enrolment and battle times', () => {
    playSeaBattle({ isEnroll: false, battleTimes: 0 });
    const tab = openTab();
    tick(tab);
    expect([tips, tab.autoCheck.selected]).toEqual([['shop_lave_count_not_enough', 'kfbz_you_no_sign_up'].map((key) => SN.GS(key)), false]);
  });
});

// The third column is the moment the next time is due, in seconds from now. An overdue 500 seconds
// still bring just one, as a single redraw adds no more, and 5 is the most a role can hold.
test.each([
  ['comes back, one at a time', 2, -500, 3],
  ['is not there yet', 2, 30, 2],
  ['does not pass the most that a role can hold', 5, -500, 5],
])('a battle time %s', (_case, battleTimes, due, times) => {
  playSeaBattle({ battleTimes, battleRecoveryTick: Math.floor(Date.now() / 1000) + due });
  openTab();
  expect(KfbzMgr.ins().getBattleTimes()).toBe(times);
});
test('battle times cost more and more, until no row tells a price', () => {
  // The numbers say which purchase of the day it is. The 100th has no row and costs 0, which the
  // tab takes as not for sale. Passing the method to map detaches it, hence the bind.
  expect([1, 3, 4, 7, 100].map(KfbzCfg.ins().getNowBuyCost.bind(KfbzCfg.ins()))).toEqual([20, 20, 50, 100, 0]);
});
test('who is asked no more buys none at a higher price with a double tap', () => {
  playSeaBattle({ battleTimes: 1, boughtBattleTimes: 1 });
  setMoney(1000);
  const { addBtn } = openTab();
  tap(addBtn);
  question().noTipCheck.selected = true;
  tap(question().confirmBtn);
  // The confirmed question has sent the first request. With 2 bought, the third still costs 20 and
  // the tap sends the second request; with 3 bought, the fourth costs 50 and the tap is dropped.
  for (const boughtBattleTimes of [2, 3]) {
    server.last('KfbzAddTimesReq').reply({ battleTimes: boughtBattleTimes, boughtBattleTimes });
    tap(addBtn);
  }
  expect(sent('KfbzAddTimesReq')).toBe(2);
});

// No page may be built before the answer is there. A rank of 0 in it means that the player isn't
// listed.
test('the rankings wait for the answer, and tell places by medal, number or range', () => {
  const panel = openPanel<KfbzRankRewardUI>(Panel_KfbzRankRewardUI, { tabType: 570 });
  tap(panel.rewardBtn);
  expect(panel._subLayers.size).toBe(0);
  server.last('KfbzRankRewardReq').reply({ myRank: 0, myScore: 35 });
  expect([panel.selfRankLabel.text, panel.selfScoreLabel.text]).toEqual([SN.GS('rank_not_listed'), '35']);
  const places = rowsOf((panel._subLayers.get(570) as SubKfbzScoreRewardUI).rewardScroller, SubKfbzScoreReward_IR);
  // The three ways to tell a place: the first has a medal and no number, the fourth a number, and
  // the row after it a range with no medal.
  expect([0, 3, 4].map((i) => [places[i]!.rankImg.visible, places[i]!.rankLabel.text])).toEqual([
    [true, ''],
    [false, '4'],
    [false, '5-16'],
  ]);
  tap(panel.rewardBtn);
  const season = rowsOf((panel._subLayers.get(569) as SubKfbzRewardUI).rewardScroller, SubKfbzReward_IR);
  // The first two rows come from the same table row: first what the winner gets, then what the
  // loser gets.
  expect(season.slice(0, 2).map(({ titleLabel }) => titleLabel.text)).toEqual(
    [true, false].map((win) => KfbzCfg.ins().getSeasonRewardTitleById(1, win)),
  );
  expect(panel.selfGrp.visible).toBe(false);
  tap(panel.rankBtn);
  expect(panel.selfGrp.visible).toBe(true);
});
