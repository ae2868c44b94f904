/*
 * Checks four pieces of event code: the notice of an opening, the listener that switches to the
 * battle, a result panel and a tabbed table of rewards. The first two are judged by the local
 * messages they send, which `heard` gathers, so it has to run before the code under test. The
 * panels are opened in a test scene and judged by the rows, labels and buttons they then hold.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { rowsOf } from '../../../testing/rows';
import { FuncMgr } from '../../app/FuncMgr';
import { LocalMsgDispatcher } from '../../boot/LocalMsgDispatcher';
import type { GuildEliteRewardPreviewUI } from '../../guild/elite/GuildEliteRewardPreviewUI';
import { LocalMsg_PLAYACTIVITY_Open, LocalMsg_SwitchToBattleScene } from '../../ids/localMessages';
import { Panel_GuildEliteRewardPreviewUI, Panel_XLSLRewardUI } from '../../ids/panels';
import { Clock } from '../../platform/Clock';
import { Ev_Tap } from '../../platform/events';
import type { XLSLRewardUI } from '../../pvp/crossserver/xlsl/XLSLRewardUI';
import { CommonRewardItem1_IR } from '../item/rewardCells';
import { CommonRewardPreviewItem_IR } from '../item/rewardRows';
import { EventMgr } from './EventMgr';
import { switchToBattleOn } from './switchToBattleOn';

/**
 * The array is returned at once and keeps growing with later messages, so a test may hold it and
 * look at the end.
 */
function heard(id: number): unknown[] {
  const messages: unknown[] = [];
  LocalMsgDispatcher.ins().addMsgListener(id, (data) => messages.push(data));
  return messages;
}

test('the player is told of each opening once, and not while the event is locked', () => {
  class TestMgr extends EventMgr {
    private open = false;
    tell(open: boolean): void {
      // The old state goes in beside the new one, so the field may change only after the call.
      this.noticeOpening(this.open, open, 40002);
      this.open = open;
    }
  }
  const notices = heard(LocalMsg_PLAYACTIVITY_Open);
  const unlocked = vi.spyOn(FuncMgr.ins(), 'isFuncOpen').mockReturnValue(true);
  const mgr = new TestMgr();
  // Closed to open gives the first notice, open to open and open to closed give none, and the
  // second opening gives the other.
  for (const open of [true, true, false, true]) mgr.tell(open);
  unlocked.mockReturnValue(false);
  // The same change from closed to open, now with the function locked, must add nothing.
  for (const open of [false, true]) mgr.tell(open);
  Clock.ins().step(20);
  expect(notices).toEqual([{ activity_id: 40002 }, { activity_id: 40002 }]);
});

// With 58 as the only type, 20058 matches only when `compound` reduces it first. A null `initData`
// counts as type 0, which is not in the list.
test.each([
  ['its own fight', { fight_type: 58 }, {}, 1],
  ['another one', { fight_type: 18 }, {}, 0],
  ['a compound type, asked exactly', { fight_type: 20058 }, {}, 0],
  ['a compound type', { initData: { fightType: 20058 } }, { compound: true }, 1],
  ['a push without a fight', { initData: null }, {}, 0],
])('the start of a fight shows the battle: %s', (_what, start, options, times) => {
  const switches = heard(LocalMsg_SwitchToBattleScene);
  switchToBattleOn([58], options)(start);
  expect(switches).toHaveLength(times);
});

// 200 is the last place written as a number; 201 and 0 both read as unplaced.
test.each([
  [200, '200'],
  [201, '未上榜'],
  [0, '未上榜'],
])('the result of an event with place %i says %s and shows what was won', (rank, place) => {
  enterTestScene();
  const end = { rank, score: 30, scoreRewards: [], campRewards: [{ ck: 1001, cv: 2 }] };
  const panel = openPanel<XLSLRewardUI>(Panel_XLSLRewardUI, { xiuluo_end_nty: end });
  const won = [panel.rewardScroller, panel.rewardScroller2!].map((strip) => rowsOf(strip, CommonRewardItem1_IR).map(({ data }) => data));
  expect([panel.selfRankLabel!.text, panel.selfScoreLabel!.text, won]).toEqual([place, '30分', [[], [[1001, 2]]]]);
});

test('a table of rewards opens at the tab that it is asked for, and another tab shows other rows', () => {
  enterTestScene();
  const panel = openPanel<GuildEliteRewardPreviewUI>(Panel_GuildEliteRewardPreviewUI, { tabType: 70 });
  // A function, because the rows have to be read again after the tap.
  const shown = (): string[] => rowsOf(panel.rewardScroller, CommonRewardPreviewItem_IR).map(({ data }) => data.rewardDesc);
  expect([shown(), panel.matchBtn.enabled, panel.titleLabel!.text]).toEqual([['入选精英队伍'], false, '参赛奖励']);
  panel.shopBtn.emit(Ev_Tap);
  expect([shown(), panel.matchBtn.enabled]).toEqual([['仙盟贡献兑换'], true]);
});
