import { FuncMgr } from '../../../app/FuncMgr';
import { NetTimer } from '../../../app/NetTimer';
import { sortBy } from '../../../common/lists/sortBy';
import { DAY } from '../../../common/timeUnits';
import { Activity_HefuGift } from '../../../ids/activities';
import { Func_HefuGift } from '../../../ids/functions';
import { act } from '../../base/act';
import { HefuGiftCfg } from './HefuGiftCfg';

const activity = act(Activity_HefuGift);

/** When packs are sold. Their days are full ones from the moment at which the activity began, whatever the calendar says. */
export class HefuGiftUtil {
  /** Server seconds. */
  static endOfDay = (day: number): number => activity.startTime() + day * DAY;
  /** Seconds until the end of that day. */
  static getEndTimeByDay = (day: number): number => Math.floor(HefuGiftUtil.endOfDay(day) - NetTimer.ins().getServerTime());
  static isGiftChildOpen(openDay: number, closeDay: number): boolean {
    return HefuGiftUtil.getEndTimeByDay(closeDay) > 0 && NetTimer.ins().getServerTime() > HefuGiftUtil.endOfDay(openDay - 1);
  }
  static getPlanId = (): number => activity.plan();
  /** Packs that the player can buy now, in the order of their tabs. */
  static getOfferedIds(): number[] {
    const rows = HefuGiftCfg.ins().getCnfsByPlanId();
    const isOffered = (id: number): boolean => {
      const { open_days, close_days } = rows.get(id)!;
      return HefuGiftUtil.isGiftChildOpen(open_days, close_days) && !activity.isTaken(id);
    };
    return sortBy([...rows.keys()].filter(isOffered), (id) => rows.get(id)!.order);
  }
  static isOpen = (): boolean => FuncMgr.ins().isFuncOpen(Func_HefuGift) && activity.isOpen() && HefuGiftUtil.getOfferedIds().length > 0;
}
