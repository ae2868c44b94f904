import type { Feature } from '../../app/Feature';
import { DotUtil } from '../../app/dot/DotUtil';
import { icon } from '../../hud/town/townIcons';
import * as dots from '../../dot/rules/shop';
import * as Attr from '../../ids/attrTypes';
import { Badge } from '../../ids/badges';
import { Func_MysteryShop } from '../../ids/functions';
import * as Panel from '../../ids/panels';
import * as Shop from '../../ids/shops';
import { RoleMgr } from '../../role/RoleMgr';
import { AthleticsShopUI } from './AthleticsShopUI';
import { GuildShopUI } from './GuildShopUI';
import { ItemShopUI } from './ItemShopUI';
import { JifenShopUI } from './JifenShopUI';
import { LingmaiShopUI } from './LingmaiShopUI';
import { PlayShopUI } from './PlayShopUI';
import { ResidentMysteryShopCfg } from './ResidentMysteryShopCfg';
import { ResidentMysteryShopItem_IR } from './ResidentMysteryShopItem_IR';
import { ResidentMysteryShopMgr } from './ResidentMysteryShopMgr';
import { ResidentMysteryShopRareItemPreviewUI } from './ResidentMysteryShopRareItemPreviewUI';
import { ResidentMysteryShopUI } from './ResidentMysteryShopUI';
import { Play2ShopUI } from './Play2ShopUI';
import { EquipShopUI } from './EquipShopUI';
import { GoldEquipFenjieUI } from './GoldEquipFenjieUI';
import { AwakeGoldEquipFenjieUI } from './AwakeGoldEquipFenjieUI';
import { CommonShopItemBuyUI } from './CommonShopItemBuyUI';
import { ShopItemBuyUI } from './ShopItemBuyUI';
import { ShopMsgHdlr } from './ShopMsgHdlr';
import { ShopOfAddScoreMgr } from './ShopOfAddScoreMgr';
import type { ShopSource } from './shopSources';
import { Tab_MysteryShop } from './shopTabs';
import { TianxianTShopCfg } from './TianxianTShopCfg';
import { XingjunTShopCfg } from './XingjunTShopCfg';

/** More than any row of the guild elite's shop asks for. */
const ALL_UNLOCKED = 999;
const everEarned = (attrType: number): ShopSource => ({ progress: () => ShopOfAddScoreMgr.ins().getCondPassVal(attrType) });

export const shop = {
  panels: {
    [Panel.Panel_JifenShopUI]: JifenShopUI,
    [Panel.Panel_ShopItemBuyUI]: ShopItemBuyUI,
    [Panel.Panel_AthleticsShopUI]: AthleticsShopUI,
    [Panel.Panel_GuildShopUI]: GuildShopUI,
    [Panel.Panel_Shop]: PlayShopUI,
    [Panel.Panel_Play2ShopUI]: Play2ShopUI,
    [Panel.Panel_EquipShopUI]: EquipShopUI,
    [Panel.Panel_ItemShop]: ItemShopUI,
    [Panel.Panel_GoldEquipFenjieUI]: GoldEquipFenjieUI,
    [Panel.Panel_AwakeGoldEquipFenjieUI]: AwakeGoldEquipFenjieUI,
    [Panel.Panel_CommonShopItemBuyUI]: CommonShopItemBuyUI,
    [Panel.Panel_ResidentMysteryShopUI]: ResidentMysteryShopUI,
    [Panel.Panel_ResidentMysteryShopRareItemPreviewUI]: ResidentMysteryShopRareItemPreviewUI,
    [Panel.Panel_LingmaiShop]: LingmaiShopUI,
  },
  handlers: [ShopMsgHdlr],
  townIcons: {
    shops: [
      icon('mysteryShopGrp', [], undefined, {
        func: Func_MysteryShop,
        target: () => [Panel.Panel_ResidentMysteryShopUI, { tabType: Tab_MysteryShop }],
        setting: 2008,
        visitDot: () => DotUtil.genLoginDotType(Func_MysteryShop),
        dot: [Badge.MysteryShopFree, Badge.MysteryShopVisit],
        icon: '01shenmishangdian',
      }),
    ],
  },
  dots,
  shops: {
    [Shop.Shop_ResidentMystery]: { cfg: ResidentMysteryShopCfg.ins, mgr: ResidentMysteryShopMgr.ins, row: () => ResidentMysteryShopItem_IR },
    [Shop.Shop_ResidentPoints]: { progress: () => RoleMgr.ins().getMysteryShopPoints() },
    [Shop.Shop_GuildElite]: { progress: () => ALL_UNLOCKED },
    [Shop.Shop_KFBZ]: everEarned(Attr.AttrType_OverLordPoints),
    [Shop.Shop_Faxiang]: everEarned(Attr.AttrType_FaxiangPoints),
    [Shop.Shop_Xingjun]: { ...everEarned(Attr.AttrType_XingjunPoints), cfg: XingjunTShopCfg.ins },
    [Shop.Shop_Xiantong]: everEarned(Attr.AttrType_XiantongPoints),
    [Shop.Shop_Tianxian]: { ...everEarned(Attr.AttrType_TianxianPoints), cfg: TianxianTShopCfg.ins },
    [Shop.Shop_JZWD]: everEarned(Attr.AttrType_JiuzhouPoints),
  },
} satisfies Feature;
