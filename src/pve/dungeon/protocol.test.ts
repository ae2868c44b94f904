/*
 * Plays the server's side of the dungeon messages and checks what the managers hold afterwards. A
 * test sends a request or pushes a notice, lets the fake server reply or refuse, and then reads
 * DungeonMgr, DemonMgr or LongWangMgr. Several replies are empty or partial on purpose of the
 * check: what was claimed must then come from the request itself.
 */
import { expect, test, vi } from 'vitest';
import { hear } from '../../../testing/overlays';
import { server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { DotEvent_DragonGet } from '../../ids/dotEvents';
import { FightType_Guanqia } from '../../ids/fightTypes';
import { LocalMsg_MainUI_RefreshExp } from '../../ids/localMessages';
import {
  NetMsg_DRAGONDUNGEON_DragonGetAll,
  NetMsg_DUNGEON_DemonDungeonAward,
  NetMsg_DUNGEON_DragonGet,
  NetMsg_DUNGEON_MonsterAward,
  NetMsg_DUNGEON_onDungeonAward,
} from '../../ids/netMessages';
import { DemonMgr } from '../tower/DemonMgr';
import { DungeonMgr } from './DungeonMgr';
import { LongWangMgr } from './LongWangMgr';

/**
 * The cast lets the tests leave out or shorten parameters that the types of the messages would
 * demand.
 */
const request = <Id extends number>(id: Id, params: object = {}): void => NetMsgHdlr.ins().requestMsg(id, params as never);

// Both ways out have to send the local message, one after a refusal and one after an empty reply,
// hence the count going from 1 to 2.
test('an award that never comes, or for which no fight runs, releases the bar of experience', () => {
  const released = hear(LocalMsg_MainUI_RefreshExp);
  request(NetMsg_DUNGEON_MonsterAward, { sceneId: 1 });
  server.last('GetMonsterAwardReq').refuse(0);
  expect(released).toHaveLength(1);
  request(NetMsg_DUNGEON_MonsterAward, { sceneId: 1 });
  server.last('GetMonsterAwardReq').reply();
  expect(released).toHaveLength(2);
});

test('a map’s boxes open at 6, 12 and 18 stars, and the badge hears of a claim when it is asked for and when it is kept', () => {
  const dots = vi.spyOn(DotMgr.ins(), 'triggerDotEvent');
  const mgr = LongWangMgr.ins();
  // Four stages with 3 stars each make 12, which reaches the second box; the first is already
  // claimed, so exactly one is open.
  const stars = [7, 8, 9, 10].map((ck) => ({ ck, cv: 3 }));
  server.push('DragonDungeonInfoNty', { curSubId: 11, baotu: [{ baotuId: 2, stars, boxes: [6] }] });
  expect([mgr.getBaotuStarCount(2), mgr.getBaotuStarCount(1), mgr.hasBaotuRewardDraw(2)]).toEqual([12, 0, true]);
  request(NetMsg_DUNGEON_DragonGet, { id: 2, type: 12 });
  expect([dots.mock.calls.at(-1), mgr.isInBaoxiangList(2, 12)]).toEqual([[DotEvent_DragonGet], false]);
  // Counted between request and reply, so that the one call added below is surely the reply's. The
  // claim itself is not recorded before the reply.
  const asked = dots.mock.calls.length;
  server.last('DragonGetReq').reply({ id: 2 });
  expect([dots.mock.calls.length, mgr.hasBaotuRewardDraw(2)]).toEqual([asked + 1, false]);
  request(NetMsg_DRAGONDUNGEON_DragonGetAll);
  server.last('DragonGetAllReq').reply({ DragonGetInfo: [{ baotuId: 2, boxes: [6] }] });
  // The reply lists only box 6, and 12 is open again: the list from the server replaces the one
  // kept here and is not merged into it.
  expect(mgr.hasBaotuRewardDraw(2)).toBe(true);
});

// The win messages carry map 1 alone, so the stars and the box of map 2 have to survive them.
// Stage 1 is won with 0 stars and enters the pass list only; stage 2 is won with 1 star and keeps
// its earlier 3.
test('a win tells of its own map; without a star the stage is passed, and a worse attempt takes no star away', () => {
  const mgr = LongWangMgr.ins();
  server.push('DragonDungeonInfoNty', { curSubId: 7, baotu: [{ baotuId: 2, stars: [{ ck: 7, cv: 2 }], boxes: [6] }] });
  server.push('DragonDungeonSucNty', { subid: 1, star: 0, curSubId: 2, baotu: [{ baotuId: 1, stars: [{ ck: 2, cv: 3 }] }] });
  expect([mgr.isInPassList(1), mgr.isInStarList(1), mgr.isInPassList(3)]).toEqual([true, false, false]);
  server.push('DragonDungeonSucNty', { subid: 2, star: 1, curSubId: 3, baotu: [{ baotuId: 1, stars: [{ ck: 2, cv: 3 }] }] });
  expect([mgr.getBaotuItemStar(1, 2), mgr.getBaotuItemStar(2, 7), mgr.isInBaoxiangList(2, 6)]).toEqual([3, 2, true]);
});

// Each request uses its fight type as the box id too, so a claim that lands in the wrong manager
// shows up as a true in the wrong column. The third type must reach neither.
test('boxes of the trials and of the demon tower are kept apart, as are claims of other fights', () => {
  for (const fightType of [6, 30, 62]) {
    request(NetMsg_DUNGEON_onDungeonAward, { fightType, param1: fightType });
    server.last('DungeonAwardReq').reply();
  }
  const got = (mgr: { isInBoxGotList(id: number): boolean }): boolean[] => [6, 30, 62].map((id) => mgr.isInBoxGotList(id));
  expect([got(DungeonMgr.ins()), got(DemonMgr.ins())]).toEqual([
    [true, false, false],
    [false, true, false],
  ]);
});

// The next box is the lowest number missing from the claimed ones, counted from 1. Gaps count, as
// in 1, 2, 4, and the order of the list does not.
test.each([
  [[], 1],
  [[2, 3], 1],
  [[1, 2, 4], 3],
  [[3, 2, 1], 4],
])('after the boxes %j the next one is %i', (treasureChest, next) => {
  server.push('DemonDungeonInfoNty', { treasureChest });
  expect(DemonMgr.ins().getDemonNextAward()).toBe(next);
});
// The first check needs a tower of which no layer has been reported yet. The reply then carries
// the full list of claimed boxes, which is taken over as it is.
test('before the server has told there is no layer to sweep, and all boxes are claimed in one go', () => {
  expect(DemonMgr.ins().isDemonCanCleanOut()).toBe(false);
  request(NetMsg_DUNGEON_DemonDungeonAward);
  server.last('DemonDungeonAwardReq').reply({ treasureChest: [1, 2] });
  expect(DemonMgr.ins().getDemonAwardGotList()).toEqual([1, 2]);
});

// Conditions 3 and 6 lie within maxSimpleLayer 6, while 9 and 12 lie above it. With boxes 1 and 3
// claimed, box 2 is left in the first group and box 4 in the second.
test('each mode of the trials has its own next box', () => {
  IntfcProxy.getCnfMgr().registerTables({ eightyone_award: { 1: { condition: 3 }, 2: { condition: 6 }, 3: { condition: 9 }, 4: { condition: 12 } } });
  server.push('EightyOneInfoNty', { curLayer: 10, passLayer: 9, maxSimpleLayer: 6, treasureChest: [1, 3] });
  expect([DungeonMgr.ins().getSimpleEightyOneNextAward(), DungeonMgr.ins().getDifficultEightyOneNextAward()]).toEqual([2, 4]);
});

// The empty reply names no stage, so the 3 to strike from the list comes from param1.
test('the reward of a stage of the main line is claimed once', () => {
  server.push('DungeonInfoNty', { rewardGuanqias: [3, 4] });
  request(NetMsg_DUNGEON_onDungeonAward, { fightType: FightType_Guanqia, param1: 3 });
  server.last('DungeonAwardReq').reply();
  expect(DungeonMgr.ins().getRewardGuanqiaIds()).toEqual([4]);
});
