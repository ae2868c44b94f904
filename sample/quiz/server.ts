/*
 * Plays a quiz for each player against two fixed rivals. Asking for the ranking begins it; after
 * that ask calls itself by timer, one question at a time, until end closes the quiz. Answers only
 * add to the score and never move the quiz on. The score stays after the end, because the reward
 * is worked out from it when the player asks.
 */
import type { Messages } from '../../src/ids/messages';
import { Activity_PlayAnswerTest } from '../../src/ids/activities';
import { gain, summed } from '../common/server';
import { practise } from '../lilian/server';
import { sharedPrizes } from '../play/server';
import { type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

const POINTS = 10;
const questions = rowIds('quiz_questions');
/**
 * A quiz has as many questions as all rule rows ask for together.
 */
const length = rowIds('quiz_question_rule').reduce((sum, id) => sum + number('quiz_question_rule', id, 'num'), 0);
const others = [
  { name: '文曲星', score: 2 * POINTS, fc: 320_000 },
  { name: '柳三变', score: POINTS, fc: 185_000 },
];
/**
 * index is the number of the current question from 1, and 0 means that no quiz is running. count
 * is the number of answers given, right or wrong.
 */
const state = perRole(() => ({ index: 0, answered: true, score: 0, count: 0, waitsForReward: false }));

function ranking(player: Player): Fields<Messages['QuizRankRes']>['rankData'] {
  const own = { name: player.role.roleName, score: state(player).score, fc: 100_000 };
  // The sort keeps equal scores in order and the player is listed first, so he wins ties: 0 points
  // give place 3, 10 give place 2 and 20 give place 1.
  return [own, ...others].toSorted((a, b) => b.score - a.score).map((one, i) => ({ ...one, rank: i + 1 }));
}
function tellRanks(player: Player): void {
  const rankData = ranking(player)!;
  const rank = rankData.find(({ name }) => name === player.role.roleName)!.rank;
  player.push('QuizRankNty', {
    myRank: { rank, score: state(player).score },
    rankData: rankData.map(({ name, rank, score }) => ({ name, rank, score })),
  });
}

/** Begins a quiz for a player who opens it, which the client does by asking for the ranking. */
function begin(player: Player): void {
  Object.assign(state(player), { score: 0, waitsForReward: true });
  player.push('QuizOpenNty', { open: true });
  ask(player);
}
function ask(player: Player): void {
  const quiz = state(player);
  // For a player who has left, the chain of timers stops here, and index 0 lets a later quiz begin
  // from the first question.
  if (!player.state.players.has(player)) return void (quiz.index = 0);
  if (quiz.index === length) return end(player);
  quiz.index++;
  quiz.answered = false;
  const { quiz_answer_time: answers = 0, quiz_count_down: pause = 0 } = globals;
  // The list starts again when it is shorter than the quiz: with 5 questions, index 6 gives (6 -
  // 1) % 5 = 0, the first one. The answer handler has to pick its question by the same formula.
  player.push('QuizQuestionNty', { index: quiz.index, id: questions[(quiz.index - 1) % questions.length], time: seconds() + answers });
  // unref lets the process end although a question is still due.
  setTimeout(() => ask(player), (answers + pause) * 1000).unref();
}
function end(player: Player): void {
  state(player).index = 0;
  player.push('QuizChampionNty', { championName: ranking(player)![0]!.name });
  player.push('QuizOpenNty', { open: false });
}

/**
 * A reward that was not fetched lapses with the new day.
 */
export const dawned = (player: Player): void => void Object.assign(state(player), { count: 0, waitsForReward: false });
export const entered = (player: Player): void => player.push('QuizCountNty', { count: state(player).count });
export const handlers: Handlers = {
  QuizRankReq: (_message, player) => {
    // While a reward waits, asking for the ranking shows the last result and does not begin a new
    // quiz, which would clear the score.
    if (!state(player).index && !state(player).waitsForReward) begin(player);
    return { rankData: ranking(player) };
  },
  QuizAnswerReq: ({ answerId }, player) => {
    const quiz = state(player);
    if (quiz.answered || !quiz.index) refuse('unmet');
    quiz.answered = true;
    quiz.count++;
    practise(player, 'quiz');
    if (answerId === number('quiz_questions', questions[(quiz.index - 1) % questions.length]!, 'answerId')) quiz.score += POINTS;
    player.push('QuizCountNty', { count: quiz.count });
    tellRanks(player);
  },
  QuizRankRwdReq: (_message, player) => {
    const quiz = state(player);
    if (quiz.index || !quiz.waitsForReward) refuse('unmet');
    quiz.waitsForReward = false;
    const { rank } = ranking(player)!.find(({ name }) => name === player.role.roleName)!;
    // Takes the first row whose upper bound reaches the rank, so the rows must stand in rising
    // order of upper.
    const tier = rowIds('quiz_rank_reward').find((id) => rank! <= number('quiz_rank_reward', id, 'upper'))!;
    gain(player, summed([...column<[number, number][]>('quiz_rank_reward', tier, 'display_reward'), ...sharedPrizes(Activity_PlayAnswerTest)]));
  },
};
