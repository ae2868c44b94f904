/*
 * Passes on the title word that `TheKunPillUI` builds its title from.
 */
import { TheKunCfg } from './TheKunCfg';

export class TheKunUtil {
  static getPillUITitleStr = (kunId: number): string => TheKunCfg.ins().getTitleWord(kunId);
}
