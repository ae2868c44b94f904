/*
 * Tells whether team dungeons give their extra reward at this moment, from the age of the server
 * and two daily windows of hours.
 */
import { KaifuActivityMgr } from '../../activity/base/KaifuActivityMgr';
import { isInHours } from '../../common/dateTexts';
import { GlobalUtil } from '../../common/GlobalUtil';

export class KuafuUtil {
  /** Team dungeons across servers pay more now. */
  static isKuafuTeamFubenDoubleReward(): boolean {
    // Window 1 reads kuafu_teamfuben_extra_award1_begin and the same key with _end.
    const hour = (name: string): number => GlobalUtil.ins().getValue(`kuafu_teamfuben_extra_${name}`);
    const isExtra = (window: number): boolean => isInHours(hour(`award${window}_begin`), hour(`award${window}_end`));
    return KaifuActivityMgr.ins().getOpenServerDays() === 1 || isExtra(1) || isExtra(2);
  }
}
