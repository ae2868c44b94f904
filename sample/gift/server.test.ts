import { expect, test } from 'vitest';
import { sandboxPlayer } from '../../testing/sandboxRole';
import { Activity_KaifuLimitTimePushGift, Activity_KaifuPetGift } from '../../src/ids/activities';
import { paid } from './server';

test.each([
  [Activity_KaifuPetGift, 15026, 101],
  [Activity_KaifuLimitTimePushGift, 15027, 102],
])('activity %i, whose table others share, hears that its pack is paid', (activityId, product, pack) => {
  const told: object[] = [];
  const player = sandboxPlayer((name, fields) => name === 'ActivityGiftNty' && told.push(fields));
  paid(player, product);
  expect(told).toContainEqual({ activityId, gift: [pack] });
});
