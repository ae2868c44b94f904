import type { Feature } from '../../../app/Feature';
import { RewardType_FestivalBoss } from '../../../common/reward/rewardKinds';
import { Activity_FestivalBoss, Activity_WonderfulFestivalBoss } from '../../../ids/activities';
import { FightType_FestivalBoss } from '../../../ids/fightTypes';
import { Panel_FestivalActivityUI, Panel_FestivalBossRankRewardUI, Panel_WonderfulActivityUI } from '../../../ids/panels';
import type { ActivityTab } from '../../base/activityTabs';
import { FestivalBossCfg } from './FestivalBossCfg';
import { FestivalBossMgr, Tab_FestivalBoss, Tab_WonderfulBoss } from './FestivalBossMgr';
import { FestivalBossRankRewardUI } from './FestivalBossRankRewardUI';
import { SubFestivalBossUI } from './SubFestivalBossUI';

const tab = (hub: number, number: number, activityId: number): ActivityTab => ({
  hub,
  tab: number,
  acts: [activityId],
  page: (data) => new SubFestivalBossUI(data),
  tellAgain: true,
});

export const festivalBoss = {
  panels: { [Panel_FestivalBossRankRewardUI]: FestivalBossRankRewardUI },
  activityTabs: [
    tab(Panel_FestivalActivityUI, Tab_FestivalBoss, Activity_FestivalBoss),
    tab(Panel_WonderfulActivityUI, Tab_WonderfulBoss, Activity_WonderfulFestivalBoss),
  ],
  rewards: { [RewardType_FestivalBoss]: ({ rewardId }) => ({ rewardDate: FestivalBossCfg.ins().getKillReward(rewardId) }) },
  fights: { [FightType_FestivalBoss]: { followUp: (bossId) => FestivalBossMgr.ins().openUI(bossId) } },
  // pending: `followUp` and `inTeam` of `FightType_FestivalExplor`
} satisfies Feature;
