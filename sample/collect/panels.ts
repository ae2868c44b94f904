/*
 * Shows both collecting panels half-way: the role and the two activities come first, then a notice
 * for each picture.
 */
import { Activity_KaifuCollectTask, Activity_KaifuContinueSignIn } from '../../src/ids/activities';
import { Panel_CollectTaskUI, Panel_ContinueSignInUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

function play(): void {
  playRole();
  runActivities(Activity_KaifuCollectTask, Activity_KaifuContinueSignIn);
  server.push('SignInCollectTaskNty', { received: false, positions: [1, 2, 4], signInDays: 3, taskIds: [1] });
  // Every task gets the same count of 3, whatever it asks for.
  const taskData = [1, 2, 3, 4, 5].map((ck) => ({ ck, cv: 3 }));
  // The positions leave gaps, so lit and dark pieces lie side by side.
  server.push('CollectTaskNty', { positions: [1, 2, 3, 6, 7, 10, 11, 16], received: false, taskData, taskIds: [1] });
}
export const samples: Record<number, Sample> = {
  [Panel_CollectTaskUI]: { prepare: play },
  [Panel_ContinueSignInUI]: { prepare: play },
};
