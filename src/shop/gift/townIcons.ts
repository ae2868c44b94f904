/*
 * Declares the gift and recharge icons of the town screen as data, tying each to its activity,
 * panel and badge. Most entries are fixed values. Where visibility, end time or target depends on
 * the state of the game, the entry holds a function instead, which asks a manager or config at the
 * time it is called. That matters because the table is built once, when the module loads, before
 * any activity needs to be known.
 */
import { FestivalActivityUtil } from '../../activity/festival/FestivalActivityUtil';
import { PlatformUtil } from '../../boot/PlatformUtil';
import { giftIcon, icon, packIcon, type TownIcons } from '../../hud/town/townIcons';
import * as Act from '../../ids/activities';
import { Badge } from '../../ids/badges';
import { Func_ZeroYuanGift } from '../../ids/functions';
import * as Panel from '../../ids/panels';
import { CommonGiftCfg } from './CommonGiftCfg';
import { ExclusiveGiftType, PetGiftMgr } from './PetGiftMgr';
import { ZeroYuanGiftMgr } from './ZeroYuanGiftMgr';

/** They may come with another activity than that of the icon. */
const hasPetGift = (): boolean => PlatformUtil.canShowRecharge() && PetGiftMgr.ins().isPetGiftOpen(ExclusiveGiftType.PetGift);

/**
 * Panels and badges given here repeat some of those in the packs table: the totem, tiannv skin and
 * remedy gifts name the same panel in both places, and the tianxian and magic ring gifts the same
 * badge. A change to one place has to be carried to the other. The exclusive gift is different, as
 * its icon has another badge than its pack entry.
 */
export const townIcons: TownIcons = {
  gifts: [
    packIcon('godEquipGiftGrp', Act.Activity_KaifuGodEquipGift),
    packIcon('shenqiGiftGrp', Act.Activity_KaifuShenqiGift),
    packIcon('tujianGiftGrp', Act.Activity_KaifuTujianGift),
    packIcon('tiannvSkinGiftGrp', Act.Activity_KaifuTiannvSkinGift, Panel.Panel_TiannvSkinGiftUI),
    packIcon('fabaoGiftGrp', Act.Activity_KaifuFabaoGift),
    packIcon('lingjieGiftGrp', Act.Activity_KaifuLingjieGift),
    packIcon('tianxianGiftGrp', Act.Activity_KaifuTianxianGift, undefined, { dot: Badge.KaifuTianxianGiftVisit }),
    packIcon('magicRingGiftGrp', Act.Activity_KaifuMagicRingGift, undefined, { dot: Badge.KaifuMagicRingGiftVisit }),
    packIcon('shengqiGiftGrp', Act.Activity_KaifuShengqiGift),
    packIcon('fengmoGiftGrp', Act.Activity_KaifuFengmoGift),
    packIcon('moqiGiftGrp', Act.Activity_KaifuMoqiGift),
    giftIcon('tianshuGiftGrp', Act.Activity_KaifuTianshuGift),
    giftIcon('shengpinGiftGrp', Act.Activity_Kaifu1189),
    giftIcon('totemGiftGrp', Act.Activity_KaifuTotemGift, Panel.Panel_TotemGiftUI),
    giftIcon('xiantongGiftGrp', Act.Activity_KaifuXiantongGift),
    giftIcon('changeProGiftGrp', Act.Activity_KaifuChangeProGift),
    giftIcon('xingjunGiftGrp', Act.Activity_KaifuXingjunGift),
    giftIcon('fiveElementsGiftGrp', Act.Activity_KaifuFiveElementsGift),
    giftIcon('minggeGiftGrp', Act.Activity_KaifuMinggeGift),
    giftIcon('flyGiftGrp', Act.Activity_KaifuFlyGift),
    giftIcon('mingkeGiftGrp', Act.Activity_KaifuMingkeGift),
    giftIcon('huaKunGiftGrp', Act.Activity_KaifuHuaKunGift),
    giftIcon('xiantongDailyGiftGrp', Act.Activity_KaifuXiantongDailyGift),
    giftIcon('remedyGiftGrp', Act.Activity_KaifuRemedyGift, Panel.Panel_RemedyGiftUI),
    giftIcon('exclusiveGiftGrp', Act.Activity_KaifuExclusiveGift, undefined, { dot: Badge.ExclusiveGift }),
    giftIcon('qishouGiftGrp', Act.Activity_KaifuQishouGift),
    giftIcon('hetiGiftGrp', Act.Activity_KaifuHetiGift),
    giftIcon('petGiftGrp', Act.Activity_KaifuPetGift, undefined, {
      stays: hasPetGift,
      // The exact opposite of the condition for staying, so the two can't disagree. It also hides
      // the icon where recharging may not be shown, even while a pet gift is open.
      hides: () => !hasPetGift(),
      // The end is asked of the pet gift manager because the gift may run under another activity,
      // whose end the icon's own activity would not tell.
      end: () => PetGiftMgr.ins().getEndTime(ExclusiveGiftType.PetGift),
    }),
    icon(
      'festivalGiftGrp',
      [Act.Activity_FestivalGift, Act.Activity_WonderfulFestivalGift_4060, Act.Activity_WonderfulFestivalGift_4042],
      undefined,
      {
        // Three activities share this icon, so the one to open is looked up on the call. A fixed
        // id would open the panel for a festival that may not be the running one.
        target: () => [Panel.Panel_CommonGiftUI, { activityId: FestivalActivityUtil.getOpenFestivalGiftActivityId() }],
        // Looks up the same activity as the target does, so the icon is judged by the packs its
        // panel would sell: two ids keep it, an empty list hides it.
        hides: () => !CommonGiftCfg.ins().getAllIds(FestivalActivityUtil.getOpenFestivalGiftActivityId()).length,
      },
    ),
    icon('directUpgradeGiftGrp', Act.Activity_KaifuDirectUpgrade, Panel.Panel_DirectUpgradeGiftUI, { dot: Badge.DirectUpgradeGiftDraw }),
    icon('everydayBigGiftGrp', Act.Activity_EverydayBigGift, Panel.Panel_EverydayBigGiftUI, { dot: Badge.EverydayBigGiftDraw }),
    icon('zeroYuanGiftGrp', [], Panel.Panel_ZeroYuanGiftUI, {
      func: Func_ZeroYuanGift,
      dot: Badge.ZeroYuanGift,
      icon: '01lingyuanlibao',
      // This icon has an empty activity list and is tied to a function id instead, so no
      // activity's end takes it away; it goes once the manager reports every gift as taken.
      hides: () => ZeroYuanGiftMgr.ins().isGetAllGift(),
    }),
    icon('oneYuanGiftGrp', Act.Activity_KaifuOneYuanGift, Panel.Panel_OneYuanGiftUI),
  ],
  recharges: [
    icon('dailyRechargeGrp', Act.Activity_KaifuDailyRecharge, Panel.Panel_DailyRechargeUI, { dot: Badge.DailyRecharge }),
    icon('dailyBuyGrp', Act.Activity_KaifuDailyBuy, Panel.Panel_DailyBuyUI, { dot: Badge.DailyBuy }),
    icon('exclusiveRechargeGiftGrp', Act.Activity_KaifuExclusiveRechargeGift, Panel.Panel_ExclusiveRechargeGiftUI, {
      dot: Badge.ExclusiveRechargeGift,
    }),
  ],
};
