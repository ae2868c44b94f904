import type { Feature } from '../app/Feature';
import { FightType_Guanqia } from '../ids/fightTypes';
import { DungeonMgr } from './DungeonMgr';
import { DungeonMsgHdlr } from './DungeonMsgHdlr';
import { KuafuBossMsgHdlr } from './KuafuBossMsgHdlr';
import { TeamFubenMgr } from './TeamFubenMgr';

export const pve = {
  handlers: [DungeonMsgHdlr, KuafuBossMsgHdlr],
  fights: {
    [FightType_Guanqia]: {
      nextStage: () => (DungeonMgr.ins().isAllGuanQiaPass() ? undefined : DungeonMgr.ins().getCurGuanQiaId()),
      checkNotInTeam: () => TeamFubenMgr.ins().checkNotInTeam(),
    },
  },
} satisfies Feature;
