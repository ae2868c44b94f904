import * as Panel from '../../src/ids/panels';
import type { Sample } from '../samples';
import { server } from '../server';
import { cupMembers, cupRounds, playTXDY } from './txdy';

/** Bets on the quarter-finals are open for the last minutes; one was placed on the first. */
export function playKfbzCup(info: object = {}): void {
  playTXDY();
  server.push('CrossOverlordEliminationGameNty', { roleIds: cupMembers.map(({ id }) => id), memInfos: cupMembers, ...cupRounds });
  server.push('KfbzInfoNty', { state: 53, bets: [{ resultIdx: 41, betUserIndex: 1, betType: 2 }], ...info });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_KfbzBetUI]: { data: { resultIdx: 42 }, prepare: () => playKfbzCup() },
};
