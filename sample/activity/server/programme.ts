import { planned, type ServerKind } from '../../../sandbox/server/handlers';
import * as Act from '../../../src/ids/activities';

/** Parts of the game rather than events: draws, and offers that pay for long. */
const standing: readonly number[] = [
  Act.Activity_Treasure2001,
  Act.Activity_TreasureLuckyDial,
  Act.Activity_TreasureGodPetDial,
  Act.Activity_TreasureGodEquipDial,
  Act.Activity_TreasureZhanwenTreasure,
  Act.Activity_KaifuGrowthFund,
  Act.Activity_KaifuFirstRechargeGift,
  Act.Activity_HefuGrowthFund,
];

/** What runs together for a week or on one day, from today on. Whatever takes several days needs a week. Activities that are named nowhere here get days of their own. */
interface Programme {
  /** What ends with the server's eighth day. */
  first?: readonly number[];
  weeks: readonly (readonly number[])[];
  days: readonly (readonly number[])[];
}
// oxfmt-ignore
const opening: Programme = {
  first: [Act.Activity_KaifuEightDayTargetTask, Act.Activity_KaifuDailyRecharge],
  weeks: [
    [Act.Activity_KaifuTotalRecharge, Act.Activity_KaifuContinuousRecharge, Act.Activity_KaifuContinuousConsume], // only beside the last one the second has a badge
    [Act.Activity_KaifuSevenStarGift, Act.Activity_KaifuRainbowGift, Act.Activity_KaifuContinueSignIn],
    [Act.Activity_WonderfulLoginReward, Act.Activity_WonderfulContinueRecharge, Act.Activity_WonderfulGrowUpGift],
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
  weeks: [
    [Act.Activity_HefuDailyLogin, Act.Activity_HefuTotalLogin, Act.Activity_HefuActiveTask_7003, Act.Activity_HefuRewardCarnival, Act.Activity_HefuZeroYuanGift, Act.Activity_HuiguiTotalLogin],
    [Act.Activity_HefuContinuousRecharge, Act.Activity_KaifuTotalRecharge, Act.Activity_HuiguiInvestment, Act.Activity_KaifuRebateHongbao],
    [Act.Activity_KaifuContinuousRecharge, Act.Activity_KaifuContinuousConsume, Act.Activity_KaifuRebateGift, Act.Activity_KaifuQiguo],
  ],
  days: [
    [Act.Activity_HefuBoss, Act.Activity_HefuLianyao, Act.Activity_HuiguiFestivalRecharge, Act.Activity_HuiguiBuffActivity_10004],
  ],
};
// oxfmt-ignore
const festival: Programme = {
  weeks: [
    [Act.Activity_FestivalLogin, Act.Activity_FestivalRecharge, Act.Activity_FestivalConvert],
    [Act.Activity_FestivalContinuousRecharge, Act.Activity_FestivalContinueConsume, Act.Activity_FestivalSchoolOpenContinueRecharge, Act.Activity_FestivalThanksGivingRecharge],
  ],
  days: [
    [Act.Activity_FestivalBoss, Act.Activity_FestivalShop, Act.Activity_FestivalFireworksCelebration, Act.Activity_FestivalWishTree, Act.Activity_FestivalExplor, Act.Activity_FestivalRedPacket, Act.Activity_FestivalWishRank, Act.Activity_FestivalGift],
  ],
};
const programmes: Record<ServerKind, Programme> = { opening, merged, festival };

/** How many of the others run on a day. */
const A_DAY = 7;
const WEEK = 7;
const YEAR = 365;
/** How long the newest server is still in its first eight days. */
const FIRST_DAYS = 6;

/** One run of an activity: its plan, its first day and the day on which it is gone, counted from the sandbox's first. */
export interface Run {
  plan: number;
  from: number;
  to: number;
}
/** Runs of this length follow each other; their ends stay where they are. */
export function runOf(plan: number, day: number, length = WEEK): Run {
  const from = day - (day % length);
  return { plan, from, to: from + length };
}
/** What runs on such a server after so many days, by activity. The days come round again. */
export function scheduled(kind: ServerKind, day: number): Map<number, Run> {
  const all = planned(kind);
  const { first = [], weeks, days } = programmes[kind];
  const named = new Set([standing, first, weeks, days].flat(2));
  const others = all.map(([id]) => id).filter((id) => !named.has(id));
  const further = Array.from({ length: Math.ceil(others.length / A_DAY) }, (_, i) => others.slice(i * A_DAY, (i + 1) * A_DAY));
  const today = [...days, ...further][day % (days.length + further.length)]!;
  const lengths = new Map([
    ...today.map((id) => [id, 1] as const),
    ...weeks[Math.floor(day / WEEK) % weeks.length]!.map((id) => [id, WEEK] as const),
    ...(day < FIRST_DAYS ? first : []).map((id) => [id, FIRST_DAYS] as const),
    ...standing.map((id) => [id, YEAR] as const),
  ]);
  return new Map(all.filter(([id]) => lengths.has(id)).map(([id, plan]) => [id, runOf(plan, day, lengths.get(id))]));
}
/** All activities at once, each in its first plan. */
export const everything = (day: number): Map<number, Run> =>
  new Map(
    (['festival', 'merged', 'opening'] as const).flatMap(planned).map(([id, plan]) => [id, runOf(plan, day, standing.includes(id) ? YEAR : WEEK)]),
  );
