import type { RewardList } from '../../common/item/records';
import { TableCfg } from '../../common/TableCfg';
import { Activity_PlayAnswerTest } from '../../ids/activities';
import { single } from '../../platform/single';
import { PlayActivityCfg } from '../play/PlayActivityCfg';

const QUESTIONS = 'quiz_questions';
const REWARDS = 'quiz_rank_reward';
const RULES = 'quiz_question_rule';

export class AnswerTestCfg extends TableCfg {
  static ins = single(() => new AnswerTestCfg());

  getAllQuestionIds = (): number[] => this.ids(QUESTIONS);
  getQuestion = (id: number): string => this.col(QUESTIONS, id, 'question', '');
  /** The right answer, 1 to 4. */
  getAnswerId = (id: number): number => this.col(QUESTIONS, id, 'answerId', 0);
  getAnswers = (id: number): string[] => [1, 2, 3, 4].map((i) => this.col(QUESTIONS, id, `answer${i}`, ''));
  /** Places behind the last tier win what that one does; who has no place wins nothing. */
  getReward(rank: number): RewardList {
    const ids = this.ids(REWARDS);
    const edge = (id: number, column: string): number => this.col(REWARDS, id, column, 0);
    const tier = ids.find((id, i) => edge(id, 'lower') <= rank && (edge(id, 'upper') >= rank || i === ids.length - 1));
    return tier === undefined ? [] : this.col<RewardList>(REWARDS, tier, 'display_reward', []);
  }
  /** What the quiz can bring. */
  getDisplayReward = (): RewardList => PlayActivityCfg.ins().getReward(Activity_PlayAnswerTest);
  /** Questions of one quiz. */
  getQuestionNum = (): number => this.ids(RULES).reduce((sum, id) => sum + this.col(RULES, id, 'num', 0), 0);
}
