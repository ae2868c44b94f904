import { XiyouTreasureMgr } from '../../activity/base/draw/XiyouTreasureMgr';
import { SN } from '../../boot/SN';
import { BagCfg } from '../../common/item/BagCfg';
import { openPanel } from '../../common/openPanel';
import { GuildEliteMgr } from '../../guild/elite/GuildEliteMgr';
import { GuildUtil } from '../../guild/GuildUtil';
import * as Func from '../../ids/functions';
import { Panel_ItemShop } from '../../ids/panels';
import { Scene_GuildBarbecue } from '../../ids/scenes';
import { Shop_GuildElite } from '../../ids/shops';
import * as Skip from '../../ids/skips';
import { isWayHidden } from '../../shop/paid';
import { FuncUtil } from '../FuncUtil';
import { UILayerMgr } from '../UILayerMgr';
import { skipRoutes } from './skipRoutes';
import { SysFuncSkipCfg } from './SysFuncSkipCfg';

const skipOfFunc: Readonly<Record<number, number>> = {
  [Func.Func_Tongling]: Skip.Skip_Tongling,
  [Func.Func_Huanian]: Skip.Skip_Huanian,
  [Func.Func_Shouhun]: Skip.Skip_Shouhun,
  [Func.Func_Tiannv]: Skip.Skip_Tiannv,
  [Func.Func_Lingqi]: Skip.Skip_Lingqi,
  [Func.Func_Xiantong]: Skip.Skip_Xiantong,
  [Func.Func_Xianqi]: Skip.Skip_Xianqi,
};

/** Where it leads is decided on the way. */
export const ownWays: Readonly<Record<number, (() => void) | undefined>> = {
  [Skip.Skip_PlayActivity30010]: enterBarbecue,
  [Skip.Skip_GuildEliteShop]: openEliteShop,
  [Skip.Skip_KaifuGuildFightTask]: () => GuildUtil.openGuildUI(),
  [Skip.Skip_TreasureRankUp]: () => XiyouTreasureMgr.ins().openUI(),
};

/** The way from where a thing is mentioned to where it can be had. */
export class SysFuncSkipUtil {
  /** The target hears which item the player was looking at. */
  static sysFuncSkipToUILayer(skipType: number, itemId?: number): void {
    if (ownWays[skipType]) return ownWays[skipType]();
    const route = skipRoutes[skipType];
    if (!route || isWayHidden(skipType)) return SN.AMTK('func_not_open');
    if (route.func && !FuncUtil.checkFuncOpen(route.func)) return;
    if (route.runs?.() === false) return SN.AMTK('activity_no_open_tip');
    UILayerMgr.ins().releaseUILayerById(route.panel); // an open hub would stay at its tab, behind the tip that led here
    openPanel(route.panel, itemId ? { ...route.data, itemId } : route.data);
  }

  /** Follows a row of the ways; some only tell where a thing is, and lead nowhere. */
  static skipBySource(source: number | undefined, itemId?: number): void {
    if (source && SysFuncSkipCfg.ins().getIsSkip(source)) SysFuncSkipUtil.sysFuncSkipToUILayer(SysFuncSkipCfg.ins().getType(source), itemId);
  }
  static skipByItemId(itemId: number, passItem: boolean): void {
    SysFuncSkipUtil.skipBySource(BagCfg.ins().getItemSrc(itemId)[0], passItem ? itemId : undefined);
  }

  static funcIdToUILayer(funcId: number): void {
    if (skipOfFunc[funcId]) SysFuncSkipUtil.sysFuncSkipToUILayer(skipOfFunc[funcId]);
  }
}

/** It opens for a while after each contest. */
function openEliteShop(): void {
  if (!FuncUtil.checkFuncOpen(Func.Func_GuildElite)) return;
  if (GuildEliteMgr.ins().isShopOpen()) openPanel(Panel_ItemShop, { shopId: Shop_GuildElite });
  else SN.AMTK('guild_elite_shop_open_tip');
}
/** The server answers by moving the role there. */
function enterBarbecue(): void {
  if (FuncUtil.checkFuncOpen(Func.Func_GuildBarbecue)) GuildUtil.enterEvent(Func.Func_GuildBarbecue, Scene_GuildBarbecue);
}
