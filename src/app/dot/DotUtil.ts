import { canBreakZhenqi, canUpgradeZhenqi } from '../../growth/god/shenyin/steps';
import { canDevour } from '../../growth/tianming/talisman/slots';
import { single } from '../../platform/single';
import { FuliUtil } from '../../shop/fuli/FuliUtil';
import { ShopUtil } from '../../shop/base/ShopUtil';
import { activityDots } from './activityDots';
import { DotMgr } from './DotMgr';

/** Numbers from here on belong to badges that repeat. */
const FIRST_TYPE = 100_000;
const types = single(() => new Map<string, number>());

/** One number for each set of keys of a system. */
type Gen = (...keys: (number | undefined)[]) => number;
const gen =
  (system: string): Gen =>
  (...keys) => {
    const key = [system, ...keys.filter((one) => one !== undefined)].join();
    const known = types().get(key) ?? FIRST_TYPE + types().size;
    types().set(key, known);
    return known;
  };
/** Whether the badge of such keys is lit; the flag is handed on. */
const lit =
  (type: Gen) =>
  (id: number, kind?: number, flag = false, third?: number): boolean =>
    DotMgr.ins().isDotActive(type(id, kind, third), flag);
/** The same for systems whose panels pass keys alone. */
const litByKeys =
  (type: Gen) =>
  (...keys: number[]): boolean =>
    DotMgr.ins().isDotActive(type(...keys));

/** Badges that repeat: one for each pet, ring, activity ... Panels and rules meet on the same keys. */
export class DotUtil {
  static genActivityDotType(activityId: number): number {
    return activityDots[activityId] ?? -1;
  }
  static isActivityDotActive(activityId: number): boolean {
    return DotMgr.ins().isDotActive(DotUtil.genActivityDotType(activityId));
  }

  /** The visit badge of a function's entry. */
  static genLoginDotType = gen('login');
  static genXiantongDotType = gen('xiantong');
  static genXiuchanDotType = gen('xiuchan');
  static genMagicDotType = gen('magic');
  static genPetDestinyDotType = gen('petDestiny');
  static genTianmingDotType = gen('tianming');
  static genShengqiDotType = gen('shengqi');
  static genShenqiDotType = gen('shenqi');
  static genHuashenDotType = gen('huashen');
  static genPetNeidanDotType = gen('petNeidan');
  static genPetDotType = gen('pet');
  static genXiantongMijiDotType = gen('xiantongMiji');
  /** Aux type, type id, kind. */
  static genArmourDotType = gen('armour');
  static genXingjunDotType = gen('xingjun');
  static genTianxianDotType = gen('tianxian');
  static genYijieshenmoDotType = gen('yijieshenmo');
  static genAnimalsAwakeDotType = gen('animalsAwake');
  static genHuaKunDotType = gen('huaKun');
  static genFmSystemDotType = gen('fmSystem');
  static getWxtsDotType = gen('wxts');
  static genTujianDotType = gen('tujian');
  static genPartnerDotType = gen('partner');
  static genJibanDotType = gen('jiban');
  static genFirstRechargeDotType = gen('firstRecharge');
  static genRechargeFeedbackDotType = gen('rechargeFeedback');
  static genRechargeDotType = gen('recharge');
  static genGroupRechargeDotType = gen('groupRecharge');
  static genZeroYuanGiftDotType = gen('zeroYuanGift');
  static genHefuZeroYuanGiftDotType = gen('hefuZeroYuanGift');
  static genAchievementDotType = gen('achievement');
  static genLingbaoDotType = gen('lingbao');
  static genArmourGemDotType = gen('armourGem');
  static genMagicDeviceDotType = gen('magicDevice');
  static genHetiDotType = gen('heti');
  static genFaxiangDotType = gen('faxiang');

  static isXiantongDotActive = lit(DotUtil.genXiantongDotType);
  static isMagicDotActive = lit(DotUtil.genMagicDotType);
  static isPetDestinyDotActive = lit(DotUtil.genPetDestinyDotType);
  static isTianmingDotActive = lit(DotUtil.genTianmingDotType);
  static isShengqiDotActive = lit(DotUtil.genShengqiDotType);
  static isShenqiDotActive = lit(DotUtil.genShenqiDotType);
  static isHuashenDotActive = lit(DotUtil.genHuashenDotType);
  static isPetNeidanDotActive = lit(DotUtil.genPetNeidanDotType);
  static isPetDotActive = lit(DotUtil.genPetDotType);
  static isXiantongMijiDotActive = lit(DotUtil.genXiantongMijiDotType);
  static isXingjunDotActive = lit(DotUtil.genXingjunDotType);
  static isTianxianDotActive = lit(DotUtil.genTianxianDotType);
  static isYijieshenmoDotActive = lit(DotUtil.genYijieshenmoDotType);
  static isAnimalsAwakeDotActive = lit(DotUtil.genAnimalsAwakeDotType);
  static isFmSystemDotActive = lit(DotUtil.genFmSystemDotType);
  static isWxtsDotActive = lit(DotUtil.getWxtsDotType);
  static isPartnerDotActive = lit(DotUtil.genPartnerDotType);
  static isFirstRechargeDotActive = lit(DotUtil.genFirstRechargeDotType);
  static isRechargeFeedbackDotActive = lit(DotUtil.genRechargeFeedbackDotType);
  static isGroupRechargeDotActive = lit(DotUtil.genGroupRechargeDotType);
  static isZeroYuanGiftDotActive = lit(DotUtil.genZeroYuanGiftDotType);
  static isHefuZeroYuanGiftDotActive = lit(DotUtil.genHefuZeroYuanGiftDotType);
  static isAchievementDotActive = lit(DotUtil.genAchievementDotType);
  static isLingbaoDotActive = lit(DotUtil.genLingbaoDotType);
  static isMagicDeviceDotActive = lit(DotUtil.genMagicDeviceDotType);
  static isFaxiangDotActive = lit(DotUtil.genFaxiangDotType);
  /** Kun or beast, kind, and for some kinds a skin. */
  static isHuaKunDotActive = litByKeys(DotUtil.genHuaKunDotType);
  static isHetiDotActive = litByKeys(DotUtil.genHetiDotType);
  /** Kind, and for some kinds a part and an id. */
  static isXiuchanDotActive = litByKeys(DotUtil.genXiuchanDotType);
  /** Aux type, type id, part, kind. */
  static isArmourGemDotActive = litByKeys(DotUtil.genArmourGemDotType);
  static isFuliDotActive(tabId: number): boolean {
    return DotMgr.ins().isDotActive(FuliUtil.subLayerId2DotType(tabId));
  }
  /** Play shops are shops. */
  static isPlayShopDotActive(shopId: number): boolean {
    return DotMgr.ins().isDotActive(ShopUtil.shopId2DotType(shopId));
  }

  static isZhenqiUpgradeDotActive(shenyinId: number): boolean {
    return canUpgradeZhenqi(shenyinId);
  }
  static isZhenqiBreakDotActive(shenyinId: number): boolean {
    return canBreakZhenqi(shenyinId);
  }
  /** Slots from 1. */
  static isTalismanTunshiDotActive(slot: number): boolean {
    return canDevour(slot);
  }
}
