/*
 * Prepares the contest's panels in two situations: finals with bets open, and qualifying rounds
 * with three fights behind the player. Both start from the cup's own sample and then push the
 * contest's messages over it. The table at the end picks one of them for each panel and adds the
 * data it opens with.
 */
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { cupMembers, cupRounds, playTXDY } from '../txdy/panels';

/** The quarter-finals take bets. */
export function playTTBZFinals(state = 50): void {
  playTXDY();
  server.push('TiantingInfoNty', { isOpen: true, isFinally: true });
  server.push('TiantingStateNty', { state, endTick: Math.floor(Date.now() / 1000) + 90 });
  server.push('TiantingInitNty', { memInfos: cupMembers });
  server.push('TiantingDetailedInfoNty', cupRounds);
}
/**
 * Called without an argument, so the finals stand at state 50, one of the phases in which the
 * server takes bets.
 */
const prepare = (): void => playTTBZFinals();
const now = (): number => Math.floor(Date.now() / 1000);
/**
 * Amounts rise with the position: 100, 200 and 300.
 */
const reward = [3, 1001, 2].map((ck, i) => ({ ck, cv: 100 * (i + 1) }));
/** Three fights have been fought, and others have better scores. */
export function playTTBZRound(): void {
  playTXDY();
  server.push('TiantingInfoNty', { isOpen: true, endTick: now() + 900, enterCnt: 3, king: cupMembers.slice(0, 3) });
  server.push('TiantingStateNty', { state: 11, endTick: now() + 900 });
  // `ago` is in seconds before now. The two wins and one loss below give 20 + 5 + 20, the score of
  // 45 that is pushed with them.
  const log = (name: string, isSuc: boolean, isAttr: boolean, ago: number) => ({
    roleId: 3,
    name,
    isSuc,
    isAttr,
    score: isSuc ? 20 : 5,
    tick: now() - ago,
  });
  const logs = [log('陆长庚', true, true, 600), log('白玉京', false, true, 60), log('花想容', true, false, 300)];
  server.push('TiantingPersonalInfoNty', { score: 45, rank: 4, logs });
  // Eight rows whose scores fall by 15, from 120 down to 15.
  const ranks = cupMembers.slice(0, 8).map(({ name, fighting }, i) => ({ rank: i + 1, name, fighting, score: 120 - 15 * i }));
  server.push('TiantingViewRankNty', { ranks, myRank: 4, myScore: 45 });
}

export const samples: Record<number, Sample> = {
  [Panel.Panel_TTBZYazhuUI]: { data: { resultIdx: 0 }, prepare },
  [Panel.Panel_TTBZBetUI]: { data: { resultIdx: 81 }, prepare },
  [Panel.Panel_TTBZRankRewardUI]: { prepare: playTTBZRound },
  [Panel.Panel_TTBZMatchUI]: { prepare: playTTBZRound },
  [Panel.Panel_TTBZRecordUI]: { prepare: playTTBZRound },
  [Panel.Panel_TTBZRewardUI]: { data: { tianting_end_nty: { ownerRank: 4, ownerScore: 45, reward } }, prepare: playTTBZRound },
  [Panel.Panel_TTBZRewardFinalUI]: {
    data: { tianting_end_nty: { isFinals: true, king: cupMembers.slice(0, 3), reward } },
    prepare: playTTBZRound,
  },
};
