/*
 * Checks the cultivation pages, badges and sums by pushing server messages into the client, then
 * reading labels, tips and the number of requests sent. Short helpers build the messages, so a
 * test names only the values it is about. Most tests stay on the client side of the exchange; the
 * last one runs the sample server's own handlers and reads the result back from XiuchanMgr.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playInSandbox } from '../../../../testing/sandboxRole';
import { hold, sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import * as common from '../../../../sample/common/server';
import * as role from '../../../../sample/role/server/role';
import * as sandbox from '../../../../sample/xiuchan/server/xiuchan';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { AttrType_Atk, AttrType_Defense, AttrType_Hp } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import type { Messages } from '../../../ids/messages';
import * as Panel from '../../../ids/panels';
import { Ev_ItemTap } from '../../../platform/events';
import { lowerGradeName } from './grades';
import * as Xc from './lists';
import type { SubXcFoqiUI } from './SubXcFoqiUI';
import type { SubXcLingnengUI } from './SubXcLingnengUI';
import type { SubXcXiuchanUI } from './SubXcXiuchanUI';
import * as Tabs from './tabs';
import type { XcTizhiUI } from './XcTizhiUI';
import type { XcUpSucceedRateUI } from './XcUpSucceedRateUI';
import { XiuchanLingnengItem_IR } from './XiuchanLingnengItem_IR';
import { XiuchanMgr } from './XiuchanMgr';
import type { XiuchanUI } from './XiuchanUI';

const RATE_ITEM = 14101;
const BODY_ITEM = 14111;
/**
 * The default chance of 50 keeps tests that do not care about it away from the case of certain
 * success.
 */
const track = (stage: number, lv: number, rate = 50): void => server.push('XiuchanXiuxingNty', { stage, lv, rate });
const huasheng = (stage: number, lv: number): void => server.push('XiuchanHuashengNty', { stage, lv });
/**
 * Ids follow the position, counted from 1: bodies(1, 8) puts physique 1 at level 1 and physique 2
 * at level 8.
 */
const bodies = (...levels: number[]): void => server.push('XiuchanTizhiNty', { infos: levels.map((cv, i) => ({ ck: i + 1, cv })) });
type Foqi = Partial<Messages['Xiuchan30617Nty']>;
const foqi = (fields: Foqi): void => server.push('Xiuchan30617Nty', fields);
/** All energies alike. */
const energies = (count: number, lv = 1, fugui = 0): void =>
  server.push('XiuchanLingnengNty', { infos: [1, 2, 3, 4].map((id) => ({ id, lv, count, fugui })), fuguiTotal: 8 });

const hub = (tabType: number): XiuchanUI => openPanel<XiuchanUI>(Panel.Panel_XiuchanUI, { tabType });
/**
 * The page is taken from the hub's map of layers under its tab number. The cast is unchecked, so
 * the caller must name the type that belongs to that tab.
 */
const openTab = <Page>(tabType: number): Page => hub(tabType)._subLayers.get(tabType) as Page;

beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
  server.push('RoleInfoNty', { id: 7, lv: 31 });
});

// The second row gives the mixed name: both tracks share stage 2, whose name comes from the first
// track, while the level name comes from huasheng at 1.
test.each([
  ['huasheng is a stage behind', [3, 1], [2, 5], '化形·五重'],
  ['huasheng is a level behind', [2, 3], [2, 1], '明心·一重'],
  ['both are equal', [2, 3], [2, 3], '明心·三重'],
])('the player stands where the lower track stands: %s', (_when, [stage = 0, lv = 0], [otherStage = 0, otherLv = 0], name) => {
  track(stage, lv);
  huasheng(otherStage, otherLv);
  expect(lowerGradeName()).toBe(name);
});

test('a track at its end shows no cost and takes no items, and the other one still does', () => {
  // Stage 4, level 5 is the end of a track in the sample data, so the two tracks stand on either
  // side of the limit.
  track(4, 5);
  huasheng(4, 4);
  const tab = openTab<SubXcXiuchanUI>(Tabs.Tab_Xiuchan);
  expect([tab.needDHLabel1, tab.xXCostLabel, tab.maxXXLabel].map(({ visible }) => visible)).toEqual([false, false, true]);
  expect([tab.needDHLabel2, tab.hSCostLabel, tab.maxHSLabel].map(({ visible }) => visible)).toEqual([true, true, false]);
  const { useBtn, upBtn } = openPanel<XcUpSucceedRateUI>(Panel.Panel_XcUpSucceedRateUI, { type: Xc.Track_Xiuxing });
  expect([useBtn.visible, upBtn.visible]).toEqual([false, false]);
});

test.each([
  ['daoheng once in each period', Tabs.Tab_Xiuchan, 30],
  ['foqi every five seconds', Tabs.Tab_Foqi, 5],
])('the tab asks for %s, as long as the player sees it', (_what, tabType, period) => {
  const panel = hub(tabType);
  expect(sent('XiuchanInfoReq')).toBe(1);
  // The first request went out on opening. One short of the period must add none, and the last
  // unit must add exactly one.
  panel.update(period - 1);
  expect(sent('XiuchanInfoReq')).toBe(1);
  panel.update(1);
  expect(sent('XiuchanInfoReq')).toBe(2);
  // With another tab selected, a further full period passes and the count must stay at 2.
  panel.selTab(Tabs.Tab_Lingneng);
  panel.update(period);
  expect(sent('XiuchanInfoReq')).toBe(2);
});

test.each([
  ['there is none', 0, 60, '丹药不足'],
  ['the raise is sure to succeed', 3, 150, '成功率已满'],
])('no item for a better chance is used when %s', (_when, count, rate, tip) => {
  hold(RATE_ITEM, count);
  track(1, 1, rate);
  const panel = openPanel<XcUpSucceedRateUI>(Panel.Panel_XcUpSucceedRateUI, { type: Xc.Track_Xiuxing });
  // The label is capped: a rate of 150 reads 100%, and 60 stays 60%.
  expect(panel.rateLabel.text).toBe(`${Math.min(rate, 100)}%`);
  tap(panel.useBtn);
  // Both refusals are made in the client, so there is one tip and no request at all.
  expect([tips, sent('UpSucceedRateReq')]).toEqual([[tip], 0]);
});

test('a raise is tried once at a time, and never without the daoheng; one that fails is told as such', () => {
  track(1, 1);
  const { upBtn } = openPanel<XcUpSucceedRateUI>(Panel.Panel_XcUpSucceedRateUI, { type: Xc.Track_Xiuxing });
  // No daoheng has been pushed yet, so this tap yields the first of the two tips and sends
  // nothing.
  tap(upBtn);
  expect(sent('XiuchanUpgradeReq')).toBe(0);
  server.push('XiuchanDaohengNty', { daoheng: 5000 });
  tap(upBtn);
  // The request of the tap before is still unanswered, so this one must not send a second.
  tap(upBtn);
  expect(sent('XiuchanUpgradeReq')).toBe(1);
  server.last('XiuchanUpgradeReq').reply({ failed: true });
  expect(tips).toEqual(['道行不足', '突破失败，请再接再厉']);
});

test('a physique is activated once, raised with its item, and not beyond its end', () => {
  hold(BODY_ITEM, 5);
  const panel = openPanel<XcTizhiUI>(Panel.Panel_XcTizhiUI);
  // The second tap again meets an unanswered request, which is why the count stays at 1.
  tap(panel.activeBtn);
  tap(panel.activeBtn);
  expect(sent('XiuchanUpgradeReq')).toBe(1);
  expect(server.last('XiuchanUpgradeReq').message).toMatchObject({ type: Xc.Upgrade_TizhiActive, id: 1 });
  bodies(1, 8);
  tap(panel.upgradeBtn);
  expect(server.last('XiuchanUpgradeReq').message).toMatchObject({ type: Xc.Upgrade_Tizhi, id: 1 });
  // Index 1 is the second row, physique 2, which stands at level 8 and cannot go further. The tap
  // on the upgrade button then gives a tip, and the requests stay at 2: one activation and one
  // raise.
  panel.tizhiScroller.viewport!.emit(Ev_ItemTap, 1);
  expect([panel.maxLabel.visible, panel.nextAttrScroller.visible]).toEqual([true, false]);
  tap(panel.upgradeBtn);
  expect([tips, sent('XiuchanUpgradeReq')]).toEqual([['已达最高等级'], 2]);
});

test('the array names the first energy that is short; lines are left to the server', () => {
  foqi({ xianzhenLv: 1, lines: [{ line: 1, star: 1, lv: 0 }] });
  // 25 of each energy is less than the 30 that the badge test below finds just enough for the
  // array at level 1. All four are equally low, yet a single tip is expected.
  energies(25);
  const tab = openTab<SubXcFoqiUI>(Tabs.Tab_Foqi);
  tap(tab.upgradeBtn);
  expect([tips, sent('XiuchanUpgradeReq')]).toEqual([['金灵不足'], 0]);
  tap(tab.partTypeList[0]);
  expect([tab.newGrp.visible, tab.oldGrp.visible, tab.partTypeList[0].selImg.visible]).toEqual([true, false, true]);
  // The push gave no count of points, and the request still goes out: the client does not hold
  // back a line for its price.
  tap(tab.upBtn);
  expect(server.last('XiuchanUpgradeReq').message).toMatchObject({ type: Xc.Upgrade_Foqi, id: 1 });
});

// Rows stand on both sides of a limit: star 3 at level 5 is lit because a star is left, star 4 at
// level 5 is dark; 30 of each energy pay for the array, 29 do not.
test.each<[string, Foqi, number, boolean]>([
  ['nothing was told yet', {}, 0, false],
  ['a line is full but for its last star', { count: 1000, lines: [{ line: 2, star: 3, lv: 5 }] }, 0, true],
  ['a line is below the end of its last star', { count: 1000, lines: [{ line: 2, star: 4, lv: 4 }] }, 0, true],
  ['a line is at its end', { count: 1000, lines: [{ line: 2, star: 4, lv: 5 }] }, 0, false],
  ['the array can be paid', { xianzhenLv: 1 }, 30, true],
  ['the array lacks an energy', { xianzhenLv: 1 }, 29, false],
  ['the array is at its end', { xianzhenLv: 10 }, 9999, false],
])('the badge of foqi when %s', (_when, state, count, lit) => {
  foqi(state);
  energies(count, 10);
  DotMgr.ins().initDotTree();
  expect(DotMgr.ins().isDotActive(Badge.FoqiDraw)).toBe(lit);
});

test('all lines of foqi count together', () => {
  foqi({
    lines: [
      { line: 1, star: 1, lv: 2 },
      { line: 2, star: 1, lv: 1 },
    ],
  });
  // Object.fromEntries keeps the last of two equal keys, so 420 for Hp also proves that the lines
  // were merged into one entry beforehand. The order of the attributes does not matter here.
  expect(Object.fromEntries(XiuchanMgr.ins().getXianqiFiveLineAttrs())).toEqual({
    [AttrType_Hp]: 120 + 300,
    [AttrType_Atk]: 60,
    [AttrType_Defense]: 3,
  });
});

// The 8 points are shared by four energies: 1 at each uses 4 and leaves 4, while 2 at each uses
// all 8.
test.each([
  [1, true],
  [2, false],
])('with %i of eight points at each of four energies, there are points to give: %s', (fugui, lit) => {
  energies(0, 1, fugui);
  DotMgr.ins().initDotTree();
  expect(DotMgr.ins().isDotActive(Badge.LingnengAdd)).toBe(lit);
});

test('the badges of tracks and physiques follow what the server tells', () => {
  DotMgr.ins().initDotTree();
  const lit = (): boolean[] => [DotUtil.isXiuchanDotActive(1, 1), DotUtil.isXiuchanDotActive(4, 3, 1), DotUtil.isXiuchanDotActive(4, 4, 1)];
  // The tree is built before the pushes, so DotMgr has to update before the badges are read. The
  // comma expression keeps that order.
  const next = (): boolean[] => (DotMgr.ins().update(1), lit());
  expect(lit()).toEqual([false, false, false]);
  track(1, 1);
  server.push('XiuchanDaohengNty', { daoheng: 100 });
  hold(BODY_ITEM, 1);
  expect(next()).toEqual([true, true, false]);
  track(4, 5);
  // Activating the physique swaps its two badges, with the same item still in the bag: the second
  // goes dark and the third lights up. The track's badge goes dark because it is at its end.
  bodies(1);
  expect(next()).toEqual([false, false, true]);
});

// 39 and 40 lie on either side of the price at level 1. In the first row even 999 does not help,
// since level 10 is the last.
test.each([
  ['at its end', 10, 999, '已达最高等级', 0],
  ['without enough of it', 1, 39, '道具不足', 0],
  ['with just enough of it', 1, 40, undefined, 1],
])('an energy is raised with itself: %s', (_when, lv, count, tip, requests) => {
  energies(count, lv);
  const [row] = rowsOf(openTab<SubXcLingnengUI>(Tabs.Tab_Lingneng).lingnengScroller, XiuchanLingnengItem_IR);
  tap(row!.upgradeBtn);
  expect([tips[0], sent('XiuchanLingnengReq')]).toEqual([tip, requests]);
});

test('points are taken back only where there are some, and given only where there is room', () => {
  energies(0, 1, 0);
  const [row] = rowsOf(openTab<SubXcLingnengUI>(Tabs.Tab_Lingneng).lingnengScroller, XiuchanLingnengItem_IR);
  tap(row!.delBtn);
  expect(sent('XiuchanLingnengReq')).toBe(0);
  tap(row!.addBtn);
  // Four energies with 3 points each make 12, more than the total of 8, so the next tap finds no
  // room. The single request counted is from the tap before this push.
  energies(0, 1, 3);
  tap(row!.addBtn);
  expect(sent('XiuchanLingnengReq')).toBe(1);
});

test('a seal gives what its levels gave and the share of its unfinished steps; without a talisman nothing', () => {
  const seal = (equipId: number, zhouyinLv: number, zhouyinExp: number): unknown => {
    server.push('XiuchanFuzhouInfoNty', { infos: [{ type: 1, equipId, zhouyinLv, zhouyinExp }] });
    return XiuchanMgr.ins().getFuzhouZhouyinAttrListByType(1);
  };
  // Level and progress are the same as below, but equipId 0 must give an empty list and not
  // attributes of zero.
  expect(seal(0, 1, 25)).toEqual([]);
  // Hp comes to 200 + 200 + 50 = 450 and defence to 12.5, so a broken share is kept and not
  // rounded.
  expect(seal(5, 1, 25)).toEqual([
    [AttrType_Hp, 200 + 10 * 20 + 2.5 * 20],
    [AttrType_Atk, 20],
    [AttrType_Defense, 10 * 1 + 2.5 * 1],
  ]);
});

test('in the sample game a role cultivates, and is stronger for it', () => {
  const player = playInSandbox([common, role, sandbox]);
  // The handler is called directly, without a panel, so the checks below cover the handler and
  // what reaches XiuchanMgr from it.
  const send = (id: number, type: number): void => void sandbox.handlers.XiuchanUpgradeReq!({ id, type }, player);
  // Read once the sandbox is running and before the raises, so that the later comparison measures
  // only what they spend.
  const before = XiuchanMgr.ins().getFoqiRemnantCount();
  send(1, Xc.Upgrade_Foqi);
  send(1, Xc.Upgrade_TizhiActive);
  expect([XiuchanMgr.ins().getFoqiLvByLine(1, 1), XiuchanMgr.ins().getActiveTiZhiInfo().get(1)]).toEqual([1, 1]);
  expect(XiuchanMgr.ins().getFoqiRemnantCount()).toBeLessThan(before);
  const types = sandbox.roleAttrs(player).map(([attrType]) => attrType);
  // Only the presence of the types is checked, so the sample's numbers can change without breaking
  // this.
  expect(types).toEqual(expect.arrayContaining([AttrType_Hp, AttrType_Atk]));
});
