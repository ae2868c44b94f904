/*
 * Puts the two board panels and the layer reward panel into one shared state: the role first, then
 * both activities running, then the server messages that fill the boards.
 */
import * as Activity from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

/** In the third layer, with a reward waiting for the first two; and some way round the other board. */
function playBoards(): void {
  playRole();
  runActivities(Activity.Activity_KaifuHJTX, Activity.Activity_KaifuHuanjingMonopoly);
  // Cell 9 gets id 99 and the others run through 1 to 6 in turn, so cell 8 holds 3 and cell 10
  // holds 5.
  const cfgIds = Array.from({ length: 16 }, (_, cell) => (cell === 9 ? 99 : 1 + (cell % 6)));
  server.push('HuanjingtanxianNty', { curSite: 3, curLayer: 2, freeCount: 1, count: 12, cfgIds });
  server.push('HuanjingtanxianRewardNty', { rewardIds: [] });
  server.push('HuanjingMonopolyNty', { index: 6, dice: 5 });
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_HJTXUI]: { prepare: playBoards },
  [Panel.Panel_HJTXLayerRewardUI]: { prepare: playBoards },
  [Panel.Panel_HuanjingMonopolyUI]: { prepare: playBoards },
};
