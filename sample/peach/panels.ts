/*
 * Shows the peach party with its activity running, one gift taken and no free fertilizing left.
 */
import { Activity_KaifuPeachParty } from '../../src/ids/activities';
import { Panel_PeachPartyUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function play(): void {
  playRole();
  runActivities(Activity_KaifuPeachParty);
  // The grades run 1, 2, 3, 4, 5, 1, 2, 3, so each of the five is seen.
  const peach = Array.from({ length: 8 }, (_, ck) => ({ ck, cv: 1 + (ck % 5) }));
  server.push('PeachUserInfoNty', { info: { pickTimes: 130, gifts: [1], peach, freeFertilizationTimes: 0 } });
}
export const samples: Record<number, Sample> = { [Panel_PeachPartyUI]: { prepare: play } };
