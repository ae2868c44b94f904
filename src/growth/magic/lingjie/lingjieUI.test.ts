/*
 * Plays through the ring panels as a player would: it taps buttons, answers questions and looks at
 * labels, tips and the requests that reach the test server. Each test begins with a fresh scene
 * and the sample rings. Server pushes and replies are given by hand, so a test decides what has
 * arrived when the next tap comes.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playLingjie } from '../../../../sample/lingjie/panels';
import { hold, sent, server } from '../../../../testing/server';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { AttrType_Coin } from '../../../ids/attrTypes';
import * as Panel from '../../../ids/panels';
import { Ev_Change, Ev_ItemTap } from '../../../platform/events';
import type { CheckBox } from '../../../platform/ui/controls';
import { LingjieItem_IR } from './LingjieItem_IR';
import type { LingjieMakeUI } from './LingjieMakeUI';
import type { LingjieUI } from './LingjieUI';
import { canRaiseRing, cuilianLine, reinforceLine, stageLine } from './lines';
import { Tab_Compose, Tab_Lingjie } from './modes';
import type { SubLingjieComposeUI } from './SubLingjieComposeUI';
import type { SubLingjieUI } from './SubLingjieUI';

/**
 * Setting the box does not announce the change by itself here, so the event that the page listens
 * for is emitted too.
 */
const tick = (box: CheckBox): void => {
  box.selected = true;
  box.emit(Ev_Change);
};
/**
 * Gives nothing when the panel is not open, which the tests use to prove that no window appeared.
 */
const panelOf = <T extends AnyPanel>(panel: number): T | undefined => UILayerMgr.ins().getUILayer(panel) as T | undefined;
/**
 * Answers the open question with yes. The box against further questions is set first, because the
 * tap closes the matter.
 */
const confirm = (ticked = false): void => {
  const question = panelOf<ConfirmUI>(Panel.Panel_ConfirmUI)!;
  question.noTipCheck.selected = ticked;
  tap(question.confirmBtn);
};
/**
 * Opens the hub at a tab and returns the page inside it, with ring 1 selected unless another is
 * named.
 */
const openTab = <Page extends AnyPanel>(tabType: number, lingjieId = 1): Page =>
  openPanel<LingjieUI>(Panel.Panel_LingjieUI, { tabType, lingjieId })._subLayers.get(tabType) as Page;

beforeEach(() => {
  enterTestScene();
  playLingjie();
});

test('a missing ring is activated once, whatever the mode; a second tap on an active one shows its tip', () => {
  hold(13604, 1);
  const page = openTab<SubLingjieUI>(Tab_Lingjie);
  tap(page.upTabBtn);
  tap(page.lingjieCompList[3]);
  // The reinforcing tab was tapped first, yet the missing ring 4 shows the activation group.
  expect([page.activeGrp.visible, page.upGrp.visible, page.activeAttrLabelList[0].text]).toEqual([true, false, '生命+900']);
  expect([stageLine, reinforceLine, cuilianLine].map((line) => canRaiseRing(line, 4))).toEqual([false, false, false]);
  tap(page.lingjieCompList[3]);
  // A second tap on a missing ring opens no tip.
  expect(panelOf(Panel.Panel_LingjieDetailedTipUI)).toBeFalsy();
  tap(page.activeBtn);
  tap(page.activeBtn);
  // No reply has come between the two taps, so the second one is dropped.
  expect(sent('LingjieUpgradeReq')).toBe(1);
  tap(page.lingjieCompList[0]);
  tap(page.lingjieCompList[0]);
  // The first tap only moves the selection from ring 4 to ring 1; the second one opens the tip.
  expect(panelOf(Panel.Panel_LingjieDetailedTipUI)).toBeTruthy();
});

test('a ring at its top is not raised, though the materials are there', () => {
  const page = openTab<SubLingjieUI>(Tab_Lingjie, 2);
  const [price] = page.baseLingjieCompList;
  // At the top the next attributes are hidden, but the price of the last stage still shows.
  expect([page.nextBaseStageLabel.text, page.nextBaseAttrLabelList[0].visible, price.visible]).toEqual(['已达最高阶', false, true]);
  for (const [mode, button, tip] of [
    [page.baseTabBtn, page.baseUpgradeBtn, '已达最高阶'],
    [page.upTabBtn, page.upgradeBtn, '已达最高等级'],
    [page.cuilianTabBtn, page.cuilianBtn, '已达最高等级'],
  ] as const) {
    tap(mode);
    tap(button);
    expect(tips.at(-1)).toBe(tip);
  }
  // Other messages may have been sent while the scene was set up, so only the rings' own are
  // looked at.
  expect(server.sent.filter(({ name }) => name.startsWith('Lingjie'))).toEqual([]);
});

test('a blessing makes reinforcing certain and must be there; without it the chance counts', () => {
  const page = openTab<SubLingjieUI>(Tab_Lingjie);
  tap(page.upTabBtn);
  // The two parts must add up to 100: 87 alone, then 87 and 13 with the blessing.
  expect(page.successLabel.text).toBe('成功率：87%');
  tick(page.blessCheck);
  expect(page.successLabel.text).toBe('成功率：87%+13%');
  hold(13607, 1);
  tap(page.upgradeBtn);
  // One blessing is too few, so the buying window opens in place of a request. With two the same
  // tap goes through.
  expect([sent('LingjieReinforceReq'), !!panelOf(Panel.Panel_ItemQuickBuy)]).toEqual([0, true]);
  hold(13607, 2);
  tap(page.upgradeBtn);
  expect(server.last('LingjieReinforceReq').message).toMatchObject({ id: 1, useBless: true });
});

test('both attributes are locked together, and never with the effect; what the ring loses is unlocked', () => {
  const page = openTab<SubLingjieUI>(Tab_Lingjie);
  tap(page.fumoTabBtn);
  tap(page.fumoLockImg1);
  // One tap on the first lock locks both attributes, at a cost of 25; the request below carries
  // them as indexes 0 and 1.
  expect(page.lockCostLabel.text).toBe('25');
  tap(page.fumoLockImg3);
  // While attributes are locked, the lock of the effect is refused and the cost stays as it was.
  expect([tips.at(-1), page.lockCostLabel.text]).toEqual(['属性与特效不能同时锁定', '25']);
  tap(page.fumoBtn);
  // The effect is not locked and could be lost, so the question has to be answered before anything
  // is sent.
  confirm();
  expect(server.last('LingjieFumoReq').message).toMatchObject({ id: 1, autoBuy: false, lockEffect: false, lockIndex: [0, 1] });
  server.push('LingjieStatusNty', { pieces: [{ id: 1, stage: 2, attrs: [{ ck: 7, cv: 40 }], effectId: 4101 }] });
  // The ring now has a single attribute. The lock of the lost one is gone, and the cost falls from
  // 25 to 10.
  expect(page.lockCostLabel.text).toBe('10');
  tap(page.fumoLockImg3); // not even with a single attribute
  expect(page.lockCostLabel.text).toBe('10');
  server.push('LingjieStatusNty', { pieces: [{ id: 1, stage: 2, effectId: 4101 }] });
  // Without attributes no lock is left, so the effect can be locked at last, for 20.
  expect([page.lockCostLabel.text, page.fumoLockImg1.visible]).toEqual(['0', false]);
  tap(page.fumoLockImg3);
  expect(page.lockCostLabel.text).toBe('20');
});

test('an effect that would be lost is asked for, until the player has seen enough; nothing new is not taken', () => {
  const page = openTab<SubLingjieUI>(Tab_Lingjie);
  tap(page.fumoTabBtn);
  tap(page.fumoBtn);
  // The tap has only raised the question; the request leaves once it is confirmed.
  expect(sent('LingjieFumoReq')).toBe(0);
  // The box is ticked with the answer, so the next tap sends its request without asking.
  confirm(true);
  server.last('LingjieFumoReq').reply();
  expect(tips).not.toContain('附魔成功');
  tap(page.fumoBtn);
  tap(page.fumoBtn); // would throw away what the first one brings
  // One request from the confirmed question and one from the two taps after it.
  expect(sent('LingjieFumoReq')).toBe(2);
  server.last('LingjieFumoReq').reply();
  expect(tips.at(-1)).toBe('附魔成功');

  // The status brings no new enchantment, so there is nothing to put in place of the present one.
  // The player gets a tip and is not asked to confirm.
  server.push('LingjieStatusNty', { pieces: [{ id: 1, stage: 2 }] });
  tap(page.changeBtn);
  expect([tips.at(-1), !!panelOf(Panel.Panel_ConfirmUI)]).toEqual(['没有可替换的附魔', false]);
});

test('making: the resonance, then coin, then the material; a refusal ends the run', () => {
  const panel = openPanel<LingjieMakeUI>(Panel.Panel_LingjieMakeUI);
  tap(panel.upgradeBtn);
  // The selected ring has reached the level of the resonance, which is told before any cost is
  // looked at.
  expect(tips.at(-1)).toBe('打造等级已达2级，需先突破共鸣');
  tap(panel.lingjieCompList[3]);
  tap(panel.upgradeBtn);
  // Ring 4 is missing and cannot be made at all.
  expect(tips.at(-1)).toBe('激活灵戒后才能打造');
  tap(panel.lingjieCompList[2]);
  hold(13609, 0);
  server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_Coin, cv: 0 }] });
  tap(panel.upgradeBtn);
  // Coin and material are both at 0, but only the window for coin opens, which shows that coin is
  // checked first.
  expect([!!panelOf(Panel.Panel_CoinNotEnough), !!panelOf(Panel.Panel_ItemQuickBuy)]).toEqual([true, false]);
  panelOf(Panel.Panel_CoinNotEnough)!.close();

  // Playing the sample again restores what was set to 0, so that the automatic run can send its
  // first request.
  playLingjie();
  tap(panel.autoUpgradeBtn);
  expect([server.last('LingjieMakeUpReq').message, panel.cancelUpgradeBtn.visible]).toMatchObject([{ id: 3, costType: 1 }, true]);
  server.last('LingjieMakeUpReq').refuse(9);
  // The button to cancel shows only during a run, so its going away proves that the refusal ended
  // it.
  expect(panel.cancelUpgradeBtn.visible).toBe(false);
});

test('a due break lights every ring and is sent once; at the top there is none', () => {
  const panel = openPanel<LingjieMakeUI>(Panel.Panel_LingjieMakeUI);
  server.push('LingjieMingkeNty', { pieces: [1, 2, 3].map((id) => ({ id, lv: 2 })) });
  const slots = panel.lingjieCompList;
  // The fourth slot is lit as well, although ring 4 has no level in the message: a due break
  // concerns them all.
  expect([panel.breakGrp.visible, ...slots.map(({ dotImg }) => dotImg.visible)]).toEqual([true, true, true, true, true]);
  tap(panel.breakBtn);
  tap(panel.breakBtn);
  expect(sent('LingjieMakeBreakReq')).toBe(1);
  server.push('LingjieMingkeGongmingNty', { lv: 3 });
  // At resonance 3 no further break exists, so the group goes away and the next value is empty.
  expect([panel.breakGrp.visible, panel.nextHunCritTopLimitLabel.text, panel.nextHunCritLabel.text]).toEqual([false, '已达最高等级', '']);
});

test('one material is selected in both lists, never the highest of its run, and goes with its last piece', () => {
  const page = openTab<SubLingjieComposeUI>(Tab_Compose);
  const rows = (n: 1 | 2): LingjieItem_IR[] => rowsOf(page[`itemScroller${n}`], LingjieItem_IR);
  // Sends the event of the list itself, as a tap on the row at that index would.
  const pick = (n: 1 | 2, index: number): unknown => page[`itemScroller${n}`].viewport!.emit(Ev_ItemTap, index);
  const selected = (): number[] => [...rows(1), ...rows(2)].filter(({ data }) => data.sel).map(({ data }) => data.itemId);
  // Higher materials come first, so index 0 is the highest of the run and index 3 the lowest.
  expect(rows(1).map(({ data }) => data.itemId)).toEqual([13624, 13623, 13622, 13621]);
  tap(page.composeBtn);
  expect(tips.at(-1)).toBe('请选择要合成的材料');
  pick(1, 0);
  // The highest material is refused and nothing becomes selected.
  expect([tips.at(-1), selected()]).toEqual(['该材料已是最高级', []]);
  pick(1, 3);
  pick(2, 2);
  // The pick in the second list replaces 13621 from the first. Twenty pieces are held and one
  // composing takes 2.
  expect([selected(), page.composeComp1.cntLabel.text, page.composeLabel2.text]).toEqual([[13631], '20/2', '附魔材料']);
  tap(page.oneComposeBtn);
  // The count falls to 0 before the reply, because the reply is what makes the page look whether
  // any piece is left.
  hold(13631, 0);
  server.last('LingjieOneComposeReq').reply();
  expect([selected(), page.composeComp1.cntLabel.text]).toEqual([[], '']);
});
