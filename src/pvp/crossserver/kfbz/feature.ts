import type { Feature } from '../../../app/Feature';
import { watchedFight } from '../../../battle/fightRules';
import { FightType_BattleChat } from '../../../ids/fightTypes';
import { KfbzMgr } from './KfbzMgr';

export const kfbz = {
  fights: {
    [FightType_BattleChat]: {
      barrage: watchedFight(FightType_BattleChat, KfbzMgr.ins),
      isReplay: () => !KfbzMgr.ins().getShowResult(FightType_BattleChat),
    },
  },
} satisfies Feature;
