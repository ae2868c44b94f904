/*
 * Brings a role into play for both map panels; the larger map also gets its dungeon progress,
 * pushed after the role is there.
 */
import type { Sample } from '../../testing/samples';
import { Panel_MapConfirmUI, Panel_MapUI } from '../../src/ids/panels';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

export const samples: Record<number, Sample> = {
  [Panel_MapConfirmUI]: { data: { mapId: 3 }, prepare: playRole },
  [Panel_MapUI]: {
    prepare: () => {
      playRole();
      server.push('DungeonInfoNty', { curGuanqia: 5, rewardGuanqias: [3, 4] });
    },
  },
};
