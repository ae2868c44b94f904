/*
 * Shows the rank rewards of boss 1 in a sample, after pushing the boss states with 7 challenges
 * left and starting the activity.
 */
import { Activity_FestivalBoss } from '../../src/ids/activities';
import { Panel_FestivalBossRankRewardUI } from '../../src/ids/panels';
import { runActivities } from '../../testing/activities';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { bossStates } from '../hefuBoss/panels';

/**
 * Also called by the festival sample, which starts the activities itself.
 */
export const tellFestivalBosses = (): void => server.push('LiuyiInfoNty', { infos: bossStates(), challengeCount: 7 });

export const samples: Record<number, Sample> = {
  [Panel_FestivalBossRankRewardUI]: {
    data: { bossId: 1 },
    prepare: () => {
      tellFestivalBosses();
      runActivities(Activity_FestivalBoss);
    },
  },
};
