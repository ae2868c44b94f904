/*
 * Registers what the expedition adds to the app: panels by id, the message handler, a shop, a
 * reward display, the step after a fight, and the badge rules. Managers and tables sit behind
 * functions and are asked for when needed, not while the module loads.
 */
import type { Feature } from '../../../app/Feature';
import { openPanel } from '../../../common/openPanel';
import { RewardType_Expedition } from '../../../common/reward/rewardKinds';
import * as dots from '../../../dot/rules/expedition';
import { FightType_Expedition } from '../../../ids/fightTypes';
import * as Panel from '../../../ids/panels';
import { Shop_ExpeditionMystery } from '../../../ids/shops';
import { Tab_Expedition } from '../adventureTabs';
import { ExpeditionBuffTipUI } from './ExpeditionBuffTipUI';
import { ExpeditionBuffUI } from './ExpeditionBuffUI';
import { ExpeditionCfg } from './ExpeditionCfg';
import { ExpeditionMgr } from './ExpeditionMgr';
import { ExpeditionMsgHdlr } from './ExpeditionMsgHdlr';
import { ExpeditionMysteryShopCfg } from './ExpeditionMysteryShopCfg';
import { ExpeditionMysteryShopMgr } from './ExpeditionMysteryShopMgr';
import { ExpeditionMysteryShopUI } from './ExpeditionMysteryShopUI';
import { ExpeditionPlayerUI } from './ExpeditionPlayerUI';
import { ExpeditionPrepareUI } from './ExpeditionPrepareUI';
import { ExpeditionTeamUI } from './ExpeditionTeamUI';

/**
 * The satisfies check at the end holds the record to Feature but keeps its own precise type for
 * importers.
 */
export const expedition = {
  panels: {
    [Panel.Panel_ExpeditionBuffTipUI]: ExpeditionBuffTipUI,
    [Panel.Panel_ExpeditionBuffUI]: ExpeditionBuffUI,
    [Panel.Panel_ExpeditionMysteryShopUI]: ExpeditionMysteryShopUI,
    [Panel.Panel_ExpeditionPlayerUI]: ExpeditionPlayerUI,
    [Panel.Panel_ExpeditionPrepare]: ExpeditionPrepareUI,
    [Panel.Panel_ExpeditionTeamUI]: ExpeditionTeamUI,
  },
  handlers: [ExpeditionMsgHdlr],
  shops: { [Shop_ExpeditionMystery]: { cfg: () => ExpeditionMysteryShopCfg.ins(), mgr: () => ExpeditionMysteryShopMgr.ins() } },
  rewards: {
    // The reward id handed in is a stage, not a box; the box is looked up first and its contents
    // second.
    [RewardType_Expedition]: ({ rewardId: stage }) => ({
      rewardDate: ExpeditionCfg.ins().getBoxDisplayRewards(ExpeditionCfg.ins().getRewardBoxId(stage)),
    }),
  },
  fights: {
    [FightType_Expedition]: {
      // Whether the fight was won is read from the run's state at this moment, so the manager must
      // already know of the new stage when this is called.
      followUp: (guanqiaId) =>
        openPanel(Panel.Panel_AdventureUI, { tabType: Tab_Expedition, win: ExpeditionMgr.ins().isPassed(guanqiaId), guanqiaId }),
    },
  },
  dots,
} satisfies Feature;
