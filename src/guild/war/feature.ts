/*
 * Gathers what the guild war adds to the client in one object: panel classes by panel id, a stage
 * component, a message handler, settings for five fight types and one play activity. The two
 * functions of the activity ask GuildWarMgr and GuildUtil at the moment they are called, so the
 * object itself holds no state of the war.
 */
import type { Feature } from '../../app/Feature';
import { Activity_GuildWar } from '../../ids/activities';
import * as Fight from '../../ids/fightTypes';
import { Func_GuildWar } from '../../ids/functions';
import type { LocalMsg_GUILDWAR_GotoMonster } from '../../ids/localMessages';
import * as Panel from '../../ids/panels';
import { Scene_GuildWar1 } from '../../ids/scenes';
import { GuildUtil } from '../GuildUtil';
import { GuildWarMgr } from './GuildWarMgr';
import { GuildWarMsgHdlr } from './GuildWarMsgHdlr';
import { GuildWarRewardDetailUI } from './GuildWarRewardDetailUI';
import { GuildWarRewardUI } from './GuildWarRewardUI';
import { GuildWarSceneEnterTipUI } from './GuildWarSceneEnterTipUI';
import { GuildWarScoreRewardUI } from './GuildWarScoreRewardUI';
import { GuildWarShendingUI } from './GuildWarShendingUI';
import { GuildWarStageComp } from './GuildWarStageComp';

/**
 * Merged into the shared LocalPayloads interface, so that a sender and a listener of this message
 * are checked against the same shape.
 */
declare module '../../app/localPayloads' {
  interface LocalPayloads {
    /** The overlay sends the role there. */
    [LocalMsg_GUILDWAR_GotoMonster]: { entity_id: number };
  }
}

/**
 * `satisfies` checks the object against Feature but keeps its own narrower type, so the exact keys
 * and classes stay known to whoever imports it.
 */
export const guildWar = {
  panels: {
    [Panel.Panel_GuildWarSceneEnterTipUI]: GuildWarSceneEnterTipUI,
    [Panel.Panel_GuildWarScoreRewardUI]: GuildWarScoreRewardUI,
    [Panel.Panel_GuildWarShendingUI]: GuildWarShendingUI,
    [Panel.Panel_GuildWarRewardUI]: GuildWarRewardUI,
    [Panel.Panel_GuildWarRewardDetailUI]: GuildWarRewardDetailUI,
  },
  cells: { GuildWarStageComp },
  handlers: [GuildWarMsgHdlr],
  fights: {
    [Fight.FightType_GuildWar3Team]: { inTeam: true },
    [Fight.FightType_GuildWar22]: { inTeam: true },
    [Fight.FightType_GuildWar23]: { inTeam: true },
    [Fight.FightType_GuildWar24]: { inTeam: true },
    [Fight.FightType_GuildWar25]: { inTeam: true },
  },
  playActivities: {
    [Activity_GuildWar]: { isOpen: () => GuildWarMgr.ins().isOpen(), enter: () => GuildUtil.enterEvent(Func_GuildWar, Scene_GuildWar1) },
  },
} satisfies Feature;
