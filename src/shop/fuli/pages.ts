import type { AnyPanel } from '../../app/PanelUILayer';
import { SubFuliLifeLongCardUI } from '../card/SubFuliLifeLongCardUI';
import { SubFuliMillionGoldUI } from '../card/SubFuliMillionGoldUI';
import { SubFuliMoonCardUI } from '../card/SubFuliMoonCardUI';
import { SubFuliSuperVipUI } from '../card/SubFuliSuperVipUI';
import { SubFuliWeekCardUI } from '../card/SubFuliWeekCardUI';
import { SubFuliWeeklyDiscountShopUI } from '../card/SubFuliWeeklyDiscountShopUI';
import { SubFuliWeiDuanWeekCardUI } from '../card/SubFuliWeiDuanWeekCardUI';
import { SubFuliActivationCodeUI } from './SubFuliActivationCodeUI';
import { SubFuliCashTreeUI } from './SubFuliCashTreeUI';
import { SubFuliLvGiftUI } from './SubFuliLvGiftUI';
import { SubFuliLvLimitShopUI } from './SubFuliLvLimitShopUI';
import { SubFuliNoticeUI } from './SubFuliNoticeUI';
import { SubFuliOnlineGiftUI } from './SubFuliOnlineGiftUI';
import { SubFuliSigninUI } from './SubFuliSigninUI';
import { SubFuliWorldLvUI } from './SubFuliWorldLvUI';
import { SubFuliWXFuliUI } from './SubFuliWXFuliUI';

/** The pages of the welfare panel, by tab. */
export const pages: Readonly<Record<number, new () => AnyPanel>> = {
  157: SubFuliSigninUI,
  158: SubFuliLvGiftUI,
  159: SubFuliMoonCardUI,
  160: SubFuliWeekCardUI,
  161: SubFuliWeiDuanWeekCardUI,
  162: SubFuliWorldLvUI,
  163: SubFuliCashTreeUI,
  164: SubFuliLifeLongCardUI,
  165: SubFuliOnlineGiftUI,
  166: SubFuliLvLimitShopUI,
  167: SubFuliWeeklyDiscountShopUI,
  168: SubFuliActivationCodeUI,
  169: SubFuliSuperVipUI,
  170: SubFuliMillionGoldUI,
  171: SubFuliNoticeUI,
  172: SubFuliWXFuliUI,
};
