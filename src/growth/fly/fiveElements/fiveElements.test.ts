/*
 * Tests the rules of elements, links, diagrams and chains through the managers, and then through
 * the screens. State gets in as it does in play: the small helpers push server messages and fill
 * the bag, after which a test reads a check or taps a button. Screen tests call `enterTestScene`
 * first and compare the requests sent, the tips shown and the panels opened. The order of pushes
 * matters, since a later one replaces what the checks see.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, isOpen, openPanel, pass, tips } from '../../../../testing/client';
import { hold, sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { AttrType_Coin, AttrType_Gold } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import { Cost_AutoBuyGold } from '../../../ids/costs';
import * as Panel from '../../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../../platform/events';
import { Tab_FiveElements } from '../../god/shenqi/shenqiTabs';
import type { ShenqiUI } from '../../god/shenqi/ShenqiUI';
import { filled } from './DiaCell';
import type { EightDiasUI } from './EightDiasUI';
import { EightDiasMgr } from './EightDiasMgr';
import { EleResoCfg } from './EleResoCfg';
import { EleResoMgr } from './EleResoMgr';
import type { EleResoUI } from './EleResoUI';
import { FiveElesMgr } from './FiveElesMgr';
import type { FiveElesUI } from './FiveElesUI';
import * as Step from './steps';
import { WxlbUtil } from './WxlbUtil';

const METAL = 12401;
const JADE = 12406;
const PILL = 12407;
/**
 * Gold left out is pushed as 0, so a call with coin alone also takes away the gold.
 */
const purse = (coin: number, gold = 0): void =>
  server.push('RoleInfoNty', {
    id: 7,
    lv: 30,
    attrs: [
      { ck: AttrType_Coin, cv: coin },
      { ck: AttrType_Gold, cv: gold },
    ],
  });
/**
 * The place in the list gives the type, counted from 1: `powers(0, 0, 5)` is five of type 3.
 */
const powers = (...values: number[]): { ck: number; cv: number }[] => values.map((cv, i) => ({ ck: i + 1, cv }));
/**
 * Levels go to the elements by place, from id 1; exp and link level are the same for all that are
 * listed.
 */
const elements = (lvs: number[], exp = 0, HunyuanLv = 0, wuxingPower = powers()): void =>
  server.push('WxlbInfoNty', { infos: lvs.map((lv, i) => ({ id: i + 1, lv, exp, HunyuanLv })), wuxingPower });
const diagrams = (lvs: number[], breakLv: number, exp = 0): void =>
  server.push('BaguaInfoNty', { infos: lvs.map((lv, i) => ({ id: i + 1, lv, exp })), breakLv });
/**
 * After id and level come the powers already put in, by type: `[1, 0, 20, 3]` is chain 1 at level
 * 0 with 20 of type 1 and 3 of type 2.
 */
const chains = (infos: [id: number, lv: number, ...powers: number[]][]): void =>
  server.push('ResonanceInfoNty', { infos: infos.map(([id, lv, ...held]) => ({ id, lv, powerDict: powers(...held) })) });
const eight = (lv: number): number[] => Array.from({ length: 8 }, () => lv);
/**
 * The elements are a tab of a larger panel, so the hub is opened on that tab and its layer is then
 * taken from the hub.
 */
const openElements = (): FiveElesUI => {
  const hub = openPanel<ShenqiUI>(Panel.Panel_ShenqiUI, { tabType: Tab_FiveElements });
  return hub._subLayers.get(Tab_FiveElements) as FiveElesUI;
};

// Plenty of coin by default, so that a shortage of coin appears where a test empties the purse
// itself.
beforeEach(() => purse(99_999));

// The 20 exp of the finished level 0 count as two steps of 10, and the 15 exp within level 1 as
// one and a half. Link levels add up: 1000 and 4000 ten-thousandths make 50 per cent.
test('an element gives what its levels and its exp give, and the link multiplies all of it', () => {
  IntfcProxy.getCnfMgr().registerTables({
    lingbao: { 1: { item_id: METAL } },
    lingbao_upgrade: {
      0: { exp: 20, item_cost: 1, attr_1: [[2, 1]], per_attr_1: [[1, 10]] },
      1: { exp: 30, item_cost: 1, attr_1: [[1, 100]], per_attr_1: [[1, 4]] },
      2: {},
    },
    hunyuan_link: { 7: { lingbao_id: 1, lv: 0, addition: 1000 }, 8: { lingbao_id: 1, lv: 1, addition: 4000 } },
  });
  const attrs = (): string => FiveElesMgr.ins().getAttrArr(1).join(' ');
  // Read before any element is pushed: it counts as level 0 without exp, yet the 10 per cent of
  // link level 0 already applies, so 1 becomes 1.1.
  const unknown = attrs();
  elements([1], 15, 1);
  expect([unknown, attrs()]).toEqual(['1,0 2,1.1', '1,189 2,1.5']); // (2 x 10 + 100 + 1.5 x 4) x 1.5
});

// After break n the diagrams may rise to level n + 1. With break 0, the first one still at level 0
// is next; once all eight stand at 1, none can rise (-1) and the break is due. Break 1 then makes
// place 0 the next again. At level 6 neither a rise nor a break is left.
test.each([
  ['below the first level', eight(0), 0, 9, Step.Break_NotDue, 0],
  ['one is still behind', [1, 1, 0, 1, 1, 1, 1, 1], 0, 9, Step.Break_NotDue, 2],
  ['all wait for the break', eight(1), 0, 9, Step.Break_Ready, -1],
  ['the break can not be paid', eight(1), 0, 0, Step.Break_ItemShort, -1],
  ['after the break', eight(1), 1, 9, Step.Break_NotDue, 0],
  ['at the top', eight(6), 5, 9, Step.Break_NotDue, -1],
])('the diagrams rise side by side: %s', (_what, lvs, breakLv, pills, status, place) => {
  diagrams(lvs, breakLv);
  hold(JADE, 99);
  hold(PILL, pills);
  expect([EightDiasMgr.ins().checkBreak(), EightDiasMgr.ins().getCanUpIndex()]).toEqual([status, place]);
});
test('a diagram wants coin, and a link the level of every element', () => {
  diagrams(eight(0), 0);
  hold(JADE, 99);
  purse(0);
  // Nothing but the level of the fifth element differs between the two calls, so the change of
  // answer shows that levels are checked before items.
  const link = (last: number): number => {
    elements([9, 9, 9, 9, last]);
    return FiveElesMgr.ins().checkHunyuanUpgrade(1);
  };
  expect([EightDiasMgr.ins().checkDiaUpgrade(1), link(0), link(9)]).toEqual([Step.Dia_CoinShort, Step.Ele_LvShort, Step.Ele_ItemShort]);
});
// The levels are the same in both pushes; the number of breaks alone turns the fill from 1 to 0.
test('a diagram that waits for the break is full, and empty after it', () => {
  diagrams(eight(1), 0);
  const before = filled(1);
  diagrams(eight(1), 1);
  expect([before, filled(1)]).toEqual([1, 0]);
});

// The second argument of `checkPowerAddStatus` is a place in the needs of the chain. Place 1
// stands for type 3 here, so the 3 held of type 2 don't help, while the 5 in stock of type 3 make
// it ready.
test('a chain takes power until it is full; longer ones open when all shorter ones have reached the top', () => {
  const mgr = EleResoMgr.ins();
  elements([0], 0, 0, powers(0, 0, 5));
  chains([[1, 0, 20, 3]]); // it needs metal and water, 20 of each
  const statuses = (): number[] => [mgr.checkPowerAddStatus(1, 0), mgr.checkPowerAddStatus(1, 1), mgr.checkChainUp(1)];
  const filling = statuses();
  chains([[1, 0, 20, 0, 20]]);
  const full = [...statuses(), mgr.checkLenAct(3)];
  // With chains 1 and 2 at their top, length 3 opens and length 4 stays shut.
  chains([1, 2].map((id) => [id, EleResoCfg.ins().getMaxLv(id)]));
  expect(filling).toEqual([Step.Power_Filled, Step.Power_Ready, Step.Chain_PowerShort]);
  expect(full).toEqual([Step.Power_Filled, Step.Power_Filled, Step.Chain_Ready, false]);
  expect([...statuses(), mgr.checkLenAct(3), mgr.checkLenAct(4)]).toEqual([Step.Power_ChainTop, Step.Power_ChainTop, Step.Chain_Top, true, false]);
  // At level 0 the attribute is still listed, with the value 0, instead of an empty list.
  expect(
    EleResoCfg.ins()
      .getAttrArr(1, 0)
      .map(([, value]) => value),
  ).toEqual([0]);
});

// The -2 is dropped, so adding 3 gives 3 and not 1; type 2 starts from nothing and sums to 5.
test('sums replace a running value below zero, capacity rounds each attribute, and levels have signs of their own', () => {
  const sums = { 1: -2 };
  WxlbUtil.addAttrByArray2(sums, [
    [1, 3],
    [2, 4],
    [2, 1],
  ]);
  // Each attribute is worth 0.6 and is rounded down to 0 by itself; rounding the sum of 1.2 would
  // give 1.
  IntfcProxy.getCnfMgr().registerTables({ fccalcfactor: { 1: { hp: 0.6, atk: 0.6 } } });
  expect([
    sums,
    WxlbUtil.calFc([
      [1, 1],
      [2, 1],
    ]),
  ]).toEqual([{ 1: 3, 2: 5 }, 0]);
  expect([0, 7, 10, 13, 20, 35].map(WxlbUtil.lvNumToBitString)).toEqual(['', '7C', 'TC', 'T3C', '2TC', '3T5C']);
});

test('a run fills one level of an element, and a refusal ends it', () => {
  const scene = enterTestScene();
  elements([1]);
  hold(METAL, 9);
  const tab = openElements();
  tab.autoUpgradeBtn.emit(Ev_Tap);
  // The first answer leaves the level at 1, so the run sends again; the second brings level 2 and
  // ends it, which makes two requests in all.
  for (const lv of [1, 2]) {
    server.last('WxlbUpgradeReq').reply({ lv });
    pass(scene, 1);
  }
  expect([sent('WxlbUpgradeReq'), tab.cancelUpgradeBtn.visible, tab.isPauseRefreshDots()]).toEqual([2, false, false]);
  tab.autoUpgradeBtn.emit(Ev_Tap);
  // A refusal must also end the run, hide the cancel button and let the dots refresh again;
  // otherwise the tab would stay as if still running.
  server.last('WxlbUpgradeReq').refuse(9);
  pass(scene, 1);
  expect([sent('WxlbUpgradeReq'), tab.cancelUpgradeBtn.visible, tab.isPauseRefreshDots()]).toEqual([3, false, false]);
});

test('what stops a step is told in the order of its screen, and missing items are bought with gold', () => {
  enterTestScene();
  const tab = openElements();
  // Level 12 is the top. The purse is empty too, but the tip about the top comes first and the
  // coin panel stays shut.
  elements([12]);
  purse(0);
  tab.upgradeBtn.emit(Ev_Tap);
  expect([tips, isOpen(Panel.Panel_CoinNotEnough)]).toEqual([['该灵宝已达最高等级'], false]);
  elements([0]);
  tab.upgradeBtn.emit(Ev_Tap);
  expect([server.sent, isOpen(Panel.Panel_CoinNotEnough)]).toEqual([[], true]);
  // Now coin suffices and the metal is gone, so ticking the box is what lets the request go out,
  // with gold as the way to pay.
  purse(999, 2);
  hold(METAL, 0);
  tab.autoBuyCheck.selected = true;
  tab.autoBuyCheck.emit(Ev_Change);
  tab.upgradeBtn.emit(Ev_Tap);
  expect(server.last('WxlbUpgradeReq').message).toMatchObject({ id: 1, costType: Cost_AutoBuyGold });
});

test('diagrams that wait for the break are told so before missing items, and break through once for two taps', () => {
  enterTestScene();
  diagrams(eight(1), 0);
  hold(JADE, 0);
  hold(PILL, 9);
  const panel = openPanel<EightDiasUI>(Panel.Panel_EightDiasUI);
  panel.upgradeBtn.emit(Ev_Tap);
  // Two taps without an answer between them must give a single request.
  panel.breakBtn.emit(Ev_Tap);
  panel.breakBtn.emit(Ev_Tap);
  expect([tips, server.sent.map(({ name }) => name), panel.breakGrp.visible]).toEqual([['须待八卦一同突破后方可提升'], ['BaguaBreakReq'], true]);
  diagrams(eight(1), 1);
  expect([panel.breakGrp.visible, panel.upgradeGrp.visible]).toEqual([false, true]);
});

// Type 1 lacks 12 of its 20 and the stock of 50 covers that; type 3 lacks 20 but just 5 are there.
// The second tap on the first cell sends nothing, as its request is still open, yet it does not
// block the other element.
test('a chain gets what it still needs, or what is there, once of each element', () => {
  enterTestScene();
  elements([0], 0, 0, powers(50, 0, 5));
  chains([[1, 0, 8]]);
  const panel = openPanel<EleResoUI>(Panel.Panel_EleResoUI);
  for (const { addBtn } of [panel.powerCompList[0], panel.powerCompList[0], panel.powerCompList[1]]) addBtn.emit(Ev_Tap);
  expect(server.sent.map(({ message }) => message)).toMatchObject([
    { id: 1, powerType: 1, count: 12 },
    { id: 1, powerType: 3, count: 5 },
  ]);
});

test.each([
  ['an element', () => hold(METAL, 9)],
  ['a diagram', () => hold(JADE, 9)],
  ['a power that a chain takes', () => elements([0], 0, 0, powers(1))],
])('the badge of the hub calls for %s', (_what, change) => {
  // The tree is built before the first reading, so the badge is seen to turn from dark to lit
  // through the change alone.
  DotMgr.ins().initDotTree();
  const before = DotMgr.ins().isDotActive(Badge.FiveElements);
  change();
  expect([before, DotMgr.ins().isDotActive(Badge.FiveElements)]).toEqual([false, true]);
});
