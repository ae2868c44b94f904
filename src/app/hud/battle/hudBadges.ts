/*
 * Pairs dot types with the controls of the HUD that carry them. The part is a name, not a control,
 * so the tables can be built before any HUD exists.
 */
import { townDots } from '../../dot/townDots';
import type { PartName } from '../HudPanel';
import { DOT_MAP } from '../values';
import type { HudParts } from './HudParts';

/**
 * `PartName` lets the compiler refuse a name that `HudParts` lacks. A part may stand in several
 * rows, as `rechargeGrp` does.
 */
type Badge = readonly [dotType: number, part: PartName<HudParts>];
export const badges: readonly Badge[] = [
  [79, 'bagImg'],
  [80, 'lilianBtn'],
  [DOT_MAP, 'mapImg'],
  [townDots.mail, 'mailBtn'],
  [467, 'loginGiftBtn'],
];
/** Only where the host shows recharging. */
export const paidBadges: readonly Badge[] = [
  [460, 'rechargeGrp'],
  [82, 'rechargeGrp'], // what the panel's other tabs have
  [1170, 'optionalFashionGrp'],
  [1280, 'exclusiveRechargeGiftGrp'],
  [1279, 'exclusiveGiftGrp'],
  [83, 'rechargeDirectlyGrp'],
  [84, 'fiveTimesRchgGrp'],
  [639, 'firstRchgGiftGrp'],
  [1427, 'oneGoldGiftBtnGrp'],
  [32, 'dailyBuyGrp'],
  [74, 'limitActivityGrp'],
  [85, 'kaifuRankGrp'],
  [405, 'fuliLvLimitShopGrp'],
  [404, 'onlineGiftGrp'],
  [86, 'attendGiftGrp'],
  [88, 'bangPhoneGrp'],
  [89, 'weiduanGrp'],
  [90, 'firstShareGrp'],
  [91, 'strengthenGrp'],
  [92, 'weekActivityGrp'],
  [72, 'animalsAwakeGrp'],
];
