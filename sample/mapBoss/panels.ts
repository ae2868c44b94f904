/*
 * Prepares the map boss panels with one common state: the role first, then pushes for the three
 * kinds of boss event, and last a ranking. All panels share that preparation, so a change to it
 * shows in each of them. Only the reward panel and the ranking panel also need data of their own
 * to open.
 */
import * as Panel from '../../src/ids/panels';
import { LingjieBossMgr } from '../../src/pve/mapBoss/LingjieBossMgr';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { inSeconds, ranks } from '../../testing/specialMaps';
import { playRole } from '../role/panels';

/**
 * Every item comes five times; ck is the item and cv the count.
 */
const rewards = (...itemIds: number[]): { ck: number; cv: number }[] => itemIds.map((ck) => ({ ck, cv: 5 }));

export function playMapBosses(): void {
  playRole();
  server.push('KaifuTimeNty', { openServerDays: 3 });
  // Boss 2 is given a revival time five minutes ahead, so a countdown has something to run on.
  // Times are made relative to now, since fixed ones would soon have passed.
  server.push('JindiBossStateNty', { isOpen: true, bossInfos: [{ bossId: 2, reviveTick: inSeconds(300) }] });
  server.push('JindiBossPersonalInfoNty', { bossTips: [1], buyCnt: 0, count: 2 });
  server.push('JindiBossSceneNty', { hp: 1, maxHp: 1, buffLv: 2 });
  server.push('KFBossInfoNty', { isOpen: true, bossLv: 2, closeTime: inSeconds(900) });
  const bosses = [1, 2, 3, 4, 5];
  // State and level travel in two lists joined by bossId. Number turns the comparison into 1 for
  // boss 2 and 0 for the other four, so both states can be seen side by side.
  server.push('LingjieBossSimpleNty', {
    bossInfo: bosses.map((bossId) => ({ bossId, state: Number(bossId === 2) })),
    bossLv: bosses.map((bossId) => ({ bossId, lv: 12 })),
  });
  server.push('LingjieBossInfoNty', { isOpen: true, bossId: 1 });
  server.push('LingjieBossRewardNty', { rankCount: 1, killCount: 0, attributionCount: 3 });
  // Two buffs, each with value 2.
  const buffs = [54, 55].map((ck) => ({ ck, cv: 2 }));
  server.push('LingjieBossPersonalInfoNty', { buffs, buyCnt: 2 });
  // The ranking is handed straight to the manager instead of being pushed, and for boss 1, the
  // same one the ranking panel is opened with.
  LingjieBossMgr.ins().initViewRankInfos({ bossId: 1, ranks });
}

/**
 * The short name lets the entries below use shorthand.
 */
const prepare = playMapBosses;
/**
 * The reward panel reads a finished fight from its opening data: two personal rewards, five for
 * the guild, and a winner whose id is borrowed from the second entry of the ranks.
 */
export const samples: Record<number, Sample> = {
  [Panel.Panel_JindiBossUI]: { prepare },
  [Panel.Panel_JindiBossBuffUI]: { prepare },
  [Panel.Panel_JindiBossMentionUI]: { prepare },
  [Panel.Panel_KuafuEventUI]: { prepare },
  [Panel.Panel_KuafuBossRankRewardUI]: { prepare },
  [Panel.Panel_KuafuBossRewardUI]: {
    prepare,
    data: {
      kfboss_end_nty: {
        personalRewards: rewards(1001, 3101),
        guildRewards: rewards(1001, 3101, 3102, 3103, 3104),
        top1Info: { career: 2, name: '苏沐雪', id: ranks[1].roleId },
        top1GuildName: '凌霄阁',
      },
    },
  },
  [Panel.Panel_LingjieBossEnterUI]: { prepare },
  [Panel.Panel_LingjieBossBuffUI]: { prepare },
  [Panel.Panel_LingjieBossRank]: { prepare, data: { bossId: 1 } },
};
