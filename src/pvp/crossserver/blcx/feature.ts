import type { Feature } from '../../../app/Feature';
import type { Wall } from '../../../battle/fightRules';
import { FightType_BLCX } from '../../../ids/fightTypes';
import type { LocalMsg_BLCX_GotoTown } from '../../../ids/localMessages';
import { BLCXMgr } from './BLCXMgr';
import { BLCXMsgHdlr } from './BLCXMsgHdlr';
import { BLCXUtil } from './BLCXUtil';

declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The overlay sends the role there. */
    [LocalMsg_BLCX_GotoTown]: { entity_id: number };
  }
}

/** Of the map that the siege has reached. */
function siegedWall(): Wall {
  const layer = BLCXMgr.ins().getCurLayer();
  const structure = layer === 1 ? 1 : 2;
  return { picture: BLCXUtil.getTownCompNameImgStr(layer), hp: BLCXUtil.getHp(structure), maxHp: BLCXUtil.getMaxHp(structure) };
}

export const blcx = {
  // pending: `inTeam` of `FightType_BLCX`
  handlers: [BLCXMsgHdlr],
  fights: { [FightType_BLCX]: { wall: siegedWall } },
} satisfies Feature;
