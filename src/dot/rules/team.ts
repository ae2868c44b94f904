/*
 * Lights the challenge dot of a team dungeon, for the fight type handed in. The guild variant also
 * listens to guild news and needs a guild.
 */
import { rule } from '../../app/dot/rule';
import { DotEvent_GuildInfo, DotEvent_PlayerUpgrade, DotEvent_subTeamFubenUI_challenge } from '../../ids/dotEvents';
import { FightType_GuildTeamFuben, FightType_KuafuTeamFuben } from '../../ids/fightTypes';
import { Func_Guild, Func_TeamFuben } from '../../ids/functions';
import { GuildMgr } from '../../guild/GuildMgr';
import { TeamFubenMgr } from '../../pve/team/TeamFubenMgr';

/**
 * A fight type that is not listed here gets undefined as its func.
 */
const funcs: Readonly<Record<number, number>> = { [FightType_KuafuTeamFuben]: Func_TeamFuben, [FightType_GuildTeamFuben]: Func_Guild };

/** Wins of a team dungeon still bring something today. */
export const Dot_subTeamFubenUI_challenge = rule((fightType: number) => {
  const ofGuild = fightType === FightType_GuildTeamFuben;
  return {
    func: funcs[fightType],
    events: [DotEvent_subTeamFubenUI_challenge, DotEvent_PlayerUpgrade, ...(ofGuild ? [DotEvent_GuildInfo] : [])],
    own: [fightType],
    // The guild is checked before the count. A fight type without a manager counts as 0 attempts,
    // which keeps the dot dark.
    test: () => (!ofGuild || GuildMgr.ins().hasGuild()) && (TeamFubenMgr.ins().getMgr(fightType)?.getCurrentAvaiableCount() ?? 0) > 0,
  };
});
