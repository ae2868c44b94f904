/*
 * Registers the festival bosses: the panel of ranking rewards, the tabs, the lookup of kill
 * rewards and what follows a fight. After a fight the boss id goes to `openUI`, which opens the
 * page at that boss only if `isOpen` agrees.
 */
import type { Feature } from '../../../app/Feature';
import { RewardType_FestivalBoss } from '../../../common/reward/rewardKinds';
import { Activity_WonderfulFestivalBoss } from '../../../ids/activities';
import { FightType_FestivalBoss } from '../../../ids/fightTypes';
import { Panel_FestivalBossRankRewardUI } from '../../../ids/panels';
import type { ActivityTab } from '../../base/activityTabs';
import { wonderfulTab } from '../../wonderful/wonderfulTabs';
import { festivalTab, Tab_Boss } from '../festivalTabs';
import { FestivalBossCfg } from './FestivalBossCfg';
import { FestivalBossMgr } from './FestivalBossMgr';
import { FestivalBossRankRewardUI } from './FestivalBossRankRewardUI';
import { SubFestivalBossUI } from './SubFestivalBossUI';

/**
 * One factory serves both tabs, since the page takes its activity from `data`.
 */
const page: ActivityTab['page'] = (data) => new SubFestivalBossUI(data);

/**
 * `satisfies` checks the object against `Feature` but keeps its exact type for importers.
 */
export const festivalBoss = {
  panels: { [Panel_FestivalBossRankRewardUI]: FestivalBossRankRewardUI },
  activityTabs: [
    { ...festivalTab(Tab_Boss, page), tellAgain: true },
    { ...wonderfulTab(Activity_WonderfulFestivalBoss, page), tellAgain: true },
  ],
  rewards: { [RewardType_FestivalBoss]: ({ rewardId }) => ({ rewardDate: FestivalBossCfg.ins().getKillReward(rewardId) }) },
  fights: { [FightType_FestivalBoss]: { followUp: (bossId) => FestivalBossMgr.ins().openUI(bossId) } },
} satisfies Feature;
