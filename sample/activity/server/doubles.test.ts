/*
 * Compares the prizes of two kinds of fight with their activity switched off and on, and expects
 * double counts except for the prizes that come once.
 */
import { expect, test } from 'vitest';
import * as Activity from '../../../src/ids/activities';
import { FightType_MaterialFuben, FightType_TSLX } from '../../../src/ids/fightTypes';
import { sandboxPlayer } from '../../../testing/sandboxRole';
import { fightHostOf } from '../../../sandbox/server/handlers';

// The last number tells how many prizes at the end of the list come only once.
test.each([
  ['material dungeons', Activity.Activity_FestivalFubenDouble, FightType_MaterialFuben, 1, 0],
  ['the steps to heaven', Activity.Activity_FestivalAdventureDouble, FightType_TSLX, 10_001, 1],
])('%s bring double while an activity says so, but not what comes once', (_name, activityId, fightType, stage, once) => {
  const player = sandboxPlayer(() => {}, 100);
  const prizes = (isOn: boolean): readonly (readonly [number, number])[] => {
    player.state.switches.activities[activityId] = isOn && 1;
    return fightHostOf(fightType)!.prizes(player, stage);
  };
  const single = prizes(false);
  // With 3 prizes and once = 1, only index 2 stays single.
  const isOnce = (i: number): boolean => i >= single.length - once;
  expect(prizes(true)).toEqual(single.map(([itemId, count], i) => [itemId, isOnce(i) ? count : 2 * count]));
  // Otherwise the comparison would pass without any doubled prize.
  expect(single.length).toBeGreaterThan(once);
});
