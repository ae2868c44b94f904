/*
 * Gathers what the happy rebate adds to the game in one object: dot rules, panel, message handler,
 * town icon and shop. Both rebate activities share one icon, which opens the same panel.
 */
import type { Feature } from '../../../app/Feature';
import { icon } from '../../../hud/town/townIcons';
import * as dots from '../../../dot/rules/rebate';
import { Activity_BgHappyRebate, Activity_KaifuHappyRebate } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { Panel_HappyRebateUI } from '../../../ids/panels';
import { Shop_HappyRebate } from '../../../ids/shops';
import { HappyRebateShopCfg } from './HappyRebateCfg';
import { HappyRebateShopMgr } from './HappyRebateMgr';
import { HappyRebateMsgHdlr } from './HappyRebateMsgHdlr';
import { HappyRebateUI } from './HappyRebateUI';

/**
 * The shop gets the `ins` functions uncalled, so building this object asks for neither instance.
 * `satisfies` checks the shape against Feature but keeps the narrower type.
 */
export const rebate = {
  dots,
  panels: { [Panel_HappyRebateUI]: HappyRebateUI },
  handlers: [HappyRebateMsgHdlr],
  townIcons: {
    recharges: [icon('happyRebateGrp', [Activity_KaifuHappyRebate, Activity_BgHappyRebate], Panel_HappyRebateUI, { dot: Badge.HappyRebateDraw })],
  },
  shops: { [Shop_HappyRebate]: { cfg: HappyRebateShopCfg.ins, mgr: HappyRebateShopMgr.ins } },
} satisfies Feature;
