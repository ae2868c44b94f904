/*
 * Plays a wedding against a simulated server: the tests push its messages, tap the buttons of real
 * panels and compare labels, tips and requests with what is expected. Before each test the server
 * time is fixed, then the scene is entered and the sample wedding is played. A test that needs
 * another phase or role pushes a further message over that sample. The helpers below open a page,
 * answer the question on top and move the event on.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { setMoney, tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { playWedding } from '../../../sample/kuafuMarry/panels';
import { sent, server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { inSeconds } from '../../../testing/specialMaps';
import { DotMgr } from '../../app/dot/DotMgr';
import { NetTimer } from '../../app/NetTimer';
import type { Scene } from '../../boot/Scene';
import { SN } from '../../boot/SN';
import type { ItemCell } from '../../common/item/ItemCell';
import type { ConfirmUI } from '../../common/tip/ConfirmUI';
import { Badge } from '../../ids/badges';
import { Map_KuafuMarry2 } from '../../ids/maps';
import * as Panel from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { KuafuMarryCfg } from './KuafuMarryCfg';
import { KuafuMarryMgr } from './KuafuMarryMgr';
import { KuafuMarryTaskItem_IR, type KuafuMarryTaskUI } from './KuafuMarryTaskUI';
import { Tab_Hall, Tab_Queqiao } from './kuafuMarryTabs';
import type { KuafuMarryUI } from './KuafuMarryUI';
import { KuafuMarryUtil } from './KuafuMarryUtil';
import type { SubKuafuMarryHallUI } from './SubKuafuMarryHallUI';
import type { SubKuafuMarryQueqiaoUI } from './SubKuafuMarryQueqiaoUI';

let scene: Scene;
beforeEach(() => {
  NetTimer.ins().setServerTime(1e9); // the device's goes on between two looks
  scene = enterTestScene();
  playWedding();
});
/**
 * The same tabType opens the panel and picks the page from its layers. The cast is not checked, so
 * a caller must name the type that belongs to the tab.
 */
const page = <Page>(tabType: number): Page => openPanel<KuafuMarryUI>(Panel.Panel_KuafuMarryUI, { tabType })._subLayers.get(tabType) as Page;
const agree = (): void => tap(openConfirm().confirmBtn);
/**
 * Looks at the scene's layers and their direct children and takes the last one with a confirmBtn,
 * so of several questions the latest in that order is answered. Without an open question the
 * result is undefined, which the cast hides.
 */
const openConfirm = (): ConfirmUI =>
  scene.children.flatMap((layer) => [layer, ...layer.children]).findLast((one) => 'confirmBtn' in one) as ConfirmUI;
/**
 * The closing time stays 900 seconds ahead whatever `next` is, so a test can tell a countdown to
 * the next phase from one to the close.
 */
const enterPhase = (state: number, next: number): void =>
  server.push('CrossMarryActInfoNty', { state, nextStateTick: inSeconds(next), closeTime: inSeconds(900) });

test('a ranking has a row for each place, with the later of two couples that share one', () => {
  const couple = (rank: number, id: number) => ({ rank, roleIdList: [id, id + 1], name1: `甲${id}`, name2: `乙${id}`, score: 10 * id });
  server.push('CrossMarryActInfoNty', {});
  // Asked for three places, the list has none for 1 and 3, two for 2 and one beyond the end. The
  // gaps become rows with id 0, couple 20 replaces couple 10, couple 30 at place 4 is dropped, and
  // the couple with rank 0 stays at the end.
  const ranks = [couple(2, 10), couple(2, 20), couple(4, 30), couple(0, 40)];
  const rows = KuafuMarryUtil.getRankDatas({ ranks, myRank: 0, myScore: 0 }, 3);
  expect(rows.map(({ rank, id }) => [rank, id])).toEqual([
    [1, 0],
    [2, 20],
    [3, 0],
    [0, 40],
  ]);
});

test.each([
  [1, 'kuafu_marry_is_not_in_yingqin'],
  [3, 'kuafu_marry_prepare_end_tip'],
])('in phase %i nobody can make the procession grander', (state, key) => {
  enterPhase(state, 100);
  KuafuMarryUtil.onGoldUpGrpTab();
  expect(tips).toEqual([SN.GS(key)]);
});

test('the hall counts to its opening while the bridge is open, then to its close, and says so', () => {
  const hall = page<SubKuafuMarryHallUI>(Tab_Hall);
  const shown = (): string[] => [hall.timeDescLabel.text, hall.timeLabel.text];
  expect(shown()).toEqual(['距喜堂开启：', '00:08:00']); // 300 seconds, and 180 of the procession
  tap(hall.enterBtn);
  expect(tips).toEqual([SN.GS('kuafu_marry_hall_not_open')]);
  // The next phase is 60 seconds away but the label must read 15 minutes, which are the 900
  // seconds to closeTime.
  enterPhase(3, 60);
  expect(shown()).toEqual(['距喜堂关闭：', '00:15:00']);
  tap(hall.enterBtn);
  expect(server.last('EnterSceneReq').message).toMatchObject({ sceneId: Map_KuafuMarry2 });
});

test('a reward is claimed once its score is reached; another page tells of those on the first', () => {
  wearSampleSkins();
  const bridge = page<SubKuafuMarryQueqiaoUI>(Tab_Queqiao);
  const cells = [1, 2, 3, 4, 5].map((i) => (bridge as unknown as Record<string, ItemCell>)[`rewardComp${i}`]);
  const claims = (): number[] => server.sent.filter(({ name }) => name === 'ActivityGetReq').map(({ message }) => message.cfgId);
  // The indexes are those of the first, second and fourth cells. Only the second may send a claim,
  // hence the single cfgId 2.
  for (const i of [0, 1, 3]) tap(cells[i].iconImg); // taken, ready, out of reach
  expect(claims()).toEqual([2]);
  tap(bridge.nextBtn);
  expect(cells.map(({ visible }) => visible)).toEqual([true, true, false, false, false]);
  // The mark on the button is found by its look, as a visible child 24 wide.
  expect(bridge.preBtn.children.some(({ visible, width }) => visible && width === 24)).toBe(true);
});

test('tasks that are done come last', () => {
  server.push('CrossMarryUserInfoNty', { info: { tasks: [{ ck: 1, cv: 1 }] } });
  const panel = openPanel<KuafuMarryTaskUI>(Panel.Panel_KuafuMarryTaskUI);
  expect(rowsOf(panel.taskScroller, KuafuMarryTaskItem_IR).map(({ data }) => data)).toEqual([2, 3, 1]);
});

test('the badge of the rewards goes out with the event', () => {
  DotMgr.ins().initDotTree();
  // Each call lets a second pass before it looks, so that a change in the badge tree has time to
  // show.
  const lit = (): boolean => {
    Clock.ins().advance(1000);
    return DotMgr.ins().isDotActive(Badge.KuafuMarryQueqiaoDraw);
  };
  expect(lit()).toBe(true);
  server.push('CrossMarryActInfoNty', {});
  expect(lit()).toBe(false);
});

test('who enrols is asked first; a single role is told to marry', () => {
  const bridge = page<SubKuafuMarryQueqiaoUI>(Tab_Queqiao);
  tap(bridge.enrollBtn);
  agree();
  expect(server.last('CrossMarryEnrollReq')).toBeDefined();
  // An empty message leaves the role without a mate, so the next tap brings the advice to marry.
  // In phase 2 the role is still single, yet the other tip comes: the phase counts before the
  // marriage.
  server.push('MarryInfoNty', {});
  tap(bridge.enrollBtn);
  enterPhase(2, 100);
  tap(bridge.enrollBtn);
  expect(tips).toEqual(['kuafu_marry_enroll_tip', 'kuafu_marry_can_not_enroll'].map(SN.GS));
});

test('each shower of candies has its own limit, and the stage before the latest news is known', () => {
  const mgr = KuafuMarryMgr.ins();
  const tell = (state: number): void => server.push('MarrySceneInfoNty', { sceneId: Map_KuafuMarry2, state, score: 5 });
  tell(1);
  mgr.setSugerDrawCount(4);
  // News of the same stage keeps the 4 candies. Only the step from 1 to 2 sets the count back to
  // 0, and then the last stage is 1 while the current one is 2.
  tell(1);
  expect([mgr.getSugerStateLast(), mgr.getSugerDrawCount()]).toEqual([1, 4]);
  tell(2);
  expect([mgr.getSugerStateLast(), mgr.getSugerState(), mgr.getSugerDrawCount()]).toEqual([1, 2, 0]);
});

test('each submission for gold has the price of its number', () => {
  // Keyed by the submissions already made: 0 costs 10, 1 costs 20 and 2 costs 50. With one made,
  // the label must show 20.
  const prices = [10, 20, 50].map((gold, i) => [i, gold]);
  vi.spyOn(KuafuMarryCfg.ins(), 'getSubmitGoldCost').mockImplementation((made) => new Map(prices as [number, number][]).get(made));
  const bridge = page<SubKuafuMarryQueqiaoUI>(Tab_Queqiao); // one was made
  // Returns how many submissions were sent in the whole test, not by this tap alone. With 19 gold,
  // one short of the price, it stays 0; with 20 it becomes 1.
  const submit = (gold: number): number => {
    setMoney(gold);
    tap(bridge.goldGrp);
    agree();
    return sent('CommitScoreReq');
  };
  expect([bridge.goldCostLabel.text, submit(19)]).toEqual(['20', 0]);
  openConfirm().close(); // says what is missing
  expect(submit(20)).toBe(1);
});
