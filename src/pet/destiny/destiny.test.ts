/*
 * Drives the destiny panels against a simulated server: helpers push the state, the tests tap
 * controls, and the checks read the requests sent, the tips and what is visible. A request stays
 * open until a test replies or refuses, which lets the tests look at what happens in between. A
 * reply brings no new levels; those come with a separate push from wake, connect, burn or fate.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { enterTestScene, openPanel, pass, tips } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { hold, server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { DotUtil } from '../../app/dot/DotUtil';
import { UILayerMgr } from '../../app/UILayerMgr';
import { SN } from '../../boot/SN';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { AttrType_Gold } from '../../ids/attrTypes';
import { AuxType_devilring80 as auxType } from '../../ids/auxTypes';
import { Badge } from '../../ids/badges';
import { Cost_AutoBuyGold, Cost_ItemOnly } from '../../ids/costs';
import { LocalMsg_DotTypesChanged } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { Ev_Change, Ev_Tap } from '../../platform/events';
import { Label } from '../../platform/ui/controls';
import type { ChangeFateSkillTipUI } from './ChangeFateSkillTipUI';
import type { ChangeFateUI } from './ChangeFateUI';
import { ConnectMgr } from './ConnectMgr';
import type { ConnectUI } from './ConnectUI';
import type { DestinyUI } from './DestinyUI';
import { PetDestinyItem_IR } from './PetDestinyItem_IR';
import { PetDestinyMgr } from './PetDestinyMgr';
import { PetDestinyUtil } from './PetDestinyUtil';
import type { soulFireSkillUI } from './soulFireSkillUI';
import type { SoulFireUI } from './SoulFireUI';
import type { SubPetDestinyUI } from './SubPetDestinyUI';

const ESSENCE = 11910;
const JADE = 11911;
const OIL = 11912;
const CHARM = 11913;
/**
 * The item that activates a destiny: destiny 2 takes item 11902.
 */
const stone = (id: number): number => 11900 + id;
const role = (gold = 0): void => server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Gold, cv: gold }] });
/**
 * Object keys are strings, so they are turned back into numbers; whole-number keys come out in
 * ascending order, however they were written.
 */
const nodes = (levels: Record<number, number>): { idx: number; lv: number; exp: number }[] =>
  Object.entries(levels).map(([idx, lv]) => ({ idx: Number(idx), lv, exp: 0 }));
/**
 * Level 0 means active but not yet raised. Each call replaces the list, so a destiny that is left
 * out sleeps again.
 */
const wake = (levels: Record<number, number>): void => server.push('TmUpgradeInfoNty', { auxType, tmUpgradeInfos: nodes(levels) });
const connect = (...ids: number[]): void => server.push('TmGangedInfoNty', { auxType, tmGangedInfos: ids.map((idx) => ({ idx, lv: 1, exp: 0 })) });
const burn = (levels: Record<number, number>, point: number): void =>
  server.push('TmHunhuoInfoNty', { auxType, tmHunhuoInfos: nodes(levels), point });
/**
 * The defaults stand before more, so that it can replace them; curFates stands last and cannot be
 * replaced.
 */
const fate = (curFates: number[], more: { lv?: number; energy?: number; newFates?: number[] } = {}): void =>
  server.push('TmChangeFateInfoNty', { auxType, tmChangeFateInfo: { lv: 0, energy: 0, newFates: [], ...more, curFates } });
const openTab = (): SubPetDestinyUI => {
  // The first sub-layer of the panel is the destiny tab.
  const [tab] = openPanel<DestinyUI>(Panel.Panel_DestinyUI)._subLayers.values();
  return tab as SubPetDestinyUI;
};

// Each test begins with a role without gold; a test that needs some pushes the role again.
beforeEach(() => role());

test('an entry gives its own attributes, and from level 1 on those of the level too, added up by type', () => {
  // Type 3 occurs twice to show the merging: 10 + 5 = 15. Type 1 gets 100 from the activation and
  // 50 from the level. attr2 is absent and attr4 empty, and neither may yield an entry.
  IntfcProxy.getCnfMgr().registerTables({
    pet_tm_active: {
      1: {
        active_attrs: [
          [3, 10],
          [1, 100],
          [3, 5],
        ],
      },
    },
    pet_tm_upgrade: { 1: { attr1: [2, 7], attr3: [1, 50], attr4: [] } },
  });
  const attrs = (lv: number): string => PetDestinyMgr.ins().getShowAttrs(1, lv).join(' ');
  expect([attrs(0), attrs(1)]).toEqual(['3,10 1,100 3,5', '1,150 2,7 3,15']);
  // Taken before the push: asleep, the capacity counts the activation alone, and level 1 has to
  // add to it.
  const asleep = PetDestinyMgr.ins().getDestinyFc(1);
  wake({ 1: 1 });
  expect(PetDestinyMgr.ins().getDestinyFc(1)).toBeGreaterThan(asleep);
});
test('labels keep the places of empty attributes; types above 200 are shares with two decimals', () => {
  const labels = [new Label(), new Label(), new Label()];
  // A hidden label reads as false, whatever text it still holds.
  const shown = (): (string | false)[] => labels.map(({ visible, text }) => visible && text);
  PetDestinyUtil.refreshAttrsLabels(
    [
      [1, 0],
      [201, 1230],
      [1, 5],
      [2, 9],
    ],
    labels,
  );
  // 1230 / 100 gives 12.30%. The first attribute has the value 0 and hides its label without
  // moving the others up; the fourth finds no label and is dropped.
  expect(shown()).toEqual([false, expect.stringMatching(/\+12\.30%$/), '生命+5']);
  // The attribute passed along must not show, since isTop takes precedence.
  PetDestinyUtil.refreshAttrsLabels([[1, 5]], labels, { isTop: true });
  expect(shown()).toEqual(['已达最高等级', false, false]);
});

describe('the stars', () => {
  test('one is woken once, however often the player taps', () => {
    hold(stone(2), 5);
    enterTestScene();
    const tab = openTab();
    expect([tab.actGrp.visible, tab.nameLabel.text]).toEqual([true, '天璇命星']); // who can be woken comes first
    tab.activeBtn.emit(Ev_Tap);
    tab.activeBtn.emit(Ev_Tap);
    expect(server.sent.length).toBe(1);
    expect(server.last('TmUpgradeReq').message).toMatchObject({ auxType, costType: Cost_ItemOnly, idx: 2 });
    // The new state arrives before the reply, so the strip that the reply rebuilds already has
    // destiny 2 as active.
    wake({ 2: 0 });
    server.last('TmUpgradeReq').reply({ times: 1 });
    expect([tips, tab.upgradeGrp.visible]).toEqual([['激活成功'], true]);
  });
  // Each row answers the first request in its own way and gives the number of requests sent in the
  // end: 2 means that the run went on, 1 that it stopped.
  test.each<[string, (tab: SubPetDestinyUI) => void, number]>([
    ['goes on after a reply', () => server.last('TmUpgradeReq').reply({ times: 1 }), 2],
    ['ends with a refusal', () => server.last('TmUpgradeReq').refuse(), 1],
    [
      'ends under another panel',
      () => {
        // The other panel has to be open before the reply, because the reply is what would start
        // the next step.
        openPanel(Panel.Panel_SoulFireUI);
        server.last('TmUpgradeReq').reply({ times: 1 });
      },
      1,
    ],
    [
      'does not wake a star that the player looks at meanwhile',
      (tab) => {
        // Destiny 2 sleeps and its item is in the bag, so another request with its id would
        // activate it.
        tab['onAuxListChange'](2);
        server.last('TmUpgradeReq').reply({ times: 1 });
      },
      1,
    ],
  ])('an automatic run %s', (_what, answer, sent) => {
    wake({ 1: 1 });
    hold(ESSENCE, 99);
    hold(stone(2), 5);
    const scene = enterTestScene();
    const tab = openTab();
    tab.autoUpgradeBtn.emit(Ev_Tap);
    answer(tab);
    // The next step of a run may wait for time to pass; without this, a count of 1 would prove
    // nothing.
    pass(scene, 1);
    // The badges rest as long as a run lasts, so the pause tells whether it is still going.
    expect([server.sent.length, tab.isPauseRefreshDots()]).toEqual([sent, sent > 1]);
  });
  test('after an automatic run the strip shows no badge for what can be paid no longer', () => {
    DotMgr.ins().initDotTree();
    wake({ 1: 1 });
    hold(ESSENCE, 1);
    enterTestScene();
    const tab = openTab();
    const isLit = (): boolean => rowsOf(tab.auxScroller, PetDestinyItem_IR)[0].dotImg.visible;
    // Read before the run, to prove that the badge was lit at all and did go out.
    const before = isLit();
    tab.autoUpgradeBtn.emit(Ev_Tap);
    // The item runs out while the request is open, so the change falls into the time when badges
    // rest and has to be made up for at the end of the run.
    hold(ESSENCE, 0);
    SN.DLM(LocalMsg_DotTypesChanged, { dot_types: [] }); // the panel's badges rest
    server.last('TmUpgradeReq').refuse();
    expect([before, isLit()]).toEqual([true, false]);
  });
  test('the top level and an item that is missing send nothing', () => {
    wake({ 1: 10 });
    enterTestScene();
    const tab = openTab();
    tab.upgradeBtn.emit(Ev_Tap);
    expect(tips).toEqual(['已达最高等级']);
    // At level 9 there is a next level, but no essence is held, so this tap has to stop at the
    // cost.
    wake({ 1: 9 });
    tab.upgradeBtn.emit(Ev_Tap);
    expect(server.sent).toEqual([]);
  });
  test('are connected once one of them shines; the later one of two wins a position', () => {
    enterTestScene();
    const tab = openTab();
    tab.connectBtn.emit(Ev_Tap);
    expect([tips, UILayerMgr.ins().hasUILayer(Panel.Panel_ConnectUI)]).toEqual([['请先激活一颗命星'], false]);
    // Destinies 1 and 3 claim the same position, 2, while 7 has position 5 to itself.
    IntfcProxy.getCnfMgr().registerTables({ pet_tm_active: { 1: { connect_pos: 2 }, 3: { connect_pos: 2 }, 7: { connect_pos: 5 } } });
    connect(1, 3, 7);
    // Positions count from 1 and the array from 0: index 1 is position 2, where 3 has replaced 1,
    // and index 4 is position 5. A 0 marks an empty position.
    expect(ConnectMgr.ins().getConnectIds()).toEqual([0, 3, 0, 0, 7, 0, 0, 0, 0, 0]);
  });
});

test('each connection is raised by itself; an empty position is none', () => {
  connect(1, 2);
  hold(JADE, 99);
  enterTestScene();
  const panel = openPanel<ConnectUI>(Panel.Panel_ConnectUI);
  // Cell 3 is empty, so tapping it leaves the selection on 2 from the round before. The last round
  // shows that the selection does move when a filled cell is tapped.
  for (const [cell, idx] of [
    [panel.connectCompList[2], 2],
    [panel.connectCompList[3], 2],
    [panel.connectCompList[0], 1],
  ] as const) {
    cell.iconImg.emit(Ev_Tap);
    panel.upgradeBtn.emit(Ev_Tap);
    expect(server.last('TmGangedReq').message).toMatchObject({ idx });
    // Answered in each round, so that no open request stands in the way of the next tap.
    server.last('TmGangedReq').reply({});
  }
  // The second round expects the same idx as the first, so an old message would pass there; the
  // count proves that each tap sent its own.
  expect(server.sent).toHaveLength(3);
});

describe('soul fires', () => {
  test('the one whose turn it is is raised; before the server has named it there is nothing to raise', () => {
    hold(OIL, 99);
    enterTestScene();
    const panel = openPanel<SoulFireUI>(Panel.Panel_SoulFireUI);
    // No push has come yet, so the id is 0 and the upgrade section stays hidden.
    expect(panel.upgradeGrp.visible).toBe(false);
    // Fire 1 has the higher level, but the last argument names fire 2, and that decides.
    burn({ 1: 5, 2: 4 }, 2);
    panel.upgradeBtn.emit(Ev_Tap);
    expect(server.last('TmHunhuoReq').message).toMatchObject({ auxType, idx: 2 });
  });
  test.each([
    [1, '5级(已达最高等级)', false],
    [2, '4级', true],
  ])('the skill of fire %i has its own level', (id, level, more) => {
    // The turn is with fire 2 in both rows, yet each tip goes by the fire it was opened for: 1 is
    // at its top of 5, 2 still has a level ahead.
    burn({ 1: 5, 2: 4 }, 2);
    enterTestScene();
    const tip = openPanel<soulFireSkillUI>(Panel.Panel_soulFireSkillUI, { id });
    expect([tip.lvLabel.text, tip.nextGrp.visible]).toEqual([level, more]);
  });
});

describe('the fates', () => {
  const open = (): ChangeFateUI => openPanel(Panel.Panel_ChangeFateUI);
  const last = (): object => server.last('TmChangeFateReq').message;

  test('two can be locked; a change keeps them, a break knows no locks', () => {
    role(1000);
    hold(CHARM, 9);
    // With plenty of gold, charms and energy, only the rules about locks can hold a tap back.
    fate([60, 70, 80, 90], { energy: 99 });
    enterTestScene();
    const panel = open();
    // Fates 0 and 2 get locked. The tap on image 7 locks nothing, and the one on image 1 would be
    // a third lock, which brings the tip.
    for (const img of [panel.lockImgList[0], panel.lockImgList[7], panel.lockImgList[2], panel.lockImgList[1]]) img.emit(Ev_Tap);
    expect(tips).toEqual(['最多锁定两个命格']);
    panel.changeBtn.emit(Ev_Tap);
    panel.changeBtn.emit(Ev_Tap);
    // The second tap comes while the first change is unanswered, so a single request goes out.
    expect([server.sent.length, last()]).toEqual([1, expect.objectContaining({ opType: 1, lockIds: [0, 2] })]);
    server.last('TmChangeFateReq').reply({});
    panel.breakBtn.emit(Ev_Tap);
    expect(last()).toMatchObject({ opType: 3, lockIds: [] });
    // Takes both locks off again, so that none is left over for the tests that follow.
    for (const img of [panel.lockImgList[0], panel.lockImgList[2]]) img.emit(Ev_Tap);
  });
  // The columns are: buying allowed, charms held, gold held, requests expected, locks. The amounts
  // sit on the edge: 40 gold pays for a missing item and a lock, 39 does not, and 19 is too little
  // for the lock alone.
  test.each([
    ['items only', false, 1, 0, 1],
    ['items only, and there are none', false, 0, 1000, 0],
    ['items only, without the gold for a lock', false, 1, 19, 0, 1],
    ['gold for a missing item and a lock', true, 0, 40, 1, 1],
    ['a little less gold', true, 0, 39, 0, 1],
  ])('a change is paid with %s', (_what, buys, charms, gold, sent, locks = 0) => {
    role(gold);
    hold(CHARM, charms);
    enterTestScene();
    const panel = open();
    if (locks) panel.lockImgList[0].emit(Ev_Tap);
    panel.autoBuyCheck.selected = buys;
    // Setting the box is followed by its event, as a tap by the player would be.
    panel.autoBuyCheck.emit(Ev_Change);
    panel.changeBtn.emit(Ev_Tap);
    if (locks) panel.lockImgList[0].emit(Ev_Tap);
    expect(server.sent.length).toBe(sent);
    if (sent) expect(last()).toMatchObject({ costType: buys ? Cost_AutoBuyGold : Cost_ItemOnly });
  });
  // At level 2 a break takes 30 energy and at least 40 in each fate, so 29 and 39 each miss by
  // one. An empty list of fates counts as too low.
  test.each<[string, number[], { lv?: number; energy?: number }, string[]]>([
    ['as high as needed', [40, 50, 60, 70], { lv: 2, energy: 30 }, []],
    ['one too low', [39, 50, 60, 70], { lv: 2, energy: 30 }, ['所有命格需达到40']],
    ['unknown', [], { lv: 2, energy: 30 }, ['所有命格需达到40']],
    ['without energy', [40, 50, 60, 70], { lv: 2, energy: 29 }, ['命能不足']],
    ['at the top', [100, 100, 100, 100], { lv: 5, energy: 999 }, ['改命已达最高等级']],
  ])('a break with fates %s', (_what, values, more, told) => {
    fate(values, more);
    enterTestScene();
    const panel = open();
    panel.breakBtn.emit(Ev_Tap);
    // No new fates were pushed, so saving adds its tip in every row and never a request.
    panel.saveBtn.emit(Ev_Tap);
    const saved = '没有可保存的命格';
    // A break that fails a condition leaves its tip and sends nothing; one that passes sends one
    // request and tells nothing. The mark for the top shows at level 5 alone.
    expect([tips, server.sent.length, panel.maxImg.visible]).toEqual([[...told, saved], told.length ? 0 : 1, more.lv === 5]);
  });
  test('a tip tells what the next level takes', () => {
    // Fate 1 is at 45, which makes level 2 with 60 as the next goal; 100 is the top. Tip 5 goes by
    // the sum, 45 + 0 + 100 + 10 = 155, which is 5 short of its first level.
    fate([45, 0, 100, 10]);
    enterTestScene();
    const tip = (id: number): unknown[] => {
      const panel = openPanel<ChangeFateSkillTipUI>(Panel.Panel_ChangeFateSkillTipUI, { id });
      const shown = [panel.lvLabel.text, panel.curGrp.visible, panel.condGrp.visible && panel.condLabel.text];
      // Closed after reading, so that the next id gets a panel opened anew.
      panel.close();
      return shown;
    };
    expect([1, 2, 3, 5].map(tip)).toEqual([
      ['2级', true, '下一级需命格达到60'],
      ['0级', false, '下一级需命格达到20'],
      ['5级(已达最高等级)', true, false],
      ['0级', false, '下一级需四个命格合计达到160'],
    ]);
  });
});

test('badges: one that sleeps can be woken, one that shines raised and connected; fates also at their top', () => {
  // The kinds 2, 3 and 4 stand for activating, raising and connecting, in this order.
  const lit = (id: number): boolean[] => [2, 3, 4].map((kind) => DotMgr.ins().isDotActive(DotUtil.genPetDestinyDotType(id, kind)));
  DotMgr.ins().initDotTree();
  // Destiny 1 is active at level 0 and destiny 2 asleep, so with all items at hand their badges
  // are exact opposites.
  wake({ 1: 0 });
  for (const itemId of [stone(1), stone(2), ESSENCE, JADE]) hold(itemId, 9);
  expect([lit(1), lit(2)]).toEqual([
    [false, true, true],
    [true, false, false],
  ]);
  // At level 5 no break is left, so only a change can light this badge: it is dark without a charm
  // and lit as soon as one is held.
  fate([50, 50, 50, 50], { lv: 5 });
  const before = DotMgr.ins().isDotActive(Badge.ChangeFateUpgrade);
  hold(CHARM, 1);
  expect([before, DotMgr.ins().isDotActive(Badge.ChangeFateUpgrade)]).toEqual([false, true]);
});
