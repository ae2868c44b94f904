/*
 * Lights one dot for each of four gifts that are drawn once. All four go through gift, which joins
 * two questions: whether the platform may show the gift, and whether the player has earned it and
 * not yet drawn it.
 */
import { type Rule, rule } from '../../app/dot/rule';
import { FuncUtil } from '../../app/FuncUtil';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { Badge } from '../../ids/badges';
import * as Dot from '../../ids/dotEvents';
import * as Func from '../../ids/functions';
import { MarketingActivityMgr } from '../../shop/marketing/MarketingActivityMgr';

const mgr = (): MarketingActivityMgr => MarketingActivityMgr.ins();
const inWebSdk = (): boolean => PlatformUtil.isInDevPlat() || PlatformUtil.hasH5SDK();
/**
 * Returns a check with func bound in, so the platform is asked at each test. On the development
 * platform the function isn't looked up.
 */
const shownInSdk = (func: number) => (): boolean => PlatformUtil.isInDevPlat() || FuncUtil.canFuncShowInSdk(func);
/** A gift for something that the player has done. */
const gift = (func: number, event: number, mayShow: () => boolean, waits: () => boolean): Rule => ({
  func,
  events: [Dot.DotEvent_PlayerUpgrade, event],
  // Where the gift may not be shown, waits isn't called, and the dot stays off even for a gift
  // that was earned.
  test: () => mayShow() && waits(),
});

export const Dot_attendGiftUI_drawBtn = rule(
  () => gift(Func.Func_AttendGift, Dot.DotEvent_attendGiftUI_drawBtn, inWebSdk, () => mgr().isFollow() && !mgr().isDrawFollowGift()),
  Badge.AttendGiftDraw,
);
/**
 * The function is given twice, once for the rule itself and once for the platform check, and the
 * two have to agree.
 */
export const Dot_bangPhoneRewardUI_drawBtn = rule(
  () =>
    gift(Func.Func_BangPhone, Dot.DotEvent_H5Activity, shownInSdk(Func.Func_BangPhone), () => mgr().isBangPhone() && !mgr().isDrawBangPhoneGift()),
  Badge.BangPhoneRewardDraw,
);
export const Dot_weiduanRewardUI_drawBtn = rule(
  () => gift(Func.Func_Weiduan, Dot.DotEvent_H5Activity, shownInSdk(Func.Func_Weiduan), () => mgr().isLoadWeiduan() && !mgr().isDrawWeiduanGift()),
  Badge.WeiduanRewardDraw,
);
export const Dot_firstShareRewardUI_drawBtn = rule(
  () => gift(Func.Func_FirstShare, Dot.DotEvent_H5Activity, inWebSdk, () => mgr().isFirstShare() && !mgr().isDrawFirstShareGift()),
  Badge.FirstShareRewardDraw,
);
