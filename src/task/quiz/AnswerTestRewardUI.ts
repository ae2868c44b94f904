/*
 * Shows the place and score a player has in the quiz, with the reward of that place. Both ranking
 * messages redraw it, so a result that arrives while the panel stands open corrects the labels and
 * the cells. The button does nothing but close the panel, since the claim hangs on the closing.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import { NetMsgHdlr } from '../../boot/NetMsgHdlr';
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import { rewardStrip } from '../../common/item/rewardStrip';
import { NetMsg_ANSWERTEST_onQuizRankNty, NetMsg_ANSWERTEST_onQuizSelfRankNty, NetMsg_ANSWERTEST_QuizRankRwd } from '../../ids/netMessages';
import { forThisLogin } from '../../platform/single';
import type { Button, Label, Scroller } from '../../platform/ui/controls';
import { AnswerTestCfg } from './AnswerTestCfg';
import { AnswerTestMgr } from './AnswerTestMgr';

const CELLS = 3;

/** What the place in the quiz has won. However it closes, the reward is claimed. */
export class AnswerTestRewardUI extends PanelUILayer {
  readonly pskinName = 'answerRewardUISkin';
  protected override readonly redrawsOn = [NetMsg_ANSWERTEST_onQuizSelfRankNty, NetMsg_ANSWERTEST_onQuizRankNty];
  declare bgComp?: BgComp;
  declare rankLabel: Label;
  declare scoreLabel: Label;
  declare rewardScroller: Scroller;
  declare drawBtn: Button;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    this.bindTap(this.drawBtn, () => this.close());
    this.onClose(forThisLogin(() => NetMsgHdlr.ins().requestMsg(NetMsg_ANSWERTEST_QuizRankRwd, undefined)));
  }
  protected override refresh(): void {
    const quiz = AnswerTestMgr.ins();
    this.rankLabel.text = quiz.getMyRank();
    this.scoreLabel.text = quiz.getMyScore() + SN.GS('minute_s');
    // The place is kept as text and has to become a number for the tier lookup. '0', which means
    // no place, yields an empty list. A longer reward is cut to CELLS entries, the same count the
    // strip is centred for.
    const reward = AnswerTestCfg.ins().getReward(Number(quiz.getMyRank())).slice(0, CELLS);
    rewardStrip(this.rewardScroller, reward, { irsn: 'reward_item04', gap: 8, centre: [CELLS, 84, 8] });
  }
}
