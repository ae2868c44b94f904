/*
 * Prepares sample data for the guild boss panels: the running fight with its rankings, the result
 * with its rewards, and the shop. The scenes push server messages on top of playGuild, except that
 * the shop's stock is set directly in its manager and the result is passed as panel data.
 */
import { GuildBossShopMgr } from '../../src/guild/boss/GuildBossShopMgr';
import * as Panel from '../../src/ids/panels';
import type { Sample } from '../../testing/samples';
import { server } from '../../testing/server';
import { inSeconds, ranks } from '../../testing/specialMaps';
import { playGuild } from '../guild/panels';

function playBoss(): void {
  playGuild();
  server.push('GuildBossInfoNty', { isOpen: true, closeTime: inSeconds(1500), bossLv: 1 });
  server.push('GuildBossPersonalRankNty', { ranks });
  server.push('GuildBossGuildRankNty', { ranks });
}
function playShop(): void {
  playGuild();
  server.push('GuildBossShopStartNty', { startTime: inSeconds(-10), endTime: inSeconds(1500) });
  const left = [5, 0, 2, 0, 2];
  // Total stock falls by 7 per item, from 100 to 72, while items 2 and 4 have a lave of 0, so both
  // cases show.
  GuildBossShopMgr.ins().initShopList(left.map((lave, i) => ({ id: i + 1, lave, allLave: 100 - 7 * i })));
}
/**
 * Runs on loading, so ranks needs at least one entry; the first supplies the winner shown in the
 * result.
 */
const [{ career, name, roleId: id, guildName }] = ranks;
const personalRewards = [
  { ck: 3, cv: 20_000 },
  { ck: 1004, cv: 2 },
];

export const samples: Record<number, Sample> = {
  [Panel.Panel_GuildBossRank]: { prepare: playBoss },
  [Panel.Panel_GuildBossRewardDetailUI]: { prepare: playBoss },
  [Panel.Panel_GuildBossRewardUI]: {
    data: { guildboss_end_nty: { top1Info: { career, name, id }, top1GuildName: guildName, personalRewards } },
    prepare: playBoss,
  },
  [Panel.Panel_GuildBossShopUI]: { prepare: playShop },
};
