import { NetTimer } from '../src/app/NetTimer';
import * as Scenes from '../src/ids/scenes';
import { HJXBMgr } from '../src/pvp/crossserver/hjxb/HJXBMgr';
import { ZQZDMacthType } from '../src/pvp/arena/strongestTeam/ZQZDMacthType';
import { RoleMgr } from '../src/role/RoleMgr';
import { server } from './server';

/** The server's time, some seconds from now. */
export const inSeconds = (seconds: number): number => Math.floor(NetTimer.ins().getServerTime()) + seconds;

const names = ['清风徐来', '苏沐雪', '一剑霜寒十四', '云外听松', '江湖夜雨', '柳如是'];
const guilds = ['凌霄阁', '听雪楼', '青云宗', '天音寺', '焚香谷', '万剑山庄'];
/** Six roles, each with a guild; the first is of server 1, the second of server 2, and so on. */
export const ranks = names.map((name, i) => {
  const id = (i + 1) * 2 ** 32 + 50;
  const score = 9000 - 1300 * i;
  return {
    rank: i + 1,
    name,
    roleId: id,
    career: (i % 4) + 1,
    guildName: guilds[i],
    guildId: id,
    score,
    hurt: score * 10,
    enterMemCnt: 24 - i,
    isFish: false,
  };
});
const boss = { hp: 372_500, maxHp: 1_000_000 };
const shielded = { ...boss, shieldHp: 64_000, maxShieldHp: 200_000 };

function guildWar(appearsIn: number): void {
  const times = { appearTime: inSeconds(appearsIn), scene3StartTime: inSeconds(600) };
  server.push('GuildWarStatusInfoNty', { isOpen: true, status: 2, ...times, enterScene2Score: 300, enterScene2Member: 12, enterScene2Cnt: 10 });
  server.push('GuildWarScoreRewardNty', { score: 120 });
  server.push('GuildWarMonsterCdNty', { reviveTicks: [0, 0, inSeconds(45), 0] });
  for (const map of [1, 2]) server.push('GuildWarRankNty', { map, ranks, own: ranks[3] });
  server.push('GuildWarDragonHpNty', boss);
}
function xlsl(): void {
  server.push('KFXiuluoInfoNty', { isOpen: true, appearTime: inSeconds(-1), closeTime: inSeconds(1500) });
  server.push('KFXiuluoScoreNty', { score: 260, curAwardedId: 1, surviveScore: 180 });
  server.push('KFXiuluoChestInfoNty', { chestList: [6011, 6012], curOpenTick: inSeconds(40) });
  server.push('KFXiuluoBossHpNty', boss);
}
function hjxb(layer: number): void {
  HJXBMgr.ins().setCurLayer(layer);
  server.push('KFHuanjingInfoNty', { isOpen: true, appearTime: inSeconds(layer < 10 ? 400 : -1), closeTime: inSeconds(1500) });
  server.push('KFBagInfoNty', { silverKey: 3, godKey: 1 });
  server.push('KFHuanjingScoreNty', { score: 140 });
  if (layer === 10) server.push('KFHuanjingBossHpNty', boss);
}
function zqzd(state: ZQZDMacthType): void {
  RoleMgr.ins().setAoiLayer(2);
  server.push('StrongestTeamInfoNty', { isOpen: true, closeTime: inSeconds(1500) });
  server.push('StrongestTeamPersonalInfoNty', { team: { name: '', chairmanId: 0, members: [], fightNum: 0, winNum: 0, score: 640 } });
  server.push('StrongestTeamMatchStateNty', { state, matchTick: inSeconds(-12), autoMatchTick: inSeconds(30) });
}
function blcx(): void {
  server.push('BlcxUserInfoNty', { isOpen: true, camp: 2 });
  server.push('BlcxSceneInfoNty', { readyTime: inSeconds(90) });
  server.push('BlcxScoreRewardNty', { score: 60 });
  server.push('BlcxServerScoreNty', { ranks: ranks.slice(0, 2).map(({ rank, score }) => ({ ck: rank, cv: score })) });
  server.push('CityWallBossHpNty', { hp: 42, maxHp: 100 });
  server.push('PalaceBossHpNty', { hp: 100, maxHp: 100 });
}

/** What the server has told about the event of a special map. */
const events: Readonly<Record<number, () => void>> = {
  [Scenes.Scene_Guild]: () => server.push('GuildMapTaskNty', { collectionCount: 2, littleMonsterCount: 5, isLittleAward: true }),
  [Scenes.Scene_CQZD]: () => {
    server.push('CqzdInfoNty', { isOpen: true, closeTime: inSeconds(900) });
    server.push('CqzdScoreRewardNty', { score: 80 });
  },
  [Scenes.Scene_KuafuBoss]: () => {
    server.push('KFBossInfoNty', { isOpen: true, bossLv: 3, bossAppearTime: inSeconds(-1), closeTime: inSeconds(900) });
    server.push('KFBossHpNty', shielded);
    server.push('KFBossPersonalRankNty', { ranks });
    server.push('KFBossGuildRankNty', { ranks });
  },
  [Scenes.Scene_GuildBoss]: () => {
    server.push('GuildBossHpNty', boss);
    server.push('GuildBossPersonalRankNty', { ranks });
    server.push('GuildBossGuildRankNty', { ranks });
  },
  [Scenes.Scene_GuildWar1]: () => guildWar(200),
  [Scenes.Scene_GuildWar2]: () => guildWar(-1),
  [Scenes.Scene_GuildWar3]: () => guildWar(-1),
  [Scenes.Scene_KuafuFight]: () => {
    server.push('KFHegemonyInfoNty', { isOpen: true, closeTime: inSeconds(1500), guardId: 3, camp: 1 });
    server.push('KFHegemonyScoreNty', { score: 60 });
    server.push('KFHegemonyCampScoreNty', { ranks: [2, 1, 3].map((camp, i) => ({ ck: camp, cv: 4200 - 900 * i })) });
    const updates = [100, 80, 55, 100, 30, 0, 0].map((hp, i) => ({ townId: i + 1, camp: 2, hp, maxHp: 100 }));
    server.push('KFHegemonyTownInfoNty', { updates });
  },
  [Scenes.Scene_XLSL1]: xlsl,
  [Scenes.Scene_XLSL2]: xlsl,
  [Scenes.Scene_KuafuFishery]: () => {
    server.push('FishingInfoNty', { isOpen: true, closeTime: inSeconds(1500), isFishing: true, startTick: inSeconds(-75) });
    server.push('FishingScoreNty', { ranks });
  },
  [Scenes.Scene_HJXB1]: () => hjxb(1),
  [Scenes.Scene_HJXB2]: () => hjxb(5),
  [Scenes.Scene_HJXB3]: () => hjxb(10),
  [Scenes.Scene_LingjieBoss]: () => {
    server.push('LingjieBossInfoNty', { isOpen: true, bossId: 1 });
    server.push('LingjieBossHpNty', shielded);
    server.push('LingjieBossRankNty', { bossId: 1, ranks });
  },
  [Scenes.Scene_JindiBoss]: () => {
    server.push('JindiBossSceneNty', { ...boss, closeTime: inSeconds(55) });
    server.push('JindiBossOwnerNty', { ...ranks[2], hp: 640, maxHp: 1000 });
  },
  [Scenes.Scene_TTBZ]: () => {
    server.push('TiantingInfoNty', { isOpen: true, endTick: inSeconds(1500) });
    server.push('TiantingStateNty', { state: 11 });
    server.push('TiantingPersonalInfoNty', { matchTick: inSeconds(40), score: 36, rank: 12 });
  },
  [Scenes.Scene_ZQZD1]: () => zqzd(ZQZDMacthType.matching),
  [Scenes.Scene_ZQZD2]: () => zqzd(ZQZDMacthType.noMatch),
  [Scenes.Scene_GuildElite]: () => {
    server.push('GuildEliteInfoNty', { state: 21, nextStateTick: inSeconds(90), ranks });
    server.push('GuildElitePersonalInfoNty', { nextGuildId: ranks[1].guildId, nextGuildName: ranks[1].guildName });
  },
  [Scenes.Scene_BLCX1]: blcx,
  [Scenes.Scene_BLCX2]: blcx,
  [Scenes.Scene_KuafuMarry2]: () => {
    server.push('CrossMarryActInfoNty', { state: 3, nextStateTick: inSeconds(200), closeTime: inSeconds(1500) });
    server.push('MarrySceneInfoNty', { sceneId: 1131, state: 1, score: 320 });
  },
};
export function tellEvent(scene: number): void {
  events[scene]?.();
}
