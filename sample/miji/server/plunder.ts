/*
 * Plays the server's side of plundering book fragments from strangers. A refresh request picks the
 * fragment and the opponents and stores them per player; the plunder fight later reads that stored
 * choice for its prize and its log entry, so the request must come before the fight. A log entry
 * marked as won is what a revenge fight needs. Attempts are counted by one Challenges object,
 * shared by normal plunder, quick plunder and buying, while protection time and merging fragments
 * into a book stand apart from it.
 */
import { AttrType_Gold } from '../../../src/ids/attrTypes';
import { AuxType_pet, AuxType_tiannv } from '../../../src/ids/auxTypes';
import { FightType_MijiFight, FightType_MijiFightRevenge } from '../../../src/ids/fightTypes';
import { gain, take } from '../../common/server';
import { Challenges } from '../../../sandbox/Challenges';
import { strangerOf, strangers } from '../../../sandbox/people';
import { vipOf } from '../../recharge/server';
import { changeAmount } from '../../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../../sandbox/server/handlers';
import { perRole, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../../sandbox/server/tables';
import { countThings } from '../../xiantong/server';

const BOOKS = 'xiantong_books';
const AVOID_WAR = 'xiantong_miji_avoid_war';
const BUY_PRIVILEGE = 22;
const HOUR = 3600;
/** Seconds until other opponents are offered, and how many at a time. */
const REFRESHES = 60;
const OFFERED = 4;
/** The table row of those who defend a fragment: as strong as a monster of the first stages, so that they can be beaten. */
const DEFENDER = 101;
/** What each attempt of a quick plunder brings, won or not. */
const CONSOLATION = 2501;
const PLUNDERED = { byMe: 1, fromMe: 2 };
const ENDED = { won: 1, lost: 2, revenged: 3 };

type Frags = readonly (readonly [itemId: number, count: number])[];
/**
 * A book without the column counts as having no fragments, which keeps it out of the list below
 * and makes a merge refuse it.
 */
const fragsOf = (mijiId: number): Frags => column<Frags | undefined>(BOOKS, mijiId, 'frag_items') ?? [];
const made = rowIds(BOOKS).filter((id) => fragsOf(id).length);

/**
 * stranger is a position in the strangers list, not a role id; index is the entry's place in the
 * log, counted from 1.
 */
const makeLog = (player: Player, stranger: number, logType: number, itemId: number, status: number, index: number) => {
  const { name, id: roleId, career, guildName, fighting } = strangers(player)[stranger]!;
  return { logType, logTime: seconds(), name, roleId, itemId, status, index, fighting, guildName, career };
};
const state = perRole(() => ({
  challenges: new Challenges(globals.chest_fight_cnt_challenge!, 60 * globals.chest_fight_cnt_refresh_interval!),
  freeWarEndTick: 0,
  nextRefreshTime: 0,
  /** The fragment that is fought for, and the first of the offered opponents. */
  fragment: 0,
  first: 0,
  logs: [] as ReturnType<typeof makeLog>[],
}));

function tell(player: Player): void {
  const { challenges, freeWarEndTick } = state(player);
  player.push('ChestFightInfoNty', { chestTujian: made, freeWarEndTick, challengeInfo: challenges.now });
}
const tellLogs = (player: Player): void => player.push('ChestFightLogNty', { logs: state(player).logs });
export const dawned = (player: Player): void => state(player).challenges.renew();
/** Somebody has plundered each new role already, so that there is something to revenge. */
export const entered = (player: Player): void => {
  const { logs } = state(player);
  if (!logs.length) logs.push(makeLog(player, 2, PLUNDERED.fromMe, fragsOf(made[0]!)[0]![0], ENDED.won, 1));
  tell(player);
  tellLogs(player);
};

const buyable = (player: Player): number => number('vipprivilege', BUY_PRIVILEGE, `vip${vipOf(player)}`);
function buy(player: Player): void {
  state(player).challenges.buy(buyable(player));
  changeAmount(player, AttrType_Gold, -globals.chest_fight_cnt_buy_cost!);
}

export const fights: Record<number, FightHost> = {
  [FightType_MijiFight]: {
    foes: (player) => {
      // A fragment of 0 means that no refresh request has chosen one yet.
      if (!state(player).fragment) refuse('unmet');
      state(player).challenges.need();
      return [DEFENDER];
    },
    opponent: strangerOf,
    prizes: (player) => [[state(player).fragment, 1]],
    fought: (player, _opponent, won) => {
      const { challenges, logs, fragment, first } = state(player);
      challenges.spend();
      // The length is read before the push, so with one entry present the new one gets index 2.
      logs.push(makeLog(player, first, PLUNDERED.byMe, fragment, won ? ENDED.won : ENDED.lost, logs.length + 1));
      tell(player);
      tellLogs(player);
    },
  },
  [FightType_MijiFightRevenge]: {
    foes: (player, index) => {
      // Index counts from 1. An index outside the log yields undefined and is refused too.
      if (state(player).logs[index - 1]?.status !== ENDED.won) refuse('unmet');
      return [DEFENDER];
    },
    opponent: (player, index) => strangerOf(player, state(player).logs[index - 1]!.roleId),
    prizes: (player, index) => [[state(player).logs[index - 1]!.itemId, 1]],
    fought: (player, index, won) => {
      // A revenge that is won closes the entry; after a lost one the status stays and it can be
      // tried again.
      if (won) state(player).logs[index - 1]!.status = ENDED.revenged;
      tellLogs(player);
    },
  },
};

export const handlers: Handlers = {
  ChestFightRefreshReq: ({ chestId, isRefresh }, player) => {
    const mine = state(player);
    // Asking for new opponents has to wait out the interval; merely opening a fragment does not.
    if (isRefresh && seconds() < mine.nextRefreshTime) refuse('unmet');
    // The first opening draws opponents as well, as nextRefreshTime is still 0.
    if (isRefresh || !mine.nextRefreshTime) {
      // With 10 strangers, first would run 0, 4, 8, 2.
      mine.first = (mine.first + OFFERED) % strangers(player).length;
      mine.nextRefreshTime = seconds() + REFRESHES;
    }
    mine.fragment = chestId;
    const opponents = strangers(player)
      .slice(mine.first, mine.first + OFFERED)
      .map(({ id, name, lv, fighting: fc, career }, i) => ({
        id,
        name,
        lv,
        fc,
        career,
        battles: [AuxType_tiannv, AuxType_pet].map((ck) => ({ ck, cv: i + 1 })),
      }));
    player.push('ChestFightOpponentInfoNty', { nextRefreshTime: mine.nextRefreshTime, opponents });
  },
  ChestFightBuyReq: (_message, player) => {
    buy(player);
    tell(player);
  },
  ChestFightFreeWarReq: ({ itemId }, player) => {
    const option = rowIds(AVOID_WAR).find((id) => number(AVOID_WAR, id, 'item_id') === itemId) ?? refuse('unmet');
    changeAmount(player, number(AVOID_WAR, option, 'attr_type'), -number(AVOID_WAR, option, 'price'));
    const mine = state(player);
    // Protection still running is extended, and one that has lapsed starts from now: 1 hour left
    // plus an 8 hour option gives 9 hours.
    mine.freeWarEndTick = Math.max(mine.freeWarEndTick, seconds()) + HOUR * number(AVOID_WAR, option, 'avoid_time');
    tell(player);
  },
  ChestFightMergeReq: ({ chestId }, player) => {
    const frags = fragsOf(chestId);
    // Stock of each fragment is checked before the first is taken, so a refused merge costs
    // nothing.
    if (!frags.length || frags.some(([itemId, count]) => countThings(player, itemId) < count)) refuse('items');
    for (const [itemId, count] of frags) take(player, itemId, count);
    gain(player, [[chestId, 1]]);
  },
  /** A quick plunder: every second attempt succeeds. */
  ChestFightCleanoutReq: ({ fragmentId, isAuto }, player) => {
    const { challenges } = state(player);
    const results: { isSuc: boolean; fragmentId: number; itemList: { itemId: number; count: number }[] }[] = [];
    while (!results.at(-1)?.isSuc) {
      const { currentAvaiableCount: left, challengeBuy } = challenges.now;
      // Without attempts left, going on takes isAuto and a purchase still within the VIP limit.
      if (!left && !(isAuto && challengeBuy < buyable(player))) break;
      if (!left) buy(player);
      challenges.spend();
      // The count is read after the spend: if it then stands at 5 the attempt fails, and the next,
      // at 6, succeeds and ends the loop.
      results.push({ isSuc: challenges.now.challengeCount % 2 === 0, fragmentId, itemList: [{ itemId: CONSOLATION, count: 1 }] });
    }
    if (!results.length) refuse('unmet');
    // A failure followed by a success brings two consolation items and one fragment.
    gain(player, [[CONSOLATION, results.length], ...(results.at(-1)!.isSuc ? [[fragmentId, 1] as const] : [])]);
    tell(player);
    return { results };
  },
};
