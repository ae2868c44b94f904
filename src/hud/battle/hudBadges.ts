import { Badge } from '../../ids/badges';
import type { PartName } from '../HudPanel';
import type { HudParts } from './HudParts';

type Place = readonly [dotType: number, part: PartName<HudParts>];
export const badges: readonly Place[] = [
  [Badge.Bag, 'bagImg'],
  [Badge.Lilian, 'lilianBtn'],
  [Badge.MapImg, 'mapImg'],
  [Badge.Mail, 'mailBtn'],
  [Badge.LoginGift, 'loginGiftBtn'],
];
/** Only where the host shows recharging. */
export const paidBadges: readonly Place[] = [
  [Badge.FirstRechargePage, 'rechargeGrp'],
  [Badge.FirstRecharge, 'rechargeGrp'], // what the panel's other tabs have
  [Badge.OptionalFashion, 'optionalFashionGrp'],
  [Badge.ExclusiveRechargeGift, 'exclusiveRechargeGiftGrp'],
  [Badge.ExclusiveGift, 'exclusiveGiftGrp'],
  [Badge.RechargeDirectly, 'rechargeDirectlyGrp'],
  [Badge.FiveTimesRecharge, 'fiveTimesRchgGrp'],
  [Badge.FirstRechargeGift, 'firstRchgGiftGrp'],
  [Badge.OneGoldGift, 'oneGoldGiftBtnGrp'],
  [Badge.DailyBuy, 'dailyBuyGrp'],
  [Badge.LimitActivity, 'limitActivityGrp'],
  [Badge.KaifuRank, 'kaifuRankGrp'],
  [Badge.FuliLvLimitShop, 'fuliLvLimitShopGrp'],
  [Badge.FuliOnlineGift, 'onlineGiftGrp'],
  [Badge.AttendGift, 'attendGiftGrp'],
  [Badge.BangPhoneReward, 'bangPhoneGrp'],
  [Badge.WeiduanReward, 'weiduanGrp'],
  [Badge.FirstShareReward, 'firstShareGrp'],
  [Badge.Strengthen, 'strengthenGrp'],
  [Badge.WeekendGift, 'weekActivityGrp'],
  [Badge.AnimalsAwake, 'animalsAwakeGrp'],
];
