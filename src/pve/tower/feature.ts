import type { Feature } from '../../app/Feature';

export const tower = {
  // pending: `shops`: the `progress` of `Shop_Demon`, the layers passed
  // pending: `rewards` of kinds 1 (treasure of the dragon king), 2 and 8 (first passes of the trials and of the demon tower)
  // pending: `autoChallenge` of `FightType_EightyOne`, `FightType_XiaoLeiYinSi` and `FightType_XingjunDazhen`; `followUp` of these and of `FightType_Demon`
} satisfies Feature;
