/*
 * Opens the panel of each town icon that has both activities and a target, ends the activities
 * with an empty `runActivities` and collects the icons whose panel is still there without `stays`
 * agreeing.
 */
import { expect, test } from 'vitest';
import { runActivities } from '../../../testing/activities';
import { enterTestScene } from '../../../testing/client';
import { samples } from '../../../testing/samples';
import { UILayerMgr } from '../../app/UILayerMgr';
import { townIcons } from '../../hud/town/townIcons';
import { Clock } from '../../platform/Clock';

test('what an icon of the town opens ends with its activity, unless it has more to offer', () => {
  enterTestScene();
  const mgr = UILayerMgr.ins();
  const left = townIcons().filter(({ activities, target, stays }) => {
    if (!activities.length || !target) return false;
    const [panel, data] = target();
    samples[panel]?.prepare?.();
    runActivities(...activities);
    mgr.loadUILayer(panel, data as never);
    expect(mgr.hasUILayer(panel)).toBe(true);
    runActivities();
    Clock.ins().step(20); // hubs wait for the next message
    const remains = mgr.hasUILayer(panel) && !stays?.();
    // Clears the stage, so a panel that remained cannot count for the next icon.
    mgr.releaseAllUILayers();
    return remains;
  });
  // The two known exceptions; another icon whose panel outlives its activity makes this list
  // longer.
  expect(left.map(({ part }) => part)).toEqual(['growthFundGrp', 'dailyBuyGrp']);
});
