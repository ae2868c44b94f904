/*
 * Tests partners through a client without a real server. Pushed messages set up the role, its
 * partners and their intimacy, and hold sets how many of an item there are. A test then taps a
 * button and looks at the requests sent, the tips, or the panel. Requests stay unanswered until
 * the test replies or refuses, which shows what the client does in between. Small registered
 * tables give some tests round numbers to reckon with.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { enterTestScene, openPanel, pass, tips } from '../../../testing/client';
import { hold, server } from '../../../testing/server';
import { UILayerMgr } from '../../app/UILayerMgr';
import { allAllies } from '../../battle/fightRules';
import { SimKind } from '../../battle/unitKinds';
import { IntfcProxy } from '../../engine/IntfcProxy';
import type { Instance } from '../../growth/aux2/Aux2Line';
import { Aux2Mgr } from '../../growth/aux2/Aux2Mgr';
import { AttrType_Coin, AttrType_Hp } from '../../ids/attrTypes';
import { AuxType_partner } from '../../ids/auxTypes';
import * as Panel from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import type { Aux2PartnerCfg } from './Aux2PartnerCfg';
import type { Aux2PartnerMgr } from './Aux2PartnerMgr';
import type { PartnerDetailUI } from './PartnerDetailUI';
import type { PartnerIntimacyUI } from './PartnerIntimacyUI';
import { PartnerIntimacyMgr } from './PartnerIntimacyMgr';
import { PartnerIntimacyUtil } from './PartnerIntimacyUtil';
import type { PartnerUI } from './PartnerUI';
import { Tab_PartnerSkill } from './tabs';

const LUAN = 1;
const DAO = 2;
const FLUTE = 5;
const FRUIT = 11710;
const LUAN_SOUL = 11721;
const KNOT = 11730;
const PENDANT = 11731;
const mgr = (): Aux2PartnerMgr => Aux2Mgr.ins().getMgr(AuxType_partner);
const cfg = (): Aux2PartnerCfg => Aux2Mgr.ins().getCfg(AuxType_partner);
/**
 * The given info is spread last, so it overrides the level 1 that stands here by default.
 */
const own = (typeId: number, info: Partial<Instance> = {}): void =>
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_partner, info: { typeId, lv: 1, ...info } });
const role = (coin = 1e6): void => server.push('RoleInfoNty', { id: 7, lv: 30, attrs: [{ ck: AttrType_Coin, cv: coin }] });
const befriend = (auxId: number, lv: number, exp: number): void =>
  server.push('IntimacyInfoNty', { auxType: AuxType_partner, intimacy: [{ auxId, lv, exp }] });

test.each([
  [4, 0],
  [5, 1],
  [29, 1],
  [40, 3],
])('a total level of %i brings qiyuan %i: a row out of reach ends the count', (lv, qiyuan) => {
  // The third row needs less than the second on purpose. A total of 29 would reach 5 and 20, but
  // the row of 30 between them stops the count at 1; a total of 40 reaches all three.
  IntfcProxy.getCnfMgr().registerTables({ partner_qiyuan: { 1: { act_lv: 5 }, 2: { act_lv: 30 }, 3: { act_lv: 20 } } });
  // DAO adds its own level 1, so LUAN gets one less than the total: 39 + 1 = 40.
  own(LUAN, { lv: lv - 1 });
  own(DAO);
  expect(mgr().getQiyuanLv()).toBe(qiyuan);
});

test('a skill tells what its star adds; past the lists it adds nothing', () => {
  // The damage grows by 4% and 110 points a star, also past the lists: 69 + 2 × 4 = 77 and 3 × 110
  // = 330 at star 3, 69 + 6 × 4 = 93 and 7 × 110 = 770 at star 7.
  const desc = (star: number): string => cfg().getActSkillDescByStarLv(2505, star);
  expect([desc(1), desc(3), desc(7)]).toEqual([
    '对3个敌人造成69%的伤害，并附加110点伤害，有10%概率使其眩晕',
    '对3个敌人造成77%的伤害，并附加330点伤害，有15%概率使其眩晕，持续2回合',
    '对3个敌人造成93%的伤害，并附加770点伤害，有PARAM概率使其眩晕',
  ]);
});

describe('the partner panel', () => {
  test('raises a partner above the last row that the client knows: the server decides', () => {
    role();
    own(LUAN, { lv: 60 });
    hold(FRUIT, 99);
    enterTestScene();
    const { upgradeBtn } = openPanel<PartnerUI>(Panel.Panel_PartnerUI);
    upgradeBtn.emit(Ev_Tap);
    expect(server.last('Aux2UpgradeReq').message).toMatchObject({ auxType: AuxType_partner, typeId: LUAN });
    // The new level is pushed before the reply, so the second tap already finds the partner at 61.
    // It must bring a tip and leave the number of requests at 1.
    own(LUAN, { lv: 61 });
    server.last('Aux2UpgradeReq').reply();
    upgradeBtn.emit(Ev_Tap);
    expect([server.sent.length, tips]).toEqual([1, ['已达最高等级']]); // no row, no price
  });
  // The columns are the star, the souls held, the tips and the number of requests. At star 3 the
  // price is 3 souls, so 2 are too few. At star 6, the top, 99 souls do not help, and only there
  // is a tip expected.
  test.each<[string, number, number, string[], number]>([
    ['paid for', 3, 3, [], 1],
    ['not paid for', 3, 2, [], 0],
    ['at the top', 6, 99, ['技能已达最高等级'], 0],
  ])('a skill star that is %s', (_what, star, souls, told, sent) => {
    own(LUAN, { skillXiLianCnt: star });
    hold(LUAN_SOUL, souls);
    enterTestScene();
    openPanel<PartnerUI>(Panel.Panel_PartnerUI, { tabType: Tab_PartnerSkill }).upStarBtn.emit(Ev_Tap);
    expect([tips, server.sent.length]).toEqual([told, sent]);
  });
  test('leads to intimacy only for who has come far enough', () => {
    own(LUAN, { lv: 4 });
    enterTestScene();
    const panel = openPanel<PartnerUI>(Panel.Panel_PartnerUI);
    panel.intimacyBtn.emit(Ev_Tap);
    expect([tips, UILayerMgr.ins().hasUILayer(Panel.Panel_PartnerIntimacyUI)]).toEqual([['仙侣达到5阶后可培养亲密'], false]);
    // The panel stays open while the level changes, so the second tap shows that the level is read
    // at the tap.
    own(LUAN, { lv: 5 });
    panel.intimacyBtn.emit(Ev_Tap);
    expect(UILayerMgr.ins().hasUILayer(Panel.Panel_PartnerIntimacyUI)).toBe(true);
  });
});

describe('intimacy', () => {
  /** Levels 1 to 3, with 100 exp each. */
  beforeEach(() => {
    // One row serves all three levels, so the expected numbers depend only on the level and the
    // exp. LUAN stands at level 5, where intimacy opens.
    const row = { exp: 100, item_cost: 2, break_cost: 1, coin_cost: 10, hp: 50, per_hp: 2 };
    IntfcProxy.getCnfMgr().registerTables({ partner_intimacy: { 1: row, 2: row, 3: row } });
    role();
    own(LUAN, { lv: 5 });
    hold(KNOT, 99);
    hold(PENDANT, 9);
  });
  const open = (): PartnerIntimacyUI => openPanel(Panel.Panel_PartnerIntimacyUI, { selId: LUAN });

  test('gives the flat part of a level from the next one on, and what was fed at once', () => {
    // The expected 148 is made up of 2 × 50 for the two levels passed, 2 × 20 for their full exp,
    // and 8 for the 40 exp of level 3, so every 10 exp bring 2 hp. Level 2 without exp gives 50 +
    // 20 = 70.
    befriend(LUAN, 3, 40);
    expect([PartnerIntimacyMgr.ins().getHp(LUAN), PartnerIntimacyMgr.ins().getAllIntiMacy()]).toEqual([148, 3]);
    befriend(LUAN, 2, 0);
    expect(PartnerIntimacyMgr.ins().getHp(LUAN)).toBe(70);
  });
  test.each<[string, { lv: number; exp: number } | 'refused', number]>([
    ['goes on while the exp is not full', { lv: 2, exp: 90 }, 2],
    ['ends when a break is due', { lv: 2, exp: 100 }, 1],
    ['ends with a refusal', 'refused', 1],
    ['ends after each step at the top', { lv: 3, exp: 20 }, 1],
  ])('an automatic run %s', (_what, answer, steps) => {
    // Starts below the full 100, so that the answer alone decides whether the run goes on.
    befriend(LUAN, 2, 80);
    const scene = enterTestScene();
    const panel = open();
    panel.autoUpgradeBtn.emit(Ev_Tap);
    const step = server.last('UpIntimacyReq');
    if (answer === 'refused') step.refuse();
    else step.reply({ auxType: AuxType_partner, auxId: LUAN, ...answer });
    pass(scene, 1);
    // Two requests mean that the run continues: the dots are paused and the automatic button is
    // hidden. After a single one both must be back as before.
    expect([server.sent.length, panel.isPauseRefreshDots(), panel.autoUpgradeBtn.visible]).toEqual([steps, steps > 1, steps === 1]);
  });
  // The two results are whether it can be fed and whether it can be broken through, and they are
  // not both true in any row. A step costs 10 coins, so 9 are too few. Full exp at level 3 leaves
  // neither, as no level follows.
  test.each([
    ['is fed', 2, 99, 10, [true, false]],
    ['is broken through when it is full', 2, 100, 10, [false, true]],
    ['is not fed without coin', 2, 99, 9, [false, false]],
    ['is fed at the top', 3, 99, 10, [true, false]],
    ['ends there', 3, 100, 10, [false, false]],
  ])('a level of intimacy %s', (_what, lv, exp, coin, calls) => {
    role(coin);
    befriend(LUAN, lv, exp);
    expect([PartnerIntimacyUtil.checkUpgrade(LUAN), PartnerIntimacyUtil.checkBreak(LUAN)]).toEqual(calls);
  });
  test('who lacks the coin for a step is told where it comes from', () => {
    // One coin less than the 10 of the row replaces the million from the setup.
    role(9);
    befriend(LUAN, 2, 0);
    enterTestScene();
    open().upgradeBtn.emit(Ev_Tap);
    expect([UILayerMgr.ins().hasUILayer(Panel.Panel_CoinNotEnough), server.sent]).toEqual([true, []]);
  });
  test('a full level is broken through, once for all taps; the top level is the end', () => {
    befriend(LUAN, 2, 100);
    enterTestScene();
    const panel = open();
    expect([panel.breakGrp.visible, panel.upgradeGrp.visible]).toEqual([true, false]);
    panel.breakBtn.emit(Ev_Tap);
    // The second tap comes before the reply and must not send another request.
    panel.breakBtn.emit(Ev_Tap);
    expect(server.sent.length).toBe(1);
    // The answer brings level 3 with full exp. That would call for a break at a lower level, but
    // at the top the break group stays hidden and a further tap gives only a tip.
    server.last('BreakUpIntimacyReq').reply({ auxType: AuxType_partner, auxId: LUAN, lv: 3, exp: 100 });
    panel.upgradeBtn.emit(Ev_Tap);
    expect([panel.breakGrp.visible, server.sent.length, tips]).toEqual([false, 1, ['亲密已达最高等级']]);
  });
});

test('a partner fights with what intimacy and the bonds of partners give it', () => {
  IntfcProxy.getCnfMgr().registerTables({ partner_jiban_ex: { 9: { partner_attr: [[AttrType_Hp, 1000]] } } });
  // Builds the allies anew at each call, so it can be compared before and after a push. It needs a
  // partner in the line-up, which the battles pushed below provide.
  const hp = (): number => allAllies().find(({ type }) => type === SimKind.Partner)!.base_val_data!.hp!;
  own(LUAN, { lv: 5 });
  server.push('Aux2BriefInfoNty', { auxType: AuxType_partner, battles: [LUAN, 0] });
  // Taken before intimacy and the bond arrive, so the later difference is exactly what these two
  // add.
  const plain = hp();
  befriend(LUAN, 1, 0);
  server.push('PartnerJibanNty', { jibanIds: [9] });
  expect([plain, hp()]).toEqual([mgr().getUpHp(LUAN), plain + PartnerIntimacyMgr.ins().getHp(LUAN) + 1000]);
});

test('a partner that is told by its values needs not be owned', () => {
  // 0.1 + 0.2 is 0.30000000000000004 in floating point, and the label must still read 0.3. FLUTE
  // is not owned here, yet the image for inactive partners stays hidden.
  const values = { star: 6, hp: 1000, atk: 100, defence: 60, hp2: 0.1 + 0.2, atk2: 20, defence2: 10 };
  enterTestScene();
  const panel = openPanel<PartnerDetailUI>(Panel.Panel_PartnerDetailUI, { typeId: FLUTE, isParam: true, ...values });
  expect([panel.hpLabel.text, panel.intimacyHpLabel.text, panel.starComp.starLabel.text, panel.inactImg.visible]).toEqual([
    '1000',
    '0.3',
    '6',
    false,
  ]);
});
