/*
 * Shows the ranking of the quiz together with the player's own place and score. The rows live in
 * one collection: `fill` puts the list held by `AnswerTestMgr` into it, and `ask` requests a new
 * list and fills again after the answer. Own place and score are read only in `initCommon`, so
 * later messages leave them as they are.
 */
import { PanelUILayer } from '../../app/PanelUILayer';
import type { BgComp } from '../../boot/ui/BgComp';
import { ordinal, REWARD_COLORS } from '../../common/rank/place';
import { RankUtil } from '../../common/rank/RankUtil';
import { SN } from '../../boot/SN';
import { getShortFcValueStr } from '../../common/uiFormat';
import { NetMsg_ANSWERTEST_onQuizRankNty, NetMsg_ANSWERTEST_QuizRank } from '../../ids/netMessages';
import { ArrayCollection, type Image, ItemRenderer, type Label, type Scroller } from '../../platform/ui/controls';
import { AnswerTestMgr } from './AnswerTestMgr';

interface RankRow {
  roledata: { name: string; rank: number; score: number; fc: number };
}
const OTHER_PLACES = 0x7a5d2e;
const NAME_COLOR = 0x4a3018;

/** Somebody who takes part. */
export class answerTestRankItem_IR extends ItemRenderer<RankRow> {
  declare bgImg: Image;
  declare rankLabel: Label;
  declare nameLabel: Label;
  declare fcLabel: Label;
  declare scoreLabel: Label;

  override dataChanged(): void {
    const { rank, name, fc, score } = this.data.roledata;
    // Place 1 takes colour 0 and place 3 colour 2; from place 4 on the plain colours below apply.
    const medal = rank <= 3 ? REWARD_COLORS[rank - 1] : undefined;
    this.bgImg.source = rank % 2 ? '108paihangdi1' : '108paihangdi2';
    this.rankLabel.text = String(rank);
    this.rankLabel.textColor = medal ?? OTHER_PLACES;
    this.nameLabel.text = name;
    this.nameLabel.textColor = medal ?? NAME_COLOR;
    this.fcLabel.text = getShortFcValueStr(fc);
    this.scoreLabel.text = String(score);
  }
}

/** Who has answered best so far. */
export class AnswerTestRankUI extends PanelUILayer {
  readonly pskinName = 'answerTestRankUISkin';
  declare bgComp?: BgComp;
  declare rankScroller: Scroller;
  declare selfRankLabel: Label;
  declare selfScoreLabel: Label;
  private readonly rows = new ArrayCollection<RankRow>();

  protected override initCommon(): void {
    const quiz = AnswerTestMgr.ins();
    const place = quiz.getMyRank();
    this.bindFrame(this.bgComp);
    this.bindList(this.rankScroller, { dp: this.rows, ir: answerTestRankItem_IR, irsn: 'answerRank_item' });
    // The place comes as a text, so it is converted for `ordinal`.
    this.selfRankLabel.text = RankUtil.isOutOfRank(place) ? SN.GS('rank_out_of_rank') : ordinal(Number(place));
    this.selfScoreLabel.text = quiz.getMyScore();
    // Shows the list already held, if there is one, until the answer comes.
    this.fill();
    this.ask();
  }
  protected override regNetMsgHdlrs(): void {
    // The pushed ranking is kept apart from the list shown here, so it only prompts a new request.
    this.addNetMsgHdlr(NetMsg_ANSWERTEST_onQuizRankNty, () => this.ask());
  }
  private ask(): void {
    // `fill` reads the manager and not the answer, so the list must be stored there before this
    // callback runs.
    this.requestMsg(NetMsg_ANSWERTEST_QuizRank, undefined, () => this.fill());
  }
  private fill(): void {
    this.rows.replaceAll(
      AnswerTestMgr.ins()
        .getAllRankRoleData()
        .map((roledata) => ({ roledata })),
    );
  }
}
