/*
 * Asks a question with a confirm and a cancel button and reports the answer through the callbacks
 * in its data. `toConfirmData` packs those, `initCommon` wires the buttons and fills in the
 * message, and each answer closes the panel before a callback runs.
 */
import { callFunc } from '../../engine/BaseUtil';
import type { Button, CheckBox, Label } from '../../platform/ui/controls';
import { PanelBase } from '../PanelBase';
import type { BgComp } from './BgComp';

type Answered = (() => void) | null;
export interface BaseConfirmData {
  msg: string;
  thisObject?: unknown;
  confirmFunc?: Answered;
  cancelFunc?: Answered;
  /** Gets the state of the check box before `confirmFunc` runs. */
  noTipFunc?: ((ticked: boolean) => void) | null;
  title: string;
  confirmOnly: boolean;
  noTipCheckStr?: string;
}
/** Where the confirm button stands without its neighbour. */
const CONFIRM_ONLY_X = 172;

/** The login module's question box. */
export class BaseConfirmUI extends PanelBase<BaseConfirmData> {
  readonly pskinName = 'confirmUISkin';
  declare bgComp: BgComp;
  declare cancelBtn: Button;
  declare confirmBtn: Button;
  declare confirmTickBtn: Button;
  declare noTipCheck: CheckBox;
  declare msgLabel: Label;

  static toConfirmData(
    msg: string,
    thisObject?: unknown,
    confirmFunc?: Answered,
    cancelFunc?: Answered,
    noTipFunc?: BaseConfirmData['noTipFunc'],
    title = '',
    confirmOnly = false,
    noTipCheckStr?: string,
  ): BaseConfirmData {
    return { msg, thisObject, confirmFunc, cancelFunc, noTipFunc, title, confirmOnly, noTipCheckStr };
  }

  /**
   * The frame's close button only closes the panel, so neither `cancelFunc` nor `confirmFunc`
   * hears of it.
   */
  protected override initCommon(): void {
    this.bindTap(this.bgComp.closeBtn, () => this.close());
    this.bindTap(this.cancelBtn, () => this.cancel());
    this.bindTap(this.confirmBtn, () => this.confirm());
    this.noTipCheck.visible = this.confirmTickBtn.visible = false;
    if (this.data.confirmOnly) {
      this.cancelBtn.visible = false;
      this.confirmBtn.x = this.confirmTickBtn.x = CONFIRM_ONLY_X;
    }
    this.msgLabel.text = this.data.msg;
  }

  cancel(): void {
    this.close();
    callFunc(this.data.thisObject, this.data.cancelFunc);
  }
  /**
   * Closing first lets a callback open another question at once: `BaseUILayerMgr` drops a request
   * for an id that is still open. `noTipFunc` runs before `confirmFunc` and gets false as long as
   * nobody has ticked the box, which `initCommon` hides.
   */
  confirm(): void {
    const { thisObject, noTipFunc, confirmFunc } = this.data;
    this.close();
    callFunc(thisObject, noTipFunc, this.noTipCheck.selected);
    callFunc(thisObject, confirmFunc);
  }
}
