/*
 * Checks which buttons and marks the reward panel shows for each state, and what it sends when
 * they are tapped. Every test registers its own source through open(), since the panel asks for
 * its state while it is being constructed. Requests are caught by a stub on NetMsgHdlr, so the
 * tests compare the message and its parameters without a server.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { NetTimer } from '../../app/NetTimer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import * as Net from '../../ids/netMessages';
import { Panel_CommonRewardUI } from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { TreasureLeaderMgr } from '../../pve/boss/TreasureLeaderMgr';
import { RoleMgr } from '../../role/RoleMgr';
import { LilianGuanzhiMgr } from '../../task/lilian/LilianGuanzhiMgr';
import type { CommonRewardUI } from './CommonRewardUI';
import { rewardSources, type RewardState } from './rewardKinds';

// The void matters: Vitest takes a function returned from beforeEach as a clean-up to run later.
beforeEach(() => void enterTestScene());
/**
 * The source must be replaced before the panel opens, as it is read only once. The given state is
 * laid over a reward of two pieces of item 1001.
 */
function open(rewardType: number, state: Partial<RewardState> = {}, more: object = {}): CommonRewardUI {
  rewardSources()[rewardType] = () => ({ rewardDate: [[1001, 2]], ...state });
  return openPanel(Panel_CommonRewardUI, { rewardId: 7, rewardType, ...more });
}
/**
 * The names come out in the order of this list, so expected values have to keep it too.
 */
const shown = (panel: CommonRewardUI): string[] =>
  (['getBtn', 'dotImg', 'gotImg', 'notReachBtn', 'quickOpenGrp'] as const).filter((part) => panel[part].visible);

// Types 1 and 3 miss the same goal, 2 of 3, but only type 3 has notReached in its claim. Type 12
// has no claim, so nothing is shown although its empty state would count as reached.
test.each([
  ['reached', 2, { passCount: 3, curCount: 3 }, ['getBtn']],
  ['drawn', 2, { passCount: 3, curCount: 3, isGet: true }, ['gotImg']],
  ['missed', 1, { passCount: 3, curCount: 2 }, []],
  ['missed, of a kind that says so', 3, { passCount: 3, curCount: 2 }, ['notReachBtn']],
  ['only looked at', 12, {}, []],
])('a reward that is %s', (_what, rewardType, state, expected) => {
  expect(shown(open(rewardType, state))).toEqual(expected);
});
test('the salary waits with a badge', () => {
  // The flag alone decides here; the source gives no counts.
  vi.spyOn(LilianGuanzhiMgr.ins(), 'getGuanzhiRwdFlag').mockReturnValue(true);
  expect(shown(open(5))).toEqual(['getBtn', 'dotImg']);
});

// For type 1 the index 2 is multiplied by BOX_STARS, which gives 12. The salary needs no
// parameters, so undefined is expected.
test.each([
  [1, { rewardIndex: 2 }, Net.NetMsg_DUNGEON_DragonGet, { id: 7, type: 12 }],
  [2, {}, Net.NetMsg_DUNGEON_onDungeonAward, { fightType: 6, param1: 7 }],
  [3, {}, Net.NetMsg_GUILD_CommonRewardGet, { awardId: 7 }],
  [5, {}, Net.NetMsg_LILIAN_GuanzhiRewardDraw, undefined],
])('drawing reward %i asks the right service and closes', (rewardType, more, id, params) => {
  const ask = vi.spyOn(NetMsgHdlr.ins(), 'requestMsg').mockImplementation(() => {});
  const panel = open(rewardType, {}, more);
  panel.getBtn.emit(Ev_Tap);
  // Only the message id and its parameters are compared; further arguments are cut off.
  expect([ask.mock.lastCall?.slice(0, 2), panel.closed]).toEqual([[id, params], true]);
});

test('a chest opens at once for a player who has the gold', () => {
  // State 2 and an opening time still ahead of the server's are both needed for the quick opening
  // to show.
  vi.spyOn(TreasureLeaderMgr.ins(), 'getState').mockReturnValue(2);
  vi.spyOn(TreasureLeaderMgr.ins(), 'getOpenTick').mockReturnValue(NetTimer.ins().getServerTime() + 60);
  const ask = vi.spyOn(NetMsgHdlr.ins(), 'requestMsg').mockImplementation(() => {});
  const panel = open(9);
  // An own property hides the getter of the class, so the cost is 10 whatever the tables say. The
  // tap reads it anew, which is why it may be set after opening.
  Object.defineProperty(panel, 'openCost', { value: 10 });
  expect(shown(panel)).toEqual(['quickOpenGrp']);
  panel.quickOpenBtn.emit(Ev_Tap);
  // Without enough gold, nothing is sent and the panel stays.
  expect([ask.mock.calls.length, panel.closed]).toEqual([0, false]);
  // Exactly the cost is enough.
  vi.spyOn(RoleMgr.ins(), 'getGold').mockReturnValue(10);
  panel.quickOpenBtn.emit(Ev_Tap);
  expect([ask.mock.lastCall?.slice(0, 2), panel.closed]).toEqual([[Net.NetMsg_DUNGEON_OpenTreasure, { treasureId: 7, quick: true }], true]);
});
