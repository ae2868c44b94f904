import { StreakRow_IR } from './StreakRow_IR';

/** A number of days in a row. */
export class ContinuousRechargeItem_IR extends StreakRow_IR {}
