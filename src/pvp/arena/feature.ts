/*
 * Describes the arena to the app: its panels, message handler, cell, badge rules, two shops, one
 * fight and the season reward. Whatever depends on the player is a function that asks ArenaMgr or
 * ArenaCfg when called. Both shops share one progress function, and the season reward takes the
 * rewardId as the place to look up, with an empty list when the config has none.
 */
import type { Feature } from '../../app/Feature';
import { openPanel } from '../../common/openPanel';
import { RewardType_ArenaSeason } from '../../common/reward/rewardKinds';
import * as dots from '../../dot/rules/arena';
import { FightType_Arena } from '../../ids/fightTypes';
import * as Panel from '../../ids/panels';
import { Shop_Arena, Shop_ArenaWelfare } from '../../ids/shops';
import { ArenaCfg } from './arena/ArenaCfg';
import { ArenaLogUI } from './arena/ArenaLogUI';
import { ArenaMgr } from './arena/ArenaMgr';
import { ArenaMsgHdlr } from './arena/ArenaMsgHdlr';
import { ArenaRankUI } from './arena/ArenaRankUI';
import { ArenaUI } from './ArenaUI';
import { Tab_Arena } from './arenaTabs';
import { ArenaOpponentCell } from './opponents';

/** The best place ever unlocks their goods. */
const shop = { progress: () => ArenaMgr.ins().getTopRank() };

export const arena = {
  panels: {
    [Panel.Panel_ArenaUI]: ArenaUI,
    [Panel.Panel_ArenaLogUI]: ArenaLogUI,
    [Panel.Panel_ArenaRankUI]: ArenaRankUI,
  },
  handlers: [ArenaMsgHdlr],
  cells: { ArenaOpponentCell },
  dots,
  shops: { [Shop_Arena]: shop, [Shop_ArenaWelfare]: shop },
  fights: {
    [FightType_Arena]: {
      opponent: () => ArenaMgr.ins().getChallengeOpponentInfo(),
      // The panel hosts several tabs, so the tab must be named; the fly-up fight returns to the
      // same panel with its own tab.
      followUp: () => openPanel(Panel.Panel_ArenaUI, { tabType: Tab_Arena }),
    },
  },
  /** The rewards of the season, by the place. */
  rewards: { [RewardType_ArenaSeason]: ({ rewardId }) => ({ rewardDate: ArenaCfg.ins().getDailyAwardByRank(rewardId) ?? [] }) },
} satisfies Feature;
