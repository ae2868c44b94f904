/*
 * Plays a guild war for one role against fixed rival guilds. Won fights change the role's war
 * object: monsters and beaten roles give score, the dragon loses health, and taking the summit
 * starts the countdown to the end. The status is derived from these values each time it is told.
 * endWar ranks the role, gives the prizes and then overwrites the same object with fresh values,
 * so timers that still hold it go on working.
 */
import { isOn } from '../activity/server/calendar';
import { Activity_GuildWar } from '../../src/ids/activities';
import { HOUR } from '../../src/common/timeUnits';
import { AoiState_Dead, AoiState_Normal } from '../../src/ids/aoiStates';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import * as Fight from '../../src/ids/fightTypes';
import { Map_GuildWar1 } from '../../src/ids/maps';
import type { Messages } from '../../src/ids/messages';
import { asPairs, gain, summed } from '../common/server';
import { guildOf } from '../guild/server/guilds';
import { foughtWar } from '../kaifuTargets/server';
import { hasClosed, sharedPrizes } from '../play/server';
import { strangers } from '../../sandbox/people';
import { changeAmount, powerOf } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, later, perRole, type Player } from '../../sandbox/server/Player';
import { makeRoleId, seconds } from '../../sandbox/server/state';
import { COIN, column, globals, number, placePrize, rowIds } from '../../sandbox/server/tables';

/** The war of each role never waits for a certain hour. It begins anew some seconds after the role has taken the summit. */
const MONSTERS = rowIds('guildwar_refresh');
/**
 * Each win takes one blow from the dragon, so the third brings it from 900,000 to 0.
 */
const DRAGON = { hp: 900_000, blow: 300_000 };
/** Score for another role that is beaten. */
const BEATEN = 20;
const OPENS_SECOND_MAP = 30;
/** Seconds. */
const MONSTER_RESTS = 20;
/**
 * Seconds from taking the summit to the end of the war, during which the role is shown as its only
 * holder.
 */
const HOLDS = 15;
const WON = [[COIN, 2000]] as const;

/**
 * Builds new arrays on each call, since awards and monster ticks are changed in place and must not
 * be shared between roles or wars.
 */
const war = () => ({
  score: 0,
  awardIds: [] as number[],
  reviveTicks: MONSTERS.map(() => 0),
  dragonHp: DRAGON.hp,
  hurt: 0,
  appearTime: seconds(),
  holds: false,
  reviveCount: 0,
});
const wars = perRole(war);
/**
 * Kept apart from the war, so that a reset doesn't lose the handle of a revival that is still
 * waiting.
 */
const dead = perRole(() => ({ timer: undefined as NodeJS.Timeout | undefined }));

type Rank = Fields<Messages['GuildWarRank']>;
const others = [
  { guildId: makeRoleId(2, 21), guildName: '听雪楼', enterMemCnt: 12, score: 90, hurt: 420_000 },
  { guildId: makeRoleId(3, 22), guildName: '天音寺', enterMemCnt: 8, score: 40, hurt: 150_000 },
];
/**
 * Map 1 ranks by score and the other by damage, yet both travel in the field hurt. With a score of
 * 50 on map 1 the values are 90, 50 and 40, which puts the own guild second. Without a guild, own
 * stays undefined.
 */
function tellRanks(player: Player, map: number): void {
  const { score, hurt } = wars(player);
  const guild = guildOf(player);
  const own = guild && { guildId: guild.id, guildName: guild.name, enterMemCnt: guild.members.length, score, hurt };
  const ranks = [...others, ...(own ? [own] : [])]
    .map(({ score: points, hurt: damage, ...one }): Rank => ({ ...one, hurt: map === 1 ? points : damage }))
    .sort((a, b) => b.hurt! - a.hurt!)
    .map((one, i) => ({ ...one, rank: i + 1 }));
  player.push('GuildWarRankNty', { map, ranks, own: ranks.find(({ guildId }) => guildId === own?.guildId) });
}
/**
 * Tested from the furthest stage back, because the score still meets its condition after the
 * dragon has fallen or the summit is taken. A score of exactly 30 already opens the second map.
 */
function statusOf({ holds, dragonHp, score }: ReturnType<typeof war>): number {
  if (holds) return 7;
  if (dragonHp <= 0) return 5;
  return score >= OPENS_SECOND_MAP ? 2 : 1;
}
function tell(player: Player): void {
  const mine = wars(player);
  // While the dragon has health the third scene is announced for an hour from now, moving on with
  // each message; once it is beaten the scene starts at once.
  const { appearTime, dragonHp } = mine;
  player.push('GuildWarStatusInfoNty', {
    isOpen: isOn(player, Activity_GuildWar),
    status: statusOf(mine),
    appearTime,
    scene3StartTime: dragonHp > 0 ? seconds() + HOUR : seconds(),
    enterScene2Score: OPENS_SECOND_MAP,
    enterScene2Cnt: 10,
    enterScene2Member: 12,
  });
  player.push('GuildWarScoreRewardNty', { score: mine.score, awardIds: mine.awardIds });
  player.push('GuildWarMonsterCdNty', { reviveTicks: mine.reviveTicks });
  player.push('GuildWarDragonHpNty', { hp: dragonHp, maxHp: DRAGON.hp });
  player.push('GuildWarShenDingInfoNty', { holders: holdersFor(player) });
  for (const map of [1, 2]) tellRanks(player, map);
}
export const isDaily = true;
/**
 * A war whose time has closed is settled on entering; endWar tells the fresh state itself, so one
 * of the two calls is enough.
 */
export const entered = (player: Player): void => (hasClosed(player, Activity_GuildWar, wars(player).score) ? endWar : tell)(player);
/** The role may have joined a guild since. */
export function joinWar(player: Player, map: number): void {
  if (map === Map_GuildWar1) tell(player);
}

function holdersFor(player: Player): Fields<Messages['GuildWarHolder']>[] {
  const { roleId: id, roleName: name, career, lv } = player.role;
  const full = { hp: 100, maxHp: 100 };
  // Until the role holds the summit, two strangers stand there, with 100 and 60 health.
  if (wars(player).holds) return [{ id, name, career, lv, fighting: powerOf(player), ...full }];
  return strangers(player)
    .slice(3, 5)
    .map((one, i) => ({ id: one.id, name: one.name, career: one.career, lv: one.lv, fighting: one.fighting, ...full, hp: 100 - 40 * i }));
}

function tellRevival(player: Player, reviveCountdown: number): void {
  player.push('GuildWarReviveInfoNty', { reviveCountdown, reviveCount: wars(player).reviveCount });
}
function die(player: Player): void {
  const wait = globals.guildwar_revive_cd!;
  tellRevival(player, wait);
  player.push('MapObjectStateChangeNty', { roleId: player.role.roleId, state: AoiState_Dead });
  // Drops an earlier countdown, so that the role is woken by the latest death and not too soon by
  // an older one.
  clearTimeout(dead(player).timer);
  dead(player).timer = later(player, wait, () => wake(player));
}
function wake(player: Player): void {
  // Also reached by paying for a revival, when the countdown is still running and would otherwise
  // wake the role a second time.
  clearTimeout(dead(player).timer);
  tellRevival(player, 0);
  player.push('MapObjectStateChangeNty', { roleId: player.role.roleId, state: AoiState_Normal });
}

function beatMonster(player: Player, id: number): void {
  const mine = wars(player);
  mine.score += number('guildwar_refresh', id, 'score');
  // The place in the table's order is also the index into reviveTicks. An id outside the table has
  // no tick to set, so it returns before the rest begins.
  const place = MONSTERS.indexOf(id);
  if (place < 0) return;
  mine.reviveTicks[place] = seconds() + MONSTER_RESTS;
  later(player, MONSTER_RESTS, () => {
    mine.reviveTicks[place] = 0;
    player.push('GuildWarMonsterCdNty', { reviveTicks: mine.reviveTicks });
  });
}
function takeSummit(player: Player): void {
  wars(player).holds = true;
  later(player, HOLDS, () => endWar(player));
}
type Prizes = readonly (readonly [itemId: number, count: number])[];
/** The row of personal prizes for whoever does not hold the summit. */
const OTHERS = 4;
/**
 * Ranks count the rivals that are strictly better, so a tie goes to the role. With score 50 and
 * damage 300,000 one rival is ahead in each, which gives rank 2 twice; holding the summit makes
 * the first of these 1. Guild prizes need a guild, and those for damage also need some damage.
 */
function endWar(player: Player): void {
  const guild = guildOf(player);
  const { hurt, score, holds } = wars(player);
  const hurtRank = 1 + others.filter((one) => one.hurt > hurt).length;
  const rank = holds ? 1 : 1 + others.filter((one) => one.score > score).length;
  const ofGuild = [...placePrize('guildwar_reward_guild_rank', rank), ...(hurt ? placePrize('guildwar_reward_scene2_hurt', hurtRank) : [])];
  const forGuild = guild ? ofGuild : [];
  const shared = sharedPrizes(Activity_GuildWar, 'guildwar_score_reward', wars(player));
  const prizes = summed([...column<Prizes>('guildwar_reward_personal_rank', holds ? 1 : OTHERS, 'reward'), ...forGuild, ...shared]);
  gain(player, prizes);
  // Unless the role's guild comes first, the winner named is the first of the rivals, who has to
  // be the one with the best score.
  const best = rank === 1 && guild ? { guildId: guild.id, guildName: guild.name } : others[0]!;
  const top1 = { top1GuildId: best.guildId, top1GuildName: best.guildName };
  if (guild) foughtWar(player, rank === 1);
  player.push('GuildWarEndNty', { personalRewards: asPairs(prizes), ...top1, myGuildRank: guild ? rank : 0 });
  // Comes after the prizes, which are worked out from the old score and awards.
  Object.assign(wars(player), war());
  tell(player);
}

/**
 * Gives the war's fights a common ending: a win is entered first so that tell sends its effect,
 * and a defeat then starts the wait for revival.
 */
const fight = (foes: FightHost['foes'], won: (player: Player, id: number) => void): FightHost => ({
  foes,
  prizes: () => WON,
  fought: (player, id, hasWon) => {
    if (hasWon) won(player, id);
    tell(player);
    if (!hasWon) die(player);
  },
});
/**
 * Stands in as the foe when a row of guildwar_refresh has no monster of its own.
 */
const dragon = number('guildwar_scene2_boss_guanqia', 1, 'monster_id');
export const fights = {
  [Fight.FightType_GuildWar22]: fight((_player, id) => [number('guildwar_refresh', id, 'monster_id') || dragon], beatMonster),
  [Fight.FightType_GuildWar23]: fight(
    () => [dragon],
    (player) => {
      const mine = wars(player);
      // Health stops at 0, which statusOf takes as beaten, while the damage credited grows by the
      // full blow.
      mine.dragonHp = Math.max(mine.dragonHp - DRAGON.blow, 0);
      mine.hurt += DRAGON.blow;
    },
  ),
  [Fight.FightType_GuildWar24]: fight(() => [101, 102], takeSummit),
  [Fight.FightType_GuildWar25]: fight(
    () => [101, 102],
    (player) => void (wars(player).score += BEATEN),
  ),
};

export const handlers: Handlers = {
  GuildWarScene2InfoReq: (_request, player) => tellRanks(player, 2),
  GuildWarScoreRewardDrawReq: ({ awardId }, player) => {
    const mine = wars(player);
    // An award can be drawn once. Where the table gives no score, Infinity makes the award
    // unreachable instead of free.
    if (mine.awardIds.includes(awardId) || mine.score < (number('guildwar_score_reward', awardId, 'score') || Infinity)) refuse('unmet');
    mine.awardIds.push(awardId);
    gain(player, column('guildwar_score_reward', awardId, 'reward')!);
    tell(player);
  },
  GuildwarReviveReq: (_request, player) => {
    const mine = wars(player);
    // The price follows the number of revivals bought in this war and stays at the last row when
    // they outnumber the rows: with 5 rows, the seventh costs as much as the fifth.
    const step = Math.min(mine.reviveCount + 1, rowIds('guildwar_revive_cost').length);
    changeAmount(player, AttrType_Gold, -number('guildwar_revive_cost', step, 'cost'));
    // Raised before waking, because wake sends the count to the client.
    mine.reviveCount++;
    wake(player);
  },
};
