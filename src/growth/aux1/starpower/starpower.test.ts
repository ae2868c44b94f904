/*
 * Plays the star power through its real panels against a test server: state is pushed in, buttons
 * are tapped, replies are given by hand, and the requests sent are counted. Replies come only when
 * a test gives them, which makes the time between request and answer testable. Automatic draws
 * also depend on time, which the tests move forward themselves.
 */
import { expect, test } from 'vitest';
import { enterTestScene, isOpen, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { hold, sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { Badge } from '../../../ids/badges';
import type { Messages } from '../../../ids/messages';
import { Panel_ItemQuickBuy, Panel_TiannvFamily, Panel_TiannvStarPowerSelUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Change, Ev_ItemTap, Ev_Tap } from '../../../platform/events';
import type { TiannvFamilyUI } from '../tiannv/TiannvFamilyUI';
import { Tab_StarPower } from '../tiannv/tabs';
import type { StarSlotCell } from './StarSlotCell';
import { XINGTU_ID } from './starTabs';
import type { SubTiannvStarPowerUI } from './SubTiannvStarPowerUI';
import { TiannvStarPowerMgr } from './TiannvStarPowerMgr';
import { TiannvStarPowerSelItem_IR, type TiannvStarPowerSelUI } from './TiannvStarPowerSelUI';

/**
 * Item ids for `hold`: what a draw, a star level and a star map level cost.
 */
const DRAW = 10300;
const STAR = 10301;
const MAP = 10302;
/**
 * The highest star level in the sample configuration.
 */
const TOP = 3;
type Star = Partial<Messages['XingtuInfoNty']['infos'][number]>;

/**
 * With the default base time of 100, a part active since 50 or 100 counts alone, and one since 200
 * needs the full suit.
 */
const tell = (infos: Star[], baseTime = 100): void => server.push('XingtuInfoNty', { infos, baseTime });
/**
 * Builds a position list: kv([0, 101]) puts part 101 at position 0.
 */
const kv = (...pairs: [number, number][]): { ck: number; cv: number }[] => pairs.map(([ck, cv]) => ({ ck, cv }));
const fc = (starId: number): number => TiannvStarPowerMgr.ins().getFcByStarId(starId);

/**
 * The role level and the stars are pushed before the panel opens, so that it is built from them.
 */
function openStars(...infos: Star[]): { tab: SubTiannvStarPowerUI; pass(seconds: number): void } {
  wearSampleSkins();
  const scene = enterTestScene();
  server.push('RoleInfoNty', { lv: 30, career: 1 });
  tell(infos);
  const hub = openPanel<TiannvFamilyUI>(Panel_TiannvFamily, { tabType: Tab_StarPower });
  // Moves the clock, in milliseconds, and then the scene, in seconds, so that both agree on the
  // time that has passed.
  const pass = (seconds: number): void => {
    Clock.ins().advance(seconds * 1000);
    scene.update(seconds);
  };
  return { tab: hub._subLayers.get(Tab_StarPower) as SubTiannvStarPowerUI, pass };
}
/** In the list of stars the maps come first. */
const choose = (tab: SubTiannvStarPowerUI, starId: number): void => tab.starScroller.viewport!.emit(Ev_ItemTap, starId === XINGTU_ID ? 0 : starId);
/**
 * Ticks the automatic draw and emits the change by hand. With nothing else chosen, the target is
 * the part that the current position needs, 101 for the first position of star 1.
 */
function aim(tab: SubTiannvStarPowerUI): void {
  tab.autoXilianCheck.selected = true;
  tab.autoXilianCheck.emit(Ev_Change);
}
/**
 * Answers the latest draw request; one must have been sent before.
 */
const draw = (partId: number, starId = 1, position = 0): void =>
  server.last('AstrologyReq').reply({ xingtuId: starId, availablePartInfo: kv([position, partId]) });

test('a part placed after the base time counts only in a complete suit', () => {
  const placed: [number, number][] = [
    [0, 101],
    [1, 102],
  ];
  const info = { xingtuId: 1, lv: 1, partInfo: kv(...placed), activateTime: kv([0, 50], [1, 200]) };
  // Star 3 is told of only here. The later pushes leave it out, and its level must still be 2 at
  // the end.
  tell([info, { xingtuId: 3, lv: 2 }]);
  const withOne = fc(1);
  // 100 equals the base time, and the limit is inclusive, so the second part now counts as well.
  tell([{ ...info, activateTime: kv([0, 50], [1, 100]) }]);
  const withTwo = fc(1);
  expect(withTwo).toBeGreaterThan(withOne);
  // Parts 102 and 103 are later than the base time but complete the suit. The final sum expects
  // 103 to add just as much as 102 did, which holds for the sample parts.
  tell([{ ...info, partInfo: kv(...placed, [2, 103]), activateTime: kv([0, 50], [1, 200], [2, 200]) }]);
  expect([fc(1) - withTwo, TiannvStarPowerMgr.ins().getXingtuLvById(3)]).toEqual([withTwo - withOne, 2]); // all three count, the others were left alone
});

test('the automatic draw ends with its target, which is placed', () => {
  // Only position 0 is empty, so placing 101 there completes the suit.
  const { tab, pass } = openStars({ xingtuId: 1, partInfo: kv([1, 102], [2, 103]) });
  hold(DRAW, 9);
  aim(tab);
  tab.autoXilianBtn.emit(Ev_Tap);
  // 102 is not the target, so after a second the next request goes out and the count reaches 2.
  draw(102);
  pass(1);
  expect([sent('AstrologyReq'), tab.cancelXilianBtn.visible, tab.isPauseRefreshDots()]).toEqual([2, true, true]);
  draw(101);
  // Far longer than one pause: a draw that had not stopped would show up as a third request.
  pass(9);
  expect([sent('AstrologyReq'), server.last('ReplaceXingtuPartReq').message, tab.isPauseRefreshDots()]).toMatchObject([2, { partIndex: 0 }, false]);
  // The push comes before the reply because placed parts arrive only with it; the suit has to be
  // complete when the answer is handled.
  tell([{ xingtuId: 1, partInfo: kv([0, 101], [1, 102], [2, 103]) }]);
  server.last('ReplaceXingtuPartReq').reply();
  expect(tips).toEqual(['已将天枢设为自动洗练目标', '已得到目标星宿并自动放置', '星宿集齐，套装已激活']);
});

test.each([
  ['the server refuses', () => server.last('AstrologyReq').refuse()],
  ['another position is chosen', (tab: SubTiannvStarPowerUI) => slot(tab, 2).partImg.emit(Ev_Tap)],
  ['another star is chosen', (tab: SubTiannvStarPowerUI) => choose(tab, 2)],
  [
    'the target is taken back',
    (tab: SubTiannvStarPowerUI) => {
      tab.autoXilianCheck.selected = false;
      tab.autoXilianCheck.emit(Ev_Change);
    },
  ],
  ['another tab is shown', (tab: SubTiannvStarPowerUI) => (tab.parent as TiannvFamilyUI).selTab(32)],
])('the automatic draw ends when %s, and nothing is placed', (_, end) => {
  const { tab, pass } = openStars();
  hold(DRAW, 9);
  aim(tab);
  tab.autoXilianBtn.emit(Ev_Tap);
  end(tab);
  // `length` counts declared parameters: the refusing case has none, so it gets no second answer.
  // The others receive the target part late, and it must not be placed.
  if (end.length) draw(101); // a refusal is the answer
  pass(9);
  expect([sent('AstrologyReq'), sent('ReplaceXingtuPartReq'), tab.isPauseRefreshDots()]).toEqual([1, 0, false]);
});
/**
 * Slots are skin parts found by name and count from 1, so point 2 is position 1.
 */
const slot = (tab: SubTiannvStarPowerUI, point: number): StarSlotCell => (tab as unknown as Record<string, StarSlotCell>)[`star1Comp${point}`];

test.each([
  ['the needed part lies there', { partInfo: kv([0, 101]) }, 9, '该星位已得到所需的星宿', false],
  ['the needed part waits to be placed', { availablePartInfo: kv([0, 101]) }, 9, '该星位已得到所需的星宿', false],
  ['there is no stone', {}, 0, '材料不足', true],
])('nothing is drawn when %s', (_, info, held, said, buys) => {
  // A row's `info` adds either a placed or a waiting part to star 1; the row without stones adds
  // nothing.
  const { tab } = openStars({ xingtuId: 1, ...info });
  hold(DRAW, held);
  tab.xilianBtn.emit(Ev_Tap);
  expect([tips, sent('AstrologyReq'), isOpen(Panel_ItemQuickBuy)]).toEqual([[said], 0, buys]);
});

test('a second draw waits for the first, whose part would be lost', () => {
  const { tab } = openStars();
  hold(DRAW, 9);
  for (let i = 0; i < 2; i++) tab.xilianBtn.emit(Ev_Tap);
  expect(sent('AstrologyReq')).toBe(1);
  // A refusal ends the wait just as a reply would, so the next tap sends again.
  server.last('AstrologyReq').refuse();
  tab.xilianBtn.emit(Ev_Tap);
  expect(sent('AstrologyReq')).toBe(2);
});

test('a drawn part is placed once, and not while the next one is on its way', () => {
  const { tab } = openStars({ xingtuId: 1, availablePartInfo: kv([0, 102]) });
  hold(DRAW, 9);
  tab.xilianBtn.emit(Ev_Tap);
  tab.replaceBtn.emit(Ev_Tap);
  // Part 102 is waiting, but a draw is out whose answer will replace it, so nothing is placed.
  expect(sent('ReplaceXingtuPartReq')).toBe(0);
  draw(103);
  // The second tap falls before the first has been answered and sends nothing.
  for (let i = 0; i < 2; i++) tab.replaceBtn.emit(Ev_Tap);
  expect(sent('ReplaceXingtuPartReq')).toBe(1);
});

test('the automatic draw goes on from one that is still out, and ends out of sight', () => {
  const { tab, pass } = openStars();
  hold(DRAW, 9);
  tab.xilianBtn.emit(Ev_Tap);
  aim(tab);
  tab.autoXilianBtn.emit(Ev_Tap);
  // Still one request: the automatic draw waits for the answer to the manual one instead of
  // sending its own.
  expect([sent('AstrologyReq'), tab.cancelXilianBtn.visible]).toEqual([1, true]);
  draw(102);
  pass(1);
  expect(sent('AstrologyReq')).toBe(2);
  // Moving to the level tab ends the automatic draw, so the next answer starts no further request.
  tab.upgradeTabBtn.emit(Ev_Tap);
  draw(102);
  pass(1);
  expect(sent('AstrologyReq')).toBe(2);
});

test('the target can be chosen among the parts of the star; who leaves has none', () => {
  const { tab } = openStars();
  const open = (): TiannvStarPowerSelUI => {
    tab.targetImg.emit(Ev_Tap);
    return UILayerMgr.ins().getUILayer(Panel_TiannvStarPowerSelUI) as TiannvStarPowerSelUI;
  };
  const panel = open();
  // One pair per row: chosen, recommended. The rows are fetched anew at each call, since a choice
  // replaces their data.
  const marks = (): boolean[][] => rowsOf(panel.scroller, TiannvStarPowerSelItem_IR).map((row) => [row.selImg.visible, row.recommendImg.visible]);
  // Choosing the third part moves the first mark only; the recommendation stays with the part that
  // position 0 needs.
  rowsOf(panel.scroller, TiannvStarPowerSelItem_IR)[2].bgImg.emit(Ev_Tap);
  expect(marks()).toEqual([
    [false, true],
    [false, false],
    [true, false],
  ]);
  panel.confirmBtn.emit(Ev_Tap);
  expect([tab.targetNameLabel.text, tab.autoXilianBtn.visible]).toEqual(['天玑', true]);
  // Opened again and closed without confirming: the target confirmed a moment ago is cleared too.
  open().bgComp.closeBtn!.emit(Ev_Tap);
  expect([tab.targetNameLabel.text, tab.autoXilianBtn.visible, TiannvStarPowerMgr.ins().getTargetPartId()]).toEqual(['', false, 0]);
});

/**
 * The sample has six stars, and the maps open only when all of them are at their top.
 */
const allAt = (lv: number): Star[] => [1, 2, 3, 4, 5, 6].map((xingtuId) => ({ xingtuId, lv }));

test('the star maps open with the last star at its top; each waits for the one before it', () => {
  // Star 1 is taken out of the full list and added one level lower, so it alone keeps the maps
  // closed.
  const { tab, pass } = openStars(...allAt(TOP).slice(1), { xingtuId: 1, lv: TOP - 1 });
  choose(tab, XINGTU_ID);
  expect([tips, tab.xingTuGrp.visible, tab.starGrp.visible]).toEqual([['六个星座全部满级后开启星图'], false, true]);
  // Naming star 1 is enough, because the other five keep their levels.
  tell([{ xingtuId: 1, lv: TOP }]);
  hold(MAP, 99);
  choose(tab, XINGTU_ID);
  expect([tab.xingTuGrp.visible, tab.xingTuUpBtn.enabled]).toEqual([true, true]);
  pass(1);
  // The second map can be looked at but not raised: stones are plentiful, yet the first map is
  // still below its top.
  tab.xingTuNextBtn.emit(Ev_Tap);
  expect([tab.xingTuTitleImg.source, tab.xingTuUpBtn.enabled]).toEqual(['resource/image/xingtu/name2.png', false]);
});

test('the next level of a star map waits until the server has answered', () => {
  const { tab } = openStars(...allAt(TOP));
  hold(MAP, 99);
  choose(tab, XINGTU_ID);
  const tap = (): number => {
    tab.xingTuUpBtn.emit(Ev_Tap);
    return sent('UpgradeStarMapReq');
  };
  // The second tap finds the first request unanswered and leaves the count at 1.
  expect([tap(), tap()]).toEqual([1, 1]);
  server.last('UpgradeStarMapReq').reply({ mapId: 1, lv: 1 });
  expect([tab.curAttrLabelList[0].text, tap()]).toEqual(['生命：300', 2]);
  // A refusal frees the button too; otherwise the map could not be raised again.
  server.last('UpgradeStarMapReq').refuse();
  expect(tap()).toBe(3);
});

// At level 1, nine stones are enough and one is not, so the star's price lies between the two.
test.each([
  ['a star at its top', TOP, 9, '已满级', ['已达最高等级'], 0],
  ['a star below it', 1, 9, '生命:  40', [], 1],
  ['no stones', 1, 1, '生命:  40', [], 0],
])('the star level: %s', (_, lv, held, next, said, asked) => {
  const { tab } = openStars({ xingtuId: 1, lv });
  hold(STAR, held);
  tab.upgradeTabBtn.emit(Ev_Tap);
  expect(tab.nextUpHpLabel.text).toBe(next);
  tab.upBtn.emit(Ev_Tap);
  expect([tips, sent('UpgradeXingtuReq')]).toEqual([said, asked]);
});

test.each([
  ['a level that is too low', 0, 3, '未激活效果：受到的伤害降低3%。', ''],
  ['a part that is missing', 1, 2, '未激活效果：受到的伤害降低3%。', ''],
  ['all of it', 1, 3, '当前效果：受到的伤害降低3%。', '下级效果：受到的伤害降低6%。（星座3级激活）'],
  ['the last skill', 3, 3, '当前效果：受到的伤害降低6%。', '已达最高等级'],
])('the suit skill with %s', (_, lv, count, now, next) => {
  // `slice` places the first `count` parts: with 2, position 2 stays empty and the suit is
  // incomplete.
  const { tab } = openStars({ xingtuId: 1, lv, partInfo: kv([0, 101], [1, 102], [2, 103]).slice(0, count) });
  tab.suitTabBtn.emit(Ev_Tap);
  // A hidden label gives false in place of its text.
  expect([tab.curSkillDescLabel.text, tab.nextSkillDescLabel.visible && tab.nextSkillDescLabel.text]).toEqual([now, next || false]);
});

test.each([
  ['a draw for an empty position', DRAW, 1, [], true],
  ['a star level', STAR, 1, [{ xingtuId: 1, lv: 0 }], true],
  ['stones, but nothing to raise', STAR, 9, allAt(TOP), false],
  ['a star map', MAP, 1, allAt(TOP), true],
  ['a star map that is not open', MAP, 9, allAt(TOP - 1), false],
])('the badge of the star power: %s', (_, itemId, count, infos, lit) => {
  server.push('RoleInfoNty', { lv: 30, career: 1 });
  // All three items start at 0, so nothing can be paid for and the badge is dark at first.
  // Whatever lights it afterwards comes from the one item that the row hands out.
  for (const id of [DRAW, STAR, MAP]) hold(id, 0);
  tell(infos);
  DotMgr.ins().initDotTree();
  const before = DotMgr.ins().isDotActive(Badge.StarPower);
  // Only the count changes here, after the dot tree is built, so the badge must follow the bag by
  // itself. Nine star stones light nothing when all stars are at their top, and nine map stones
  // light nothing while the maps are closed.
  hold(itemId, count);
  expect([before, DotMgr.ins().isDotActive(Badge.StarPower)]).toEqual([false, lit]);
});
