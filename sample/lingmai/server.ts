/*
 * Plays the server's side of the contest for veins. A won fight hands the vein to the player and
 * starts a timer; collect then pays spirit stones, raises the score and sets the next timer, until
 * the vein is left or changed. The state is kept per role, and tell sends the client both the
 * veins and the player's standing. Strangers and guilds have fixed scores to be ranked against,
 * and dayEnded pays by those ranks before it clears the score.
 */
import { HOUR, MINUTE } from '../../src/common/timeUnits';
import { sameId } from '../../src/engine/ids';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_Lingmai } from '../../src/ids/fightTypes';
import type { Messages } from '../../src/ids/messages';
import { slotOf, veinOf } from '../../src/pvp/arena/lingmai/mountains';
import { attrsOf, changeAmount, powerOf } from '../role/server/role';
import { AttrType_Hp } from '../../src/ids/attrTypes';
import { give, summed } from '../common/server';
import { guildOf } from '../guild/server/guilds';
import { mailTo } from '../mail/server';
import { strangers } from '../../sandbox/people';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { type Fields, perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, globals, number, placePrize, rowIds } from '../../sandbox/server/tables';

const CLEARING = 'lingmai_reset_cd_cost';
const FIGHTER = 101;
/** The spirit stones that a vein yields, for each step of its quality. */
const STONES = 35;
const PER_QUALITY = 5;
/**
 * Serves twice: as the protection of the second stranger's vein and as the player's wait after a
 * fight.
 */
const GUARDED_FOR = 5 * MINUTE;
const HELD_FOR = 8 * HOUR;
const MOST_HP = 50_000;
const HOLDERS = 5;

/**
 * The client is sent own, while since and lastMining are moments from seconds(). The value of
 * since also tells which timer belongs to the present hold.
 */
const state = perRole(() => ({
  own: { MineId: 0, myScore: 0, cd: 0, addition: 10, refreshCDTimes: 0 },
  since: 0,
  lastMining: 0,
  /** The strangers whom the player has driven out. */
  beaten: new Set<number>(),
}));
/**
 * Strangers score 400, 360, 320 and so on, and those strictly above the player are counted. A
 * score of 330 lies below the first two and is third; a stranger with an equal score does not push
 * the player down.
 */
const rankOf = (player: Player, score: number): number => strangers(player).filter((_one, i) => 400 - 40 * i > score).length + 1;

/** Strangers hold the best veins of the first mountain, until the player drives them out. */
const holderOf = (player: Player, veinId: number): ReturnType<typeof strangers>[number] | undefined =>
  veinId === veinOf(1, slotOf(veinId)) && slotOf(veinId) <= HOLDERS && !state(player).beaten.has(veinId)
    ? strangers(player)[slotOf(veinId) - 1]
    : undefined;

type Vein = Fields<Messages['MineInfoNty']['infos'][number]>;
/** The veins with their holders. One of the strangers' is protected for a while. */
function veins(player: Player): Vein[] {
  const { own, since, lastMining, beaten } = state(player);
  const now = seconds();
  // The filter comes after the map, so i still fits the slot: the third vein shows 40,000 of
  // 50,000 hp even when the first one is gone from the list.
  const others = strangers(player)
    .slice(0, HOLDERS)
    .map(({ id, name, lv = 1, career = 1, fighting: fc = 0, guildName = '' }, i) => ({
      id: veinOf(1, i + 1),
      protectTick: i === 1 ? now + GUARDED_FOR : 0,
      lastMiningTick: now,
      occupyTick: now + HELD_FOR,
      imageInfo: { name, lv, career, fc, guildId: id, guildName, lmtHp: MOST_HP - 5000 * i, totalHp: MOST_HP },
    }))
    .filter(({ id }) => !beaten.has(id) && id !== own.MineId);
  if (!own.MineId) return others;
  const { roleName: name, lv, career } = player.role;
  const hp = attrsOf(player)[AttrType_Hp] ?? 1;
  const imageInfo = { name, lv, career, fc: powerOf(player), guildId: 0, guildName: '', lmtHp: hp, totalHp: hp };
  return [...others, { id: own.MineId, protectTick: 0, lastMiningTick: lastMining, occupyTick: since + HELD_FOR, imageInfo }];
}
function tell(player: Player): void {
  const { own } = state(player);
  player.push('MineInfoNty', { infos: veins(player) });
  player.push('MineUserInfoNty', { info: { ...own, myRank: rankOf(player, own.myScore) } });
}
export const entered = tell;
const guilds = ['青云盟', '逍遥盟', '天机阁'].map((name, i) => ({ rank: i + 1, name, score: 1800 - 500 * i }));
/** The place of the player's guild; 0 for none. */
const guildPlace = (player: Player): number => guilds.findIndex(({ name }) => name === guildOf(player)?.name) + 1;
/** The day's places pay by mail, and the yield is counted anew. */
export function dayEnded(player: Player): void {
  const { own } = state(player);
  // A day without any yield sends no mail.
  if (!own.myScore) return;
  const place = rankOf(player, own.myScore);
  const all = summed([...placePrize('lingmai_reward_personal_rank', place), ...placePrize('lingmai_reward_guild_rank', guildPlace(player))]);
  mailTo(player, all, '灵脉争夺', `道友：<br>今日灵脉产出名列第${place}名，奖励随信送到。`);
  own.myScore = 0;
}

/** The vein yields as long as the player holds it. */
function collect(player: Player, since: number): void {
  const now = state(player);
  // Leaving sets MineId to 0, and taking another vein later changes since. Either way the old
  // timer ends here and sets no further one.
  if (!now.own.MineId || now.since !== since) return;
  // A quality of 3 yields 5 * 3 = 15 stones, and the same 15 are added to the score.
  const count = PER_QUALITY * number('lingmai_mountain', slotOf(now.own.MineId), 'quality');
  now.lastMining = seconds();
  now.own.myScore += count;
  give(player, [[STONES, count]]); // the client tells it only while the veins are seen
  player.push('MineAwardNty', { itemDict: [{ ck: STONES, cv: count }] });
  tell(player);
  collectLater(player, since);
}
/**
 * The table gives the time in seconds, hence the 1000. A timer with unref does not keep the
 * process running just to wait for it.
 */
const collectLater = (player: Player, since: number): void =>
  void setTimeout(() => collect(player, since), globals.lingmai_collection_time! * 1000).unref();

export const fights: Record<number, FightHost> = {
  [FightType_Lingmai]: {
    // A fight is refused while the wait runs, and against the vein that the player already holds.
    foes: (player, veinId) => (state(player).own.cd > seconds() || veinId === state(player).own.MineId ? refuse('unmet') : [FIGHTER]),
    opponent: holderOf,
    prizes: () => [[STONES, PER_QUALITY]],
    fought: (player, veinId, won) => {
      const now = state(player);
      // The wait starts after a defeat too.
      now.own.cd = seconds() + GUARDED_FOR;
      if (won) {
        now.beaten.add(veinId);
        // There is room for one vein, so a win gives up the former one.
        now.own.MineId = veinId;
        // Must come before collectLater, which hands since to the timer as the mark of this hold.
        now.since = now.lastMining = seconds();
        collectLater(player, now.since);
      }
      tell(player);
    },
  },
};

export const handlers: Handlers = {
  MineListReq: (_message, player) => tell(player),
  LeaveMineReq: (_message, player) => {
    // The vein stays in beaten, so the stranger who held it does not come back.
    state(player).own.MineId = 0;
    tell(player);
  },
  CleanChallengeCdReq: (_message, player) => {
    const { own } = state(player);
    const times = own.refreshCDTimes + 1;
    // The second number of cnt is the last clearing that the row's price covers. With bounds of 2
    // and 5, the third clearing would take the second row; past the last bound the last row's
    // price goes on.
    const row = rowIds(CLEARING).find((id) => times <= column<number[]>(CLEARING, id, 'cnt')[1]!) ?? rowIds(CLEARING).at(-1)!;
    changeAmount(player, AttrType_Gold, -number(CLEARING, row, 'cost'));
    own.refreshCDTimes = times;
    own.cd = 0;
    tell(player);
  },
  // Up to three entries, for slots 1, 4 and 7, lying one, two and three hours back.
  ViewMineContendLogReq: (_message, player) => ({
    logs: strangers(player)
      .slice(0, 3)
      .map(({ name: userName, id: fromServerId }, i) => ({ userName, fromServerId, mineId: veinOf(1, 3 * i + 1), time: seconds() - HOUR * (i + 1) })),
  }),
  ViewMineRankReq: ({ rankType }, player) => {
    const { myScore } = state(player).own;
    // Without a guild the place is 0, so the index -1 finds nothing and the score falls back to 0.
    if (rankType !== 1) return { ranks: guilds, myRank: guildPlace(player), myScore: guilds[guildPlace(player) - 1]?.score ?? 0 };
    const { roleId, roleName: name } = player.role;
    const all = [...strangers(player).map((one, i) => ({ id: one.id, name: one.name, score: 400 - 40 * i })), { id: roleId, name, score: myScore }];
    const ranks = all.sort((a, b) => b.score - a.score).map((one, i) => ({ ...one, rank: i + 1 }));
    return { ranks, myRank: ranks.find(({ id }) => sameId(id, roleId))!.rank, myScore };
  },
};
