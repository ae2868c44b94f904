import { NetTimer } from '../../app/NetTimer';
import { GlobalUtil } from '../../common/GlobalUtil';

/** Hour and minute of the server's clock. */
type ClockTime = [hour: number, minute: number];
const HALF_HOUR = 30;
/** Bosses escape so many minutes after each half hour. */
const STAYS = 25;

/** When wild bosses come and go: every half hour, but not at night. */
export class BossUtil {
  /** Late in the evening the hour is 24. */
  static getWildBossNextRefreshTime(): ClockTime {
    const [hour, minute] = now();
    const [begin, end] = ['wild_boss_refresh_begin', 'wild_boss_refresh_end'].map((key) => GlobalUtil.ins().getValue(key));
    if (hour >= end && hour < begin) return [begin, 0];
    return minute < HALF_HOUR ? [hour, HALF_HOUR] : [hour + 1, 0];
  }
  static getWildBossEscapeTime(): ClockTime {
    const [hour, minute] = now();
    return [hour, minute < HALF_HOUR ? STAYS : HALF_HOUR + STAYS];
  }
}
function now(): ClockTime {
  const { hour, minute } = NetTimer.ins().getServerTime_Date();
  return [hour, minute];
}
