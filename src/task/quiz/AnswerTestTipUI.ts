/*
 * Shows the progress and the clock of the running quiz, and leads to its panel on a tap. A new
 * question redraws both, while each frame moves on only the clock, because the progress text
 * depends on the question index alone.
 */
import { fitScreen } from '../../hud/fit';
import { PanelUILayer } from '../../app/PanelUILayer';
import { UILayerMgr } from '../../app/UILayerMgr';
import { openPanel } from '../../common/openPanel';
import { NetMsg_ANSWERTEST_onQuizQuestionNty } from '../../ids/netMessages';
import { Panel_AnswerTest } from '../../ids/panels';
import type { Group, Label, ProgressBar } from '../../platform/ui/controls';
import { progressText, showQuizClock } from './quizClock';

/** While a quiz runs: its progress above everything, and the way to it. */
export class AnswerTestTipUI extends PanelUILayer {
  readonly pskinName = 'answerTestTipUISkin';
  protected override readonly redrawsOn = [NetMsg_ANSWERTEST_onQuizQuestionNty];
  declare tipGrp: Group;
  declare progressLabel: Label;
  declare timeLabel: Label;
  declare timeBar: ProgressBar;

  protected override initCommon(): void {
    this.bindTap(this.tipGrp, () => {
      // A quiz panel that is already there is left alone instead of being opened again.
      if (!UILayerMgr.ins().hasUILayer(Panel_AnswerTest)) openPanel(Panel_AnswerTest);
    });
    // Both callbacks add to the position, so they must be given a difference and not a coordinate.
    fitScreen(
      (more) => (this.x += more),
      (more) => (this.y += more),
    );
  }
  protected override refresh(): void {
    this.progressLabel.text = progressText();
    showQuizClock(this.timeLabel, this.timeBar);
  }
  override update(dt: number): void {
    super.update(dt);
    showQuizClock(this.timeLabel, this.timeBar);
  }
}
