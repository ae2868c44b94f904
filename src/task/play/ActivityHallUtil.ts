import { SN } from '../../boot/SN';
import { toWeekStr } from '../../common/dateTexts';
import { PlayActivityCfg } from './PlayActivityCfg';

/** How the hall of daily events shows them. pending: pictures, buttons and ways */
export class ActivityHallUtil {
  /** "周一、三、五" */
  static getWeekStr(activityId: number): string {
    const days = PlayActivityCfg.ins()
      .getWeek(activityId)
      .map((day) => SN.GS(toWeekStr(day)));
    return days.map((day, i) => (i ? day.charAt(1) : day)).join('、');
  }
}
