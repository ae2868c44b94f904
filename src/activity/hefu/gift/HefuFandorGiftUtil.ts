import { Activity_HefuFandorGift } from '../../../ids/activities';
import { dayOf } from '../../base/ActivityTimes';

export class HefuFandorGiftUtil {
  /** The day of the sale: 1 on its first. */
  static getCurActivityDay = (): number => dayOf(Activity_HefuFandorGift);
}
