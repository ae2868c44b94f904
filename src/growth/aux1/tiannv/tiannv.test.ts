/*
 * Runs the tiannv's panels, her part in fights and her offer against a simulated server. The tests
 * push role and line data, open the real panels, tap buttons, and then check both what is drawn
 * and which requests went out. Small helpers supply the common messages, so each test states only
 * the values that matter to it.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { hold, sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { AuxDotTypeMgr } from '../../../app/dot/AuxDotTypeMgr';
import { DotMgr } from '../../../app/dot/DotMgr';
import { FuncCfg } from '../../../app/FuncCfg';
import { MainUI } from '../../../hud/MainUI';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { allAllies } from '../../../battle/fightRules';
import { SimKind } from '../../../battle/unitKinds';
import { AttrType_Coin } from '../../../ids/attrTypes';
import { AuxType_huanian, AuxType_tiannv, AuxType_xianqi } from '../../../ids/auxTypes';
import { Panel_TiannvFamily, Panel_TiannvSkillUI, Panel_VipUI } from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import type { AuxTiannvUI } from './AuxTiannvUI';
import type { TiannvFamilyUI } from './TiannvFamilyUI';
import type { TiannvGiftUI } from './TiannvGiftUI';
import type { TiannvSkillUI } from './TiannvSkillUI';

/** Skill books of her second and third kind. */
const BOOK2 = 3293;
/**
 * The book that raises skill 3003.
 */
const BOOK3 = 3303;
/**
 * The highest level that a skill can reach, at which the upgrade group and the dot must go.
 */
const TOP = 10;
/**
 * Fields passed in info come last and so replace the defaults of level 1, look type 2 and look 1.
 */
const line = (info: object, auxType: number = AuxType_tiannv): void =>
  server.push('AuxInfoNty', { auxType, info: { lv: 1, skinType: 2, skinId: 1, ...info } });
/**
 * Gives the role a million coins along with its level.
 */
const role = (lv: number): void => server.push('RoleInfoNty', { lv, career: 1, attrs: [{ ck: AttrType_Coin, cv: 1e6 }] });
/**
 * The hub keeps its pages by tab id, so the page is fetched with the number that opened it.
 */
function openTab(tabType: number): AuxTiannvUI {
  enterTestScene();
  return openPanel<TiannvFamilyUI>(Panel_TiannvFamily, { tabType })._subLayers.get(tabType) as AuxTiannvUI;
}

// The fourth skill needs role level 40: at 39 its level group is hidden, and the push of 40 alone
// shows it. The second part expects a lone skill halfway between 124, the first place, and the
// fourth cell.
test('skills come with the level of the role; a kind with one skill shows it in the middle', () => {
  wearSampleSkins();
  role(39);
  line({ skills: [{ ck: 3001, cv: 2 }] });
  const tab = openTab(32);
  const last = (): unknown[] => [tab.skillCompList[3].actGrp.visible, tab.skillCompList[3].lvLabel.text];
  expect([tab.skillCompList[0].actLvLabel.text, ...last()]).toEqual(['2', false, '40级激活']);
  server.push('RoleAttrChangedNty', { lv: 40 });
  expect(last()).toEqual([true, '40级激活']);
  UILayerMgr.ins().releaseAllUILayers();
  const [first, second, , fourth] = openTab(33).skillCompList;
  expect([second.visible, first.x]).toEqual([false, (124 + fourth.x) / 2]);
});

// The last column is the number of wear requests expected after the rise to stage 2: none for the
// first kind, one for another.
test.each([
  ['the first kind keeps the look that is worn', 32, AuxType_tiannv, 0],
  ['another kind puts its new stage on', 33, AuxType_xianqi, 1],
])('after a press that brings a new stage, %s', (_, tabType, auxType, asked) => {
  role(30);
  for (const one of [AuxType_tiannv, AuxType_xianqi]) line({}, one);
  for (const item of [3281, 3291]) hold(item, 9);
  openTab(tabType).upBtn.emit(Ev_Tap);
  expect(server.last('AuxUpgradeReq').message.auxType).toBe(auxType);
  server.last('AuxUpgradeReq').reply({ lv: 2, upgrade: true });
  expect(sent('AuxHuanhuaReq')).toBe(asked);
});

// Skill 3003 costs 2 books. With 99 of another kind's and only 1 of its own, the dot stays off and
// the tap sends nothing; 99 of its own turn both round. The request still names the first kind.
test('a skill is raised with the books of its own kind; at its top nothing calls for it', () => {
  role(30);
  line({ skills: [{ ck: 3003, cv: 2 }] });
  for (const item of [BOOK2, BOOK3]) hold(item, item === BOOK2 ? 99 : 1);
  enterTestScene();
  const panel = openPanel<TiannvSkillUI>(Panel_TiannvSkillUI, { skillId: 3003 });
  const badge = (): boolean => DotMgr.ins().isDotActive(AuxDotTypeMgr.ins().getAuxDotType(AuxType_huanian)!.sub_aux_ui_skill_comp1);
  expect([panel.itemNameLabel.text, panel.itemCostLabel.text, panel.itemCountLabel.text, badge()]).toEqual(['花辇技能书', '*2', '1', false]);
  panel.upgradeSkillBtn.emit(Ev_Tap);
  expect(server.sent).toEqual([]);
  DotMgr.ins().initDotTree();
  hold(BOOK3, 99);
  expect(badge()).toBe(true);
  panel.upgradeSkillBtn.emit(Ev_Tap);
  expect(server.last('AuxUpgradeSkillReq').message).toMatchObject({ auxType: AuxType_tiannv, skillId: 3003 });
  // The new level is pushed before the reply, so the redraw that the reply sets off already finds
  // level 10.
  line({ skills: [{ ck: 3003, cv: TOP }] });
  server.last('AuxUpgradeSkillReq').reply();
  expect([badge(), panel.upgradeGrp.visible, panel.nextEffGrp.visible, panel.maxLvImg.visible]).toEqual([false, false, false, true]);
});

// Without a line she has level 0 and is no ally. At role level 10 two skills are unlocked, and
// 3002 is listed although its own level is 0. The array must match in length, so a third skill
// would fail the test.
test('she fights beside the role with the skills that it has unlocked', () => {
  const ally = (): unknown => allAllies().find(({ type }) => type === SimKind.Tiannv);
  role(10);
  expect(ally()).toBeUndefined();
  line({ lv: 2, skills: [{ ck: 3001, cv: 4 }] });
  expect(ally()).toMatchObject({
    protoId: 2,
    base_val_data: { hp: 700, atk: 70, defense: 70 },
    skill_list: [
      { skill_id: 3001, skill_lv: 4 },
      { skill_id: 3002, skill_lv: 0 },
    ],
  });
  // Moving the opening level to 50, above the role's 10, closes the function and takes her out
  // again despite her line.
  vi.spyOn(FuncCfg.ins(), 'getOpenLv').mockReturnValue(50);
  expect(ally()).toBeUndefined();
});

// Function 74 is made to open at 50, so the role lacks it at 31. That level brings the offer; its
// button removes it and opens the VIP panel at 7, and level 32 must not bring it back.
test('who has no tiannv yet is told once, at a level-up, which VIP level brings her', () => {
  vi.spyOn(FuncCfg.ins(), 'getOpenLv').mockImplementation((funcId) => (funcId === 74 ? 50 : 0));
  role(30);
  const main = enterTestScene().addChild(new MainUI());
  const popup = (): TiannvGiftUI | undefined => main._subLayers.get(324) as TiannvGiftUI | undefined;
  server.push('RoleAttrChangedNty', { lv: 31 });
  popup()!.drawBtn.emit(Ev_Tap);
  expect([popup(), UILayerMgr.ins().getUILayer(Panel_VipUI)!.data]).toEqual([undefined, { vipSel: 7 }]);
  server.push('RoleAttrChangedNty', { lv: 32 });
  expect(popup()).toBeUndefined();
});
