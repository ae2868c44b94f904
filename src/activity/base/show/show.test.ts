/*
 * Checks which entries the activity show offers, what they name and pay, and how its panel moves
 * between them. Each test starts on the second day of the server with small tables registered in
 * beforeEach, then changes the managers' state or pushes a server message and looks at the result.
 * The ids in the tables matter, since entries such as 2, 4 and 36 follow rules of their own, while
 * 40 depends on its days alone.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { server } from '../../../../testing/server';
import { SysFuncSkipUtil } from '../../../app/sys/SysFuncSkipUtil';
import { LocalMsgDispatcher } from '../../../boot/LocalMsgDispatcher';
import { IntfcProxy } from '../../../engine/IntfcProxy';
import { Activity_KaifuActivityShow } from '../../../ids/activities';
import { LocalMsg_ACTIVITYSHOW_Closed } from '../../../ids/localMessages';
import { Panel_ActivityShowUI } from '../../../ids/panels';
import { Skip_GodTreasure } from '../../../ids/skips';
import { Ev_Tap } from '../../../platform/events';
import { RechargeMgr } from '../../../shop/recharge/RechargeMgr';
import { LoginGiftMgr } from '../../misc/gift/LoginGiftMgr';
import { QiguoMgr } from '../../misc/gift/QiguoMgr';
import { ActivityShowMgr } from './ActivityShowMgr';
import type { ActivityShowUI } from './ActivityShowUI';
import { ActivityShowUtil } from './ActivityShowUtil';

const show = (): ActivityShowMgr => ActivityShowMgr.ins();
/**
 * Type 6 has no model, so the panel needs no pictures here. fun_id 1 points to row 1 of
 * sysfunc_skip, and switch_time 3 is what the panel test waits for.
 */
const entry = (show_day: number[], more: object = {}): object => ({ name: '礼', show_day, switch_time: 3, model_type: 6, fun_id: 1, ...more });

beforeEach(() => {
  enterTestScene();
  runActivities(Activity_KaifuActivityShow);
  server.push('KaifuTimeNty', { openServerDays: 2 });
  IntfcProxy.getCnfMgr().registerTables({
    activity_show: { 2: entry([2], { name: 'N元礼N' }), 4: entry([2]), 7: entry([1, 3]), 36: entry([1, 2]), 40: entry([2]) },
    createrole_everydaybuy: { 1: { days: 1, money: 6 } },
    kaifu_logingift: { 2: { reward: [[1002, 1]] }, 7: { reward: [[1007, 1]] } },
    kaifu_firstrecharge: { 1: { money: 0 }, 2: { money: 30 }, 3: { money: 98 } },
    sysfunc_skip: { 1: { type: Skip_GodTreasure } },
  });
});

// Entry 7 is out on day 2, as it lists only days 1 and 3. Entry 2 needs a gift for money on the
// player's own day: createrole_everydaybuy has one for day 1 but none for day 9.
test('shows what the day has and the player has not had yet', () => {
  LoginGiftMgr.ins().initCreateDays(1);
  expect([show().isOpen(), show().getAllIds()]).toEqual([true, [2, 4, 36, 40]]);
  LoginGiftMgr.ins().initCreateDays(9);
  // With all seven numbers in the data, entry 36 drops out as used up.
  QiguoMgr.ins().initData([1, 2, 3, 4, 5, 6, 7]);
  expect(show().getAllIds()).toEqual([4, 40]);
  // No entry lists day 8, so the whole show closes.
  server.push('KaifuTimeNty', { openServerDays: 8 });
  expect(show().isOpen()).toBe(false);
});

// The tiers cost 0, 30 and 98. Exactly 30 stays at tier 2, 31 moves on to tier 3, and 500 exceeds
// them all and keeps the last.
test.each([
  [0, 1],
  [30, 2],
  [31, 3],
  [500, 3],
])('who has recharged %i yuan is shown tier %i', (rmb, tier) => {
  vi.spyOn(RechargeMgr.ins(), 'getAccumRechargeRmb').mockReturnValue(rmb);
  expect(ActivityShowUtil.getFirstRechargeId()).toBe(tier);
});

test('names today’s price, and the login gift that is still to come', () => {
  LoginGiftMgr.ins().initCreateDays(1);
  // Must be read before gift 2 is marked as taken, because the same call then answers with gift 7.
  const before = show().getReward(4);
  LoginGiftMgr.ins().initLoginGift([2]);
  // Only the first N gives way to the price; the second stays in the name.
  expect([ActivityShowUtil.getName(2), before, show().getReward(4)]).toEqual(['6元礼N', [[1002, 1]], [[1007, 1]]]);
});

describe('the panel', () => {
  test('goes from offer to offer until the player takes over, and leads to the one that is shown', () => {
    const lead = vi.spyOn(SysFuncSkipUtil, 'sysFuncSkipToUILayer').mockImplementation(() => {});
    const panel = openPanel<ActivityShowUI>(Panel_ActivityShowUI);
    const seen = [panel.selectId];
    panel.update(3);
    seen.push(panel.selectId);
    panel.forwardBtn.emit(Ev_Tap);
    // Time for ten more switches at 3 each, yet the tap has stopped the round, so 36 stays.
    panel.update(30);
    expect([...seen, panel.selectId, lead.mock.calls]).toEqual([4, 36, 36, [[Skip_GodTreasure]]]);
  });
  test('an offer that is used up meanwhile leads nowhere', () => {
    const lead = vi.spyOn(SysFuncSkipUtil, 'sysFuncSkipToUILayer').mockImplementation(() => {});
    const panel = openPanel<ActivityShowUI>(Panel_ActivityShowUI);
    // Taken after the panel was opened, so entry 4 is still on show when the button is tapped.
    LoginGiftMgr.ins().setIsGetLoginGift(true);
    panel.forwardBtn.emit(Ev_Tap);
    expect(lead).not.toHaveBeenCalled();
  });
  test('says that it has closed, for the next greeting', () => {
    const heard = vi.fn();
    // The listener has to be in place before the button is tapped, or the message would pass
    // unheard.
    LocalMsgDispatcher.ins().addMsgListener(LocalMsg_ACTIVITYSHOW_Closed, heard);
    openPanel<ActivityShowUI>(Panel_ActivityShowUI).closeBtn.emit(Ev_Tap);
    expect(heard).toHaveBeenCalledOnce();
  });
});
