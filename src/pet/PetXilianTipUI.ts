/*
 * Puts the inherited reroll tip into the skin made for pets.
 */
import { XilianTipUI } from '../growth/aux2/XilianTipUI';

export class PetXilianTipUI extends XilianTipUI {
  readonly pskinName = 'petXilianTipUISkin';
}
