import type { Feature } from '../../../app/Feature';

export const escort = {
  // pending: `shops`: the `progress` of `Shop_Escort`, the escorts made
  // pending: `followUp` of `FightType_Yabiao9` and `FightType_Yabiao10`
} satisfies Feature;
