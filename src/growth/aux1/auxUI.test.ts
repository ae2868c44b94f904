/*
 * Drives the panels of the growth lines against a server played by the test. Taps go in as events,
 * requests are counted and answered by hand, and time is moved with pass, so a run can be held
 * between a request and its answer. openMount pushes the role's money and the line's state before
 * it opens the mount's tab; purse and line can push newer states later. Results are read from
 * visible controls, sent requests and the managers.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, isOpen, openPanel, pass, tips } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { hold, sent, server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { LoginLogic } from '../../boot/login/LoginLogic';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import type { Scene } from '../../boot/Scene';
import type { ConfirmData, ConfirmUI } from '../../common/tip/ConfirmUI';
import type { NewForm } from '../../common/UnlockNewFormUI';
import { AttrType_Coin, AttrType_Gold, AttrType_GoldBind } from '../../ids/attrTypes';
import * as Aux from '../../ids/auxTypes';
import { NetMsg_AUX_ActiveSkin } from '../../ids/netMessages';
import * as Panel from '../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../platform/events';
import { Image } from '../../platform/ui/controls';
import type { RoleUI } from '../../role/RoleUI';
import { Aux2Mgr } from '../aux2/Aux2Mgr';
import { AuxMgr } from './AuxMgr';
import { AuxTonglingUI } from './AuxTonglingUI';
import type { AuxUI } from './AuxUI';
import type { AuxUpRewardUI } from './AuxUpRewardUI';
import { AuxXianweiUI } from './AuxXianweiUI';
import { Upgrade_rewardItem_IR } from './Upgrade_rewardItem_IR';

const PILL = 3201;
const LIMITED = 3202;
/**
 * Object.entries turns the attribute ids into strings, hence the Number around each key.
 */
const purse = (amounts: Record<number, number>): void =>
  server.push('RoleInfoNty', { lv: 30, career: 1, attrs: Object.entries(amounts).map(([ck, cv]) => ({ ck: Number(ck), cv })) });
/**
 * Unless info says otherwise, the line is at stage 1 and wears the look of that stage.
 */
const line = (info: object, auxType: number = Aux.AuxType_mount): void =>
  server.push('AuxInfoNty', { auxType, info: { lv: 1, skinType: 2, skinId: 1, ...info } });
/**
 * Reads the data of the open confirmation, so a test can call confirmFunc or cancelFunc directly.
 * With no confirmation open it throws, which fails the test.
 */
const question = (): ConfirmData => UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI)!.data as ConfirmData;
/** The mount's tab, before a role with so much money. */
function openMount(info: object = {}, money: Record<number, number> = { [AttrType_Coin]: 1e6 }): { scene: Scene; tab: AuxUI } {
  // Money and line are pushed before the panel opens, so the tab finds them when it is first
  // drawn.
  const scene = enterTestScene();
  purse(money);
  line(info);
  return { scene, tab: openPanel<RoleUI>(Panel.Panel_RoleUI, { tabType: 4 })._subLayers.get(4) as AuxUI };
}

test('an automatic run goes on to the next stage, which is celebrated and worn', () => {
  const { scene, tab } = openMount();
  hold(LIMITED, 9); // limited items count too
  tab.autoUpBtn.emit(Ev_Tap);
  pass(scene, 9); // without an answer nothing more is sent
  server.last('AuxUpgradeReq').reply({ lv: 1, exp: 40, rate: 2 });
  expect([tips, tab.cancelAutoBtn.visible, tab.expLabel.text]).toEqual([['暴击！2倍经验，+20'], true, '40/50']);
  pass(scene, 1);
  server.last('AuxUpgradeReq').reply({ lv: 2, exp: 0, upgrade: true });
  expect(isOpen(Panel.Panel_UnlockNewFormUI)).toBe(true);
  pass(scene, 9);
  // Two requests in all: the second went out only after the first was answered, and the new stage
  // ended the run. The automatic button is back and badges refresh again.
  expect([sent('AuxUpgradeReq'), tab.autoUpBtn.visible, tab.isPauseRefreshDots(), tab.lvLabel.text]).toEqual([2, true, false, '2']);
  expect(server.last('AuxHuanhuaReq').message).toMatchObject({ auxType: Aux.AuxType_mount, skinType: 2, skinId: 2 });
  // The worn mark follows the server's answer to the change of look.
  server.last('AuxHuanhuaReq').reply({ auxType: Aux.AuxType_mount, skinType: 2, skinId: 2 });
  expect([tab.hadDressImg.visible, tab.dressBtn.visible]).toEqual([true, false]);
});

// The failing reply carries upgrade: true on purpose: with a retcode that flag must not start a
// celebration. In the last case the request is still unanswered when the player leaves the tab.
test.each([
  ['the server refuses', () => server.last('AuxUpgradeReq').refuse()],
  ['a step fails', () => server.last('AuxUpgradeReq').reply({ retcode: 3, upgrade: true })],
  ['the player looks at another tab', (panel: RoleUI) => panel.skillBtn.emit(Ev_Tap)],
])('the run ends when %s, and the line is as it was', (_, end) => {
  const { scene, tab } = openMount({ lv: 2, exp: 30 });
  hold(PILL, 99);
  tab.autoUpBtn.emit(Ev_Tap);
  end(tab.parent as RoleUI);
  pass(scene, 9);
  // One request, badges no longer paused and no celebration: an end that left the pause on would
  // keep the tab's badges from refreshing. Stage 2 with 30 experience must also survive a reply
  // that names neither.
  expect([sent('AuxUpgradeReq'), tab.isPauseRefreshDots(), isOpen(Panel.Panel_UnlockNewFormUI)]).toEqual([1, false, false]);
  expect([AuxMgr.ins().getMgr(Aux.AuxType_mount).getLv(), AuxMgr.ins().getMgr(Aux.AuxType_mount).getExp()]).toEqual([2, 30]);
});

test('a second tap pays for nothing until the first is answered', () => {
  const { tab } = openMount({ lv: 2 }, { [AttrType_Coin]: 1e6 });
  hold(PILL, 99);
  for (let i = 0; i < 2; i++) tab.upBtn.emit(Ev_Tap);
  expect(sent('AuxUpgradeReq')).toBe(1);
  // A refusal counts as an answer too. If it did not free the button, the third tap would send
  // nothing and the count would stay at 1.
  server.last('AuxUpgradeReq').refuse();
  tab.upBtn.emit(Ev_Tap);
  expect(sent('AuxUpgradeReq')).toBe(2);
});

// Each row gives the line's state, the pills held, the money, the panel that must open (0 for
// none) and the tips. The first row lacks both coin and pills, so it shows which is asked for
// first. The row at stage 5 has enough of both, which leaves the top as the only obstacle. The row
// at level 0 stays silent.
test.each([
  ['coin is asked for before items', { lv: 2 }, 0, {}, Panel.Panel_CoinNotEnough, []],
  ['items that a shop sells can be bought', { lv: 2 }, 0, { [AttrType_Coin]: 1e6 }, Panel.Panel_ItemQuickBuy, []],
  ['the top is told last', { lv: 5 }, 9, { [AttrType_Coin]: 1e6 }, 0, ['已达最高等级']],
  ['a line that the server has not told of', { lv: 0 }, 9, { [AttrType_Coin]: 1e6 }, 0, []],
])('no press is sent: %s', (_, info, held, money, panel, said) => {
  const { tab } = openMount(info, money);
  hold(PILL, held);
  tab.upBtn.emit(Ev_Tap);
  // Nothing of any kind may have been sent, not just no upgrade request.
  expect([server.sent.length, tips, !panel || isOpen(panel)]).toEqual([0, said, true]);
});

// Stage 5 is the top, so at 4 there is still one step to pay for and at 5 there is none.
test.each([
  [4, true],
  [5, false],
])('a price stands there only while a stage is left: %i', (lv, isPriced) => {
  const { tab } = openMount({ lv });
  expect([tab.costGrp!.visible, tab.autoBuyCheck.visible]).toEqual([isPriced, isPriced]);
});

test.each([
  [2, false],
  [3, true],
])('a line awakens from its third stage on: %i', (lv, isOpen) => {
  expect(openMount({ lv }).tab.awakeBtn.visible).toBe(isOpen);
});

test('who agrees to gold while the line runs by itself goes on by itself', () => {
  const { scene, tab } = openMount({}, { [AttrType_Coin]: 1e6, [AttrType_GoldBind]: 9, [AttrType_Gold]: 99 });
  tab.autoBuyCheck.selected = true;
  tab.autoBuyCheck.emit(Ev_Change);
  tab.autoUpBtn.emit(Ev_Tap);
  // The run has not begun while the question is open: nothing is sent and the automatic button is
  // still there.
  expect([server.sent.length, tab.autoUpBtn.visible]).toEqual([0, true]);
  question().confirmFunc!();
  expect(server.last('AuxUpgradeReq').message).toMatchObject({ costType: 3 });
  server.last('AuxUpgradeReq').reply({ lv: 1, exp: 10 });
  // The consent lasts beyond the first press, since the second request goes out without another
  // confirmation.
  pass(scene, 1);
  expect(sent('AuxUpgradeReq')).toBe(2);
});

test('what is better than the worn pieces is put on together', () => {
  const piece = (id: number, itemId: number): object => ({ id, itemId, stage: 1, quality: 1, equipSrc: Aux.AuxType_mount });
  // Piece 1 is worn, and piece 4 is the same item, so it is no gain. Pieces 2 and 3 go into one
  // request.
  server.push('EquipmentBagNty', { equipments: [piece(1, 11), piece(2, 21), piece(3, 12), piece(4, 11)] });
  const { tab } = openMount({ lv: 2, equips: [{ ck: 1, cv: 1 }] });
  tab.equipAllBtn.emit(Ev_Tap);
  expect(server.last('AuxEquipReq').message).toMatchObject({ auxType: Aux.AuxType_mount, ids: [2, 3] });
});

test('stages can be leafed through up to the next one, and worn up to the present one', () => {
  const { tab } = openMount({ lv: 2, skinId: 2 });
  // In order: the stage shown, the way back, the way on, the button to wear it, and the mark that
  // it is worn.
  const seen = (): unknown[] => [tab.lvLabel.text, tab.preBtn.visible, tab.nextBtn.visible, tab.dressBtn.visible, tab.hadDressImg.visible];
  expect(seen()).toEqual(['2', true, true, false, true]);
  tab.nextBtn.emit(Ev_Tap);
  // Stage 3 is only a preview for a line at stage 2: it can be neither worn nor passed.
  expect(seen()).toEqual(['3', true, false, false, false]);
  tab.preBtn.emit(Ev_Tap);
  tab.preBtn.emit(Ev_Tap);
  expect(seen()).toEqual(['1', false, true, true, false]);
});

test('the tab follows a skin that another panel activates, and the end of its time', () => {
  const { tab } = openMount();
  const fc = (): number => Number(tab.fcComp.fcLabel.text);
  const before = fc();
  // The request goes through the message handler and not through the tab, as it would from another
  // panel. The tab has to notice the answer by itself.
  NetMsgHdlr.ins().requestMsg(NetMsg_AUX_ActiveSkin, { auxType: Aux.AuxType_mount, skinId: 1 });
  server.last('AuxActiveSkinReq').reply({ auxType: Aux.AuxType_mount, skinId: 1 });
  expect(fc()).toBeGreaterThan(before);
  // With a skin on, the stage that the tab shows is no longer the worn look, so it can be put on
  // again. The push after it returns the line to its stage, as when a skin's time ends.
  line({ skinType: 1 });
  expect([tab.dressBtn.visible, tab.hadDressImg.visible]).toEqual([true, false]);
  line({});
  expect([tab.dressBtn.visible, tab.hadDressImg.visible]).toEqual([false, true]);
});

test('a line that rises by itself puts the new look on', () => {
  const { tab } = openMount();
  // No request came before this message. The tab must still ask for the look of stage 2 and show
  // the new stage's need, 100 where stage 1 had 50.
  server.push('AuxUpgradeNty', { auxType: Aux.AuxType_mount, lv: 2, exp: 5, upgrade: true });
  expect([server.last('AuxHuanhuaReq').message.skinId, tab.lvLabel.text, tab.expLabel.text]).toEqual([2, '2', '5/100']);
});

// The large numbers are composite looks, 100000 times the kind plus the id: 200002 is the look of
// stage 2 and 200001 that of stage 1. The loop below puts the mount and tiannv at stage 1 before
// the tested line rises.
test.each([
  [Aux.AuxType_wing, 2, { 1: 1, 17: 0, 2: 200001, 3: 200002 }, 0],
  [Aux.AuxType_jingling, 2, { 1: 1, 17: 0, 2: 200001, 15: 200002 }, 1],
  [Aux.AuxType_shouhun, 2, { 4: 0, 6: 200002 }, 2],
  [Aux.AuxType_lingqi, 2, { 11: 200001 }, 0],
])('line %i celebrates its stage %i with those who wear it', (auxType, lv, datas, mcMode) => {
  enterTestScene();
  purse({});
  for (const one of [Aux.AuxType_mount, Aux.AuxType_tiannv]) line({}, one);
  server.push('AuxUpgradeNty', { auxType, lv, upgrade: true });
  expect(UILayerMgr.ins().getUILayer(Panel.Panel_UnlockNewFormUI)!.data as NewForm).toMatchObject({ datas, mcMode });
});

test('the circle of the first pet follows a change of the line-up; ranks are one title at a time', () => {
  const scene = enterTestScene();
  for (const auxType of [Aux.AuxType_tongling, Aux.AuxType_xianwei]) line({}, auxType);
  const tongling = scene.addChild(new AuxTonglingUI({ auxType: Aux.AuxType_tongling }));
  // The cast reaches a member that the class does not offer to others. The spy is set before the
  // redraw, so the last call it sees is the one with the new line-up.
  const looks = vi.spyOn((tongling as unknown as { mcCompGrp: { refresh(looks: object): void } }).mcCompGrp, 'refresh');
  vi.spyOn(Aux2Mgr.ins().getMgr(Aux.AuxType_pet), 'getBattleId1st').mockReturnValue(3);
  tongling['refreshMC']();
  expect(looks).toHaveBeenLastCalledWith({ [Aux.AuxType_pet]: 3, [Aux.AuxType_tongling]: 200001 });
  const xianwei = scene.addChild(new AuxXianweiUI({ auxType: Aux.AuxType_xianwei }));
  xianwei.nextBtn.emit(Ev_Tap);
  // Exactly one child, an Image, is left after leafing on: the title of the earlier rank has been
  // taken away, not covered.
  expect(xianwei.mcGrp.children.map((child) => child instanceof Image)).toEqual([true]);
});

// The cases stand on both sides of the two bounds: 1947 to 1997 send the claim at once, while 1946
// and 1998 ask first.
test.each([
  [1946, 'asks'],
  [1947, 'sends'],
  [1997, 'sends'],
  [1998, 'asks'],
])('on server %i the claim of a reward %s', (serverId, does) => {
  enterTestScene();
  purse({ [AttrType_Gold]: 39 });
  line({ lv: 2, upGradeGifts: [2] });
  vi.spyOn(LoginLogic, 'getCurServerId').mockReturnValue(serverId);
  const panel = openPanel<AuxUpRewardUI>(Panel.Panel_AuxUpRewardUI, { auxType: Aux.AuxType_mount });
  // At stage 2 with gift 2 already taken, the first row can be claimed, the second is marked as
  // taken and the third is still out of reach.
  const [ready, taken, locked] = rowsOf(panel.rewardScroller, Upgrade_rewardItem_IR);
  expect([taken.hasDrawImg!.visible, locked.drawBtn.touchEnabled]).toEqual([true, false]);
  ready.drawBtn.emit(Ev_Tap);
  expect([sent('AuxUpgradeGiftReq'), isOpen(Panel.Panel_ConfirmUI)]).toEqual(does === 'sends' ? [1, false] : [0, true]);
  if (does === 'sends') return;
  question().cancelFunc!(); // three times, for more gold than there is
  expect(sent('AuxUpgradeGiftReq')).toBe(0);
  ready.drawBtn.emit(Ev_Tap);
  // The other answer claims without that price, so 39 gold do not stand in its way. The rows are
  // fetched again afterwards to see the claimed one marked.
  question().confirmFunc!();
  server.last('AuxUpgradeGiftReq').reply({ cfgId: 1 });
  expect(rowsOf(panel.rewardScroller, Upgrade_rewardItem_IR)[0].hasDrawImg!.visible).toBe(true);
});

test('the rewards open with the tab of their line in view', () => {
  enterTestScene();
  const panel = openPanel<AuxUpRewardUI>(Panel.Panel_AuxUpRewardUI, { auxType: Aux.AuxType_shenbing });
  // A scroller left at its start would read 0, with the tab of this line out of view.
  expect(panel.typeScroller.viewport!.scrollH).toBeGreaterThan(0);
});

// Both pills are held before the tab opens, because the first offer is made at that moment. It has
// to be closed first, since both questions use the same confirmation panel.
test('a pill for just this stage is offered when the tab opens; one that raises it waits behind a button', () => {
  hold(10000, 1);
  hold(10001, 1);
  const { tab } = openMount({ lv: 3 });
  expect(question().msg).toContain('3阶坐骑经验丹');
  UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI)!.close();
  tab.auxUpgradeDanBtn.emit(Ev_Tap);
  expect(question().msg).toContain('2阶坐骑直升3阶');
  question().confirmFunc!();
  expect(server.last('BagUseItemReq').message).toMatchObject({ itemId: 10000, itemCount: 1 });
});

test('a second pill is not used before the first is answered, nor for the stage that the first has raised', () => {
  hold(10000, 3);
  const { tab } = openMount({ lv: 2 });
  // Each call taps the button and returns the confirmation, whose own button is then pressed, so
  // the panel's closing is tested too.
  const ask = (): ConfirmUI => {
    tab.auxUpgradeDanBtn.emit(Ev_Tap);
    return UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI;
  };
  for (let i = 0; i < 2; i++) ask().confirmBtn.emit(Ev_Tap);
  expect(sent('BagUseItemReq')).toBe(1);
  // This question is put before the first answer arrives and confirmed after it. It is then out of
  // date: it closes without using a pill, while a question asked afresh goes through as the second
  // request.
  const late = ask();
  hold(10000, 2);
  server.last('BagUseItemReq').reply();
  late.confirmBtn.emit(Ev_Tap);
  expect([sent('BagUseItemReq'), isOpen(Panel.Panel_ConfirmUI)]).toEqual([1, false]);
  ask().confirmBtn.emit(Ev_Tap);
  expect(sent('BagUseItemReq')).toBe(2);
});
