import * as Activity from '../../../ids/activities';

/** The events around the change of profession. Each has a tab of their panel. */
export const ChangeProConfig = {
  /** In the order of the tabs. */
  actIds: [
    Activity.Activity_KaifuChangeProLimit,
    Activity.Activity_KaifuChangeProRank,
    Activity.Activity_KaifuChangeProShop,
    Activity.Activity_KaifuChangeProRecharge,
    Activity.Activity_KaifuChangeProUp,
    Activity.Activity_KaifuJindiHunt,
    Activity.Activity_KaifuXunbaoHunt,
    Activity.Activity_KaifuFaxiangRank,
  ],
  /** The badge of a tab by its event, 0 for none. */
  dots: {
    [Activity.Activity_KaifuChangeProUp]: 748,
    [Activity.Activity_KaifuChangeProRank]: 749,
    [Activity.Activity_KaifuChangeProShop]: 750,
    [Activity.Activity_KaifuChangeProRecharge]: 751,
    [Activity.Activity_KaifuChangeProLimit]: 752,
    [Activity.Activity_KaifuJindiHunt]: 758,
    [Activity.Activity_KaifuXunbaoHunt]: 0,
    [Activity.Activity_KaifuFaxiangRank]: 0,
  } as Readonly<Record<number, number>>,
};
