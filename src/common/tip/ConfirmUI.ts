import { PanelUILayer } from '../../app/PanelUILayer';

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

/** The one question box of the game. pending: the panel */
export class ConfirmUI extends PanelUILayer<ConfirmData> {
  readonly pskinName = 'confirmUISkin';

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
}
