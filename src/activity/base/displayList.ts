import * as Activity from '../../ids/activities';

/** Gifts that take the places which the day's row leaves free in the HUD, the first first. */
export const MainBattleDisplayList: readonly number[] = [
  Activity.Activity_KaifuChouJiangGift,
  Activity.Activity_KaifuGodEquipGift,
  Activity.Activity_KaifuShenqiGift,
  Activity.Activity_KaifuTujianGift,
  Activity.Activity_KaifuTiannvSkinGift,
  Activity.Activity_KaifuFabaoGift,
  Activity.Activity_KaifuLingjieGift,
  Activity.Activity_KaifuTianxianGift,
  Activity.Activity_KaifuMagicRingGift,
  Activity.Activity_KaifuShengqiGift,
  Activity.Activity_KaifuFengmoGift,
  Activity.Activity_KaifuMoqiGift,
];
