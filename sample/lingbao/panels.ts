/*
 * Opens the treasure panel on a played role with two entries of the same type, one active and one
 * still to be activated.
 */
import { Panel_LingbaoUI } from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';

export const samples: Record<number, Sample> = {
  [Panel_LingbaoUI]: {
    prepare: () => {
      playRole();
      server.push('LingbaoInfoNty', {
        lingbaoInfo: [
          { id: 1, type: 2, isActive: true, count: 1 },
          { id: 2, type: 2, isActive: false, count: 1 },
        ],
      });
    },
  },
};
