import { LineupPopup } from '../LineupPopup';

/** Puts a tianxian into the fight, or lets it stand by. */
export class TianxianBattleUI extends LineupPopup {
  readonly pskinName = 'tianxianBattleUISkin';
}
