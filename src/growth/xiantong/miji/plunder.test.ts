/*
 * Plays the plunder of fragments from end to end: composing, buying challenges, quick fights,
 * protection, the cards after a win and the badges. Server notices set the state, taps or updates
 * set things going, and the requests, tips and open panels are compared afterwards. Before each
 * test the role has 5000 gold and 3 challenges, given before the scene is entered; a test that
 * needs other numbers pushes a new notice before it opens its panel. Much of the state sits in the
 * shared MijiFightMgr, so some tests set or clear it directly.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, isOpen, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { playPlunder } from '../../../../sample/miji/panels';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { NetTimer } from '../../../app/NetTimer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { showResult } from '../../../battle/stage/results';
import type { Scene } from '../../../boot/Scene';
import { BagType_Xiantong } from '../../../common/item/itemTypes';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import * as Rules from '../../../dot/rules/miji';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { MathUtil } from '../../../engine/MathUtil';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import { FightType_MijiFight } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { MijiFightMgr } from './MijiFightMgr';
import { MijiFightUtil } from './MijiFightUtil';
import type { XiantongMijiAvoidWarUI } from './XiantongMijiAvoidWarUI';
import type { XiantongMijiComposeUI } from './XiantongMijiComposeUI';
import type { XiantongMijiFightWinUI } from './XiantongMijiFightWinUI';
import type { XiantongMijiQuickFightUI } from './XiantongMijiQuickFightUI';

/** Book 11301 has all its fragments; of 11302 the last two are missing. */
const COMPLETE = 11301;
const LACKING = 11302;
const THIRD = 11333;
const FOURTH = 11334;
/**
 * Fetched at each use, since confirming one question may bring up another.
 */
const question = (): ConfirmUI => UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI;
const sent = (name: string): Record<string, unknown>[] => server.sent.filter((one) => one.name === name).map(({ message }) => message);
/**
 * Level 4 is enough for a quick plunder, as the test with level 3 shows by contrast. Level 30 and
 * capacity 10000 are what the chances to win are measured against.
 */
const rich = (gold: number, vip = 4): void =>
  server.push('RoleInfoNty', { id: 7, lv: 30, vip, fighting: 10_000, attrs: [{ ck: AttrType_Gold, cv: gold }] });
/**
 * Each call states all three numbers anew: `tell(0)` also puts the purchases back to 0, so buying
 * is still possible then.
 */
const tell = (currentAvaiableCount: number, challengeBuy = 0, recoveryTick = 0): void =>
  server.push('ChestFightInfoNty', { chestTujian: [COMPLETE, LACKING], challengeInfo: { currentAvaiableCount, challengeBuy, recoveryTick } });
let scene: Scene;
/**
 * The panel is opened twice. The book is picked through the index in the manager, which is set
 * after the first opening together with the flag of a return from battle; the second opening then
 * takes it up.
 */
const open = (mijiId: number): XiantongMijiComposeUI => {
  const panel = openPanel<XiantongMijiComposeUI>(Panel.Panel_XiantongMijiComposeUI);
  // the better book stands first
  MijiFightMgr.ins().setSelMijiIndex(mijiId === COMPLETE ? 1 : 0);
  // The flag serves for one opening: the first test below finds it false again afterwards.
  MijiFightMgr.ins().setIsAfterBattle(true);
  panel.close();
  return openPanel<XiantongMijiComposeUI>(Panel.Panel_XiantongMijiComposeUI);
};
beforeEach(() => {
  playPlunder();
  rich(5000);
  tell(3);
  scene = enterTestScene();
});

test('a book with all its fragments is composed once; a missing one leads to those who have it', () => {
  const complete = open(COMPLETE);
  expect(MijiFightMgr.ins().getIsAfterBattle()).toBe(false);
  tap(complete.composeBtn);
  // The first request is still unanswered, so this second tap must not send another.
  tap(complete.composeBtn);
  expect(sent('ChestFightMergeReq')).toEqual([{ chestId: COMPLETE }]);
  server.last('ChestFightMergeReq').reply();
  tap(complete.composeBtn); // by now it stands for the first book
  expect(isOpen(Panel.Panel_ConfirmUI)).toBe(false);
  complete.close();
  const lacking = open(LACKING);
  expect([lacking.mijiFragCompList[0], lacking.mijiFragCompList[2]].map(({ cntLabel, dotImg }) => [cntLabel.text, dotImg.visible])).toEqual([
    ['1/1', false],
    ['0/1', true],
  ]);
  tap(lacking.composeBtn);
  // A question shows one of two confirm buttons, so the visible one is tapped.
  tap(question().confirmBtn.visible ? question().confirmBtn : question().confirmTickBtn);
  expect(sent('ChestFightRefreshReq')).toEqual([{ chestId: THIRD, isRefresh: false }]);
});

test.each<[string, () => void, bought: number, expected: object]>([
  ['with gold', () => {}, 1, { told: [] }],
  ['without gold', () => rich(19), 0, { asks: true }],
  ['at the limit', () => tell(0, 2), 0, { asks: true }],
])('a challenge is bought %s', (_what, prepare, bought, { told, asks = false }: { told?: string[]; asks?: boolean }) => {
  // The state is changed before the panel opens. With 19 gold the price cannot be paid, and with 2
  // bought the limit is reached; in both cases confirming leads to another question and no
  // request.
  prepare();
  const panel = open(LACKING);
  tap(panel.addBtn);
  tap(question().confirmBtn);
  expect([sent('ChestFightBuyReq').length, isOpen(Panel.Panel_ConfirmUI)]).toEqual([bought, asks]);
  if (told) expect(tips).toEqual(told);
});
test('whoever wants no more questions is asked again after the next log-in', () => {
  MijiFightMgr.ins().setIsPopFlag(true);
  tap(open(LACKING).addBtn);
  expect([sent('ChestFightBuyReq').length, isOpen(Panel.Panel_ConfirmUI)]).toEqual([1, false]);
  // The wish not to be asked is kept in the manager alone and goes when that is cleared.
  MijiFightMgr.ins().clear();
  expect(MijiFightMgr.ins().getIsPopFlag()).toBe(false);
});

test('a quick plunder goes on from fragment to fragment until one attempt brings none', () => {
  tap(open(LACKING).quickFightBtn);
  tap(question().confirmBtn);
  const panel = UILayerMgr.ins().getUILayer(Panel.Panel_XiantongMijiQuickFightUI) as XiantongMijiQuickFightUI;
  const attempt = (isSuc: boolean, fragmentId: number): object => ({ isSuc, fragmentId, itemList: [] });
  // The last attempt won the third fragment, so the panel asks for the fourth by itself. The next
  // reply brings no success and ends the run, with 2 + 1 = 3 rows in the list.
  server.last('ChestFightCleanoutReq').reply({ results: [attempt(false, THIRD), attempt(true, THIRD)] });
  server.last('ChestFightCleanoutReq').reply({ results: [attempt(false, FOURTH)] });
  expect(sent('ChestFightCleanoutReq').map(({ fragmentId, isAuto }) => [fragmentId, isAuto])).toEqual([
    [THIRD, false],
    [FOURTH, false],
  ]);
  expect([panel.resultScroller.viewport!.children.length, panel.stateLabel.text]).toEqual([3, '夺宝已结束']);
});
test.each<[string, () => void, told: string[]]>([
  ['without the privilege', () => rich(5000, 3), ['VIP4开启']],
  ['without challenges', () => tell(0), ['挑战次数不足']],
])('no quick plunder %s', (_what, prepare, told) => {
  prepare();
  tap(open(LACKING).quickFightBtn);
  // Without the privilege a tip comes at once and there is nothing to confirm. Without challenges
  // the question still comes, as some could be bought, and the tip follows the confirmation.
  if (isOpen(Panel.Panel_ConfirmUI)) tap(question().confirmBtn);
  expect([tips, isOpen(Panel.Panel_XiantongMijiQuickFightUI)]).toEqual([told, false]);
});
test('a quick plunder that may buy challenges does not begin without the gold for one', () => {
  rich(19);
  tap(open(LACKING).quickFightBtn);
  // The tick turns automatic buying on. Three challenges are still left, so it is the lack of gold
  // alone that stops the plunder.
  question().noTipCheck.selected = true;
  tap(question().confirmBtn);
  expect(isOpen(Panel.Panel_XiantongMijiQuickFightUI)).toBe(false);
});

// the first offer costs 100 bound gold, which only the server tests, the second 100 gold
test.each([
  [1, 0, 1],
  [2, 99, 0],
  [2, 100, 1],
] as const)('protection %i with %i gold is asked for %i times', (option, gold, times) => {
  rich(gold);
  const panel = openPanel<XiantongMijiAvoidWarUI>(Panel.Panel_XiantongMijiAvoidWarUI);
  // Options count from 1 and the list from 0.
  tap(panel.itemCompList[option - 1].iconImg);
  expect(panel.closed).toBe(true);
  tap(question().confirmBtn);
  // A request and a further question exclude each other: 99 gold is one short of the second offer
  // and leaves a question open, while 100 is just enough.
  expect([sent('ChestFightFreeWarReq').length, isOpen(Panel.Panel_ConfirmUI)]).toEqual([times, !times]);
});

test('challenges come back one at a time, up to what a role can have', () => {
  // The server time is held still, so that the due times can be compared to the second.
  const now = vi.spyOn(NetTimer.ins(), 'getServerTime').mockReturnValue(5000);
  const mgr = MijiFightMgr.ins();
  tell(3, 0, 4999);
  // The challenge due at 4999 is added at 5000, and the next is due 30 minutes after now, at 6800.
  // The second call at the same time therefore adds nothing.
  mgr.update_1s(1);
  mgr.update_1s(1);
  expect([mgr.getCurrentAvaiableCount(), mgr.getRecoveryTick()]).toEqual([4, 5000 + 30 * 60]);
  now.mockReturnValue(9000);
  mgr.update_1s(1);
  // Two further due times have passed by now, but 4 grows to 5 and not to 6, because 5 is the
  // most.
  now.mockReturnValue(99_000);
  mgr.update_1s(1);
  expect(mgr.getCurrentAvaiableCount()).toBe(5);
});

// the own level is 30, the own capacity 10000; without differences the chance is 6000 of 10000
test.each([
  ['an equal', 30, 10_000, '较高'],
  ['a much weaker one', 1, 100, '极高'],
  ['one beyond all rows', 500, 900_000, '较低'],
])('the chance to win against %s', (_what, lv, fc, words) => {
  // The chance is given as a word for its range, so 6000 of 10000 reads as 较高.
  expect(MijiFightUtil.winChance({ lv, fc }, 11321)).toBe(words);
});

/**
 * The fragment fought for is set before the result is shown, because the panel opens within
 * `showResult`. An empty list stands for a win without a prize.
 */
function win(itemIds: number[]): XiantongMijiFightWinUI {
  MijiFightMgr.ins().setFragItemId(THIRD);
  const gainTipsNty = { itemlist: itemIds.map((itemId) => ({ itemId, count: 1 })) };
  showResult({ fightType: FightType_MijiFight, param1: 1, won: true, gainTipsNty: gainTipsNty as never });
  return UILayerMgr.ins().getUILayer(Panel.Panel_XiantongMijiFightWinUI) as XiantongMijiFightWinUI;
}
test('the chosen card shows the fragment, the others what might have been; then the player is led back, once', () => {
  // With this single row the cards that were not chosen have one possible content, hence the count
  // of 5 below.
  IntfcProxy.getCnfMgr().registerTables({ xiantong_miji_fight_win_reward: { 1: { quality: 6, reward: [[2501, 5]] } } });
  wearSampleSkins();
  const panel = win([THIRD]);
  // Before a card is chosen, a tap on the background must not close the panel.
  tap(panel.bkImg);
  expect(panel.closed).toBe(false);
  tap(panel.rewardItemList[1].topImg);
  // Eight steps make 0.4 s: the chosen card is uncovered by then, the others are not yet.
  for (let i = 0; i < 8; i++) scene.update(0.05);
  expect([panel.rewardItemList[1].topImg.visible, panel.rewardItemList[0].topImg.visible]).toEqual([false, true]);
  // Two more seconds let the others turn as well; a scale of 1 shows that they have come to rest.
  for (let i = 0; i < 20; i++) scene.update(0.1);
  expect([panel.rewardItemList[1], panel.rewardItemList[0]].map(({ scaleX, topImg }) => [scaleX, topImg.visible])).toEqual([
    [1, false],
    [1, false],
  ]);
  expect([panel.rewardItemList[0].itemComp.cntLabel.text, panel.tipLabel3.text]).toEqual(['5', '恭喜获得焚天诀·玄卷*1']);
  tap(panel.bkImg);
  tap(panel.bkImg);
  expect([panel.closed, isOpen(Panel.Panel_XiantongMijiComposeUI)]).toEqual([true, true]);
});
test('who does not choose gets a card all the same, and a win without a prize goes on at once', () => {
  // The lowest number is always drawn, which makes the automatic choice predictable: card 1.
  vi.spyOn(MathUtil, 'randInRange').mockImplementation((min) => min);
  const panel = win([THIRD]);
  // The first wait of 10.1 s ends in an automatic choice, and the second closes the panel.
  scene.update(10.1);
  expect([panel.selIndex, panel.closed]).toEqual([1, false]);
  scene.update(10.1);
  expect(panel.closed).toBe(true);
  // Closing the first panel has led back to the books. They are taken away here, or the last check
  // would hold without the second win.
  UILayerMgr.ins().releaseAllUILayers();
  const empty = win([]);
  scene.update(0.1);
  expect([empty.closed, isOpen(Panel.Panel_XiantongMijiComposeUI)]).toEqual([true, true]);
});

/**
 * The order is that of the rules in `lit`: first composing, then fighting.
 */
type Lit = [compose: boolean, fightTime: boolean];
test.each<[string, () => void, complete: Lit, lacking: Lit]>([
  ['with challenges', () => {}, [true, false], [false, true]],
  ['without', () => tell(0), [true, false], [false, false]],
  ['before the server has told of the plunder', () => MijiFightMgr.ins().clear(), [false, false], [false, false]],
])('badges of a complete book and of one that lacks fragments: %s', (_what, prepare, complete, lacking) => {
  // Clearing the manager removes what the server told, so then even the complete book has no
  // badge, although its fragments are still in the bag.
  prepare();
  const lit = (mijiId: number): boolean[] =>
    [Rules.Dot_xiantongMijiUI_mijiComposeUI_compose, Rules.Dot_xiantongMijiUI_mijiComposeUI_fightTime].map((Rule, i) =>
      new Rule(i + 1, mijiId).checkActive(),
    );
  expect([lit(COMPLETE), lit(LACKING)]).toEqual([complete, lacking]);
});
test('whoever has no xiantong sees the badges of the arena alone', () => {
  const log = (logTime: number): void => server.push('ChestFightLogNty', { logs: [{ logType: 2, logTime }] });
  const lit = (): boolean[] =>
    [Rules.Dot_xiantongMijiUI_mijiComposeUI_recordBtn, Rules.Dot_arenaUI_mijiComposeUI_recordBtn].map((Rule) => new Rule().checkActive());
  // The last log-out at 500 is the border: a log of 500 is not news, one of 501 is.
  server.push('RoleInfoNty', { id: 7, lv: 30, lastLogoutTime: 500 });
  log(500);
  expect(lit()).toEqual([false, false]);
  log(501);
  expect(lit()).toEqual([true, true]);
  // The notice has an empty list of instances, so the role is left without a xiantong. That puts
  // out its badge, while the one of the arena stays lit.
  server.push('Aux2InfoNty', { lines: [{ auxType: 35, instances: [], battles: [] }] });
  expect(lit()).toEqual([false, true]);
  // With count 0 item 100 leaves the bag, after which COMPLETE can no longer be composed.
  server.push('BagItemChangeNty', { bagType: BagType_Xiantong, id: 100, count: 0 });
  expect(new Rules.Dot_arenaUI_mijiComposeUI_compose(1, COMPLETE).checkActive()).toBe(false);
});

test('a challenge that has come back lights the way to the fight', () => {
  DotMgr.ins().initDotTree();
  // No challenge is left, and the next was due a second ago, but it is not added before an update.
  tell(0, 0, NetTimer.ins().getServerTime() - 1);
  const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.XiantongMijiFight);
  // Read before the update, because the same call gives another answer afterwards: `update_1s`
  // adds the challenge and the badge follows.
  const before = isLit();
  MijiFightMgr.ins().update_1s(1);
  expect([before, isLit()]).toEqual([false, true]);
});
