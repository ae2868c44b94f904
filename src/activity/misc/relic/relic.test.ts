/*
 * Plays through the ruins with a faked server and sample skins. The tests push progress, tap the
 * real panel, and look at labels, requests and badges. Fights are replaced by spies where a test
 * has to see which quarter was started and how.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { setMoney, shown, tap, texts } from '../../../../testing/overlays';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { BattleUtil } from '../../../battle/BattleUtil';
import { Activity_BgRelicExplor, Activity_KaifuRelicExplor } from '../../../ids/activities';
import { FightType_RelicExplor } from '../../../ids/fightTypes';
import { Panel_RelicExplorUI } from '../../../ids/panels';
import { Ev_Change } from '../../../platform/events';
import { RelicExplorMgr } from './RelicExplorMgr';
import type { RelicExplorUI } from './RelicExplorUI';
import { RelicExplorUtil } from './RelicExplorUtil';

// Each test starts from a fresh scene with one activity running; the last but one starts a second
// beside it.
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  runActivities(Activity_KaifuRelicExplor);
});
/** Explorations of the first area's quarters, which take two each. */
function push(done: number[], isRecGift = false): void {
  // The place in the list gives the row: [5, 2, 2, 1] sets rows 101 to 104, so the fourth quarter
  // is the one that still lacks an exploration.
  server.push('RelicsGuanqiaInfoNty', { info: [{ bigGuanqia: 1, isRecGift, smallGuanqia: done.map((cv, i) => ({ ck: 101 + i, cv })) }] });
}

test('a quarter is explored for gold, in a fight or by a sweep; the next area waits for it', () => {
  const fight = vi.spyOn(BattleUtil, 'challengeByHand').mockReturnValue(true);
  const sweep = vi.spyOn(BattleUtil, 'reqDungeonCleanout').mockReturnValue();
  push([5, 2, 2, 1]);
  const panel = openPanel<RelicExplorUI>(Panel_RelicExplorUI);
  const [first, , , last] = panel.mapItemList;
  const skip = panel.skipBattleCheck;
  expect(texts(first.progressLabel, last.progressLabel, panel.progressLabel)).toEqual(['2/2', '1/2', '3/4']);
  // 14 lies between the two prices, so it would pay for the first quarter but not for the last.
  setMoney(14); // the first quarter costs 10, the last one 15
  tap(last.touchBtn);
  expect(fight).not.toHaveBeenCalled();
  setMoney(500);
  tap(last.touchBtn);
  expect(fight).toHaveBeenCalledWith(FightType_RelicExplor, 104);

  // Changing the state alone does not reach the panel's handler here, so the event is sent by hand
  // after it, as a player's tap would.
  const toggle = (): void => {
    skip.selected = !skip.selected;
    skip.emit(Ev_Change);
  };
  // Area 1 stands at three of four, so the tick is taken back.
  toggle();
  expect(skip.selected).toBe(false);
  tap(panel.midExplorBtn);
  tap(first.touchBtn);
  // The second area is still locked: its price is hidden, and the tap adds no fight to the one
  // before.
  expect([first.costGrp.visible, fight.mock.calls.length]).toEqual([false, 1]);
  // The last quarter of area 1 reaches 2, which unlocks area 2 while it is on view.
  push([5, 2, 2, 2]);
  expect(first.costGrp.visible).toBe(true);
  tap(panel.preExplorBtn);
  toggle();
  tap(last.touchBtn);
  // The sweep names the same row as the fight did, and the tick holds for area 1 only.
  expect([sweep.mock.calls, RelicExplorMgr.ins().getSkip(1), RelicExplorMgr.ins().getSkip(2)]).toEqual([[[FightType_RelicExplor, 104]], true, false]);
});

test('four quarters open the box of their area, once', () => {
  DotMgr.ins().initDotTree();
  // Reads three badges by number; completing area 1 lights the first and the third, while the
  // second stays dark.
  const lit = (): boolean[] => [1360, 1361, 1354].map((type) => DotMgr.ins().isDotActive(type));
  push([2, 2, 2, 1]);
  expect(lit()).toEqual([false, false, false]);
  push([2, 2, 2, 2]);
  expect(lit()).toEqual([true, false, true]);
  const panel = openPanel<RelicExplorUI>(Panel_RelicExplorUI);
  // The second tap comes before any answer and must not send a second request.
  for (let i = 0; i < 2; i++) tap(panel.mcGrp);
  expect(server.last('RecRelicsBoxRewardReq').message.boxId).toBe(1);
  expect(sent('RecRelicsBoxRewardReq')).toBe(1);
  push([2, 2, 2, 2], true);
  expect([shown(panel.mcGrp), lit()]).toEqual([[false], [false, false, false]]);
});

test('where both activities run, the one that is planned by hand counts', () => {
  runActivities(Activity_KaifuRelicExplor, [Activity_BgRelicExplor, 3]);
  expect([RelicExplorUtil.getActivityId(), RelicExplorUtil.getPlanId(Activity_BgRelicExplor)]).toEqual([Activity_BgRelicExplor, 3]);
});

test('after a fight the ruins open again where it was', () => {
  push([2, 2, 2, 2]);
  // Row 201 belongs to area 2, so its button is the one that is disabled.
  BattleUtil.doIt_afterResult(FightType_RelicExplor, 201);
  const panel = UILayerMgr.ins().getUILayer(Panel_RelicExplorUI) as RelicExplorUI;
  expect([panel.preExplorBtn.enabled, panel.midExplorBtn.enabled]).toEqual([true, false]);
});
