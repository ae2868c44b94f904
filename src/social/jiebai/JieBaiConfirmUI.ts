import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import type { ConfirmData } from '../../common/tip/ConfirmUI';
import { QuestionPanel } from '../../common/tip/QuestionPanel';
import { addBlankSpaceToString } from '../../common/uiLayout';
import type { Button, CheckBox, Label } from '../../platform/ui/controls';

/** As the common question has it; the three texts are markup. */
export interface JieBaiConfirmData extends ConfirmData {
  msg2: string;
  msg3: string;
}
/** Signs that the word on the countdown button is spread over. */
const WORD_WIDTH = 4;

/** Asks before a member leaves, is removed or leads the group. */
export class JieBaiConfirmUI extends QuestionPanel<JieBaiConfirmData> {
  readonly pskinName = 'jieBaiConfirmUISkin';
  declare bgComp: BgComp;
  declare msgLabel: Label;
  declare msgLabel2: Label;
  declare msgLabel3: Label;
  declare cancelBtn: Button;
  declare confirmBtn: Button;
  /** Takes the place of `confirmBtn` while the dialog counts down. */
  declare confirmTickBtn: Button;
  declare noTipCheck: CheckBox;
  private tick = this.data.tick;

  static toConfirmData(
    msg: string,
    thisObject?: unknown,
    confirmFunc?: ConfirmData['confirmFunc'],
    cancelFunc?: ConfirmData['cancelFunc'],
    noTipFunc?: ConfirmData['noTipFunc'],
    title = '',
    msg2 = '',
    msg3 = '',
    confirmOnly = false,
    noTipCheckStr?: string | null,
    btnCombType = 0,
    tick = -1,
    closeFunc: ConfirmData['closeFunc'] = null,
    confirmStr: string | null = null,
    cancelStr: string | null = null,
    noBtn = false,
  ): JieBaiConfirmData {
    const question = { msg, msg2, msg3, title, confirmOnly, noTipCheckStr, btnCombType, tick, confirmStr, cancelStr, noBtn };
    return { ...question, thisObject, confirmFunc, cancelFunc, noTipFunc, closeFunc };
  }

  protected override initCommon(): void {
    const { noTipFunc, noTipCheckStr } = this.data;
    this.bindTap(this.bgComp.closeBtn, () => this.answer(({ closeFunc }) => closeFunc));
    this.bindTap(this.cancelBtn, () => this.answer(({ cancelFunc }) => cancelFunc));
    for (const button of [this.confirmBtn, this.confirmTickBtn]) this.bindTap(button, () => this.confirm());
    this.noTipCheck.visible = !!noTipFunc;
    if (noTipCheckStr) this.noTipCheck.label = noTipCheckStr;
    this.showButtons();
  }
  private showButtons(): void {
    const { confirmOnly, noBtn, tick } = this.data;
    this.confirmBtn.visible = !noBtn && tick <= 0;
    this.confirmTickBtn.visible = !noBtn && tick > 0;
    this.cancelBtn.visible = !noBtn && !confirmOnly;
    if (this.bgComp.closeBtn) this.bgComp.closeBtn.visible = !noBtn;
  }
  protected get answerBtns(): readonly Button[] {
    return [this.confirmBtn, this.confirmTickBtn, this.cancelBtn];
  }
  protected override refresh(): void {
    this.showQuestion();
  }
  protected showQuestion(): void {
    const { msg, msg2, msg3 } = this.data;
    this.msgLabel.htmlText = msg;
    this.msgLabel2.htmlText = msg2;
    this.msgLabel3.htmlText = msg3;
  }
  override update(dt: number): void {
    super.update(dt);
    if (this.tick < 0) return;
    this.tick -= dt;
    this.confirmTickBtn.label = `${addBlankSpaceToString(SN.GS('confirm'), WORD_WIDTH)} (${Math.max(Math.ceil(this.tick), 0)}S)`;
    if (this.tick < 0) this.confirm();
  }
  draw(): void {
    this.close();
  }
}
