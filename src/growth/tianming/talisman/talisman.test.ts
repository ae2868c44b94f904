/*
 * Plays the talisman screens against a test server and checks what is sent, shown and lit. Each
 * test starts from the same scene and sample; server.push changes the state, hold sets how many of
 * an item the player has, and tap works the controls. Answers come only when a test gives them
 * with reply or refuse, so the time between request and answer can be tested too. Clock.advance
 * stands in for waiting.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, isOpen, lit, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playTalismans } from '../../../../sample/talisman/panels';
import { hold, sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { BagType_Talisman } from '../../../common/item/itemTypes';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { RoleMgr } from '../../../role/RoleMgr';
import { slotFc, tunshiFc } from './capacity';
import { canWear } from './slots';
import type { SubTalismanMakeUI } from './SubTalismanMakeUI';
import { Tab_Make, Tab_Tunshi, Tab_Wear, Tab_Xilian } from './tabs';
import { TalismanCfg } from './TalismanCfg';
import { TalismanItem_IR } from './TalismanItem_IR';
import { TalismanMgr } from './TalismanMgr';
import type { TalismanFenjieUI } from './TalismanFenjieUI';
import type { TalismanTunshiTab } from './TalismanTunshiTab';
import type { TalismanUI } from './TalismanUI';
import { TalismanUtil } from './TalismanUtil';
import type { TalismanWearTab } from './TalismanWearTab';
import type { TalismanXilianTab } from './TalismanXilianTab';
import type { TalismanXilianUI } from './TalismanXilianUI';

/**
 * The sub-layers are kept by tab number, so the page is looked up under the number it was opened
 * with.
 */
const openTab = <Page extends AnyPanel>(tabType: number): Page =>
  openPanel<TalismanUI>(Panel.Panel_TalismanUI, { tabType })._subLayers.get(tabType) as Page;
/**
 * Sets both kinds of gold at once. Bound gold left out becomes 0 and doesn't keep its former
 * amount.
 */
const purse = (gold: number, goldBind = 0): void =>
  server.push('RoleAttrChangedNty', {
    attrs: [
      { ck: AttrType_Gold, cv: gold },
      { ck: AttrType_GoldBind, cv: goldBind },
    ],
  });
const Devour = 13505;
const RollStone = 13506;
const Essence = 13504;

beforeEach(() => {
  enterTestScene();
  playTalismans();
});

test('the attributes of a talisman count from the first that is there', () => {
  const cfg = TalismanCfg.ins();
  // The third place has no attribute and reads as zeros, and the count below leaves it out.
  expect([1, 2, 3].map((n) => [cfg.getAttrtype(13526, n), cfg.getAttrval(13526, n)])).toEqual([
    [1, 500],
    [3, 60],
    [0, 0],
  ]);
  expect(cfg.getAttrvalCount(13526)).toBe(2);
});

test.each([
  [7101, '【属性】', '穿刺提升800'],
  [7102, '【属性】', '对怪加成提升2%'],
  [7109, '【触发】', '攻击时有10%的几率削弱敌人'],
  [7002, '', '对1名敌人造成125%伤害，并附加200点伤害'],
  [7999, '', ''],
])('skill %i is described by its own table', (id, kind, text) => {
  // An active skill such as 7002 has a description but no kind, and an unknown id gives two empty
  // texts.
  expect([TalismanUtil.getSkillTypeDesc(id), TalismanUtil.getSkillDescByLv(id, 1)]).toEqual([kind, text]);
});

test('either the level or the VIP level opens a slot', () => {
  expect([1, 2, 3, 4].map((slot) => TalismanUtil.isBlock(slot))).toEqual([false, false, false, true]);
  // The role's level stays as it was, so the VIP level alone opens the slot.
  vi.spyOn(RoleMgr.ins(), 'getVip').mockReturnValue(6);
  expect(TalismanUtil.isBlock(4)).toBe(false);
});

test('badges: what can be done to a slot, and no more once it is done', () => {
  DotMgr.ins().initDotTree();
  const spare = 109;
  const wear = 112;
  const up = 113;
  const roll = 115;
  const devour = 117;
  expect([spare, wear, up, roll, devour].map(lit)).toEqual([true, true, true, true, true]);
  // A legendary talisman at these levels leaves nothing to wear, raise or devour, and the locks
  // leave nothing spare. Rolling has no end, so its badge stays lit.
  server.push('TalismanInfoNty', { libs: [{ id: 1, lv: 10, engulfLv: 5 }], fabaos: [{ id: 1, itemId: 13530 }], blockIds: [3, 4, 6] });
  expect([spare, wear, up, roll, devour].map(lit)).toEqual([false, false, false, true, false]);
  // Without the item the price isn't covered, which is all that can still put out this badge.
  hold(RollStone, 0);
  expect(lit(roll)).toBe(false);
});

test('what a legendary talisman has devoured counts in its slot', () => {
  // Takes the devoured part off the whole. The rest must be the same before and after devouring,
  // which shows that the gain is counted once and in the right place.
  const tell = (engulfLv: number): number => {
    server.push('TalismanInfoNty', { libs: [{ id: 1, lv: 1, engulfLv }], fabaos: [{ id: 1, itemId: 13530 }] });
    return slotFc(1) - tunshiFc(1);
  };
  const plain = tell(0);
  expect([tell(2), tunshiFc(1) > 0]).toEqual([plain, true]);
});

test('the level of a slot and what was rolled count in it', () => {
  const fc = (lv: number, ...xilianAttrs: object[]): number => {
    server.push('TalismanInfoNty', { libs: [{ id: 1, lv }], fabaos: [{ id: 1, itemId: 13530, xilianAttrs }] });
    return slotFc(1);
  };
  // Level 0 adds no percentage and nothing has been rolled, so either change alone must lift the
  // number.
  const plain = fc(0);
  expect([fc(5) > plain, fc(0, { attrType: 1, attrVal: 900 }) > plain]).toEqual([true, true]);
});

test('a slot calls for a better talisman of its type; an empty one once it is open', () => {
  expect([1, 2, 3, 4].map(canWear)).toEqual([false, false, true, false]);
});

test('two taps put a talisman on without a tip; one tap opens the tip, but not that of another talisman', () => {
  const page = openTab<TalismanWearTab>(Tab_Wear);
  // Looked up again for each tap, because the list may have been rebuilt since the last one.
  const first = (): TalismanItem_IR => rowsOf(page.itemScroller, TalismanItem_IR)[0]!;
  tap(first().iconImg);
  tap(first().iconImg);
  expect(server.last('PutOnTalismanReq').message).toMatchObject({ index: 1, id: 5 });
  // A single tap opens its tip after a delay. Letting that time pass shows that the second tap
  // called it off.
  Clock.ins().advance(300);
  expect(isOpen(Panel.Panel_FabaoTipUI)).toBe(false);

  tap(first().iconImg);
  // The tapped talisman leaves the bag while its tip is still due. Another one now stands in the
  // first row, and its tip must not open in its place.
  server.push('BagItemChangeNty', { bagType: BagType_Talisman, id: 5, itemId: 13532, count: 0 });
  server.last('PutOnTalismanReq').reply();
  Clock.ins().advance(300);
  expect(isOpen(Panel.Panel_FabaoTipUI)).toBe(false);
  tap(first().iconImg);
  Clock.ins().advance(300);
  expect(isOpen(Panel.Panel_FabaoTipUI)).toBe(true);
});

test('what has been made is listed until the tab is opened anew, and can never be put on there', () => {
  const page = openTab<SubTalismanMakeUI>(Tab_Make);
  // The second tap comes before the answer and must not make, and pay for, a second talisman.
  for (let i = 0; i < 2; i++) tap(page.ordinaryMakeBtn);
  expect(sent('MakeTalismanReq')).toBe(1);
  server.last('MakeTalismanReq').reply({ id: 7 });
  // The reply gives just the id. The talisman itself arrives with this change of the bag, and then
  // the row can be shown.
  server.push('BagItemChangeNty', { bagType: BagType_Talisman, id: 7, itemId: 13521, quality: 1, count: 1 });
  const rows = rowsOf(page.itemScroller, TalismanItem_IR);
  expect(rows.map(({ data }) => data.fabao.id)).toEqual([7]);
  tap(rows[0]!.iconImg);
  tap(rows[0]!.iconImg);
  Clock.ins().advance(300);
  // Two taps put a talisman on in the wear tab. Here they must send nothing, and the tip opens as
  // it does after one tap.
  expect([sent('PutOnTalismanReq'), isOpen(Panel.Panel_FabaoTipUI)]).toEqual([0, true]);
  UILayerMgr.ins().getUILayer(Panel.Panel_TalismanUI)!.close();
  openTab(Tab_Make);
  expect(TalismanMgr.ins().getMakeFabaoItems()).toEqual([]);
});

test('taking apart spares the best talismans and all that are locked, even after they were chosen', () => {
  const panel = openPanel<TalismanFenjieUI>(Panel.Panel_TalismanFenjieUI);
  const lock = (...blockIds: number[]): void => server.push('TalismanInfoNty', { blockIds });
  tap(panel.fenjieBtn);
  expect([sent('DestroyTalismanReq'), tips.at(-1)]).toEqual([0, '请选择要分解的法宝']);
  tap(panel.selAllBtn); // of the spare ones 4 is locked and 5 is legendary
  // Number 6 is locked after it was chosen, so the choice has to be checked again when the request
  // is made.
  lock(4, 6);
  tap(panel.fenjieBtn);
  tap(panel.fenjieBtn);
  // Two taps send one request, and of the chosen ones just number 3 is left in it.
  expect([sent('DestroyTalismanReq'), server.last('DestroyTalismanReq').message.ids]).toEqual([1, [3]]);
});

test('missing items are bought only if the player wants it and has the gold', () => {
  const page = openTab<TalismanWearTab>(Tab_Wear);
  tap(page.upBtn);
  hold(Essence, 0); // five are needed, for 5 gold each
  // There is gold enough, so what holds the first tap back is the box that isn't ticked.
  purse(1000, 1000);
  tap(page.upgradeBtn);
  expect(sent('UpgradeTalismanReq')).toBe(0);
  page.upgradeAutoBuyBtn.selected = true;
  // The price is 5 times 5, which makes 25. One bound gold too few must stop the step, and exactly
  // 25 must let it through.
  purse(0, 24);
  tap(page.upgradeBtn);
  expect(sent('UpgradeTalismanReq')).toBe(0);
  purse(0, 25);
  tap(page.upgradeBtn);
  expect(server.last('UpgradeTalismanReq').message).toMatchObject({ index: 1, autoCost: true });
});

test('devouring by itself goes on after each answer, and ends with a refusal, with another slot or with its tab', () => {
  const page = openTab<TalismanTunshiTab>(Tab_Tunshi);
  tap(page.autoUpgradeBtn);
  server.last('TalismanTunshiUpgradeReq').reply();
  // The next step of the run is sent from update, not from the answer itself, so the test has to
  // call it each time.
  page.update(1);
  expect([sent('TalismanTunshiUpgradeReq'), page.cancelUpgradeBtn.visible]).toEqual([2, true]);
  // A refusal ends the run. Going on would send the same request again and again.
  server.last('TalismanTunshiUpgradeReq').refuse();
  page.update(1);
  expect([sent('TalismanTunshiUpgradeReq'), page.cancelUpgradeBtn.visible]).toEqual([2, false]);
  tap(page.autoUpgradeBtn);
  server.last('TalismanTunshiUpgradeReq').reply();
  tap(page.talismanCompGrpList[1]);
  // Coming back to the first slot must not wake the run that was ended by leaving it, so the count
  // stays at 3.
  tap(page.talismanCompGrpList[0]);
  page.update(1);
  expect(sent('TalismanTunshiUpgradeReq')).toBe(3);
  tap(page.autoUpgradeBtn);
  server.last('TalismanTunshiUpgradeReq').reply();
  // Leaving the tab ends the run as well, even though update is called once more.
  page.onSubTabOut();
  page.update(1);
  expect(sent('TalismanTunshiUpgradeReq')).toBe(4);
});

test('a run that has used up the items ends; only a tap offers more of them', () => {
  const page = openTab<TalismanTunshiTab>(Tab_Tunshi);
  tap(page.autoUpgradeBtn);
  // The items run out while a request is under way, so the run finds out at its next step.
  hold(Devour, 0);
  server.last('TalismanTunshiUpgradeReq').reply();
  page.update(1);
  // The run stops without opening the window for buying, as the player hasn't asked for anything
  // at that moment.
  expect([page.cancelUpgradeBtn.visible, isOpen(Panel.Panel_ItemQuickBuy)]).toEqual([false, false]);
  tap(page.autoUpgradeBtn);
  // The same lack met by a tap does open the window, and still no second request is sent.
  expect([sent('TalismanTunshiUpgradeReq'), isOpen(Panel.Panel_ItemQuickBuy)]).toEqual([1, true]);
  tap(page.talismanCompGrpList[1]);
  expect([page.tunshiGrp.visible, page.canNotTunshiLabel.visible]).toEqual([false, true]);
});

test('locks belong to a slot, cost gold, and spare a good new row the question', () => {
  // Enough for the 10 gold of one lock, but not for a roll by gold with that lock, which takes 30.
  purse(15);
  const tab = openTab<TalismanXilianTab>(Tab_Xilian);
  tap(tab.itemXilianBtn); // the last roll still waits
  const panel = UILayerMgr.ins().getUILayer(Panel.Panel_TalismanXilianUI) as TalismanXilianUI;
  // The good row isn't locked and would be lost, so the panel asks first and sends nothing until
  // the player agrees.
  tap(panel.itemXilianBtn); // its last row is a very good one
  expect(sent('TalismanFabaoXilianReq')).toBe(0);
  (UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI).close();
  tap(panel.xilianAttrCompList[3].lockImg);
  // The lock was set in the panel, yet the tab behind it shows the new cost and the closed lock at
  // once.
  expect([tab.lockCostLabel.text, tab.xilianAttrCompList[3].lockImg.source]).toEqual(['10', '88suo1']);
  tap(panel.goldXilianBtn); // 20 gold, and 10 for the lock
  expect(sent('TalismanFabaoXilianReq')).toBe(0);
  tap(panel.itemXilianBtn);
  // With the row locked there is no question any more. The second tap falls into the wait for the
  // answer, so one request goes out.
  tap(panel.itemXilianBtn);
  expect([sent('TalismanFabaoXilianReq'), server.last('TalismanFabaoXilianReq').message]).toMatchObject([
    1,
    { id: 1, costType: 1, lockIndexes: [3] },
  ]);
  panel.close();
  // The second slot has no locks of its own and shows 0. The first still has its lock when it is
  // selected again.
  tap(tab.talismanCompGrpList[1]);
  expect(tab.lockCostLabel.text).toBe('0');
  tap(tab.talismanCompGrpList[0]);
  expect(tab.lockCostLabel.text).toBe('10');
  // The fourth row is locked already, so these three would make four locks in all, which is more
  // than allowed.
  for (const cell of tab.xilianAttrCompList.slice(0, 3)) tap(cell.lockImg);
  expect(tips).toContain('可锁定的属性已达上限');
});
