import type { Feature } from '../../app/Feature';
import * as Attr from '../../ids/attrTypes';
import * as Shop from '../../ids/shops';
import { RoleMgr } from '../../role/RoleMgr';
import { ShopMsgHdlr } from './ShopMsgHdlr';
import { ShopOfAddScoreMgr } from './ShopOfAddScoreMgr';
import type { ShopSource } from './shopSources';
import { TianxianTShopCfg } from './TianxianTShopCfg';
import { XingjunTShopCfg } from './XingjunTShopCfg';

/** More than any row of the guild elite's shop asks for. */
const ALL_UNLOCKED = 999;
const everEarned = (attrType: number): ShopSource => ({ progress: () => ShopOfAddScoreMgr.ins().getCondPassVal(attrType) });

export const shop = {
  handlers: [ShopMsgHdlr],
  shops: {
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
