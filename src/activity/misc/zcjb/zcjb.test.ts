/*
 * Checks how steps are split into groups, how a draw runs in the panel, and that two activities
 * keep their ids apart. The groups are tested as a plain function; the other tests go through the
 * test server, and the draw also through the test clock.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../../testing/client';
import { tap } from '../../../../testing/overlays';
import { samples } from '../../../../testing/samples';
import { server } from '../../../../testing/server';
import { wearSampleSkins } from '../../../../testing/skins';
import { UILayerMgr } from '../../../app/UILayerMgr';
import { Activity_BgZcjbActivity, Activity_KaifuZcjbActivity } from '../../../ids/activities';
import { Panel_TreasureGetRewardUI, Panel_ZcjbActivityUI } from '../../../ids/panels';
import { Clock } from '../../../platform/Clock';
import { ZcjbActivityMgr } from './ZcjbActivityMgr';
import { type ZcjbActivityUI, zcjbGroups } from './ZcjbActivityUI';

// Groups have four steps, and a short last one is filled from the steps before it: six steps end
// with 3 to 6, not with 5 and 6 alone. With nothing to draw for, the first group is gone at 45,
// past its last amount of 40, but still there at exactly 40.
test.each([
  {
    steps: 6,
    ready: [2],
    recharged: 45,
    groups: [
      [1, 2, 3, 4],
      [3, 4, 5, 6],
    ],
  },
  { steps: 8, ready: [], recharged: 45, groups: [[5, 6, 7, 8]] },
  {
    steps: 8,
    ready: [],
    recharged: 40,
    groups: [
      [1, 2, 3, 4],
      [5, 6, 7, 8],
    ],
  },
])('of $steps steps, with $ready to draw for and $recharged recharged, the groups $groups are shown', ({ steps, ready, recharged, groups }) => {
  const ids = Array.from({ length: steps }, (_, i) => i + 1);
  expect(zcjbGroups(ids, ready, recharged, (id) => id * 10)).toEqual(groups);
});

test('one draw at a time; its gold is listed when the reels have come to rest', () => {
  enterTestScene();
  wearSampleSkins();
  samples[Panel_ZcjbActivityUI]!.prepare!();
  const { drawBtn } = openPanel<ZcjbActivityUI>(Panel_ZcjbActivityUI);
  tap(drawBtn);
  const asked = server.last('ZCJBPrizeDrawReq');
  tap(drawBtn);
  // Compares identity: the second tap has sent nothing, so the last request is still the same
  // object.
  expect(server.last('ZCJBPrizeDrawReq')).toBe(asked);
  asked.reply({ rebateRate: 128, count: 320 });
  // The last reel needs 2000 ms. The list must not be up at that moment, but has to be there 700
  // ms later.
  Clock.ins().advance(2000);
  expect(UILayerMgr.ins().getUILayer(Panel_TreasureGetRewardUI)).toBeFalsy();
  Clock.ins().advance(700);
  expect(UILayerMgr.ins().getUILayer(Panel_TreasureGetRewardUI)).toBeTruthy();
});

test('each activity has its own draws', () => {
  server.push('KfZhaochaijinbaoNty', { ids: [1], rmb: 50 });
  server.push('BgZhaochaijinbaoNty', { ids: [], rmb: 20 });
  // Here map calls getIds without its object, so getIds must not depend on how it is called.
  expect([Activity_KaifuZcjbActivity, Activity_BgZcjbActivity].map(ZcjbActivityMgr.ins().getIds)).toEqual([[1], []]);
});
