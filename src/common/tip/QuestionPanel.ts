import { PanelUILayer } from '../../app/PanelUILayer';
import type { Button, CheckBox } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';

type Answer = (() => void) | null | undefined;

/** What becomes of the answer. */
export interface Answers {
  thisObject?: unknown;
  confirmFunc?: Answer;
  cancelFunc?: Answer;
  /** Gets the state of the check box when the player confirms. */
  noTipFunc?: ((ticked: boolean) => void) | null;
  /** The question as it would be asked at this moment; nothing once it has lost its point. */
  now?: () => Answers | undefined;
}

/** Seconds in which a question that has just changed takes no answer, so that the player reads it first. */
const READING = 1;

/** A question. It closes before it calls back, so that a callback may ask again. */
export abstract class QuestionPanel<Data extends Answers> extends PanelUILayer<Data> {
  declare noTipCheck?: CheckBox;
  /** Seconds until the buttons answer again. */
  private resting = 0;

  /** They rest after a change. */
  protected abstract get answerBtns(): readonly Button[];
  /** Draws the record, and draws it again when the question has changed. */
  protected abstract showQuestion(): void;

  protected confirm(): void {
    const ticked = !!this.noTipCheck?.selected;
    this.answer(({ noTipFunc, confirmFunc, thisObject }) => () => {
      noTipFunc?.call(thisObject, ticked);
      confirmFunc?.call(thisObject);
    });
  }
  /** `pick` tells what the answer does. What does something waits until the player has read the question as it is now. */
  protected answer(pick: (data: Data) => Answer): void {
    if (pick(this.data) && !this.isRead()) return;
    const { thisObject } = this.data;
    const then = pick(this.data);
    this.close();
    then?.call(thisObject);
  }
  private isRead(): boolean {
    this.follow();
    return !this.closed && this.resting <= 0;
  }

  /** Keeps up with what is asked about. */
  private follow(): void {
    if (!this.data.now) return;
    const question = this.data.now();
    if (!question) return this.close();
    const changed = isNew(question, this.data);
    withProps(this.data, question as Partial<Data>);
    if (!changed) return;
    this.showQuestion();
    this.rest(READING);
  }
  private rest(seconds: number): void {
    this.resting = seconds;
    for (const button of this.answerBtns) button.enabled = seconds <= 0;
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.resting > 0) this.rest(this.resting - dt);
  }
  override update_1s(dt: number): void {
    super.update_1s(dt);
    this.follow();
  }
}

/** Whether the player reads something else in it. */
const isNew = (question: object, known: object): boolean =>
  Object.entries(question).some(([key, value]) => typeof value !== 'function' && value !== (known as Record<string, unknown>)[key]);
