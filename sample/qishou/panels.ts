/*
 * Pushes two beasts and six soul fires, then lists the panels that show them. raiseQishous holds
 * the beasts' own state and can be used alone; play puts the role and the bag before it.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { fillBag } from '../common/panels';
import { playRole } from '../role/panels';

/** The first beast is well fed and its spirit awake; the second has just come. */
export function raiseQishous(): void {
  server.push('KaifuTimeNty', { openServerDays: 3 });
  server.push('TmQishouNty', {
    info: [
      { id: 1, lv: 6, exp: 30, stage: 2, stageExp: 20, shoulingLv: 2 },
      { id: 2, lv: 1, exp: 0, stage: 0, stageExp: 0, shoulingLv: 0 },
    ],
    curExp: 80,
    dailyExp: 100,
  });
  // Fire 1 is at level 3 and the others at 2, which fits the order of raising: it has gained its
  // level and handed over to fire 2.
  server.push('TmHunhuoNty', { info: { id: 2, exp: 20, lvs: [1, 2, 3, 4, 5, 6].map((ck) => ({ ck, cv: ck === 1 ? 3 : 2 })) } });
}

function play(): void {
  playRole();
  fillBag();
  raiseQishous();
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_GetSyDanUI]: { prepare: play },
  [Panel.Panel_QishouShoulingUI]: { prepare: play },
  [Panel.Panel_QishouHunhuoUI]: { prepare: play },
  [Panel.Panel_QishouHunhuoDetailUI]: { prepare: play },
  [Panel.Panel_QishouZizhiUI]: { data: { selIndex: 1 }, prepare: play },
  [Panel.Panel_QishouGongmingUI]: { prepare: play },
};
