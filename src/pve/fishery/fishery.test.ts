/*
 * Plays the fishery against a test server: messages are pushed or answered by hand, and the tests
 * look at the manager, the drawn rows and the requests sent. Most of them guard an order of
 * events, such as a second tap before the answer or a push while a panel is open. Each test starts
 * from the same scene and sample data.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel, tips } from '../../../testing/client';
import { tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { playFishery } from '../../../sample/fishery/panels';
import { hold, server } from '../../../testing/server';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { UILayerMgr } from '../../app/UILayerMgr';
import { BattleUtil } from '../../battle/BattleUtil';
import { Badge } from '../../ids/badges';
import * as Panel from '../../ids/panels';
import { Ev_Tap } from '../../platform/events';
import { RoleMgr } from '../../role/RoleMgr';
import type { KuafuFisheryCreelUI, KuafuFisheryLookUI } from './creels';
import { KuafuFisheryBagItem_IR, KuafuFisheryLookItem_IR, KuafuFisheryRecord_IR, KuafuFisheryRoomItem_IR } from './fisheryRows';
import type { KuafuFisheryBossUI } from './KuafuFisheryBossUI';
import type { KuafuFisheryChangeRoomUI } from './KuafuFisheryChangeRoomUI';
import { KuafuFisheryMgr } from './KuafuFisheryMgr';
import type { KuafuFisheryRecordUI } from './KuafuFisheryRecordUI';
import { KuafuFisheryUtil } from './KuafuFisheryUtil';

beforeEach(() => {
  enterTestScene();
  playFishery();
});

/**
 * The name holds a tag on purpose, to show that it is escaped. Type 0 is the one that allows
 * revenge.
 */
const log = (tick: number, type = 0): { type: number; name: string; itemId: number; roleId: number; tick: number } => ({
  type,
  name: '<b>我',
  itemId: 17800,
  roleId: 7,
  tick,
});

test('who begins to fish keeps his name and score', () => {
  server.push('FishingScoreNty', { ranks: [{ roleId: 7, name: '云中君', score: 30 }] });
  // Type 1 tells who fishes now. Just `isFish` is copied from it, which is why the name and the
  // score survive a change that carries neither.
  server.push('FishingScoreChangeNty', { type: 1, ranks: [{ roleId: 7, isFish: true }] });
  expect(KuafuFisheryMgr.ins().getKFFisheryScoreInfo()).toMatchObject([{ roleId: 7, name: '云中君', score: 30, isFish: true }]);
});

test('only a longer log, or the new one of the next fishery, lights the badge again', () => {
  const reopened = vi.spyOn(DotMgr.ins(), 'cancelCloseDotForever');
  for (const count of [3, 4, 4, 2]) server.push('FishingLogNty', { logs: Array.from({ length: count }, (_, i) => log(i)) });
  // The two calls belong to the first 4 and to the 2. The second 4 equals the count stored before
  // it, and so does the 3 after the setup.
  expect([reopened.mock.calls, KuafuFisheryMgr.ins().getLogsCount()]).toEqual([[[1090], [1090]], 2]);
});

test('who has the log open while another robbery comes has read that too', () => {
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  DotMgr.ins().initDotTree();
  const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.FisheryRecord);
  server.push('FishingLogNty', { logs: [log(1), log(2), log(3), log(4)] });
  // Read before the panel opens, since closing it changes the answer.
  const lit = [isLit()];
  const panel = openPanel<KuafuFisheryRecordUI>(Panel.Panel_KuafuFisheryRecordUI);
  // This fifth line comes while the panel is open and would light the badge again, had it been put
  // out on opening. Closing the panel afterwards covers it too.
  server.push('FishingLogNty', { logs: [log(1), log(2), log(3), log(4), log(5)] });
  panel.close();
  expect([...lit, isLit()]).toEqual([true, false]);
});

test('the log is sorted by time, and revenge names the place in the server’s list', () => {
  server.push('FishingLogNty', { logs: [log(100), log(300), log(200)] });
  const panel = openPanel<KuafuFisheryRecordUI>(Panel.Panel_KuafuFisheryRecordUI);
  const rows = rowsOf(panel.recordScroller, KuafuFisheryRecord_IR);
  // The tag shows up as plain text in the label, so it was not taken for markup.
  expect([rows.map(({ data }) => data.info.tick), rows[0].logLabel.text]).toEqual([[300, 200, 100], '<b>我取走了你的白条鱼']);
  const fight = vi.spyOn(BattleUtil, 'challengeByHand').mockReturnValue(true);
  rows[0].revengeBtn.emit(Ev_Tap);
  // The top row has tick 300, which was pushed second, so the fight gets index 1 and not row 0.
  // The panel is gone by then.
  expect([fight.mock.calls, UILayerMgr.ins().hasUILayer(Panel.Panel_KuafuFisheryRecordUI)]).toEqual([[[35, 1]], false]);
});

// A page holds 8 rooms. 17 rooms make 3 pages, and the second is full; 9 make 2, with 1 left for
// the second. No rooms at all still count as one page, and on a single page the button leads
// nowhere.
test.each([
  [0, '1/1', 0],
  [8, '1/1', 8],
  [9, '2/2', 1],
  [17, '2/3', 8],
])('of %i rooms the next page is %s, with %i of them', (count, page, shown) => {
  KuafuFisheryMgr.ins().initMapLayerInfo(Array.from({ length: count }, (_, i) => ({ layer: i + 1, curCount: 0 })));
  const panel = openPanel<KuafuFisheryChangeRoomUI>(Panel.Panel_KuafuFisheryChangeRoomUI);
  panel.nextBtn.emit(Ev_Tap);
  expect([panel.pageLabel.text, rowsOf(panel.roomList, KuafuFisheryRoomItem_IR).length]).toEqual([page, shown]);
});

test('a creel shows each fish by itself; the next one is taken once the places are known again', () => {
  expect(KuafuFisheryUtil.getBagFishList()).toEqual([17800, 17800, 17801]);
  const panel = openPanel<KuafuFisheryLookUI>(Panel.Panel_KuafuFisheryLook, { roleId: 7, nameStr: '' });
  // Looks the rows up again for each tap, because an answer rebuilds the list.
  const take = (i: number): unknown => rowsOf(panel.fishScroller, KuafuFisheryLookItem_IR)[i].takeBtn.emit(Ev_Tap);
  const asked = (): unknown[] => server.sent.filter(({ name }) => name === 'FishingGetReq').map(({ message }) => message.param);
  take(1);
  // Dropped, since the request for place 1 is still open.
  take(2);
  expect(asked()).toEqual([1]);
  server.last('FishingGetReq').reply({ fishList: [17800] });
  // The answer has released the panel, so this tap is sent, with the place in the new list.
  take(0);
  expect(asked()).toEqual([1, 0]);
});

test('a double tap on a fish does not use the other one that moves up', () => {
  hold(17800, 1);
  const { fishScroller } = openPanel<KuafuFisheryCreelUI>(Panel.Panel_KuafuFisheryCreelUI);
  const use = (): void => tap(rowsOf(fishScroller, KuafuFisheryBagItem_IR)[0]!.useBtn);
  use();
  hold(17800, 0);
  server.last('BagUseItemReq').reply();
  // Row 0 now shows the fish that moved up, and this tap must not send a second request.
  use();
  expect(server.sent.filter(({ name }) => name === 'BagUseItemReq').map(({ message }) => message.itemId)).toEqual([17800]);
});

const fishKing = (): KuafuFisheryBossUI => openPanel<KuafuFisheryBossUI>(Panel.Panel_KuafuFisheryBossUI);
test('the fish king is challenged by itself after five seconds, once', () => {
  const fight = vi.spyOn(BattleUtil, 'reqDungeonChallenge').mockReturnValue(true);
  KuafuFisheryMgr.isAutoChallenge = true;
  const panel = fishKing();
  // 4 of the 5 seconds are over, so the label says 1 and nothing has been asked yet.
  panel.update(4);
  expect([panel.autoChallengeCheck.label, server.sent.some(({ name }) => name === 'LookFishingScoreRankReq')]).toEqual(['1秒后自动挑战', false]);
  panel.update(1);
  // The countdown ended one step earlier; this step checks that it doesn't ask twice.
  panel.update(1);
  expect(server.sent.filter(({ name }) => name === 'LookFishingScoreRankReq')).toHaveLength(1);
  // The challenge waits for this answer, and an empty ranking doesn't stop it.
  server.last('LookFishingScoreRankReq').reply({ ranks: [] });
  expect([fight.mock.calls, UILayerMgr.ins().hasUILayer(Panel.Panel_KuafuFisheryBossUI)]).toEqual([[[54, 1]], false]);
});
test('a fish king that is taken is not challenged', () => {
  server.push('FishKingInfoNty', { bossId: 1, hp: 0 });
  // Counted before the panel opens, so neither opening it nor the tap may send anything.
  const sent = server.sent.length;
  fishKing().challengeBtn.emit(Ev_Tap);
  expect([tips.length, server.sent.length]).toEqual([1, sent]);
});

test('the room where the role is cannot be entered again', () => {
  vi.spyOn(RoleMgr.ins(), 'getAoiLayer').mockReturnValue(1);
  const panel = openPanel<KuafuFisheryChangeRoomUI>(Panel.Panel_KuafuFisheryChangeRoomUI);
  const enters = (): number => server.sent.filter(({ name }) => name === 'EnterSceneReq').length;
  // The first two rows are the layers 1 and 2, and the role is in layer 1.
  const [own, other] = rowsOf(panel.roomList, KuafuFisheryRoomItem_IR);
  own!.iconImg.emit(Ev_Tap);
  expect([tips.length, enters()]).toEqual([1, 0]);
  other!.iconImg.emit(Ev_Tap);
  expect(server.last('EnterSceneReq').message).toMatchObject({ layer: 2 });
});
