import type { Feature } from '../../../app/Feature';
import { FightType_TSLX } from '../../../ids/fightTypes';
import { TSLXMgr } from './TSLXMgr';

export const tslx = {
  // pending: `shops`: the `progress` of `Shop_TSLX`, the best stage ever
  // pending: `showResult` of the recovery fight, which has its own win panel; `followUp` of `FightType_TSLX`
  fights: { [FightType_TSLX]: { skipAtOnce: (stage) => stage <= TSLXMgr.ins().getLastMaxGuanqiaId() } },
} satisfies Feature;
