import * as Activity from '../../../ids/activities';

/** The events around the ascension. Each has a tab of their panel. */
export const FlyConfig = {
  /** In the order of the tabs. */
  actIds: [
    Activity.Activity_KaifuFlyLimit,
    Activity.Activity_KaifuFlyRank,
    Activity.Activity_KaifuFlyShop,
    Activity.Activity_KaifuFlyRecharge,
    Activity.Activity_KaifuFlyUp,
  ],
  /** The badge of a tab by its event, 0 for none. */
  dots: {
    [Activity.Activity_KaifuFlyUp]: 820,
    [Activity.Activity_KaifuFlyRank]: 0,
    [Activity.Activity_KaifuFlyShop]: 822,
    [Activity.Activity_KaifuFlyRecharge]: 823,
    [Activity.Activity_KaifuFlyLimit]: 824,
  } as Readonly<Record<number, number>>,
};
