import type { Feature } from '../../../app/Feature';
import * as dots from '../../../dot/rules/rebate';
import { Panel_HappyRebateUI } from '../../../ids/panels';
import { Shop_HappyRebate } from '../../../ids/shops';
import { HappyRebateShopCfg } from './HappyRebateCfg';
import { HappyRebateShopMgr } from './HappyRebateMgr';
import { HappyRebateMsgHdlr } from './HappyRebateMsgHdlr';
import { HappyRebateUI } from './HappyRebateUI';

export const rebate = {
  dots,
  panels: { [Panel_HappyRebateUI]: HappyRebateUI },
  handlers: [HappyRebateMsgHdlr],
  shops: { [Shop_HappyRebate]: { cfg: HappyRebateShopCfg.ins, mgr: HappyRebateShopMgr.ins } },
} satisfies Feature;
