/*
 * Collects what the kaifu target pages add to the app into one record: cells, dot rules, a reward
 * preview, the step after a fight, and a factory for each tab page. The factories and callbacks
 * create pages and read tables or progress only when they are called, so building the record
 * itself asks for no player state.
 */
import type { Feature } from '../../../app/Feature';
import { openPanel } from '../../../common/openPanel';
import { RewardType_EightDayTarget } from '../../../common/reward/rewardKinds';
import * as dots from '../../../dot/rules/kaifuTargets';
import { FightType_ChallengeActivity15 } from '../../../ids/fightTypes';
import { Panel_KaifuActivityUI } from '../../../ids/panels';
import { LadderCell } from '../../base/LadderTab';
import * as Tabs from '../kaifuTabs';
import { EightDayTargetCfg } from './EightDayTargetCfg';
import { EightDayTargetMgr } from './EightDayTargetMgr';
import { SubAllUpgradeUI } from './SubAllUpgradeUI';
import { SubChallengeActivityUI } from './SubChallengeActivityUI';
import { SubChallengeGuanqiaUI } from './SubChallengeGuanqiaUI';
import { SubEightDayTargetUI, TargetBoxCell } from './SubEightDayTargetUI';
import { SubKaifuGuildFightUI } from './SubKaifuGuildFightUI';
import { SubAllUpUI, SubPersonUpUI } from './SubPersonUpUI';

export const kaifuTargets = {
  cells: { LadderCell, TargetBoxCell },
  dots,
  rewards: {
    // The reward id is the number of a progress box. For a box that needs 20 tasks while 15 are
    // done, passCount is 20 and curCount 15.
    [RewardType_EightDayTarget]: ({ rewardId }) => ({
      rewardDate: EightDayTargetCfg.ins().getReward(rewardId),
      passCount: EightDayTargetCfg.ins().getProgressCondition(rewardId),
      curCount: EightDayTargetMgr.ins().getCompleteNum(),
    }),
  },
  fights: {
    [FightType_ChallengeActivity15]: {
      // After this fight the player returns to the hub panel, on the tab the fight belongs to.
      followUp: () => openPanel(Panel_KaifuActivityUI, { tabType: Tabs.Tab_ChallengeActivity }),
    },
  },
  activityTabs: [
    Tabs.kaifuTab(Tabs.Tab_PersonUp, (data) => new SubPersonUpUI(data)),
    Tabs.kaifuTab(Tabs.Tab_AllUp, (data) => new SubAllUpUI(data)),
    Tabs.kaifuTab(Tabs.Tab_AllUpgrade, (data) => new SubAllUpgradeUI(data)),
    Tabs.kaifuTab(Tabs.Tab_ChallengeGuanqia, (data) => new SubChallengeGuanqiaUI(data)),
    Tabs.kaifuTab(Tabs.Tab_ChallengeActivity, (data) => new SubChallengeActivityUI(data)),
    Tabs.kaifuTab(Tabs.Tab_EightDayTarget, (data) => new SubEightDayTargetUI(data)),
    Tabs.kaifuTab(Tabs.Tab_GuildFight, (data) => new SubKaifuGuildFightUI(data)),
  ],
} satisfies Feature;
