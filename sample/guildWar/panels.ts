/*
 * Sample data for showing the guild war panels without playing a war. Each sample prepares the
 * same state by pushing the messages a server would send, on top of the guild's own sample. The
 * result panel also gets its closing message as data.
 */
import { NetTimer } from '../../src/app/NetTimer';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { playGuild } from '../guild/panels';

/**
 * Already in the order of their ranks, with hurt falling from 90,000 through 70,000 to 50,000. The
 * third one stands for the own guild.
 */
const guilds = ['凌霄阁', '听雪楼', '青云盟'].map((guildName, i) => ({
  rank: i + 1,
  guildId: (i + 1) * 2 ** 32 + 4,
  guildName,
  enterMemCnt: 20 - i,
  hurt: 90_000 - 20_000 * i,
}));
const holder = (id: number, name: string, hp: number) => ({
  id: id * 2 ** 32 + id,
  name,
  lv: 50 + id,
  hp,
  maxHp: 100,
  fighting: 120_000 * id,
  career: id,
});
/** The role has a score, and its guild a place on the second map. */
function playWar(): void {
  playGuild();
  // Lies 600 ahead of the client's server time, so the third scene has yet to begin.
  const scene3StartTime = Math.floor(NetTimer.ins().getServerTime()) + 600;
  server.push('GuildWarStatusInfoNty', { isOpen: true, status: 4, scene3StartTime });
  server.push('GuildWarScoreRewardNty', { score: 160, awardIds: [1] });
  server.push('GuildWarRankNty', { map: 2, ranks: guilds, own: guilds[2] });
  server.push('GuildWarShenDingInfoNty', { holders: [holder(1, '清风徐来', 100), holder(2, '苏沐雪', 35)] });
}
/**
 * Agrees with the list above: the first guild wins and the own one is third.
 */
const end = {
  personalRewards: [
    { ck: 1001, cv: 10 },
    { ck: 5, cv: 300 },
  ],
  top1GuildName: '凌霄阁',
  top1GuildId: guilds[0].guildId,
  myGuildRank: 3,
};

export const samples: Record<number, Sample> = {
  [Panel.Panel_GuildWarSceneEnterTipUI]: { prepare: playWar },
  [Panel.Panel_GuildWarScoreRewardUI]: { prepare: playWar },
  [Panel.Panel_GuildWarShendingUI]: { prepare: playWar },
  [Panel.Panel_GuildWarRewardUI]: { data: { guildwar_end_nty: end }, prepare: playWar },
  [Panel.Panel_GuildWarRewardDetailUI]: { prepare: playWar },
};
