/*
 * Describes in data how the equipment panel shows the four ways to raise slots, so that one piece
 * of code can serve them all. Each entry joins a growth kind to its buttons, request, badge, texts
 * and pictures, and is looked up by tab number. The master tips search the same table by kind to
 * find their picture.
 */
import { BagCfg } from '../../common/item/BagCfg';
import { Badge } from '../../ids/badges';
import * as Net from '../../ids/netMessages';
import { EquipCfg } from './EquipCfg';
import type { GrowthKind } from './EquipMgr';
import type { CostIcon } from './StepCostCell';

/** One way to raise the slots, as the equipment panel shows it. */
export interface GrowthTab {
  /**
   * Selects the growth object in EquipMgr. Keep it unique among the tabs: the search by kind in
   * the master tips takes the first match.
   */
  kind: GrowthKind;
  /** The texts of its title and of the link to where its cost comes from. */
  title: string;
  /**
   * Both this and the title are names or keys, not finished text.
   */
  source: string;
  /**
   * The type allows the button of any growth kind, so the compiler will not notice an entry whose
   * button and kind disagree.
   */
  tabButton: `${GrowthKind}Btn`;
  upButton: 'upQianghuaBtn' | 'upJinglianBtn' | 'upDuanlianBtn' | 'upGemBtn';
  request: number;
  dotType: number;
  masterImg: string;
  /**
   * A function, so that item ids and icon addresses are looked up when the panel asks and not
   * while the module loads.
   */
  costIcon: () => CostIcon;
  /**
   * Text keys for the two refusals: the slot has caught up with the role's level, or it has no
   * further level.
   */
  tips: { roleLv: string; maxLv: string };
  /** Open data of the item-source panel; none for the tab that is paid with coin. */
  itemSrcType?: number;
}

/**
 * The size is fixed at 34 by 30, whichever item the icon belongs to.
 */
const moneyIcon = (itemId: number): CostIcon => ({ source: BagCfg.ins().getMoneyIconUrl(itemId), width: 34, height: 30 });

/**
 * These numbers are also the tabType with which the panel is opened, so changing one changes what
 * callers must pass.
 */
export const Tab_Qianghua = 11;
const Tab_Jinglian = 12;
const Tab_Duanlian = 13;
const Tab_Gem = 14;
/**
 * Ranking up has a tab number but no entry in the table below. A lookup with 15 gives undefined,
 * although the Record type does not say so.
 */
export const Tab_Shengpin = 15;
/** The ways to raise slots, by the number of their tab. */
export const growthTabs: Readonly<Record<number, GrowthTab>> = {
  [Tab_Qianghua]: {
    kind: 'qianghua',
    title: 'zhuangbeiqianghua',
    source: 'equip_gain_coin',
    tabButton: 'qianghuaBtn',
    upButton: 'upQianghuaBtn',
    request: Net.NetMsg_EQUIP_UpgradeQianghua,
    dotType: Badge.EquipUpQianghua,
    masterImg: '107qianghuadashi',
    // Coin has a fixed picture and needs no item lookup.
    costIcon: () => ({ source: '02jinbi', width: 34, height: 30 }),
    tips: { roleLv: 'equip_qhlv_must_lt_role_lv', maxLv: 'equip_qh_max_lv' },
  },
  [Tab_Jinglian]: {
    kind: 'jinglian',
    title: 'zhuangbeijinglian',
    source: 'equip_gain_jinglianshi',
    tabButton: 'jinglianBtn',
    upButton: 'upJinglianBtn',
    request: Net.NetMsg_EQUIP_UpgradeJinglian,
    dotType: Badge.EquipUpJinglian,
    masterImg: '107jingliandashi',
    costIcon: () => moneyIcon(EquipCfg.ins().getJinglianItemId()),
    tips: { roleLv: 'equip_jllv_must_lt_role_lv', maxLv: 'equip_jl_max_lv' },
    itemSrcType: 2,
  },
  [Tab_Duanlian]: {
    kind: 'duanlian',
    title: 'zhuangbeiduanlian',
    source: 'equip_gain_duanlianshi',
    tabButton: 'duanlianBtn',
    upButton: 'upDuanlianBtn',
    request: Net.NetMsg_EQUIP_UpgradeDuanlian,
    dotType: Badge.EquipUpDuanlian,
    masterImg: '107duanliandashi',
    costIcon: () => moneyIcon(EquipCfg.ins().getDuanlianItemId()),
    tips: { roleLv: 'equip_dllv_must_lt_role_lv', maxLv: 'equip_dl_max_lv' },
    itemSrcType: 3,
  },
  [Tab_Gem]: {
    kind: 'gem',
    title: 'zhuangbeibaoshi',
    source: 'equip_gain_gem',
    tabButton: 'gemBtn',
    upButton: 'upGemBtn',
    request: Net.NetMsg_EQUIP_UpgradeGem,
    dotType: Badge.EquipUpGem,
    masterImg: '107baoshidashi',
    // A fixed picture with a size of its own, where the two tabs before ask the configuration for
    // the icon of their item.
    costIcon: () => ({ source: '107baoshi3', width: 25, height: 26 }),
    tips: { roleLv: 'equip_gemlv_must_lt_role_lv', maxLv: 'equip_gem_max_lv' },
    itemSrcType: 6,
  },
};
