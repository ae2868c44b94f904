/*
 * Shows the current question with its four answers, sends the player's choice and colours the
 * result. What was chosen lives in AnswerTestMgr and not in the panel, so it outlasts a closed
 * window. Server messages and the player's own taps both end in refresh, which draws everything
 * anew from that state; between them, update moves only the clock.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import type { BgComp } from '../../boot/ui/BgComp';
import { rewardStrip } from '../../common/item/rewardStrip';
import { GREEN_COLOR1, RED_COLOR1 } from '../../common/uiColors';
import * as Net from '../../ids/netMessages';
import { Panel_AnswerTestRankUI } from '../../ids/panels';
import { type Button, Component, type Group, type Image, type Label, type Parts, type ProgressBar, type Scroller } from '../../platform/ui/controls';
import { AnswerTestCfg } from './AnswerTestCfg';
import { AnswerTestMgr } from './AnswerTestMgr';
import { canAnswer, progressText, showQuizClock } from './quizClock';

/**
 * Colour of all answers before the choice, and afterwards of those that are neither right nor
 * picked.
 */
const PLAIN = 0x4a3018;

/** One of the four answers. */
export class AnswerCell extends Component {
  /**
   * With declare the part has a type but no field of its own, so nothing here overwrites with
   * undefined what is assigned from outside.
   */
  declare answerLabel: Label;
  declare pickedImg: Image;

  constructor() {
    super();
    this.skinName = 'answerCellSkin';
  }
}

/** The question, and what the player answers. The right answer shows once he has chosen. */
export class AnswerTestUI extends PanelUILayer {
  readonly pskinName = 'answerTestUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_ANSWERTEST_onQuizQuestionNty,
    Net.NetMsg_ANSWERTEST_onQuizOpenNty,
    Net.NetMsg_ANSWERTEST_onQuizSelfRankNty,
    Net.NetMsg_ANSWERTEST_onQuizRankNty,
    Net.NetMsg_ANSWERTEST_onQuizChampionNty,
    Net.NetMsg_ANSWERTEST_onQuizCountNty,
  ];
  declare bgComp?: BgComp;
  declare waitLabel: Label;
  declare quizGrp: Group;
  declare progressLabel: Label;
  declare questionLabel: Label;
  /**
   * The order matters: the cell at index i shows answers[i] and stands for answer id i + 1.
   */
  declare answerCompList: Parts<AnswerCell>;
  declare timeLabel: Label;
  declare timeBar: ProgressBar;
  declare rankLabel: Label;
  declare scoreLabel: Label;
  declare countLabel: Label;
  declare championLabel: Label;
  declare rewardScroller: Scroller;
  declare rankBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    // Answer ids count from 1, because 0 stands for no answer in AnswerTestMgr.
    this.answerCompList.forEach((cell, i) => this.bindTap(cell, () => this.answer(i + 1)));
    this.bindPanel(this.rankBtn, Panel_AnswerTestRankUI);
    // The displayed reward comes from the tables and not from the state of the quiz, so it is
    // filled once and left out of refresh.
    rewardStrip(this.rewardScroller, AnswerTestCfg.ins().getDisplayReward(), { irsn: 'reward_item04', gap: 8 });
    this.requestMsg(Net.NetMsg_ANSWERTEST_QuizRank, undefined);
  }

  /** A refused answer can be given again, also in a panel that was closed meanwhile, unless the next question has come. */
  private answer(answerId: number): void {
    const quiz = AnswerTestMgr.ins();
    if (!canAnswer()) return;
    // Kept for the refusal, which may arrive when another question is already on the screen.
    const question = quiz.getQuestionIndex();
    quiz.setAnswerIdx(answerId);
    // Set before the request goes out: a second tap then fails in canAnswer, and the refresh below
    // can show the right answer without waiting for the server.
    quiz.setIsSelectAnswer(true);
    this.refresh();
    NetMsgHdlr.ins().requestMsg(Net.NetMsg_ANSWERTEST_QuizAnswer, { answerId }, null, null, () => {
      if (quiz.getQuestionIndex() !== question) return;
      // Taking back the choice makes canAnswer true again if time is left. This has to happen even
      // when the panel is closed; only the drawing needs an open one.
      quiz.setAnswerIdx(0);
      quiz.setIsSelectAnswer(false);
      if (!this.closed) this.refresh();
    });
  }

  protected override refresh(): void {
    const quiz = AnswerTestMgr.ins();
    // An open quiz has index 0 until its first question comes, and shows the waiting text until
    // then.
    const isRunning = quiz.getIsOpen() && quiz.getQuestionIndex() > 0;
    this.quizGrp.visible = isRunning;
    this.waitLabel.visible = !isRunning;
    this.rankLabel.text = quiz.getMyRank();
    this.scoreLabel.text = quiz.getMyScore();
    this.countLabel.text = String(quiz.getAnswerCount());
    this.championLabel.text = quiz.getChampionName() || '—';
    if (isRunning) this.refreshQuestion();
  }
  private refreshQuestion(): void {
    const quiz = AnswerTestMgr.ins();
    const cfg = AnswerTestCfg.ins();
    const answers = cfg.getAnswers(quiz.getQuestionId());
    this.progressLabel.text = progressText();
    this.questionLabel.text = cfg.getQuestion(quiz.getQuestionId());
    this.answerCompList.forEach((cell, i) => {
      const isPicked = quiz.getAnswerIdx() === i + 1;
      const isRight = cfg.getAnswerId(quiz.getQuestionId()) === i + 1;
      cell.answerLabel.text = answers[i];
      cell.pickedImg.visible = isPicked;
      // If 3 is right and the player picked 2, cell 3 turns green, cell 2 red and the others stay
      // plain. If he picked 3, there is only the green one.
      cell.answerLabel.textColor = !quiz.getIsSelectAnswer() ? PLAIN : isRight ? GREEN_COLOR1 : isPicked ? RED_COLOR1 : PLAIN;
    });
    showQuizClock(this.timeLabel, this.timeBar);
  }
  override update(dt: number): void {
    super.update(dt);
    // The visibility set by refresh serves as the sign that a question is running.
    if (this.quizGrp.visible) showQuizClock(this.timeLabel, this.timeBar);
  }
}
