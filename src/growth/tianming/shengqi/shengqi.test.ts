/*
 * Plays the artifact panels against a simulated server and checks both what the manager computes
 * and what a tap sends. A test sets its state by pushing notices: `own` describes artifact 1 with
 * just the fields that matter, `purse` sets the gold and `hold` the items in the bag. It then
 * opens a panel, taps, and reads the last request, the number sent or the tips. A request stays
 * open until the test answers it, so a test can also act while an answer is due.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, isOpen, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playShengqis } from '../../../../sample/shengqi/panels';
import { hold, sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { fcOfEach } from '../../../common/growth/fcSums';
import type { ConfirmUI } from '../../../common/tip/ConfirmUI';
import { AttrType_Gold } from '../../../ids/attrTypes';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../../ids/costs';
import type { Messages } from '../../../ids/messages';
import { NetMsg_SHENGQI_ShengqiUpgrade } from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Change, Ev_ItemTap } from '../../../platform/events';
import type { Scroller } from '../../../platform/ui/controls';
import type { TianmingUI } from '../tianming/TianmingUI';
import { Tab_Shengqi, Tab_Tianming } from '../tianming/tabs';
import * as Kind from './dotKinds';
import { ShengqiComposeItem_IR } from './ShengqiComposeItem_IR';
import type { ShengqiComposeUI } from './ShengqiComposeUI';
import { ShengqiItem_IR } from './ShengqiItem_IR';
import type { ShengqiJulingUI } from './ShengqiJulingUI';
import type { ShengqiKeyinUI } from './ShengqiKeyinUI';
import type { ShengqiKeyinXilianUI } from './ShengqiKeyinXilianUI';
import type { ShengqiLingzhuUI } from './ShengqiLingzhuUI';
import { ShengqiMgr } from './ShengqiMgr';
import type { ShengqiShengheUI } from './ShengqiShengheUI';
import type { ShengqiSkillTipUI } from './ShengqiSkillTipUI';
import type { SubShengqiUI } from './SubShengqiUI';

/**
 * Takes the element type of the message's list, so the helpers follow the message if its fields
 * change.
 */
type Info = Partial<Messages['ShengqiInfoNty']['infos'][number]>;
const DEW = 13301;
const PEARL_DUST = 13302;
const ROLL_STONE = 13304;
const TRIPOD = 13311;
const TRIPOD_CHIP = 13321;
const mgr = (): ShengqiMgr => ShengqiMgr.ins();
/**
 * The amount is the new total and not a gain: 29 followed by 49 leaves 49.
 */
const purse = (gold: number): void => server.push('RoleAttrChangedNty', { attrs: [{ ck: AttrType_Gold, cv: gold }] });
/** Only the first artifact is there. */
const own = (info: Info, lingzhu: { index: number; lv: number }[] = []): void =>
  server.push('ShengqiInfoNty', { infos: [{ id: 1, active: true, lv: 1, ...info }], lingzhu: lingzhu.map((one) => ({ active: true, ...one })) });
const idsIn = (scroller: Scroller): number[] => rowsOf(scroller, ShengqiItem_IR).map(({ data }) => data.id);
const chosen = (scroller: Scroller): number | undefined => rowsOf(scroller, ShengqiItem_IR).find(({ data }) => data.sel)?.data.id;
/**
 * The tap event carries the row's position, so the id is looked up first; it has to be in the
 * list, or the position would be -1.
 */
const choose = (scroller: Scroller, id: number): void => scroller.viewport!.emit(Ev_ItemTap, idsIn(scroller).indexOf(id));
/**
 * Opens the hub directly on the artifact tab and returns the layer inside it, since the buttons
 * belong to that layer and not to the hub.
 */
function openTab(): SubShengqiUI {
  const hub = openPanel<TianmingUI>(Panel.Panel_Tianming, { tabType: Tab_Shengqi });
  return hub._subLayers.get(Tab_Shengqi) as SubShengqiUI;
}

// The sample state is played anew before each test, so a notice pushed in one test does not decide
// the next.
beforeEach(() => {
  enterTestScene();
  playShengqis();
});

test('levels give their attributes, steps inside a level their share, and the core raises the rounded sum', () => {
  own({ lv: 1 });
  // No attribute may be listed with a value of zero, even with a core that has no level yet.
  expect([mgr().getShengqiUpgradeAttrs(1), mgr().getShengheAttrs(1)].flat().filter(([, value]) => !value)).toEqual([]);
  own({ lv: 2, exp: 5 });
  const [[, ofLevels]] = mgr().getShengqiUpgradeAttrs(1);
  // The two levels give 400 and 800, and 5 exp count as 2.5 shares of 80, which makes 1400.
  expect(ofLevels).toBe(400 + 800 + 2 * 80 + 0.5 * 80);
  expect(mgr().getShengqiAttrs(1)[0]).toEqual([1, 3000 + 1400]);
  own({ lv: 2, exp: 5, shengheLv: 1 });
  // The first core level adds 5% to the sum of base and levels: 4400 becomes 4620, 440 becomes
  // 462, and 150 becomes 157.5, rounded to 158.
  expect(mgr().getShengqiAttrs(1)).toEqual([
    [1, 4620],
    [2, Math.round((300 + 140) * 1.05)],
    [3, Math.round(150 * 1.05)],
  ]);
});

test('an artifact that is not active shows what its activation gives, without skills', () => {
  expect(mgr().getShengqiAttrs(3)).toEqual([
    [1, 6000],
    [2, 600],
    [3, 360],
  ]);
  expect(mgr().getShengqiSkillAttrs(3)).toEqual([]);
  expect(mgr().getShengqiSkillAttrs(1)).toEqual([
    [1, 1600],
    [3, 80],
  ]);
});

// Compares capacities instead of fixing numbers: the skills must add to the bare attributes, and
// 50 exp in the core must add to that again.
test('the capacity of an artifact has its skills and its core in it', () => {
  own({ lv: 5 });
  const plain = mgr().getShengqiFc(1);
  const withoutSkills = fcOfEach(mgr().getShengqiAttrs(1));
  own({ lv: 5, shengheExp: 50 });
  expect([plain > withoutSkills, mgr().getShengqiFc(1) > plain]).toEqual([true, true]);
});

// The same attributes are shown before and after the pearl wakes, but the total capacity is 0
// until it is active.
test('a locked pearl shows what its first level will give, and counts nothing', () => {
  own({});
  const shown = mgr().getLingzhuAttrs(1);
  const fc = mgr().getLingzhuTotalFc();
  own({}, [{ index: 1, lv: 1 }]);
  expect([mgr().getLingzhuAttrs(1), fc, mgr().getLingzhuTotalFc() > 0]).toEqual([shown, 0, true]);
});

// The preview is taken at level 1 with 25 exp, then compared with a core that really stands at
// level 2 with no exp given.
test('the preview of a core is what its next level gives at once', () => {
  own({ shengheLv: 1, shengheExp: 25 });
  const now = mgr().getShengheAttrs(1);
  const next = mgr().getShengheAttrs(1, true);
  own({ shengheLv: 2 });
  expect(mgr().getShengheAttrs(1)).toEqual(next);
  // 800, ten shares of 40 and 2.5 shares of 80 for the 25 exp make 1400.
  expect(now[0]).toEqual([1, 800 + 10 * 40 + 2.5 * 80]);
});

test.each([
  [10, 0, ''],
  [25, 1, '2.5倍经验，+25'],
])('an upgrade that gains %i exp shows %i tips', (gainExp, count, words) => {
  // Empties the shared array in place; the imported name itself can not be assigned.
  tips.length = 0;
  NetMsgHdlr.ins().requestMsg(NetMsg_SHENGQI_ShengqiUpgrade, { shengqiId: 1, costType: Cost_ItemOnly });
  server.last('ShengqiUpgradeReq').reply({ gainExp });
  expect(tips).toHaveLength(count);
  expect(tips[0] ?? '').toContain(words);
});

test('active artifacts come first; missing items are bought for gold if the player wants that', () => {
  const tab = openTab();
  expect(idsIn(tab.auxScroller)).toEqual([2, 1, 3]);
  purse(5000);
  // Without the item the first tap must send nothing, although there is gold. Only the ticked box
  // turns the same tap into a request that pays with gold.
  hold(DEW, 0);
  tap(tab.upgradeBtn);
  expect(sent('ShengqiUpgradeReq')).toBe(0);
  tab.autoBuyCheck.selected = true;
  tab.autoBuyCheck.emit(Ev_Change);
  tap(tab.upgradeBtn);
  expect(server.last('ShengqiUpgradeReq').message).toMatchObject({ shengqiId: 2, costType: Cost_AutoBuyGold });
});

// The rounds share one open panel. Leaving the tab comes last, because the other rounds need its
// buttons.
test('an automatic run goes on after each answer, and ends with a refusal, another artifact or another tab', () => {
  const tab = openTab();
  const hub = UILayerMgr.ins().getUILayer(Panel.Panel_Tianming) as TianmingUI;
  const running = (): boolean => tab.cancelUpgradeBtn.visible;
  const ends: [what: string, end: () => void][] = [
    ['refusal', () => server.last('ShengqiUpgradeReq').refuse()],
    ['artifact', () => choose(tab.auxScroller, 1)],
    ['tab', () => hub.selTab(Tab_Tianming)],
  ];
  for (const [what, end] of ends) {
    tap(tab.autoUpgradeBtn);
    // Counted after the tap, so the first request of the run is already in the number and `before
    // + 1` stands for the one that follows its answer.
    const before = sent('ShengqiUpgradeReq');
    server.last('ShengqiUpgradeReq').reply({ status: 1, gainExp: 10 });
    // The update after the answer gives the run its chance to send the next request.
    hub.update(1);
    expect([what, sent('ShengqiUpgradeReq'), running()]).toEqual([what, before + 1, true]);
    end();
    // This answer arrives after the run has ended and must not start it again: the count stays at
    // `before + 1` and the cancel button is gone.
    server.last('ShengqiUpgradeReq').reply({ status: 1, gainExp: 10 });
    hub.update(1);
    expect([what, sent('ShengqiUpgradeReq'), running()]).toEqual([what, before + 1, false]);
  }
});

// The tip is closed between the cases so that the next one opens with its own skill. At skill
// level 3 there is no further level, so the group for it is hidden.
test('a locked skill tells the level that wakes it, another one the level that raises it', () => {
  const tipOf = (id: number, skillId: number): ShengqiSkillTipUI => openPanel(Panel.Panel_ShengqiSkillTipUI, { id, skillId });
  expect(tipOf(2, 22).condDescLabel.text).toBe('圣器等级达到3级');
  UILayerMgr.ins().getUILayer(Panel.Panel_ShengqiSkillTipUI)!.close();
  expect(tipOf(1, 11).condDescLabel.text).toBe('圣器等级达到6级');
  UILayerMgr.ins().getUILayer(Panel.Panel_ShengqiSkillTipUI)!.close();
  own({ lv: 8, skills: [{ ck: 11, cv: 3 }] });
  expect(tipOf(1, 11).nextGrp.visible).toBe(false);
});

test('a pearl rises to the present ceiling, and to its top level', () => {
  own({}, [{ index: 1, lv: 31 }]);
  const panel = openPanel<ShengqiLingzhuUI>(Panel.Panel_ShengqiLingzhuUI);
  tap(panel.upgradeBtn);
  expect(server.last('LingzhuUpgradeReq').message).toMatchObject({ index: 1 });
  // 32 is the ceiling that the artifact's level allows, 60 the top of the pearl. A pearl of 60 is
  // above that ceiling too, yet must name the top, so the top takes precedence.
  for (const [lv, tip] of [
    [32, '灵珠已达当前等级上限，请提升圣器总等级'],
    [60, '已达最高等级'],
  ] as const) {
    own({}, [{ index: 1, lv }]);
    tap(panel.upgradeBtn);
    expect(tips.at(-1)).toBe(tip);
  }
  // Still the one request from level 31; neither refused tap has sent another.
  expect(sent('LingzhuUpgradeReq')).toBe(1);
});

test('a locked pearl tells how it is woken, also after a change in the bag; lines join those that are awake', () => {
  const panel = openPanel<ShengqiLingzhuUI>(Panel.Panel_ShengqiLingzhuUI);
  expect([panel.lineImg1_5.visible, panel.lineImg4_5.visible, panel.lineImg1_9.visible]).toEqual([true, true, false]);
  tap(panel.compList[8].iconImg);
  // The change in the bag makes the open panel draw again, which must not bring the upgrade group
  // back for a locked pearl.
  hold(PEARL_DUST, 99);
  expect([panel.upgradeGrp.visible, panel.activeDescLabel.text]).toEqual([false, '相邻的两颗蓝色灵珠均激活并达到30级后激活']);
});

test.each([
  [0, '0/1', '无', '生命：2000'],
  [1, '1/30', '生命：2000', '生命：4000'],
  [60, '60/60', '生命：6000', '已达最高等级'],
])('pearls of level %i gather %s', (lv, progress, now, next) => {
  // All thirteen pearls get the same level, with indexes from 1, so the gathering level does not
  // depend on a single weak pearl.
  const all = Array.from({ length: 13 }, (_, i) => ({ index: i + 1, lv }));
  own({}, all);
  const panel = openPanel<ShengqiJulingUI>(Panel.Panel_ShengqiJulingUI);
  expect([panel.lvLabel2.text, panel.attrLabelList[0].text, panel.nextAttrLabelList[0].text]).toEqual([progress, now, next]);
});

test('a full core is broken through only when its artifact is high enough', () => {
  // With 100 exp the core is full, so the break button replaces the step button. The artifact is
  // at level 1 and needs 2, so the tap gives a tip and no request.
  own({ lv: 1, shengheExp: 100 });
  const panel = openPanel<ShengqiShengheUI>(Panel.Panel_ShengqiShengheUI, { id: 1 });
  expect([panel.upStageBtn.visible, panel.upStageBreakBtn.visible]).toEqual([false, true]);
  tap(panel.upStageBreakBtn);
  expect([sent('ShengheHandlerReq'), tips.at(-1)]).toEqual([0, '圣核突破需圣器达到2级']);
  own({ lv: 2, shengheExp: 100 });
  tap(panel.upStageBreakBtn);
  expect(server.last('ShengheHandlerReq').message).toMatchObject({ shengqiId: 1, type: 2 });
  // With 25 exp the core is no longer full and the same panel sends type 1, a step, instead of
  // type 2, a break.
  own({ lv: 2, shengheExp: 25 });
  server.last('ShengheHandlerReq').reply();
  tap(panel.upStageBtn);
  expect(server.last('ShengheHandlerReq').message).toMatchObject({ shengqiId: 1, type: 1 });
  // 25 exp are 2.5 steps: the third picture, already begun, differs from the fourth, which is
  // untouched.
  expect([panel.upStageImgList[2], panel.upStageImgList[3]].map(({ source }) => source)).toEqual(['332shenghetupotubiao', '332shenghetupotubiao1']);
});

test('an artifact that is not active can not be engraved', () => {
  const panel = openPanel<ShengqiKeyinUI>(Panel.Panel_ShengqiKeyinUI, { id: 1 });
  expect([panel.attrLabel.text, panel.nextAttrLabel.text]).toEqual(['圣器基础属性+4.65%', '圣器基础属性+6.20%']);
  // Artifact 3 is not active, so the choice is refused and the selection stays on 1; the active
  // artifact 2 can be chosen.
  choose(panel.auxScroller, 3);
  expect([chosen(panel.auxScroller), tips.at(-1)]).toEqual([1, '请先激活该圣器']);
  choose(panel.auxScroller, 2);
  expect([chosen(panel.auxScroller), panel.attrLabel.text]).toEqual([2, '无']);
});

// One lock costs 10 and two cost 30, and both panels show the same locks. `rows` is declared
// further down, which works because test bodies run after the whole module has been evaluated.
test('locks cost gold with every roll and stay with their artifact', () => {
  const keyin = openPanel<ShengqiKeyinUI>(Panel.Panel_ShengqiKeyinUI, { id: 1 });
  tap(keyin.xilianAttrCompList[0].lockImg);
  // On this panel the button opens the roll panel; the count of 0 below shows that it sends no
  // roll itself.
  tap(keyin.goldXilianBtn);
  const panel = UILayerMgr.ins().getUILayer(Panel.Panel_ShengqiKeyinXilianUI) as ShengqiKeyinXilianUI;
  expect(panel.lockCostLabel.text).toBe('10');
  tap(panel.xilianAttrCompList[2].lockImg);
  expect(keyin.lockCostLabel.text).toBe('30');
  // An item roll still owes the 30 gold for two locks, so 29 is one too few.
  purse(29);
  tap(panel.itemXilianBtn);
  purse(49);
  tap(panel.goldXilianBtn); // 20 more
  expect(sent('KeyinXilianReq')).toBe(0);
  // the locked row is a very good one and stays; so does nothing else
  server.push('ShengqiInfoNty', {
    infos: [{ id: 1, active: true, lv: 1, xilianAttrs: rows(3), updateAttrs: rows(3) }],
  });
  // 30 for the locks and 20 for the roll are just covered. The locked rows are sent counted from
  // 0, so the first and third become 0 and 2.
  purse(50);
  tap(panel.goldXilianBtn);
  expect(server.last('KeyinXilianReq').message).toMatchObject({ shengqiId: 1, lockType: [0, 2], xilianType: 2 });
});
/** Only the first is worth keeping. */
const rows = (count: number): Messages['CommonKV1'][] => Array.from({ length: count }, (_, i) => ({ ck: i + 1, cv: i ? 1 : 3000 }));

test('attributes are not taken while the next roll is under way', () => {
  // `slice(1)` drops the good row of 3000, so nothing worth keeping stands in the way of the next
  // roll.
  own({ updateAttrs: rows(3).slice(1) });
  purse(50);
  const panel = openPanel<ShengqiKeyinXilianUI>(Panel.Panel_ShengqiKeyinXilianUI, { id: 1 });
  tap(panel.goldXilianBtn);
  tap(panel.changeBtn);
  expect([sent('KeyinXilianReq'), sent('KeyinReplaceReq')]).toEqual([1, 0]);
  server.last('KeyinXilianReq').reply();
  tap(panel.changeBtn);
  expect(sent('KeyinReplaceReq')).toBe(1);
});

test('a roll that comes while the player is asked about the last one closes the question', () => {
  own({ xilianAttrs: rows(2), updateAttrs: rows(2) });
  const panel = openPanel<ShengqiKeyinXilianUI>(Panel.Panel_ShengqiKeyinXilianUI, { id: 1 });
  tap(panel.changeBtn);
  // The button is fetched before the new roll arrives, because the question is closed by then and
  // could not be found.
  const { confirmBtn } = UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI;
  own({ xilianAttrs: rows(2), updateAttrs: rows(3) });
  // A tap on the old question must not take attributes the player was not asked about.
  tap(confirmBtn);
  expect([sent('KeyinReplaceReq'), isOpen(Panel.Panel_ConfirmUI)]).toEqual([0, false]);
});

// Goes through the three cases in turn: no old attributes replaces at once, no new ones gives a
// tip, and both together send the request only after the question is confirmed.
test('new attributes replace old ones after a question, and nothing without one', () => {
  own({ updateAttrs: rows(2) });
  const panel = openPanel<ShengqiKeyinXilianUI>(Panel.Panel_ShengqiKeyinXilianUI, { id: 1 });
  tap(panel.changeBtn);
  expect([sent('KeyinReplaceReq'), isOpen(Panel.Panel_ConfirmUI)]).toEqual([1, false]);
  server.last('KeyinReplaceReq').reply();
  own({ xilianAttrs: rows(2) });
  tap(panel.changeBtn);
  expect([sent('KeyinReplaceReq'), tips.at(-1)]).toEqual([1, '请先洗练出新属性']);
  own({ xilianAttrs: rows(2), updateAttrs: rows(2) });
  tap(panel.changeBtn);
  expect(sent('KeyinReplaceReq')).toBe(1);
  tap((UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI) as ConfirmUI).confirmBtn);
  expect(sent('KeyinReplaceReq')).toBe(2);
});

test('what can be made stands before what lacks chips; taking apart asks for the item itself', () => {
  hold(TRIPOD_CHIP, 9);
  const panel = openPanel<ShengqiComposeUI>(Panel.Panel_ShengqiComposeUI);
  // A function, so that the rows are read again after the panel switches to taking apart.
  const list = () => rowsOf(panel.composeScroller, ShengqiComposeItem_IR);
  expect(list().map(({ data }) => data.id)).toEqual([13312, 13311, 13313]);
  tap(panel.decomposeBtn);
  expect(list().map(({ data, costLabel, gainLabel }) => [data.id, costLabel.text, gainLabel.text])).toEqual([
    [13311, '20/1', '×5'],
    [13313, '20/1', '×5'],
    [13312, '0/1', '×5'],
  ]);
  tap(list()[0]!.decomposeBtn);
  // `shengqiId` carries the id of the item here, 13311, and not that of an artifact.
  expect(server.last('ShengqiHandlerReq').message).toMatchObject({ shengqiId: TRIPOD, type: 2 });
});

test('badges: what can be done to an artifact and its pearls, and no more once it is done', () => {
  // The tree has to be built before a badge can be asked for.
  DotMgr.ins().initDotTree();
  const lit = (kind: number, id = 1): boolean => DotUtil.isShengqiDotActive(id, kind);
  const kinds = [Kind.Dot_ShengqiUp, Kind.Dot_Shenghe, Kind.Dot_KeyinUp, Kind.Dot_KeyinXilian, Kind.Dot_Lingzhu];
  expect(kinds.map((kind) => lit(kind))).toEqual([true, true, true, true, true]);
  expect([lit(Kind.Dot_ShengqiActive, 3), lit(Kind.Dot_ShengqiActive)]).toEqual([true, false]);
  // Nothing is left to raise at these levels, and without roll stones no roll is possible, so the
  // five badges go out.
  own({ lv: 8, shengheLv: 3, keyinLv: 10 }, [{ index: 1, lv: 60 }]);
  hold(ROLL_STONE, 0);
  Clock.ins().advance(1000);
  expect(kinds.map((kind) => lit(kind))).toEqual([false, false, false, false, false]);
  // A full core alone lights no badge: its break needs artifact level 2, so level 1 stays dark and
  // level 2 lights it.
  own({ lv: 1, shengheExp: 100 });
  expect(lit(Kind.Dot_Shenghe)).toBe(false);
  own({ lv: 2, shengheExp: 100 });
  expect(lit(Kind.Dot_Shenghe)).toBe(true);
});
