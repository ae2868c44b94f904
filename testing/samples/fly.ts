/*
 * Samples for two ascension panels that share the state from playFly: role and bag first, then one
 * push with the whole progress.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../samples';
import { server } from '../server';
import { fillBag } from './common';
import { playRole } from './role';

/** Six times ascended, with points left for a talent. */
export function playFly(): void {
  playRole();
  fillBag();
  // Pairs of talent and level, so 101 is at level 5. They belong to page 1, the page that the push
  // also names as current.
  const talentLv = [
    { ck: 101, cv: 5 },
    { ck: 102, cv: 1 },
    { ck: 201, cv: 3 },
  ];
  server.push('FlyFeishengInfoNty', {
    lv: 6,
    exp: 460,
    convertTimes: [{ ck: 1, cv: 4 }],
    hunliStage: 2,
    hunliLv: 7,
    talentInfo: { page: 1, resetCount: 0, talent: [{ page: 1, talentLv }] },
  });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_FlyUI]: { prepare: playFly },
  [Panel.Panel_FlyUpDetailUI]: { prepare: playFly },
};
