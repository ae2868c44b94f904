import { PanelUILayer } from '../../app/PanelUILayer';
import type { CheckBox } from '../../platform/ui/controls';

/** What becomes of the answer. */
export interface Answers {
  thisObject?: unknown;
  confirmFunc?: (() => void) | null;
  cancelFunc?: (() => void) | null;
  /** Gets the state of the check box when the player confirms. */
  noTipFunc?: ((ticked: boolean) => void) | null;
}

/** A question. It closes before it calls back, so that a callback may ask again. */
export abstract class QuestionPanel<Data extends Answers> extends PanelUILayer<Data> {
  declare noTipCheck: CheckBox;

  protected confirm(): void {
    const { thisObject, noTipFunc, confirmFunc } = this.data;
    const ticked = this.noTipCheck.selected;
    this.answer(() => {
      noTipFunc?.call(thisObject, ticked);
      confirmFunc?.call(thisObject);
    });
  }
  protected answer(then: (() => void) | null | undefined): void {
    this.close();
    then?.call(this.data.thisObject);
  }
}
