import { PanelUILayer } from '../../app/PanelUILayer';
import { SN } from '../../boot/SN';
import type { Button, CheckBox, Label } from '../../platform/ui/controls';

/** What the dialog asks, and what becomes of the answer. */
export interface ConfirmData {
  /** Markup. */
  msg: string;
  thisObject?: unknown;
  confirmFunc?: (() => void) | null;
  cancelFunc?: (() => void) | null;
  /** Gets the state of the check box when the player confirms. */
  noTipFunc?: ((ticked: boolean) => void) | null;
  /** A word for the confirm button. */
  title: string;
  confirmOnly: boolean;
  noTipCheckStr?: string | null;
  btnCombType: number;
  /** Seconds until it confirms by itself; -1 never. */
  tick: number;
  closeFunc?: (() => void) | null;
  confirmStr?: string | null;
  cancelStr?: string | null;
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

/** The one question box of the game. It closes before it tells the answer, so that the answer may ask again. */
export class ConfirmUI extends PanelUILayer<ConfirmData> {
  readonly pskinName = 'confirmUISkin';
  declare msgLabel: Label;
  declare confirmBtn: Button;
  declare cancelBtn: Button;
  declare closeBtn: Button;
  declare noTipBox: CheckBox;
  private tick = this.data.tick;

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
    const { msg, noTipFunc, noTipCheckStr, confirmOnly, noBtn } = this.data;
    this.bindTap(this.confirmBtn, () => this.confirm());
    this.bindTap(this.cancelBtn, () => this.answer(this.data.cancelFunc));
    this.bindTap(this.closeBtn, () => this.answer(this.data.closeFunc));
    this.msgLabel.htmlText = msg;
    this.noTipBox.visible = !!noTipFunc;
    this.noTipBox.label = noTipCheckStr || SN.GS('cur_login_no_pop');
    this.confirmBtn.visible = this.closeBtn.visible = !noBtn;
    this.cancelBtn.visible = !noBtn && !confirmOnly;
    if (confirmOnly) this.confirmBtn.horizontalCenter = 0;
  }
  protected override refresh(): void {
    const [confirm, cancel] = buttonTexts[this.data.btnCombType] ?? buttonTexts[0];
    this.cancelBtn.label = this.data.cancelStr || SN.GS(cancel);
    const text = this.data.confirmStr || SN.GS(this.data.title || confirm);
    this.confirmBtn.label = this.tick > 0 ? `${text}(${Math.ceil(this.tick)})` : text;
  }

  override update(dt: number): void {
    super.update(dt);
    if (this.data.tick <= 0) return;
    this.tick -= dt;
    if (this.tick < 0) this.confirm();
    else this.refresh();
  }

  private confirm(): void {
    const { thisObject, noTipFunc, confirmFunc } = this.data;
    this.answer(() => {
      noTipFunc?.call(thisObject, this.noTipBox.selected);
      confirmFunc?.call(thisObject);
    });
  }
  private answer(then: (() => void) | null | undefined): void {
    this.close();
    then?.call(this.data.thisObject);
  }
}
