import type { Feature } from '../../app/Feature';
import { Activity_PlayActivity30004 } from '../../ids/activities';
import { Scene_GuildBoss } from '../../ids/scenes';
import { intoScene } from '../../task/play/playActivities';
import { GuildBossMgr } from './GuildBossMgr';
import { GuildBossMsgHdlr } from './GuildBossMsgHdlr';

export const guildBoss = {
  handlers: [GuildBossMsgHdlr],
  playActivities: { [Activity_PlayActivity30004]: { isOpen: () => GuildBossMgr.ins().isOpen(), enter: intoScene(Scene_GuildBoss) } },
} satisfies Feature;
