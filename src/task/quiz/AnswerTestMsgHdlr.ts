/*
 * Carries the quiz messages of the server into `AnswerTestMgr`, from which the panels read, and
 * declares what the player can request. The push that opens or ends the quiz goes through
 * `switchQuiz`, which also moves the tip and may open the reward; the other pushes only store what
 * they bring.
 */
import { MsgHdlr, push, request } from '../../boot/MsgHdlr';
import { SN } from '../../boot/SN';
import { SubLayer_AnswerTestTip } from '../../hud/values';
import { openPanel } from '../../common/openPanel';
import { LocalMsg_MainTopUI_CloseSubUILayer, LocalMsg_MainTopUI_OpenSubUILayer } from '../../ids/localMessages';
import * as Net from '../../ids/netMessages';
import { Panel_AnswerTestRewardUI } from '../../ids/panels';
import { AnswerTestMgr } from './AnswerTestMgr';

/**
 * This is the getter and not an instance, so each message asks for the present one.
 */
const quiz = AnswerTestMgr.ins;

/** The tip over the HUD is there as long as the quiz; in the end its reward waits for who took part. */
function switchQuiz(open: boolean): void {
  // Must be read before `setIsOpen` overwrites the flag. A repeated end finds it false and opens
  // no second reward.
  const hasEnded = quiz().getIsOpen() && !open;
  quiz().setIsOpen(open);
  SN.DLM(open ? LocalMsg_MainTopUI_OpenSubUILayer : LocalMsg_MainTopUI_CloseSubUILayer, { id: SubLayer_AnswerTestTip });
  // The place is a text, "0" for none, hence the conversion. It is still there because ending the
  // quiz keeps the places.
  if (hasEnded && Number(quiz().getMyRank())) openPanel(Panel_AnswerTestRewardUI);
}

export class AnswerTestMsgHdlr extends MsgHdlr {
  static override requests = {
    [Net.NetMsg_ANSWERTEST_QuizAnswer]: request('QuizAnswerReq', (p: { answerId: number }) => p),
    [Net.NetMsg_ANSWERTEST_QuizRankRwd]: request('QuizRankRwdReq'),
    [Net.NetMsg_ANSWERTEST_QuizRank]: request('QuizRankReq', undefined, ({ rankData }) => quiz().setAllRankDatas(rankData)),
  };
  static override pushes = {
    [Net.NetMsg_ANSWERTEST_onQuizQuestionNty]: push('QuizQuestionNty', ({ index, id, time }) => quiz().setQuestion(index, id, time)),
    [Net.NetMsg_ANSWERTEST_onQuizOpenNty]: push('QuizOpenNty', ({ open }) => switchQuiz(open)),
    [Net.NetMsg_ANSWERTEST_onQuizSelfRankNty]: push('QuizSelfRankNty', ({ myRank }) => quiz().setMyRank(myRank)),
    [Net.NetMsg_ANSWERTEST_onQuizRankNty]: push('QuizRankNty', ({ myRank, rankData }) => {
      quiz().setMyRank(myRank);
      quiz().setRankData(rankData);
    }),
    [Net.NetMsg_ANSWERTEST_onQuizChampionNty]: push('QuizChampionNty', ({ championName }) => quiz().setChampionName(championName)),
    [Net.NetMsg_ANSWERTEST_onQuizCountNty]: push('QuizCountNty', ({ count }) => quiz().setAnswerCount(count)),
  };
}
