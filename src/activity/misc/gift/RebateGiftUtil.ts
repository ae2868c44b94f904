/*
 * Builds the texts of the rebate packs by putting a number into a localized template, with the
 * percentage and the gold in green markup.
 */
import { SN } from '../../../boot/SN';
import { fontTag } from '../../../common/uiRichText';
import { Activity_KaifuRebateGift } from '../../../ids/activities';
import { KaifuActivityMgr } from '../../base/KaifuActivityMgr';

const GREEN = '059801';
/**
 * A string pattern replaces the first PARAM1 only, so a template can carry one value.
 */
const fill = (key: string, value: string | number): string => SN.GS(key).replace('PARAM1', String(value));

/** What the packs of the rebate say of themselves, as markup. */
export class RebateGiftUtil {
  static checkRebateGiftOpen = (): boolean => KaifuActivityMgr.ins().isActivityOpen(Activity_KaifuRebateGift);
  static getOldPriceStr = (price: number): string => fill('rebate_gift_oldprice', price);
  static getNowPriceStr = (price: number): string => fill('rebate_gift_nowprice', price);
  static getOpenDayStr = (day: number): string => fill('rebate_gift_openday', day);
  /**
   * The spaces lie inside the tag: 30 becomes a green " 30% ".
   */
  static getRebateStr = (percent: number): string => fill('rebate_gift_goldrebate', fontTag(GREEN, ` ${percent}% `));
  static getGoldStr = (gold: number): string => fill('rebate_gift_getgold', fontTag(GREEN, ` ${gold} `));
}
