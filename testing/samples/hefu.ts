import type { Sample } from '../samples';
import { Activity_HefuArenaRank, Activity_HefuScoreRank } from '../../src/ids/activities';
import { Panel_HefuActivityUI } from '../../src/ids/panels';
import { runActivities } from '../activities';
import { server } from '../server';

function playMerged(): void {
  runActivities(Activity_HefuArenaRank, Activity_HefuScoreRank);
  server.push('HefuArenaRankNty', { maxRank: 8 });
}
export const samples: Record<number, Sample> = {
  [Panel_HefuActivityUI]: { prepare: playMerged },
};
