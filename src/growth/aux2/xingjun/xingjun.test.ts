/*
 * Plays the server and the player for one xingjun, then checks attributes, fight values, requests
 * and badges. State comes in through pushed messages and held items, as the managers would get it,
 * and panels are driven by taps. The outcome is read from the managers, the labels, the tips or
 * the list of sent messages. Where a tap must send nothing, the items are often held on purpose,
 * so that an empty bag cannot be the reason.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { hold, server } from '../../../../testing/server';
import { allAllies } from '../../../battle/fightRules';
import { SimKind } from '../../../battle/unitKinds';
import { Dot_xingjun_shenbing, Dot_xingjun_up, Dot_xingjun_upstage, Dot_xingjun_upstar } from '../../../dot/rules/xingjun';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { AuxType_xingjun } from '../../../ids/auxTypes';
import { Panel_XingjunUI, Panel_XingjunYuanmaiUI } from '../../../ids/panels';
import { Ev_Tap } from '../../../platform/events';
import type { Instance } from '../Aux2Line';
import { Aux2Mgr } from '../Aux2Mgr';
import type { Aux2XingjunMgr } from './Aux2XingjunMgr';
import type { XingjunUI } from './XingjunUI';
import type { XingjunYuanmaiUI } from './XingjunYuanmaiUI';

const TANLANG = 8001;
/**
 * PILL pays for levels, STAR and STAGE for steps of exp, the two BREAK items for the break when
 * that exp is full, and IRON for the shenbing.
 */
const PILL = 10801;
const STAR = 10803;
const STAR_BREAK = 10804;
const STAGE = 10805;
const STAGE_BREAK = 10806;
const IRON = 10807;
const mgr = (): Aux2XingjunMgr => Aux2Mgr.ins().getMgr(AuxType_xingjun);
/**
 * `info` is spread last and so wins over level 1. A field that is not given is left out of the
 * message, so a second call has to repeat what should stay, such as `lv: 3`.
 */
const own = (info: Partial<Instance> = {}): void =>
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_xingjun, info: { typeId: TANLANG, lv: 1, ...info } });
/**
 * The tabs used below are 513 for the star, 514 for the stage and 515 for the shenbing.
 */
function open(tabType?: number): XingjunUI {
  enterTestScene();
  return openPanel<XingjunUI>(Panel_XingjunUI, { tabType });
}

// The sum is 9000 + 1200 + 640 = 10840; times 1.011 that is 10959.24, rounded to 10959.
test('the star makes grow what base, levels and their exp give; the next star is told without exp', () => {
  own({ lv: 2, exp: 19, star: 1, starExp: 30 });
  // 9000 of its own, 1200 for the level, three steps of the first one and one of this one: 1.1% more
  expect(mgr().getUpHp(TANLANG)).toBe(Math.round((9000 + 1200 + 4 * 160) * 1.011));
  // The finished star gives seven steps of 200, and 30 exp give three of 240: 2120. With `true`
  // all seven steps of the second star count: 3080.
  expect([mgr().getUpstarHp(TANLANG), mgr().getUpstarHp(TANLANG, true)]).toEqual([7 * 200 + 3 * 240, 7 * 200 + 7 * 240]);
});
test('a stage gives its own values at once, and those of all before it', () => {
  own({ stage: 2 });
  // Life is 800 and 1600 for the two stages, with ten steps of 60 and ten of 70 on the way: 3700.
  // With `true` the third stage joins in, so direct attack is 5 + 10 + 15 = 30.
  expect([mgr().getUpstageHp(TANLANG), mgr().getUpstageDirectAtk(TANLANG, true)]).toEqual([800 + 1600 + 10 * 60 + 10 * 70, 5 + 10 + 15]);
});
test('the shenbing counts for the capacity where a spirit could add to the same attribute', () => {
  own();
  const bare = mgr().getXingjunFc(TANLANG);
  own({ ziZhiPromoteCnt: 3 });
  const made = mgr().getXingjunFc(TANLANG);
  server.push('XjSpiritAttrChangeNty', { xingjunId: TANLANG, partType: 1, attrs: [{ site: 1, attrType: 1, value: 500, star: 1 }] });
  // The total equals the capacity of this one because no other xingjun has been pushed.
  expect([made > bare, mgr().getXingjunFc(TANLANG) > made, mgr().getXingjunTotalFc()]).toEqual([true, true, mgr().getXingjunFc(TANLANG)]);
  // 8002 is not owned: its capacity can still be told, but levels give it no life.
  expect([mgr().getFc(8002) > 0, mgr().getUpHp(8002)]).toEqual([true, 0]);
});
test.each<[string, () => void, number]>([
  [
    'its spirits',
    () => server.push('XjSpiritAttrChangeNty', { xingjunId: TANLANG, partType: 1, attrs: [{ site: 1, attrType: 1, value: 500 }] }),
    500,
  ],
  ['its shenbing', () => own({ ziZhiPromoteCnt: 1 }), 1000],
  ['its star', () => own({ starExp: 10 }), 200],
  ['its stage', () => own({ stage: 1 }), 800 + 10 * 60],
  ['its armour', () => server.push('SingleArmourInfoNty', { auxType: AuxType_xingjun, typeId: TANLANG, armours: [{ partType: 1, stage: 1 }] }), 480],
])('a xingjun fights with what %s gives', (_, grow, more) => {
  own();
  // Puts the xingjun into the line-up; without this `find` would yield undefined and `hp` would
  // throw.
  server.push('Aux2BriefInfoNty', { auxType: AuxType_xingjun, battles: [TANLANG] });
  const hp = (): number => allAllies().find(({ type }) => type === SimKind.Xingjun)!.base_val_data!.hp!;
  const plain = hp();
  grow();
  // Only the difference is compared, so each row holds what its own source adds, whatever the base
  // life is. The stage, for one, adds 800 + 600 = 1400.
  expect(hp() - plain).toBe(more);
});
test('its stage is the level of its skill in a fight', () => {
  own({ stage: 3 });
  server.push('Aux2BriefInfoNty', { auxType: AuxType_xingjun, battles: [TANLANG] });
  // `toMatchObject` also compares the length of an array, so the ally must bring exactly one
  // skill.
  expect(allAllies().find(({ type }) => type === SimKind.Xingjun)!.skill_list).toMatchObject([{ skill_lv: 3 }]);
});
test('an active skill says more from some levels on', () => {
  const text = (lv: number): string => Aux2Mgr.ins().getCfg(AuxType_xingjun).getActSkillDescByStarLv(8201, lv);
  expect([text(1), text(5)]).toEqual([
    '对1个敌人造成135%的伤害，并附加110点伤害',
    '对1个敌人造成155%的伤害，并附加550点伤害，暴击率提高5%，必定命中',
  ]);
});

test('a full star is broken through with another item', () => {
  // One step below the full 70, so the ordinary item is still due.
  own({ starExp: 60 });
  hold(STAR, 99);
  const panel = open(513);
  panel.upStarBtn.emit(Ev_Tap);
  expect(server.last('Aux2UpgradeReq').message).toMatchObject({ typeId: TANLANG, type: 5, costType: 1 });
  own({ starExp: 70 });
  // The push alone redraws the open panel. The label reads 0/2 because only STAR is held, not the
  // item for the break.
  expect([panel.upStarBtn.visible, panel.upStarBreakBtn.visible, panel.upStarCostLabel.text]).toEqual([false, true, '0/2']);
  panel.upStarBreakBtn.emit(Ev_Tap);
  // The one message is the step from before; the break adds none while its item lacks.
  expect(server.sent).toHaveLength(1);
});
test('a shenbing is made from a level on, which is told before its price', () => {
  own({ lv: 2 });
  const panel = open(515);
  panel.sbMakeBtn.emit(Ev_Tap);
  expect([tips, panel.sbMakeTipLabel.text, panel.sbAttrLabelList[0].text]).toEqual([
    ['星君等级不足，无法打造神兵'],
    '星君达到3级后可打造',
    '尚未激活',
  ]);
  // The level now suffices but there is no iron yet, so the tap still sends nothing.
  own({ lv: 3 });
  panel.sbMakeBtn.emit(Ev_Tap);
  expect(server.sent).toEqual([]);
  hold(IRON, 99);
  panel.sbMakeBtn.emit(Ev_Tap);
  // The new count is pushed before the reply, so whatever the reply redraws already finds it.
  own({ lv: 3, ziZhiPromoteCnt: 1 });
  server.last('ZiZhiPromoteReq').reply();
  expect([panel.sbLvLabel.text, panel.sbAttrLabelList[0].text]).toEqual(['1', '生命：1000']);
});
test('a shenbing gives nothing below its least level', () => {
  // Sets the least level to 2, so that a count of 1 falls below it and a count of 2 just reaches
  // it.
  IntfcProxy.getCnfMgr().registerTables({ xingjun: { [TANLANG]: { shenbing_min_lv: 2 } } });
  const attrs = (ziZhiPromoteCnt: number): number => {
    own({ lv: 3, ziZhiPromoteCnt });
    return mgr().getShenbingAttrs(TANLANG).size;
  };
  expect([attrs(1), attrs(2) > 0]).toEqual([0, true]);
});
test('at its top a stage raises neither itself nor its skill', () => {
  own({ stage: 5 });
  hold(STAGE, 99);
  hold(STAGE_BREAK, 99);
  enterTestScene();
  const panel = openPanel<XingjunYuanmaiUI>(Panel_XingjunYuanmaiUI, { auxIdSel: TANLANG });
  // Which button shows depends on whether the exp counts as full at the top, so the visible one is
  // tapped.
  (panel.upStageBtn.visible ? panel.upStageBtn : panel.upStageBreakBtn).emit(Ev_Tap);
  expect([tips, server.sent, panel.upStageNextSkillNameLabel.text]).toEqual([['已达最高等级'], [], '已达最高等级']);
});

test.each<[string, number, Partial<Instance>, 'upStarBtn' | 'upStageBtn']>([
  ['star', 513, { star: 6 }, 'upStarBtn'],
  ['stage', 514, { stage: 5 }, 'upStageBtn'],
])('a %s at its top sends nothing', (_, tabType, info, button) => {
  own(info);
  // All four items are held, so only the top can stop the request, whether a step or a break is
  // due.
  for (const itemId of [STAR, STAR_BREAK, STAGE, STAGE_BREAK]) hold(itemId, 99);
  open(tabType)[button].emit(Ev_Tap);
  expect([tips, server.sent]).toEqual([['已达最高等级'], []]);
});

test('a stage rises for the items that it takes, and for nothing less', () => {
  own();
  enterTestScene();
  const { upStageBtn } = openPanel<XingjunYuanmaiUI>(Panel_XingjunYuanmaiUI, { auxIdSel: TANLANG });
  upStageBtn.emit(Ev_Tap);
  // With an empty bag `up` turns to the shop for the item and sends nothing.
  expect(server.sent).toEqual([]);
  hold(STAGE, 99);
  upStageBtn.emit(Ev_Tap);
  expect(server.last('Aux2UpgradeReq').message).toMatchObject({ auxType: AuxType_xingjun, typeId: TANLANG, type: 6, costType: 1 });
});

// The flags stand for level, star, stage and shenbing. In the second row the pills do not help at
// the role's level, and the break items are not due while the exp is empty. In the third the full
// star has its break item, but the full stage holds only the item for steps, and level 1 is too
// low for the shenbing.
test.each<[string, Partial<Instance> | undefined, number[], boolean[]]>([
  ['one with steps to make', { lv: 3 }, [PILL, STAR, STAGE, IRON], [true, true, true, true]],
  ['one at the level of the role', { lv: 7 }, [PILL, STAR_BREAK, STAGE_BREAK], [false, false, false, false]],
  ['one whose star and stage are full', { starExp: 70, stageExp: 100 }, [STAR_BREAK, STAGE, IRON], [false, true, false, false]],
  ['one that is not owned', undefined, [PILL, STAR, STAGE, IRON], [false, false, false, false]],
])('badges of %s', (_who, info, items, lit) => {
  server.push('RoleInfoNty', { id: 7, lv: 7 });
  for (const itemId of items) hold(itemId, 99);
  if (info) own(info);
  const rules = [Dot_xingjun_up, Dot_xingjun_upstar, Dot_xingjun_upstage, Dot_xingjun_shenbing];
  expect(rules.map((Rule) => new Rule(1, AuxType_xingjun, TANLANG).checkActive())).toEqual(lit);
});
