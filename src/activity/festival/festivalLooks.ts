/*
 * Turns an activity id and a festival's plan number into the looks of a page: the skin, the banner
 * picture and the picture for gifts. The answers come from constant lookup tables, so a new page
 * is mostly a new table entry. Skins and pictures treat the plan differently: a skin adds the
 * number only for plans on a list, while many picture names end in it whatever the plan is.
 */
import * as Activity from '../../ids/activities';

const SKINS = 'resource/custom_skins/';
/** Skins that pages of activities share with other panels. */
const named: Readonly<Record<number, string>> = {
  [Activity.Activity_FestivalGift]: 'commonGiftUISkin',
  [Activity.Activity_WonderfulFestivalGift_4042]: 'commonGiftUISkin',
  [Activity.Activity_WonderfulFestivalGift_4060]: 'commonGiftUISkin',
  [Activity.Activity_FestivalRechargeLuxuryGift]: 'subRechargeLuxuryGiftUISkin',
};
/** Skins with a file of their own, and the plans that have another one. */
const files: readonly (readonly [activityIds: readonly number[], file: string, plans?: readonly number[]])[] = [
  [[Activity.Activity_FestivalLogin], 'festivalActivityUISkin'],
  [[Activity.Activity_FestivalConsume, Activity.Activity_WonderfulFestivalConsume], 'subFestivalConsumeUISkin'],
  [[Activity.Activity_FestivalRecharge, Activity.Activity_WonderfulTotalRecharge], 'subFestivalRechargeUISkin'],
  [[Activity.Activity_FestivalBoss, Activity.Activity_WonderfulFestivalBoss], 'subFestivalBossUISkin'],
  [[Activity.Activity_FestivalContinuousRecharge], 'subFestivalContinuousRechargeUISkin'],
  [[Activity.Activity_FestivalConsumeRank, Activity.Activity_WonderfulConsumeRank], 'subFestivalConsumeRankUISkin', [4, 5]],
  [[Activity.Activity_FestivalSingleRecharge, Activity.Activity_WonderfulSingleRecharge], 'subFestivalSingleRechargeUISkin'],
  [[Activity.Activity_FestivalShop, Activity.Activity_WonderfulFestivalShop], 'subFestivalShopUISkin', [5]],
  [[Activity.Activity_FestivalConvert, Activity.Activity_WonderfulFestivalConvert], 'subFestivalConvertUISkin', [4, 5]],
  [[Activity.Activity_FestivalContinueConsume, Activity.Activity_WonderfulContinueConsume], 'subFestivalContinueComsumeUISkin'],
];
/** The skin of a page, for the activities above. */
export function skinOf(activityId: number, plan: number): string {
  // Checked first, and returned as a bare skin name, without the folder and extension that the
  // other branch adds.
  if (named[activityId]) return named[activityId];
  // The activity has to be in one of the two tables, since the result of the search is taken apart
  // at once. Entries without a plan list get an empty one, so their skin doesn't vary.
  const [, file, plans = []] = files.find(([ids]) => ids.includes(activityId))!;
  // For the consume ranking, plan 4 gives subFestivalConsumeRankUISkin4.exml and plan 3 gives
  // subFestivalConsumeRankUISkin.exml. A plan put on a list therefore needs a skin file with its
  // number.
  return `${SKINS}${file}${plans.includes(plan) ? plan : ''}.exml`;
}

const PICTURES = 'resource/ui/68bg/';
/** The only festival whose boss has a picture of its own, and the plan whose picture all others show. */
const BOSS_PLAN = 8;
const OTHER_BOSS_PLAN = 4;
export const bossPictureOf = (plan: number): number => (plan === BOSS_PLAN ? BOSS_PLAN : OTHER_BOSS_PLAN);
/**
 * Joins a prefix, a literal 0 and the plan: jieriduihuan with plan 5 gives jieriduihuan05. The 0
 * is not padding to two digits, so plan 12 would give 012.
 */
const byPlan =
  (name: string) =>
  (plan: number): string =>
    `${name}0${plan}`;
/**
 * The values are functions so that pictureOf can treat fixed names and names that follow the plan
 * alike.
 */
const pictures: Readonly<Record<number, (plan: number) => string>> = {
  [Activity.Activity_FestivalLogin]: byPlan('jierihuodongdenglu'),
  [Activity.Activity_FestivalConsume]: byPlan('jierihuodongxiaofei'),
  // Ignores the plan: this activity shows picture 01 whichever festival runs.
  [Activity.Activity_WonderfulFestivalConsume]: () => 'jierihuodongxiaofei01',
  [Activity.Activity_FestivalRecharge]: byPlan('jierihuodongchongzhi'),
  [Activity.Activity_WonderfulTotalRecharge]: byPlan('jierihuodongchongzhi'),
  [Activity.Activity_FestivalContinuousRecharge]: byPlan('jierilianxuchongzhi'),
  [Activity.Activity_WonderfulContinueRecharge]: byPlan('jierilianxuchongzhi'),
  [Activity.Activity_FestivalSingleRecharge]: byPlan('jieridanbichongzhi'),
  [Activity.Activity_WonderfulSingleRecharge]: () => 'jieridanbichongzhi05',
  [Activity.Activity_FestivalConvert]: byPlan('jieriduihuan'),
  [Activity.Activity_WonderfulFestivalConvert]: byPlan('jieriduihuan'),
  [Activity.Activity_FestivalShop]: byPlan('jierihuodongshangdian'),
  [Activity.Activity_WonderfulFestivalShop]: byPlan('jierihuodongshangdian'),
  // Plan 8 gives jierihuodongboss08, and any other plan jierihuodongboss04.
  [Activity.Activity_FestivalBoss]: (plan) => `jierihuodongboss0${bossPictureOf(plan)}`,
  [Activity.Activity_WonderfulFestivalBoss]: (plan) => `jierihuodongboss0${bossPictureOf(plan)}`,
  [Activity.Activity_FestivalContinueConsume]: byPlan('jierihuodonglxxf'),
  [Activity.Activity_WonderfulContinueConsume]: () => 'jierihuodonglxxf05',
};
/** Empty for activities without one. */
export const pictureOf = (activityId: number, plan: number): string => (pictures[activityId] ? `${PICTURES}${pictures[activityId](plan)}.png` : '');

const giftPictures: Readonly<Record<number, string>> = {
  6: 'resource/ui/bg/237minggelibaobeijingtu.png',
  13: 'resource/ui/bg/366shengdanlibaobg.png',
  14: 'resource/ui/bg/366shengdanlibaobg.png',
};
/**
 * Plans without an entry share the general picture.
 */
export const giftPictureOf = (plan: number): string => giftPictures[plan] ?? 'resource/ui/bg/tujianlibaodatu.jpg';
