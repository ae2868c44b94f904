/*
 * Tests the tianxian panels, manager, allies and badge rules from the outside. State arrives as
 * pushed server messages, taps are emitted on the controls, and the checks look at the requests
 * sent and at what the panels then show. What is pushed before a panel opens is what it first
 * draws; what is pushed afterwards tests how it follows changes. Replies are given by hand, so a
 * test can also place a notification before or after the reply that belongs to it.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel, pass, tables, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { hold, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import type { Scene } from '../../../boot/Scene';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { allAllies } from '../../../battle/fightRules';
import { SimKind } from '../../../battle/unitKinds';
import { Dot_tianxian_huahun_upgrade, Dot_tianxian_huahun_upstage, Dot_tianxian_up, Dot_tianxian_upstar } from '../../../dot/rules/tianxian';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import { Panel_ConfirmUI, Panel_TianxianUI, Panel_TianxianXianyuanUI, Panel_UnlockNewFormUI } from '../../../ids/panels';
import { Ev_Change, Ev_ItemTap, Ev_Tap } from '../../../platform/events';
import type { Instance } from '../Aux2Line';
import { Aux2Mgr } from '../Aux2Mgr';
import type { Aux2TianxianMgr } from './Aux2TianxianMgr';
import { TianxianItem_IR } from './TianxianItem_IR';
import type { TianxianUI } from './TianxianUI';
import { TianxianXianyuanItem1_IR } from './TianxianXianyuanItem1_IR';
import type { TianxianXianyuanUI } from './TianxianXianyuanUI';

const PILL = 10701;
const LIMITED = 10702;
const STAR = 10703;
const SOUL = 10705;
const SOUL_STAGE = 10706;
const GUANGHAN = 10713;
const mgr = (): Aux2TianxianMgr => Aux2Mgr.ins().getMgr(AuxType_tianxian);
/**
 * Level 1 unless `info` says otherwise. Pushing an owned id again updates it, which is how a test
 * raises a star.
 */
const own = (typeId: number, info: Partial<Instance> = {}): void =>
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_tianxian, info: { typeId, lv: 1, ...info } });
const rich = (gold: number, goldbind: number): void =>
  server.push('RoleInfoNty', {
    id: 7,
    lv: 30,
    attrs: [
      { ck: AttrType_Gold, cv: gold },
      { ck: AttrType_GoldBind, cv: goldbind },
    ],
  });
/** Slots 1 to 5, those before `due` a level higher; `due` 0: the stage is. */
const soul = (stage: number, due: number, exp = 0): void => {
  // With stage 0 and `due` 5, slots 1 to 4 are at level 2 and slot 5 at level 1; with `due` 0 all
  // five are at 2. Only the slot that is due carries exp.
  const slots = [1, 2, 3, 4, 5].map((huahunId) => ({ huahunId, lv: stage + 1 + Number(!due || huahunId < due), exp: huahunId === due ? exp : 0 }));
  server.push('TianxianHuahunNty', { infos: [{ tianxianId: 1, stage, slots, upgradeId: due }] });
};
function open(tabType?: number): { scene: Scene; panel: TianxianUI } {
  const scene = enterTestScene();
  return { scene, panel: openPanel<TianxianUI>(Panel_TianxianUI, { tabType }) };
}
/**
 * Answers the latest upgrade request as a level step of tianxian 1, whichever one was asked for;
 * `more` overrides single fields, such as the `retcode` of a refusal.
 */
const replied = (more: object = {}): void => server.last('Aux2UpgradeReq').reply({ auxType: AuxType_tianxian, typeId: 1, type: 4, lv: 1, ...more });

// Here 1 fights, 2 stands by, and 3 is not owned but has its activation item. The line-up matters:
// without one, the run test below begins on 2, not on 1.
test('who fights stands first, then who is owned, then who can be activated', () => {
  own(1);
  own(2);
  hold(GUANGHAN, 1);
  server.push('Aux2BriefInfoNty', { auxType: AuxType_tianxian, battles: [1, 2, 0, 0] });
  const { panel } = open();
  expect(rowsOf(panel.auxScroller, TianxianItem_IR).map(({ data }) => data.id)).toEqual([1, 2, 3]);
});

test('an activated tianxian is celebrated, and can be raised from then on', () => {
  hold(GUANGHAN, 1);
  const { panel } = open(531);
  expect([panel.actGrp.visible, panel.activeBtn.visible, panel.huahunGrp.visible]).toEqual([true, true, false]);
  panel.activeBtn.emit(Ev_Tap);
  // The button goes away on the tap itself, before any answer. The refusal then makes room for a
  // second try, and that one succeeds.
  expect(panel.activeBtn.visible).toBe(false);
  server.last('Aux2ActiveReq').refuse();
  panel.activeBtn.emit(Ev_Tap);
  own(3);
  server.last('Aux2ActiveReq').reply();
  expect([panel.huahunGrp.visible, UILayerMgr.ins().hasUILayer(Panel_UnlockNewFormUI)]).toEqual([true, true]);
});

// Three of each item make the 6 in `6/5`. The run starts on 2 and the tap on the second row
// selects 1, so the next step after the reply is for 1. The refusal must stop the run, bring the
// button back and let the badges refresh again.
test('limited items count with the others; a run goes on with another choice, and ends with the first refusal', () => {
  own(1, { lv: 5 });
  own(2, { lv: 5 });
  hold(PILL, 3);
  hold(LIMITED, 3);
  const { scene, panel } = open();
  expect(panel.upgradeCostLabel.text).toBe('6/5');
  panel.autoUpgradeBtn.emit(Ev_Tap);
  panel.auxScroller.viewport!.emit(Ev_ItemTap, 1);
  replied();
  pass(scene, 1);
  expect(server.sent.map(({ message }) => message.typeId)).toEqual([2, 1]);
  replied({ retcode: 1 });
  pass(scene, 1);
  expect([server.sent.length, panel.autoUpgradeBtn.visible, panel.isPauseRefreshDots()]).toEqual([2, true, false]);
});

// Plenty of items are left, so the missing second request can only come from the change of tab,
// not from an empty bag.
test('a run ends with the tab that it began on', () => {
  own(1);
  hold(PILL, 99);
  const { scene, panel } = open();
  panel.autoUpgradeBtn.emit(Ev_Tap);
  panel.selTab(529);
  replied();
  pass(scene, 1);
  expect(server.sent).toHaveLength(1);
});

// The level costs 50 here. With 50 bound gold the request goes out with `costType` 2 and no
// question; with 49 nothing is sent and the confirm panel opens, although there is gold enough. An
// undefined `costType` therefore also stands for the case that expects the panel.
test.each<[string, number, number, number | undefined]>([
  ['bound gold that just suffices', 0, 50, 2],
  ['too little bound gold', 1000, 49, undefined],
])('a missing level item and %s', (_what, gold, goldbind, costType) => {
  own(1, { lv: 5 });
  rich(gold, goldbind);
  const { panel } = open();
  panel.autoBuyCheck.selected = true;
  panel.autoBuyCheck.emit(Ev_Change);
  panel.upgradeBtn.emit(Ev_Tap);
  expect([server.sent.at(-1)?.message.costType, UILayerMgr.ins().hasUILayer(Panel_ConfirmUI)]).toEqual([costType, !costType]);
});

// Star 0 takes only the common item, so the group for the second one is hidden; star 1 shows it.
// Of the three taps only the first may send: the second comes before any reply, and at the third
// the first request is still unanswered and the tianxian's own item is not held.
test('the star also takes an item of the tianxian itself, where it needs one', () => {
  own(1, { star: 0 });
  hold(STAR, 99);
  const { panel } = open(529);
  expect(panel.starItemGrp.visible).toBe(false);
  for (let taps = 0; taps < 2; taps++) panel.upStarBtn.emit(Ev_Tap); // the second one would pay the price of the next star
  expect(server.last('Aux2UpgradeReq').message).toMatchObject({ typeId: 1, type: 5, costType: 1 });
  own(1, { star: 1 });
  panel.upStarBtn.emit(Ev_Tap);
  expect([panel.starItemGrp.visible, server.sent.length]).toEqual([true, 1]);
});

// Slot 5 is the last one due, and badges pause while the run lasts. The notification that no slot
// is due comes before the reply, so the run must look at the new state and stop, although items
// remain. The first slot burns because it is a level above what stage 0 starts from.
test('the soul rises slot by slot; a run ends when its stage is due, which wakes the badges', () => {
  own(1);
  soul(0, 5, 10);
  hold(SOUL, 99);
  const { scene, panel } = open(531);
  panel.huahunAutoUpgradeBtn.emit(Ev_Tap);
  expect([server.last('TianxianHuahunReq').message, panel.isPauseRefreshDots()]).toMatchObject([{ tianxianId: 1, huahunId: 5 }, true]);
  soul(0, 0);
  server.last('TianxianHuahunReq').reply();
  pass(scene, 1);
  expect([server.sent.length, panel.huahunUpstageGrp.visible, panel.isPauseRefreshDots()]).toEqual([1, true, false]);
  expect([panel.huahunCompList[0].mcGrp.visible, panel.huahunNowskilldescLabel.text]).toEqual([true, '尚未激活']);
});
// The refused reply carries a state that differs in both stage and due slot, so taking it over
// would show at once.
test('a step of the soul that failed leaves it as it was', () => {
  own(1);
  soul(1, 3);
  hold(SOUL, 99);
  open(531).panel.huahunUpgradeBtn.emit(Ev_Tap);
  server.last('TianxianHuahunReq').reply({ retcode: 1, info: { tianxianId: 1, stage: 0, slots: [], upgradeId: 1 } });
  expect([mgr().getHuahunStage(1), mgr().getHuahunUpgradeId(1)]).toEqual([1, 3]);
});
// All five slots stand at level 4 and slot 1 is due again, yet no further level exists. No soul
// item is held either, so the single tip also shows that the ceiling is checked before the price.
test('at the end of its slots a soul is complete', () => {
  own(1);
  soul(3, 1);
  const { panel } = open(531);
  panel.huahunUpgradeBtn.emit(Ev_Tap);
  expect([panel.huahunExpLabel.text, panel.huahunCompList[4].mcGrp.visible, tips, server.sent]).toEqual(['max', true, ['已达最高等级'], []]);
});
// The 19 exp in the second slot adds nothing, as only levels count. `slice` leaves out whatever
// attributes follow the first three.
test('slots that give the same attribute are added up', () => {
  own(1);
  server.push('TianxianHuahunNty', {
    infos: [
      {
        tianxianId: 1,
        upgradeId: 2,
        slots: [
          { huahunId: 1, lv: 2, exp: 0 },
          { huahunId: 2, lv: 1, exp: 19 },
        ],
      },
    ],
  });
  // two steps of the first slot's 60 life and 8 attack, one of the second slot's 8 attack and 5 defence
  expect(mgr().getHuahunUpgradeAttrs(1).slice(0, 3)).toEqual([
    { attrType: 1, attrVal: 120 },
    { attrType: 2, attrVal: 24 },
    { attrType: 3, attrVal: 5 },
  ]);
});

// `costType` 1 goes with a price paid from held items, as for the star; bound gold went with 2.
test('the stage of a soul wants its item', () => {
  own(1);
  soul(0, 0);
  const { panel } = open(531);
  panel.huahunUpstageBtn.emit(Ev_Tap);
  expect(server.sent).toEqual([]);
  hold(SOUL_STAGE, 99);
  panel.huahunUpstageBtn.emit(Ev_Tap);
  expect(server.last('TianxianHuahunUpstageReq').message).toMatchObject({ tianxianId: 1, costType: 1 });
});
// The box is ticked while slot 5 is due, and then the stage falls due and hides it. Gold and a
// shop entry for the stage item are there on purpose: a purchase would be possible, so the empty
// list shows that the hidden tick is not used.
test('the box that buys what a slot of the soul lacks does not pay for the stage, where it is hidden', () => {
  wearSampleSkins();
  tables({ goldshop: { 1: { itemId: SOUL_STAGE, gold_cost: 5, count: 1 } } });
  own(1);
  soul(0, 5);
  rich(9999, 0);
  const { panel } = open(531);
  tap(panel.huahunAutoBuyCheck);
  soul(0, 0);
  tap(panel.huahunUpstageBtn);
  expect(server.sent).toEqual([]);
});
// The first place fights and the second waits. Tianxian 3 is owned but not in the line-up, and
// neither it nor the zeros yield a fighter.
test('who stands by waits for its turn in a fight', () => {
  for (const typeId of [1, 2, 3]) own(typeId);
  server.push('Aux2BriefInfoNty', { auxType: AuxType_tianxian, battles: [2, 1, 0, 0] });
  const fighters = allAllies().filter(({ type }) => type === SimKind.Tianxian);
  expect(fighters.map(({ protoId, waits }) => [protoId, waits])).toEqual([
    [2, false],
    [1, true],
  ]);
});
// `has` builds the allies anew on every call, so `hp()` after the push can be set against `plain`
// from before. Two levels of the first slot give 2 × 60 = 120 life, and the remaining 500 come
// with stage 1.
test('a tianxian fights with all that it has, its soul included', () => {
  const has = (): { hp?: number; xian_atk?: number } => allAllies().find(({ type }) => type === SimKind.Tianxian)!.base_val_data!;
  const hp = (): number => has().hp!;
  own(1);
  server.push('Aux2BriefInfoNty', { auxType: AuxType_tianxian, battles: [1] });
  const plain = hp();
  const born = Aux2Mgr.ins().getCfg(AuxType_tianxian).getBaseXianAtk(1);
  expect([born > 0, has().xian_atk]).toEqual([true, born]);
  server.push('TianxianHuahunNty', { infos: [{ tianxianId: 1, upgradeId: 2, stage: 1, slots: [{ huahunId: 1, lv: 2, exp: 0 }] }] });
  expect([plain >= mgr().getUpHp(1), hp() - plain]).toEqual([true, 120 + 500]);
});

// Bond 1 is ready and bond 2 lacks a member. The reply comes before the notification, so the row
// is first redrawn while the bond still counts as inactive, and only the notification brings the
// image. The total must grow by the same 1500 that the panel shows.
test('bonds: ready ones first, active ones last, and an activated one keeps its place', () => {
  own(1);
  own(2);
  enterTestScene();
  const panel = openPanel<TianxianXianyuanUI>(Panel_TianxianXianyuanUI);
  const rows = (): TianxianXianyuanItem1_IR[] => rowsOf(panel.totalScroller, TianxianXianyuanItem1_IR);
  expect(rows().map(({ data, activeBtn }) => [data, activeBtn.touchEnabled])).toEqual([
    [1, true],
    [2, false],
  ]);
  const unbound = mgr().getTianxianTotalFc();
  rows()[0].activeBtn.emit(Ev_Tap);
  server.last('Aux2TianxianXianyuanReq').reply();
  server.push('TianxianXianyuanNty', { xianyuanIds: [1] });
  expect([rows()[0].data, rows()[0].hasActImg.visible, panel.fcComp.fcLabel.text]).toEqual([1, true, '1500']);
  expect(mgr().getTianxianTotalFc() - unbound).toBe(1500);
  expect([mgr().checkXianyuanSkillActive(1), mgr().checkXianyuanSkillActive(3)]).toEqual([true, false]);
});

// The flags stand for level, star, soul slot and soul stage, in that order. The role is at level
// 7, so level 5 can rise and level 7 cannot. Star 1 stays dark because the tianxian's own star
// item is not among those held, while star 0 needs only the common one. Slot and stage of the soul
// are never lit together: with no slot due, the stage is.
test.each<[string, () => void, boolean[]]>([
  ['one that can rise', () => own(1, { lv: 5, star: 1 }), [true, false, true, false]],
  ['one at the level of the role', () => own(1, { lv: 7, star: 1 }), [false, false, true, false]],
  ['one whose soul waits for its stage', () => (own(1, { star: 0 }), soul(0, 0)), [true, true, false, true]],
  ['one that is not owned', () => {}, [false, false, false, false]],
])('badges of %s', (_who, prepare, lit) => {
  server.push('RoleInfoNty', { id: 7, lv: 7 });
  for (const itemId of [PILL, STAR, SOUL, SOUL_STAGE]) hold(itemId, 99);
  prepare();
  const rules = [Dot_tianxian_up, Dot_tianxian_upstar, Dot_tianxian_huahun_upgrade, Dot_tianxian_huahun_upstage];
  expect(rules.map((Rule) => new Rule(1, AuxType_tianxian, 1).checkActive())).toEqual(lit);
});
