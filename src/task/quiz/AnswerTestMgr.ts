import type { Messages } from '../../ids/messages';
import { withProps } from '../../platform/withProps';
import { singlePerLogin, singleState } from '../../platform/single';

type MyRank = Messages['QuizMyRank'];
type PushedRank = Messages['QuizRankNty']['rankData'][number];
type ListedRank = Messages['QuizRankRes']['rankData'][number];

const noPlaces = () => ({
  myRank: null as MyRank | null,
  rankData: [] as readonly PushedRank[],
  allRankDatas: [] as readonly ListedRank[] | null,
});
/** The quiz that runs, and its ranking. */
const currentQuiz = singlePerLogin(() => ({
  /** The number of the question, 1 for the first. */
  questionIndex: -1,
  questionId: 1,
  /** Server seconds at which the time to answer ends. */
  questionTime: -1,
  answerIdx: 0,
  /** The present question is answered. */
  flag: false,
  isOpen: false,
  isOver: false,
  ...noPlaces(),
}));

/** The quiz: one question after the other for everybody, and who has answered best. */
export class AnswerTestMgr {
  static ins = singleState(() => new AnswerTestMgr());
  private championName = '';
  private answerCount = 0;

  clear(): void {
    this.championName = '';
    this.answerCount = 0;
  }

  private get quiz(): ReturnType<typeof currentQuiz> {
    return currentQuiz();
  }
  setQuestion(index: number, id: number, time: number): void {
    withProps(this.quiz, { questionIndex: index, questionId: id, questionTime: time, answerIdx: 0, flag: false });
  }
  getQuestionIndex = (): number => this.quiz.questionIndex;
  getQuestionId = (): number => this.quiz.questionId;
  getQuestionTime = (): number => this.quiz.questionTime;
  /** Notes which of the four answers the player has picked, from 1 on; 0 for none. */
  setAnswerIdx(answerIdx: number): void {
    this.quiz.answerIdx = answerIdx;
  }
  getAnswerIdx = (): number => this.quiz.answerIdx;
  setIsSelectAnswer(flag: boolean): void {
    this.quiz.flag = flag;
  }
  getIsSelectAnswer = (): boolean => this.quiz.flag;
  /** The places stay until the next quiz begins. */
  setIsOpen(isOpen: boolean): void {
    const { quiz } = this;
    if (isOpen && quiz.isOver) withProps(quiz, noPlaces());
    quiz.isOver = !isOpen && (quiz.isOpen || quiz.isOver);
    quiz.isOpen = isOpen;
  }
  getIsOpen(): boolean {
    return this.quiz.isOpen;
  }

  setMyRank(myRank: MyRank | null): void {
    this.quiz.myRank = myRank;
  }
  getMyRank = (): string => String(this.quiz.myRank?.rank ?? 0);
  getMyScore = (): string => String(this.quiz.myRank?.score ?? 0);
  setRankData(rankData: readonly PushedRank[]): void {
    this.quiz.rankData = rankData;
  }
  getRankRoleData = (): readonly PushedRank[] => this.quiz.rankData;
  setAllRankDatas(rankData: readonly ListedRank[] | null): void {
    this.quiz.allRankDatas = rankData;
  }
  getAllRankRoleData = (): readonly ListedRank[] => this.quiz.allRankDatas ?? [];

  setChampionName(championName: string): void {
    this.championName = championName;
  }
  getChampionName = (): string => this.championName;
  /** Answers that the player has given in all quizzes; they unlock goods of the quiz shop. */
  setAnswerCount(answerCount: number): void {
    this.answerCount = answerCount;
  }
  getAnswerCount = (): number => this.answerCount;
}
