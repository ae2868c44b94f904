import type { Feature } from '../../app/Feature';
import { getValueStr } from '../../common/uiFormat';
import { FightType_KuafuFisheryBoss } from '../../ids/fightTypes';
import { KuafuFisheryMgr } from './KuafuFisheryMgr';
import { KuafuFisheryMsgHdlr } from './KuafuFisheryMsgHdlr';

export const fishery = {
  handlers: [KuafuFisheryMsgHdlr],
  fights: {
    [FightType_KuafuFisheryBoss]: {
      ownHurt: () => ({ hurt: getValueStr(KuafuFisheryMgr.ins().getSelfScore()), rank: KuafuFisheryMgr.ins().getSelfRank() }),
    },
  },
} satisfies Feature;
