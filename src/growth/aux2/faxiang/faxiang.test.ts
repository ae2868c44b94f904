/*
 * Plays the server against the faxiang panels, the manager and the badge rules. A test pushes the
 * state it needs, opens a panel or asks the manager, taps, and then reads the requests sent, the
 * tips shown or the values worked out. State has to be pushed before the step that reads it, and a
 * request stays unanswered until the test replies or refuses. The role set up before each test has
 * changed its profession, without which the badges stay dark.
 */
import { beforeEach, expect, test } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { rowsOf } from '../../../../testing/rows';
import { hold, server } from '../../../../testing/server';
import { DotMgr } from '../../../app/dot/DotMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { allAllies } from '../../../battle/fightRules';
import type { Ally } from '../../../battle/sim/SimActorData';
import { SimKind } from '../../../battle/unitKinds';
import { SN } from '../../../boot/SN';
import { Dot_faxiang_battle, Dot_faxiang_upgrade, Dot_faxiang_upskill, Dot_faxiang_upstage, Dot_faxiang_upstar } from '../../../dot/rules/faxiang';
import { AuxType_faxiang } from '../../../ids/auxTypes';
import { LocalMsg_FAXIANG_SelSkillBook } from '../../../ids/localMessages';
import { Panel_ConfirmUI, Panel_FaxiangBattleSelUI, Panel_FaxiangSkillSelUI, Panel_FaxiangSkillTipUI, Panel_FaxiangUI } from '../../../ids/panels';
import { Ev_ItemTap, Ev_Tap } from '../../../platform/events';
import { Image } from '../../../platform/ui/Image';
import type { Instance } from '../Aux2Line';
import { Aux2Mgr } from '../Aux2Mgr';
import type { Aux2FaxiangMgr } from './Aux2FaxiangMgr';
import { type FaxiangBattleSelUI, FlyExpExchangeItem_IR } from './FaxiangBattleSelUI';
import { FaxiangItem_IR } from './FaxiangItem_IR';
import { type FaxiangSkillSelUI, FaxiangSkillSelItem_IR } from './FaxiangSkillSelUI';
import type { FaxiangSkillTipUI } from './FaxiangSkillTipUI';
import { FaxiangSlotItem_IR } from './FaxiangSlotItem_IR';
import type { FaxiangUI } from './FaxiangUI';
import { FaxiangUtil, Tab_FaxiangBook, Tab_FaxiangStage, Tab_FaxiangStar } from './FaxiangUtil';
import type { SubFaxiangBattleUI } from './SubFaxiangBattleUI';

/** 2401 and 2404 are of one type. */
const VAJRA = 2401;
const LOTUS = 2402;
const KING = 2404;
const PILL = 10601;
const STAGE_STONE = 10602;
const BREAK_STONE = 10603;
const SLOT_TOKEN = 10604;
const VAJRA_ITEM = 10611;
/** `DIAMOND2` is of the type of `DIAMOND`. */
const DIAMOND = 10621;
const LOTUS_BOOK = 10622;
const DIAMOND2 = 10627;
const mgr = (): Aux2FaxiangMgr => Aux2Mgr.ins().getMgr(AuxType_faxiang);
/**
 * Here `lv` is the star and `skillUpStar` the level, which is easy to mix up. Both start at 1, and
 * `info` is spread last, so it wins over these defaults. Pushing the same faxiang again replaces
 * what was known of it.
 */
const own = (typeId: number, info: Partial<Instance> = {}): void =>
  server.push('Aux2InstanceInfoNty', { auxType: AuxType_faxiang, info: { typeId, lv: 1, skillUpStar: 1, ...info } });
/**
 * The position is the slot and 0 leaves it empty: `slots(0, VAJRA)` puts the faxiang in the second
 * one.
 */
const slots = (...battles: number[]): void => server.push('Aux2BriefInfoNty', { auxType: AuxType_faxiang, battles });
/**
 * Teaches books to `VAJRA` alone; `ck` is the book and `cv` its level.
 */
const learn = (...books: [ck: number, cv: number][]): void =>
  server.push('FaxianBookNty', { infos: [{ typeId: VAJRA, books: books.map(([ck, cv]) => ({ ck, cv })) }] });
function open(tabType: number): FaxiangUI {
  enterTestScene();
  return openPanel<FaxiangUI>(Panel_FaxiangUI, { tabType });
}
/** A role that has changed its profession. */
beforeEach(() => server.push('RoleInfoNty', { id: 7, lv: 7, career: 101 }));

test('stars give whole steps of exp; the tab compares finished ones', () => {
  // Star 3 means that two stars are finished. A step is 10 exp, so 19 exp give one step and the
  // other 9 count for nothing yet.
  own(VAJRA, { lv: 3, exp: 19 });
  // 30 exp of the first star at 240 life a step, 40 of the second at 280, and one step of the third at 320
  expect([mgr().getUpstarHp(VAJRA), mgr().getUpstarHp(VAJRA, false, true), mgr().getUpstarHp(VAJRA, true, true)]).toEqual([2160, 1840, 3440]);
  // On the first star none is finished, so the sum over finished stars has to be 0 and not the
  // value of star one.
  own(VAJRA);
  expect(mgr().getUpstarHp(VAJRA, false, true)).toBe(0);
});
test('a finished stage counts nine times; the next one is told without the exp of this one', () => {
  own(VAJRA, { stage: 1, stageExp: 50 });
  // 50 exp are five steps of 60 on top of 900. The next stage adds a full 180 exp instead, 18
  // steps of 60 or 1080, and drops the 300 already gained. A star takes 20 exp, so 50 exp fill
  // two.
  expect([mgr().getUpstageHp(VAJRA), mgr().getUpstageHp(VAJRA, true), mgr().getStageStarNum(VAJRA)]).toEqual([5 * 60 + 900, 900 + 1080, 2]);
});
test.each([
  ['8301', 2, '为3名己方单位恢复法相生命6%的气血，并额外恢复300点。'],
  ['8302', 1, '有10%的几率使3名敌人的防御降低5%，持续2回合。'],
  ['8308', 1, '对3个敌人造成30%的伤害，并附加9000点伤害。'],
])('the skill %s at star %i', (skillId, star, text) => {
  expect(Aux2Mgr.ins().getCfg(AuxType_faxiang).getActSkillDescByStarLv(Number(skillId), star)).toBe(text);
});

// The last column is the part of the request that matters; `undefined` means that the tap must
// send nothing. Nine stars of 20 exp are full at 180, so 170 still takes the common stones while
// 180 asks for the breaking ones.
test.each<[string, number, Partial<Instance>, keyof FaxiangUI, number, object | undefined]>([
  ['the star takes more of the same faxiang', Tab_FaxiangStar, {}, 'upstarBtn', VAJRA_ITEM, { type: 2, costType: 1 }],
  ['a stage that is not full takes stones', Tab_FaxiangStage, { stageExp: 170 }, 'upstageBtn', STAGE_STONE, { type: 3 }],
  ['nine stars want to be broken through', Tab_FaxiangStage, { stageExp: 180 }, 'breakBtn', BREAK_STONE, { type: 3 }],
  ['the other stones are of no use then', Tab_FaxiangStage, { stageExp: 180 }, 'breakBtn', STAGE_STONE, undefined],
])('%s', (_what, tabType, info, button, itemId, sent) => {
  own(VAJRA, info);
  hold(itemId, 9);
  const panel = open(tabType);
  // `button` may be any key of the panel as far as the types know, hence the cast to a button
  // before the tap.
  (panel[button] as FaxiangUI['breakBtn']).emit(Ev_Tap);
  if (sent) expect(server.last('Aux2UpgradeReq').message).toMatchObject({ typeId: VAJRA, ...sent });
  else expect(server.sent).toEqual([]);
});
test('star and stage are for owned faxiang; from there the close button leads back', () => {
  const panel = open(500);
  // Nothing is owned yet, so the tap gives a tip and the tab stays at 500.
  panel.starTabBtn.emit(Ev_Tap);
  expect([panel.tabType, tips]).toEqual([500, ['请先激活该法相']]);
  own(VAJRA);
  panel.starTabBtn.emit(Ev_Tap);
  expect([panel.tabType, panel.tabGrp.visible, panel.auxScrollerGrp.visible]).toEqual([501, false, false]);
  // On the star tab the close button returns to tab 500 and brings the tab strip back; the panel
  // itself stays open.
  panel.bgComp!.closeBtn!.emit(Ev_Tap);
  expect([panel.closed, panel.tabType, panel.tabGrp.visible]).toEqual([false, 500, true]);
});

test('the tabs without a strip carry the badges of the chosen faxiang', () => {
  for (const id of [VAJRA, LOTUS]) own(id);
  // Stars are paid with the item that activates the faxiang. This one belongs to `VAJRA`, so the
  // star badge must go out when `LOTUS` is chosen and light up again for `VAJRA`.
  hold(VAJRA_ITEM, 9);
  DotMgr.ins().initDotTree();
  const panel = open(500);
  const lit = (): boolean => panel.starTabBtn.children.some((child) => child instanceof Image && child.source === 'dotImg' && child.visible);
  const strip = rowsOf(panel.auxScroller, FaxiangItem_IR).map(({ data }) => data.id);
  // The list reports a tap by the index of the row, so the id is first looked up in the order of
  // the strip.
  const choose = (typeId: number): void => panel.auxScroller.viewport!.emit(Ev_ItemTap, strip.indexOf(typeId)) as never;
  choose(LOTUS);
  expect(lit()).toBe(false);
  choose(VAJRA);
  expect(lit()).toBe(true);
});
test('a slot is paid once, though the item goes before the answer comes', () => {
  hold(SLOT_TOKEN, 9);
  const panel = open(504);
  // Looks the row up anew for each tap, since a change in the bag redraws the list. Index 1 is the
  // second slot.
  const row = (): FaxiangSlotItem_IR => rowsOf((panel._subLayers.get(504) as SubFaxiangBattleUI).slotScroller, FaxiangSlotItem_IR)[1];
  // Taps the button and returns how many opening requests have been sent so far, not whether this
  // tap sent one.
  const open2 = (): number => {
    row().openBtn.emit(Ev_Tap);
    return server.sent.filter(({ name }) => name === 'FaxiangZhanweiOpenReq').length;
  };
  open2();
  // The changed item count redraws the tab while the request is still open. The count must stay at
  // 1 after this; only the refusal lets a further tap through, which makes it 2.
  hold(SLOT_TOKEN, 8);
  expect(open2()).toBe(1);
  server.last('FaxiangZhanweiOpenReq').refuse();
  expect(open2()).toBe(2);
});

// Each row gives the chosen book, the books already learnt and the tip that refuses it. The last
// row has no tip: with all six places taken, a book that is already among them can still be
// raised.
test.each<[string, number, [number, number][], string | undefined]>([
  ['no book', 0, [], '请先选择要参悟的经文'],
  ['a book at its top', DIAMOND, [[DIAMOND, 5]], '该经文已达最高等级'],
  ['a second one of a type', DIAMOND2, [[DIAMOND, 1]], '已参悟同类经文'],
  ['a seventh one', 10628, [1, 2, 3, 4, 5, 6].map((n) => [10620 + n, 1]), '最多只能参悟六本经文'],
  ['one of six again', DIAMOND, [1, 2, 3, 4, 5, 6].map((n) => [10620 + n, 1]), undefined],
])('learning %s', (_what, bookId, books, refusal) => {
  own(VAJRA);
  learn(...books);
  const panel = open(Tab_FaxiangBook);
  SN.DLM(LocalMsg_FAXIANG_SelSkillBook, { bookId });
  // Two taps show that a second one sends nothing while the first is unanswered. A refused book
  // may give its tip twice, so just the first tip is compared.
  for (let tap = 0; tap < 2; tap++) panel.studyBtn.emit(Ev_Tap);
  expect([tips.slice(0, 1), server.sent.length]).toEqual(refusal ? [[refusal], 0] : [[], 1]);
});
test('books are offered by quality, each with what can be done with it', () => {
  own(VAJRA);
  learn([DIAMOND, 1]);
  // The books are put in the bag in the reverse of the expected order, so the order of the bag
  // alone cannot satisfy the test.
  for (const itemId of [LOTUS_BOOK, DIAMOND, DIAMOND2]) hold(itemId, 1);
  enterTestScene();
  const panel = openPanel<FaxiangSkillSelUI>(Panel_FaxiangSkillSelUI, { typeId: VAJRA });
  const rows = rowsOf(panel.bookScroller, FaxiangSkillSelItem_IR);
  expect(rows.map(({ data, selBtn, upBtn, studyBtn }) => [data.item.itemId, ...[selBtn, upBtn, studyBtn].map(({ visible }) => visible)])).toEqual([
    [DIAMOND2, true, false, false],
    [DIAMOND, false, true, false],
    [LOTUS_BOOK, false, false, true],
  ]);
});
test('a book at its top and a seventh one are of no use', () => {
  own(VAJRA);
  learn([DIAMOND, 5], ...[2, 3, 4, 5, 6].map((n): [number, number] => [10620 + n, 1]));
  expect([FaxiangUtil.canUpSkill(VAJRA, DIAMOND), FaxiangUtil.canUpSkill(VAJRA, LOTUS_BOOK)]).toEqual([false, true]);
  // Six books fill all places, so the count already refuses 10628 before any types are compared.
  expect(FaxiangUtil.canStudySkill(VAJRA, 10628)).toBe(false);
});
test('a level raises all that the bare faxiang has', () => {
  own(VAJRA);
  const first = mgr().getUpHp(VAJRA);
  own(VAJRA, { skillUpStar: 3 });
  // From level 1 to level 3 the life grows by a tenth, rounded down.
  expect(mgr().getUpHp(VAJRA)).toBe(Math.floor(first * 1.1));
});
test('a faxiang fights with what its books give, and first in the round of its slot', () => {
  own(VAJRA);
  // The empty first slot yields no ally but still counts, so the faxiang acts in round 2 and not
  // in round 1.
  slots(0, VAJRA);
  const ally = (): Ally => allAllies().find(({ type }) => type === SimKind.Faxiang)!;
  const hp = (): number => ally().base_val_data!.hp!;
  // Taken before the book is learnt; the ally is built afresh on each call, so the difference of
  // 1800 is what the book at level 2 gives.
  const plain = hp();
  const fc = FaxiangUtil.getFaxiangTotalFc();
  learn([DIAMOND, 2]);
  expect([hp() - plain, ally().faxiangAtkRound, FaxiangUtil.getFaxiangTotalFc() > fc]).toEqual([1800, 2, true]);
});
test('before a book is forgotten the player is asked, until told not to', () => {
  enterTestScene();
  const forget = (): void =>
    openPanel<FaxiangSkillTipUI>(Panel_FaxiangSkillTipUI, { bookId: DIAMOND, bookLv: 1, typeId: VAJRA }).forgetBtn.emit(Ev_Tap) as never;
  forget();
  expect([UILayerMgr.ins().hasUILayer(Panel_ConfirmUI), server.sent]).toEqual([true, []]);
  // In spite of the name, `true` turns the question off, and the next tap sends the request at
  // once.
  mgr().setIsPopFlag(true);
  forget();
  expect(server.last('Aux2FaxiangForgetReq').message).toMatchObject({ typeId: VAJRA, bookId: DIAMOND });
});

// The panel is opened for slot 4, the last entry of each line-up. `KING` is of the type of
// `VAJRA`: it may be replaced in slot 4, but from slot 1 it blocks the move, even though `LOTUS`
// would make room.
test.each<[string, number[], number, number[] | undefined]>([
  ['moves from one slot to another', [0, VAJRA, 0, 0], VAJRA, [0, 0, 0, VAJRA]],
  ['takes the slot of its like', [0, 0, 0, KING], VAJRA, [0, 0, 0, VAJRA]],
  ['may not stand beside its like', [KING, 0, 0, LOTUS], VAJRA, undefined],
  ['takes the slot of another type', [0, 0, 0, LOTUS], VAJRA, [0, 0, 0, VAJRA]],
])('a faxiang %s', (_what, before, typeId, after) => {
  for (const id of [VAJRA, LOTUS, KING]) own(id);
  slots(...before);
  enterTestScene();
  const panel = openPanel<FaxiangBattleSelUI>(Panel_FaxiangBattleSelUI, { index: 4 });
  const row = rowsOf(panel.faxiangScroller, FlyExpExchangeItem_IR).find(({ data }) => data.id === typeId)!;
  row.battleBtn.emit(Ev_Tap);
  if (!after) return expect([server.sent, tips]).toEqual([[], ['已有同类法相上阵']]);
  // The request carries the whole line-up, so a faxiang that moves must also be cleared from its
  // old slot.
  expect(server.last('Aux2ChangeBattleStateReq').message.battles).toEqual(after);
  server.last('Aux2ChangeBattleStateReq').reply();
  expect(panel.closed).toBe(true);
});

test.each<[string, () => void, boolean[]]>([
  ['one that can rise', () => {}, [true, true, true, true]],
  ['one at the end of its lines', () => own(VAJRA, { skillUpStar: 10, lv: 5, stage: 5 }), [false, false, false, true]],
  ['one whose nine stars want another stone', () => own(VAJRA, { stageExp: 180 }), [true, true, false, true]],
  ['a role with its first profession', () => server.push('RoleInfoNty', { id: 7, lv: 7, career: 1 }), [false, false, false, false]],
])('badges of %s', (_who, prepare, lit) => {
  own(VAJRA);
  for (const itemId of [PILL, STAGE_STONE, VAJRA_ITEM, DIAMOND]) hold(itemId, 99);
  // Runs after the common setup, so that what it pushes replaces the plain `VAJRA` or the role.
  prepare();
  // The order matches the columns of `lit`. No breaking stone is held, which is why nine full
  // stars leave the stage badge dark. At the end of all three lines the book badge stays lit, as
  // `DIAMOND` can still be learnt.
  const rules = [Dot_faxiang_upgrade, Dot_faxiang_upstar, Dot_faxiang_upstage, Dot_faxiang_upskill];
  expect(rules.map((Rule) => new Rule(1, VAJRA).checkActive())).toEqual(lit);
});
// With `VAJRA` and `LOTUS` placed, only `KING` is left, and it shares a type with `VAJRA`; the
// open third slot therefore lights nothing. In the first row `LOTUS` can still fill slot 2.
test.each<[string, number[], number[], boolean]>([
  ['is free for a new type', [1, 2], [VAJRA, 0], true],
  ['is free, but all types stand', [1, 2, 3], [VAJRA, LOTUS, 0], false],
  ['is missing', [1], [VAJRA], false],
])('a slot %s', (_what, zhanweiIds, battles, lit) => {
  for (const id of [VAJRA, LOTUS, KING]) own(id);
  server.push('FaxiangZhanweiInfoNty', { zhanweiIds });
  slots(...battles);
  expect([new Dot_faxiang_battle().checkActive(), FaxiangUtil.getFaxiangTotalFc() > 0]).toEqual([lit, true]);
});
