/*
 * Checks the achievement panel and its state against a test server. The sample data is played in,
 * further messages are pushed as the server would send them, and the tests then look at the rows
 * or at what the client has sent. Delays are passed by moving the Clock forward, and table values
 * are replaced by spies where a case needs special numbers.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { playAchievements } from '../../../sample/achieve/panels';
import { server } from '../../../testing/server';
import { wearSampleSkins } from '../../../testing/skins';
import { DotMgr } from '../../app/dot/DotMgr';
import { FuncMgr } from '../../app/FuncMgr';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { Badge } from '../../ids/badges';
import { Panel_AchievementUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { Ev_Tap } from '../../platform/events';
import { AchievementCfg } from './AchievementCfg';
import { AchievementItem_IR } from './AchievementItem_IR';
import { AchievementMgr } from './AchievementMgr';
import { hasReady, inOrder, stateOf } from './achievementState';
import { Tab_Achievement } from './achievementTabs';
import type { AchievementUI } from './AchievementUI';
import type { SubAchievementUI } from './SubAchievementUI';

const Type_Level = 1;
const Type_Rank = 9;
beforeEach(() => void enterTestScene());
/**
 * The panel picks the kind itself, the first with something to draw, so these are the rows of
 * Type_Level under the sample data.
 */
const rows = (): AchievementItem_IR[] => {
  const page = openPanel<AchievementUI>(Panel_AchievementUI)._subLayers.get(Tab_Achievement) as SubAchievementUI;
  return rowsOf(page.itemScroller, AchievementItem_IR);
};

test('what can be drawn stands first and what was drawn last; a place in a ranking counts once there is one', () => {
  // Without a place the count is 0, which is below any positive target; the check for count > 0 is
  // what keeps it locked.
  expect(stateOf(Type_Rank, 901)).toBe('locked');
  playAchievements();
  // Here 102 is ready, 103 still locked and 101 drawn, which sort as 0, 1 and 2.
  expect(inOrder(Type_Level)).toEqual([102, 103, 101]);
  expect([901, 902].map((id) => stateOf(Type_Rank, id))).toEqual(['ready', 'locked']);
  server.push('SingleAchievementNty', { infos: [{ ck: 103, cv: 40 }] }); // tells only what has changed
  // That 102 is still ready shows that its count survived a message naming only 103.
  expect([102, 103].map((id) => stateOf(Type_Level, id))).toEqual(['ready', 'ready']);
});

test('a shared achievement is drawn threefold, another one can be shared first', () => {
  wearSampleSkins();
  playAchievements();
  const [ready, below, drawn] = rows();
  expect([ready, below, drawn].map((row) => [row.drawBtn.visible, row.shareBtn.visible, row.goBtn.visible, row.hasDrawImg.visible])).toEqual([
    [true, false, false, false],
    [false, false, true, false],
    [false, false, false, true],
  ]);
  // The first achievement is already shared, so its draw button stands alone at 298 and its 10
  // pieces show as 30. The drawn one was not shared and keeps its 5.
  expect([ready.drawBtn.x, ready.rewardItemList[1]?.cntLabel.text, drawn.rewardItemList[1]?.cntLabel.text]).toEqual([298, '30', '5']);
  ready.drawBtn.emit(Ev_Tap);
  // The second tap must add no message to those sent.
  ready.drawBtn.emit(Ev_Tap);
  expect(server.sent.map(({ message }) => message)).toEqual([{ id: 102, isTriple: true }]);

  // With 102 drawn and 103 reached, 103 moves to the top. The first row object now shows 103,
  // which is not shared yet, so the draw button makes room at 189.
  server.push('SingleAchievementNty', { infos: [{ ck: 103, cv: 40 }], giftId: 102 });
  expect([ready.drawBtn.x, ready.shareBtn.visible, ready.progressLabel.text]).toEqual([189, true, '(40/40)']);
  vi.spyOn(PlatformUtil, 'canShareApp').mockReturnValue(true);
  const share = vi.spyOn(PlatformUtil, 'shareApp').mockImplementation(() => {});
  ready.shareBtn.emit(Ev_Tap);
  // The callback of a share comes 5000 after its tap. The second tap at 4000 is therefore due at
  // 9000, and the first one has still 1000 to go.
  Clock.ins().advance(4000);
  ready.shareBtn.emit(Ev_Tap);
  Clock.ins().advance(999);
  // Both taps have opened the share, but the one message sent so far is the earlier draw.
  expect([share.mock.calls.length, server.sent.length]).toEqual([2, 1]);
  Clock.ins().advance(1);
  expect(server.last('AfterAchievementShareReq').message).toEqual({ id: 103 });
  // The share is known before the second callback is due, so that callback finds it done and sends
  // nothing.
  server.push('SingleAchievementNty', { shareId: 103 });
  server.last('AfterAchievementShareReq').reply();
  // This moves the time from 5000 to 10000, past the second callback at 9000.
  Clock.ins().advance(5000);
  expect(server.sent.length).toBe(2);
});

// The cases are a reached target that hides the surplus, a large count rounded down, and a small
// count that loses its fraction.
test.each([
  [15000, 19999, '(1.5万/1.5万)'],
  [20000, 19999, '(1万/2万)'],
  [500, 12.7, '(12/500)'],
])('of %i the role has %f', (target, have, text) => {
  playAchievements();
  const [row] = rows();
  vi.spyOn(AchievementCfg.ins(), 'getAchievementFinishCnt').mockReturnValue(target);
  vi.spyOn(AchievementMgr.ins(), 'getAchievementCount').mockReturnValue(have);
  // The spies send no message that would redraw the row, so it is drawn by hand.
  row.dataChanged();
  expect(row.progressLabel.text).toBe(text);
});

test('the badge of a kind goes out with its last draw', () => {
  vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  DotMgr.ins().initDotTree();
  playAchievements();
  const lit = (): boolean => DotMgr.ins().isDotActive(Badge.AchievementReward);
  DotMgr.ins().update(1);
  expect([hasReady(Type_Level), lit()]).toEqual([true, true]);
  // These are the last ready achievements of their kinds; the badge covers all kinds and stays lit
  // while one is left.
  for (const giftId of [102, 201, 301, 901]) server.push('SingleAchievementNty', { giftId });
  DotMgr.ins().update(1);
  expect(lit()).toBe(false);
});

test('of a look there is one, shared or not', () => {
  wearSampleSkins();
  playAchievements();
  vi.spyOn(AchievementCfg.ins(), 'getAchievementReward').mockReturnValue([
    [3205, 1],
    [1001, 5],
  ]);
  const [first, second] = rows()[0].rewardItemList; // shared
  // The look keeps its count of 1, for which the label is empty, and the other item goes from 5 to
  // 15.
  expect([first, second].map(({ cntLabel }) => cntLabel.text)).toEqual(['', '15']);
});
