import type { Sample } from '../samples';
import { Panel_MapConfirmUI, Panel_MapUI } from '../../src/ids/panels';
import { server } from '../server';
import { playRole } from './role';

export const samples: Record<number, Sample> = {
  [Panel_MapConfirmUI]: { data: { mapId: 3 }, prepare: playRole },
  [Panel_MapUI]: {
    prepare: () => {
      playRole();
      server.push('DungeonInfoNty', { curGuanqia: 5, rewardGuanqias: [3, 4] });
    },
  },
};
