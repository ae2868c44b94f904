import type { Feature } from '../../../app/Feature';
import { sameId } from '../../../engine/ids';
import { FightType_CQZD } from '../../../ids/fightTypes';
import { CQZDCfg } from './CQZDCfg';
import { CQZDMgr } from './CQZDMgr';

export const cqzd = {
  fights: {
    [FightType_CQZD]: { titleOf: (roleId) => (sameId(roleId, CQZDMgr.ins().getTop1RoleId()) ? CQZDCfg.ins().getCQZDTitleId() : 0) },
  },
} satisfies Feature;
