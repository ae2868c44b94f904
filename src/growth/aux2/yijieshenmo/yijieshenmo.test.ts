/*
 * Plays the shenmo panels against a fake server: a test pushes state, taps controls, then looks at
 * the requests sent and at what is visible. The helpers below build the pushes, and `raised`
 * answers the latest soul upgrade. Expected texts and numbers come from the config tables, so a
 * change of those tables can break a test without any change of logic. Time moves only through
 * `pass`, which lets the next step of an automatic run happen.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, pass, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { hold, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { allAllies } from '../../../battle/fightRules';
import { SimKind } from '../../../battle/unitKinds';
import type { Scene } from '../../../boot/Scene';
import {
  Dot_yijieshenmo_break,
  Dot_yijieshenmo_skill_up,
  Dot_yijieshenmo_tactics_up,
  Dot_yijieshenmo_up,
  Dot_yijieshenmo_yinghun_up,
} from '../../../dot/rules/yijieshenmo';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { AuxType_yijieshenmo } from '../../../ids/auxTypes';
import { Panel_SubYJSMYingHunUI, Panel_YijieshenmoTacticsUI, Panel_YJSMUI } from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import type { Instance } from '../Aux2Line';
import { AttrItem04_IR } from './AttrItem04_IR';
import type { SubYJSMYingHunUI } from './SubYJSMYingHunUI';
import { TacticsItem_IR, type YijieshenmoTacticsUI } from './YijieshenmoTacticsUI';
import type { YJSMUI } from './YJSMUI';

/**
 * Item ids in the config tables: `SOUL_STONE` raises souls, `SCROLL` skills, and `GHOST` the star
 * of shenmo 1.
 */
const PILL = 11001;
const SOUL_STONE = 11002;
const SCROLL = 11004;
const GHOST = 11011;
/**
 * The highest level of the first soul; runs start a little below it to reach the end in few steps.
 */
const TOP = 10;
/**
 * Gives the player a shenmo at level 1; fields in `info` override that, so `own(1, { star: 1 })`
 * keeps level 1.
 */
const own = (typeId: number, info: Partial<Instance> = {}): void =>
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_yijieshenmo, info: { typeId, lv: 1, ...info } });
/** The levels of the souls from the first one on. */
const info = (levels: number[], soulCnt = 0): object => ({ typeId: 1, soulCnt, souls: levels.map((cv, i) => ({ ck: i + 1, cv })), tactics: [] });
/**
 * Replaces the soul state of shenmo 1. Without `soulCnt` the count is pushed as 0, which also
 * leaves tactics without the souls they ask for.
 */
const souls = (levels: number[], soulCnt?: number): void => server.push('ShenmoYinghunNty', { infos: [info(levels, soulCnt)] });
/**
 * Fills the slots from the first one on: `skills(11501)` puts that skill into slot 1.
 */
const skills = (...ids: number[]): void =>
  server.push('ShenmoSkillNty', { infos: [{ typeId: 1, skills: ids.map((skillId, i) => ({ index: i + 1, skillId })) }] });
/**
 * Pushes the whole role at level 40, with gold as its only attribute.
 */
const rich = (gold: number): void => server.push('RoleInfoNty', { id: 7, lv: 40, attrs: [{ ck: AttrType_Gold, cv: gold }] });
function open(tabType?: number): { scene: Scene; panel: YJSMUI } {
  const scene = enterTestScene();
  return { scene, panel: openPanel<YJSMUI>(Panel_YJSMUI, { tabType }) };
}
/**
 * Answers the last upgrade request with the new levels; the reply carries the full soul state, as
 * the push does.
 */
const raised = (levels: number[]): void => server.last('ShenmoYinghunUpgradeReq').reply({ yinghunInfo: info(levels) });

// Each test starts with a role that has no gold, so paying needs an explicit `rich`.
beforeEach(() => rich(0));

test('who is not owned can be activated on every tab; souls have no strip above them', () => {
  // 643 opens the tab of the souls. Before `own` the activation part stands in its place;
  // afterwards the same open panel has to switch by itself.
  const { panel } = open(643);
  expect([panel.detailGrp.visible, panel.yinghunGrp.visible, panel.auxScrollerGrp.visible]).toEqual([true, false, true]);
  own(1);
  expect([panel.detailGrp.visible, panel.yinghunGrp.visible, panel.auxScrollerGrp.visible]).toEqual([false, true, false]);
});

test('a run raises a soul until it is at its top, and wakes the badges then', () => {
  // The soul starts at 8. The tap sends the first request, the reply brings 9 and the run goes on;
  // after the pause a second request is sent, and its reply brings 10. No third may follow, though
  // plenty of stones are left.
  own(1);
  souls([TOP - 2]);
  hold(SOUL_STONE, 99);
  const { scene, panel } = open(643);
  panel.autoUpBtn.emit(Ev_Tap);
  raised([TOP - 1]);
  // In the middle of a run the start button is hidden and badges are paused; both must be undone
  // at the end.
  expect([panel.autoUpBtn.visible, panel.isPauseRefreshDots()]).toEqual([false, true]);
  pass(scene, 1);
  expect(server.sent.length).toBe(2);
  raised([TOP]);
  pass(scene, 1);
  expect([server.sent.length, panel.autoUpBtn.visible, panel.isPauseRefreshDots()]).toEqual([2, true, false]);
  // At the top each row of the next level shows the notice in place of a value.
  expect(rowsOf(panel.nextAttrScroller, AttrItem04_IR).map(({ otherLabel }) => otherLabel!.text)).toEqual(['已达最高等级', '已达最高等级']);
});
// Each case cuts the run after its first request. The last one has an empty action because it
// needs the open panel, which exists only inside the test body.
test.each<[string, () => void]>([
  ['a refusal', () => server.last('ShenmoYinghunUpgradeReq').refuse()],
  ['a push between two steps', () => (raised([1]), souls([1]))],
  ['the last stone', () => (hold(SOUL_STONE, 0), raised([1]))],
  ['another soul', () => {}],
])('%s ends the run', (what, happens) => {
  own(1);
  hold(SOUL_STONE, 99);
  const { scene, panel } = open(643);
  panel.autoUpBtn.emit(Ev_Tap);
  happens();
  if (what === 'another soul') panel.soulItemList[1].emit(Ev_Tap);
  pass(scene, 1);
  // The single request is the one from the tap: a run still alive would have sent a second during
  // `pass`.
  expect([server.sent.length, panel.autoUpBtn.visible, panel.isPauseRefreshDots()]).toEqual([1, true, false]);
});
test('a soul waits for the level of its shenmo; one with a single attribute leaves the second row empty', () => {
  own(1, { lv: 1 });
  enterTestScene();
  const panel = openPanel<SubYJSMYingHunUI>(Panel_SubYJSMYingHunUI, { auxId: 1 });
  // Visibility of the first and second row of the present level and the second row of the next.
  // The second soul gives one attribute, so both second rows vanish.
  const rows = (): boolean[] => [panel.curAttrItemList[0], panel.curAttrItemList[1], panel.nextAttrItemList[1]].map(({ visible }) => visible);
  expect(rows()).toEqual([true, true, true]);
  panel.soulItemList[1].emit(Ev_Tap);
  expect(rows()).toEqual([true, false, false]);
  panel.soulItemList[4].emit(Ev_Tap);
  // The fifth soul needs shenmo level 6 and this one is at 1, so the text replaces the upgrade.
  expect([panel.yhUpgradeGrp.visible, panel.notUnlockLabel.text]).toEqual([false, '神魔达到6级后解锁该英魂']);
});

test('tactics rise with the souls that were swallowed, and do not use them up', () => {
  // Level 3 opens two tactics and leaves the third locked.
  own(1, { lv: 3 });
  souls([3], 9);
  enterTestScene();
  const panel = openPanel<YijieshenmoTacticsUI>(Panel_YijieshenmoTacticsUI, { auxId: 1 });
  const rows = (): TacticsItem_IR[] => rowsOf(panel.tacticsScroller, TacticsItem_IR);
  expect(rows().map(({ upBtn, lockLabel }) => [upBtn.visible, lockLabel.visible])).toEqual([
    [true, false],
    [true, false],
    [false, true],
  ]);
  // Nine souls are too few for the second tactic: a tip appears and nothing is sent. For the first
  // they are enough, and the label still reads 9 after the level has risen.
  rows()[1].upBtn.emit(Ev_Tap);
  expect([tips, server.sent]).toEqual([['英魂数量不足'], []]);
  rows()[0].upBtn.emit(Ev_Tap);
  server.last('ShenmoZhanjiUpgradeReq').reply({ yinghunInfo: { ...info([3], 9), tactics: [{ ck: 1, cv: 1 }] } });
  expect([rows()[0].lvLabel.text, panel.soulCntLabel.text]).toEqual(['1级', '9']);
});

test('a shenmo fights with what its souls, its tactics and its star give', () => {
  own(1);
  server.push('Aux2BriefInfoNty', { auxType: AuxType_yijieshenmo, battles: [1] });
  // Reads the fighter anew at each call, so every push in between shows up. The shenmo must be in
  // the line-up first, otherwise `find` has nothing to return.
  const has = (): { hp?: number; atk?: number } => allAllies().find(({ type }) => type === SimKind.Shenmo)!.base_val_data!;
  const plain = has().hp!;
  server.push('ShenmoYinghunNty', { infos: [{ ...info([1]), tactics: [{ ck: 1, cv: 1 }] }] });
  // Only the gain is compared, so the base values of the shenmo don't matter: one soul level and
  // one tactic level together add 1300 hp.
  expect(has().hp! - plain).toBe(400 + 900);
  const starless = has().atk!;
  own(1, { star: 1 });
  // The star is measured from a fresh reading, which keeps the gain of souls and tactics out of
  // the 200.
  expect(has().atk! - starless).toBe(200);
});

test('a slot is filled for gold, once; its skill then rises with scrolls', () => {
  own(1);
  const { panel } = open(642);
  // The third slot is still locked. Tapping it gives the tip, and the request further down still
  // goes to slot 1.
  panel.skillPSkillCompList[2].emit(Ev_Tap);
  expect([panel.skillActGrp.visible, tips]).toEqual([true, ['神魔达到2级后开启该技能槽']]);
  panel.skillActBtn.emit(Ev_Tap);
  expect(server.sent).toEqual([]);
  rich(100);
  // Two quick taps must pay once, so a single request is expected.
  for (let i = 0; i < 2; i++) tap(panel.skillActBtn);
  expect(server.sent.map(({ message }) => [message.index, message.opType])).toEqual([[1, 1]]);
  server.last('ShenmoSkillOperateReq').reply();
  tap(panel.skillActBtn); // the skill is told later
  expect(server.sent).toHaveLength(1);
  skills(11501);
  // Returns the number of requests sent so far, not those of this tap. The first draw makes it 2
  // after the filling of the slot; a result that stays at 2 means that the tap sent nothing.
  const draw = (): number => {
    tap(panel.skillChangeBtn);
    return server.sent.length;
  };
  expect(draw()).toBe(2);
  skills(11501); // the same again
  server.last('ShenmoSkillOperateReq').reply();
  expect(draw()).toBe(2);
  skills(11502);
  expect(draw()).toBe(2); // another draw would replace a skill that nobody has read
  hold(SCROLL, 2);
  // Skill 11502 reads as level 2, and two scrolls just cover its price of two.
  expect([panel.skillActGrp.visible, panel.skillPSkillCompList[0].lvLabel.text, panel.skillUpgradeCostLabel.text]).toEqual([false, 'Lv.2', '2/2']);
  panel.skillUpgradeBtn.emit(Ev_Tap);
  expect(server.last('ShenmoSkillOperateReq').message).toMatchObject({ typeId: 1, index: 1, opType: 2 });
});
test('the star takes the item that activated the shenmo', () => {
  own(1);
  // One piece is enough for the first star.
  hold(GHOST, 1);
  const { panel } = open();
  panel.breakBtn.emit(Ev_Tap);
  expect(server.last('Aux2UpgradeReq').message).toMatchObject({ auxType: AuxType_yijieshenmo, typeId: 1, type: 5, costType: 1 });
});

// The connector is a plus unless the data names another. A percent attribute is rounded to a whole
// number, so 12.5 becomes 13%. A text in `otherStr` takes the place of the value.
test.each([
  [{ attrType: 1, attrVal: 12 }, ['+12', false]],
  [{ attrType: 1, attrVal: 12, connector: '：' }, ['：12', false]],
  [{ attrType: 101, attrVal: 12.5 }, ['+13%', false]],
  [{ attrType: 1, attrVal: 12, otherStr: '满级' }, ['', true]],
])('the row of %o', (data, [value, other]) => {
  const row = new AttrItem04_IR();
  row.skinName = 'attr_item04';
  row.data = data;
  enterTestScene().addChild(row);
  expect([row.attrValLabel.visible ? row.attrValLabel.text : '', row.otherLabel!.visible]).toEqual([value, other]);
});

test('the souls of a new shenmo call for the stones that the bag holds already', () => {
  DotMgr.ins().initDotTree();
  hold(SOUL_STONE, 9);
  // Kind 8 is `Dot_Soul`, asked for the first soul of shenmo 1.
  const isLit = (): boolean => DotUtil.isYijieshenmoDotActive(1, 8, false, 1);
  expect(isLit()).toBe(false);
  // The stones arrived before there was a soul to use them on, so gaining the shenmo has to wake
  // the badge without another change of the bag.
  own(1);
  expect(isLit()).toBe(true);
});
test.each<[string, () => void, boolean[]]>([
  ['one that can rise, though not above the role', () => {}, [true, true, true, true, true]],
  ['one at the end of its lines', () => (own(1, { lv: 10, star: 5 }), souls([TOP]), skills(11505)), [false, false, false, false, false]],
  ['one that is not owned', () => server.push('Aux2InfoNty', { lines: [{ auxType: AuxType_yijieshenmo }] }), [false, false, false, false, false]],
])('badges of %s', (_who, prepare, lit) => {
  // The common start, in which each badge has a reason to be lit; `prepare` runs after it and
  // overrides parts of it.
  own(1);
  souls([1], 5);
  skills(11501);
  for (const itemId of [PILL, SOUL_STONE, SCROLL, GHOST]) hold(itemId, 99);
  prepare();
  // Rules for the shenmo itself take its id last; those for a soul or a tactic need the id of that
  // part as well.
  const ofMember = [Dot_yijieshenmo_up, Dot_yijieshenmo_break, Dot_yijieshenmo_skill_up].map((Rule) => new Rule(1, AuxType_yijieshenmo, 1));
  const ofPart = [Dot_yijieshenmo_yinghun_up, Dot_yijieshenmo_tactics_up].map((Rule) => new Rule(1, AuxType_yijieshenmo, 1, 1));
  expect([...ofMember, ...ofPart].map((rule) => rule.checkActive())).toEqual(lit);
});
