/*
 * Exercises the magic rings from the outside: state arrives as server pushes, the panels are
 * worked by taps, and the checks read labels, badges, tips and the requests that reached the test
 * server. `own` and `hold` put rings and bag items in place before the tap that depends on them.
 * Where a successful reply matters, a test pushes the new state first and then answers the
 * request, because replies carry no data. The choice of food lives in `MagicMgr`, so the feeding
 * panel, the selection list and `chosen` share one state.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { AttrType_Gold, AttrType_GoldBind, AttrType_MagicAtk, AttrType_XianAtk, AttrType_XianAtk0 } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../../ids/costs';
import type { Messages } from '../../../ids/messages';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Change, Ev_ItemTap } from '../../../platform/events';
import { MagicMgr } from '../magic/MagicMgr';
import type { MagicUI } from '../magic/MagicUI';
import { Tab_Ring } from '../magic/tabs';
import * as Kind from './dotKinds';
import { MagicRingItem_IR } from './MagicRingItem_IR';
import type { MagicRingLightUpUI } from './MagicRingLightUpUI';
import type { MagicRingTipinSelUI } from './MagicRingTipinSelUI';
import type { MagicRingTipinUI } from './MagicRingTipinUI';
import { MagicRingUpgradeItem_IR } from './MagicRingUpgradeItem_IR';
import type { SubMagicRingUI } from './SubMagicRingUI';
import { FEED_SHOW } from './values';

type Ring = Partial<Messages['MagicRingInfoNty']['rings'][number]>;
/**
 * Item ids. In these tests souls pay for levels, starstones for single lights and breakstones for
 * a break.
 */
const SOUL = 13801;
const STARSTONE = 13802;
const BREAKSTONE = 13803;
/**
 * Either of these two activates ring 1; the ring item is also food once that ring is active.
 */
const FIRE_RING = 13811;
const FIRE_GIFT = 13815;
/**
 * Food only. One sand is worth 10 experience, and a crystal is worth more, so it is chosen before
 * sand.
 */
const SAND = 13821;
const CRYSTAL = 13822;
const FIRE_CHIP = 13831;
/** What fills a ring. */
const FULL = 6000;
const mgr = (): MagicMgr => MagicMgr.ins();
/**
 * `count` is the new total of the entry, not an increase: holding 9 and then 2 leaves 2. Items
 * that are not named keep their count, so using one up takes an explicit 0. The entry id equals
 * the item id, which lets `chosen` be compared by item.
 */
const hold = (items: Record<number, number>): void => {
  for (const [itemId, count] of Object.entries(items)) server.push('BagItemChangeNty', { id: Number(itemId), itemId: Number(itemId), count });
};
/**
 * The position gives the type, so the first ring is type 1. The spread comes last, which lets a
 * case override `active`.
 */
const own = (...rings: Ring[]): void =>
  server.push('MagicRingInfoNty', { rings: rings.map((ring, i) => ({ typeId: i + 1, active: true, ...ring })) });
function openTab(): SubMagicRingUI {
  const hub = openPanel<MagicUI>(Panel.Panel_MagicUI);
  hub.selTab(Tab_Ring);
  return hub._subLayers.get(Tab_Ring) as SubMagicRingUI;
}
const openTipin = (): MagicRingTipinUI => openPanel(Panel.Panel_MagicRingTipinUI, { typeId: 1 });
/** Bag entry to units. */
const chosen = (): Record<number, number> =>
  Object.fromEntries(
    mgr()
      .getUpgradeSelItems()
      .map(({ ck, cv }) => [ck, cv]),
  );

beforeEach(() => {
  enterTestScene();
  // With gold of both kinds at hand, a request that is not sent is held back by the items and not
  // by an empty purse.
  server.push('RoleAttrChangedNty', { attrs: [AttrType_Gold, AttrType_GoldBind].map((ck) => ({ ck, cv: 1000 })) });
});

// Each pair is an attribute type and its value. At level 2 with two lights lit, the third light
// gives 180 and 6, and the same light one level higher gives 360 and 12. With six lit, the values
// are those of the break instead.
test.each<[name: string, ring: Ring, now: number[][], next: number[][]]>([
  [
    'a new ring shows what its first light raises',
    {},
    [
      [1, 0],
      [21, 0],
    ],
    [
      [1, 60],
      [21, 2],
    ],
  ],
  [
    'the third light of the third level',
    { lightLv: 2, lights: 2 },
    [
      [1, 180],
      [21, 6],
    ],
    [
      [1, 360],
      [21, 12],
    ],
  ],
  [
    'with all lights lit the break',
    { lightLv: 1, lights: 6 },
    [
      [21, 15],
      [28, 10],
    ],
    [
      [21, 30],
      [28, 20],
    ],
  ],
])('the next step of the lights: %s', (_, ring, now, next) => {
  own(ring);
  // Sorted by attribute type, so the order in which the manager lists them does not matter.
  const sorted = (lv: number): unknown => [...mgr().getMagicRingLightUpAttrs(1, lv)].toSorted(([a], [b]) => a - b);
  expect([sorted(ring.lightLv ?? 0), sorted((ring.lightLv ?? 0) + 1)]).toEqual([now, next]);
});

test('lights of finished levels add up, a break counts once; a ring that is not active gives nothing', () => {
  own({ lightLv: 2, lights: 1 }, { active: false, lightLv: 2 });
  const total = mgr().getMagicRingLightUpTotalAttrs(1, 2);
  // Levels 0 and 1 are finished and give each attribute three lights of 2 and three of 4. The one
  // light of level 2 adds 6 to the first attribute only. The break adds 30 and 20 as reached, not
  // summed over the levels: 54 and 38 in all.
  expect([total.get(AttrType_XianAtk), total.get(AttrType_MagicAtk)]).toEqual([3 * 2 + 3 * 4 + 6 + 30, 3 * 2 + 3 * 4 + 20]);
  // With `true` the light of the unfinished level is left out, so 54 becomes 48.
  expect(mgr().getMagicRingLightUpTotalAttrs(1, 2, true).get(AttrType_XianAtk)).toBe(3 * 2 + 3 * 4 + 30);
  // An inactive ring still yields both attributes, at 0, rather than an empty map.
  expect([...mgr().getMagicRingLightUpTotalAttrs(2, 2)]).toEqual([
    [AttrType_XianAtk, 0],
    [AttrType_XianAtk0, 0],
  ]);
});

test('the total counts all that the active rings show, and nothing of others', () => {
  own({ lv: 3, exp: FULL, lightLv: 1 }, { lv: 2, lights: 3 }, { active: false, exp: FULL });
  const tab = openTab();
  // Every tap rewrites the same label, so the value has to be read before the next row is tapped.
  const shown = rowsOf(tab.auxScroller, MagicRingItem_IR).map((_row, i) => {
    tab.auxScroller.viewport!.emit(Ev_ItemTap, i);
    return tab.inactImg.visible ? 0 : Number(tab.fcComp.fcLabel.text);
  });
  expect([tab.actCntLabel.text, Number(tab.totalFcLabel.text)]).toEqual(['2', shown.reduce((sum, fc) => sum + fc, 0)]);
  // Keeps the sum above from passing merely because each ring shows 0.
  expect(shown.filter((fc) => fc > 0)).toHaveLength(2);
});

test('a ring rises with its item; what is missing is bought for gold, never for bound gold', () => {
  own({ lv: 2 });
  hold({ [SOUL]: 1 });
  const tab = openTab();
  tap(tab.upgradeBtn);
  // One soul does not cover the step from level 2, and without the check box nothing is bought.
  expect(sent('MagicRingUpReq')).toBe(0);
  tab.autoBuyCheck.selected = true;
  tab.autoBuyCheck.emit(Ev_Change);
  tap(tab.upgradeBtn);
  expect(server.last('MagicRingUpReq').message).toMatchObject({ typeId: 1, costType: Cost_AutoBuyGold, upgradeType: 1 });
  // The push comes before the reply, so the panel already knows the highest level when the button
  // is free again. The next tap then gives a tip and no second request.
  own({ lv: 10 });
  server.last('MagicRingUpReq').reply();
  tap(tab.upgradeBtn);
  expect([sent('MagicRingUpReq'), tips.at(-1)]).toEqual([1, '已达最高等级']);
});

test('a refusal ends the automatic run, and so does another ring', () => {
  // Two rings are needed, since the second way to end the run taps row 1.
  own({}, {});
  hold({ [SOUL]: 99 });
  const tab = openTab();
  // The endings are functions so that `server.last` is looked up after the tap that made the
  // request. The second round also shows that a run can start again after a refusal.
  for (const end of [() => server.last('MagicRingUpReq').refuse(), () => tab.auxScroller.viewport!.emit(Ev_ItemTap, 1)]) {
    tap(tab.autoUpgradeBtn);
    expect(tab.cancelUpgradeBtn.visible).toBe(true);
    end();
    expect([tab.cancelUpgradeBtn.visible, tab.isPauseRefreshDots()]).toEqual([false, false]);
  }
});

test('whichever item the bag holds activates a ring, once', () => {
  own({ active: false });
  const tab = openTab();
  const rows = rowsOf(tab.auxScroller, MagicRingItem_IR);
  // The row is found by ring id, as the list need not follow the order of the push.
  tab.auxScroller.viewport!.emit(
    Ev_ItemTap,
    rows.findIndex(({ data }) => data.id === 1),
  );
  expect([tab.actItemCostLabel.text, tab.actGrp.visible, tab.lightUpBtn.visible]).toEqual(['(0/1)', true, false]);
  tap(tab.activeBtn);
  expect(sent('MagicRingActiveReq')).toBe(0);
  hold({ [FIRE_GIFT]: 2 });
  tap(tab.activeBtn);
  tap(tab.activeBtn);
  // `typeId` carries the item that was held, here the gift, and not ring type 1. The second tap
  // came before the reply and sent nothing.
  expect([sent('MagicRingActiveReq'), server.last('MagicRingActiveReq').message]).toMatchObject([1, { typeId: FIRE_GIFT }]);
  own({});
  server.last('MagicRingActiveReq').reply();
  expect([tab.upgradeGrp.visible, UILayerMgr.ins().hasUILayer(Panel.Panel_UnlockNewFormUI)]).toEqual([true, true]);
});

test('with six lights lit the step is a break, which is sent once', () => {
  own({ lightLv: 1, lights: 6 });
  hold({ [STARSTONE]: 99 });
  const panel = openPanel<MagicRingLightUpUI>(Panel.Panel_MagicRingLightUpUI, { typeId: 1 });
  expect([panel.breakGrp.visible, panel.upgradeGrp.visible]).toEqual([true, false]);
  tap(panel.breakBtn);
  // Starstones alone do not pay for a break, however many there are.
  expect(sent('MagicRingUpReq')).toBe(0);
  hold({ [BREAKSTONE]: 9 });
  tap(panel.breakBtn);
  tap(panel.breakBtn);
  expect([sent('MagicRingUpReq'), server.last('MagicRingUpReq').message]).toMatchObject([1, { costType: Cost_ItemOnly, upgradeType: 3 }]);
  server.last('MagicRingUpReq').refuse();
  tap(panel.breakBtn);
  // A refusal frees the button, so the same break can be asked for again.
  expect(sent('MagicRingUpReq')).toBe(2);
  own({ lightLv: 2 });
  server.last('MagicRingUpReq').reply();
  tap(panel.upgradeBtn);
  expect(server.last('MagicRingUpReq').message).toMatchObject({ upgradeType: 2 });
});

test('many taps light the last light once', () => {
  own({ lights: 5 });
  hold({ [STARSTONE]: 99 });
  const panel = openPanel<MagicRingLightUpUI>(Panel.Panel_MagicRingLightUpUI, { typeId: 1 });
  tap(panel.upgradeBtn);
  tap(panel.upgradeBtn);
  // The first request is still unanswered, so the second tap is ignored although 99 starstones are
  // held.
  expect(sent('MagicRingUpReq')).toBe(1);
});

test('at the last level all lights are lit and nothing is sent', () => {
  // `lights` is left out on purpose: the sixth light must show as lit because of the level alone.
  own({ lightLv: 5 });
  const panel = openPanel<MagicRingLightUpUI>(Panel.Panel_MagicRingLightUpUI, { typeId: 1 });
  const groups = [panel.upgradeGrp, panel.breakGrp, panel.maxLvLabel2, panel.maxLvLabel, panel.nextAttrsLabel, panel.lightImgList[5]];
  expect(groups.map(({ visible }) => visible)).toEqual([false, false, true, true, false, true]);
  tap(panel.upgradeBtn);
  expect([sent('MagicRingUpReq'), tips.at(-1)]).toEqual([0, '已达最高等级']);
});

test('the richest food is chosen first, and no more than the ring can use', () => {
  own({ exp: FULL - 130 });
  hold({ [SAND]: 50, [CRYSTAL]: 1, [FIRE_RING]: 1 });
  const panel = openTipin();
  tap(panel.oneKeyAddBtn);
  // The ring lacks 130. Ring and crystal leave a gap that one sand of 10 does not close and a
  // second one does.
  expect(chosen()).toEqual({ [FIRE_RING]: 1, [CRYSTAL]: 1, [SAND]: 2 });
  // Places fill in the order of choice, so sand stands third, with its two units in one place, and
  // the fourth still offers to add.
  expect([panel.magicCompList[2].cntLabel.text, panel.magicCompList[3].addImg.visible]).toEqual(['2', true]);
});

test('a ring eats what was chosen at the tap, once; then the places are empty', () => {
  own({});
  hold({ [SAND]: 5 });
  const panel = openTipin();
  tap(panel.upBtn);
  Clock.ins().step(FEED_SHOW);
  // With nothing chosen, even waiting out the show sends no request.
  expect(sent('MagicRingTipinReq')).toBe(0);
  tap(panel.oneKeyUpgradeBtn);
  tap(panel.upBtn);
  Clock.ins().step(FEED_SHOW);
  tap(panel.upBtn);
  Clock.ins().step(FEED_SHOW);
  expect([sent('MagicRingTipinReq'), server.last('MagicRingTipinReq').message]).toMatchObject([1, { typeId: 1, items: [{ ck: SAND, cv: 5 }] }]);
  // Two sand are left in the bag, so the empty places below come from the choice being cleared and
  // not from a lack of food.
  hold({ [SAND]: 2 });
  server.last('MagicRingTipinReq').reply();
  expect([chosen(), panel.magicCompList[0].addImg.visible]).toEqual([{}, true]);
});

test('the list adds to what is chosen already, and stops where the ring is full', () => {
  own({ exp: FULL - 95 });
  hold({ [SAND]: 20, [CRYSTAL]: 3 });
  mgr().addUpgradeSelId(SAND, 4);
  const list = openPanel<MagicRingTipinSelUI>(Panel.Panel_MagicRingTipinSelUI, { typeId: 1 });
  // The ring lacks 95, so sand is rounded up to 10 units, of which 4 were chosen before. The label
  // reads 10 chosen, 100 experience.
  expect([chosen(), list.cntLabel.text]).toEqual([{ [SAND]: 10 }, '已选10个，共提供100点经验']);
  const [sand, crystal] = rowsOf(list.magicScroller, MagicRingUpgradeItem_IR);
  tap(crystal!.addBtn);
  expect([chosen(), tips.at(-1)]).toEqual([{ [SAND]: 10 }, '所选材料的经验已足够升至最高等级']);
  // Nine sand give 90, which is 5 short, so one crystal is accepted even though it overshoots.
  tap(sand!.delBtn);
  tap(crystal!.addBtn);
  expect(chosen()).toEqual({ [SAND]: 9, [CRYSTAL]: 1 });
});

test('what has gone from the bag meanwhile is no longer fed', () => {
  hold({ [SAND]: 9 });
  mgr().addUpgradeSelId(SAND, 4);
  hold({ [SAND]: 2 });
  // Four were chosen, but both reads are capped at the 2 that the bag still holds.
  expect([chosen(), mgr().getSelCount()]).toEqual([{ [SAND]: 2 }, 2]);
});

test('after a meal from the list the next one stands ready; closing gives it up', () => {
  own({});
  hold({ [SAND]: 20 });
  const panel = openTipin();
  tap(panel.magicCompList[0]);
  const list = UILayerMgr.ins().getUILayer(Panel.Panel_MagicRingTipinSelUI) as MagicRingTipinSelUI;
  // Opening the list has already chosen all 20 sand, and the feeding panel behind it shows them.
  expect(panel.magicCompList[0].cntLabel.text).toBe('20');
  tap(list.confirmBtn);
  // Confirming sends at once; unlike the feeding panel's own button, it needs no step of the
  // clock.
  expect([list.closed, sent('MagicRingTipinReq')]).toEqual([true, 1]);
  hold({ [SAND]: 0, [CRYSTAL]: 3 });
  server.last('MagicRingTipinReq').reply();
  expect([chosen(), panel.magicCompList[0].cntLabel.text]).toEqual([{ [CRYSTAL]: 3 }, '3']);
  panel.close();
  expect(chosen()).toEqual({});
});

// The flags stand for activation, level, feeding and light, in the order of `kinds` below. A ring
// item lights activation while the ring is inactive and feeding once it is active.
test.each([
  ['an inactive ring', { active: false }, { [FIRE_RING]: 1 }, [true, false, false, false]],
  ['all that can be raised', {}, { [FIRE_RING]: 1, [SOUL]: 9, [STARSTONE]: 9 }, [false, true, true, true]],
  ['light items do not pay for the break', { lights: 6 }, { [STARSTONE]: 9 }, [false, false, false, false]],
  [
    'a ring at its end',
    { lv: 10, exp: FULL, lightLv: 5 },
    { [FIRE_RING]: 1, [SOUL]: 9, [STARSTONE]: 9, [BREAKSTONE]: 9 },
    [false, false, false, false],
  ],
])('badges: %s', (_, ring, items, lit) => {
  DotMgr.ins().initDotTree();
  own(ring);
  hold(items);
  const kinds = [Kind.Dot_RingActive, Kind.Dot_RingUp, Kind.Dot_RingFeed, Kind.Dot_RingLight];
  expect(kinds.map((kind) => DotUtil.isMagicDotActive(1, kind))).toEqual(lit);
  // The ring's own badge is lit exactly when one of the four below it is.
  expect(DotUtil.isMagicDotActive(1, Kind.Dot_Ring)).toBe(lit.includes(true));
});
test('complete chips light the way to the compose panel', () => {
  DotMgr.ins().initDotTree();
  // Ten chips make a complete set, so nine must stay dark.
  hold({ [FIRE_CHIP]: 9 });
  expect(DotMgr.ins().isDotActive(Badge.MagicRingCompose)).toBe(false);
  hold({ [FIRE_CHIP]: 10 });
  expect(DotMgr.ins().isDotActive(Badge.MagicRingCompose)).toBe(true);
});
