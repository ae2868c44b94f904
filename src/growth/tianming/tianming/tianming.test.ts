/*
 * Plays the panels and the manager against a test server. A test pushes a state, opens a panel,
 * taps its buttons and then looks at what was sent, at the tips or at the widgets. Several tests
 * push again while the panel is open, to see that it follows.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { hold, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { AttrType_Atk, AttrType_Defense, AttrType_Gold, AttrType_Hp } from '../../../ids/attrTypes';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Change, Ev_Tap } from '../../../platform/events';
import { Dot_Zhenshen } from './dotKinds';
import type { SubTianmingUI } from './SubTianmingUI';
import { Tab_Tianming } from './tabs';
import type { TianmingHuyouSkillTipUI } from './TianmingHuyouSkillTipUI';
import { TianmingMgr } from './TianmingMgr';
import type { TianmingUI } from './TianmingUI';
import type { TianmingZhenshenUI } from './TianmingZhenshenUI';

const STONE = 13101;
const TOP = 9;
const role = (gold = 0): void => server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Gold, cv: gold }] });
interface State {
  tmLv?: number;
  tyLv?: number;
  /** Of all four bodies. */
  lvs?: number[];
  used?: number[];
  skillLv?: number;
}
function tell({ lvs = [], used = [], skillLv = 0, ...levels }: State): void {
  // Ids follow the order of the levels, and all bodies get the same used counts: [3, 0, 0, 0] puts
  // body 1 at level 3 and the others at 0.
  const zhenShen = lvs.map((lv, i) => ({ id: i + 1, lv, used }));
  server.push('TianMing2Nty', { ...levels, zhenShen, skillInfo: [{ id: 1, lv: skillLv }] });
}

test('a body gives what its activation and all its food have given, with the bonus of its level', () => {
  // Level 0 counts in full and level 1 by its used counts, 2, 2 and 1 in both cases. That makes
  // 1160 Hp, and with the bonus 1171.6, floored to 1171.
  tell({ lvs: [1], used: [2, 2, 1] });
  expect(TianmingMgr.ins().getZhenshenAttrs(1)).toEqual([
    [AttrType_Hp, Math.floor((1000 + 2 * 40 + 2 * 40) * 1.01)],
    [AttrType_Atk, Math.floor((100 + 2 * 4 + 2 * 4) * 1.01)],
    [AttrType_Defense, Math.floor((50 + 2 + 2) * 1.01)],
  ]);
  // Body 2 is not in the push, so it answers with its activation attributes and no bonus.
  expect(TianmingMgr.ins().getZhenshenAttrs(2)[0]).toEqual([AttrType_Hp, 2000]);
});

test('a skill of the guard gives nothing before it wakes, and then what its level says', () => {
  const given = (skillLv: number): unknown => {
    tell({ skillLv });
    return TianmingMgr.ins().getHuyouSkillAttrs();
  };
  // Level 0 must add no entry at all, not one with the value 0.
  expect([given(0), given(2)]).toEqual([[], [[AttrType_Defense, 60]]]);
});

test.each<[string, State, string]>([
  ['at its top', { lvs: [TOP, TOP, TOP, TOP], used: [] }, '已达最高等级'],
  ['while the lowest body holds all back', { lvs: [3, 0, 0, 0], used: [] }, '其他真身等级不足，暂时无法继续提升'],
  ['when it has had enough of that', { lvs: [0], used: [2, 0, 0] }, '本级已服满，请先升级'],
])('a body eats nothing %s, and nothing is offered for it', (_when, state, tip) => {
  wearSampleSkins();
  tell(state);
  enterTestScene();
  // The first cell is slot 1. In the last case only this slot is full, which shows that the limit
  // is held for each slot and not just for the body.
  openPanel<TianmingZhenshenUI>(Panel.Panel_TianmingZhenshenUI).itemCompList[0].useBtn.emit(Ev_Tap);
  // No food was put in the bag, so without the refusal the tap would have gone on to the offer.
  // The empty list shows that no request went out either.
  expect([tips, server.sent]).toEqual([[tip], []]);
});

test('a body that is full is raised once, whatever the player taps', () => {
  wearSampleSkins();
  tell({ lvs: [0], used: [2, 2, 1] });
  enterTestScene();
  const { clickUpgradeBtn } = openPanel<TianmingZhenshenUI>(Panel.Panel_TianmingZhenshenUI);
  clickUpgradeBtn.emit(Ev_Tap);
  clickUpgradeBtn.emit(Ev_Tap);
  // The second tap came before any answer and must not add a request.
  expect(server.sent.map(({ name }) => name)).toEqual(['ClickUpgradeZhenShenReq']);
  // The new level starts with nothing eaten, so the body is no longer full and the button goes
  // dark again.
  tell({ lvs: [1] });
  expect(clickUpgradeBtn.enabled).toBe(false);
});

test.each<[string, State, boolean]>([
  ['is lit while the body is full', { lvs: [0], used: [2, 2, 1] }, true],
  ['is dark at the top, where there is nothing to eat', { lvs: [TOP, TOP, TOP, TOP] }, false],
])('the badge of the bodies %s', (_how, state, lit) => {
  role();
  tell(state);
  // Built after the pushes, so the badges are first reckoned with the state under test.
  DotMgr.ins().initDotTree();
  expect(DotUtil.isTianmingDotActive(1, Dot_Zhenshen)).toBe(lit);
});

function openLevels(): { page: SubTianmingUI; pass: (seconds: number) => void } {
  wearSampleSkins();
  const scene = enterTestScene();
  const page = openPanel<TianmingUI>(Panel.Panel_Tianming)._subLayers.get(Tab_Tianming) as SubTianmingUI;
  const pass = (seconds: number): void => {
    // The clock counts in milliseconds and the scene in seconds. Both are moved on, the clock
    // first, so that the scene's update sees the new time.
    Clock.ins().advance(seconds * 1000);
    scene.update(seconds);
  };
  return { page, pass };
}

test('destiny rises by itself until the server refuses a step', () => {
  role();
  // The stones are there from the start, so that the refusal ends the run and not a lack of them.
  hold(STONE, 50);
  tell({ tmLv: 1 });
  const { page, pass } = openLevels();
  page.autoUpgradeBtn.emit(Ev_Tap);
  server.last('UpgrateTianMingReq').reply();
  pass(1);
  // One request came from the tap and one from the run itself after the reply. While it runs, the
  // cancel button is shown and the refreshing of badges is paused.
  expect([server.sent.length, page.cancelUpgradeBtn.visible, page.isPauseRefreshDots()]).toEqual([2, true, true]);
  server.last('UpgrateTianMingReq').refuse();
  pass(1);
  // Still two requests after another second: the refusal has stopped the run and ended the pause.
  expect([server.sent.length, page.cancelUpgradeBtn.visible, page.isPauseRefreshDots()]).toEqual([2, false, false]);
});

test('no price is shown where no level is left', () => {
  tell({ tmLv: 19 });
  const { page } = openLevels();
  expect(page.costGrp?.visible).toBe(true);
  // 20 is the top level, so 19 still shows a price and the push to 20 must hide it on the open
  // page.
  tell({ tmLv: 20 });
  expect(page.costGrp?.visible).toBe(false);
});

test('missing stones are bought with gold alone, and only when there is enough of it', () => {
  role(4); // a stone costs 5
  tell({ tmLv: 1 });
  const { page } = openLevels();
  page.autoBuyCheck.selected = true;
  // The change event is emitted by hand, as a player's tap on the box would bring it.
  page.autoBuyCheck.emit(Ev_Change);
  page.upgradeBtn.emit(Ev_Tap);
  // With 4 gold one stone can't be paid, so the tap sends nothing; with 5, the exact price, it
  // does.
  expect(server.sent).toEqual([]);
  role(5);
  page.upgradeBtn.emit(Ev_Tap);
  expect(server.last('UpgrateTianMingReq').message.autoCost).toBe(true);
});

// The three cases follow the next guard level needed: 2 while the skill is locked, 5 for its
// second level, and none at skill level 3, where the part for the next level is hidden.
test.each<[string, State, string, boolean]>([
  ['that is locked tells what unlocks it', { tyLv: 1 }, '下一级条件：护佑达到2级', true],
  ['tells what its next level needs', { tyLv: 3, skillLv: 1 }, '下一级条件：护佑达到5级', true],
  ['at its top has no next level', { tyLv: 20, skillLv: 3 }, '', false],
])('a skill of the guard %s', (_what, state, needs, hasNext) => {
  tell(state);
  enterTestScene();
  const tip = openPanel<TianmingHuyouSkillTipUI>(Panel.Panel_TianmingHuyouSkillTipUI, { skillId: 1 });
  expect([tip.condDescLabel.text, tip.nextGrp.visible]).toEqual([needs, hasNext]);
});
