/*
 * Tests two overlays of the HUD, the revival bar and the collecting bar. They are driven as in the
 * game by local messages, while the tests call their updates by hand, so the seconds are exact and
 * no real time passes.
 */
import { expect, test, vi } from 'vitest';
import { enterTestScene } from '../../testing/client';
import { BattleRecorder_Result } from '../battle/battleRecord';
import { BattleUtil } from '../battle/BattleUtil';
import { SN } from '../boot/SN';
import { GuildWarMgr } from '../guild/war/GuildWarMgr';
import * as Local from '../ids/localMessages';
import { MainReviveUI } from './MainReviveUI';
import { SubCollectingUI } from './SubCollectingUI';

// The seconds run on while the bar is hidden: 10 less 2.5 leaves 7.5, shown as 7 once the battle
// is over.
test('who dies in a battle sees the seconds that are left after it, until the revival', () => {
  const bar = enterTestScene().addChild(new MainReviveUI({ type: 1 }));
  const shown = (): unknown => bar.visible && bar.timeLabel.text;
  vi.spyOn(BattleUtil, 'isInBattleCannotBreak').mockReturnValue(true);
  SN.DLM(Local.LocalMsg_Battle_Start, new BattleRecorder_Result());
  SN.DLM(Local.LocalMsg_PlayerDie, { revive_tick: 10 });
  bar.update_1s(2.5);
  expect(shown()).toBe(false);
  SN.DLM(Local.LocalMsg_Battle_End, { fight_type: 1 });
  expect(shown()).toBe('7');
  SN.DLM(Local.LocalMsg_PlayerRevive);
  // A second end of battle must not bring the bar back after the revival.
  SN.DLM(Local.LocalMsg_Battle_End, { fight_type: 1 });
  expect(shown()).toBe(false);
});

// Type 3 starts at 10, and between two and three revivals the price stays at 40.
test.each([
  [1, 0, '20'],
  [3, 0, '10'],
  [3, 2, '40'],
  [3, 3, '40'],
])('in events of type %i, after %i revivals, the next one costs %s', (type, count, cost) => {
  vi.spyOn(GuildWarMgr.ins(), 'getReviveCount').mockReturnValue(count);
  expect(enterTestScene().addChild(new MainReviveUI({ type })).goldLabel.text).toBe(cost);
});

/**
 * Listens before the bar exists, so no completion is missed.
 */
function collecting(): { bar: SubCollectingUI; done: unknown[] } {
  const done: unknown[] = [];
  SN.GLMD().addMsgListener(Local.LocalMsg_COLLECT_Complete, (data) => done.push(data));
  return { bar: enterTestScene().addChild(new SubCollectingUI()), done };
}
const collect = (entityId: number, seconds: number): void => SN.DLM(Local.LocalMsg_COLLECT_Start, SubCollectingUI.genData(entityId, seconds));

// A quarter of the half second gives 25, so 0.25 of 0.5 fills the bar to 50. Entity 8 comes while
// 7 is busy and is ignored; 9 is cancelled and never reported.
test('the first thing that is collected is finished, unless it is called off', () => {
  const { bar, done } = collecting();
  collect(7, 0.5);
  collect(8, 9);
  bar.update(0.25);
  expect([bar.visible, bar.collectingBar.value, done]).toEqual([true, 50, []]);
  bar.update(0.3);
  collect(9, 1);
  SN.DLM(Local.LocalMsg_COLLECT_Cancel);
  bar.update(2);
  expect([bar.visible, done]).toEqual([false, [{ entity_id: 7 }]]);
});

// Zero seconds must not be divided by: the bar stays at 0. Entity 0 is reported as -1.
test('what takes no time is collected in the next frame, however short', () => {
  const { bar, done } = collecting();
  collect(0, 0);
  bar.update(0);
  expect([bar.collectingBar.value, done]).toEqual([0, [{ entity_id: -1 }]]);
});
