/*
 * Plays the seal pages against a test server. A test pushes its state with the helpers below,
 * opens one tab, taps buttons and then compares labels, tips and the requests that were sent.
 * Where exact bonuses matter, it registers small tables of its own first.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, pass, tips } from '../../../../testing/client';
import { hold, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { AttrType_Coin, AttrType_Gold } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import { Panel_ItemQuickBuy, Panel_ShenyinUI } from '../../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../../platform/events';
import type { ShenyinUI } from './ShenyinUI';
import { ShenyinCfg } from './ShenyinCfg';
import { ShenyinMgr } from './ShenyinMgr';
import { canRaiseShenyin, canRaiseZhenqi, canTakePosition } from './steps';
import type { SubShenyinUI } from './SubShenyinUI';
import type { SubShenyinZhenlingUI } from './SubShenyinZhenlingUI';
import type { SubZhenlingUI } from './SubZhenlingUI';
import type { SubZhenqiUI } from './SubZhenqiUI';
import * as Tab from './tabs';

/**
 * Pays for feedings, for the break of a seal and for the steps of a spirit; altars have the two
 * items after it.
 */
const STONE = 12901;
const ALTAR_STONE = 12902;
const ALTAR_BREAK = 12903;
/**
 * Gold is 0 unless given, so a test that needs the server to buy something has to name it.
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
 * The place of an argument is the seal: `seals(0, 0, 30)` leaves seals 1 and 2 inactive and puts
 * seal 3 at level 30.
 */
const seals = (...lvs: number[]): void => server.push('ZhenfaInfoNty', { libs: lvs.map((lv, i) => ({ type: i + 1, lv, exp: 0 })) });
const altar = (stage: number, lv: number): void => server.push('ZhenqiInfoNty', { libs: [{ type: 1, stage, lv }] });
const spirits = (...stages: number[]): void => server.push('ZhenlingInfoNty', { libs: stages.map((stage, i) => ({ type: i + 1, exp: 0, stage })) });
/**
 * `count` is the number of open positions, and the types fill them from the first: `standing(4, 1,
 * 2, 3)` leaves position 4 open and empty.
 */
const standing = (count: number, ...types: number[]): void =>
  server.push('ShenZhenInfoNty', { count, info: types.map((cv, i) => ({ ck: i + 1, cv })) });
/**
 * The cast is not checked, so the page type that a caller names must match the tab.
 */
const open = <Page extends AnyPanel>(tabType: number): Page => openPanel<ShenyinUI>(Panel_ShenyinUI, { tabType })._subLayers.get(tabType) as Page;

// Enough coin that it stands in the way only where a test empties the purse itself.
beforeEach(() => purse(99_999));

test('the bonus grows at some levels, and the one in force shows beside the next', () => {
  // The values of levels 1 to 8. They rise at 3, 5 and 8, which are the expected break levels; at
  // level 7 the 250 in force reads 2.5% and the 400 of level 8 reads 4%.
  const bonuses = [0, 0, 100, 100, 250, 250, 250, 400];
  IntfcProxy.getCnfMgr().registerTables({
    zhenfa: Object.fromEntries(bonuses.map((attrval4, i) => [i, { type: 1, lv: i + 1, up_exp: 9, attrtype4: 11, attrval4 }])),
  });
  enterTestScene();
  seals(7);
  const page = open<SubShenyinUI>(Tab.Tab_Shenyin);
  expect(ShenyinCfg.ins().getBreakLvs(1)).toEqual([3, 5, 8]);
  expect([page.jpAttrLabel.text, page.nextJpAttrLabel.text, page.nextJpLvLabel.text]).toEqual(['增伤+2.5%', '增伤+4%', '(8级激活)']);
  // Level 8 is the last in the table: no next bonus is shown and the bar is full.
  seals(8);
  expect([page.nextUpAttrGrp.visible, page.expValBar.value / page.expValBar.maximum]).toEqual([false, 1]);
});

test('ten feedings need ten prices: the shop offers what is missing, or the server buys it', () => {
  enterTestScene();
  purse(0, 10);
  seals(1);
  // Ten feedings take ten stones, so five are missing.
  hold(STONE, 5);
  const page = open<SubShenyinUI>(Tab.Tab_Shenyin);
  page.upgradeTenBtn.emit(Ev_Tap);
  const offered = UILayerMgr.ins().getUILayer(Panel_ItemQuickBuy)?.data;
  page.upgradeAutoBuyBtn.selected = true;
  page.upgradeAutoBuyBtn.emit(Ev_Change);
  page.upgradeTenBtn.emit(Ev_Tap);
  expect([offered, server.last('ZhenfaUpgradeReq').message]).toMatchObject([
    { itemId: STONE, buyCount: 5 },
    { type: 1, count: 10, isAuto: true },
  ]);
  server.last('ZhenfaUpgradeReq').reply();
  // The box is still ticked, but with enough stones in the bag nothing has to be bought, and
  // `isAuto` stays false.
  hold(STONE, 99);
  page.upgradeTenBtn.emit(Ev_Tap);
  expect(server.last('ZhenfaUpgradeReq').message.isAuto).toBe(false);
});

test('each outcome of a feeding has its tip, and a price that the top lacks is not free', () => {
  enterTestScene();
  // Seal 1 is there to be fed; seal 2 is already at its top.
  seals(1, 32);
  hold(STONE, 99);
  const page = open<SubShenyinUI>(Tab.Tab_Shenyin);
  page.upgradeTenBtn.emit(Ev_Tap);
  // `ck` is the exp of one feeding and `cv` how often it came: 8 times 10 makes the 80 of the
  // first tip, and 20 is double the usual 10.
  const logs = [
    { ck: 10, cv: 8 },
    { ck: 20, cv: 2 },
  ];
  server.last('ZhenfaUpgradeReq').reply({ lib: { type: 1, lv: 3, exp: 4 }, logs });
  expect([tips, page.lvLabel.text, page.expValLabel.text]).toEqual([['提升8次，获得80点经验', '2次暴击！20点经验变为2倍'], '3', '4/16']);
  page.shenyinCompList[1].emit(Ev_Tap);
  page.upgradeOneBtn.emit(Ev_Tap);
  // Still one request in all: the tap on the second seal brought a tip and sent nothing.
  expect([tips.at(-1), server.sent.length, canRaiseShenyin(2)]).toEqual(['已达最高等级', 1, false]);
});

test('a level without exp waits for its break, which is sent once', () => {
  enterTestScene();
  seals(4);
  // One short of the price of 5, so the button shows but is disabled.
  hold(STONE, 4);
  const page = open<SubShenyinUI>(Tab.Tab_Shenyin);
  const shown = (): boolean[] => [page.activeGrp, page.detailedGrp, page.breakGrp].map(({ visible }) => visible);
  expect([shown(), page.breakBtn.enabled]).toEqual([[false, false, true], false]);
  hold(STONE, 5);
  expect(page.breakBtn.enabled).toBe(true);
  page.breakBtn.emit(Ev_Tap);
  // Tapped again before the reply, which must not send a second break.
  page.breakBtn.emit(Ev_Tap);
  expect(server.sent.map(({ name }) => name)).toEqual(['ZhenfaBreakReq']);
  server.last('ZhenfaBreakReq').reply({ lib: { type: 1, lv: 5, exp: 0 } });
  expect(shown()).toEqual([false, true, false]);
});

test('spirits in the formation give more the more seals stand there', () => {
  const bonus = (type: number, attrval4: number): object => ({ type, lv: 1, attrtype4: 1, attrval4 });
  IntfcProxy.getCnfMgr().registerTables({
    zhenfa_puppet: { 1: bonus(1, 120), 2: bonus(2, 0), 3: bonus(3, 250), 4: bonus(4, 100) },
    zhenfa_godarray_chain: { 1: { percentage: 15 }, 3: { percentage: 20 } },
  });
  enterTestScene();
  // Seal 2 is inactive, and its spirit has a bonus of 0, so it gets no line below.
  seals(30, 0, 30, 30);
  spirits(1, 1, 1, 1);
  standing(4, 1, 2, 3);
  const page = open<SubShenyinZhenlingUI>(Tab.Tab_Zhenwei);
  // The cells themselves are kept, so `lines[0]` shows the new text after the later pushes.
  const lines = page.attrValCompList.slice(0, 3).filter(({ visible }) => visible);
  // Three seals add 20 per cent: 120 becomes 144, shown as 14‰, and 250 becomes 300, shown as 30‰.
  expect(lines.map(({ attrValLabel }) => attrValLabel.text)).toEqual(['生命+14‰', '生命+30‰']);
  // Seals 1 and 2 already stand in the formation; seal 4 does not, and the fourth position is
  // empty.
  expect([1, 2, 4].map(canTakePosition)).toEqual([false, false, true]);
  // Without a stage of its spirit, seal 4 may not stand there even though a place is left.
  spirits(1, 1, 1, 0);
  expect(canTakePosition(4)).toBe(false);
  spirits(1, 1, 1, 1);
  // Now three positions are open and all are taken.
  standing(3, 1, 2, 3);
  expect(canTakePosition(4)).toBe(false);
  // Alone, seal 4 gets the 15 per cent for one seal, so its 100 becomes 115. In floating point 100
  // * 1.15 falls just below that, and a plain rounding of its tenth would give 11.
  standing(3, 4);
  expect(lines[0].attrValLabel.text).toBe('生命+12‰'); // 11.5, in spite of 100 * 1.15
});

test('when all positions are open, none is paid for', () => {
  enterTestScene();
  standing(8);
  // Plenty of the item is held, so a lack of it can't be why nothing is sent.
  hold(12904, 99);
  open<SubShenyinZhenlingUI>(Tab.Tab_Zhenwei).addBtn.emit(Ev_Tap);
  expect([tips, server.sent]).toEqual([['阵位已全部开启'], []]);
});

test('the chosen seal goes to the position that is tapped, and a position that is not open takes none', () => {
  enterTestScene();
  // Seal 3 is the only active one and thus comes first in the strip, which makes it the chosen
  // one.
  seals(0, 0, 30);
  const page = open<SubShenyinZhenlingUI>(Tab.Tab_Zhenwei);
  // The list counts from 0 and positions from 1, hence index 2 in the request.
  page.zhenweiCompList[1].emit(Ev_Tap);
  const asked = server.last('ShenZhenChangeReq');
  asked.reply();
  expect([asked.message, tips, page.zhenweiCompList[8].touchEnabled]).toMatchObject([{ index: 2, type: 3 }, ['震雷印已登上天璇阵位'], false]);
});

test('a run raises one stage of a spirit; a refusal ends it too', () => {
  const scene = enterTestScene();
  seals(1);
  spirits(0);
  hold(STONE, 9);
  const page = open<SubZhenlingUI>(Tab.Tab_Zhenling);
  const ends: unknown[] = [];
  for (const answer of [
    (): void => server.last('ZhenlingUpgradeReq').reply({ type: 1, stage: 1, exp: 0 }),
    (): void => server.last('ZhenlingUpgradeReq').refuse(9),
  ]) {
    page.autoUpgradeBtn.emit(Ev_Tap);
    // The stage is still 0 and exp is above 0, so the run has to go on. In the second round this
    // also takes the spirit back from stage 1.
    server.last('ZhenlingUpgradeReq').reply({ type: 1, stage: 0, exp: 10 });
    // Gives the run time to send its second request, which `answer` then settles.
    pass(scene, 1);
    answer();
    // A run that had not ended would send a third request here; the totals of 2 and 4 show that
    // none did.
    pass(scene, 1);
    ends.push([server.sent.length, page.cancelUpgradeBtn.visible, page.isPauseRefreshDots()]);
  }
  expect(ends).toEqual([
    [2, false, false],
    [4, false, false],
  ]);
});

test('what keeps a spirit from rising is told in its order', () => {
  enterTestScene();
  seals(0);
  purse(0);
  const page = open<SubZhenlingUI>(Tab.Tab_Zhenling);
  page.upgradeBtn.emit(Ev_Tap);
  seals(1);
  page.upgradeBtn.emit(Ev_Tap);
  // The purse is still empty, yet the tip is now that of the top, which is asked about before
  // coin.
  spirits(3);
  page.upgradeBtn.emit(Ev_Tap);
  expect([tips, server.sent, UILayerMgr.ins().getUILayer(Panel_ItemQuickBuy)]).toEqual([
    ['请先激活该神印', '铜钱不足', '已达最高等级'],
    [],
    undefined,
  ]);
});

// The columns are stage, level, the item held, whether the upgrade and break buttons show, and
// whether the altar can rise. Stage 1 at level 9 is the end of the table.
test.each([
  ['a level', 0, 8, ALTAR_STONE, [true, false], true],
  ['the break into the next stage', 0, 9, ALTAR_BREAK, [true, true], true],
  ['nothing above the last level', 1, 9, ALTAR_BREAK, [true, false], false],
])('next for an altar: %s', (_what, stage, lv, itemId, buttons, can) => {
  enterTestScene();
  // The seal is inactive on purpose: its altar must rise all the same.
  seals(0);
  altar(stage, lv);
  hold(itemId, 9);
  const page = open<SubZhenqiUI>(Tab.Tab_Zhenqi);
  expect([[page.upgradeBtn.visible, page.breakBtn.visible], canRaiseZhenqi(1)]).toEqual([buttons, can]);
  const button = page.breakBtn.visible ? page.breakBtn : page.upgradeBtn;
  for (let i = 0; i < 2; i++) button.emit(Ev_Tap); // the second tap would take another item
  expect(server.sent.map(({ message }) => message)).toMatchObject(can ? [{ type: 1, isAuto: false }] : []);
});

test('a badge goes out with the reply that has used up its reason', () => {
  // The badge is read before any page is open, so it comes from the pushed state alone.
  DotMgr.ins().initDotTree();
  seals(0);
  hold(12911, 5);
  const before = DotMgr.ins().isDotActive(Badge.ShenyinPage);
  enterTestScene();
  open<SubShenyinUI>(Tab.Tab_Shenyin).activeBtn.emit(Ev_Tap);
  // The bag is emptied ahead of the reply, as the activation has spent the items.
  hold(12911, 0);
  server.last('ZhenfaActivityReq').reply({ lib: { type: 1, lv: 1, exp: 0 } });
  expect([before, ShenyinMgr.ins().isShenyinActive(1), DotMgr.ins().isDotActive(Badge.ShenyinPage)]).toEqual([true, true, false]);
});
