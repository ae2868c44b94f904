/*
 * Tests ranking up slot 1, from the sums in EquipMgr to the page that sends the requests. Five
 * stars fill a level, and then a break leads to the next one, which uses another item and another
 * request. Each test starts with a gold piece in the bag, and rank() wears it and sets level and
 * stars. Items come from hold() and money from purse(), and the server's answers are given by
 * hand.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { hold, server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_Atk, AttrType_Gold, AttrType_GoldBind, AttrType_Hp } from '../../ids/attrTypes';
import { Panel_ConfirmUI, Panel_EquipUI, Panel_ItemQuickBuy } from '../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../platform/events';
import type { EquipUI } from './EquipUI';
import { EquipMgr } from './EquipMgr';
import type { SubEquipShengpinUI } from './SubEquipShengpinUI';

const STAR = 3105;
const BREAK = 3106;
const worn = { id: 1, itemId: 301, quality: 7, count: 1, equipSrc: 1 };
/**
 * Sends the worn list along with the rank, since a message without it leaves the slot bare, as the
 * first test uses at its end.
 */
const rank = (lv: number, star: number): void => server.push('EquipmentInfoNty', { worn: [{ ck: 1, cv: 1 }], shengpin: [{ type: 1, lv, star }] });
/**
 * The page is a sub-layer of the equipment panel and exists once its tab is open, so it is fetched
 * through the panel.
 */
const open = (): SubEquipShengpinUI => openPanel<EquipUI>(Panel_EquipUI, { tabType: 15 })._subLayers.get(15) as SubEquipShengpinUI;
/**
 * Gold and bound gold are separate attributes, which lets a test be rich in one and poor in the
 * other.
 */
const purse = (gold: number, bound = 0): void =>
  server.push('RoleAttrChangedNty', {
    attrs: [
      { ck: AttrType_Gold, cv: gold },
      { ck: AttrType_GoldBind, cv: bound },
    ],
  });

beforeEach(() => {
  enterTestScene();
  server.push('RoleInfoNty', { lv: 60, career: 1, attrs: [] });
  server.push('EquipmentBagNty', { equipments: [worn] });
});

test('stars, levels and shares of the piece add up', () => {
  // life counts 1 and attack 10; each level has its own stars and fixed values
  const level = (lv: number): object => ({
    star_hp: [1, 2, 3, 4, 5].map((star) => star * 10 ** lv),
    fix_hp: lv,
    fix_atk: 7 * lv,
    break_atk: 1250 * lv,
  });
  IntfcProxy.getCnfMgr().registerTables({
    fccalcfactor: { 1: { hp: 1, atk: 10 } },
    equipment: { 301: { type: 1, attr_type1: AttrType_Atk, attr_val1: 99 } },
    equipment_quality: { 7: { factor: 1 } },
    equipment_shengpin: { 10000: level(0), 10001: level(1), 10002: level(2) },
  });
  const mgr = EquipMgr.ins();
  rank(1, 2);
  // The five stars of level 0 give 1 + 2 + 3 + 4 + 5 = 15, and two stars of level 1 give 10 + 20.
  // With true the next star is included, which adds 30 more.
  expect([mgr.getEquipShengpinStarHpByType(1), mgr.getEquipShengpinStarHpByType(1, true)]).toEqual([15 + 30, 15 + 60]);
  // Fixed values add up over the levels, 7 and then 7 + 14 = 21. The share is taken from the
  // reached level alone and rounded down: 1250 of 10000 of 99 attack is 12, and 2500 is 24.
  expect([mgr.getEquipShengpinUpstageVal(1, AttrType_Atk), mgr.getEquipShengpinUpstageVal(1, AttrType_Atk, true)]).toEqual([7 + 12, 21 + 24]);
  // Attack weighs 10 and life 1: the share gives 120, and stars with fixed values give 45 + 1 +
  // 70. The piece's own 99 attack is not counted.
  expect(mgr.getEquipShengpinFcByType(1)).toBe(12 * 10 + (15 + 30 + 1 + 7 * 10));
  rank(1, 5);
  // With five stars the next one is the first star of level 2, worth 100.
  expect(mgr.getEquipShengpinStarHpByType(1, true)).toBe(15 + 150 + 100);
  rank(2, 5);
  // Level 2 is the last row, so looking ahead changes nothing.
  expect(mgr.getEquipShengpinUpstageVal(1, AttrType_Hp, true)).toBe(mgr.getEquipShengpinUpstageVal(1, AttrType_Hp));
  server.push('EquipmentInfoNty', { shengpin: [{ type: 1, lv: 1, star: 5 }] });
  // With nothing worn the capacity is 0. The fixed 7 attack can still be read, while the share has
  // no piece to be taken from.
  expect([mgr.getEquipShengpinFcByType(1), mgr.getEquipShengpinUpstageVal(1, AttrType_Atk)]).toEqual([0, 7]);
});

test.each([
  ['nothing gold is worn', () => server.push('EquipmentInfoNty', {}), ['请先穿戴金装']],
  ['the piece is too weak for the break', () => rank(2, 5), ['金装等级不足，无法突破']],
  ['the highest level is reached', () => rank(3, 5), ['已达最高等级']],
])('no step when %s', (_what, given, said) => {
  // Plenty of star items, so a lack of them cannot be what stops the step.
  hold(STAR, 99);
  given();
  // Array elements are evaluated from left to right, so up() has run before the tips and requests
  // are looked at.
  expect([open().up(), tips, server.sent]).toEqual([false, said, []]);
});

test.each([
  ['before', true],
  ['after', false],
])('an automatic run goes from star to star and leaves the break to the player, whose stars are told %s the answer', (_when, pushFirst) => {
  hold(STAR, 99);
  hold(BREAK, 99);
  rank(0, 3);
  const page = open();
  // The new star and the reply may arrive in either order, and the run has to cope with both.
  const answer = (star: number): void => {
    if (pushFirst) rank(0, star);
    server.last('EquipShengpinUpstarReq').reply();
    if (!pushFirst) rank(0, star);
  };
  const wait = (): void => {
    // Twenty ticks of 0.05 make one second of page time.
    for (let i = 0; i < 20; i++) page.update(0.05);
  };
  page.autoUpBtn.emit(Ev_Tap);
  expect([page.cancelAutoBtn.visible, page.isPauseRefreshDots()]).toEqual([true, true]);
  answer(4);
  wait();
  wait();
  // The tap sent the first request and the star after it the second. The second wait adds none,
  // because that request is still open.
  expect(server.sent.length).toBe(2);
  answer(5);
  wait();
  // The fifth star makes a break the next step. The run ends there without a third request,
  // although break items are at hand.
  expect([server.sent.length, page.isPauseRefreshDots(), page.breakGrp.visible]).toEqual([2, false, true]);
});

test.each([
  ['another tab', (panel: EquipUI) => panel.gemBtn.emit(Ev_Tap)],
  ['a refusal', () => server.last('EquipShengpinUpstarReq').refuse()],
])('%s ends an automatic run', (_what, end) => {
  hold(STAR, 99);
  rank(0, 0);
  const page = open();
  page.autoUpBtn.emit(Ev_Tap);
  end(page.parent as EquipUI);
  // The end shows in two ways: dots are refreshed again, and the button that starts a run is back.
  expect([page.isPauseRefreshDots(), page.autoUpBtn.visible]).toEqual([false, true]);
});

test('missing items are bought for a break only, and with gold only', () => {
  rank(0, 5);
  hold(BREAK, 2);
  const page = open();
  // Closes the panel after looking, so the next check cannot see one left over from an earlier
  // step.
  const opened = (panel: number): boolean => {
    const there = UILayerMgr.ins().hasUILayer(panel);
    UILayerMgr.ins().releaseUILayerById(panel);
    return there;
  };
  expect([page.up(), opened(Panel_ItemQuickBuy)]).toEqual([false, true]);
  page.autoBuyCheck2.selected = true;
  page.autoBuyCheck2.emit(Ev_Change);
  // One gold short. The 9999 bound gold does not help, so a confirm panel opens and nothing is
  // sent.
  purse(59, 9999);
  expect([page.up(), opened(Panel_ConfirmUI)]).toEqual([false, true]);
  // With 60 gold the missing break items are covered, and the request goes out with cost type 3.
  purse(60);
  expect([page.up(), server.last('EquipShengpinBreakReq').message]).toMatchObject([true, { costType: 3, type: 1 }]);
  server.last('EquipShengpinBreakReq').refuse();
  rank(0, 0);
  // Back at no stars, the next step needs star items. The box is still ticked and the gold still
  // there, yet the quick-buy panel opens instead.
  expect([page.up(), opened(Panel_ItemQuickBuy)]).toEqual([false, true]);
});
