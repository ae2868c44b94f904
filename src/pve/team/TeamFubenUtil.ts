import * as Fight from '../../ids/fightTypes';

/** What the dungeons and events that are fought in teams have in common, by fight type. */
export class TeamFubenUtil {
  /** Members of a full team. */
  static readonly TEAM_MEM_MAX_CNT = 3;
  /** What a player is told who is in such a team and wants something else, by fight type. */
  static readonly tips: Readonly<Record<number, string>> = {
    [Fight.FightType_KuafuTeamFuben]: 'in_kuafu_teamfuben',
    [Fight.FightType_GuildTeamFuben]: 'in_guild_teamfuben',
    [Fight.FightType_Liudaolunhui]: 'in_ldlh_teamfuben',
    [Fight.FightType_GuildWar3Team]: 'in_guildwar_teamfuben',
    [Fight.FightType_KuafuFight31]: 'in_kuafufight_teamfuben',
    [Fight.FightType_HJXB40]: 'in_hjxb_teamfuben',
    [Fight.FightType_JindiBoss46]: 'in_jindiboss_teamfuben',
    [Fight.FightType_Yaowangta]: 'in_ywt_teamfuben',
    [Fight.FightType_TTBZ49]: 'in_ttbz_teamfuben',
    [Fight.FightType_FlyTrail]: 'in_flytrail_teamfuben',
    [Fight.FightType_FestivalExplor]: 'in_festivalexplor_teamfuben',
    [Fight.FightType_ZQZD]: 'in_zqzd_teamfuben',
    [Fight.FightType_Yaoshendian]: 'in_ysd_teamfuben',
    [Fight.FightType_GuildElite]: 'in_guild_elite_teamfuben',
    [Fight.FightType_BLCX]: 'in_blcx_teamfuben',
  };
  private static readonly stageTables: Readonly<Record<number, string>> = {
    [Fight.FightType_KuafuTeamFuben]: 'kuafu_teamfuben',
    [Fight.FightType_GuildTeamFuben]: 'guild_dungeon',
    [Fight.FightType_Liudaolunhui]: 'liudaolunhui_guanqia',
    [Fight.FightType_Yaowangta]: 'yaowangta_guanqia',
    [Fight.FightType_FestivalExplor]: 'festival_adventure_guanqia',
    [Fight.FightType_Yaoshendian]: 'yaoshendian_guanqia',
  };

  /** The table with the stages; events have none. */
  static fightType2BaseCfg(fightType: number): string | undefined {
    return TeamFubenUtil.stageTables[fightType];
  }
  /** The leader may ask applicants for a fighting capacity. */
  static isShowFcSetting(fightType: number): boolean {
    return !appointed.has(fightType);
  }
  static isShowKick(fightType: number): boolean {
    return !appointed.has(fightType);
  }
}
/** Events whose teams were put together beforehand. */
const appointed = new Set<number>([Fight.FightType_ZQZD, Fight.FightType_GuildElite]);
