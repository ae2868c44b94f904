/*
 * Drives the avatar screens through the test client: state is pushed as server messages, buttons
 * are tapped by emitting events, and the requests sent, the tips and the labels are compared.
 * State has to be pushed before the step that reads it, so most tests start with own and hold and
 * enter the scene afterwards. The rules for raising and activating are also called directly,
 * without any panel.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { hold, server } from '../../../../testing/server';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { AttrType_Gold, AttrType_GoldBind, AttrType_Hp } from '../../../ids/attrTypes';
import { Cost_AutoBuyGoldBind, Cost_ItemOnly } from '../../../ids/costs';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Change, Ev_Tap } from '../../../platform/events';
import type { FlyUI } from '../fly/FlyUI';
import { FlyUtil } from '../fly/FlyUtil';
import { Tab_Huashen } from '../fly/tabs';
import type { FlyFaqiUI } from './FlyFaqiUI';
import { FlyHuashenCfg } from './FlyHuashenCfg';
import { FlyHuashenMgr } from './FlyHuashenMgr';
import type { HuashenActiveUI } from './HuashenActiveUI';
import { HuashenComposeItem_IR, type HuashenComposeUI } from './HuashenComposeUI';
import { HuashenItem_IR } from './HuashenItem_IR';
import { canActivateHuashen, canRaiseFaqi } from './lines';
import type { SubFlyHuashenUI } from './SubFlyHuashenUI';

const CRYSTAL = 12201;
const BREAKER = 12202;
const SOUL = 12204;
const SEAL = 12211;
const CHIP1 = 12221;
const CHIP2 = 12222;
const TOP = 10;
/**
 * Experience that fills level 1: with 49 the next step is an upgrade, with 50 it is a break.
 */
const FULL = 50;
/**
 * Bound gold comes first, then plain gold, which is 0 unless given.
 */
const purse = (bound: number, gold = 0): void =>
  server.push('RoleInfoNty', {
    id: 7,
    lv: 60,
    attrs: [
      { ck: AttrType_GoldBind, cv: bound },
      { ck: AttrType_Gold, cv: gold },
    ],
  });
interface One {
  lv?: number;
  exp?: number;
  stars?: Record<number, number>;
}
/** By their ids. */
const own = (huashens: Record<number, One>, dress = 0): void => {
  // Integer keys are walked in ascending order, so `{ 4: {}, 2: {} }` is sent as 2, then 4. An
  // empty entry means level 1 with no experience and no stars.
  const infos = Object.entries(huashens).map(([type, { lv = 1, exp = 0, stars = {} }]) => {
    // Object keys arrive as strings, and the message needs the numeric id of each magic weapon
    // beside its stars.
    const xianqi = Object.entries(stars).map(([ck, cv]) => ({ ck: Number(ck), cv }));
    return { type: Number(type), lv, exp, futi: true, xianqi };
  });
  // An avatar left out of the call is missing from the message, and `dress` is the id of the one
  // worn, 0 for none.
  server.push('FlyHuashenInfoNty', { infos, dress, pills: 0 });
};
function openTab(): SubFlyHuashenUI {
  const hub = openPanel<FlyUI>(Panel.Panel_FlyUI);
  hub.selTab(Tab_Huashen);
  // Takes the last sub-layer of the hub, so the tab just selected has to be the one added last.
  return [...hub._subLayers.values()].at(-1) as SubFlyHuashenUI;
}
function buyWhatIsMissing(tab: SubFlyHuashenUI): void {
  // The box is set before the event goes out, so a handler that reads it finds the new state.
  tab.autoBuyCheck.selected = true;
  tab.autoBuyCheck.emit(Ev_Change);
}

// Each test starts at role level 60 without gold, so one that needs money has to push its own
// purse.
beforeEach(() => purse(0));

test('those that are raised stand first', () => {
  own({ 4: {}, 2: {} });
  enterTestScene();
  const shown = rowsOf(openTab().huashenScroller, HuashenItem_IR).map(({ data, lvLabel }) => [data.id, lvLabel!.text]);
  expect(shown.slice(0, 4)).toEqual([
    [2, 'Lv.1'],
    [4, 'Lv.1'],
    [1, ''],
    [3, ''],
  ]);
});

describe('an avatar', () => {
  // Buying is switched on in both cases, yet only the upgrade carries the cost type that lets
  // bound gold pay. The break goes out as item only.
  test.each([
    ['is upgraded until its experience is full', { exp: FULL - 1 }, Cost_AutoBuyGoldBind],
    ['is then broken through, which gold never pays', { exp: FULL }, Cost_ItemOnly],
  ])('%s', (_what, state, costType) => {
    own({ 1: state });
    hold(CRYSTAL, 9);
    hold(BREAKER, 9);
    enterTestScene();
    const tab = openTab();
    buyWhatIsMissing(tab);
    // The visible button tells which step is due, so one body serves upgrades and breaks.
    (tab.breakBtn.visible ? tab.breakBtn : tab.upBtn).emit(Ev_Tap);
    expect(server.last('FlyHuashenUpReq').message).toMatchObject({ type: 1, costType });
  });
  // At level 10 the 99 items held can't be the reason for the refusal, and the tip names the top
  // level. Without a break item nothing is sent even with 999 of both golds, and no tip is
  // expected.
  test.each([
    ['at the top', { lv: TOP }, 99, ['已达最高等级']],
    ['without the item of a break, whatever may be bought', { exp: FULL }, 0, []],
  ])('stays as it is %s', (_when, state, held, told) => {
    own({ 1: state });
    purse(999, 999);
    hold(CRYSTAL, held);
    hold(BREAKER, held);
    enterTestScene();
    const tab = openTab();
    buyWhatIsMissing(tab);
    (tab.breakBtn.visible ? tab.breakBtn : tab.upBtn).emit(Ev_Tap);
    expect([tips, server.sent]).toEqual([told, []]);
  });
  test('rises by itself until the server refuses', () => {
    own({ 1: {} });
    hold(CRYSTAL, 99);
    const scene = enterTestScene();
    const tab = openTab();
    tab.autoUpBtn.emit(Ev_Tap);
    // Answers a request, then lets a second and a frame pass, time enough for the next automatic
    // request. The same wait after the refusal shows that no third one follows.
    const after = (answer: () => void): void => {
      answer();
      Clock.ins().advance(1000);
      scene.update(1);
    };
    after(() => server.last('FlyHuashenUpReq').reply());
    after(() => server.last('FlyHuashenUpReq').refuse());
    expect([server.sent.length, tab.autoUpBtn.visible, tab.isPauseRefreshDots()]).toEqual([2, true, false]);
  });
  test('wears its look, and takes it off again', () => {
    own({ 1: {} });
    enterTestScene();
    const tab = openTab();
    tab.dressBtn.emit(Ev_Tap);
    // The new state is pushed before the reply, so the button to take the look off can already
    // rely on `dress` being 1.
    own({ 1: {} }, 1);
    server.last('FlyHuashenDressReq').reply();
    expect([tips, tab.undressBtn.visible]).toEqual([['已幻化为焚天化身'], true]);
    tab.undressBtn.emit(Ev_Tap);
    expect(server.last('FlyHuashenDressReq').message).toMatchObject({ type: 0 });
  });
});

describe('activation', () => {
  test('needs the ascension, then one item, and happens once', () => {
    hold(SEAL, 1);
    enterTestScene();
    const tab = openTab();
    tab.activeBtn.emit(Ev_Tap);
    // The item is already held, so the ascension level alone blocks activation here. Reaching
    // level 2 is enough to turn the answer.
    expect([tips, canActivateHuashen(1)]).toEqual([['飞升等级达到2级才能激活'], false]);
    server.push('FlyFeishengInfoNty', { lv: 2 });
    expect(canActivateHuashen(1)).toBe(true);
    tab.activeBtn.emit(Ev_Tap);
    const { activeBtn } = UILayerMgr.ins().getUILayer(Panel.Panel_HuashenActiveUI) as HuashenActiveUI;
    activeBtn.emit(Ev_Tap);
    // The second tap comes before any reply and must not send a second request.
    activeBtn.emit(Ev_Tap);
    expect(server.sent.map(({ name }) => name)).toEqual(['HuashenActiveUpReq']);
    server.sent[0].reply();
    const open = [Panel.Panel_HuashenActiveUI, Panel.Panel_UnlockNewFormUI].map((id) => UILayerMgr.ins().hasUILayer(id));
    expect(open).toEqual([false, true]);
  });
  test('without the item sends nothing', () => {
    hold(SEAL, 0);
    enterTestScene();
    openPanel<HuashenActiveUI>(Panel.Panel_HuashenActiveUI, { id: 1 }).activeBtn.emit(Ev_Tap);
    expect(server.sent).toEqual([]);
  });
});

describe('magic weapons', () => {
  const open = (): FlyFaqiUI => openPanel<FlyFaqiUI>(Panel.Panel_FlyFaqiUI, { id: 1 });

  // The 99 items held rule out cost as a reason. Weapon 1 is open at level 2 and has no stars yet,
  // weapon 2 opens at level 4 and so stays closed at 3, and 5 stars are the last.
  test.each([
    ['can be raised from no star on', { lv: 2 }, 1, true],
    ['stay closed below their level', { lv: 3 }, 2, false],
    ['end at their last star', { lv: 9, stars: { 1: 5 } }, 1, false],
  ])('%s', (_what, state, faqiId, may) => {
    own({ 1: state });
    hold(SOUL, 99);
    expect(canRaiseFaqi(1, faqiId)).toBe(may);
  });
  test('of a low avatar tell the level that opens them', () => {
    own({ 1: { lv: 2 } });
    enterTestScene();
    const panel = open();
    // The list counts from 0, so index 1 is weapon 2, which asks for level 4 while the avatar has
    // 2.
    panel.faqiCompList[1].iconImg.emit(Ev_Tap);
    expect([panel.lockLabel.text, panel.upGrp.visible]).toEqual(['*化身等级达到4级解锁*', false]);
  });
  test('at their last star ask for nothing more', () => {
    own({ 1: { lv: 9, stars: { 1: 5 } } });
    enterTestScene();
    const panel = open();
    panel.upBtn.emit(Ev_Tap);
    // The tap only brings up a tip, and the label for the next gain shows the same text. The star
    // label stays at 5.
    expect([panel.nextStarLabel.text, panel.nextFcLabel.text, panel.costGrp.visible, server.sent]).toEqual(['5', tips[0], false, []]);
  });
  test('below their first star give nothing yet', () => {
    own({ 1: { stars: { 1: 0 } } });
    expect(FlyHuashenMgr.ins().getFaqiAttrs(1)).toEqual([]);
    own({ 1: { stars: { 1: 1 } } });
    expect(FlyHuashenMgr.ins().getFaqiAttrs(1)).toHaveLength(3);
  });
});

test('the ascension counts what avatars, their magic weapons and the pills give', () => {
  const hp = (): number => FlyUtil.getAllFlyAttrs().find(({ attrType }) => attrType === AttrType_Hp)?.attrVal ?? 0;
  const give = (infos: object[], pills = 0): number => {
    server.push('FlyHuashenInfoNty', { infos, dress: 0, pills });
    return hp();
  };
  const one = { type: 1, lv: 1, futi: true };
  // An attribute is a pair of type and value. Dropping the first element leaves the value alone,
  // here what the first star of weapon 1 adds.
  const [weapon] = FlyHuashenCfg.ins().getUpstarAttr(1, 1, 1).slice(1);
  // Measured first as the base for the sums below, since each later call pushes a state that
  // replaces this one. Without `futi` the avatar gives 1200 less, and two pills add twice the
  // health of one.
  const activated = give([one]);
  expect([give([]), give([{ ...one, futi: false }]), give([{ ...one, xianqi: [{ ck: 1, cv: 1 }] }]), give([one], 2)]).toEqual([
    0,
    activated - 1200,
    activated + weapon!,
    activated + 2 * FlyHuashenCfg.ins().getPillUpHp(),
  ]);
});

test('what there are enough chips for stands first', () => {
  hold(CHIP1, 9);
  hold(CHIP2, 30);
  enterTestScene();
  const rows = rowsOf(openPanel<HuashenComposeUI>(Panel.Panel_HuashenComposeUI).composeScroller, HuashenComposeItem_IR);
  // With 9 and 30 chips held only 12212 can be composed, so it moves ahead of 12211. The other two
  // keep the order of their ids.
  expect(rows.map(({ data, composeBtn, srcLabel }) => [data.id, composeBtn.visible, srcLabel.underline])).toEqual([
    [12212, true, true],
    [12211, false, true],
    [12213, false, false],
  ]);
});
