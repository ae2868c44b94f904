import { Activity_KaifuSingleRecharge, Activity_KaifuSingleRecharge_1074 } from '../../../ids/activities';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';

/** Amounts with a lettering, in the order of its files. */
const AMOUNTS = [60, 98, 198, 328, 648, 1588, 3288, 6488];

export class SingleRechargeUtil {
  /** The one of the two activities that runs, 0 for none. */
  static getRealActId(): number {
    const ids = [Activity_KaifuSingleRecharge, Activity_KaifuSingleRecharge_1074];
    return ids.find((id) => KaifuActivityMgr.ins().isActivityOpen(id)) ?? 0;
  }
  static checkSingleRechargeOpen = (): boolean => SingleRechargeUtil.getRealActId() > 0;
  /** Other amounts have no lettering. */
  static getTitleImg(rmb: number): string {
    const place = AMOUNTS.indexOf(rmb) + 1;
    return place ? `resource/ui/meishuzi/191danbichongzhi_chongzhijine0${place}.png` : '';
  }
}
