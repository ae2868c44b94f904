import type { Feature } from '../../app/Feature';

export const boss = {
  // pending: `shops`: the `progress` of `Shop_PublicBoss`, the challenges made
  // pending: `rewards` of kind 9, the treasure leaders'
  // pending: `followUp` of `FightType_DailyBoss`, `FightType_HurtRankBoss` and `FightType_WildBoss`
} satisfies Feature;
