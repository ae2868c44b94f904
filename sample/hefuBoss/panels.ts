/*
 * Pushes fixed boss data to the client, so that the two rank panels open with something to show.
 * Both samples name boss 1 and share one preparation, which tells the bosses first and then starts
 * the activity.
 */
import { Activity_HefuBoss } from '../../src/ids/activities';
import * as Panel from '../../src/ids/panels';
import { HefuBossMgr } from '../../src/activity/hefu/boss/HefuBossMgr';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { inSeconds } from '../../testing/specialMaps';

/** One boss lives, one is killed, one has escaped. */
export const bossStates = () =>
  [1, 2, 3].map((state) => ({
    bossId: state,
    state,
    hp: state === 1 ? 600_000 : 0,
    totalHp: 1_000_000,
    nextRefreshTick: inSeconds(900),
  }));
export function tellHefuBosses(): void {
  server.push('HefuBossInfoNty', { challengeCount: 3 });
  // The manager is given the state under the name bossState, so state is taken out of the row and
  // put back renamed, with the other fields unchanged.
  HefuBossMgr.ins().initBossInfo(bossStates().map(({ state, ...boss }) => ({ ...boss, bossState: state })));
}
function playHefuBosses(): void {
  tellHefuBosses();
  runActivities(Activity_HefuBoss);
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_HefuBossRankRewardUI]: { data: { bossId: 1 }, prepare: playHefuBosses },
  [Panel.Panel_HefuBossRankUI]: { data: { bossId: 1 }, prepare: playHefuBosses },
};
