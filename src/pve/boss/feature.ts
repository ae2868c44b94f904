/*
 * Gathers what the boss hall adds to the program: panels, message handlers, shop progress, a
 * reward display, badges and the way back after a fight. A follow-up opens the hall on the tab
 * that belongs to the fight.
 */
import type { Feature } from '../../app/Feature';
import { openPanel } from '../../common/openPanel';
import { RewardType_TreasureLeader } from '../../common/reward/rewardKinds';
import * as dots from '../../dot/rules/boss';
import * as Fight from '../../ids/fightTypes';
import * as Panel from '../../ids/panels';
import { Shop_PublicBoss } from '../../ids/shops';
import { Tab_DailyBoss, Tab_TreasureLeader, Tab_WildBoss, Tab_WorldBoss } from './bossTabs';
import { BossUI } from './BossUI';
import { TreasureLeaderCfg } from './TreasureLeaderCfg';
import { WildBossMsgHdlr } from './WildBossMsgHdlr';
import { WildBossUI } from './WildBossUI';
import { WorldBossKillRecord } from './WorldBossKillRecord';
import { WorldBossMentionUI } from './WorldBossMentionUI';
import { WorldBossMgr } from './WorldBossMgr';
import { WorldBossMsgHdlr } from './WorldBossMsgHdlr';

const openHall = (data: { tabType: number; bossId?: number }): void => openPanel(Panel.Panel_BossUI, data);
/**
 * The returned function drops the boss number that a follow-up receives. Passing it on would let
 * daily boss 2 be taken for wild boss 2, so the wild entry alone hands it over.
 */
const backTo = (tabType: number) => (): void => openHall({ tabType });

/**
 * The managers are reached inside functions, so they are looked up when asked for and not while
 * this module loads.
 */
export const boss = {
  panels: {
    [Panel.Panel_BossUI]: BossUI,
    [Panel.Panel_WildBossUI]: WildBossUI,
    [Panel.Panel_WorldBossMentionUI]: WorldBossMentionUI,
    [Panel.Panel_WorldBossKillRecord]: WorldBossKillRecord,
  },
  smallPanels: [Panel.Panel_WorldBossMentionUI, Panel.Panel_WorldBossKillRecord],
  handlers: [WildBossMsgHdlr, WorldBossMsgHdlr],
  shops: { [Shop_PublicBoss]: { progress: () => WorldBossMgr.ins().getAccumChanglleCnt() } },
  rewards: { [RewardType_TreasureLeader]: ({ rewardId }) => ({ rewardDate: TreasureLeaderCfg.ins().getTreasureDisplayReward(rewardId) }) },
  fights: {
    [Fight.FightType_DailyBoss]: { followUp: backTo(Tab_DailyBoss) },
    [Fight.FightType_HurtRankBoss]: { followUp: backTo(Tab_WorldBoss) },
    [Fight.FightType_WildBoss]: { followUp: (bossId: number) => openHall({ tabType: Tab_WildBoss, bossId }) },
    [Fight.FightType_TreasureLeader]: { followUp: backTo(Tab_TreasureLeader) },
  },
  dots,
} satisfies Feature;
