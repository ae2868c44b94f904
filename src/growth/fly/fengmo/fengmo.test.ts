/*
 * Plays fengmo through its panels and managers against a scripted server. Each test starts from
 * the scene and sample data set up in `beforeEach`, pushes the state it needs, taps buttons, and
 * then looks at the requests sent, the tips shown or what is visible. The request count runs on
 * through a test, so later expectations include earlier sends. Order matters: a push or an answer
 * has to come before the tap or update that depends on it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, lit, openPanel, tips } from '../../../../testing/client';
import { playFengmo } from '../../../../sample/fengmo/panels';
import { tap } from '../../../../testing/overlays';
import { hold, sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { Cost_AutoBuyGoldBind, Cost_ItemOnly } from '../../../ids/costs';
import { DotEvent_RoleTransfer } from '../../../ids/dotEvents';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Tap } from '../../../platform/events';
import type { Button } from '../../../platform/ui/controls';
import { RoleMgr } from '../../../role/RoleMgr';
import { FmSystemCfg } from './FmSystemCfg';
import { FmSystemMgr } from './FmSystemMgr';
import type { FmSystemLyUI } from './FmSystemLyUI';
import type { FmSystemUI } from './FmSystemUI';
import { openFengmo } from './openFengmo';
import type { SubFmSystemhyUI } from './SubFmSystemhyUI';
import type { SubFmSystemlqUI } from './SubFmSystemlqUI';
import type { SubFmSystemResolveUI } from './SubFmSystemResolveUI';
import type { SubFmSystemzlUI } from './SubFmSystemzlUI';
import { Tab_Hunyu, Tab_Lingqiao, Tab_Resolve, Tab_Zhuling } from './tabs';

const CHANGE_ITEM = 12608;
const mgr = (): FmSystemMgr => FmSystemMgr.ins();
/**
 * Numbers the values from 1 by position: `[6, 5]` becomes `{ck: 1, cv: 6}, {ck: 2, cv: 5}`. The
 * order of arguments to `lingqiao` is therefore the qishu id.
 */
const pairs = (values: readonly number[]): { ck: number; cv: number }[] => values.map((cv, i) => ({ ck: i + 1, cv }));
const zhuling = (lv: number, exp: number): void => server.push('FmSystemNty', { info: { zhulingInfo: { lv, exp } } });
const lingqiao = (...points: number[]): void => server.push('FmSystemNty', { info: { lingqiaoInfo: pairs(points) } });
/**
 * The sub-layer is looked up under the same tab number the panel was opened with. The cast is
 * unchecked, so the type argument must fit the tab.
 */
const openTab = <Page extends AnyPanel>(tabType: number): Page =>
  openPanel<FmSystemUI>(Panel.Panel_FmSystemUI, { tabType })._subLayers.get(tabType) as Page;

beforeEach(() => {
  enterTestScene();
  playFengmo();
});

test('a slot is offered its own type and those that nobody wears, the strongest first; equal qualities begin with the weakest', () => {
  const item = (id: number, itemId: number, quality: number, hp = 0): object => ({ id, itemId, quality, advAttrs: [{ ck: 1, cv: hp }] });
  // types: 12621 is 1, 12622 and 12627 are 2, 12623 is 3
  server.push('FengmoBagNty', {
    items: [item(1, 12622, 2), item(2, 12627, 2, 500), item(3, 12621, 2, 9000), item(4, 12623, 3), item(5, 12622, 2, 90)],
  });
  // Slot 2 now wears hunyu 1, which has type 2. That takes id 1 out of the lists below and type 2
  // out of what other slots are offered.
  server.push('FmSystemNty', { info: { hunyuSlots: [{ index: 2, hunyuId: 1 }] } });
  // Values of 9000, 500, 90 and 0 give this order. Id 4 comes last in spite of its higher quality,
  // so strength here is not quality.
  expect(mgr().getBagIdsByPart(2)).toEqual([3, 2, 5, 4]);
  expect(mgr().getBagIdsByPart(1)).toEqual([3, 4]);
  expect(mgr().getBagOtherIdsByPart(1)).toEqual([3, 4]);
  // The same three hunyu of quality 2 in rising order: 90, 500, 9000.
  expect(mgr().getBagIdsByQuality(2)).toEqual([5, 2, 3]);
});

test('each step of zhuling gives what its level says; the preview adds one step, but none at the top', () => {
  // Reads the value of the first attribute only; `true` asks for the preview.
  const hp = (next = false): number => mgr().getZhulingAttrs(next)[0][1];
  zhuling(1, 0);
  expect([hp(), hp(true)]).toEqual([0, 20]);
  zhuling(2, 30); // six steps of 20 in the first level, three of 40 in the second
  // The 30 exp make three steps, so a step of the second level takes 10. That is 6 × 20 + 3 × 40 =
  // 240, and one more step of 40 gives 280.
  expect([hp(), hp(true)]).toEqual([240, 280]);
  zhuling(10, 0);
  expect(hp(true)).toBe(hp());
  // A step that takes no exp must count as nothing, even at level 10, so that no NaN or infinite
  // value reaches the attributes. It stands last because the spy stays in force for the rest of
  // the test.
  vi.spyOn(FmSystemCfg.ins(), 'getZhulingStepExp').mockReturnValue(0);
  expect(hp()).toBe(0);
});

test.each([
  [1, '20%的几率封住敌人的技能，伤害提高10%。', '封天剑'],
  [104, '20%的几率封住敌人的技能，伤害提高10%。', '封天印'],
])('profession %i sees its own form of a juexue', (profession, desc, name) => {
  RoleMgr.ins().setProfession(profession);
  expect([FmSystemCfg.ins().getJuexueDesc(1, 1), FmSystemCfg.ins().getJuexueName(1)]).toEqual([desc, name]);
  // An id without a juexue gives an empty name instead of failing.
  expect(FmSystemCfg.ins().getJuexueName(99)).toBe('');
});

test('a run of zhuling goes on after each answer, and ends with a refusal or with its tab', () => {
  const page = openTab<SubFmSystemzlUI>(Tab_Zhuling);
  tap(page.autoUpBtn);
  server.last('FmsystemZlUpReq').reply();
  // The answer, a second on the clock and an update called by hand together bring the second
  // request.
  Clock.ins().advance(1000);
  page.update(1);
  expect(sent('FmsystemZlUpReq')).toBe(2);
  expect(page.cancelBtn.visible).toBe(true);
  server.last('FmsystemZlUpReq').refuse();
  page.update(1);
  expect([sent('FmsystemZlUpReq'), page.cancelBtn.visible]).toEqual([2, false]);
  tap(page.autoUpBtn);
  server.last('FmsystemZlUpReq').reply();
  // The page is kept and updated after its tab is left, to show that the run has really ended. The
  // count of 3 is the two earlier requests plus the one from the last tap.
  (page.parent as FmSystemUI).selTab(Tab_Lingqiao);
  page.update(1);
  expect(sent('FmsystemZlUpReq')).toBe(3);
});

// Level 10 is the top, yet its exp can still fill: 50 leaves room and 150 does not. The first
// column only completes the title.
test.each([
  ['still pays the price on the screen while its exp is not full', 50, 1],
  ['pays no more once it is full', 150, 0],
])('at the last level of zhuling a tap %s', (_when, exp, requests) => {
  zhuling(10, exp);
  const page = openTab<SubFmSystemzlUI>(Tab_Zhuling);
  tap(page.upBtn);
  expect([sent('FmsystemZlUpReq'), page.costGrp.visible]).toEqual([requests, requests > 0]);
});

test('missing items are bought only when the player has ticked the box, and with bound gold first', () => {
  // No items but plenty of both currencies, so the cost type at the end shows a preference and not
  // a lack of gold.
  hold(12601, 0);
  RoleMgr.ins().setAttrs(
    pairs([0]).concat([
      { ck: AttrType_Gold, cv: 1000 },
      { ck: AttrType_GoldBind, cv: 1000 },
    ]),
  );
  const page = openTab<SubFmSystemzlUI>(Tab_Zhuling);
  tap(page.upBtn);
  expect([sent('FmsystemZlUpReq'), UILayerMgr.ins().hasUILayer(Panel.Panel_ItemQuickBuy)]).toEqual([0, true]);
  // The offer opened by the first tap is put away before the box is ticked and the button tapped
  // again.
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_ItemQuickBuy);
  tap(page.autoBuyCheck as unknown as Button);
  tap(page.upBtn);
  expect(server.last('FmsystemZlUpReq').message.costType).toBe(Cost_AutoBuyGoldBind);
});

/** Lit places, links, and whether the last place of the page is a book. */
const shownPoints = ({ ...page }: SubFmSystemlqUI): [number, number] => {
  // The numbered parts are reached by built names, which the page's type does not allow, hence the
  // cast.
  const parts = page as unknown as Record<string, { visible: boolean; starImg: { filters: unknown[] } }>;
  // A star with no filters counts as lit.
  const lit = [1, 2, 3, 4, 5, 6, 7].filter((n) => !parts[`pointComp${n}`].starImg.filters.length).length;
  return [lit, [1, 2, 3, 4, 5, 6].filter((n) => parts[`linkImg${n}`].visible).length];
};
// A page has seven places. Seven points fill the first page, so the next one shows empty; 10
// points light 10 - 7 = 3 there; 14 fill the last page, which stays in view. Links join
// neighbours, so there is one fewer than lit places. The other qishu stand at 14 so that no gate
// interferes.
test.each([
  [0, [0, 0]],
  [7, [0, 0]],
  [10, [3, 2]],
  [14, [7, 6]],
])('a qishu with %i points shows its page of points and links', (points, expected) => {
  lingqiao(points, 14, 14, 14);
  expect(shownPoints(openTab<SubFmSystemlqUI>(Tab_Lingqiao))).toEqual(expected);
});

test('a qishu waits at the gate until the others have come near', () => {
  // In `pointsToWaitFor` a gate at 7 makes a qishu with 6 points wait while another has fewer than
  // 6, here the fourth with 5.
  lingqiao(6, 6, 6, 5);
  const page = openTab<SubFmSystemlqUI>(Tab_Lingqiao);
  expect([page.limitTipLabel.text, page.costGrp.visible]).toEqual(['各枢灵窍均点亮6个后方可继续', false]);
  tap(page.upBtn);
  expect([tips, sent('FmsystemLqUpReq')]).toEqual([['需先将各枢灵窍均点亮至6个'], 0]);
  // The fourth qishu reaches 6, so the same button now sends its request.
  lingqiao(6, 6, 6, 6);
  tap(page.upBtn);
  expect(server.last('FmsystemLqUpReq').message).toEqual({ qishuId: 1, costType: Cost_ItemOnly });
});

test('an empty slot is not raised; a worn piece is told of by the second tap', () => {
  const page = openTab<SubFmSystemhyUI>(Tab_Hunyu);
  // The list counts from 0 and slots from 1: this is slot 3, and `slotCompList[1]` below is the
  // `index: 2` of the request.
  page.slotCompList[2].emit(Ev_Tap);
  tap(page.upBtn);
  expect([tips, sent('FmsystemHyUpReq')]).toEqual([['请先佩戴魂玉'], 0]);
  // This tap only moves the choice to the slot. The tip opens with the next tap on it, even though
  // the raise button was tapped in between.
  page.slotCompList[1].emit(Ev_Tap);
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_FmSystemHunyuTipUI)).toBe(false);
  tap(page.upBtn);
  expect(server.last('FmsystemHyUpReq').message).toEqual({ index: 2, costType: Cost_ItemOnly });
  page.slotCompList[1].emit(Ev_Tap);
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_FmSystemHunyuTipUI)).toBe(true);
});

test('the way in leads through the change of profession, which is paid once', () => {
  RoleMgr.ins().setProfession(1);
  // Profession 1 has no fengmo form to change to, so `openFengmo` ends in its last branch and only
  // gives a tip.
  openFengmo();
  expect(tips).toEqual(['完成转职后方可封魔']);
  RoleMgr.ins().setProfession(103);
  openFengmo();
  hold(CHANGE_ITEM, 0);
  const { changeBtn } = UILayerMgr.ins().getUILayer(Panel.Panel_FmChangeJobUI) as unknown as { changeBtn: Button };
  tap(changeBtn);
  expect(sent('FmsystemChangeJobReq')).toBe(0);
  hold(CHANGE_ITEM, 99);
  tap(changeBtn);
  // The second tap falls before the answer and must not send or pay again.
  tap(changeBtn);
  expect([sent('FmsystemChangeJobReq'), server.last('FmsystemChangeJobReq').message]).toEqual([1, { career: 103 }]);
  server.last('FmsystemChangeJobReq').reply({ newCareer: 203 });
  expect([RoleMgr.ins().getProfession(), UILayerMgr.ins().hasUILayer(Panel.Panel_FmChangeJobUI)]).toEqual([203, false]);
  openFengmo();
  expect(UILayerMgr.ins().hasUILayer(Panel.Panel_FmSystemUI)).toBe(true);
});

test('a hunyu that is locked after it was chosen is not taken apart', () => {
  const page = openPanel<FmSystemLyUI>(Panel.Panel_FmSystemLyUI, { tabType: Tab_Resolve })._subLayers.get(Tab_Resolve) as SubFmSystemResolveUI;
  tap(page.selAllBtn);
  // The lock arrives after the choice was made, so the locked ids have to be dropped when the
  // request is built.
  server.push('FmSystemNty', { info: { lockIds: [1, 3] } });
  tap(page.resolveBtn);
  expect(server.last('FmsystemHunyuResolveReq').message).toEqual({ ids: [4] });
});

const RESOLVE = 1426;
const BUILD = 1424;
const LINGQIAO = 1416;
test('badges wait for the change of profession, locked and precious hunyu are not for resolving, and a gate puts a qishu out', () => {
  DotMgr.ins().initDotTree();
  expect([RESOLVE, BUILD, LINGQIAO].map(lit)).toEqual([true, true, true]);
  const precious = { id: 1, itemId: 12628, quality: 5, advAttrs: [] };
  server.push('FengmoBagNty', { items: [precious, { id: 2, itemId: 12621, quality: 1, advAttrs: [] }] });
  // Quality 5 is outside the plain qualities 1 to 4 and hunyu 2 is locked, so nothing is left to
  // resolve. Qishu 1 has 6 points and the others are far past them, so its gate is open.
  server.push('FmSystemNty', { info: { lockIds: [2], lingqiaoInfo: pairs([6, 14, 14, 14]) } });
  expect([RESOLVE, LINGQIAO].map(lit)).toEqual([false, true]);
  // This push names no locks, and hunyu 2 is expected to be resolvable again. Qishu 1 now waits
  // for the fourth, which has 5 points.
  lingqiao(6, 13, 13, 5);
  hold(12602, 0);
  expect([RESOLVE, LINGQIAO].map(lit)).toEqual([true, false]);
  server.push('RoleInfoNty', { name: '云中君', career: 101, lv: 40, attrs: [] });
  // The badges are read again only after this event has followed the new career.
  DotMgr.ins().triggerDotEvent(DotEvent_RoleTransfer);
  expect([RESOLVE, BUILD].map(lit)).toEqual([false, false]);
});
