/*
 * Plays the artifacts, their layers, the pills and the meridians against a simulated server.
 * Helpers push the state that a test starts from, taps on real panels cause requests, and the test
 * then answers or refuses these. The expectations compare the names of the requests sent, the tips
 * shown and what the panels display. A role with plenty of coin is pushed before each test, so
 * coin only matters where a test takes it away.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { playArtifacts } from '../../../../sample/shenqi/panels';
import { hold, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { SpTipMgr } from '../../../app/sys/SpTipMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { AttrType_Coin } from '../../../ids/attrTypes';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Tap } from '../../../platform/events';
import type { GodUI } from './god/GodUI';
import { GodUtil } from './god/GodUtil';
import type { MedicineUI } from './god/MedicineUI';
import type { MeridianUI } from './god/MeridianUI';
import { ShenqiShenyuanCfg } from './layerCfgs';
import { canStep, yuanhun } from './layers';
import { ShenqiItem_IR } from './ShenqiItem_IR';
import { ShenqiMgr } from './ShenqiMgr';
import type { ShenqiQilingTipUI } from './ShenqiQilingTipUI';
import { Tab_Shenqi } from './shenqiTabs';
import type { ShenqiUI } from './ShenqiUI';
import { ShenqiUtil } from './ShenqiUtil';
import type { ShenqiYuanhunUI } from './ShenqiYuanhunUI';
import type { ShenqiYuanhunSkillUI } from './ShenqiYuanhunSkillUI';
import type { SubShenqiUI } from './SubShenqiUI';

const ESSENCE = 12811;
const SOUL = 12812;
const SOUL_BREAK = 12813;
const PAGE = 12814;
const POWDER = 12841;
const PILL = 12842;
const role = (coin = 99_999): void => server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Coin, cv: coin }] });
/**
 * Object keys are strings, so the ids are turned back into numbers. An artifact left out of the
 * record is not active, while one at stage 0 is.
 */
const stages = (record: Record<number, number>): void =>
  server.push('ShenQiInfoNty', { infos: Object.entries(record).map(([ck, cv]) => ({ ck: Number(ck), cv })) });
/**
 * Concerns artifact 1 and its skill 1 only. A skill level of 0 sends an empty list, as for a soul
 * without skills.
 */
const soul = (overlay: number, lv: number, skill = 0): void =>
  server.push('ShenQiYuanHunInfoNty', { infos: [{ shenQiId: 1, overlay, lv, skills: skill ? [{ ck: 1, cv: skill }] : [] }] });
const sent = (): string[] => server.sent.map(({ name }) => name);
/**
 * The page exists only as a sublayer of the hub, so the hub has to be opened first.
 */
const openTab = (): SubShenqiUI => openPanel<ShenqiUI>(Panel.Panel_ShenqiUI)._subLayers.get(Tab_Shenqi) as SubShenqiUI;

beforeEach(() => role());

test('active artifacts come first, the latest of them before the others', () => {
  enterTestScene();
  // 2 and 4 are active, and the higher id leads. 1 and 3 have no entry and follow in ascending
  // order.
  stages({ 2: 0, 4: 3 });
  const tab = openTab();
  const shown = (): number[] => rowsOf(tab.shenqiScroller, ShenqiItem_IR).map(({ data }) => data.id);
  expect([shown(), tab.upgradeGrp.visible, tab.activeGrp.visible]).toEqual([[4, 2, 1, 3], true, false]);
});

test('an artifact is activated once for two taps, and raised until items, coin or stages run out', () => {
  enterTestScene();
  hold(12801, 1);
  const tab = openTab();
  // No answer arrives between the two taps, so the second must not send another request.
  for (let i = 0; i < 2; i++) tab.activeBtn.emit(Ev_Tap);
  expect(sent()).toEqual(['ShenQiActiveReq']);
  stages({ 1: 0 });
  // No essence is held yet, so this tap opens the quick purchase, without a tip or a request.
  tab.upgradeBtn.emit(Ev_Tap);
  hold(ESSENCE, 9);
  // The items now suffice, which leaves coin as the only thing missing.
  role(0);
  tab.upgradeBtn.emit(Ev_Tap);
  // Stage 5 is the top, and its tip wins although coin is still at 0.
  stages({ 1: 5 });
  tab.upgradeBtn.emit(Ev_Tap);
  // The single request is the activation from before; three taps on the upgrade button have added
  // none.
  expect([tips, sent().length]).toEqual([['铜钱不足', '已达最高等级'], 1]);
  expect(UILayerMgr.ins().getUILayer(Panel.Panel_ItemQuickBuy)).toBeTruthy();
  // One stage below the top, with coin and essence at hand, the tap goes through.
  stages({ 1: 4 });
  role();
  tab.upgradeBtn.emit(Ev_Tap);
  expect(sent().length).toBe(2);
});

test.each([
  ['a level', 2, 4, SOUL, true],
  ['a full overlay breaks through with another item', 2, 10, SOUL_BREAK, true],
  ['a full overlay does not take the item for levels', 2, 10, SOUL, false],
  ['the top', 3, 10, SOUL, false],
])('the next step of a primal soul: %s', (_what, overlay, lv, itemId, can) => {
  // Activation comes first, or each row would be false for that reason alone. With 99 of the item
  // and ample coin, only the place and the kind of item decide.
  stages({ 1: 0 });
  soul(overlay, lv);
  hold(itemId, 99);
  expect(canStep(yuanhun, 1)).toBe(can);
});

test('an artifact that is not active can not be raised', () => {
  hold(SOUL, 99);
  // No stages have been pushed, so the artifact counts as inactive although the step could be
  // paid.
  expect(canStep(yuanhun, 1)).toBe(false);
  stages({ 1: 0 });
  expect(canStep(yuanhun, 1)).toBe(true);
});

test.each<[string, () => void]>([
  ['its primal soul', () => soul(1, 3)],
  ['the skills of its soul', () => soul(0, 0, 1)],
  ['its abyss', () => server.push('ShenQiShenYuanInfoNty', { infos: [{ shenQiId: 1, stage: 1, lv: 1 }] })],
  ['its awakening', () => server.push('ShenQiAwakeInfoNty', { infos: [{ shenQiId: 1, overlay: 1, lv: 2 }] })],
  ['its spirit', () => server.push('ShenQiJiLingInfoNty', { infos: [{ ck: 1, cv: 1 }] })],
])('the capacity of an artifact has %s in it', (_, grow) => {
  stages({ 1: 0 });
  // Measured after the activation, so that only the layer pushed next can account for the
  // increase.
  const before = ShenqiUtil.calcShenqiFc(1);
  grow();
  expect(ShenqiUtil.calcShenqiFc(1)).toBeGreaterThan(before);
});

test('an artifact is refined until each attribute is full', () => {
  const cfg = ShenqiShenyuanCfg.ins();
  // The limits come from the table, so the test holds for other values too.
  const full = cfg.getLianshenIds().map((ck) => ({ ck, cv: cfg.getLianshenMaxAttrVal(ck) }));
  const isFull = (lianshen: typeof full): boolean => {
    server.push('ShenQiShenYuanInfoNty', { infos: [{ shenQiId: 1, lianshen }] });
    return ShenqiMgr.ins().isLianshenMaxVal(1);
  };
  // In the first list one attribute is a single point short and the rest are full, which is enough
  // for the answer to be false.
  expect([isFull(full.map(({ ck, cv }, i) => ({ ck, cv: i ? cv : cv - 1 }))), isFull(full)]).toEqual([false, true]);
});

test('the abyss adds a rounded share to what the activation gives, and an inactive artifact gives nothing', () => {
  // Small tables make the sum easy to follow: 1 per cent on 150 is 151.5, rounded to 152, and on
  // 10 it is 10.1, rounded to 10.
  IntfcProxy.getCnfMgr().registerTables({
    shenqi: { 1: { attrtype1: 1, attrval1: 150, attrtype2: 2, attrval2: 10, attrtype3: 3, attrval3: 0 } },
    shenqi_shenyuan_up: { 1: { stage: 0, lv: 1, percentage: 1 } },
  });
  server.push('ShenQiShenYuanInfoNty', { infos: [{ shenQiId: 1, stage: 0, lv: 1 }] });
  const values = (): number[] => ShenqiUtil.calcShenqiBaseAttrs(1).map(([, value]) => value);
  // Taken before the activation: the abyss is there already, but the three attributes stay at 0.
  const before = values();
  stages({ 1: 0 });
  expect([before, values()]).toEqual([
    [0, 0, 0],
    [152, 10, 0],
  ]);
});

test('badges follow what the buttons ask', () => {
  stages({ 1: 1 });
  // The same four kinds are asked before and after, so the lists can be compared by position.
  const lit = (): boolean[] => [0, 1, 2, 3].map((kind) => DotUtil.isShenqiDotActive(1, kind));
  DotMgr.ins().initDotTree();
  const before = lit();
  hold(ESSENCE, 9);
  hold(PAGE, 9);
  // Overlay 1 with skill 1 at level 1; together with the essences and pages this lights kinds 0, 1
  // and 3, while 2 stays dark.
  soul(1, 0, 1);
  expect([before, lit()]).toEqual([
    [false, false, false, false],
    [true, true, false, true],
  ]);
});

test('a locked skill can not be raised; an unlocked one shows its new level with the reply', () => {
  enterTestScene();
  stages({ 1: 0 });
  // At overlay 1 skill 1 stands at level 2, and skill 2 is still locked until overlay 2, as its
  // label says.
  soul(1, 0, 2);
  hold(PAGE, 2);
  const panel = openPanel<ShenqiYuanhunSkillUI>(Panel.Panel_ShenqiYuanhunSkillUI, { shenqiId: 1, skillId: 2 });
  // The locked skill is the one chosen, so the tap sends nothing even though pages are held.
  panel.upgradeSkillBtn.emit(Ev_Tap);
  expect([sent(), panel.upgradeGrp.visible, panel.skillCompList[1].lvLabel.text]).toEqual([[], false, '2重解锁']);
  panel.skillCompList[0].iconImg.emit(Ev_Tap);
  panel.upgradeSkillBtn.emit(Ev_Tap);
  // The new level comes from the reply alone; no fresh state of the soul is pushed.
  server.last('YuanhunSkillUpgradeReq').reply({ lv: 3 });
  expect([panel.skillCompList[0].lvLabel.text, panel.itemCountLabel.text]).toEqual(['Lv.3', '2']);
});

test.each([
  [1, '无', true, true],
  [2, '生命: 600', false, true],
  [17, '生命: 2400', false, false],
])('with %i stages in all the spirits give %s', (total, first, asleep, more) => {
  enterTestScene();
  // One artifact carries the whole sum. At 1 nothing is given, at 2 the first attributes appear,
  // and at 17 no further condition is shown.
  stages({ 1: total });
  const tip = openPanel<ShenqiQilingTipUI>(Panel.Panel_ShenqiQilingTipUI);
  expect([tip.attrLabelList[0].text, tip.notActiveImg.visible, tip.condLabel.visible]).toEqual([first, asleep, more]);
});

/**
 * The caller names the type of the page, and the cast does not check it against the tab.
 */
const openGod = <Page>(tabType: number): Page => {
  playArtifacts();
  return openPanel<GodUI>(Panel.Panel_GodUI, { tabType })._subLayers.get(tabType) as Page;
};
const meridian = (stage: number, lv: number): void => server.push('GodInfoNty', { stage, lv });

test('after the last pill of a kind the next kind that there is gets chosen', () => {
  enterTestScene();
  const tab = openGod<MedicineUI>(121);
  // The comparison becomes 1 or 0, so one pill each of two kinds is held and none of the others.
  for (const itemId of GodUtil.getMedicineItemIds()) hold(itemId, Number([12832, 12835].includes(itemId)));
  tab.medicineCompList[4].bgImg.emit(Ev_Tap);
  const eat = (left: number, eaten: number): void => {
    tab.useItemBtn.emit(Ev_Tap);
    // The bag changes before the reply, so that the page already finds the new count when it
    // handles the answer.
    hold(12835, left);
    server.last('UseGodMedicineReq').reply({ medicineRecords: [{ ck: 12835, cv: eaten }] });
  };
  // One pill is left, so the choice stays where it is.
  eat(1, 3);
  expect(tab.medicineCompList[4].focusImg.visible).toBe(true);
  // The kind has run out, and the focus moves to index 1, the other kind that is held.
  eat(0, 4);
  expect([tab.nameLabel.text, tab.medicineCompList[1].focusImg.visible, tab.medicineAttrLabelList[4].text]).toEqual(['攻击神丹', true, '48']);
});

test('what the points of a stage and its breakthrough have given stays', () => {
  meridian(1, 9);
  const given = GodUtil.analyseTotalMrdAttrib();
  // The level starts again at 0 in the new stage, yet the total must not drop with it.
  meridian(2, 0);
  expect(GodUtil.analyseTotalMrdAttrib()).toEqual(given);
});

test('a second tap before the answer breaks nothing through', () => {
  enterTestScene();
  const points = openGod<MeridianUI>(122);
  const soulPanel = openPanel<ShenqiYuanhunUI>(Panel.Panel_ShenqiYuanhunUI, { shenqiId: 1 });
  role();
  stages({ 1: 0 });
  // Soul and meridian both stand one step before full, where a repeated request would go on to the
  // breakthrough.
  soul(0, 9);
  meridian(1, 7);
  // The items for level and breakthrough are all there, so a shortage cannot be what stops the
  // second tap.
  for (const itemId of [PILL, POWDER, SOUL, SOUL_BREAK]) hold(itemId, 99);
  for (const button of [points.upLvMrdBtn, soulPanel.upgradeBtn]) for (let i = 0; i < 2; i++) button.emit(Ev_Tap);
  expect(sent()).toEqual(['UpGodMeridianLvReq', 'ShenqiYuanhunUpgradeReq']);
});

test('a meridian breaks through after eight points; only a success is celebrated', () => {
  enterTestScene();
  // The replacement plays no effect and counts the calls.
  const celebrate = vi.spyOn(SpTipMgr.ins(), 'addParticleTip').mockReturnValue();
  const tab = openGod<MeridianUI>(122);
  meridian(1, 8);
  hold(PILL, 1);
  // Without powder the step is still possible, so the breakthrough takes the pill only.
  hold(POWDER, 0);
  expect(GodUtil.canUpMeridian()).toBe(true);
  tab.tupoMrdBtn.emit(Ev_Tap);
  // A refusal must leave the place at (1, 8) and celebrate nothing; the button can then be used
  // again.
  server.last('UpGodMeridianLvReq').refuse();
  expect([celebrate.mock.calls.length, GodUtil.getMeridianInfo()]).toEqual([0, { stage: 1, lv: 8 }]);
  tab.tupoMrdBtn.emit(Ev_Tap);
  server.last('UpGodMeridianLvReq').reply({ stage: 2, lv: 0 });
  // Lets whatever waits on the clock run before the page is compared.
  Clock.ins().advance(5000);
  expect([celebrate.mock.calls.length, GodUtil.getMeridianInfo(), tab.upLvMrdBtn.visible]).toEqual([1, { stage: 2, lv: 0 }, true]);
  // Stage 3 with eight points is the end: 99 pills do not help, and the count of requests stays at
  // 2.
  meridian(3, 8);
  hold(PILL, 99);
  tab.tupoMrdBtn.emit(Ev_Tap);
  expect([tips, sent().length, GodUtil.canUpMeridian()]).toEqual([['经脉已全部打通'], 2, false]);
});
