/*
 * Drives the armour pages and managers from outside: the helpers push server messages to set up a
 * companion, its armour and its bag, then the tests tap buttons and look at what is shown, told or
 * sent. own comes first in most cases, because it sets the role, the level of the companion and
 * its parts together. A reply and a push are kept apart on purpose, as the pages take new state
 * from the push. The cases go from sums of attributes through the three lines and the badges to
 * the gems.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { hold, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { totalOf } from '../../../common/growth/fcSums';
import { BagType_ArmourGem } from '../../../common/item/itemTypes';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { AttrType_Hp } from '../../../ids/attrTypes';
import { AuxType_tianxian } from '../../../ids/auxTypes';
import type { Messages } from '../../../ids/messages';
import { Panel_ArmourGemChoiceUI, Panel_ArmourGemComposeUI, Panel_ArmourUI, Panel_ItemSource } from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import type { Button } from '../../../platform/ui/controls';
import { ArmourGemCfg } from './ArmourGemCfg';
import { ArmourGemMgr } from './ArmourGemMgr';
import type { ArmourGemChoiceUI } from './ArmourGemChoiceUI';
import type { ArmourGemComposeUI } from './ArmourGemComposeUI';
import { ArmourGemItem_IR } from './ArmourGemItem_IR';
import * as Kinds from './armourKinds';
import { ArmourMgr } from './ArmourMgr';
import type { ArmourUI } from './ArmourUI';
import { gemsFor } from './gemSites';
import type { SubArmourGemUI } from './SubArmourGemUI';
import type { SubArmourUI } from './SubArmourUI';

const auxType = AuxType_tianxian;
const FRAGMENT = 10104;
const STAR_ITEM = 10105;
/** Of one kind, and one that the tianxian alone may carry. */
const GEM1 = 10111;
const GEM2 = 10112;
const GEM3 = 10113;
const OWN_GEM = 10144;
type Armour = Partial<Messages['ArmourRecord']>;

/**
 * The entry has the item id as its own id, so a second call for the same gem changes the count of
 * that entry and adds no other.
 */
const holdGem = (itemId: number, count: number, more: object = {}): void =>
  server.push('BagItemChangeNty', { id: itemId, itemId, count, bagType: BagType_ArmourGem, ...more });
/**
 * Replaces the armour of the companion as a whole; called without armours, it leaves none.
 */
const wear = (typeId: number, ...armours: Armour[]): void => server.push('SingleArmourInfoNty', { auxType, typeId, armours });
function own(lv: number, ...armours: Armour[]): void {
  server.push('RoleInfoNty', { lv: 30, career: 1 });
  server.push('Aux2InfoNty', { lines: [{ auxType, instances: [{ typeId: 1, lv }] }] });
  wear(1, ...armours);
}
/**
 * Typed for the three lines. The tests of the gem tab cast the result, because that kind gives a
 * SubArmourGemUI.
 */
function openTab(kind: number): SubArmourUI {
  enterTestScene();
  const hub = openPanel<ArmourUI>(Panel_ArmourUI, { auxType, typeId: 1 });
  hub.selTab(kind);
  return hub._subLayers.get(kind) as SubArmourUI;
}
const lit = (kind: number): boolean => DotMgr.ins().isDotActive(DotUtil.genArmourDotType(auxType, 1, kind));

test('a push about one companion leaves the armour of the others', () => {
  const armours = [{ partType: 1, stage: 2 }];
  server.push('ArmourInfoNty', { auxType, aux2Armours: [1, 2].map((typeId) => ({ typeId, armours })) });
  // Both companions start with part 1 at stage 2, and this empties the first. The second must keep
  // its part, hence false and true.
  wear(1);
  const mgr = ArmourMgr.ins().getMgr(auxType);
  expect([1, 2].map((typeId) => mgr.hasArmourActive(typeId))).toEqual([false, true]);
});

test('armour gives what its parts and their gems give', () => {
  const hp = (...gems: { ck: number; cv: number }[]): number => {
    wear(1, { partType: 1, stage: 1, gems });
    return totalOf(ArmourMgr.ins().getMgr(auxType).getArmourAttrs(1), AttrType_Hp);
  };
  own(9);
  const gem = totalOf(ArmourGemCfg.ins().getAllAttrs(GEM1), AttrType_Hp);
  // The difference between the part with and without its gem leaves what the gem gives. The check
  // above 0 keeps the test from passing when both sides are 0.
  expect([gem > 0, hp({ ck: 1, cv: GEM1 }) - hp()]).toEqual([true, gem]);
});

test('stars raise what the stage gives, and the last attribute of a gem counts though no panel lists it', () => {
  const row = { type: 1, lv: 1, attr4: [AttrType_Hp, 5] };
  IntfcProxy.getCnfMgr().registerTables({ armour_gem: { [GEM1]: row }, tianxian_armour_upstar: { 1: { type: 1, star: 2, equip_percentage: 5000 } } });
  own(9, { partType: 1, stage: 1, star: 2, gems: [{ ck: 1, cv: GEM1 }] });
  // The stage gives 600. Star 2 adds 5000 ten-thousandths, so 600 becomes 900, and the gem adds
  // its 5 from attr4 unmultiplied: 905 in all.
  expect(totalOf(ArmourMgr.ins().getMgr(auxType).getArmourAttrs(1), AttrType_Hp)).toBe(600 * 1.5 + 5);
});

test.each([
  [2, false],
  [4, true],
])('a gem that is set rises as far as its companion may carry it: level %i', (lv, rises) => {
  own(lv, { partType: 1, stage: 1, gems: [{ ck: 1, cv: GEM2 }] });
  // Nine gems are plenty in both cases, so the level of the companion alone decides.
  holdGem(GEM2, 9);
  expect(ArmourMgr.ins().getMgr(auxType).canEquipGemUpgrade(1, 1, 1)).toBe(rises);
});

test('a part is composed, then raised; it changes with the push', () => {
  own(9);
  hold(FRAGMENT, 99);
  const tab = openTab(Kinds.Armour_Stage);
  expect([tab.composeBtn.visible, tab.upstageBtn.visible, tab.partCompList[0].nameLabel.text]).toEqual([true, false, '寒铁头盔']);
  tab.composeBtn.emit(Ev_Tap);
  expect(server.last('ArmourUpgradeReq').message).toMatchObject({ typeId: 1, partType: 1, operateType: 1, costType: 1 });
  server.last('ArmourUpgradeReq').reply();
  // The answer by itself changes nothing on the page; the part counts as composed after the push
  // in the next line.
  expect(tab.composeBtn.visible).toBe(true);
  wear(1, { partType: 1, stage: 1 });
  for (let taps = 0; taps < 2; taps++) tab.upstageBtn.emit(Ev_Tap); // the second one would pay the price of the next stage
  expect([tab.composeBtn.visible, server.sent.map(({ message }) => message.operateType)]).toEqual([false, [1, 2]]);
});

test.each([
  ['the companion is too low to compose it', 0, [], Kinds.Armour_Stage, ['天仙等级不足，暂时无法合成该部件']],
  ['the companion is too low for the next stage', 2, [{ partType: 1, stage: 1 }], Kinds.Armour_Stage, ['天仙达到3级后可继续升阶']],
  ['the part is at its top', 9, [{ partType: 1, stage: 3, star: 3 }], Kinds.Armour_Star, ['已达最高等级']],
])('nothing is sent when %s', (_, lv, armours, kind, told) => {
  own(lv, ...armours);
  // With 99 of each item, a shortage cannot be what stops the request.
  for (const item of [FRAGMENT, STAR_ITEM]) hold(item, 99);
  const tab = openTab(kind);
  // Only visible buttons are tapped, as a player could do, so each case reaches the one button of
  // its line.
  for (const button of [tab.composeBtn, tab.upstageBtn, tab.upstarBtn]) if (button.visible) button.emit(Ev_Tap);
  expect([tips, server.sent, lit(kind)]).toEqual([told, [], false]);
});

test.each([Kinds.Armour_Stage, Kinds.Armour_Star, Kinds.Armour_Cuilian])('at its top a part has no price: line %i', (kind) => {
  own(9, { partType: 1, stage: 3, star: 2, cuilianLv: 2 });
  const { costLabel } = openTab(kind);
  // The tab opens one level below the top and gets there by a push, so this covers the redraw of a
  // page that already showed a price.
  wear(1, { partType: 1, stage: 3, star: 3, cuilianLv: 3 });
  expect(costLabel.visible).toBe(false);
});

test('missing items lead to where they come from', () => {
  own(9, { partType: 1, stage: 1 });
  // No fragments are held, so the tap has to open the sources and send nothing.
  openTab(Kinds.Armour_Cuilian).cuilianBtn.emit(Ev_Tap);
  expect([!!UILayerMgr.ins().getUILayer(Panel_ItemSource), server.sent]).toEqual([true, []]);
});

test.each([
  ['a part can be composed', [], [true, false, false, false]],
  ['a part can rise, and take a gem', [{ partType: 2, stage: 1 }], [true, true, true, true]],
  ['every line is at its top', Kinds.ArmourTypeList.map((partType) => ({ partType, stage: 3, star: 3, cuilianLv: 3 })), [false, false, false, true]],
])('badges: %s', (_, armours, badges) => {
  own(9, ...armours);
  for (const item of [FRAGMENT, STAR_ITEM]) hold(item, 99);
  holdGem(10120, 1); // fits the second part
  // The tree is built after the pushes, so the badges start from the state set up above.
  DotMgr.ins().initDotTree();
  // The order is stage, star, cuilian, gems. Without a composed part only the first is lit; with
  // all lines at their top, the gem for part 2 still lights the last.
  expect([1, 2, 3, 4].map(lit)).toEqual(badges);
});

test('gems in use and those beyond the companion are not offered', () => {
  own(2, { partType: 1, stage: 1 });
  holdGem(GEM1, 4);
  // Its advAttrs mark this gem as in use, so it is neither offered nor counted, although the bag
  // holds one.
  holdGem(GEM2, 1, { advAttrs: [{ ck: 1, cv: 1 }] });
  // This one is free, but beyond a companion of level 2.
  holdGem(GEM3, 1);
  const site = { auxType, typeId: 1, partType: 1, site: 1 };
  expect(gemsFor(site).map(({ itemId }) => itemId)).toEqual([GEM1]);
  expect(ArmourGemMgr.ins().getItemCountByItemId(GEM2)).toBe(0);
});

test('a gem that only one line may carry fits its special site alone', () => {
  own(9);
  holdGem(OWN_GEM, 1);
  const fits = (line: number, site: number): boolean => gemsFor({ auxType: line, typeId: 1, partType: 1, site }).length > 0;
  // Both lines come in one message with the same level, so the line and the site are all that
  // differs. The gem fits at site 4 of its own line and nowhere else that is tried.
  server.push('Aux2InfoNty', { lines: [auxType, 57].map((line) => ({ auxType: line, instances: [{ typeId: 1, lv: 9 }] })) });
  expect([fits(auxType, 4), fits(auxType, 1), fits(57, 4)]).toEqual([true, false, false]);
});

test('the gem that is set counts as one of those that make the next', () => {
  own(9, { partType: 1, stage: 1, gems: [{ ck: 1, cv: GEM1 }] });
  holdGem(GEM1, 1);
  enterTestScene();
  const panel = openPanel<ArmourGemComposeUI>(Panel_ArmourGemComposeUI, { auxType, typeId: 1, partType: 1, site: 1 });
  panel.upgradeBtn.emit(Ev_Tap);
  // The label counts loose gems only: 1 of 2, with the set one as the further gem that the next
  // level takes. One more has to be found, so nothing is sent.
  expect([panel.costLabel.text, tips, server.sent]).toEqual(['1/2', ['宝石数量不足，无法合成'], []]);
  holdGem(GEM1, 2);
  panel.upgradeBtn.emit(Ev_Tap);
  server.last('ArmourUpgradeReplaceReq').reply();
  // The panel stays open and moves on: with GEM2 set, it now names the gem after that and offers
  // the next rise.
  wear(1, { partType: 1, stage: 1, gems: [{ ck: 1, cv: GEM2 }] });
  expect([panel.nameLabel.text, panel.upgradeBtn.visible]).toEqual(['三级血玉', true]);
});

test('without a site gems are only made, one or as many as there can be', () => {
  own(9);
  holdGem(GEM1, 7);
  enterTestScene();
  const panel = openPanel<ArmourGemComposeUI>(Panel_ArmourGemComposeUI);
  // composeAllBtn is tapped twice, yet two requests are expected in all, since the second tap
  // falls while the same request is open.
  for (const button of [panel.composeBtn, panel.composeAllBtn, panel.composeAllBtn]) button.emit(Ev_Tap);
  // A count of -1 asks for as many as can be made, and idx names the gem to make, not the one used
  // up.
  const asked = server.sent.map(({ message }) => [message.idx, message.count]);
  expect([panel.upgradeBtn.visible, asked]).toEqual([
    false,
    [
      [GEM2, 1],
      [GEM2, -1],
    ],
  ]);
});

test('the kinds of gems are scrolled to the one that can be made', () => {
  wearSampleSkins();
  own(9);
  enterTestScene();
  const last = ArmourGemCfg.ins().getAllType().at(-1)!;
  // Nine gems of the last type make it the one that can be composed, which puts the target at the
  // far end of the column.
  holdGem(ArmourGemCfg.ins().getIdsByType(last, true)[0], 9);
  const { grp, scroller } = openPanel<ArmourGemComposeUI>(Panel_ArmourGemComposeUI).column;
  // The content has to be taller than the scroller, or there would be nothing to scroll and the
  // second check would mean nothing.
  expect([grp.contentHeight > scroller.height, grp.scrollV > 0]).toEqual([true, true]);
});

test('a locked site offers no gems, and a gem is asked for once', () => {
  const part = { partType: 1, stage: 1 };
  // At level 0 the first site is locked. It is chosen from the start, so a single tap would open
  // the choice if the site were open, as it does after own(2) below.
  own(0, part);
  holdGem(GEM1, 2);
  const tab = openTab(Kinds.Armour_Gem) as unknown as SubArmourGemUI;
  const choice = (): ArmourGemChoiceUI | undefined => UILayerMgr.ins().getUILayer(Panel_ArmourGemChoiceUI) as ArmourGemChoiceUI | undefined;
  tab.siteCompList[0].iconImg.emit(Ev_Tap);
  expect(choice()).toBeFalsy();
  own(2, part);
  tab.siteCompList[0].iconImg.emit(Ev_Tap);
  // Looks the row up on each call, so that it also finds the button after the list was redrawn.
  const button = (): Button => rowsOf(choice()!.gemScroller, ArmourGemItem_IR)[0].equipBtn;
  button().emit(Ev_Tap);
  holdGem(GEM1, 1); // the push comes before the answer
  // The redraw after the push must not bring the button back while the request is open. Only the
  // refusal does.
  expect(button().visible).toBe(false);
  server.last('ArmourGemEquipReq').refuse();
  expect(button().visible).toBe(true);
});

test('the tab of the gems turns to the first part that is composed', () => {
  own(9);
  const tab = openTab(Kinds.Armour_Gem) as unknown as SubArmourGemUI;
  const part = tab.nameLabel.text;
  // Nothing is composed when the tab opens, so it shows the first part. Part 3 then becomes the
  // only composed one, and the refresh has to move there.
  wear(1, { partType: 3, stage: 1 });
  expect([part, tab.nameLabel.text]).toEqual(['寒铁头盔', '寒铁披风']);
});
