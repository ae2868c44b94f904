/*
 * Maps each activity that sells packs to the config table its packs come from and to what sets its
 * display apart. An entry needs only the table; skin, panel, badge and bottom line are given where
 * an activity has its own. The pushes are listed apart from the map because they aren't tied to
 * single entries: one of them serves activities in general and carries the activity's id. The type
 * of the map promises an entry for every number, but an activity that isn't listed, such as the
 * daily buy, yields undefined.
 */
import * as Activity from '../../ids/activities';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import * as Panel from '../../ids/panels';

/**
 * Skin and panel are independent: the god equip gift sets only a skin, the tiannv skin gift only a
 * panel, and the totem gift both.
 */
interface Packs {
  /**
   * Not unique to an activity: three entries read exclusive_gift and three read festival_gift. A
   * table name therefore can't be turned back into one activity, and a change to such a table
   * reaches all its sellers.
   */
  table: string;
  skin?: string;
  /**
   * Absent even for the limited-time push gift, which the tests open in a panel of its own, so a
   * missing value doesn't prove that the common panel is used.
   */
  panel?: number;
  /** A badge that only calls for a visit. */
  dot?: number;
  /** The key of a line below the packs. */
  bottom?: string;
}
/**
 * Six entries share this skin, so changing the string changes all of them.
 */
const SKIN_LONG = 'commonGiftUISkin2';
/**
 * Shared by three entries, one of which, the fly discount gift, also names its own panel. Controls
 * that panel needs must stay in the skin.
 */
const SKIN_WORTH = 'commonGiftUISkin3';

/** Each tells which packs of an activity are bought; some activities have a push of their own. */
export const purchasePushes = [
  Net.NetMsg_KAIFUACTIVITY_onActivityGiftNty,
  Net.NetMsg_KAIFUACTIVITY_onTotemGiftNty,
  Net.NetMsg_KAIFUACTIVITY_onGodEquipGiftNty,
  Net.NetMsg_KAIFUACTIVITY_onKaifuShenqiGiftNty,
  Net.NetMsg_KAIFUACTIVITY_onTujinGiftNty,
  Net.NetMsg_KAIFUACTIVITY_onTiannvGiftNty,
];

/** The activities that sell packs. */
export const packs: Readonly<Record<number, Packs>> = {
  [Activity.Activity_KaifuTotemGift]: { table: 'kaifu_totemgift', skin: 'totemGiftUISkin', panel: Panel.Panel_TotemGiftUI },
  [Activity.Activity_KaifuGodEquipGift]: { table: 'kaifu_godequipgift', skin: SKIN_LONG },
  [Activity.Activity_KaifuShenqiGift]: { table: 'kaifu_shenqigift', skin: SKIN_WORTH },
  [Activity.Activity_KaifuTujianGift]: { table: 'kaifu_tujiangift' },
  [Activity.Activity_KaifuTiannvSkinGift]: {
    table: 'kaifu_shouhuskingift',
    panel: Panel.Panel_TiannvSkinGiftUI,
    bottom: 'tiannv_skin_gift_bottom_str',
  },
  [Activity.Activity_KaifuXiantongGift]: { table: 'kaifu_xiantonggift', skin: SKIN_WORTH },
  [Activity.Activity_KaifuChangeProGift]: { table: 'kaifu_changeprofession_gift' },
  [Activity.Activity_KaifuXingjunGift]: { table: 'xingjun_gift' },
  [Activity.Activity_KaifuFabaoGift]: { table: 'kaifu_fabao_gift' },
  [Activity.Activity_KaifuLingjieGift]: { table: 'kaifu_lingjie_gift' },
  [Activity.Activity_KaifuFiveElementsGift]: { table: 'kaifu_wuxinglingmai_gift' },
  [Activity.Activity_KaifuXiantongDailyGift]: { table: 'kaifu_xiantong_gift' },
  [Activity.Activity_KaifuMinggeGift]: { table: 'kaifu_mingge_gift' },
  [Activity.Activity_KaifuFlyGift]: { table: 'fly_gift' },
  [Activity.Activity_KaifuFlyDiscountGift]: { table: 'chaozhi_feisheng_gift', skin: SKIN_WORTH, panel: Panel.Panel_FlyDiscountGiftUI },
  [Activity.Activity_KaifuTianxianGift]: { table: 'tianxian_gift', dot: Badge.KaifuTianxianGiftVisit },
  [Activity.Activity_KaifuRemedyGift]: { table: 'remedy_gift', skin: 'remedyGiftUISkin', panel: Panel.Panel_RemedyGiftUI },
  [Activity.Activity_KaifuMagicRingGift]: { table: 'magicring_gift', dot: Badge.KaifuMagicRingGiftVisit },
  [Activity.Activity_KaifuExclusiveGift]: { table: 'exclusive_gift', dot: Badge.KaifuExclusiveGiftVisit },
  [Activity.Activity_KaifuPetGift]: { table: 'exclusive_gift' },
  [Activity.Activity_KaifuMingkeGift]: { table: 'kaifu_mingke_gift' },
  [Activity.Activity_KaifuHuaKunGift]: { table: 'kaifu_huakun_gift' },
  [Activity.Activity_KaifuQishouGift]: { table: 'kaifu_qishou_gift' },
  [Activity.Activity_KaifuHetiGift]: { table: 'kaifu_heti_gift' },
  [Activity.Activity_KaifuShengqiGift]: { table: 'kaifu_shengqi_gift', skin: SKIN_LONG },
  [Activity.Activity_KaifuFengmoGift]: { table: 'kaifu_fengmo_gift', skin: SKIN_LONG },
  [Activity.Activity_KaifuLimitTimePushGift]: { table: 'exclusive_gift', skin: 'exclusiveGiftUISkin' },
  [Activity.Activity_KaifuMoqiGift]: { table: 'kaifu_moqi_gift', skin: SKIN_LONG },
  [Activity.Activity_KaifuTianshuGift]: { table: 'kaifu_tianshu_gift', skin: SKIN_LONG },
  [Activity.Activity_Kaifu1189]: { table: 'kaifu_shengpin_gift', skin: SKIN_LONG },
  [Activity.Activity_WonderfulFestivalGift_4042]: { table: 'festival_gift' },
  [Activity.Activity_WonderfulLuckyGift]: { table: 'fandor_lucky_gift' },
  [Activity.Activity_WonderfulFestivalGift_4060]: { table: 'festival_gift' },
  [Activity.Activity_FestivalGift]: { table: 'festival_gift' },
  [Activity.Activity_HefuFandorGift]: { table: 'hefu_fandor_gift', skin: 'hefuFandorGiftUISkin', panel: Panel.Panel_HefuFandorGiftUI },
};
