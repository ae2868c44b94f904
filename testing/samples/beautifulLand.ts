/*
 * Opens the tip of the festival's beautiful land with id 2, after playing the role and starting
 * the activity that it belongs to.
 */
import { Activity_FestivalBeautifulLand } from '../../src/ids/activities';
import { Panel_FestivalSunvoTipUI } from '../../src/ids/panels';
import { runActivities } from '../activities';
import type { Sample } from '../samples';
import { playRole } from './role';

export const samples: Record<number, Sample> = {
  [Panel_FestivalSunvoTipUI]: {
    data: { id: 2 },
    prepare: () => {
      playRole();
      runActivities(Activity_FestivalBeautifulLand);
    },
  },
};
