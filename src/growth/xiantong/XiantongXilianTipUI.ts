/*
 * Gives the shared XilianTipUI panel the skin for xiantong.
 */
import { XilianTipUI } from '../aux2/XilianTipUI';

export class XiantongXilianTipUI extends XilianTipUI {
  readonly pskinName = 'xiantongXilianTipUISkin';
}
