import type { Feature } from '../../../app/Feature';
import type { Wall } from '../../../battle/fightRules';
import * as dots from '../../../dot/rules/blcx';
import { Activity_KuafuBLCX } from '../../../ids/activities';
import { FightType_BLCX } from '../../../ids/fightTypes';
import type { LocalMsg_BLCX_GotoTown } from '../../../ids/localMessages';
import * as Panel from '../../../ids/panels';
import { Scene_BLCX1 } from '../../../ids/scenes';
import { intoScene } from '../../../task/play/playActivities';
import { BLCXBuffUI } from './BLCXBuffUI';
import { BLCXMgr } from './BLCXMgr';
import { BLCXMsgHdlr } from './BLCXMsgHdlr';
import { BLCXRankUI } from './BLCXRankUI';
import { BLCXRecordUI } from './BLCXRecordUI';
import { BLCXRewardDetailUI } from './BLCXRewardDetailUI';
import { BLCXRewardUI } from './BLCXRewardUI';
import { BLCXTeamListUI } from './BLCXTeamListUI';
import { BLCXUtil } from './BLCXUtil';

declare module '../../../app/localPayloads' {
  interface LocalPayloads {
    /** The overlay sends the role there. */
    [LocalMsg_BLCX_GotoTown]: { entity_id: number };
  }
}

/** The structure that is besieged on the present map. */
function siegedWall(): Wall {
  const layer = BLCXMgr.ins().getCurLayer();
  const structure = layer === 1 ? 1 : 2;
  return { picture: BLCXUtil.getTownCompNameImgStr(layer), hp: BLCXUtil.getHp(structure), maxHp: BLCXUtil.getMaxHp(structure) };
}

export const blcx = {
  panels: {
    [Panel.Panel_BLCXBuffUI]: BLCXBuffUI,
    [Panel.Panel_BLCXRankUI]: BLCXRankUI,
    [Panel.Panel_BLCXRecordUI]: BLCXRecordUI,
    [Panel.Panel_BLCXRewardDetailUI]: BLCXRewardDetailUI,
    [Panel.Panel_BLCXRewardUI]: BLCXRewardUI,
    [Panel.Panel_BLCXTeamListUI]: BLCXTeamListUI,
  },
  smallPanels: [Panel.Panel_BLCXRankUI, Panel.Panel_BLCXRecordUI],
  handlers: [BLCXMsgHdlr],
  dots,
  fights: { [FightType_BLCX]: { inTeam: true, wall: siegedWall } },
  playActivities: { [Activity_KuafuBLCX]: { isOpen: () => BLCXMgr.ins().isOpen(), enter: intoScene(Scene_BLCX1) } },
} satisfies Feature;
