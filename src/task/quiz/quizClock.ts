/*
 * Works out from the server time which phase a question is in, and gives the panels their texts,
 * the bar and the permission to answer. Nothing is stored here: each call reads AnswerTestMgr and
 * the tables afresh.
 */
import { NetTimer } from '../../app/NetTimer';
import { SN } from '../../boot/SN';
import { GlobalUtil } from '../../common/GlobalUtil';
import type { Label, ProgressBar } from '../../platform/ui/controls';
import { AnswerTestCfg } from './AnswerTestCfg';
import { AnswerTestMgr } from './AnswerTestMgr';

interface QuizClock {
  text: string;
  /**
   * Seconds left in the phase, and the length of the whole phase for the bar.
   */
  left: number;
  of: number;
}
/** The time to answer, then the pause until the next question; after the last one nothing more comes. */
export function quizClock(): QuizClock {
  const quiz = AnswerTestMgr.ins();
  const pause = GlobalUtil.ins().getValue('quiz_count_down');
  // With an end at 100, a server time of 99.9 counts as 99 and still shows 1 second. At 100 the
  // pause begins, just when canAnswer turns false.
  const toAnswer = quiz.getQuestionTime() - Math.floor(NetTimer.ins().getServerTime());
  const toNext = Math.max(toAnswer + pause, 0);
  const answerText = (seconds: number): string => SN.GS('answertest_tip_answertime').replace('TIME', String(seconds));
  if (toAnswer >= 1) return { text: answerText(toAnswer), left: toAnswer, of: GlobalUtil.ins().getValue('quiz_answer_time') };
  const isLast = quiz.getQuestionIndex() === AnswerTestCfg.ins().getQuestionNum();
  return { text: isLast ? answerText(0) : SN.GS('answertest_tip_nexttime').replace('TIME', String(Math.floor(toNext))), left: toNext, of: pause };
}
export const canAnswer = (): boolean => {
  const quiz = AnswerTestMgr.ins();
  return quiz.getIsOpen() && !quiz.getIsSelectAnswer() && quiz.getQuestionTime() > NetTimer.ins().getServerTime();
};

export function showQuizClock(label: Label, bar: ProgressBar): void {
  const { text, left, of } = quizClock();
  if (label.text !== text) label.text = text;
  // A length of 0 would leave the bar without a range, so it counts as 1.
  bar.maximum = of || 1;
  bar.value = left;
}
export const progressText = (): string => SN.GS('answertest_tip_curprogress').replace('NUM', String(AnswerTestMgr.ins().getQuestionIndex()));
