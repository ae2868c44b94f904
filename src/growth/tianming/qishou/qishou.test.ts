/*
 * Checks the beasts, their spirits, soul fires and resonance through the client as a whole. The
 * tests push server messages, open panels in a test scene, tap buttons, and then compare texts,
 * tips and the requests sent. State has to be pushed before a panel opens, or pushed again to make
 * it redraw. Several tests compare the whole list of sent messages, so merely opening a panel must
 * send nothing.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { hold, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import * as Panel from '../../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../../platform/events';
import { Dot_QishouActive } from '../tianming/dotKinds';
import { canRaiseQishou } from '../tianming/lines';
import { Tab_Qishou } from '../tianming/tabs';
import { TianmingCfg } from '../tianming/TianmingCfg';
import { TianmingMgr } from '../tianming/TianmingMgr';
import type { TianmingUI } from '../tianming/TianmingUI';
import type { QishouGongmingUI } from './QishouGongmingUI';
import type { QishouHunhuoUI } from './QishouHunhuoUI';
import type { QishouShoulingUI } from './QishouShoulingUI';
import type { QishouZizhiUI } from './QishouZizhiUI';
import type { SubQishouUI } from './SubQishouUI';

const CONTRACT = 13213;
const BEASTS = 5;
interface Beast {
  id: number;
  lv: number;
  stage?: number;
  stageExp?: number;
  shoulingLv?: number;
}
/**
 * One message carries both the beasts and the points to spend, so leaving out the second argument
 * sets the points to 0.
 */
const tell = (info: Beast[], curExp = 0): void => server.push('TmQishouNty', { info, curExp });
/**
 * Ids run from 1 to 5, all at the same level, which makes that level the lowest one too.
 */
const all = (lv: number): Beast[] => Array.from({ length: BEASTS }, (_, i) => ({ id: i + 1, lv }));
/**
 * The same id names the current fire and the one whose level is given.
 */
const fires = (id: number, lv: number, exp = 0): void => server.push('TmHunhuoNty', { info: { id, exp, lvs: [{ ck: id, cv: lv }] } });
function openBeasts(): SubQishouUI {
  wearSampleSkins();
  enterTestScene();
  // The page is a layer inside the larger panel, so it is taken from there after opening on its
  // tab.
  return openPanel<TianmingUI>(Panel.Panel_Tianming, { tabType: Tab_Qishou })._subLayers.get(Tab_Qishou) as SubQishouUI;
}

test('a stage gives its steps as they are made; the next one is shown with this one full', () => {
  tell([{ id: 1, lv: 1, stage: 1, stageExp: 20 }]);
  // three steps of 800 fill stage 0, two of three are made in stage 1, and each stage above 0 gives 1000 at once
  expect(TianmingMgr.ins().getQishouUpstageAttrs(1)[0]).toEqual([1, 1000 + 3 * 800 + 2 * 800]);
  // The preview counts the third step of stage 1 and the 1000 of stage 2, which gives 6800 against
  // 5000 now.
  expect(TianmingMgr.ins().getQishouUpstageAttrs(1, true)[0]).toEqual([1, 2 * 1000 + 3 * 800 + 3 * 800]);
});

test('only the current soul fire counts the exp inside its level', () => {
  fires(2, 1, 10);
  // Fire 2 is current and gets 200 from its 10 exp, while fire 1 gives an empty list at the same
  // level.
  expect([TianmingMgr.ins().getHunhuoUpgradePerAttrs(2, 1)[0], TianmingMgr.ins().getHunhuoUpgradePerAttrs(1, 1)]).toEqual([[1, 200], []]);
});

test('a beast rises while there are points to spend', () => {
  const canRise = [0, 5].map((points) => {
    tell([{ id: 1, lv: 1 }], points);
    return canRaiseQishou(1);
  });
  expect(canRise).toEqual([false, true]);
});

test('a beast comes without an item from its day on, and only once', () => {
  server.push('KaifuTimeNty', { openServerDays: 3 });
  // The tree must be set up for the dot asked about further down.
  DotMgr.ins().initDotTree();
  const page = openBeasts();
  // Setting the field draws nothing by itself; the message pushed next makes the page redraw for
  // beast 3.
  page.selIndex = 3;
  tell([]);
  expect([page.simpleActBtn.enabled, page.simpleActLabel.text.endsWith('后可免费激活')]).toEqual([false, true]);
  // The beasts are not pushed again, so the open page has to follow the new day by itself.
  server.push('KaifuTimeNty', { openServerDays: 4 });
  expect([page.simpleActBtn.enabled, page.simpleActLabel.text, DotUtil.isTianmingDotActive(3, Dot_QishouActive)]).toEqual([true, '', true]);
  // With the item in hand the second tap does not end in the shop, so it is the shared request key
  // that holds it back.
  hold(CONTRACT, 1);
  page.simpleActBtn.emit(Ev_Tap);
  page.bestActBtn.emit(Ev_Tap);
  expect(server.sent.map(({ message }) => message)).toMatchObject([{ id: 3, type: 1 }]);
});

test.each<[string, Beast[], number, string]>([
  ['all beasts are at the top', all(20), 50, '已达最高等级'],
  ['there are none', all(1), 0, '寿元不足'],
])('no years are spent when %s', (_why, beasts, years, tip) => {
  // In the first case 50 years are left, which shows that the tip about the top goes before the
  // one about years.
  tell(beasts, years);
  openBeasts().shouyuanUpBtn.emit(Ev_Tap);
  expect([tips, server.sent]).toEqual([[tip], []]);
});

test.each([
  ['below the first tier', all(1).slice(1), ['0阶', '0/1', '无', '生命：2000']],
  ['between two', all(4), ['2阶', '4/6', '生命：4000', '生命：6000']],
  ['at the top', all(15), ['5阶', '15/15', '生命：10000', '已达最高等级']],
])('the resonance %s', (_where, beasts, shown) => {
  // The first case leaves out beast 1, so the lowest level is 0 although the other four are at 1,
  // and the panel shows 0/1.
  tell(beasts);
  enterTestScene();
  const panel = openPanel<QishouGongmingUI>(Panel.Panel_QishouGongmingUI);
  expect([panel.lvLabel, panel.lvLabel2, panel.curAttr1Label, panel.nextAttr1Label].map(({ text }) => text)).toEqual(shown);
});

test('a stage is raised only with all that it takes', () => {
  tell([{ id: 1, lv: 1 }]);
  enterTestScene();
  const { upStageBtn } = openPanel<QishouZizhiUI>(Panel.Panel_QishouZizhiUI, { selIndex: 1 });
  // The beast was pushed without a stage, so the cost is the one for stage 0.
  const [itemId, need] = TianmingCfg.ins().getQishouUpstageCost(1, 0);
  hold(itemId, need - 1);
  upStageBtn.emit(Ev_Tap);
  expect(server.sent).toEqual([]);
  hold(itemId, need);
  upStageBtn.emit(Ev_Tap);
  expect(server.last('TmQishouUpgradeReq').message).toMatchObject({ type: 4, id: 1 });
});

test('a sleeping spirit tells how it is woken, and cannot be raised', () => {
  // Level 2 is one short of the level 3 named in the tip. No spirit is awake, so the panel opens
  // on the first one.
  tell([{ id: 1, lv: 2 }]);
  enterTestScene();
  openPanel<QishouShoulingUI>(Panel.Panel_QishouShoulingUI).upgradeBtn.emit(Ev_Tap);
  expect([tips, server.sent]).toEqual([['白泽达到3级后觉醒兽灵'], []]);
});

test('missing crystals of the soul fires are bought with bound gold as soon as that suffices', () => {
  const purse = (gold: number, bound: number): void =>
    server.push('RoleInfoNty', {
      id: 7,
      lv: 30,
      attrs: [
        { ck: AttrType_Gold, cv: gold },
        { ck: AttrType_GoldBind, cv: bound },
      ],
    });
  purse(0, 5); // a crystal costs 6
  fires(1, 1);
  enterTestScene();
  const panel = openPanel<QishouHunhuoUI>(Panel.Panel_QishouHunhuoUI);
  panel.autoBuyCheck.selected = true;
  // The change event is emitted by hand, as a player's tap on the box would do.
  panel.autoBuyCheck.emit(Ev_Change);
  panel.upgradeBtn.emit(Ev_Tap);
  expect(server.sent).toEqual([]);
  // Gold stays at 0 throughout, so the one more bound gold, 6 instead of 5, is what lets the
  // request go out.
  purse(0, 6);
  panel.upgradeBtn.emit(Ev_Tap);
  expect(server.last('TmQishouUpgradeReq').message).toMatchObject({ type: 3, isAuto: true });
});
