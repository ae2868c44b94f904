import type { Feature } from '../../../app/Feature';

export const festivalBoss = {
  // pending: `rewards` of kind 12, for killing the boss
  // pending: `followUp` of `FightType_FestivalBoss` and `FightType_FestivalExplor`; `inTeam` of the latter
} satisfies Feature;
