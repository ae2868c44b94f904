import { LineupPopup } from '../LineupPopup';

/** Puts a shenmo into the fight, or lets it stand by. */
export class YJSMBattleUI extends LineupPopup {
  readonly pskinName = 'yjsmBattleUISkin';
}
