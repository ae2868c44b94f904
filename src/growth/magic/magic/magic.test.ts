/*
 * Plays the magic panels against a pretend server: each test pushes state or sets the bag, taps
 * through the real panels, and then compares the requests sent, the labels and the lit dots. Time
 * moves only by hand, through update on a page and advance on the clock, so the moment between a
 * reply and the next step can be looked at. The groups go from attribute sums and the magic level
 * through formations, power and kages to the recharge gift and the change of role.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, lit, openPanel, tips } from '../../../../testing/client';
import { playMagic } from '../../../../sample/magic/panels';
import { tap } from '../../../../testing/overlays';
import { hold, sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { UILayerMgr } from '../../../app/UILayerMgr';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Activity_KaifuMagicLimitTimeUnlock } from '../../../ids/activities';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { Cost_AutoBuyGold, Cost_AutoBuyGoldBind } from '../../../ids/costs';
import type { Messages } from '../../../ids/messages';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Change } from '../../../platform/events';
import type { CheckBox } from '../../../platform/ui/controls';
import { MagicMgr } from './MagicMgr';
import { MagicPowerMgr } from './MagicPowerMgr';
import type { MagicPowerKageUpgradeUI } from './MagicPowerKageUpgradeUI';
import type { MagicUI } from './MagicUI';
import { MagicUtil } from './MagicUtil';
import * as Show from './powerShow';
import type { SubMagicPowerUI } from './SubMagicPowerUI';
import type { SubMagicUI } from './SubMagicUI';
import type { SubMagicZhenfaUI } from './SubMagicZhenfaUI';
import { Tab_Magic, Tab_Power, Tab_Zhenfa } from './tabs';

const ESSENCE = 13701;
const SCROLL = 13702;
const STONE = 13703;
const PILL = 13704;
const SOUL = 13705;
const tick = (box: CheckBox): void => {
  box.selected = true;
  box.emit(Ev_Change);
};
/**
 * Both kinds of gold are pushed together, so no test inherits an amount from the sample state.
 */
const purse = (gold: number, bound: number): void =>
  server.push('RoleAttrChangedNty', {
    attrs: [
      { ck: AttrType_Gold, cv: gold },
      { ck: AttrType_GoldBind, cv: bound },
    ],
  });
/**
 * The place in the list gives the formation: [4, 3] puts formation 1 on level 4 and formation 2 on
 * level 3.
 */
const levels = (lv: number, exp: number, zhenfas: number[] = []): void =>
  server.push('MagicInfoNty', { lv, exp, zhenfas: zhenfas.map((one, i) => ({ typeId: i + 1, lv: one, exp: 0 })) });
/**
 * The tab must be selected before its page is looked up in the hub.
 */
function openTab<Page>(tab: number): Page {
  const hub = openPanel<MagicUI>(Panel.Panel_MagicUI);
  hub.selTab(tab);
  return hub._subLayers.get(tab) as Page;
}

// The dot tree is set up last, when the scene and the sample state are in place.
beforeEach(() => {
  enterTestScene();
  playMagic();
  DotMgr.ins().initDotTree();
});

test('the exp inside a level gives its share, unrounded', () => {
  // The attribute is given per ten exp: a row of 25 exp with 2 per step yields 2.5 steps, hence 5.
  const row = (exp: number, perStep: number): object => ({ exp, per_attrs: [[1, perStep]] });
  IntfcProxy.getCnfMgr().registerTables({ magic_level: { 1: row(25, 2), 2: row(40, 0.5), 3: row(0, 9) } });
  levels(2, 30);
  const attrs = (lv: number, finishedOnly: boolean): [number, number][] => [...MagicMgr.ins().getMagicAttrs(lv, finishedOnly)];
  // Level 1 gives 5, and 30 exp inside level 2 give 3 steps of 0.5, so 6.5 together. Finished
  // levels alone give 5 on level 2 and, with all 40 exp of that level, 7 on level 3.
  expect([attrs(2, false), attrs(2, true), attrs(3, true)]).toEqual([[[1, 6.5]], [[1, 5]], [[1, 7]]]);
  levels(1e9, 0); // newer than these tables
  // Levels without a row add nothing, so the sum stays at 7 however high the level is.
  expect(attrs(1e9, true)).toEqual([[1, 7]]);
});

test('a ring of all colours begins its colours anew with the eighth letter', () => {
  const colours = [...MagicUtil.getNameTextFlow('一二三四五六七八', 7).matchAll(/color="?(#\w+)/g)].map(([, colour]) => colour);
  // Seven different colours over eight letters leave the last one with the first colour.
  expect([new Set(colours).size, colours[7]]).toEqual([7, colours[0]]);
});

describe('the magic level', () => {
  test('rises by itself with gold once the player has agreed, and a refusal ends that', () => {
    const tab = openTab<SubMagicUI>(Tab_Magic);
    hold(ESSENCE, 0);
    // There is no bound gold, so the missing essence can be paid only with the other kind, and for
    // that the player is asked first.
    purse(1000, 0);
    tick(tab.autoBuyCheck);
    tap(tab.autoUpgradeBtn);
    // The tap alone sends nothing; the request waits for the confirm button.
    expect(sent('MagicUpReq')).toBe(0);
    tap((UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI).confirmBtn);
    expect(server.last('MagicUpReq').message).toMatchObject({ costType: Cost_AutoBuyGold });
    server.last('MagicUpReq').reply({ lv: 7, exp: 0 });
    // Dots rest while the series runs, as the page would otherwise recount them after each step.
    expect([tab.lvLabel.text, tab.isPauseRefreshDots()]).toEqual(['7', true]);
    // The second step leaves with the update, not with the reply, and without asking again.
    tab.update(1);
    expect(sent('MagicUpReq')).toBe(2);
    server.last('MagicUpReq').refuse();
    tab.update(1);
    // After the refusal a further update sends no third request, the dots are free again and the
    // cancel button is gone.
    expect([sent('MagicUpReq'), tab.isPauseRefreshDots(), tab.cancelUpgradeBtn.visible]).toEqual([2, false, false]);
  });
  test('ends at the top', () => {
    // Level 20 is the top in the tables used here.
    levels(20, 0);
    const tab = openTab<SubMagicUI>(Tab_Magic);
    tips.length = 0;
    tap(tab.upgradeBtn);
    // The tap earns a tip instead of a request, and the dot stays dark.
    expect([tips, server.sent, tab.maxLvLabel.visible, lit(1296)]).toEqual([['已达最高等级'], [], true, false]);
  });
});

describe('formations', () => {
  // The tapped formation is the first, on level 4 in both cases; only the sixth differs. A single
  // one left on level 3 is enough to hold the others back.
  test.each([
    ['one is behind', [4, 4, 4, 4, 4, 3], false],
    ['all have come as far', [4, 4, 4, 4, 4, 4], true],
  ])('wait at certain levels: %s', (_, lvs, mayRise) => {
    levels(1, 0, lvs);
    const tab = openTab<SubMagicZhenfaUI>(Tab_Zhenfa);
    tips.length = 0;
    tap(tab.upgradeBtn);
    // Request and dot must agree: a lit dot on a formation that may not rise would lead the player
    // to a mere tip.
    expect([sent('MagicZhenfaUpReq') > 0, lit(DotUtil.genMagicDotType(1, 1)), tips.join()]).toEqual([
      mayRise,
      mayRise,
      mayRise ? '' : '全部阵法达到4级后，方可继续提升',
    ]);
  });
  test('are raised for gold without a look into the purse', () => {
    const tab = openTab<SubMagicZhenfaUI>(Tab_Zhenfa);
    hold(SCROLL, 0);
    // Neither scroll nor gold is there, yet the request goes out, because billFor leaves the
    // judgement on gold to the server.
    purse(0, 0);
    tick(tab.autoBuyCheck);
    tap(tab.upgradeBtn);
    expect(server.last('MagicZhenfaUpReq').message).toMatchObject({ typeId: 1, costType: Cost_AutoBuyGoldBind });
  });
});

describe('the magic power', () => {
  type Info = Messages['MagicPowerInfo'];
  // The first balls, as many as awake says, stand one level above the power, and the next one
  // carries the exp. power(0, 2, 5) thus has balls 1 and 2 on level 1 and ball 3 on level 0 with 5
  // exp.
  const power = (lv: number, awake: number, exp = 0): { info: Info } => ({
    info: {
      lv,
      photosphereInfo: Array.from({ length: 10 }, (_, i) => ({ index: i + 1, lv: i < awake ? lv + 1 : lv, exp: i === awake ? exp : 0 })),
      kageInfo: [],
    },
  });
  // A ball counts as glowing by a child of that name, so this sees what is drawn and not what the
  // manager holds.
  const glowing = (tab: SubMagicPowerUI): number => tab.ballGrpList.filter((ball) => ball.children.some(({ name }) => name === Show.GLOW)).length;

  test('shows how a ball awakens before it goes on, though the push comes first', () => {
    server.push('MagicPowerInfoNty', power(0, 2));
    const tab = openTab<SubMagicPowerUI>(Tab_Power);
    tap(tab.autoBtn);
    const after = power(0, 3);
    // The push brings the new state before the reply does. If the page drew it at once, the third
    // ball would glow before its awakening was shown.
    server.push('MagicPowerInfoNty', after);
    server.last('MagicPowerUpReq').reply(after);
    tab.update(1);
    // While the show runs, the old picture stays and the series holds its next request.
    expect([glowing(tab), sent('MagicPowerUpReq')]).toEqual([2, 1]);
    // Long enough for the show to end; only then do the third glow and the second request appear.
    Clock.ins().advance(2000);
    tab.update(1);
    expect([glowing(tab), sent('MagicPowerUpReq')]).toEqual([3, 2]);
    server.last('MagicPowerUpReq').refuse();
    tab.update(1);
    expect([sent('MagicPowerUpReq'), tab.isPauseRefreshDots()]).toEqual([2, false]);
  });
  test('gold that the player agrees to after the panel has closed is not spent', () => {
    server.push('MagicPowerInfoNty', power(0, 2));
    const tab = openTab<SubMagicPowerUI>(Tab_Power);
    hold(STONE, 0);
    purse(1000, 0);
    tick(tab.autoBuyCheck);
    tap(tab.awakeBtn);
    // The panel goes while the question is still open, so the answer reaches a page that no longer
    // exists.
    UILayerMgr.ins().releaseUILayerById(Panel.Panel_MagicUI);
    tap((UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI).confirmBtn);
    expect(sent('MagicPowerUpReq')).toBe(0);
  });
  test('a run begun during a step by hand goes on from there', () => {
    server.push('MagicPowerInfoNty', power(0, 2));
    const tab = openTab<SubMagicPowerUI>(Tab_Power);
    tap(tab.awakeBtn);
    tap(tab.autoBtn);
    // This reply adds exp without awakening a ball, so there is no show to wait for and one update
    // is enough for the next step.
    server.last('MagicPowerUpReq').reply(power(0, 2, 5));
    tab.update(1);
    expect(sent('MagicPowerUpReq')).toBe(2);
  });
  test('breaks through once for many taps, and its balls go out', () => {
    // All ten balls stand above the power, which swaps the awakening buttons for the breakthrough.
    server.push('MagicPowerInfoNty', power(0, 10));
    const tab = openTab<SubMagicPowerUI>(Tab_Power);
    expect([tab.breakGrp.visible, tab.awakeGrp.visible, glowing(tab)]).toEqual([true, false, 10]);
    tap(tab.breakBtn);
    tap(tab.breakBtn);
    // The second tap falls while the first request is unanswered and must not pay twice.
    expect(sent('MagicPowerBreakReq')).toBe(1);
    server.last('MagicPowerBreakReq').reply(power(1, 0));
    tap(tab.breakBtn);
    Clock.ins().advance(2000);
    // The tap after the reply came during the show and is lost too, so the count is still 1. On
    // level 1 no ball is ahead of the power any more, and every glow goes out.
    expect([glowing(tab), tab.stageLabel.text, sent('MagicPowerBreakReq')]).toEqual([0, '1', 1]);
  });
  test('calls when its price can be paid, also before the bag has changed', () => {
    hold(STONE, 0);
    // With nine awake the next price is stone, of which none is held. The tenth ball turns the
    // price to pills, and the dot must follow that push although the bag did not change.
    server.push('MagicPowerInfoNty', power(0, 9));
    expect(lit(1301)).toBe(false);
    server.push('MagicPowerInfoNty', power(0, 10));
    expect(lit(1301)).toBe(true);
    hold(PILL, 0);
    expect(lit(1301)).toBe(false);
    hold(PILL, 99);
    // Power level 3 with ten balls awake is the end here, so even 99 pills light nothing.
    server.push('MagicPowerInfoNty', power(3, 10));
    expect([lit(1301), MagicPowerMgr.ins().isCannotUpgrade()]).toEqual([false, true]);
  });
});

describe('kages', () => {
  // Point 1 of each kage is on lv and the other five are two higher, so lv is the lowest point and
  // thereby the level of the kage.
  const kages = (lv: number): void =>
    server.push('MagicPowerInfoNty', {
      info: {
        kageInfo: [1, 2, 3, 4].map((kageId) => ({ kageId, cultivateInfo: [1, 2, 3, 4, 5, 6].map((ck) => ({ ck, cv: lv + (ck > 1 ? 2 : 0) })) })),
        photosphereInfo: [{ index: 1 }],
      },
    });

  // The king goes by the sum over four kages: a lowest point of 3 makes 12, which reaches his
  // level 2 and leaves 20 as the next goal. At 8 the sum is 32, his last level, so the sum is
  // shown against itself.
  test.each([
    [0, { lvStr: '0阶', upLvStr: '(0/4)', curDesc: '无', isActive: false, isMaxLv: false }],
    [3, { lvStr: '2阶', upLvStr: '(12/20)', curDesc: '四位魔灵的等级之和达到12级', isActive: true, isMaxLv: false }],
    [8, { lvStr: '4阶', upLvStr: '(32/32)', nxtDesc: '无', nxtAttrs: [], isMaxLv: true, upFightStr: '下一级战力+0' }],
  ])('with a lowest point of %i have this king', (lv, king) => {
    kages(lv);
    expect(MagicPowerMgr.ins().getKageKingTipData()).toMatchObject(king);
  });
  test('add to the power what their points give, and the king his share of that', () => {
    IntfcProxy.getCnfMgr().registerTables({
      magic_power_ball: { 1: { index: 1, lv: 1, attrs: [[1, 7]] } },
      magic_power_kage: { 1: {}, 2: {} },
      magic_power_point: { 1: { kage: 1, point: 1 } },
      magic_power_point_level: { 1: { point: 1, lv: 2, attrs: [[1, 100]] } },
      magic_power_skill: {},
      magic_power_king: { 1: { need_lv: 4, attrs: [[1, 15]] }, 2: { need_lv: 5, attrs: [[1, 90]] } },
    });
    const kageInfo = [1, 2].map((kageId) => ({ kageId, cultivateInfo: [{ ck: 1, cv: 2 }] }));
    server.push('MagicPowerInfoNty', { info: { photosphereInfo: [{ index: 1, lv: 1 }], kageInfo } });
    // The ball gives 7 and two kages give 100 each. Their levels sum to 4, enough for the king's
    // first level but not for the second, which needs 5. His 15 percent applies to the 200 from
    // the points alone, which makes 30 and 237 in all.
    expect(MagicPowerMgr.ins().getPowerAttrKvs()).toEqual({ 1: 7 + 2 * 100 + 30 });
  });
  test('rise point by point, never without a price', () => {
    const panel = openPanel<MagicPowerKageUpgradeUI>(Panel.Panel_MagicPowerKageUpgradeUI, { kageId: 2 });
    // Cells count from 0 and points from 1, so the cell at 2 is sent as index 3.
    tap(panel.pointCellList[2]);
    for (let taps = 0; taps < 2; taps++) tap(panel.upgradeBtn); // the next step may cost more
    expect(server.last('PowerKageUpgradeReq').message).toMatchObject({ id: 2, index: 3, autoCost: false });
    hold(SOUL, 0);
    // The bag holds no soul now, so this tap sends nothing.
    tap(panel.upgradeBtn);
    kages(10);
    tap(panel.upgradeBtn);
    // Only the very first tap became a request. Once the points are at their top, the buttons give
    // way to the label that says so.
    expect([sent('PowerKageUpgradeReq'), panel.btnGrp.visible, panel.pointMaxLabel.visible]).toEqual([1, false, true]);
  });
});

// The price is 300, and reaching it exactly is enough. A gift already taken for that plan puts the
// call out again.
test.each([
  ['less than the price', 299, [], false],
  ['as much as the price', 300, [], true],
  ['as much, and the gift is taken', 300, [1], false],
])('magic for a recharge calls: %s', (_, rmb, gifts, calls) => {
  runActivities(Activity_KaifuMagicLimitTimeUnlock);
  IntfcProxy.getCnfMgr().registerTables({ fm_limit_unlock: { 1: { plan: 1, money: 300 } } });
  server.push('GenerateTotalRechargeNty', { actId: Activity_KaifuMagicLimitTimeUnlock, rmb, gifts });
  expect(lit(75)).toBe(calls);
});

test('the next role begins with nothing', () => {
  MagicMgr.ins().clear();
  MagicPowerMgr.ins().clear();
  // Magic falls back to level 1 and not to 0, and without power data there is no ball to put a
  // price on.
  expect([MagicMgr.ins().getMagicLv(), MagicMgr.ins().getMagicSkinCount(), MagicPowerMgr.ins().getBallCost()]).toEqual([1, 0, undefined]);
});
