import { planned, type ServerKind } from '../../../sandbox/server/handlers';
import * as Act from '../../../src/ids/activities';

/** Draws that are a part of the game rather than an event. */
const standing = [
  Act.Activity_Treasure2001,
  Act.Activity_TreasureLuckyDial,
  Act.Activity_TreasureGodPetDial,
  Act.Activity_TreasureGodEquipDial,
  Act.Activity_TreasureZhanwenTreasure,
];

/** What runs on a server all the time, and what together on one day, from today on. Activities that are named nowhere here get days of their own. */
interface Programme {
  always: readonly number[];
  days: readonly (readonly number[])[];
}
// oxfmt-ignore
const opening: Programme = {
  always: [
    ...standing, Act.Activity_KaifuGrowthFund, Act.Activity_KaifuEightDayTargetTask, Act.Activity_KaifuDailyRecharge,
    Act.Activity_KaifuTotalRecharge, Act.Activity_KaifuContinuousRecharge, Act.Activity_KaifuFirstRechargeGift,
  ],
  days: [
    [Act.Activity_KaifuPersonUpMount, Act.Activity_KaifuAllUpMount, Act.Activity_KaifuUpRankMount, Act.Activity_KaifuUpDiscount, Act.Activity_KaifuDiscountShop, Act.Activity_KaifuChallengeGuanqia],
    [Act.Activity_KaifuShenqiUp, Act.Activity_KaifuShenqiRank, Act.Activity_KaifuShenqiShop, Act.Activity_KaifuShenqiRecharge, Act.Activity_KaifuShenqiGift, Act.Activity_KaifuAllUpgrade],
    [Act.Activity_KaifuMinggeUp, Act.Activity_KaifuMinggeRank, Act.Activity_KaifuMinggeShop, Act.Activity_KaifuMinggeRecharge, Act.Activity_KaifuMinggeSevenStar, Act.Activity_KaifuChallengeActivity],
    [Act.Activity_KaifuXiantongUp, Act.Activity_KaifuXiantongRank, Act.Activity_KaifuXiantongShop, Act.Activity_KaifuXiantongRecharge, Act.Activity_KaifuXianJun, Act.Activity_KaifuGroupRecharge],
    [Act.Activity_KaifuChangeProUp, Act.Activity_KaifuChangeProRank, Act.Activity_KaifuChangeProShop, Act.Activity_KaifuChangeProRecharge, Act.Activity_KaifuChangeProLimit, Act.Activity_KaifuGuildFight],
    [Act.Activity_KaifuXingjunUp, Act.Activity_KaifuXingjunRank, Act.Activity_KaifuXingjunShop, Act.Activity_KaifuXingjunRecharge, Act.Activity_KaifuXingjunLimit, Act.Activity_TreasureXingjunTreasure],
    [Act.Activity_KaifuFlyUp, Act.Activity_KaifuFlyRank, Act.Activity_KaifuFlyShop, Act.Activity_KaifuFlyRecharge, Act.Activity_KaifuFlyLimit, Act.Activity_KaifuFlyTarget, Act.Activity_TreasureFlyEquip],
    [Act.Activity_KaifuTianxianUp, Act.Activity_KaifuTianxianRank, Act.Activity_KaifuTianxianShop, Act.Activity_KaifuTianxianRecharge, Act.Activity_KaifuTianxianLimit, Act.Activity_TreasureXunbaoTreasure],
  ],
};
// oxfmt-ignore
const merged: Programme = {
  always: [...standing, Act.Activity_HefuDailyLogin, Act.Activity_HefuTotalLogin, Act.Activity_HefuGrowthFund],
  days: [
    [Act.Activity_HefuActiveTask_7003, Act.Activity_HefuBoss, Act.Activity_HefuLianyao, Act.Activity_HefuZeroYuanGift, Act.Activity_HefuRewardCarnival, Act.Activity_HuiguiTotalLogin, Act.Activity_HuiguiFestivalRecharge, Act.Activity_HuiguiBuffActivity_10004],
  ],
};
// oxfmt-ignore
const festival: Programme = {
  always: [...standing, Act.Activity_FestivalLogin, Act.Activity_FestivalRecharge, Act.Activity_FestivalConvert],
  days: [
    [Act.Activity_FestivalBoss, Act.Activity_FestivalShop, Act.Activity_FestivalFireworksCelebration, Act.Activity_FestivalWishTree, Act.Activity_FestivalExplor, Act.Activity_FestivalRedPacket, Act.Activity_FestivalWishRank, Act.Activity_FestivalGift],
  ],
};
const programmes: Record<ServerKind, Programme> = { opening, merged, festival };

/** How many of the others run on a day. */
const A_DAY = 7;

export interface Running {
  plan: number;
  /** The activity came today and will be gone tomorrow. */
  isTodays?: boolean;
}
/** What runs on such a server after so many days, by activity. The days come round again. */
export function scheduled(kind: ServerKind, day: number): Map<number, Running> {
  const all = planned(kind);
  const { always, days } = programmes[kind];
  const others = all.map(([id]) => id).filter((id) => !always.includes(id) && !days.some((ids) => ids.includes(id)));
  const further = Array.from({ length: Math.ceil(others.length / A_DAY) }, (_, i) => others.slice(i * A_DAY, (i + 1) * A_DAY));
  const today = [...days, ...further][day % (days.length + further.length)]!;
  const runs = all.filter(([id]) => always.includes(id) || today.includes(id));
  return new Map(runs.map(([id, plan]) => [id, { plan, isTodays: today.includes(id) }]));
}
/** All activities at once, each in its first plan. */
export const everything = (): Map<number, Running> =>
  new Map((['festival', 'merged', 'opening'] as const).flatMap(planned).map(([id, plan]) => [id, { plan }]));
