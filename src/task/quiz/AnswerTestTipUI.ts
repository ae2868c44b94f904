import { PanelUILayer } from '../../app/PanelUILayer';

/** The question of a running quiz, above everything. pending: all */
export class AnswerTestTipUI extends PanelUILayer {
  readonly pskinName = 'answerTestTipUISkin';
}
