import type { Feature } from '../../app/Feature';

export const arena = {
  // pending: `shops`: the `progress` of `Shop_Arena` and `Shop_ArenaWelfare`, the best place ever
  // pending: `opponent` and `followUp` of `FightType_Arena`
  // pending: `rewards` of kind 6, the season's
} satisfies Feature;
