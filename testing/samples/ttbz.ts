import * as Panel from '../../src/ids/panels';
import type { Sample } from '../samples';
import { server } from '../server';
import { cupMembers, cupRounds, playTXDY } from './txdy';

/** The quarter-finals take bets. */
export function playTTBZFinals(state = 50): void {
  playTXDY();
  server.push('TiantingInfoNty', { isOpen: true, isFinally: true });
  server.push('TiantingStateNty', { state, endTick: Math.floor(Date.now() / 1000) + 90 });
  server.push('TiantingInitNty', { memInfos: cupMembers });
  server.push('TiantingDetailedInfoNty', cupRounds);
}
const prepare = (): void => playTTBZFinals();

export const samples: Record<number, Sample> = {
  [Panel.Panel_TTBZYazhuUI]: { data: { resultIdx: 0 }, prepare },
  [Panel.Panel_TTBZBetUI]: { data: { resultIdx: 81 }, prepare },
};
