import { FuncUtil } from '../../app/FuncUtil';
import * as Activity from '../../ids/activities';
import * as Func from '../../ids/functions';

export interface PlayKind {
  func?: number;
  /** The name as a picture. */
  title?: string;
  /** The key of the help text. */
  help?: string;
  /** The day since the server opened on which it runs whatever the weekday. */
  serverDay?: number;
}

/** The daily events by activity; those without a function are open to everybody. */
export const playKinds: Readonly<Record<number, PlayKind | undefined>> = {
  [Activity.Activity_PlayActivity30004]: { func: Func.Func_GuildBoss },
  [Activity.Activity_PlayFlyTrail]: { func: Func.Func_FlyTrail, title: 'feishengshilian', help: 'flytrail_desc' },
  [Activity.Activity_PlayGuildBarbecue]: { func: Func.Func_GuildBarbecue, title: 'bangpaishaokao', help: 'guild_barbecue_sys_desc' },
  [Activity.Activity_KuafuCQZD]: { func: Func.Func_CQZD, title: 'cangqiongzhidian', help: 'cqzd_desc', serverDay: FuncUtil.CQZD_OPEN_DAY },
  [Activity.Activity_KuafuBoss]: { func: Func.Func_PlayActivityOpenNotice, title: 'kuafuBOSS', help: 'kuafuboss_desc' },
  [Activity.Activity_GuildWar]: {
    func: Func.Func_GuildWar,
    title: 'bangpaizhan',
    help: 'guildwar_desc',
    serverDay: FuncUtil.GUILDWAR_OPEN_DAY,
  },
  [Activity.Activity_KuafuFight]: { func: Func.Func_KuafuFight, title: 'kuafuzhengba', help: 'kuafufight_desc' },
  [Activity.Activity_KuafuXLSL]: { func: Func.Func_ActivityHall157, title: 'xiuluoshilian', help: 'xlsl_desc' },
  [Activity.Activity_KuafuFishery]: {
    func: Func.Func_KuafuFishery,
    title: 'kuafuyuchang',
    help: 'kuafufishery_desc',
    serverDay: FuncUtil.KUAFUFISHERY_OPEN_DAY,
  },
  [Activity.Activity_KuafuHJXB]: { func: Func.Func_HJXB, title: 'huanjingxunbao', help: 'hjxb_desc' },
  [Activity.Activity_KuafuLingjieBoss]: { func: Func.Func_LingjieBoss },
  [Activity.Activity_JindiBoss]: { func: Func.Func_JindiBoss },
  [Activity.Activity_KuafuTTBZ]: { func: Func.Func_TTBZ, title: 'tiantingbazhu', help: 'ttbz_desc' },
  [Activity.Activity_StrongestTeam]: { func: Func.Func_StrongestTeam, title: 'zuiqiangzhandui', help: 'strongestTeam_desc' },
  [Activity.Activity_GuildElite]: { func: Func.Func_GuildElite, title: 'bangpaijingyingsai', help: 'guildelite_desc' },
  [Activity.Activity_KuafuKFBZ]: { func: Func.Func_KFBZ, title: 'sanjiebazhu', help: 'kfbz_activity_desc' },
  [Activity.Activity_KuafuBLCX]: { func: Func.Func_BLCX, title: 'huangchengzhengba', help: 'blcx_desc' },
};

/** The events with an icon on the HUD. */
export const PlayActivityIdMainBattleList: readonly number[] = [
  Activity.Activity_KuafuCQZD,
  Activity.Activity_KuafuBoss,
  Activity.Activity_StrongestTeam,
  Activity.Activity_GuildWar,
  Activity.Activity_KuafuFight,
  Activity.Activity_KuafuXLSL,
  Activity.Activity_KuafuFishery,
  Activity.Activity_KuafuHJXB,
  Activity.Activity_KuafuTTBZ,
  Activity.Activity_GuildElite,
  Activity.Activity_KuafuKFBZ,
  Activity.Activity_KuafuBLCX,
  Activity.Activity_PlayFlyTrail,
  Activity.Activity_PlayGuildBarbecue,
];
/** The hall: events of the own server. */
export const PlayActivityIdList1: readonly number[] = [
  Activity.Activity_PlayYabiao,
  Activity.Activity_PlayAnswerTest,
  Activity.Activity_PlayActivity30004,
  Activity.Activity_PlayFlyTrail,
  Activity.Activity_PlayFishing,
  Activity.Activity_PlayWeekendMonopoly,
  Activity.Activity_PlayGuildBarbecue,
];
/** The hall: events across servers. */
export const PlayActivityIdList3: readonly number[] = [
  Activity.Activity_KuafuCQZD,
  Activity.Activity_GuildWar,
  Activity.Activity_KuafuFight,
  Activity.Activity_KuafuXLSL,
  Activity.Activity_KuafuFishery,
  Activity.Activity_KuafuHJXB,
  Activity.Activity_KuafuLingjieBoss,
  Activity.Activity_KuafuBLCX,
];
/** The list for the developers' platform, where all events are shown, locked or not. */
export const PlayActivityIdList2 = PlayActivityIdList3;
