/*
 * Drives the peach party through its panel against a test server: pushes set the tree, taps work
 * the buttons, and the requests that go out are counted. The tests cover the reward strip, picking
 * and fertilizing, and quick repeated taps. Before each of them three rewards are put into plan 2,
 * at 10, 30 and 60 picks.
 */
import { beforeEach, expect, test } from 'vitest';
import { runActivities } from '../../../../testing/activities';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { sentNames, shown, tap, watchPanels } from '../../../../testing/overlays';
import { sent, server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { DotMgr } from '../../../app/dot/DotMgr';
import { patchTable } from '../../../common/cnfPatch';
import { Activity_BgPeachParty, Activity_KaifuPeachParty } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_PeachPartyUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { DOUBLE_TAP } from '../../../platform/Touches';
import type { Button } from '../../../platform/ui/controls';
import { PeachPartyMgr } from './PeachPartyMgr';
import { PeachPartyReward_IR } from './PeachPartyReward_IR';
import type { PeachPartyUI } from './PeachPartyUI';

const row = (id: number, plan: number, times: number) => ({ id, plan, times, display: [[1001, 1]] });
beforeEach(() => {
  enterTestScene();
  wearSampleSkins();
  patchTable('peach_party_times_reward', { 21: row(21, 2, 10), 22: row(22, 2, 30), 23: row(23, 2, 60) });
});

/**
 * The position of a grade becomes its ck, so [1, 2, 3] puts grade 3 on place 2. By default no
 * fertilizing is free.
 */
function push(pickTimes: number, gifts: number[] = [], grades: number[] = [1, 2, 3], freeFertilizationTimes = 0): void {
  server.push('PeachUserInfoNty', { info: { pickTimes, gifts, peach: grades.map((cv, ck) => ({ ck, cv })), freeFertilizationTimes } });
}
const rewardsOf = (panel: PeachPartyUI): PeachPartyReward_IR[] => panel.rewardGrp.children.filter((one) => one instanceof PeachPartyReward_IR);

test('rewards for picking stand on a strip and are taken from there', () => {
  // The second activity runs with plan 2, the plan of the patched rows. The claim below is
  // expected under its id, although both activities run.
  runActivities(Activity_KaifuPeachParty, [Activity_BgPeachParty, 2]);
  DotMgr.ins().initDotTree();
  const isLit = (): boolean => DotMgr.ins().isDotActive(Badge.PeachPartyDraw);
  push(30, [21]);
  expect(isLit()).toBe(true); // before the panel was ever open
  const panel = openPanel<PeachPartyUI>(Panel_PeachPartyUI);
  const rewards = rewardsOf(panel);
  // The strip is 1.7 * 60 = 102 long, so the centres stand at 10/60, 30/60 and 60/60 of that.
  expect(rewards.map((cell) => cell.x + cell.width / 2).map(Math.round)).toEqual([17, 51, 102]);
  expect([panel.rewardGrp.width, panel.pickBar.width, panel.pickBar.value, panel.pickBar.maximum]).toEqual([152, 112, 30, 60]);
  // At 30 picks the first reward is taken, the second just reached and the third still 30 short.
  expect(shown(...rewards.map(({ dotImg }) => dotImg))).toEqual([false, true, false]);
  for (let i = 0; i < 2; i++) tap(rewards[1]!.rewardItem);
  expect(server.last('ActivityGetReq').message).toMatchObject({ activityId: Activity_BgPeachParty, cfgId: 22 });
  expect(sent('ActivityGetReq')).toBe(1);
  // 75 is past the last reward at 60, so the bar is full, and with all three taken the dot goes
  // out.
  push(75, [21, 22, 23]);
  expect([isLit(), panel.pickBar.value, panel.pickBar.maximum]).toEqual([false, 100, 100]);
  const opened = watchPanels();
  tap(rewards[2]!.rewardItem); // it is taken, so it only shows what was in it
  expect(opened).toHaveLength(1);
});

test('peaches are picked one by one or all at once, and fertilized until all are ripe', () => {
  runActivities(Activity_KaifuPeachParty);
  const panel = openPanel<PeachPartyUI>(Panel_PeachPartyUI);
  tap(panel.fertilizeBtn); // nobody knows yet how ripe they are
  expect(sentNames()).not.toContain('FertilizationReq');
  push(0);
  tap(panel.fertilizeBtn);
  expect(sentNames()).toContain('FertilizationReq');
  tap(panel.peachList[2]);
  tap(panel.pickBtn);
  tap(panel.pickBtn);
  expect(server.last('PickPeachReq').message.index).toBe(2);
  expect(sent('PickPeachReq')).toBe(1);
  // The refusal ends the wait for the single pick, so the request for all peaches, which has the
  // same name, can go out.
  server.last('PickPeachReq').refuse();
  tap(panel.oneKeyPickBtn);
  expect(server.last('PickPeachReq').message.index).toBe(-1);
  push(0, [], [5, 5, 5]);
  expect(PeachPartyMgr.ins().isAllPeachMaxLv()).toBe(true);
});

test('a quick second tap buys nothing that its player has not seen yet', () => {
  runActivities(Activity_KaifuPeachParty);
  push(0, [], [1, 2, 5], 1);
  const panel = openPanel<PeachPartyUI>(Panel_PeachPartyUI);
  // Returns how many requests of that name were sent so far in the test, not just by this call: 1
  // and then 3 for fertilizing means that the second call sent two.
  const tapTwice = (button: Button, name: 'FertilizationReq' | 'PickPeachReq', picked = 0): number => {
    tap(button);
    server.last(name).reply();
    tap(button); // the tree is told later
    push(picked);
    tap(button);
    const times = sent(name);
    // Lets the time of a double tap pass, so the first tap of the next call isn't taken for a
    // repeat of this one.
    Clock.ins().advance(DOUBLE_TAP);
    return times;
  };
  expect(tapTwice(panel.fertilizeBtn, 'FertilizationReq')).toBe(1); // it was the last free one
  expect(tapTwice(panel.fertilizeBtn, 'FertilizationReq')).toBe(3); // both for the price that stands there
  expect(tapTwice(panel.oneKeyPickBtn, 'PickPeachReq', 3)).toBe(1); // the new peaches are worth little
});
