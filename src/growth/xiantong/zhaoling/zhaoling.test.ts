/*
 * Plays zhaoling against a test server: state is pushed in, buttons are tapped, and the requests,
 * tips and visible controls are compared. Further tests cover the moving row, the order of prizes
 * and the badge in the town. The helpers below set up gold and call counts and read back what was
 * sent.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { hold, server } from '../../../../testing/server';
import { UILayerMgr } from '../../../app/UILayerMgr';
import type { Scene } from '../../../boot/Scene';
import { PrizeGroupUI } from '../../../common/lists/PrizeGroupUI';
import { Dot_mainTownUI_xiantongZhaolingUI_call } from '../../../dot/rules/zhaoling';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { Panel_XiantongZhaolingResultUI, Panel_XiantongZhaolingRewardUI, Panel_XiantongZhaolingUI } from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import type { Button, List } from '../../../platform/ui/controls';
import { XiantongZhaolingCfg } from './XiantongZhaolingCfg';
import type { XiantongZhaolingRewardUI } from './XiantongZhaolingRewardUI';
import type { XiantongZhaolingUI } from './XiantongZhaolingUI';

/**
 * One of these pays for an ordinary call in place of bound gold.
 */
const ORDINARY = 11501;
/**
 * The item for gold calls; nine of them do not pay for ten calls.
 */
const ADVANCED = 11502;
/**
 * Bound gold is 0 unless given, so rich(540) has to pay from the other purse.
 */
const rich = (gold: number, goldbind = 0): void =>
  server.push('RoleInfoNty', {
    id: 7,
    lv: 30,
    attrs: [
      { ck: AttrType_Gold, cv: gold },
      { ck: AttrType_GoldBind, cv: goldbind },
    ],
  });
const tell = (isFree: boolean, count = 0): void => server.push('XianTongTreasureNty', { isFree, count });
/**
 * The types of the calls sent, in order; a call sent twice would show up as two entries.
 */
const called = (): unknown[] => server.sent.filter(({ name }) => name === 'XianTongTreasureReq').map(({ message }) => message.type);
const open = (): XiantongZhaolingUI => openPanel<XiantongZhaolingUI>(Panel_XiantongZhaolingUI);
let scene: Scene;
// A new scene is entered before each test; the test of the moving row also uses it to advance
// frames.
beforeEach(() => {
  scene = enterTestScene();
});

// 50 bound gold for an ordinary call, 60 or 540 gold for advanced ones; ten ordinary calls in all
test.each<[string, () => void, (panel: XiantongZhaolingUI) => Button, sent: number[], told?: string[]]>([
  ['bound gold one short', () => rich(999, 49), ({ ordinaryCallBtn }) => ordinaryCallBtn, [], ['绑定元宝不足']],
  ['an item and no gold', () => hold(ORDINARY, 1), ({ ordinaryCallBtn }) => ordinaryCallBtn, [1]],
  ['no ordinary call left', () => (hold(ORDINARY, 1), tell(false, 10)), ({ ordinaryCallBtn }) => ordinaryCallBtn, [], ['普通招灵次数已用完']],
  ['nine items for ten calls', () => hold(ADVANCED, 9), ({ goldCallTenBtn }) => goldCallTenBtn, []],
  ['gold for ten calls', () => rich(540), ({ goldCallTenBtn }) => goldCallTenBtn, [3]],
  ['a free call', () => tell(true), ({ freeBtn }) => freeBtn, [2]],
])('a call with %s', (_what, prepare, button, sent, told = []) => {
  // The state is set before the panel opens, so its first drawing already shows it.
  prepare();
  const panel = open();
  button(panel).emit(Ev_Tap);
  button(panel).emit(Ev_Tap); // the answer is still out
  // Both taps may leave a tip, so just the first one is compared. Rows without an entry for it
  // expect no tip.
  expect([called(), tips.slice(0, 1)]).toEqual([sent, told]);
});

test('once the free call is used up the button for gold is back, whichever comes first', () => {
  tell(true);
  const panel = open();
  expect([panel.freeGrp.visible, panel.goldCallOneBtn.visible]).toEqual([true, false]);
  panel.freeBtn.emit(Ev_Tap);
  server.last('XianTongTreasureReq').reply({ type: 2, itemList: [{ itemId: 2511, count: 1 }] });
  tell(false, 3);
  // The free call has given way to the paid one, and 10 calls less the 3 just told leave 7.
  expect([panel.freeGrp.visible, panel.goldCallOneBtn.visible, panel.remainTimesLabel.text]).toEqual([false, true, '7']);
  expect(UILayerMgr.ins().hasUILayer(Panel_XiantongZhaolingResultUI)).toBe(true);
});

test('the row of xiantong runs round without a gap', () => {
  const panel = open();
  const list = panel.auxScroller.viewport as List<number>;
  // Three xiantong are on display, and five repeats make eight entries.
  expect(list.dp!.source).toEqual([1, 2, 3, 1, 2, 3, 1, 2]);
  const far = list.contentWidth - panel.auxScroller.width;
  // One step is 1.5 pixels, so this many frames are enough to pass the end once. If far were 200,
  // the row would jump back at frame 134, since 134 × 1.5 = 201, and end at 99 after the other 66.
  for (let i = 0; i < far; i++) scene.update(0.02);
  expect(list.scrollH).toBeLessThan(far);
});

test('prizes stand by their order, in groups whose numbers rise', () => {
  const row = (type: number, item_order: number): object => ({ type, item_order, item_id: 2501 });
  // Type 1 has two rows whose item_order runs against their ids, so row 7 must come before row 3.
  // Type 2 stands after type 3, and as its number does not rise it gets no group.
  IntfcProxy.getCnfMgr().registerTables({ xiantong_view_ordinary: { 3: row(1, 2), 7: row(1, 1), 8: row(3, 1), 9: row(2, 1) } });
  const cfg = XiantongZhaolingCfg.ins();
  expect([cfg.getOrdinaryXiantongTypes(), cfg.prizeGroup(1, 1).cells.map(({ id }) => id)]).toEqual([
    [1, 3],
    [7, 3],
  ]);
  const panel = openPanel<XiantongZhaolingRewardUI>(Panel_XiantongZhaolingRewardUI, { tabType: 364 });
  const groups = panel.totalScroller.viewport!.children.filter((group): group is PrizeGroupUI<unknown> => group instanceof PrizeGroupUI);
  // The second group starts at 180, exactly where the first one ends.
  expect(groups.map(({ y, groupHeight }) => [y, groupHeight])).toEqual([
    [0, 180],
    [180, 295],
  ]);
});

test.each<[string, () => void, boolean]>([
  ['a free call', () => tell(true), true],
  ['an ordinary item', () => hold(ORDINARY, 1), true],
  ['an ordinary item, and no such call left', () => (hold(ORDINARY, 1), tell(false, 10)), false],
  ['nothing', () => {}, false],
])('the badge in the town with %s', (_what, prepare, lit) => {
  prepare();
  // The rule is asked directly, with no panel open. An item alone does not light it: after ten
  // ordinary calls it stays dark.
  expect(new Dot_mainTownUI_xiantongZhaolingUI_call().checkActive()).toBe(lit);
});
