import type { Feature } from '../../app/Feature';

export const team = {
  // pending: `inTeam` of `FightType_KuafuTeamFuben` and `FightType_GuildTeamFuben`
  // pending: `rewards` of kind 14, for assisting: of the demon shrine (`assistType` 1), the demon king tower (2) and the six-path cycle (3)
} satisfies Feature;
