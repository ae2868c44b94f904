import { PanelUILayer } from '../PanelUILayer';

export interface ReconnectData {
  /** Markup. */
  msg: string;
  thisObject: unknown;
  confirmFunc?: (() => void) | null;
  /** Does not confirm by itself. */
  notick: boolean;
  weakNetMode: boolean;
}

/** Asks whether to connect again, and does so after ten seconds. pending: the panel */
export class ReconnectUI extends PanelUILayer<ReconnectData> {
  readonly pskinName = 'reconnectUISkin';

  static toConfirmData(
    msg: string,
    thisObject: unknown = null,
    confirmFunc: ReconnectData['confirmFunc'] = null,
    notick = false,
    weakNetMode = false,
  ): ReconnectData {
    return { msg, thisObject, confirmFunc, notick, weakNetMode };
  }
}
