/*
 * Joins the mingge and the xiantong activities to the application as one object that `satisfies
 * Feature`. Page classes, configs, handlers, badge rules and shops come from the sibling modules
 * and are only matched here with their ids. Both families follow one shape: a config goes through
 * raceIcon for the town icon and through familyTabs, with its page classes, for the tabs of the
 * hub. Shops hand over the accessor `ins` uncalled, so whoever needs a config or manager calls it.
 */
import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/kaifuThemes';
import { Activity_KaifuMinggeRank, Activity_KaifuXiantongRank } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Func_KaifuMingge, Func_KaifuXiantong } from '../../../ids/functions';
import * as Panel from '../../../ids/panels';
import { Shop_MinggeRank, Shop_XiantongRank } from '../../../ids/shops';
import { familyTabs } from '../rank/RankFamily';
import { raceIcon } from '../rank/raceIcon';
import { MinggeActivityMsgHdlr } from './MinggeActivityMsgHdlr';
import { MinggeConfig } from './MinggeConfig';
import { MinggeRankUtil } from './MinggeRankUtil';
import * as mingge from './minggePages';
import { MinggeShopCfg, MinggeShopMgr } from './minggeShop';
import { XiantongActivityMsgHdlr } from './XiantongActivityMsgHdlr';
import { XiantongConfig } from './XiantongConfig';
import * as xiantong from './xiantongPages';
import { XiantongShopCfg, XiantongShopMgr } from './xiantongShop';

/**
 * The page classes given to familyTabs stand in the order of actIds and tabs in the config: the
 * shop page of the xiantong is third, like tab 192. A new page has to go in at the same position
 * in all three.
 */
export const kaifuThemes = {
  panels: {
    [Panel.Panel_MinggeRankUI]: mingge.MinggeRankUI,
    [Panel.Panel_XiantongRankUI]: xiantong.XiantongRankUI,
    [Panel.Panel_XiantongRankDetailedUI]: xiantong.XiantongRankDetailedUI,
  },
  smallPanels: [Panel.Panel_XiantongRankDetailedUI],
  handlers: [MinggeActivityMsgHdlr, XiantongActivityMsgHdlr],
  townIcons: {
    ranks: [
      raceIcon('xiantongRankGrp', XiantongConfig, Activity_KaifuXiantongRank, Func_KaifuXiantong, { dot: Badge.XiantongRank }),
      raceIcon('minggeRankGrp', MinggeConfig, Activity_KaifuMinggeRank, Func_KaifuMingge, {
        dot: Badge.MinggeRank,
        // Wrapped in an arrow, so the end time is read when it is asked for and not while this
        // object is built.
        end: () => MinggeRankUtil.getMinggeRankEndTime(),
      }),
    ],
  },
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
