import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playPartners } from '../partner/panels';
import { playPets } from '../pet/panels';

/** A bond of each kind is ready, one of pets is active. */
function playBonds(): void {
  playPets();
  playPartners();
  server.push('petJibanNty', { jibanIds: [1] });
  server.push('PartnerJibanNty', { jibanIds: [4] });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_JibanUI]: { prepare: playBonds },
  [Panel.Panel_PartnerJibanTipUI]: { data: { jibanId: 5, auxId: 5 }, prepare: playBonds },
  [Panel.Panel_PetJibanTipUI]: { data: { jibanId: 2, auxId: 4 }, prepare: playBonds },
};
