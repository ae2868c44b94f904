import { Activity_HefuFandorGift } from '../../../ids/activities';
import { dayOf } from '../../base/ActivityTimes';

export class HefuFandorGiftUtil {
  /** 1 on the first day of the sale. */
  static getCurActivityDay = (): number => dayOf(Activity_HefuFandorGift);
}
