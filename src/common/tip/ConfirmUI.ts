/*
 * Asks the player a question with up to two answers, a box for not asking again and, if wanted, a
 * countdown that confirms by itself. toConfirmData packs the caller's arguments; initCommon binds
 * the buttons and decides which are seen, then showQuestion fills in the texts and starts the
 * clock. From there update lowers the seconds left and refresh writes them on the button. The
 * starting value stays in the data, the running one in a field.
 */
import { SN } from '../../boot/SN';
import type { BgComp } from '../../boot/ui/BgComp';
import type { Button, CheckBox, Label } from '../../platform/ui/controls';
import { type Answers, QuestionPanel } from './QuestionPanel';

/** Letters of a button with two lines. */
const TWO_LINE_SIZE = 20;

/** What the dialog asks, and what becomes of the answer. */
export interface ConfirmData extends Answers {
  /** Markup. */
  msg: string;
  /** A word for the confirm button. */
  title: string;
  /**
   * Hides the cancel button and moves the confirm button to the middle.
   */
  confirmOnly: boolean;
  noTipCheckStr?: string | null;
  btnCombType: number;
  /** Seconds until it confirms by itself; -1 never. */
  tick: number;
  closeFunc?: (() => void) | null;
  confirmStr?: string | null;
  cancelStr?: string | null;
  /**
   * Hides the close button as well. A countdown still runs, since update looks only at the
   * seconds.
   */
  noBtn: boolean;
}

/** Texts of the two buttons, by `btnCombType`: the choices that questions offer. */
const buttonTexts: Readonly<Record<number, readonly [confirm: string, cancel: string]>> = {
  0: ['btn_ok', 'btn_cancel'],
  1: ['btn_leave', 'btn_look_again'],
  2: ['btn_find_team', 'btn_revive_and_fight'],
  3: ['btn_find_team', 'btn_fight_alone'],
  4: ['btn_become_vip', 'btn_cancel'],
  6: ['btn_draw_once', 'btn_draw_triple'],
};

/** The one question box of the game. */
export class ConfirmUI extends QuestionPanel<ConfirmData> {
  readonly pskinName = 'confirmUISkin';
  declare bgComp: BgComp;
  declare msgLabel: Label;
  declare cancelBtn: Button;
  declare confirmBtn: Button;
  /** Takes the place of `confirmBtn` while the dialog counts down. */
  declare confirmTickBtn: Button;
  declare noTipCheck: CheckBox;
  private tick = 0;

  static toConfirmData(
    msg: string,
    thisObject?: unknown,
    confirmFunc?: ConfirmData['confirmFunc'],
    cancelFunc?: ConfirmData['cancelFunc'],
    noTipFunc?: ConfirmData['noTipFunc'],
    title = '',
    confirmOnly = false,
    noTipCheckStr?: string | null,
    btnCombType = 0,
    tick = -1,
    closeFunc: ConfirmData['closeFunc'] = null,
    confirmStr: string | null = null,
    cancelStr: string | null = null,
    noBtn = false,
  ): ConfirmData {
    return {
      msg,
      thisObject,
      confirmFunc,
      cancelFunc,
      noTipFunc,
      title,
      confirmOnly,
      noTipCheckStr,
      btnCombType,
      tick,
      closeFunc,
      confirmStr,
      cancelStr,
      noBtn,
    };
  }

  protected override initCommon(): void {
    const { noTipFunc, noTipCheckStr } = this.data;
    this.bindTap(this.confirmBtn, () => this.confirm());
    this.bindTap(this.confirmTickBtn, () => this.confirm());
    // Cancelling and closing are separate answers, each with its own callback.
    this.bindTap(this.cancelBtn, () => this.answer(({ cancelFunc }) => cancelFunc));
    this.bindTap(this.bgComp.closeBtn, () => this.answer(({ closeFunc }) => closeFunc));
    this.noTipCheck.visible = !!noTipFunc;
    this.noTipCheck.label = noTipCheckStr || SN.GS('cur_login_no_pop');
    this.showButtons();
    this.showQuestion();
  }
  protected get answerBtns(): readonly Button[] {
    return [this.confirmBtn, this.confirmTickBtn, this.cancelBtn];
  }
  protected showQuestion(): void {
    this.msgLabel.htmlText = this.data.msg;
    this.tick = this.data.tick;
    this.labelButtons();
  }
  private showButtons(): void {
    const { confirmOnly, noBtn, tick } = this.data;
    // The two confirm buttons exclude each other: one shows for a tick above 0, the other for 0
    // and below.
    this.confirmBtn.visible = !noBtn && tick <= 0;
    this.confirmTickBtn.visible = !noBtn && tick > 0;
    if (this.bgComp.closeBtn) this.bgComp.closeBtn.visible = !noBtn;
    this.cancelBtn.visible = !noBtn && !confirmOnly;
    // Meant to run once per dialog, since it starts from the current position. With the buttons at
    // 100 and 300 it gives 200; a second run would give 250.
    if (confirmOnly) this.confirmBtn.x = this.confirmTickBtn.x = (this.confirmBtn.x + this.cancelBtn.x) / 2;
  }
  private labelButtons(): void {
    const { btnCombType, confirmStr, cancelStr, title } = this.data;
    // A type without a row, such as 5, gets the texts of row 0.
    const [confirm, cancel] = buttonTexts[btnCombType] ?? buttonTexts[0];
    // A ready text wins and is shown as it is; after it comes the title, then the table's entry,
    // both looked up as keys. Empty strings fall through to the next choice.
    this.confirmBtn.label = confirmStr || SN.GS(title || confirm);
    this.cancelBtn.label = cancelStr || SN.GS(cancel);
    // The label part may not be there yet, so it is checked before its size is set.
    for (const { label, labelDisplay } of [this.confirmBtn, this.cancelBtn])
      if (labelDisplay && label.includes('\n')) labelDisplay.size = TWO_LINE_SIZE;
  }
  protected override refresh(): void {
    // Builds on the label of the plain confirm button, which labelButtons must have set before.
    // Rounded up, so 2.3 seconds left read as (3).
    this.confirmTickBtn.label = `${this.confirmBtn.label}(${Math.ceil(this.tick)})`;
  }

  override update(dt: number): void {
    super.update(dt);
    // Tests the starting value, which tells whether this dialog counts down at all. The running
    // one cannot tell: it may reach exactly 0, which is still shown, and only below 0 does the
    // dialog confirm.
    if (this.data.tick <= 0) return;
    this.tick -= dt;
    if (this.tick < 0) this.confirm();
    else this.refresh();
  }
}
