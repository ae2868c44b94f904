import type { Feature } from '../../../app/Feature';
import { watchedFight } from '../../../battle/fightRules';
import { FightType_TXDYWatch } from '../../../ids/fightTypes';
import { TXDYMgr } from './TXDYMgr';
import { TXDYMsgHdlr } from './TXDYMsgHdlr';

export const txdy = {
  handlers: [TXDYMsgHdlr],
  fights: { [FightType_TXDYWatch]: { barrage: watchedFight(FightType_TXDYWatch, TXDYMgr.ins) } },
} satisfies Feature;
