import { NetTimer } from '../../../app/NetTimer';
import { BattleUtil } from '../../../battle/BattleUtil';
import { BaseParam } from '../../../boot/BaseParam';
import { SN } from '../../../boot/SN';
import { toCalcCurDayTimeStamp2 } from '../../../common/dateTexts';
import { fillWords } from '../../../common/fillMarkup';
import { DAY, twoDigits } from '../../../common/timeUnits';
import { Activity_KingFight } from '../../../ids/activities';
import { PlayActivityCfg } from '../../../task/play/PlayActivityCfg';

const SEGMENTS = [1, 2, 3, 4, 5];

/** How the standings of the king fight look, and when its king is chosen. */
export class KingFightUtil {
  static ProfessionId2ImgUrl(profession: number): string {
    return `resource/ui/bg/kapian${profession}.png`;
  }
  /** The badge of a segment and what lies behind it. */
  static lv2LvImgUrl = (segment: number): string => (SEGMENTS.includes(segment) ? `150duanwei${segment}` : '');
  static lv2LvBgImgUrl = (segment: number): string => (SEGMENTS.includes(segment) ? `150di${segment}` : '');
  static lv2LvNameImgUrl = (segment: number): string => `resource/ui/meishuzi/duanweizi${segment}.png`;
  static gradeLv2ImgUrl = (segment: number, grade: number): string => `resource/ui/meishuzi/duanweishuzi${segment}${grade}.png`;

  /** The Sunday on which the king was chosen, in a sentence. It counts from this hour of the day, so early on a day it may name the day before. */
  static getSundayTimeStr(): string {
    const now = NetTimer.ins().getServerTime();
    const weekday = NetTimer.ins().getServerTime_Day() % 7;
    const close = toCalcCurDayTimeStamp2(PlayActivityCfg.ins().getCloseTimeStr(Activity_KingFight) || '0:00');
    const { year, month, day } = NetTimer.ins().calcDateByTimeStampInSec(now - DAY + close - weekday * DAY);
    return fillWords(SN.GS('kingfight_worship_time_tip'), { YEAR: year, MONTH: twoDigits(month + 1), DAY: twoDigits(day) });
  }
  /** Whether a match may be sought now; a tip says why not. */
  static checkCanBattle(fightType: number): boolean {
    return BaseParam.ENTER_MAIN_SCENE && BattleUtil.checkCanBattle() && (BattleUtil.canTeamBattle(fightType) || BattleUtil.checkNotInTeam());
  }
}
