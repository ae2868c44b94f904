import type { Feature } from '../../app/Feature';
import { UILayerMgr } from '../../app/UILayerMgr';
import * as dots from '../../dot/rules/boss';
import { FightType_DailyBoss } from '../../ids/fightTypes';
import { Panel_BossUI } from '../../ids/panels';
import { Tab_DailyBoss } from './bossTabs';
import { BossUI } from './BossUI';

export const boss = {
  // pending: `shops`: the `progress` of `Shop_PublicBoss`, the challenges made
  // pending: `rewards` of kind 9, the treasure leaders'
  // pending: `followUp` of `FightType_HurtRankBoss` and `FightType_WildBoss`
  panels: { [Panel_BossUI]: BossUI },
  fights: { [FightType_DailyBoss]: { followUp: () => UILayerMgr.ins().loadUILayer(Panel_BossUI, { tabType: Tab_DailyBoss }) } },
  dots,
} satisfies Feature;
