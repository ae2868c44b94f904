/*
 * Tests kuns and strange fires through the client itself: server pushes and held items go in, and
 * managers, labels, sent requests and badges are read. Before each test a new scene is entered and
 * the sample data played, and many tests lean on that sample. Where numbers matter, single config
 * methods are mocked or tables registered, so that results can be worked out by hand. Tests of
 * badges build the badge tree before they read it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { playKun } from '../../../../sample/kun/panels';
import { tap } from '../../../../testing/overlays';
import { hold, sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { FuncMgr } from '../../../app/FuncMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { fcOfEach } from '../../../common/growth/fcSums';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { AttrType_Atk, AttrType_Coin, AttrType_Defense, AttrType_Gold, AttrType_Hp } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import { Cost_AutoBuyGold } from '../../../ids/costs';
import { Func_StrangeFire } from '../../../ids/functions';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { RoleMgr } from '../../../role/RoleMgr';
import { ShopUtil } from '../../../shop/base/ShopUtil';
import type { ShenqiUI } from '../shenqi/ShenqiUI';
import { Tab_TheKun } from '../shenqi/shenqiTabs';
import { kunSkins } from './lines';
import { StrangeFireCfg } from './StrangeFireCfg';
import { StrangeFireMgr } from './StrangeFireMgr';
import type { StrangeFireSyntheticUI } from './StrangeFireSyntheticUI';
import type { StrangeFireUI } from './StrangeFireUI';
import type { SubTheKunUI } from './SubTheKunUI';
import { TheKunCfg } from './TheKunCfg';
import type { TheKunIllusUI } from './TheKunIllusUI';
import { TheKunMgr } from './TheKunMgr';
import type { TheKunPuzzleActiveUI } from './TheKunPuzzleActiveUI';
import { TheKunUpgradeType } from './TheKunUpgradeType';

/**
 * What a press on a puzzle piece costs.
 */
const PIECE_ITEM = 13001;
/**
 * What raising a fire site costs.
 */
const SITE_ITEM = 13007;
const mgr = (): TheKunMgr => TheKunMgr.ins();
/**
 * A field left out counts as not there: a kun told without `skins` has no active illusion
 * afterwards.
 */
const tellKuns = (...kuns: object[]): void => server.push('KunInfoNty', { kuns });
/**
 * Without `fires` it tells of a kun whose sites are empty.
 */
const tellFires = (kunId: number, ...fires: object[]): void => server.push('StrangeFireNty', { strangeFires: [{ kunId, fires }] });
const openKuns = (): SubTheKunUI => openPanel<ShenqiUI>(Panel.Panel_ShenqiUI, { tabType: Tab_TheKun })._subLayers.get(Tab_TheKun) as SubTheKunUI;
/**
 * The keys are the kun, a kind from `dotKinds` and, for some kinds, an illusion: `isLit(1, 5,
 * 101)` asks whether illusion 101 of kun 1 can rise.
 */
const isLit = (...keys: number[]): boolean => DotMgr.ins().isDotActive(DotUtil.genHuaKunDotType(...keys));

beforeEach(() => {
  // The scene comes first, as the sample is played into it.
  enterTestScene();
  playKun();
});

test('whole steps count, each level is rounded down, and illusions raise the sum', () => {
  vi.spyOn(TheKunCfg.ins(), 'getOneLvUpExp').mockReturnValue(25);
  vi.spyOn(TheKunCfg.ins(), 'getOneLvUpAttr').mockImplementation((_kunId, lv) => [[AttrType_Hp, 10.3 * lv]]);
  vi.spyOn(TheKunCfg.ins(), 'getKunSkinUpgradeMultiple').mockReturnValue(50);
  const kun = { kunId: 1, active: true, lv: 3, exp: 19 };
  tellKuns(kun);
  // A full level of 25 exp counts as two steps and 19 exp as one: 2 × 10.3 gives 20, 2 × 20.6
  // gives 41 and 1 × 30.9 gives 30. Rounding the total of 92.7 instead would give 92, not 91.
  const sum = 20 + 41 + 30;
  expect(mgr().getLvAttrs(1)).toEqual([[AttrType_Hp, sum]]);
  tellKuns({ ...kun, skins: [{ skinId: 101, lv: 1 }] });
  // A multiple of 50 means half as much again: 1.5 × 91 = 136.5, rounded down to 136.
  expect(mgr().getLvAttrs(1)).toEqual([[AttrType_Hp, Math.floor(1.5 * sum)]]);
  // An inactive kun loses its level attributes, but those of its ability are still listed.
  tellKuns({ ...kun, active: false, abilityLv: 2, abilityExp: 10 });
  expect([mgr().getLvAttrs(1), mgr().getAbilityAttrs(1).length]).toEqual([[], 2]);
});

test.each([
  [0, 0],
  [2, 1],
])('ability that begins with level %i in the table begins with %i', (first, min) => {
  // Two rows in succession for a kun numbered 7. If the first has level 2, the ability begins one
  // below it, at 1; if it has level 0, the start stays at 0.
  const rows = [first, first + 1].map((lv, i) => [i + 1, { kun_id: 7, lv }]);
  IntfcProxy.getCnfMgr().registerTables({ the_kun_ability_up: Object.fromEntries(rows) });
  expect(TheKunCfg.ins().getAbilityMinUpLv(7)).toBe(min);
});

test('an illusion counts in the capacity of its kun, and rises only once it is active', () => {
  // With no multiple, a rise in capacity can't come from the kun's level sum and must come from
  // the illusion itself.
  vi.spyOn(TheKunCfg.ins(), 'getKunSkinUpgradeMultiple').mockReturnValue(0);
  const told = (...skins: object[]): [fc: number, top: number] => {
    tellKuns({ kunId: 1, active: true, lv: 1, skins });
    return [mgr().getTotalFc(1), kunSkins(1).top(101)];
  };
  const [plain, none] = told();
  const [fc, top] = told({ skinId: 101, lv: 1 });
  // The top is 0 before the illusion is told, although the kun is active: `kunSkins` asks for
  // both.
  expect([fc > plain, none, top > 0]).toEqual([true, 0, true]);
});

test('an illusion adds its level to what its activation gives; pills count attribute by attribute', () => {
  vi.spyOn(TheKunCfg.ins(), 'getKunSkinUpgradeAttrs').mockReturnValue([
    [AttrType_Defense, 7],
    [AttrType_Hp, 100],
  ]);
  const given = [
    [AttrType_Hp, 1200],
    [AttrType_Atk, 480],
  ];
  // Health is merged, 1200 + 100 = 1300; attack stays as it was; defence, which the activation
  // lacks, is added at the end.
  expect(mgr().getSkinAttrs(1, 101)).toEqual([[AttrType_Hp, 1300], given[1], [AttrType_Defense, 7]]);
  tellKuns({ kunId: 1, active: true });
  // Without a level the activation's attributes are still given, so a panel can show them
  // beforehand.
  expect(mgr().getSkinAttrs(1, 101)).toEqual(given);
  expect(mgr().getShuXingDanFc(1)).toBe(
    fcOfEach([
      [AttrType_Hp, 240],
      [AttrType_Atk, 96],
      [AttrType_Defense, 24],
    ]),
  );
});

test('the skill of a kun counts once the kun is active', () => {
  // Takes the sample's pills out of the total, which would otherwise hide the skill's share.
  server.push('KunPillNty', { KunPills: [] });
  const worth = (active: boolean): number => {
    // No level is told, so once the ability is subtracted just the skill is left.
    tellKuns({ kunId: 1, active, abilityLv: 2 });
    return mgr().getTotalFc(1) - mgr().getAbilityFc(1);
  };
  expect([worth(false), worth(true)]).toEqual([0, fcOfEach([[AttrType_Atk, 200]])]);
});

test('a kun waits for the one before it, and its next piece pulses once it may be filled', () => {
  const page = openKuns();
  expect(page.activeGrp.visible).toBe(true);
  tellKuns({ kunId: 1, puzzleIndex: 3 }, { kunId: 2, puzzleIndex: 1 });
  expect([page.activeGrp.visible, page.activeBtn.visible, page.cannoActiveTipLabel.visible]).toEqual([false, true, false]);
  // The pulse runs on the clock, so time must pass before an alpha differs from 1.
  Clock.ins().advance(500);
  const pieces = [page.puzzleImg4_0, page.puzzleImg4_1, page.puzzleImg4_2, page.puzzleImg4_3];
  // Piece 3 is being filled, and pictures count from 0, so the third one pulses.
  expect(pieces.map(({ alpha }) => alpha < 1)).toEqual([false, false, true, false]);
  (page as never as { selKun(kunId: number): void }).selKun(2);
  // Kun 2 must wait because the push above left kun 1 inactive.
  expect([page.activeBtn.visible, page.cannoActiveTipLabel.visible]).toEqual([false, true]);
  expect(page.cannoActiveTipLabel.text).toContain(TheKunCfg.ins().getKunNameById(1));
});

test('a bar that gains a level shines for a moment, whether the push or the reply comes first', () => {
  const page = openKuns();
  const lit = (): number => page.lvLightGrp.children.filter((pip) => (pip as never as { source: string }).source === '294lingzhu').length;
  const kun = { kunId: 1, active: true, lv: 3, exp: 90, abilityLv: 1 };
  tellKuns(kun);
  // Ten pips make up the bar; 90 exp light nine of them.
  expect([page.lvLightGrp.children.length, lit()]).toEqual([10, 9]);
  tap(page.lvUpBtn);
  tap(page.lvUpBtn); // the first is not answered yet
  expect(sent('KunUpgradeReq')).toBe(1);
  // The push brings the new level first and the reply repeats it. The repeat must not cut the
  // shine short, so ten pips are lit though the exp is 0.
  tellKuns({ ...kun, lv: 4, exp: 0 });
  server.last('KunUpgradeReq').reply({ kun: { ...kun, lv: 4, exp: 0 } });
  expect([lit(), page.lvLabel.text]).toEqual([10, '4']);
  Clock.ins().advance(300);
  expect(lit()).toBe(0);
  tellKuns({ ...kun, lv: 6, exp: 0 });
  // Level 6 is the top here: the button gives way to the tip.
  expect([lit(), page.lvUpBtn.visible, page.maxLvTipLabel.visible]).toEqual([10, false, true]);
});

test('a run fills its piece until that is complete, and ends with a refusal', () => {
  const panel = openPanel<TheKunPuzzleActiveUI>(Panel.Panel_TheKunPuzzleActiveUI, { kunId: 2 });
  tap(panel.autoActiveBtn);
  expect(server.last('KunUpgradeReq').message).toMatchObject({ kunId: 2, opType: TheKunUpgradeType.puzzle, skinId: 0 });
  server.last('KunUpgradeReq').refuse();
  // A refusal must bring the button back and let badges refresh again, or the panel would stay
  // stuck in its run.
  expect([panel.autoActiveBtn.visible, panel.isPauseRefreshDots()]).toEqual([true, false]);
  tap(panel.autoActiveBtn);
  server.last('KunUpgradeReq').reply({ kun: { kunId: 2, puzzleIndex: 3, puzzleExp: 30 } });
  // The run goes on with the next update, not within the reply. That makes three requests: the
  // refused one, the one answered and this one.
  panel.update(1);
  expect([sent('KunUpgradeReq'), panel.cancelUpgradeBtn.visible]).toEqual([3, true]);
  // Moving on to piece 4 finishes piece 3, which the panel was opened for. The reply then says the
  // same, yet one tip is expected.
  tellKuns({ kunId: 1, active: true }, { kunId: 2, puzzleIndex: 4 });
  server.last('KunUpgradeReq').reply({ kun: { kunId: 2, puzzleIndex: 4 } });
  expect([panel.closed, tips.filter((tip) => tip === '拼图已完成').length]).toEqual([true, 1]);
});

test.each([
  ['enough gold', 20, 48, 1],
  ['too little gold', 20, 47, 0],
  ['no price in any shop', undefined, 9999, 0],
])('missing items are bought at the price of the day: %s', (_what, price, gold, requests) => {
  // Three of the five items are missing. At 20 × 0.8 = 16 gold apiece they cost 48, so 47 is one
  // too few.
  hold(PIECE_ITEM, 2);
  vi.spyOn(TheKunCfg.ins(), 'getActivePuzzleCosume').mockReturnValue(5);
  vi.spyOn(ShopUtil, 'getUpgradeDiscount').mockReturnValue(0.8);
  const rows = price ? { 1: { itemId: PIECE_ITEM, gold_cost: price, count: 1 } } : {};
  IntfcProxy.getCnfMgr().registerTables({ goldshop: rows });
  RoleMgr.ins().setAttrs([{ ck: AttrType_Gold, cv: gold }]);
  const panel = openPanel<TheKunPuzzleActiveUI>(Panel.Panel_TheKunPuzzleActiveUI, { kunId: 2 });
  // Automatic buying is still off, so the press sends nothing; the quick-buy panel is released
  // before the next try.
  tap(panel.activeBtn);
  expect(sent('KunUpgradeReq')).toBe(0);
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_ItemQuickBuy);
  tap(panel.autoBuyBtn as never);
  tap(panel.activeBtn);
  expect(sent('KunUpgradeReq')).toBe(requests);
  // The cost type tells the server that gold pays for what is missing.
  if (requests) expect(server.last('KunUpgradeReq').message.costType).toBe(Cost_AutoBuyGold);
});

test('an illusion is activated once, worn and taken off; at its top it asks for nothing', () => {
  const panel = openPanel<TheKunIllusUI>(Panel.Panel_TheKunIllusUI, { kunId: 1 });
  expect([panel.dressBtn.visible, panel.cancelDressBtn.visible]).toEqual([false, true]);
  // The sample starts with an illusion worn, so taking it off is the first request.
  tap(panel.cancelDressBtn);
  expect(server.last('KunUpgradeReq').message).toMatchObject({ opType: TheKunUpgradeType.noIllus, skinId: 0 });
  server.push('KunIllusionNty', { skinId: 0 });
  expect(panel.dressBtn.visible).toBe(true);
  tellKuns({ kunId: 1, active: true, skins: [{ skinId: 101, lv: 5 }] });
  tap(panel.upgradeBtn);
  // Still the one request from taking it off: level 5 is the top, and the press adds none.
  expect(sent('KunUpgradeReq')).toBe(1);
  expect(panel.itemNameLabel.text).toContain('/4)');
  tellKuns({ kunId: 1, active: true });
  tap(panel.activeBtn);
  // Two presses add a single request, as the first is still unanswered.
  tap(panel.activeBtn);
  expect(sent('KunUpgradeReq')).toBe(2);
});

test('three fires have a level of fusion; a site keeps its level without a fire', () => {
  // Sites 1 to 3 get levels 5, 4 and 3; the lowest, 3, is the level of fusion.
  const fires = [8702, 8714, 8723].map((idx, i) => ({ site: i + 1, lv: 5 - i, idx }));
  tellFires(1, ...fires);
  expect([StrangeFireMgr.ins().getFusionLv(1), StrangeFireMgr.ins().getFireMinLv(1)]).toEqual([3, 3]);
  // Site 1 is told without `idx`, so it holds no fire: the fusion drops to 0, while the site's
  // level 11 goes on counting for the attributes and the price below.
  tellFires(1, { site: 1, lv: 11 }, ...fires.slice(1));
  expect([StrangeFireMgr.ins().getFusionLv(1), StrangeFireMgr.ins().getSlotSiteInfoByKunIdAndSite(1, 1)]).toEqual([0, undefined]);
  hold(SITE_ITEM, 9);
  const panel = openPanel<StrangeFireUI>(Panel.Panel_StrangeFireUI);
  expect([panel.curAttrLabelList[0].text, panel.countLabel.text]).toEqual(['生命+2150', '(9/10)']);
  tap(panel.upBtn);
  expect(sent('StrangeFireSlotUpgradeReq')).toBe(0);
  hold(SITE_ITEM, 10);
  tap(panel.upBtn);
  expect(server.last('StrangeFireSlotUpgradeReq').message).toMatchObject({ kunId: 1, site: 1 });
  // Level 100 is the top of a site, so the price is hidden.
  tellFires(1, { site: 1, lv: 100 });
  expect([panel.costGrp.visible, panel.maxTipLabel.visible]).toEqual([false, true]);
});

test('a better fire takes three lesser ones and the coin', () => {
  const coin = (value: number): void => server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_Coin, cv: value }] });
  vi.spyOn(StrangeFireCfg.ins(), 'getMaterialMoneyBySyntheticId').mockReturnValue(500);
  const panel = openPanel<StrangeFireSyntheticUI>(Panel.Panel_StrangeFireSyntheticUI);
  const requests = (fires: number, coins: number): number => {
    hold(8700, fires);
    coin(coins);
    tap(panel.syntheticBtn);
    return sent('StrangeFireUnionReq');
  };
  // Each of the first two tries lacks one thing, a fire or a single coin; the third has exactly
  // enough.
  expect([requests(2, 500), requests(3, 499), requests(3, 500)]).toEqual([0, 0, 1]);
  expect(server.last('StrangeFireUnionReq').message.cfgId).toBe(8701);
});

test('badges follow what can be done', () => {
  // Builds the tree from the sample, so the badges below are right without a push.
  DotMgr.ins().initDotTree();
  expect([isLit(1, 1), isLit(1, 2), isLit(1, 6), isLit(1, 5, 101), isLit(1, 4, 102), isLit(2, 1), isLit(3, 0)]).toEqual([
    true,
    true,
    true,
    true,
    true,
    false,
    false,
  ]);
  expect([isLit(1, 9), isLit(2, 9)]).toEqual([false, true]);
  // With no pills held for any kun, the pill badge has to go out.
  for (const itemId of TheKunCfg.ins().getKunIds().map(TheKunCfg.ins().getPillItemId)) hold(itemId, 0);
  expect(isLit(1, 6)).toBe(false);
  tellKuns({ kunId: 1, puzzleIndex: 1 });
  // Kun 1 has become inactive: its piece can be filled, but kun 2 must wait, and level and
  // illusion badges go out.
  expect([isLit(1, 0), isLit(2, 0), isLit(1, 1), isLit(1, 4, 102)]).toEqual([true, false, false, false]);
  tellKuns({ kunId: 1, active: true });
  hold(13004, 1);
  // The pill stays in the bag while the kun is told inactive and active again, so the badge must
  // follow the kun's state as well as the item.
  tellKuns({ kunId: 1 });
  expect(isLit(1, 6)).toBe(false);
  tellKuns({ kunId: 1, active: true });
  expect(isLit(1, 6)).toBe(true);
  for (let itemId = 8700; itemId < 8730; itemId++) hold(itemId, 0);
  expect([isLit(2, 9), DotMgr.ins().isDotActive(Badge.StrangeFireSynthetic)]).toEqual([false, false]);
  hold(8700, 2);
  expect(DotMgr.ins().isDotActive(Badge.StrangeFireSynthetic)).toBe(false);
  hold(8700, 3);
  // Three fires suffice for a better one, and a held fire also calls kun 3 to fill a site.
  expect([DotMgr.ins().isDotActive(Badge.StrangeFireSynthetic), isLit(3, 9)]).toEqual([true, true]);
});

test('an illusion that has been activated since the log-in calls for its next level as soon as its item comes', () => {
  hold(13012, 0);
  DotMgr.ins().initDotTree();
  // The illusion becomes active after the tree was built, so its badge must also answer to items
  // that arrive later.
  tellKuns({ kunId: 1, active: true, skins: [{ skinId: 102, lv: 1 }] });
  expect(isLit(1, 5, 102)).toBe(false);
  hold(13012, 1);
  expect(isLit(1, 5, 102)).toBe(true);
});

test('nobody is called to strange fires before their function is open', () => {
  // Bound before the spy is set; taken afterwards, it would be the mock, which would call itself
  // without end.
  const isOpen = FuncMgr.ins().isFuncOpen.bind(FuncMgr.ins());
  const spy = vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockImplementation((id) => id !== Func_StrangeFire && isOpen(id));
  DotMgr.ins().initDotTree();
  const isCalled = (): boolean => DotMgr.ins().isDotActive(Badge.TheKunStrangeFire);
  const before = isCalled();
  spy.mockRestore();
  // Restoring the function raises no badge by itself; the empty push makes the badge be worked out
  // anew.
  tellFires(1);
  expect([before, isCalled()]).toEqual([false, true]);
});
