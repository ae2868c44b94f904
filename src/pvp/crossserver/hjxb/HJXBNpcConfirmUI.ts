/*
 * Asks a yes or no question and runs the function that the opener supplied for the answer.
 * toConfirmData packs the functions with the object they are called on.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { Button } from '../../../platform/ui/controls';

/** What a guide between the floors asks. */
export interface NpcConfirmData {
  npcId: number;
  thisObject: unknown;
  confirmFunc: () => void;
  cancelFunc?: () => void;
}

/** A guide offers to lead the role to the next floor. */
export class HJXBNpcConfirmUI extends PanelUILayer<NpcConfirmData> {
  readonly pskinName = 'hjxbNpcConfirmUISkin';
  declare confirmBtn: Button;
  declare cancelBtn: Button;

  static toConfirmData(npcId: number, thisObject: unknown, confirmFunc: () => void, cancelFunc?: () => void): NpcConfirmData {
    // Without a cancelFunc the key is left out altogether, as spreading undefined adds nothing.
    return { npcId, thisObject, confirmFunc, ...(cancelFunc && { cancelFunc }) };
  }

  protected override initCommon(): void {
    const { thisObject, confirmFunc, cancelFunc } = this.data;
    // A tap beside the buttons closes the panel without calling either function.
    this.closesOnTap(this);
    this.bindTap(this.confirmBtn, () => this.answer(() => confirmFunc.call(thisObject)));
    this.bindTap(this.cancelBtn, () => this.answer(() => cancelFunc?.call(thisObject)));
  }
  private answer(go: () => void): void {
    // Closes first, so the answer runs with this panel already out of the way.
    this.close();
    go();
  }
}
