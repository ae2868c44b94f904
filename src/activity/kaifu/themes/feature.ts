import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/kaifuThemes';
import * as Panel from '../../../ids/panels';
import { Shop_MinggeRank, Shop_XiantongRank } from '../../../ids/shops';
import { familyTabs } from '../rank/RankFamily';
import { MinggeActivityMsgHdlr } from './MinggeActivityMsgHdlr';
import { MinggeConfig } from './MinggeConfig';
import * as mingge from './minggePages';
import { MinggeShopCfg, MinggeShopMgr } from './minggeShop';
import { XiantongActivityMsgHdlr } from './XiantongActivityMsgHdlr';
import { XiantongConfig } from './XiantongConfig';
import * as xiantong from './xiantongPages';
import { XiantongShopCfg, XiantongShopMgr } from './xiantongShop';

export const kaifuThemes = {
  panels: {
    [Panel.Panel_MinggeRankUI]: mingge.MinggeRankUI,
    [Panel.Panel_XiantongRankUI]: xiantong.XiantongRankUI,
    [Panel.Panel_XiantongRankDetailedUI]: xiantong.XiantongRankDetailedUI,
  },
  smallPanels: [Panel.Panel_XiantongRankDetailedUI],
  handlers: [MinggeActivityMsgHdlr, XiantongActivityMsgHdlr],
  dots,
  shops: {
    [Shop_MinggeRank]: { cfg: MinggeShopCfg.ins, mgr: MinggeShopMgr.ins },
    [Shop_XiantongRank]: { cfg: XiantongShopCfg.ins, mgr: XiantongShopMgr.ins },
  },
  activityTabs: [
    ...familyTabs(MinggeConfig, [
      mingge.SubMinggeUpUI,
      mingge.SubMinggeRankUI,
      mingge.SubMinggeShopUI,
      mingge.SubMinggeRechargeUI,
      mingge.SubMinggeSevenStarUI,
    ]),
    ...familyTabs(XiantongConfig, [
      xiantong.SubXiantongUpUI,
      xiantong.SubXiantongRankUI,
      xiantong.SubXiantongShopUI,
      xiantong.SubXiantongRechargeUI,
      xiantong.SubXianJunUI,
    ]),
  ],
} satisfies Feature;
