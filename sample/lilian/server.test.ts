/*
 * Plays a new role against the sandbox server and compares the last calendar that it was sent.
 */
import { expect, test } from 'vitest';
import type { Messages } from '../../src/ids/messages';
import { FightType_DailyBoss, FightType_MaterialFuben } from '../../src/ids/fightTypes';
import { sandboxPlayer } from '../../testing/sandboxRole';
import { challenge, handlers as battle } from '../battle/server/battle';
import { entered } from './server';

test('a new role has done nothing yet; each boss that it beats and each dungeon that it sweeps counts up to the limit of the day', () => {
  let calendar!: Messages['ActivityCalendarInfoNty'];
  const player = sandboxPlayer((name, fields) => {
    // The copy keeps the message as it was when sent, since the server goes on changing arrays
    // that it has pushed.
    if (name === 'ActivityCalendarInfoNty') calendar = structuredClone(fields) as typeof calendar;
  }, 100);
  entered(player);
  expect(calendar).toMatchObject({ activeVal: 0, weekActiveVal: 0, rewardIds: [], activityTimes: [] });
  for (const boss of [1, 2]) challenge(player, FightType_DailyBoss, boss);
  // Five sweeps leave a count of 3, the limit of the day. The pairs stand in the order in which
  // the deeds were first done, bosses before dungeons.
  for (const costType of [0, 63, 63, 63, 63]) battle.DungeonCleanoutReq!({ fightType: FightType_MaterialFuben, param1: 1, costType }, player);
  expect(calendar).toMatchObject({
    activeVal: 25,
    activityTimes: [
      { ck: 4, cv: 2 },
      { ck: 2, cv: 3 },
    ],
  });
});
