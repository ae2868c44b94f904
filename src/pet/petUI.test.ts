/*
 * Tests the pet panels from the tap to the request. Pushes set up the role, its pets and the bag,
 * and the test opens a panel, taps, and compares tips, open panels and requests with what it
 * expects. Several tests check that a question comes before the request, so an empty list of
 * requests matters as much as the question. Private methods are reached with brackets, which
 * TypeScript allows, and prices are tested right at their limits.
 */
import { expect, test, vi } from 'vitest';
import { runActivities } from '../../testing/activities';
import { enterTestScene, isOpen, openPanel, pass, tips } from '../../testing/client';
import { rowsOf } from '../../testing/rows';
import { hold, sent, server } from '../../testing/server';
import { UILayerMgr } from '../app/UILayerMgr';
import type { ConfirmUI } from '../common/tip/ConfirmUI';
import type { Instance } from '../growth/aux2/Aux2Line';
import { IntfcProxy } from '../engine/IntfcProxy';
import { FmSystemMgr } from '../growth/fly/fengmo/FmSystemMgr';
import { Activity_WonderfulPetSkillXilian } from '../ids/activities';
import { AttrType_Coin, AttrType_Gold } from '../ids/attrTypes';
import { AuxType_pet } from '../ids/auxTypes';
import * as Panel from '../ids/panels';
import { Ev_Tap } from '../platform/events';
import type { PetBattleUI } from './PetBattleUI';
import type { PetFlyUI } from './PetFlyUI';
import type { PetSkillXilianUI } from './PetSkillXilianUI';
import { PetRecoverItem_IR } from './PetRecoverItem_IR';
import { PetUI } from './PetUI';
import type { SubPetFlyUI } from './SubPetFlyUI';
import type { SubPetRecoverUI } from './SubPetRecoverUI';
import { Tab_PetFly, Tab_PetRecover, Tab_PetSkill } from './tabs';

const FOX = 1;
const KYLIN = 2;
const FLY = 1;
const FRUIT = 11610;
const FLY_PILL = 11612;
const STONE = 11613;
const PLAIN = 6001;
const GREAT = 6007;
const TOP1 = 6009;
const TOP2 = 6010;
/**
 * Each push carries a whole info with level 1 unless told otherwise, so a test repeats the fields
 * that it wants to have.
 */
const own = (typeId: number, info: Partial<Instance> = {}): void =>
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_pet, info: { typeId, lv: 1, ...info } });
const role = (lv: number, coin = 1e6): void => server.push('RoleInfoNty', { id: 7, lv, attrs: [{ ck: AttrType_Coin, cv: coin }] });

// The columns are the levels of pet and role, the coin, the tips, and whether the panel for
// missing coin opens. No row has coin, yet the first two bring a tip instead, so the limits of
// level are checked before the price.
test.each<[string, number, number, number, string[], boolean]>([
  ['at the level of the role', 9, 9, 0, ['宠物等级不能超过角色等级'], false],
  ['at the top', 60, 90, 0, ['已达到最高等级'], false],
  ['without coin, whatever it holds', 9, 30, 0, [], true],
])('a pet %s is not raised', (_what, lv, roleLv, coin, told, asksForCoin) => {
  role(roleLv, coin);
  own(FOX, { lv });
  enterTestScene();
  const { upgradeBtn, upgradeCostLabel } = openPanel<PetUI>(Panel.Panel_PetUI);
  // At level 60 there is no next step, so the label of the price must be hidden.
  expect(upgradeCostLabel.visible).toBe(lv < 60);
  upgradeBtn.emit(Ev_Tap);
  expect([tips, isOpen(Panel.Panel_CoinNotEnough), server.sent]).toEqual([told, asksForCoin, []]);
});

// FRUIT is plentiful in each row, so the badge goes out for the level or the coin alone. A pet at
// 4 under a role of 4 may not rise.
test.each([
  ['below the role', 4, 30, 1e6, true],
  ['at the level of the role', 4, 4, 1e6, false],
  ['without coin', 4, 30, 0, false],
])('the badge of the upgrade of a pet %s', (_what, lv, roleLv, coin, lit) => {
  role(roleLv, coin);
  own(FOX, { lv });
  hold(FRUIT, 99);
  enterTestScene();
  // The spy sits on the prototype because the panel switches its dots while it opens, before the
  // test holds the instance.
  const switched = vi.spyOn(PetUI.prototype, 'switchDotImg');
  const { upgradeBtn } = openPanel<PetUI>(Panel.Panel_PetUI);
  // The button may be switched more than once; the last call is what the player sees.
  expect(switched.mock.calls.findLast(([control]) => control === upgradeBtn)?.[1]).toBe(lit);
});

test('when the role rises, its pets can too', () => {
  role(4);
  own(FOX, { lv: 4 });
  hold(FRUIT, 99);
  enterTestScene();
  const panel = openPanel<PetUI>(Panel.Panel_PetUI);
  const switched = vi.spyOn(panel, 'switchDotImg');
  // The push carries no attributes, only the level. The open panel has to light the button from
  // that alone, without being opened again.
  server.push('RoleAttrChangedNty', { attrs: [], lv: 5 });
  expect(switched.mock.calls.findLast(([control]) => control === panel.upgradeBtn)?.[1]).toBe(true);
});

// The reply reports that the pet has reached level 2. A role at level 20 ends the run there with 1
// request, a role at 21 lets it go on to a second.
test.each([
  [20, 1],
  [21, 2],
])('a run of a role of level %i after a new level of the pet: %i steps', (lv, steps) => {
  role(lv);
  own(FOX);
  hold(FRUIT, 99);
  const scene = enterTestScene();
  openPanel<PetUI>(Panel.Panel_PetUI).autoUpgradeBtn.emit(Ev_Tap);
  server.last('Aux2UpgradeReq').reply({ auxType: AuxType_pet, typeId: FOX, lv: 2, upgrade: true });
  pass(scene, 1);
  expect(server.sent.length).toBe(steps);
});

test('a pet that the player lacks shows its skills to come, on the tab of skills too', () => {
  own(FOX, { passiveSkillIds: [PLAIN] });
  enterTestScene();
  const panel = openPanel<PetUI>(Panel.Panel_PetUI, { tabType: Tab_PetSkill });
  expect([panel.skillGrp.visible, panel.detailGrp.visible]).toEqual([true, false]);
  // KYLIN was not pushed, so it is not owned. The tab stays the same, but the group of skills
  // gives way to the one for activation.
  panel['select'](KYLIN);
  expect([panel.skillGrp.visible, panel.actGrp.visible, panel.skillScroller.visible]).toEqual([false, true, true]);
});

test('who would lose top-grade attributes is asked first; spared that, about the best skill', () => {
  role(30);
  hold(STONE, 9);
  // The offer holds both skills that wake the attributes, so a new reroll would throw them away.
  own(KYLIN, { passiveSkillIds: [PLAIN, GREAT], passiveAvailableSkillIds: [TOP1, TOP2] });
  enterTestScene();
  const panel = openPanel<PetSkillXilianUI>(Panel.Panel_PetSkillXilianUI, { typeId: KYLIN });
  // Reads the data of the question that is open now and must be called again for the next one. It
  // fails when no question is open, which the non-null assertion hides from the type check.
  const question = (): { msg: string; noTipFunc?: (on: boolean) => void } => UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI)!.data as never;
  panel.xilianBtn.emit(Ev_Tap);
  expect(question().msg).toContain('极品属性');
  // Agrees not to be asked this again. The first question must then give way to the second instead
  // of letting the reroll through.
  question().noTipFunc!(true);
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_ConfirmUI);
  panel.xilianBtn.emit(Ev_Tap);
  // The second question is about the best skill, and still nothing has been sent.
  expect([question().msg, server.sent]).toEqual([expect.stringContaining('至尊'), []]);
});
test('who would lose top-grade attributes is asked also where no skill of the highest grade wakes them', () => {
  // Here PLAIN alone wakes the attributes of KYLIN. The offer holds nothing of the highest grade,
  // so only the check of the attributes can bring up the question.
  IntfcProxy.getCnfMgr().registerTables({ pet_jipinattr: { 2: { skill_list: [PLAIN] } } });
  role(30);
  hold(STONE, 9);
  own(KYLIN, { passiveSkillIds: [GREAT], passiveAvailableSkillIds: [PLAIN] });
  enterTestScene();
  openPanel<PetSkillXilianUI>(Panel.Panel_PetSkillXilianUI, { typeId: KYLIN }).xilianBtn.emit(Ev_Tap);
  expect([isOpen(Panel.Panel_ConfirmUI), server.sent]).toEqual([true, []]);
});
test('a reroll keeps what is locked, for gold; the locks are there again when the panel opens anew', () => {
  // One gold short of the 25 that two locks cost, so the first reroll fails and the one with a
  // single lock succeeds.
  server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Gold, cv: 24 }] });
  hold(STONE, 9);
  own(KYLIN, { passiveSkillIds: [PLAIN, GREAT, PLAIN] });
  enterTestScene();
  const open = (): PetSkillXilianUI => openPanel<PetSkillXilianUI>(Panel.Panel_PetSkillXilianUI, { typeId: KYLIN });
  const panel = open();
  // Returns the locks of all requests sent so far, not just of the latest tap, so the empty list
  // means that nothing was sent.
  const reroll = (): unknown[] => {
    panel.xilianBtn.emit(Ev_Tap);
    return server.sent.map(({ message }) => message.lockIndexes);
  };
  panel.skillCompList[2].lockImg.emit(Ev_Tap);
  panel.skillCompList[0].lockImg.emit(Ev_Tap);
  expect(reroll()).toEqual([]); // two locks cost 25
  // A second tap on the same lock opens it, which leaves only place 2 locked.
  panel.skillCompList[0].lockImg.emit(Ev_Tap);
  expect(reroll()).toEqual([[2]]);
  panel.close();
  // The lock on place 2 has to outlive the closed panel.
  const again = open();
  expect(again['isSkillLock'](2)).toBe(true);
  again.close();
  // Now the pet has two skills, so place 2 no longer exists and its lock must be dropped.
  own(KYLIN, { passiveSkillIds: [PLAIN, GREAT] });
  expect(open()['getLockCnt']()).toBe(0); // what is no longer there could not be unlocked
});
test('the feast of rerolls takes off what it says, from the price that is shown and from the one that is asked', () => {
  // Exactly the reduced price: 25 × 8 / 10 = 20. Without the feast this gold would not pay for two
  // locks.
  server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Gold, cv: 20 }] });
  hold(STONE, 9);
  own(KYLIN, { passiveSkillIds: [PLAIN, GREAT, PLAIN] });
  runActivities(Activity_WonderfulPetSkillXilian);
  enterTestScene();
  const panel = openPanel<PetSkillXilianUI>(Panel.Panel_PetSkillXilianUI, { typeId: KYLIN });
  for (const place of [0, 2] as const) panel.skillCompList[place].lockImg.emit(Ev_Tap);
  panel.xilianBtn.emit(Ev_Tap);
  // The first number in the tip is the count of locks, the second their price.
  expect([panel.disCountLabel.text, panel.lockTipLabel.text.match(/\d+/g), sent('Aux2XiLianReq')]).toEqual(['8', ['2', '20'], 1]);
  // Called without an activity it ends the feast while the panel is open; the price must return to
  // 25 and the discount disappear.
  runActivities();
  expect([panel.disCountGrp.visible, panel.lockTipLabel.text.match(/\d+/g)]).toEqual([false, ['2', '25']]);
});
test.each([
  [34, 0],
  [35, 1],
])('with %i gold, for two locks and the stone that is missing, %i reroll is sent', (gold, rerolls) => {
  // No STONE is held, so it is bought for 10. With 25 for the two locks that makes 35, and 34 is
  // one too few.
  IntfcProxy.getCnfMgr().registerTables({ goldshop: { 1: { itemId: STONE, gold_cost: 10, count: 1 } } });
  server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Gold, cv: gold }] });
  own(KYLIN, { passiveSkillIds: [PLAIN, GREAT, PLAIN] });
  enterTestScene();
  const panel = openPanel<PetSkillXilianUI>(Panel.Panel_PetSkillXilianUI, { typeId: KYLIN });
  for (const { lockImg } of panel.skillCompList.slice(0, 2)) lockImg.emit(Ev_Tap);
  panel.autoBuyCheck.selected = true;
  panel.xilianBtn.emit(Ev_Tap);
  expect(server.sent).toHaveLength(rerolls);
});
test('at most five skills are locked, and nobody is asked about a new skill that is', () => {
  server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Gold, cv: 1e6 }] });
  hold(STONE, 9);
  // Six skills can be tapped, but the sixth lock must not take. The two offered skills lie in
  // places 0 and 1, both locked, so the reroll goes out without a question although they are of
  // the top grade.
  own(KYLIN, { passiveSkillIds: Array(6).fill(PLAIN), passiveAvailableSkillIds: [TOP1, TOP2] });
  enterTestScene();
  const panel = openPanel<PetSkillXilianUI>(Panel.Panel_PetSkillXilianUI, { typeId: KYLIN });
  for (const { lockImg } of panel.skillCompList) lockImg.emit(Ev_Tap);
  panel.xilianBtn.emit(Ev_Tap);
  expect(server.last('Aux2XiLianReq').message.lockIndexes).toEqual([0, 1, 2, 3, 4]);
});
test('only the new skills that the player was asked about are taken', () => {
  role(30);
  hold(STONE, 9);
  own(KYLIN, { passiveSkillIds: [PLAIN, GREAT], passiveAvailableSkillIds: [PLAIN, PLAIN] });
  enterTestScene();
  const panel = openPanel<PetSkillXilianUI>(Panel.Panel_PetSkillXilianUI, { typeId: KYLIN });
  panel.xilianBtn.emit(Ev_Tap);
  // Tapped while the reroll is unanswered: the offer on screen is about to be replaced, so not
  // even the question may open.
  panel.changeBtn.emit(Ev_Tap); // others are on their way
  expect(isOpen(Panel.Panel_ConfirmUI)).toBe(false);
  server.last('Aux2XiLianReq').reply({});
  panel.changeBtn.emit(Ev_Tap);
  // The offer changes while the question is open. The confirmation was given for the old one, so
  // it must not send a request, and the reroll remains the only one.
  own(KYLIN, { passiveSkillIds: [PLAIN, GREAT], passiveAvailableSkillIds: [GREAT, PLAIN] });
  (UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI).confirmBtn.emit(Ev_Tap);
  expect(server.sent.map(({ name }) => name)).toEqual(['Aux2XiLianReq']);
});
test('taken skills that wake the attributes are celebrated once', () => {
  own(KYLIN, { passiveSkillIds: [PLAIN, GREAT], passiveAvailableSkillIds: [TOP1, TOP2] });
  enterTestScene();
  const panel = openPanel<PetSkillXilianUI>(Panel.Panel_PetSkillXilianUI, { typeId: KYLIN });
  // The expected tips are the same after both rounds: the first wakes the attributes and tells of
  // it, the second finds them awake and adds nothing.
  for (const told of [['已激活极品属性'], ['已激活极品属性']]) {
    panel['change']();
    // The new skills arrive before the reply, so at the reply the pet already wears them.
    own(KYLIN, { passiveSkillIds: [TOP1, TOP2], passiveAvailableSkillIds: [TOP1, TOP2] });
    server.last('UpdateXiLianReq').reply();
    expect(tips).toEqual(told);
  }
});

test('a pet flies level by level; a refusal ends the run, and at the top there is nothing to pay', () => {
  role(300);
  own(FOX);
  hold(FLY_PILL, 9);
  const scene = enterTestScene();
  const hub = openPanel<PetFlyUI>(Panel.Panel_PetFlyUI, { auxType: AuxType_pet, typeId: FOX });
  const tab = hub._subLayers.get(Tab_PetFly) as SubPetFlyUI;
  tab.autoUpgradeBtn.emit(Ev_Tap);
  expect(server.last('Aux2FlyUpgradeReq').message).toMatchObject({ costType: 1, flyId: FLY });
  // After the refusal no further request may follow, the dots must refresh again and the automatic
  // button must be back.
  server.last('Aux2FlyUpgradeReq').refuse();
  pass(scene, 1);
  expect([server.sent.length, tab.isPauseRefreshDots(), tab.autoUpgradeBtn.visible]).toEqual([1, false, true]);
  server.push('FlyInfoNty', { infos: [{ auxType: AuxType_pet, flyId: FLY, lv: 4 }] });
  // Level 4 is the top: the upgrade group makes way for the label of the maximum, and the price
  // reads 0/-- instead of a number to pay.
  expect([tab.upgradeGrp.visible, tab.maxLabel.visible, tab.upgradeCostLabel.text]).toEqual([false, true, '0/--']);
});

// The first step costs 1000 coins. Having exactly that much is enough, while 999 opens the panel
// for missing coin and sends nothing. The pills held are not what decides.
test.each([
  [999, true],
  [1000, false],
])('a pet whose owner has %i coins learns to fly; coins are missing: %s', (coin, missing) => {
  role(300, coin);
  own(FOX);
  hold(FLY_PILL, 9);
  enterTestScene();
  const hub = openPanel<PetFlyUI>(Panel.Panel_PetFlyUI, { auxType: AuxType_pet, typeId: FOX });
  (hub._subLayers.get(Tab_PetFly) as SubPetFlyUI).upgradeBtn.emit(Ev_Tap);
  expect([isOpen(Panel.Panel_CoinNotEnough), server.sent.length]).toEqual([missing, missing ? 0 : 1]);
});
test('a pet that can fly is set back to the start only by who has agreed', () => {
  own(FOX);
  server.push('FlyInfoNty', { infos: [{ auxType: AuxType_pet, flyId: FLY, lv: 2 }] });
  enterTestScene();
  const hub = openPanel<PetFlyUI>(Panel.Panel_PetFlyUI, { tabType: Tab_PetRecover, auxType: AuxType_pet, typeId: FOX });
  // The list has one row to take, since FOX is the only pet for which a fly level was pushed.
  const [row] = rowsOf((hub._subLayers.get(Tab_PetRecover) as SubPetRecoverUI).petScroller, PetRecoverItem_IR);
  row!.recoverBtn.emit(Ev_Tap);
  // The tap on the row alone sends nothing; the request goes out only after the question is
  // confirmed.
  expect(server.sent).toEqual([]);
  (UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI).confirmBtn.emit(Ev_Tap);
  expect(server.last('Aux2FlyRecyclingReq').message).toMatchObject({ auxType: AuxType_pet, flyId: FLY });
});

test('with the skill of fengmo two places of the line-up fight', () => {
  vi.spyOn(FmSystemMgr.ins(), 'hasActiveSkill').mockReturnValue(true);
  enterTestScene();
  const panel = openPanel<PetBattleUI>(Panel.Panel_PetBattleUI, { auxType: AuxType_pet, typeId: FOX, battles: [] });
  // The button prepare1Btn becomes the second place that fights, and the numbers of the reserve
  // start again at 1 on prepare2Btn.
  expect([panel.battleBtn, panel.prepare1Btn, panel.prepare2Btn!, panel.prepare3Btn!].map(({ label }) => label)).toEqual([
    '出战1',
    '出战2',
    '备战1',
    '备战2',
  ]);
});
