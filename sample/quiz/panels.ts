/*
 * Shows the quiz panels in the middle of a quiz, with a question open and a ranking in which the
 * player is second. All three panels use the same situation.
 */
import { NetTimer } from '../../src/app/NetTimer';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playRole } from '../role/panels';
import { AnswerTestMgr } from '../../src/task/quiz/AnswerTestMgr';

/** The second question of a quiz. */
function prepare(): void {
  playRole();
  const rankData = ['文曲星', '云中君', '柳三变', '青莲'].map((name, i) => ({ name, rank: i + 1, score: 40 - i * 10, fc: 186_000 }));
  server.push('QuizOpenNty', { open: true });
  // time is the moment when answering ends, 12 seconds from the server time.
  server.push('QuizQuestionNty', { index: 2, id: 2, time: Math.floor(NetTimer.ins().getServerTime()) + 12 });
  server.push('QuizRankNty', { myRank: { rank: 2, score: 30 }, rankData });
  server.push('QuizChampionNty', { championName: '文曲星' });
  server.push('QuizCountNty', { count: 12 });
  // The manager gets the rows directly, since no ranking request is answered here.
  AnswerTestMgr.ins().setAllRankDatas(rankData);
}
export const samples: Record<number, Sample> = {
  [Panel.Panel_AnswerTest]: { prepare },
  [Panel.Panel_AnswerTestRankUI]: { prepare },
  [Panel.Panel_AnswerTestRewardUI]: { prepare },
};
