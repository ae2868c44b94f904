/*
 * Plays the ascending screens against a test server and checks what the player is told and which
 * requests go out. State arrives as pushed notifications through `role`, `fly` and `hold`; a test
 * that opens a panel enters the test scene first and then emits taps on its buttons. A push and
 * the reply to a request are separate calls, so a test can tap between them and catch double
 * sending. `server.sent` and `tips` collect over a whole test, which is why later checks count
 * earlier requests too.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tips } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { hold, server } from '../../../../testing/server';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { MsgTipMgr } from '../../../common/tip/MsgTipMgr';
import type { ConfirmData } from '../../../common/tip/ConfirmUI';
import * as Activity from '../../../ids/activities';
import { AttrType_Exp, AttrType_Gold } from '../../../ids/attrTypes';
import * as Panel from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { Ev_Change, Ev_Tap } from '../../../platform/events';
import { RoleMgr } from '../../../role/RoleMgr';
import { FaxiangBattleSelItem_IR, type FlyExpExchangeUI } from './FlyExpExchangeUI';
import { FlyMgr } from './FlyMgr';
import { FlyTargetItem_IR, type FlyTargetUI } from './FlyTargetUI';
import type { FlyTreasureGetRewardUI } from './FlyTreasureGetRewardUI';
import type { FlyUI } from './FlyUI';
import { canRaiseHunli } from './hunli';
import type { SubFlyHunliUI } from './SubFlyHunliUI';
import type { SubFlyTalentUI } from './SubFlyTalentUI';
import type { SubFlyUI } from './SubFlyUI';
import { Tab_Hunli, Tab_Talent } from './tabs';
import { canRaiseTalent } from './talents';

/**
 * Item ids: soul power steps use the first, breaks the second, and the second exchange row uses up
 * the third.
 */
const CRYSTAL = 12101;
const BREAKER = 12102;
const PILL = 12103;
/**
 * The highest fly level and also the highest soul power stage; the tests of both limits fail if
 * the tables grow past it.
 */
const TOP = 40;
/**
 * Sends the whole role each time: gold or experience left out is pushed as 0, not kept from the
 * call before.
 */
const role = (lv = 60, gold = 0, exp = 0): void =>
  server.push('RoleInfoNty', {
    id: 7,
    lv,
    attrs: [
      { ck: AttrType_Gold, cv: gold },
      { ck: AttrType_Exp, cv: exp },
    ],
  });
interface State {
  lv?: number;
  exp?: number;
  hunliStage?: number;
  hunliLv?: number;
  convertTimes?: { ck: number; cv: number }[];
  resetCount?: number;
  talents?: Record<number, number>;
}
/**
 * Talents always go to page 1, which is also the page in use. Object keys come back as strings, so
 * the ids are turned into numbers again. Other fields that are left out are missing from the
 * message.
 */
const fly = ({ talents = {}, resetCount = 0, ...state }: State): void => {
  const talentLv = Object.entries(talents).map(([ck, cv]) => ({ ck: Number(ck), cv }));
  server.push('FlyFeishengInfoNty', { ...state, talentInfo: { page: 1, resetCount, talent: [{ page: 1, talentLv }] } });
};
/**
 * Without a tab the hub stays on the page it opens with. A map keeps insertion order, so the last
 * layer is the one opened latest; the type is the caller's promise and is not checked.
 */
function openTab<Tab>(tab?: number): Tab {
  const hub = openPanel<FlyUI>(Panel.Panel_FlyUI);
  if (tab) hub.selTab(tab);
  return [...hub._subLayers.values()].at(-1) as Tab;
}
const question = (): ConfirmData | undefined => UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI)?.data as ConfirmData | undefined;
/** Yes. */
function answer(): void {
  // The callback is taken out before the layer is released, because it is found through that
  // layer. With no question open this throws, so `answer` also proves that one was asked.
  const { confirmFunc } = question()!;
  UILayerMgr.ins().releaseUILayerById(Panel.Panel_ConfirmUI);
  confirmFunc!();
}

// Every test starts from level 60 with neither gold nor experience.
beforeEach(() => role());

describe('the player ascends', () => {
  // The cases follow the order in `flyUpObstacle`: top level, role level, experience. Each one
  // fails the later checks as well or misses by one, so a changed order shows up as another text.
  test.each([
    ['at the top nothing else counts', 1, { lv: TOP, exp: 0 }, '飞升等级已达上限'],
    ['the role is too low', 22, { lv: 3, exp: 0 }, '角色等级达到23级才能飞升'],
    ['the experience is one short', 23, { lv: 3, exp: 279 }, '飞升经验不足'],
  ])('but not when %s', (_why, roleLv, state, tip) => {
    role(roleLv);
    fly(state);
    enterTestScene();
    openTab<SubFlyUI>().upBtn.emit(Ev_Tap);
    expect([tips, server.sent]).toEqual([[tip], []]);
  });
  test('once a tap, and hears of the points of the new level', () => {
    role(23);
    fly({ lv: 3, exp: 300 });
    enterTestScene();
    const tab = openTab<SubFlyUI>();
    expect(tab.expBar.labelDisplay?.text).toBe('300 / 280'); // what is left over is not hidden
    tab.upBtn.emit(Ev_Tap);
    // No reply has come yet, so this tap must not send a second request.
    tab.upBtn.emit(Ev_Tap);
    expect(server.sent.map(({ name }) => name)).toEqual(['FeishengLvUpReq']);
    // The new level is pushed before the reply, so the tip can count the points between the old
    // level and the new: levels 4 and 5 bring 4 together.
    fly({ lv: 5 });
    server.last('FeishengLvUpReq').reply({ lv: 5 });
    expect([tips, tab.lvLabel.text]).toEqual([['飞升成功，获得4点天赋点'], '5']);
  });
});

describe('experience is exchanged', () => {
  // Rows lie in the order of their ids, from 1 on, so id 2 is at index 1.
  const row = (id: number): FaxiangBattleSelItem_IR =>
    rowsOf(openPanel<FlyExpExchangeUI>(Panel.Panel_FlyExpExchangeUI).exchangeScroller, FaxiangBattleSelItem_IR)[id - 1];

  // Row 2 takes a held item first, otherwise 20 gold, at most 20 times; row 1 takes 500 role
  // experience. With 19 gold and no times left the text about the times stays away, which shows
  // that gold is checked first.
  test.each([
    ['an item is used whatever times are left', 2, { held: 1 }, true, []],
    ['gold buys it', 2, { gold: 20, used: 19 }, true, []],
    ['gold is looked at before the times', 2, { gold: 19, used: 20 }, false, []],
    ['no times are left', 2, { gold: 20, used: 20 }, false, ['兑换次数已用完']],
    ['the role has the experience', 1, { exp: 500 }, true, []],
    ['the role lacks experience', 1, { exp: 499 }, false, ['角色经验不足']],
  ])('%s', (_what, id, { held = 0, gold = 0, used = 0, exp = 0 }: Record<string, number>, sent, told) => {
    role(60, gold, exp);
    // With an item in hand the count is set to 99, far over the limit of 20, to show that the
    // limit does not apply to items.
    fly({ lv: 3, convertTimes: [{ ck: id, cv: held ? 99 : used }] });
    hold(PILL, held);
    enterTestScene();
    row(id).exchangeBtn.emit(Ev_Tap);
    expect([server.sent.length === 1, tips]).toEqual([sent, told]);
  });
  test('after the last item the row asks for gold, which a second tap before the answer does not spend', () => {
    role(60, 99);
    fly({ lv: 3 });
    hold(PILL, 1);
    enterTestScene();
    const one = row(2);
    const before = [one.exchangeBtn.label, one.costLabel.text, one.timesLabel.visible];
    for (let i = 0; i < 2; i++) tap(one.exchangeBtn);
    expect(server.sent).toHaveLength(1);
    server.last('FlyFeishengConvertReq').reply();
    fly({ lv: 3 });
    tap(one.exchangeBtn); // the bag is told later
    expect(server.sent).toHaveLength(1);
    // Only now does the row switch from the item to gold. The tap that follows must do nothing
    // until the clock has moved on by 500.
    hold(PILL, 0);
    expect([before, [one.exchangeBtn.label, one.costLabel.text, one.timesLabel.visible]]).toEqual([
      ['使用', 'x1', false],
      ['兑换', '20', true],
    ]);
    expect(tips).toEqual(['使用成功，飞升经验+100']);
    tap(one.exchangeBtn); // was meant for the item
    expect(server.sent).toHaveLength(1);
    Clock.ins().advance(500);
    tap(one.exchangeBtn);
    expect(server.sent).toHaveLength(2);
  });
});

describe('soul power', () => {
  // Five steps give 300, so a step is worth 60. The third value looks one stage ahead without
  // loose steps: ten steps make 600 and the first break adds 600, together 1200. At stage 2 no
  // loose steps are made, so the first two values agree.
  test.each([
    ['steps count only if asked for', { hunliLv: 5 }, [300, 0, 1200]],
    ['of all breaks only the last one counts', { hunliStage: 2 }, [2460, 2460, 3780]],
  ])('%s', (_what, state, values) => {
    fly(state);
    const mgr = FlyMgr.ins();
    expect([mgr.getHunliAttrs1(), mgr.getHunliAttrs1(false, true), mgr.getHunliAttrs1(true, true)].map(({ attrVal }) => attrVal)).toEqual(values);
  });
  // At the top `hunliBill` returns nothing, so 99 crystals do not make a raise possible.
  test('that has reached the top costs nothing more and keeps its attributes', () => {
    fly({ hunliStage: TOP });
    hold(CRYSTAL, 99);
    enterTestScene();
    const tab = openTab<SubFlyHunliUI>(Tab_Hunli);
    tab.upstageBtn.emit(Ev_Tap);
    expect([tips, server.sent, canRaiseHunli()]).toEqual([['已达最高等级'], [], false]);
    expect([tab.maxLvLabel.visible, tab.coinGrp?.visible, tab.curParamLabel.text]).toEqual([
      true,
      false,
      expect.stringMatching(/^生命\+\d+\n攻击\+\d+/),
    ]);
  });
  // The tenth step makes a break due. A second tap that counted would spend the break item without
  // the player having meant it.
  test('is not broken through by the second tap on its last step', () => {
    fly({ hunliLv: 9 });
    hold(CRYSTAL, 99);
    hold(BREAKER, 99);
    enterTestScene();
    const tab = openTab<SubFlyHunliUI>(Tab_Hunli);
    for (let i = 0; i < 2; i++) tab.upstageBtn.emit(Ev_Tap);
    expect(server.sent).toHaveLength(1);
  });
  test('rises by itself, through breaks, until the server refuses', () => {
    fly({ hunliLv: 9 });
    hold(CRYSTAL, 99);
    hold(BREAKER, 99);
    const scene = enterTestScene();
    const tab = openTab<SubFlyHunliUI>(Tab_Hunli);
    tab.autoUpstageBtn.emit(Ev_Tap);
    // Both the clock and the scene have to move on before the next automatic request can go out.
    const after = (reply: () => void): void => {
      reply();
      Clock.ins().advance(1000);
      scene.update(1);
    };
    after(() => {
      fly({ hunliLv: 10 });
      server.last('HunliLvUpReq').reply();
    });
    // Step 10 is reached, so the second request is the break. While the run lasts, the button to
    // cancel it shows and the dots are not refreshed.
    expect([server.sent.length, tab.cancelUpstageBtn.visible, tab.isPauseRefreshDots()]).toEqual([2, true, true]);
    after(() => server.last('HunliLvUpReq').refuse());
    // The refusal ends the run: the count stays at 2, the break button is back and the dots
    // refresh again.
    expect([server.sent.length, tab.breakBtn.visible, tab.isPauseRefreshDots()]).toEqual([2, true, false]);
  });
  // With no crystals held the step is paid in gold: 4 is one too little, 5 is exactly enough.
  test('is not bought with more gold than there is', () => {
    role(60, 4);
    fly({});
    hold(CRYSTAL, 0);
    enterTestScene();
    const tab = openTab<SubFlyHunliUI>(Tab_Hunli);
    tab.autoBuyCheck.selected = true;
    tab.autoBuyCheck.emit(Ev_Change);
    tab.upstageBtn.emit(Ev_Tap);
    expect(server.sent).toEqual([]);
    role(60, 5);
    tab.upstageBtn.emit(Ev_Tap);
    expect(server.last('HunliLvUpReq').message).toMatchObject({ isAuto: true });
  });
});

describe('talents', () => {
  const tab = (): SubFlyTalentUI => openTab<SubFlyTalentUI>(Tab_Talent);

  test.each([
    ['nothing is learned', {}, 0],
    ['the second is ahead by no more than its place', { 201: 1 }, 0],
    ['the third has the most points', { 101: 1, 301: 5 }, 2],
  ])('show first the tree that fits when %s', (_when, talents, shown) => {
    fly({ lv: 20, talents });
    enterTestScene();
    const { type1Btn, type2Btn, type3Btn } = tab();
    // The button of the tree on show is the disabled one, so its index tells which tree that is.
    expect([type1Btn, type2Btn, type3Btn].findIndex((button) => !button.enabled)).toBe(shown);
  });
  test('open one after the other, as far as the points go', () => {
    fly({ lv: 2, talents: { 101: 2 } });
    enterTestScene();
    const { skillCompList, lineCompList, remainLabel } = tab();
    expect(remainLabel.text).toBe('2');
    // 101 can still be raised and 102 is open because 101 is learned; 103 stays shut because 102
    // is at level 0.
    expect(skillCompList.slice(0, 3).map(({ activeImg }) => activeImg.visible)).toEqual([true, true, false]);
    expect(lineCompList.slice(0, 2).map(({ lineImg }) => lineImg.visible)).toEqual([true, false]);
  });
  // Level 0 has brought no points, as `grantedPoints` starts counting at level 1.
  test.each([
    [0, false],
    [2, true],
  ])('call for points that are left: at level %i %s', (lv, can) => {
    fly({ lv });
    expect(canRaiseTalent(1, 101)).toBe(can);
  });
  test('are reset for free once, then for gold', () => {
    role(60, 99);
    fly({ lv: 9 });
    enterTestScene();
    const page = tab();
    page.freeResetBtn.emit(Ev_Tap);
    expect([tips, question()]).toEqual([['尚未学习该类天赋'], undefined]);
    fly({ lv: 9, talents: { 101: 2 } });
    page.freeResetBtn.emit(Ev_Tap);
    answer();
    expect(server.last('FlyTalentResetReq').message).toMatchObject({ page: 1, type: 1 });
    // Asks again while the first reset is unanswered, so that an outdated question is open when
    // the reply arrives.
    page.freeResetBtn.emit(Ev_Tap);
    // Talent 101 is still learned, so the paid reset below is not turned away for having nothing
    // to reset.
    fly({ lv: 9, talents: { 201: 1, 101: 1 }, resetCount: 1 });
    server.last('FlyTalentResetReq').reply();
    UILayerMgr.ins().getUILayer(Panel.Panel_ConfirmUI)!.update_1s(1);
    expect(question()).toBeUndefined(); // it would have promised a free one
    expect([page.freeResetBtn.visible, page.resetBtn.visible]).toEqual([false, true]);
    page.resetBtn.emit(Ev_Tap);
    answer();
    expect(server.sent.length).toBe(1); // it costs 100
  });
  // All three cases reach the question, since `answer` needs one; VIP level and gold decide
  // whether the yes sends a request.
  test.each([
    ['the VIP level is too low', 0, 300, 0],
    ['there is too little gold', 1, 299, 0],
    ['both are there', 1, 300, 1],
  ])('get another page for gold: %s', (_when, vip, gold, requests) => {
    role(60, gold);
    RoleMgr.ins().setVip(vip);
    fly({ lv: 9 });
    enterTestScene();
    tab().pageCompList[1].emit(Ev_Tap);
    answer();
    expect(server.sent).toHaveLength(requests);
  });
  test('of a page that is not in use give nothing', () => {
    const talentLv = [{ ck: 101, cv: 2 }];
    const talent = [
      { page: 1, talentLv },
      { page: 2, talentLv: [] },
    ];
    const attrs = (page: number): number => {
      server.push('FlyFeishengInfoNty', { lv: 9, talentInfo: { page, resetCount: 0, talent } });
      return FlyMgr.ins().getFlyTalentAttrs().length;
    };
    // Page 1 keeps its learned talent in both pushes, yet adds nothing once page 2 is in use.
    expect([attrs(1), attrs(2)]).toEqual([1, 0]);
  });
});

test('a target that is reached exactly is claimed once and moves to the end', () => {
  runActivities(Activity.Activity_KaifuFlyTarget);
  fly({ lv: 10 });
  enterTestScene();
  const panel = openPanel<FlyTargetUI>(Panel.Panel_FlyTargetUI);
  const ids = (): number[] => rowsOf(panel.targetScroller, FlyTargetItem_IR).map(({ data }) => data.id);
  const [first] = rowsOf(panel.targetScroller, FlyTargetItem_IR);
  first.drawBtn.emit(Ev_Tap);
  first.drawBtn.emit(Ev_Tap);
  // The claimed row stays first until the server lists its gift as taken.
  expect([server.sent.length, ids()[0]]).toEqual([1, 1]);
  server.push('KaifuActivityGiftNty', { flyMubiao: [1] });
  server.sent[0].reply();
  expect(ids().at(-1)).toBe(1);
});

test('the prizes of the wheel close by themselves, and their names float up once', () => {
  const scene = enterTestScene();
  const floats = vi.spyOn(MsgTipMgr.ins(), 'addItemTip');
  const panel = openPanel<FlyTreasureGetRewardUI>(Panel.Panel_FlyTreasureGetRewardUI, {
    activityId: Activity.Activity_TreasureFlyEquip,
    gainTipsNty: [{ itemId: PILL, count: 1 }],
  });
  // The panel closes after about 5 seconds: still open at 4.9, closed at 5.1. Taps after that must
  // neither float the names again nor buy another turn.
  scene.update(4.9);
  expect(panel.closed).toBe(false);
  scene.update(0.2);
  panel.drawBtn10.emit(Ev_Tap);
  panel.buyOneBtn.emit(Ev_Tap);
  expect([panel.closed, floats.mock.calls, server.sent]).toEqual([true, [[PILL, 1]], []]);
});
