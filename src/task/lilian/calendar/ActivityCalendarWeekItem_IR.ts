import { ClaimRow_IR } from '../../../common/claim/ClaimRow_IR';

/** A reward for the points of the week. */
export class ActivityCalendarWeekItem_IR extends ClaimRow_IR {
  protected override readonly strip = { irsn: 'reward_item19', gap: 8 };
}
