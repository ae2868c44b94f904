/*
 * Gives the shared lineup popup the skin for xiantong.
 */
import { LineupPopup } from '../aux2/LineupPopup';

export class XiantongBattleUI extends LineupPopup {
  readonly pskinName = 'xiantongBattleUISkin';
}
