import type { Feature } from '../../../app/Feature';
import { FightType_Yaoshendian } from '../../../ids/fightTypes';
import { YaoshendianMgr } from './YaoshendianMgr';

export const teamTower = {
  // pending: `shops`: the `progress` of `Shop_Yaowangta` and `Shop_Yaoshendian`, the stages passed
  // pending: `autoChallenge`, `inTeam` and `followUp` of `FightType_Yaowangta` and `FightType_Yaoshendian`
  fights: { [FightType_Yaoshendian]: { skipAtOnce: () => YaoshendianMgr.ins().isViewReport() } },
} satisfies Feature;
