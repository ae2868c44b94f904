import { rule } from '../../app/dot/rule';
import { DotEvent_bossUI_subDailyBossUI_challenge, DotEvent_PlayerUpgrade } from '../../ids/dotEvents';
import { Func_DailyBoss } from '../../ids/functions';
import { DailyBossCfg } from '../../pve/boss/DailyBossCfg';
import { DungeonMgr } from '../../pve/dungeon/DungeonMgr';
import { RoleMgr } from '../../role/RoleMgr';

const waits = (bossId: number): boolean =>
  DailyBossCfg.ins().getUnlockLv(bossId) <= RoleMgr.ins().getLv() && !DungeonMgr.ins().isPersionalBossPass(bossId);

export const Dot_bossUI_subDailyBossUI_challenge = rule(
  () => ({
    func: Func_DailyBoss,
    events: [DotEvent_bossUI_subDailyBossUI_challenge, DotEvent_PlayerUpgrade],
    test: () => DailyBossCfg.ins().getDisplayBossIds().some(waits),
  }),
  318,
);
