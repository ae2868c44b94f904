import { LineupPopup } from '../../growth/aux2/LineupPopup';

/** Puts a partner into one of the two places of the line-up. */
export class PartnerBattleUI extends LineupPopup {
  readonly pskinName = 'partnerBattleUISkin';
}
