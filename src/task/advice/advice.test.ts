/*
 * Opens the advice panel at one of its tabs and checks what the lists show and how taps change
 * them. Each test puts its config rows in place before it calls `page`, so that the page is built
 * from them. The checks go through the rendered rows and not the config classes, which covers
 * filter, order and drawing together.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tables } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { Panel_StrengthenUI } from '../../ids/panels';
import { DisplayEvent, Ev_Tap } from '../../platform/events';
import { Image, type Label, List } from '../../platform/ui/controls';
import { Tab_Rewards, Tab_Strategy, Tab_Strengthen } from './adviceTabs';
import { StrategySecondItem_IR } from './StrategySecondItem_IR';
import { StrengthenItem02_IR } from './StrengthenItem02_IR';
import { StrengthenItem_IR } from './StrengthenItem_IR';
import type { StrengthenUI } from './StrengthenUI';
import { SubStrategyItem } from './SubStrategyItem';
import { SubStrategyTreeCfg } from './SubStrategyTreeCfg';
import type { SubStrategyTreeUI } from './SubStrategyTreeUI';
import type { SubStrengthenUI } from './SubStrengthenUI';
import { changeRows } from '../../common/cnfPatch';

beforeEach(() => {
  wearSampleSkins();
  enterTestScene();
});
/**
 * The caller names the class of the page, and the cast believes it: the type argument has to fit
 * `tabType`.
 */
const page = <Page>(tabType: number): Page => openPanel<StrengthenUI>(Panel_StrengthenUI, { tabType })._subLayers.get(tabType) as Page;

test('ways that the role can go, those of these days first', () => {
  const way = { page_id: 1, name: '', icon: 'fan', star: 7, desc: '', skip_id: 19902, rec_days: [], reward: [] };
  // Way 5 hangs on function 77, the one that the mock below reports as closed, so it must not
  // appear on any day. Ways 4 and 6 weigh 1004 and 9006, which puts 4 first until a day of
  // `rec_days` takes 100000 off way 6.
  const rows = { 4: { ...way, order: 1, func_id: 0 }, 5: { ...way, order: 2, func_id: 77 }, 6: { ...way, order: 9, func_id: 78, rec_days: [3, 5] } };
  tables({ strengthen: rows });
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockImplementation((func) => func !== 77);
  const day = vi.spyOn(KaifuActivityMgr.ins(), 'getOpenServerDays').mockReturnValue(2);
  const { itemScroller } = page<SubStrengthenUI>(Tab_Strengthen);
  const shown = (): unknown => rowsOf(itemScroller, StrengthenItem_IR).map((row) => [row.data, row.recImg.visible]);
  expect(shown()).toEqual([
    [4, false],
    [6, false],
  ]);
  // The mock only changes the answer to the next question; the push after it is what makes the
  // open page ask again.
  day.mockReturnValue(5);
  server.push('KaifuTimeNty');
  expect(shown()).toEqual([
    [6, true],
    [4, false],
  ]);
  day.mockReturnValue(6);
  server.push('KaifuTimeNty');
  expect(shown()).toEqual([
    [4, false],
    [6, false],
  ]);
  // Spied on only now, so that the opening of the advice panel itself is not counted.
  const open = vi.spyOn(UILayerMgr.ins(), 'loadUILayer');
  rowsOf(itemScroller, StrengthenItem_IR)[0].goBtn.emit(Ev_Tap);
  expect(open).toHaveBeenCalledOnce();
});

test('the page of rewards shows the first four of each', () => {
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  // Six rewards, more than a row has places for.
  changeRows(SN.CNF('strengthen')!, (rows) => (rows[21].reward = [1, 2, 3, 1001, 1002, 1003].map((itemId) => [itemId, 2])));
  const [row] = rowsOf(page<SubStrengthenUI>(Tab_Rewards).itemScroller, StrengthenItem02_IR);
  // The fourth place is filled. `undefined` for the fifth means that there is no such part, where
  // `false` would mean a hidden one.
  expect([1, 4, 5].map((nth) => Reflect.get(row, `rewardItem${nth}`)?.visible)).toEqual([true, true, undefined]);
});

test('one topic is open at a time, and one entry in it', () => {
  // In these rows `tree_id` acts as the level: 1 for topics, 2 for entries, 3 for the lines of an
  // entry. Row 3, with level 4, must show up nowhere. The keys run against `sort` on purpose, so
  // that an order by id would fail.
  const node = (tree_id: number, parent_id: number, sort: number, content = '') => ({ tree_id, parent_id, sort, content });
  const strategy_tree = {
    1: node(1, 0, 2),
    2: node(1, 0, 1),
    3: node(4, 1, 1),
    11: node(2, 1, 2, 'a<br>b'),
    12: node(2, 1, 1),
    13: node(2, 1, 3),
    21: node(3, 12, 2, 'y'),
    22: node(3, 12, 1, 'x<br>x'),
    23: node(3, 12, 3, 'z'),
    24: node(3, 13, 1),
  };
  tables({ strategy_tree });
  // Comes after `tables`, so that the new rows are there when it runs.
  SubStrategyTreeCfg.ins().init();
  const tree = page<SubStrategyTreeUI>(Tab_Strategy).treeScroller.viewport!;
  const topics = tree.children.filter((child) => child instanceof SubStrategyItem);
  expect(topics.map(({ row }) => row.id)).toEqual([2, 1]);
  const below = (): boolean[] => topics.map((topic) => tree.children[tree.children.indexOf(topic) + 1] instanceof SubStrategyItem === false);
  const tapped = topics[1];
  // Opening a topic adds one child to the tree, which makes three beside the two topics. The taps
  // open, close and open again; their odd number leaves the topic open for the checks below.
  const opened = [1, 2, 3].map(() => {
    tapped.emit(Ev_Tap);
    return tree.children.length === topics.length + 1 && tapped.toggleImg.source === 'yijiliebiao_jianhao';
  });
  expect([opened, below()[1]]).toEqual([[true, false, true], true]);

  // The tapped topic is the last one, so what it opened is the last child of the tree.
  const list = tree.children.at(-1)!.children.find((child) => child instanceof List)!;
  const rows = (): StrategySecondItem_IR[] => rowsOf(list, StrategySecondItem_IR);
  const open = (at: number): boolean[] => {
    rows()[at].emit(new DisplayEvent(Ev_Tap, true));
    return rows().map(({ thirdGrp }) => thirdGrp.visible);
  };
  expect([open(0), open(0), open(0)]).toEqual([
    [true, false, false],
    [false, false, false],
    [true, false, false],
  ]);
  // The first entry is row 12, left open by the third tap. Its lines are 22, 21 and 23 by `sort`,
  // and every line but the first has an image.
  const lines = rows()[0].thirdGrp.children;
  expect(lines.map(({ children }) => (children[0] as Label).text)).toEqual(['x\nx', 'y', 'z']);
  expect(lines.map(({ children }) => children.some((child) => child instanceof Image))).toEqual([false, true, true]);
  // The elements are evaluated from left to right, so the taps build on each other. Entry 11 has
  // no lines: a tap on it closes the first entry and shows nothing instead.
  expect([rows()[1].secondLabel.text, open(1), open(0), open(2)]).toEqual([
    'a\nb',
    [false, false, false],
    [true, false, false],
    [false, false, true],
  ]);
});
