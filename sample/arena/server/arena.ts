/*
 * Plays the server for the arena, a ladder on which the player meets strangers. `offer` picks five
 * opponents, a fight names one by index, and `settle` spends the challenge, swaps places, logs the
 * fight and offers anew. Normal fights, instant wins and the run through all challenges share
 * `settle`, so it must stay the one way to move on the ladder. What is sent is worked out from the
 * ladder each time, apart from the best place and the logs, which are kept.
 */
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { FightType_Arena } from '../../../src/ids/fightTypes';
import { Func_HefuArenaRank } from '../../../src/ids/functions';
import { Privilege_ArenaBuy } from '../../../src/ids/privileges';
import { TaskType_Arena } from '../../../src/task/main/taskTypes';
import { doubled } from '../../activity/server/doubles';
import { gain, give } from '../../common/server';
import { Challenges } from '../../../sandbox/Challenges';
import { strangers } from '../../../sandbox/people';
import { practise } from '../../lilian/server';
import { mailTo } from '../../mail/server';
import { progress } from '../../mainTask/server';
import { vipOf } from '../../recharge/server';
import { changeAmount, powerOf } from '../../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { COIN, column, globals, number, rowIds } from '../../../sandbox/server/tables';

const POINTS = 6;
const PRIZES = [
  [POINTS, 20],
  [COIN, 2000],
] as const;
/**
 * The prizes pass through `doubled` at each use, so the list shown for a fight and the sums paid
 * for instant wins follow the same rule.
 */
const prizesOf = (player: Player): ReturnType<typeof doubled> => doubled(player, Func_HefuArenaRank, PRIZES);
const OFFERED = 5;
/** The table row of the strangers' fighters: as strong as a monster of the first stages. */
const FIGHTER = 101;
/** The player among the strangers of the ladder, who are named by their numbers. */
const SELF = -1;

const state = perRole(() => ({
  challenges: new Challenges(globals.arena_max_count!, 60 * globals.arena_cnt_refresh_interval!),
  /** The roles from the first place on. A new role stands last. */
  ladder: [0, 1, 2, 3, 4, 5, 6, 7, SELF],
  topRank: 9,
  /** The opponents whom the player can challenge. */
  offered: [] as number[],
  turn: 0,
  logs: [{ name: '柳如是', score: 1, attack: false }],
}));
/**
 * Index 0 is place 1. Whoever is not on the ladder gets 0, which would rank above the first.
 */
const placeOf = (player: Player, who: number): number => state(player).ladder.indexOf(who) + 1;

/** Offers those right above the player, and others after each refresh. */
function offer(player: Player): void {
  const mine = state(player);
  const others = mine.ladder.filter((who) => who !== SELF);
  // A new role on place 9 starts at 9 - 1 - 5 = 3 and gets the places 4 to 8. After one refresh it
  // starts at 6 and wraps, which gives 7, 8, 1, 2 and 3.
  const first = Math.max(placeOf(player, SELF) - 1 - OFFERED, 0) + 3 * mine.turn;
  const chosen = Array.from({ length: OFFERED }, (_, i) => others[(first + i) % others.length]!);
  // Sorted by place, because others rely on the ends: the first is the best placed, and the last
  // is the one who gives up.
  mine.offered = chosen.sort((a, b) => placeOf(player, a) - placeOf(player, b));
}
function fighter(player: Player, who: number): { name: string; rank: number; fc: number; career: number; skins: { ck: number; cv: number }[] } {
  const rank = placeOf(player, who);
  const { roleName, career } = player.role;
  // Has to return before the strangers are looked up, since -1 is no index among them.
  if (who === SELF) return { name: roleName, rank, fc: powerOf(player), career, skins: [] };
  const { name, fighting: fc = 0, career: profession = 1, skins = [] } = strangers(player)[who]!;
  return { name, rank, fc, career: profession, skins: skins.map(({ ck = 0, cv = 0 }) => ({ ck, cv })) };
}
/** The last of them gives up without a fight. */
const opponents = (player: Player) =>
  state(player).offered.map((who, i, { length }) => ({ ...fighter(player, who), id: i < length - 1 ? strangers(player)[who]!.id : 0 }));

function tell(player: Player): void {
  const { challenges, topRank } = state(player);
  const arenaInfo = { rank: placeOf(player, SELF), topRank, challengeInfo: challenges.now };
  player.push('ArenaInfoNty', { arenaInfo, opponents: opponents(player) });
}
/** Settles a fight: whoever beats a better one changes places with him. */
function settle(player: Player, who: number, won: boolean): void {
  const mine = state(player);
  // Comes before any change to the ladder, so that a role without challenges is stopped with
  // nothing moved.
  mine.challenges.spend();
  const own = placeOf(player, SELF);
  const his = placeOf(player, who);
  // Places gained: from 9 a win over place 4 gives 5. A defeat, or a win over somebody lower,
  // gives 0 and leaves the ladder alone.
  const rose = won ? Math.max(own - his, 0) : 0;
  if (rose) {
    mine.ladder[own - 1] = who;
    mine.ladder[his - 1] = SELF;
  }
  // A smaller number is a better place, so the best one is the minimum.
  mine.topRank = Math.min(mine.topRank, placeOf(player, SELF));
  progress(player, TaskType_Arena);
  practise(player, 'arena');
  mine.logs.unshift({ name: strangers(player)[who]!.name, score: rose, attack: true });
  // The old offer was made for the old place, so each fight replaces it.
  offer(player);
}

export const arenaPlace = (player: Player): number => placeOf(player, SELF);
export const bestPlace = (player: Player): number => state(player).topRank;
/** The day's place pays by mail. */
export function dayEnded(player: Player): void {
  const place = arenaPlace(player);
  // A row's id is the last place that it pays: with rows 1, 5 and 10, place 7 takes row 10. A
  // place beyond the last row gets no mail.
  const row = rowIds('arena_daily_rank').find((last) => place <= last);
  const prizes = row ? ['score', 'bind'].map((name) => column<[itemId: number, count: number]>('arena_daily_rank', row, name)) : [];
  if (prizes.length) mailTo(player, prizes, '竞技场排名奖励', `道友：<br>昨日竞技场名列第${place}名，奖励随信送到。`);
}
export const dawned = (player: Player): void => state(player).challenges.renew();
export const entered = (player: Player): void => {
  // `offered` is empty at first, so it must be filled before the state is told.
  offer(player);
  tell(player);
};

export const fights: Record<number, FightHost> = {
  [FightType_Arena]: {
    foes: (player, place) => {
      // `place` is an index into the offer, not a rank on the ladder; `in` tests that the index
      // exists.
      if (!(place in state(player).offered)) refuse('unmet');
      state(player).challenges.need();
      return [FIGHTER];
    },
    opponent: (player, place) => strangers(player)[state(player).offered[place]!],
    prizes: prizesOf,
    fought: (player, place, won) => {
      // The opponent is read from the offer before `settle` runs, which then replaces that offer.
      settle(player, state(player).offered[place]!, won);
      tell(player);
    },
  },
};

export const handlers: Handlers = {
  InitArenaReq: (_message, player) => tell(player),
  RefreshOpponentReq: (_message, player) => {
    // Each turn moves the start of the offer by three places.
    state(player).turn++;
    offer(player);
    player.push('RefreshOpponentNty', { opponents: opponents(player) });
  },
  BuyArenaCntReq: (_message, player) => {
    const { challenges } = state(player);
    // What a role may buy is the common number plus that of its VIP level. The limit is checked
    // before any gold is taken.
    challenges.buy(globals.areana_get_count! + number('vipprivilege', Privilege_ArenaBuy, `vip${vipOf(player)}`));
    changeAmount(player, AttrType_Gold, -globals.areana_buy_cost!);
    return challenges.now;
  },
  ReawrdSecKillReq: (_message, player) => {
    // Beats the last one offered, who is sent with the id 0 and gives up.
    settle(player, state(player).offered.at(-1)!, true);
    tell(player);
    return { winAwardTips: give(player, prizesOf(player)) };
  },
  OneKeyChallengeArenaReq: (_message, player) => {
    const mine = state(player);
    const count = mine.challenges.now.currentAvaiableCount || refuse('tries');
    // The count is fixed beforehand, while the offer is read anew in each round, because `settle`
    // replaces it. From place 9 with no refresh, the wins lead to place 4 and then to place 1; a
    // further win changes no place.
    for (let i = 0; i < count; i++) settle(player, mine.offered[0]!, true);
    // The prizes are paid in one sum: 20 points for each of 3 fights make 60, before any doubling.
    gain(
      player,
      prizesOf(player).map(([itemId, each]) => [itemId, each * count]),
    );
    tell(player);
  },
  HistoryLogReq: (_message, player) => player.push('HistoryLogNty', { logs: state(player).logs }),
  ArenaRankReq: (_message, player) =>
    player.push('ArenaRankNty', { tick: seconds(), ranks: state(player).ladder.map((who) => fighter(player, who)) }),
};
