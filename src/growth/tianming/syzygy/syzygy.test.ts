/*
 * Plays the fusion beasts through managers and panels against a test server: the test pushes a
 * state or answers a request, then reads managers, labels and counts of requests. Before each test
 * a new scene is entered and the sample beasts are loaded, so the numbers expected here rest on
 * that sample. Calling `playSyzygy` again within a test replaces the supporters. Several tests tap
 * twice before the answer comes, to hold the rule that one request is out at a time.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, isOpen, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { playSyzygy, SUPPORTERS } from '../../../../sample/syzygy/panels';
import { hold, sent, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import type { AnyPanel } from '../../../app/PanelUILayer';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { LocalMsgDispatcher } from '../../../boot/LocalMsgDispatcher';
import { NetMsgHdlr } from '../../../boot/NetMsgHdlr';
import { patchTable } from '../../../common/cnfPatch';
import { Activity_KaifuHeTiTreasure, Activity_WonderfulHeTiTreasure } from '../../../ids/activities';
import { AuxType_partner, AuxType_pet } from '../../../ids/auxTypes';
import { LocalMsg_SYZYGY_AssistSlot } from '../../../ids/localMessages';
import * as Net from '../../../ids/netMessages';
import * as Panel from '../../../ids/panels';
import { runActivities } from '../../../../testing/activities';
import { HeTiTreasureCfg } from './HeTiTreasureCfg';
import type { SubSyzygyFabaoUI } from './SubSyzygyFabaoUI';
import type { SubSyzygyHufuUI } from './SubSyzygyHufuUI';
import type { SubSyzygyMainUI } from './SubSyzygyMainUI';
import type { SyzygyAssistSelUI } from './SyzygyAssistSelUI';
import { SyzygyAuxiliaryItem_IR } from './SyzygyAuxiliaryItem_IR';
import type { SyzygyConfirmUI } from './SyzygyConfirmUI';
import { SyzygyMgr } from './SyzygyMgr';
import { SyzygySkillSettingItem_IR } from './SyzygySkillSettingItem_IR';
import type { SyzygySkillSettingUI } from './SyzygySkillSettingUI';
import type { SyzygySkinUI } from './SyzygySkinUI';
import type { SyzygyUI } from './SyzygyUI';
import { Supporter_Pet, SyzygyUtil } from './SyzygyUtil';
import type { SyzygyWeiYaSkillTipUI } from './SyzygyWeiYaSkillTipUI';
import { Tab_Beasts, Tab_Fabao, Tab_Hufu } from './tabs';

const mgr = (): SyzygyMgr => SyzygyMgr.ins();

beforeEach(() => {
  enterTestScene();
  playSyzygy();
});

// Qualities are 4 for purple, 5 for orange and 6 for red. A site that is empty or left out pulls
// the result down to 0, however good the others are.
test.each([
  ['four of at least orange', SUPPORTERS, 5],
  ['four red ones', [6, 8011, 2, 8002], 6],
  ['one of purple', [3, 8011, 2, 8002], 4],
  ['an empty site', [6, 8001, 2, 0], 0],
  ['sites that the server leaves out', [6, 8001], 0],
])('the weakest supporter decides the quality: %s', (_case, supporters, quality) => {
  playSyzygy(supporters);
  expect(mgr().getBeastQualityById(1)).toBe(quality);
});

test('a beast inherits a share of each supporter, rounded down before they are added', () => {
  const inherited = new Map(
    mgr()
      .getJichenAttrsByQuality(1, 5)
      .map(({ attrType, attrVal }) => [attrType, attrVal]),
  );
  // The kinds of the four sites in order: pets at 1 and 3, and kind 9 at 2 and 4.
  const types = [2, 9, 2, 9];
  const life = SUPPORTERS.map((typeId, i) => SyzygyUtil.getAttrsByGameObjectType(1, types[i]!, typeId).get(1)!);
  // At orange the share is a fifth. Rounding each one first matters: 7 and 8 would give 1 + 1 = 2,
  // while a fifth of their sum is 3.
  expect(inherited.get(1)).toBe(life.reduce((sum, value) => sum + Math.floor(value / 5), 0));
  // The attributes come sorted by type, lowest first.
  expect([...inherited.keys()]).toEqual([...inherited.keys()].toSorted((a, b) => a - b));
  // Below purple nothing is inherited.
  expect(mgr().getJichenAttrsByQuality(1, 3)).toEqual([]);
});

test('a site wants supporters of some quality', () => {
  // Pet 3 is good enough for site 1 but not for site 4.
  expect([1, 4].map((site) => mgr().getIdsNoLvByGameObjectType(Supporter_Pet, site, 1))).toEqual([[1, 3], [1]]);
});

test('who supports any beast is no candidate; who is too low comes last', () => {
  // Pet 4 joins at level 1, too low to support. The first list leaves it out; the list that
  // ignores levels, asked for last, puts it at the end.
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_pet, info: { typeId: 4, lv: 1 } });
  expect(mgr().getIdsByGameObjectType(Supporter_Pet, 1, 3)).toEqual([1, 3]);
  // Site 1 of the first beast is emptied, so pet 6 is free and leads the candidates of beast 3.
  // Pet 2 still supports and stays out.
  playSyzygy([0, 8001, 2, 8002]);
  expect(mgr().getIdsByGameObjectType(Supporter_Pet, 1, 3)).toEqual([6, 1, 3]);
  expect(mgr().getIdsNoLvByGameObjectType(Supporter_Pet, 1, 3)).toEqual([6, 1, 3, 4]);
});

test('a fabao: steps of finished levels, breakthroughs and their bonus', () => {
  // `next` asks for the values after one more step, and `preview` for those of a beast the player
  // may not have.
  const life = (next = false, preview = false): number | undefined =>
    mgr()
      .getFabaoAttrs(1, next, preview)
      .find(({ attrType }) => attrType === 1)?.attrVal;
  const place = (lv: number, exp: number): void => server.push('FaobaoNty', { fabaoInfos: [{ hetiId: 1, lv, exp }] });
  place(1, 0);
  // One step at level 1 gives 60 life: 500 becomes 560.
  expect([life(), life(true)]).toEqual([500, 560]);
  place(1, 20); // the next step fills the level
  // Two steps are done: 500 + 2 * 60 = 620. The third brings the steps to 180 and the breakthrough
  // adds 300; the bonus of 5% then falls on the whole, 980 * 1.05 = 1029.
  expect([life(), life(true)]).toEqual([620, Math.floor((500 + 180 + 300) * 1.05)]);
  place(1, 30); // full, until the player breaks through
  // Three steps give 680, and the bonus waits for the breakthrough.
  expect([life(), life(true)]).toEqual([680, 1029]);
  place(5, 0);
  // At the last level there is no next step, so both values are the same.
  expect(life(true)).toBe(life());
  // Beast 3 is not active: its fabao gives nothing, though a preview still shows 1500 life.
  expect([mgr().getFabaoAttrs(3).length, mgr().getFabaoAttrs(3, false, true)[0]]).toEqual([0, { attrType: 1, attrVal: 1500 }]);
});

test('badges: what can be done for each beast, and no more once it is done', () => {
  DotMgr.ins().initDotTree();
  const lit = DotUtil.isHetiDotActive;
  // One row for each beast; the columns are the beast itself, its amulet and its fabao.
  expect([1, 2, 3].map((id) => [1, 2, 3].map((kind) => lit(id, kind)))).toEqual([
    [false, true, true],
    [true, true, true], // somebody could support it
    [true, false, false], // its item is there
  ]);
  // Kind 4 takes the number of a skin as well.
  expect([lit(1, 4, 1), lit(2, 4, 3), lit(3, 4, 4)]).toEqual([false, true, false]);
  hold(13403, 0); // the second fabao is full and needs the other item
  expect([lit(1, 3), lit(2, 3)]).toEqual([false, true]);
  hold(13413, 0);
  server.push('HufuNty', { hufuInfos: [{ hetiId: 1, lv: 10 }] });
  // Without item 13413 beast 3 can no longer be activated, and at level 10 the amulet of the first
  // beast asks for nothing.
  expect([lit(3, 1), lit(1, 2)]).toEqual([false, false]);
});

test('a placed supporter is told to the open panels', () => {
  let told = 0;
  LocalMsgDispatcher.ins().addMsgListener(LocalMsg_SYZYGY_AssistSlot, () => told++);
  NetMsgHdlr.ins().requestMsg(Net.NetMsg_SYZYGY_AssistSlot, { hetiId: 1, firstType: AuxType_pet, assistId: 6, site: 1 });
  // Sending alone tells nobody; the local message follows the server's answer.
  expect(told).toBe(0);
  server.last('AssistSlotReq').reply();
  expect(told).toBe(1);
});

test('the wheel shows the prizes of the plan that runs', () => {
  // Adds a row for a second plan, which the last step of this test picks out.
  patchTable('heti_xunbao', { 901: [2, 1, 13403, 5, 0] });
  const cfg = HeTiTreasureCfg.ins();
  // With no activity running there is no plan and so no prizes.
  expect(cfg.getAllReward()).toEqual([]);
  runActivities(Activity_KaifuHeTiTreasure);
  expect([cfg.getAllReward()[0], cfg.getEffect()]).toEqual([
    [13413, 1],
    [0, 3, 6, 9],
  ]);
  runActivities([Activity_WonderfulHeTiTreasure, 2]);
  // Under plan 2 the added row is the single prize: item 13403, five of it.
  expect(cfg.getAllReward()).toEqual([[13403, 5]]);
});

/**
 * The caller names the page type and the cast does not check it, so it has to match the tab.
 */
const openTab = <Page extends AnyPanel>(tabType: number): Page =>
  openPanel<SyzygyUI>(Panel.Panel_SyzygyUI, { tabType })._subLayers.get(tabType) as Page;

test('the page of the beasts: what the weakest supporter gives now, and what the next quality would', () => {
  const page = openTab<SubSyzygyMainUI>(Tab_Beasts);
  // A function, so that the labels are read anew after each change of supporters.
  const shown = (): unknown[] => [
    page.curAttrLabelList[0].text,
    page.curAttrLabelList[3].visible,
    page.nextTitleLabel.text,
    page.auxiliaryLabel.visible,
  ];
  // At orange the fourth attribute is shown and red is the quality announced next.
  expect(shown()).toEqual(['生命+9000', true, '红色品质属性', true]);
  playSyzygy([6, 8011, 2, 8002]);
  // Red is the highest, so the title says so and the hint about supporters is hidden.
  expect(shown()).toEqual(['生命+15000', true, '已达最高品质', false]);
  playSyzygy([0, 8001, 2, 8002]);
  // With an empty site there is still a life value, but the fourth attribute is hidden and orange
  // is the next aim.
  expect(shown()).toEqual(['生命+3000', false, '橙色品质属性', true]);
  // The badge sits on the empty site and not on the filled one beside it.
  expect([page.headCompList[0].dotImg.visible, page.headCompList[1].dotImg.visible]).toEqual([true, false]);
});

test('a companion is placed once its level is high enough, and the choice closes with the answer', () => {
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_partner, info: { typeId: 3, lv: 1 } });
  const chooser = openPanel<SyzygyAssistSelUI>(Panel.Panel_SyzygyAssistSelUI, { hetiId: 2, site: 3 });
  // Rows put companions with a sufficient level first, so the low one pushed above is third.
  const [ready, , low] = rowsOf(chooser.itemScroller, SyzygyAuxiliaryItem_IR);
  expect([ready!.data.typeId, low!.data.typeId]).toEqual([5, 3]);
  tap(low!.replaceBtn);
  // A low level is refused on the spot with a tip, and no request leaves.
  expect([sent('AssistSlotReq'), tips.at(-1)]).toEqual([0, '同伴达到2阶后才能助战']);
  tap(ready!.replaceBtn);
  tap(ready!.replaceBtn);
  // The second tap falls before the answer and sends nothing more.
  expect(sent('AssistSlotReq')).toBe(1);
  expect(server.last('AssistSlotReq').message).toMatchObject({ hetiId: 2, assistId: 5, site: 3, firstType: AuxType_partner });
  server.last('AssistSlotReq').reply();
  expect(isOpen(Panel.Panel_SyzygyAssistSelUI)).toBe(false);
});

test('amulets: percentages, open and locked slots; a roll is asked for until the player has seen enough', () => {
  const page = openTab<SubSyzygyHufuUI>(Tab_Hufu);
  const cells = page.hufuCompList.slice(0, 4);
  // The four slots are a plain value, a percentage, an open slot without an attribute and a slot
  // that opens at level 7.
  expect(cells.map(({ attrLabel }) => attrLabel!.text)).toEqual(['气血+4000', '技能伤害+12.5%', '', '7级开启']);
  tap(page.resetBtn);
  const question = UILayerMgr.ins().getUILayer(Panel.Panel_SyzygyConfirmUI) as SyzygyConfirmUI;
  // Ticking the box settles the question for later rolls: the second tap on reset sends at once,
  // which makes two requests with the panel closed.
  question.noTipCheck.selected = true;
  tap(question.confirmBtn);
  server.last('HufuResetReq').reply();
  tap(page.resetBtn);
  expect([sent('HufuResetReq'), isOpen(Panel.Panel_SyzygyConfirmUI)]).toEqual([2, false]);
});

test('a run ends with a refusal, with its tab and with a full level', () => {
  const page = openTab<SubSyzygyFabaoUI>(Tab_Fabao);
  tap(page.autoUpBtn);
  expect(page.cancelUpgradeBtn.visible).toBe(true);
  // A refusal ends the run, so the cancel button goes away again.
  server.last('FaobaoUpdateReq').refuse(9);
  expect(page.cancelUpgradeBtn.visible).toBe(false);

  tap(page.autoUpBtn);
  // The level is filled before the answer arrives, so the run finds nothing left to pay for when
  // it goes on.
  server.push('FaobaoNty', { fabaoInfos: [{ hetiId: 1, lv: 2, exp: 40 }] });
  server.last('FaobaoUpdateReq').reply();
  page.update(1);
  // Two requests in total, one from each run. The full level swaps the cost for the breakthrough.
  expect([sent('FaobaoUpdateReq'), page.tupoGrp.visible, page.costGrp.visible]).toEqual([2, true, false]);
  tap(page.tupoBtn);
  tap(page.tupoBtn);
  expect(sent('FaobaoTupoReq')).toBe(1);

  server.push('FaobaoNty', { fabaoInfos: [{ hetiId: 1, lv: 3, exp: 0 }] });
  tap(page.autoUpBtn);
  // Leaving the tab stops the run while its request is still out; the answer that follows must not
  // start another.
  (UILayerMgr.ins().getUILayer(Panel.Panel_SyzygyUI) as SyzygyUI).selTab(Tab_Beasts);
  server.last('FaobaoUpdateReq').reply();
  page.update(1);
  // The third run sent its first request and nothing after it.
  expect(sent('FaobaoUpdateReq')).toBe(3);
});

test('the fabao of a missing beast is only shown, and no amulet without a beast', () => {
  // An empty push leaves the player without any beast.
  server.push('HetiNty', {});
  const hub = openPanel<SyzygyUI>(Panel.Panel_SyzygyUI);
  tap(hub.hufuBtn);
  // The guard keeps the hub on the first tab and tells the player to activate a beast.
  expect([hub.tabType, tips.at(-1)]).toEqual([Tab_Beasts, '请先激活合体神兽']);
  tap(hub.fabaoBtn);
  const page = hub._subLayers.get(Tab_Fabao) as SubSyzygyFabaoUI;
  tap(page.upBtn);
  // The fabao tab has no guard and opens, but raising is refused on the page and no request is
  // sent.
  expect([sent('FaobaoUpdateReq'), tips.at(-1)]).toEqual([0, '神兽尚未激活，不能提升法宝']);
});

test('a skin is activated once, by its own id', () => {
  const { activeBtn } = openPanel<SyzygySkinUI>(Panel.Panel_SyzygySkinUI, { hetiId: 2 });
  tap(activeBtn);
  tap(activeBtn);
  expect([sent('HetiSkinActivateReq'), server.last('HetiSkinActivateReq').message.hetiId]).toEqual([1, 3]); // the skin travels in that field
});

test('a skill is moved up the plate once, until the server has answered', () => {
  const plate = openPanel<SyzygySkillSettingUI>(Panel.Panel_SyzygySkillSettingUI);
  const rows = rowsOf(plate.vScroller, SyzygySkillSettingItem_IR);
  // The plate lists three sites, and the first row alone offers to move up.
  expect(rows.map((row) => [row.data.site, row.moveUpBtn.visible])).toEqual([
    [1, true],
    [2, false],
    [3, false],
  ]);
  expect(rows[0]!.skill_gailv_label.text).toBe('每回合触发几率：30%');
  tap(rows[0]!.moveUpBtn);
  tap(rows[0]!.moveUpBtn);
  expect(sent('HetiSkillMoveReq')).toBe(1);
});

// Below orange the tip already shows the 20% of orange, so an empty site and orange read alike.
// Red shows 35% and swaps the part about the next quality for the one about the highest.
test.each([
  ['an empty site', [0, 8011, 2, 8002], '20%', true],
  ['orange', SUPPORTERS, '20%', true],
  ['red', [6, 8011, 2, 8002], '35%', false],
])('the tip of the passive skill tells what it does now: %s', (_case, supporters, now, grows) => {
  playSyzygy(supporters);
  const tip = openPanel<SyzygyWeiYaSkillTipUI>(Panel.Panel_SyzygyWeiYaSkillTipUI, { hetiId: 1, skillId: 10201 });
  expect(tip.xiaoLabel.text).toContain(now);
  expect([tip.nextGrp.visible, tip.maxGrp.visible]).toEqual([grows, !grows]);
});
