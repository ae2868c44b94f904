/*
 * Checks the sandbox's activities from both ends: the switches and claims of the server against
 * what the client's `act` then reports, and the programme of each kind of server over 40 days.
 */
import { expect, test } from 'vitest';
import { playInSandbox } from '../../../testing/sandboxRole';
import { NetTimer } from '../../../src/app/NetTimer';
import { act } from '../../../src/activity/base/act';
import { countOf } from '../../common/server';
import * as calendar from './calendar';
import { planned } from '../../../sandbox/server/handlers';
import { seconds } from '../../../sandbox/server/state';
import { handlers, taken } from './claims';
import { scheduled } from './programme';

const REWARDED = 1003;

test('a switch opens an activity, moves its day and ends it; its rewards come once', () => {
  const player = playInSandbox([calendar]);
  player.state.switches.activities = { [REWARDED]: false };
  calendar.switched(player);
  const claim = (): unknown => handlers.KaifuActivityGetReq!({ activityId: REWARDED, cfgId: 1 }, player);
  expect(act(REWARDED).isOpen()).toBe(false);
  expect(claim).toThrow();
  // Plan 2 replaces the `false`, and three days have passed: as the first day counts as 1, the
  // client must see day 4.
  Object.assign(player.state.switches, { activities: { [REWARDED]: 2 }, days: 3 });
  NetTimer.ins().setServerTime(seconds());
  calendar.switched(player);
  expect([act(REWARDED).plan(), act(REWARDED).day()]).toEqual([2, 4]);
  const before = countOf(player, 1001);
  claim();
  expect(claim).toThrow();
  // Measured after the refused second claim too, so 10 shows that it gave nothing more.
  expect([countOf(player, 1001) - before, taken(player, REWARDED)]).toEqual([10, [1]]);
  player.state.switches.activities = { [REWARDED]: false };
  calendar.switched(player);
  expect(act(REWARDED).isOpen()).toBe(false);
});

test.each(['opening', 'merged', 'festival'] as const)('on a server of the kind "%s" a few activities run a day, and each gets its turn', (kind) => {
  const days = Array.from({ length: 40 }, (_, day) => scheduled(kind, day));
  // Distinct ids over all days must be as many as those planned: none is left out.
  expect(new Set(days.flatMap((day) => [...day.keys()])).size).toBe(new Map(planned(kind)).size);
  expect(Math.max(...days.map(({ size }) => size))).toBeLessThan(20);
});
