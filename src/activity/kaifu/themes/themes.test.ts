/*
 * Plays server messages against small hand-made tables and checks what the player sees: the order
 * of rows, their buttons and the badges. Each case sets its tables first, then starts activities,
 * opens a page where it needs one, and pushes messages. The mingge block covers daily tasks,
 * targets and shop; the xiantong block covers the same ground with summed levels. Progress is read
 * from the managers and goals from the table configs, so both sides of a task are tested together.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel, tables } from '../../../../testing/client';
import { shown, tap } from '../../../../testing/overlays';
import { rowsOf } from '../../../../testing/rows';
import { minggeRecord } from '../../../../sample/mingge/panels';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';
import { AuxType_xiantong } from '../../../ids/auxTypes';
import { Badge } from '../../../ids/badges';
import { Panel_MinggeRankUI, Panel_XiantongRankUI } from '../../../ids/panels';
import type { LimitPage } from '../rank/GoalPages';
import type { RankFamilyUI } from '../rank/RankFamilyUI';
import { type ShopPage, ShopPageItem_IR } from '../rank/ShopPage';
import { MinggeSevenStarMgr } from './MinggeSevenStarMgr';
import { MinggeSevenStarCfg } from './minggeTables';
import { XianjunMgr } from './XianjunMgr';
import { XianjunCfg } from './xiantongTables';

const UP = 1061;
const SEVEN_STAR = 1072;
const XIANJUN = 1071;
/**
 * Builds the key and value record in which the messages carry their numbers; what the two stand
 * for depends on the list.
 */
const pair = (ck: number, cv: number): { ck: number; cv: number } => ({ ck, cv });
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
});
/**
 * Opens the hub on the tab of the activity and returns that page. The cast is unchecked, so the
 * caller must name the right page type, and the activity has to run beforehand.
 */
function open<Page>(panel: number, activityId: number): Page {
  const hub = openPanel<RankFamilyUI>(panel, { activityId });
  return hub._subLayers.get(hub.tabType) as Page;
}
const rows = (page: LimitPage): ClaimRow_IR[] => rowsOf(page.rewardScroller, ClaimRow_IR);
/**
 * Ids in the order of the rows on screen, which makes the sorting testable.
 */
const idsOf = (page: LimitPage): number[] => rows(page).map(({ data }) => data.id);

describe('mingge', () => {
  // Each case ends with the expected progress and goal. The goal follows the kind: param_2 for
  // kinds 2, 4 and 10, always 1 for kind 8, and param_1 for the rest, even for the unknown kind
  // 99.
  test.each([
    ['hunts', { task_type: 1, param_1: 10 }, 7, 10],
    ['stones of one quality', { task_type: 2, param_1: 3, param_2: 2 }, 4, 2],
    ['all levels', { task_type: 3, param_1: 20 }, 30, 20],
    ['the first pair that reaches the level', { task_type: 4, param_1: 5, param_2: 1 }, 3, 1],
    ['a stone of that quality and level', { task_type: 8, param_1: 5, param_2: 3 }, 1, 1],
    ['no stone of a higher level', { task_type: 8, param_1: 5, param_2: 9 }, 0, 1],
    ['worn ones of this very quality', { task_type: 10, param_1: 5, param_2: 2 }, 1, 2],
    ['golden ones that awakened so far', { task_type: 11, param_1: 1, param_2: 2 }, 1, 1],
    ['nothing that the client knows', { task_type: 99, param_1: 4 }, 0, 4],
  ])('a task counts %s', (_what, row, have, need) => {
    tables({ kaifu_mingge_qixinglianzhu: { 1: row }, mingge: { 14011: { type: 1, quality: 5 }, 14012: { type: 2, quality: 4 } } });
    // Stone 1 has quality 5 and level 3, so kind 8 finds it for level 3 but finds nothing for
    // level 9; stone 2 has level 8 but only quality 4. Of the last two, only one carries the
    // awakening 2 that kind 11 asks for.
    const bag = [[1, 14011, 5, 3] as const, [2, 14012, 4, 8] as const, [3, 14031, 6, 1, 2] as const, [4, 14032, 6, 1, 1] as const];
    server.push('MinggeBagNty', { isAll: true, mingges: bag.map(minggeRecord) });
    // Stones 1 and 2 are worn. Only stone 1 has quality 5, hence progress 1 for kind 10.
    server.push('MinggeEquipNty', { equips: [pair(1, 1), pair(2, 2)] });
    // In equipNum the level is the second number and the count the first. For level 5 the pair (9,
    // 2) falls short and (3, 6) is the first to reach it, so the progress is 3; (5, 5) comes too
    // late to matter.
    server.push('MinggeRankGiftNty', { huntCount: 7, totalLv: 30, qualityNum: [pair(3, 4)], equipNum: [pair(9, 2), pair(3, 6), pair(5, 5)] });
    expect([MinggeSevenStarMgr.ins().getParam(1), MinggeSevenStarCfg.ins().getParam(1)]).toEqual([have, need]);
  });

  test('a stone that comes into the bag lights the badge of its task', () => {
    tables({
      kaifu_mingge_qixinglianzhu: { 1: { plan: 1, task_type: 8, param_1: 5, param_2: 3, descStr: '', reward: [] } },
      mingge: { 14011: { type: 1, quality: 5 } },
    });
    runActivities(SEVEN_STAR);
    DotMgr.ins().initDotTree();
    const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.MinggeSevenStar);
    // Checked before the push as well, so the lit badge below can only come from the new stone.
    expect(isLit()).toBe(false);
    server.push('MinggeBagNty', { isAll: false, mingges: [minggeRecord([1, 14011, 5, 3])] });
    expect(isLit()).toBe(true);
  });

  // Tasks 1 and 4 are of kind 9, which opens when the other tasks of the day are taken. Task 3
  // starts on day 2, so it neither shows nor holds them back.
  test('the last task waits until all others of the day are taken; a claim counts at once, whichever message comes first', () => {
    const row = { plan: 1, open_day: [1, 2], descStr: '', reward: [] };
    tables({
      kaifu_mingge_qixinglianzhu: {
        1: { ...row, task_type: 9 },
        2: { ...row, task_type: 1, param_1: 5 },
        3: { ...row, task_type: 1, param_1: 50, open_day: [2, 3] },
        4: { ...row, task_type: 9 },
      },
    });
    runActivities(SEVEN_STAR);
    DotMgr.ins().initDotTree();
    server.push('MinggeRankGiftNty', { huntCount: 7 });
    const page = open<LimitPage>(Panel_MinggeRankUI, SEVEN_STAR);
    // Task 2 is claimable with 7 hunts of 5 and goes first; 1 and 4 still wait and keep the order
    // of their ids.
    expect(idsOf(page)).toEqual([2, 1, 4]);
    expect(rows(page)[0]!.descLabel!.text).toBe('(5/5)');
    tap(rows(page)[0]!.drawBtn);
    const claim = server.last('MinggeRankGetReq');
    // Only the reply arrives here, not yet the pushed state. Task 2 must already count as taken,
    // which opens 1 and 4 and moves them ahead of it.
    claim.reply(claim.message);
    expect([idsOf(page), shown(...rows(page).map(({ drawBtn }) => drawBtn))]).toEqual([
      [1, 4, 2],
      [true, true, false],
    ]);
    // The pushed state now lists all three as taken: the order falls back to the ids and the badge
    // goes out.
    server.push('MinggeRankGiftNty', { huntCount: 7, qixinglianzhu: [1, 2, 4] });
    expect([idsOf(page), DotMgr.ins().isDotActive(Badge.MinggeSevenStar)]).toEqual([[1, 2, 4], false]);
  });

  test('only the server knows which targets are reached; these stand first and light the badge', () => {
    const row = { plan: 1, descStr: '', reward: [] };
    // Target 4 belongs to plan 2 and must not appear in any of the lists below.
    tables({ kaifu_mingge_upgrade: { 1: row, 2: row, 3: row, 4: { ...row, plan: 2 } } });
    runActivities(UP);
    DotMgr.ins().initDotTree();
    const page = open<LimitPage>(Panel_MinggeRankUI, UP);
    const tell = (minggeGift: number[], minggeGotGift: number[]): unknown[] => {
      server.push('MinggeRankGiftNty', { minggeGift, minggeGotGift });
      return [idsOf(page), DotMgr.ins().isDotActive(Badge.KaifuMinggeUp)];
    };
    expect(tell([], [])).toEqual([[1, 2, 3], false]);
    // Target 3 is reached and unclaimed, 2 is open and 1 is taken, which gives 3, 2, 1. The badge
    // is lit by 3 alone.
    expect(tell([1, 3], [1])).toEqual([[3, 2, 1], true]);
  });

  test('goods of today can be bought before the server unlocks them, but only then call for a visit', () => {
    const goods = { plan: 1, itemId: 1001, attr_type: 63, price: 5, limit_count: 1 };
    tables({
      kaifu_mingge_shop: { 1: { ...goods, open_day: [1, 3] }, 2: { ...goods, open_day: [2, 3] }, 3: { ...goods, plan: 2, open_day: [1, 3] } },
    });
    runActivities(1063);
    DotMgr.ins().initDotTree();
    const page = open<ShopPage>(Panel_MinggeRankUI, 1063);
    // The server offers all three products, yet only 1 gets a row: 2 starts on day 2 and 3 belongs
    // to another plan.
    server.last('ShopListReq').reply({ products: [1, 2, 3].map((id) => ({ id, lave: 1 })) });
    const state = (): unknown[] => [
      rowsOf(page.itemScroller, ShopPageItem_IR).map(({ data, buyBtn }) => [data, buyBtn.visible]),
      DotMgr.ins().isDotActive(Badge.KaifuMinggeShop),
    ];
    expect(state()).toEqual([[[1, true]], false]);
    // The unlock changes the badge only; the row could be bought before and stays as it was.
    server.push('MinggeRankGiftNty', { safetProductIds: [1] });
    expect(state()).toEqual([[[1, true]], true]);
  });
});

describe('xiantong', () => {
  // Tells the client of one owned xiantong with its level and star; a second call with another
  // typeId adds to the collection.
  const raise = (typeId: number, lv: number, skillUpStar = 1): void =>
    server.push('Aux2InstanceInfoNty', { auxType: AuxType_xiantong, info: { typeId, lv, skillUpStar } });

  // Kind 6 takes the first pair whose key is at least 4, so 7. The second case of kind 12 sums the
  // pairs from 4 on, 7 + 2 = 9, and leaves out the 5 under key 3.
  test.each([
    ['owned ones of a quality and star', { task_type: 2, param_1: 5, param_2: 1, param_3: 3 }, 1, 1],
    ['the first pair from a level on', { task_type: 6, param_1: 4, param_2: 2 }, 7, 2],
    ['the first level', { task_type: 12, param_1: 1, param_2: 9 }, 3, 9],
    ['all from a level on', { task_type: 12, param_1: 2, param_2: 4 }, 9, 2],
    ['what the server counts', { task_type: 1, param_1: 8 }, 6, 8],
    ['nothing that the server leaves out', { task_type: 8, param_1: 8, param_2: 1 }, 0, 1],
  ])('a task counts %s', (_what, row, have, need) => {
    tables({ kaifu_xiantong_xingjundianhuan: { 1: row }, xiantong: { 1: { quality: 5 }, 2: { quality: 5 }, 3: { quality: 4 } } });
    // Quality 5 with star 3 fits only the first: the second has star 2, and the third has star 5
    // but quality 4.
    raise(1, 1, 3);
    raise(2, 1, 2);
    raise(3, 1, 5);
    const details = [pair(3, 5), pair(4, 7), pair(6, 2)];
    server.push('XingjundianhuanTaskNty', { taskData: [pair(1, 6)], complexTaskData: [6, 12].map((ck) => ({ ck, cv: details })) });
    expect([XianjunMgr.ins().getParam(1), XianjunCfg.ins().getParam(1)]).toEqual([have, need]);
  });

  test('claimable tasks stand first and taken ones last; a taken one that is no longer reached leads there again', () => {
    const row = { task_type: 1, descStr: '', reward: [], skip_id: 21301 };
    // Task 3 has an empty open_day and the others have none; all three are shown.
    tables({ kaifu_xiantong_xingjundianhuan: { 1: { ...row, param_1: 3 }, 2: { ...row, param_1: 9 }, 3: { ...row, param_1: 4, open_day: [] } } });
    runActivities(XIANJUN);
    const tell = (progress: number, giftIds: number[]): void => server.push('XingjundianhuanTaskNty', { taskData: [pair(1, progress)], giftIds });
    tell(5, [1]);
    const page = open<LimitPage>(Panel_XiantongRankUI, XIANJUN);
    // With progress 5, task 3 (goal 4) is claimable, 2 (goal 9) is open and 1 is taken.
    expect(idsOf(page)).toEqual([3, 2, 1]);
    // Progress drops to 2, below all goals. Task 1 is still listed as claimed but counts as open
    // again, so it returns to the front with its button to go there.
    tell(2, [1]);
    const [first] = rows(page);
    expect([idsOf(page), shown(first!.goBtn!, first!.hasDrawImg!)]).toEqual([
      [1, 2, 3],
      [true, false],
    ]);
    // The stub keeps the tap from really opening another panel.
    const skip = vi.spyOn(SysFuncSkipUtil, 'sysFuncSkipToUILayer').mockReturnValue();
    tap(first!.goBtn!);
    // 94 is the type that SysFuncSkipCfg gives for the skip id 21301 of the row.
    expect(skip).toHaveBeenCalledWith(94);
  });

  test('the levels of all xiantong together reach targets and unlock goods', () => {
    const goods = { itemId: 1001, attr_type: 63, price: 5, limit_count: 1, cond_cnt: 5 };
    // Target and goods both ask for 5 levels, so one sum decides both. Goods 1 names no plan and
    // is still listed; goods 2 is of plan 2 and is not.
    tables({
      kaifu_xiantong_upgrade: { 1: { plan: 1, level: 5, descStr: '', reward: [] } },
      kaifu_xiantong_shop: { 1: goods, 2: { ...goods, plan: 2 } },
    });
    runActivities(1056, 1058);
    DotMgr.ins().initDotTree();
    const shop = open<ShopPage>(Panel_XiantongRankUI, 1058);
    server.last('ShopListReq').reply({ products: [{ id: 1, lave: 1 }] });
    const state = (): unknown[] => [
      rowsOf(shop.itemScroller, ShopPageItem_IR).map(({ deblockingLabel, buyBtn }) => [deblockingLabel?.text, buyBtn.visible]),
      [680, 682].map((type) => DotMgr.ins().isDotActive(type)),
    ];
    // One xiantong of level 4 misses the 5; the second one below, of level 1, completes it, though
    // neither reaches 5 alone.
    raise(1, 4);
    expect(state()).toEqual([[['仙童总阶数达到5阶解锁', false]], [false, false]]);
    raise(2, 1);
    expect(state()).toEqual([[['', true]], [true, true]]);
  });
});
