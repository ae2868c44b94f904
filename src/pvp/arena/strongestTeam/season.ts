import { NetTimer } from '../../../app/NetTimer';
import { SN } from '../../../boot/SN';
import { monthDayWords } from '../../../common/dateTexts';
import { fillMarkup } from '../../../common/fillMarkup';
import { DAY } from '../../../common/timeUnits';
import { StrongestTeamMgr } from './StrongestTeamMgr';

const SEASON_DAYS = 14;
/** The day of a season on which its rewards are given, counted from 1. */
const REWARD_DAY = 12;

/** When the season that runs now gives its rewards, as markup. */
export function seasonRewardTip(): string {
  const start = StrongestTeamMgr.ins().getSeasonStartTime();
  const season = Math.max(Math.ceil((NetTimer.ins().getServerTime() - start) / DAY / SEASON_DAYS), 1);
  const rewarded = start + (SEASON_DAYS * (season - 1) + REWARD_DAY - 1) * DAY;
  return fillMarkup(SN.GS('zqzd_season_reward_tip_txt'), [monthDayWords(rewarded)]);
}
