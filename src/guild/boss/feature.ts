/*
 * Gathers what the guild boss adds to the client: its panels, its message handler, its shop and
 * its entry among the play activities. Whether the activity is open comes from the last info the
 * server pushed.
 */
import type { Feature } from '../../app/Feature';
import { Activity_PlayActivity30004 } from '../../ids/activities';
import { Func_GuildBoss } from '../../ids/functions';
import * as Panel from '../../ids/panels';
import { Scene_GuildBoss } from '../../ids/scenes';
import { Shop_GuildBoss } from '../../ids/shops';
import { GuildUtil } from '../GuildUtil';
import { GuildBossMgr } from './GuildBossMgr';
import { GuildBossMsgHdlr } from './GuildBossMsgHdlr';
import { GuildBossRankUI } from './GuildBossRankUI';
import { GuildBossRewardDetailUI } from './GuildBossRewardDetailUI';
import { GuildBossRewardUI } from './GuildBossRewardUI';
import { GuildBossShopCfg } from './GuildBossShopCfg';
import { GuildBossShopMgr } from './GuildBossShopMgr';
import { GuildBossShopUI } from './GuildBossShopUI';

/**
 * Managers and tables are reached through functions, so loading this file creates none of them and
 * each call gets the current instance. That matters for managers that are renewed at login. The
 * satisfies clause checks the shape but keeps the exact keys in the type.
 */
export const guildBoss = {
  panels: {
    [Panel.Panel_GuildBossShopUI]: GuildBossShopUI,
    [Panel.Panel_GuildBossRewardUI]: GuildBossRewardUI,
    [Panel.Panel_GuildBossRank]: GuildBossRankUI,
    [Panel.Panel_GuildBossRewardDetailUI]: GuildBossRewardDetailUI,
  },
  handlers: [GuildBossMsgHdlr],
  shops: { [Shop_GuildBoss]: { cfg: () => GuildBossShopCfg.ins(), mgr: () => GuildBossShopMgr.ins() } },
  playActivities: {
    [Activity_PlayActivity30004]: { isOpen: () => GuildBossMgr.ins().isOpen(), enter: () => GuildUtil.enterEvent(Func_GuildBoss, Scene_GuildBoss) },
  },
} satisfies Feature;
