/*
 * Checks the quiz from the server's messages to what the panels show and send. Time is set by hand
 * through NetTimer, and questions, rankings and the opening of the quiz are pushed as messages, so
 * the tests run through the real handler and manager. Requests are counted by name, which tells
 * whether a tap was let through.
 */
import { expect, test } from 'vitest';
import { enterTestScene, openPanel } from '../../../testing/client';
import { tap } from '../../../testing/overlays';
import { rowsOf } from '../../../testing/rows';
import { sent, server } from '../../../testing/server';
import { NetTimer } from '../../app/NetTimer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { CommonRewardItem1_IR } from '../../common/item/rewardCells';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Panel_AnswerTest, Panel_AnswerTestRewardUI } from '../../ids/panels';
import { AnswerTestCfg } from './AnswerTestCfg';
import { AnswerTestMgr } from './AnswerTestMgr';
import type { AnswerTestRewardUI } from './AnswerTestRewardUI';
import type { AnswerTestUI } from './AnswerTestUI';
import { quizClock } from './quizClock';

const NOW = 1_700_000_000;
/**
 * The id stays 1 for every question, so only the index and the end of the answering time tell one
 * from the next.
 */
const ask = (index: number, time = NOW + 5): void => server.push('QuizQuestionNty', { index, id: 1, time });

// The time to answer ends 5 seconds after NOW. At 4.5 the server time is rounded down to 4, so 1
// second is left. At 5 the pause of 5 seconds begins, and at 20 it would be -10 and is held at 0.
// Question 3 keeps the answering text, though its bar still runs through the pause.
test.each([
  [1, 0, '答题剩余5秒', 5],
  [1, 4.5, '答题剩余1秒', 1],
  [1, 5, '5秒后下一题', 5],
  [1, 20, '0秒后下一题', 0],
  [3, 5, '答题剩余0秒', 5], // the last one
])('question %i, %d seconds later: %s', (index, later, text, left) => {
  NetTimer.ins().setServerTime(NOW + later);
  ask(index);
  expect(quizClock()).toMatchObject({ text, left });
});

test('places behind the last tier win what that one does, who has no place nothing', () => {
  const reward = (count: number): object => ({ display_reward: [[1, count]] });
  // The last tier ends at place 10, yet place 500 gets its reward too; place 0 is nobody's and
  // gets an empty list.
  IntfcProxy.getCnfMgr().registerTables({ quiz_rank_reward: { 1: { lower: 1, upper: 1, ...reward(9) }, 2: { lower: 2, upper: 10, ...reward(5) } } });
  expect([0, 1, 10, 500].map((rank) => AnswerTestCfg.ins().getReward(rank))).toEqual([[], [[1, 9]], [[1, 5]], [[1, 5]]]);
});

test('a question is answered once; a refused answer can be given again, but not to the next question', () => {
  enterTestScene();
  NetTimer.ins().setServerTime(NOW);
  server.push('QuizOpenNty', { open: true });
  ask(1);
  const panel = openPanel(Panel_AnswerTest) as AnswerTestUI;
  const answers = (): number => sent('QuizAnswerReq');
  tap(panel.answerCompList[0]);
  tap(panel.answerCompList[0]);
  expect(answers()).toBe(1);
  // The refusal clears the choice while question 1 still runs, which lets the next tap send a
  // second request.
  server.last('QuizAnswerReq').refuse();
  tap(panel.answerCompList[0]);
  expect(answers()).toBe(2);
  const late = server.last('QuizAnswerReq');
  ask(2);
  tap(panel.answerCompList[0]);
  // This refusal belongs to question 1, but index 2 is current and already answered. Without the
  // comparison of the indexes it would wipe out that newer answer.
  late.refuse();
  expect([answers(), AnswerTestMgr.ins().getIsSelectAnswer()]).toEqual([3, true]);
  // The time ends exactly at the server time, and canAnswer wants it to be later.
  ask(3, NOW);
  tap(panel.answerCompList[0]); // too late
  expect(answers()).toBe(3);
});

test('a ranking that comes after the end of the quiz corrects the place and its reward', () => {
  enterTestScene();
  const ranked = (rank: number): void => server.push('QuizSelfRankNty', { myRank: { rank, score: 30 } });
  server.push('QuizOpenNty', { open: true });
  ranked(2);
  // Ending the quiz is what brings up the reward panel; the test doesn't open it itself.
  server.push('QuizOpenNty', { open: false });
  const panel = UILayerMgr.ins().getUILayer(Panel_AnswerTestRewardUI) as AnswerTestRewardUI;
  const shown = (): unknown[] => [panel.rankLabel.text, rowsOf(panel.rewardScroller, CommonRewardItem1_IR).length];
  expect(shown()).toEqual(['2', 2]);
  ranked(1);
  expect(shown()).toEqual(['1', 3]);
});

test('the reward is claimed however its window closes, and the next quiz begins without places', () => {
  enterTestScene();
  const open = (isOpen: boolean): void => server.push('QuizOpenNty', { open: isOpen });
  // The score must survive the opening that follows, whereas an opening after a finished quiz
  // resets both place and score to '0'.
  server.push('QuizSelfRankNty', { myRank: { rank: 2, score: 30 } }); // the log-in may tell it first
  open(true);
  expect(AnswerTestMgr.ins().getMyScore()).toBe('30');
  open(false);
  UILayerMgr.ins().releaseAllUILayers(); // as a fight does
  expect(sent('QuizRankRwdReq')).toBe(1);
  open(true);
  expect([AnswerTestMgr.ins().getMyRank(), AnswerTestMgr.ins().getMyScore()]).toEqual(['0', '0']);
});
