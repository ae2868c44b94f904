import { LineupPopup } from '../LineupPopup';

/** Puts a xingjun into the fight, or lets it stand by. */
export class XingjunBattleUI extends LineupPopup {
  readonly pskinName = 'xingjunBattleUISkin';
}
