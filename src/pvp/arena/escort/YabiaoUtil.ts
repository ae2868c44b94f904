/*
 * Turns escort data into what the panels show: log lines as markup, status words, and names and
 * colours of carts by quality. It also answers whether escorts earn double now, from the hours of
 * two daily activities. It holds no state; each answer is worked out from its arguments, the
 * configuration and the clock.
 */
import { SN } from '../../../boot/SN';
import { isInTimes, toCalcCurDayTime, toCalcCurDayTimeStamp2 } from '../../../common/dateTexts';
import { serverName } from '../../../common/rank/person';
import { statusWord } from '../../../common/record/fightStatus';
import { fontTag } from '../../../common/uiRichText';
import { Activity_PlayYabiao, Activity_PlayYabiao2 } from '../../../ids/activities';
import { escapeText } from '../../../platform/text/markup';
import { PlayActivityCfg } from '../../../task/play/PlayActivityCfg';
import { type Hours, sessionNow } from '../../../task/play/playActivities';
import { PlayActivityUtil } from '../../../task/play/PlayActivityUtil';
import { YabiaoCfg } from './YabiaoCfg';

const ROLE_COLOUR = '00a708';
/** By quality, from 1: the picture with the cart's name, and its colour. */
const looks: readonly (readonly [img: string, colour: string])[] = [
  ['baisebiaoche', '595958'],
  ['lvsebiaoche', '05881a'],
  ['lansebiaoche', '0b7ab3'],
  ['zisebiaoche', 'b30ba9'],
  ['chengsebiaoche', 'e26c03'],
];

const DOUBLE_TIMES = [Activity_PlayYabiao, Activity_PlayYabiao2];

/** How escorts are told. */
export class YabiaoUtil {
  /** A line of the log, as markup. 1: the player robbed somebody, 2: the other way round. */
  static logFormat(logType: number, name: string, roleId: number, quality: number): string {
    // Escaped before the tag is added, so markup in a player's name stays plain text while the
    // colour still works.
    const who = fontTag(ROLE_COLOUR, escapeText(serverName(name, roleId)));
    const cart = fontTag(YabiaoUtil.getBiaocheColorStr(quality), YabiaoCfg.ins().getBiaocheName(quality));
    // Both words are replaced in one pass by a function, so a name that contains `CAR` or `$` is
    // not changed again.
    return SN.GS(logType === 1 ? 'yabiao_log_lanjie' : 'yabiao_log_bei_lanjie').replace(/PARAM|CAR/g, (word) => (word === 'CAR' ? cart : who));
  }
  static logStatusFormat = (logType: number, status: number): string => statusWord({ logType, status });

  static getBiaocheNameImg = (quality: number): string | undefined => looks[quality - 1]?.[0];
  /**
   * Qualities start at 1 and the table at 0. An unknown quality such as 6 takes the first colour,
   * whereas `getBiaocheNameImg` gives undefined for it.
   */
  static getBiaocheColorStr = (quality: number): string => (looks[quality - 1] ?? looks[0])[1];
  /**
   * Labels take a number: '05881a' becomes 0x05881a.
   */
  static getBiaocheColor = (quality: number): number => parseInt(YabiaoUtil.getBiaocheColorStr(quality), 16);

  static getDoubleHours(): Hours | undefined {
    // Pairs of start and close for today; those without a start above 0 are dropped before one is
    // chosen.
    const hours = DOUBLE_TIMES.map((id): Hours => [PlayActivityUtil.getTodayStartTime(id), PlayActivityUtil.getTodayCloseTime(id)]);
    return sessionNow(hours.filter(([start]) => start > 0));
  }
  /** Escorts earn twice as much, twice a day. */
  static checkInDoubleTime(): boolean {
    const cfg = PlayActivityCfg.ins();
    const now = toCalcCurDayTime();
    return DOUBLE_TIMES.some((id) => {
      // An activity lacking either time is skipped. One matching range is enough, and its closing
      // second still counts.
      const start = cfg.getStartTimeStr(id);
      const close = cfg.getCloseTimeStr(id);
      return !!start && !!close && isInTimes(now, toCalcCurDayTimeStamp2(start), toCalcCurDayTimeStamp2(close), true);
    });
  }
}
