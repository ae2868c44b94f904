/*
 * Runs a ladder of matched fights with bought challenges, worship and a ranking, all on one record
 * per role. A match request moves on to the next opponent and starts the fight; the fight host
 * then works out the new standing. There extras only reports the change and fought stores it, so
 * extras needs the record as it was before. The daily hooks refill the challenges and pay the
 * segment reward on Sundays.
 */
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_LateStart29 } from '../../src/ids/fightTypes';
import { startMatched } from '../arena/server/matched';
import { gain } from '../common/server';
import { strangers } from '../../sandbox/people';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';
import { isMonday, isSunday } from '../activity/server/calendar';
import { mailTo } from '../mail/server';

const STAGES = 'kingfight_stagelv';
const CHALLENGES = 5;
const FIGHTER = 101;
const State_Open = 3;

/**
 * Grades count downwards: segmentLv falls towards 1 as the role rises, and star starts from 0 in a
 * grade.
 */
interface Standing {
  segment: number;
  segmentLv: number;
  star: number;
}
/** A new role needs one star for the next segment. */
const state = perRole(() => ({
  segment: 1,
  segmentLv: 1,
  star: 2,
  winning: 0,
  row: 0,
  currentAvaiableCount: CHALLENGES,
  challengeBuy: 0,
  isWorship: false,
  turn: 0,
}));
const tell = (player: Player): void => player.push('KingFightInfoNty', state(player));
const tellKing = (player: Player): void => {
  const { isWorship } = state(player);
  player.push('KingFightWorshipNty', { king: strangers(player)[2], isWorship, segment: 1, segmentLv: 2 });
};
/**
 * Sets the challenges back to the daily number, so unused bought ones do not carry over. Standing
 * and wins stay, and worship opens again on Mondays only.
 */
export function dawned(player: Player): void {
  Object.assign(state(player), { currentAvaiableCount: CHALLENGES, challengeBuy: 0 });
  if (isMonday()) state(player).isWorship = false;
}
/** The week's segment pays by mail. */
export function dayEnded(player: Player): void {
  const { segment, winning } = state(player);
  // A role that has no win gets no reward.
  if (!isSunday() || !winning) return;
  mailTo(player, column('kingfight_rank_reward', segment, 'reward'), '王者争霸段位奖励', '道友：<br>本周王者争霸已经结束，段位奖励随信送到。');
}
export const entered = (player: Player): void => {
  player.push('KingFightStateNty', { state: State_Open });
  tell(player);
  tellKing(player);
};

/** The last star of a grade leads into the next one, and the last grade into the next segment. */
function risen({ segment, segmentLv, star }: Standing): Standing {
  const stars = number(STAGES, segment, 'star_lv');
  // With three stars to a grade, a win at star 1 gives 2, and a win at 2 leaves the grade and
  // starts the next one at 0.
  if (star + 1 < stars) return { segment, segmentLv, star: star + 1 };
  if (segmentLv > 1) return { segment, segmentLv: segmentLv - 1, star: 0 };
  // At the very top the star goes to the full number, and further wins end here again without a
  // change.
  if (segment === rowIds(STAGES).at(-1)) return { segment, segmentLv, star: stars };
  // A new segment is entered at its highest grade number, which is its lowest grade.
  return { segment: segment + 1, segmentLv: number(STAGES, segment + 1, 'grade_lv'), star: 0 };
}
/**
 * The way back from risen. A loss without stars leads to the grade below, or to grade 1 of the
 * segment below, one star short of full: with three stars, grade 2 at 0 becomes grade 3 at 2. The
 * lowest standing of all stays as it is.
 */
function fallen({ segment, segmentLv, star }: Standing): Standing {
  if (star > 0) return { segment, segmentLv, star: star - 1 };
  if (segmentLv < number(STAGES, segment, 'grade_lv')) return { segment, segmentLv: segmentLv + 1, star: number(STAGES, segment, 'star_lv') - 1 };
  if (segment === 1) return { segment, segmentLv, star };
  return { segment: segment - 1, segmentLv: 1, star: number(STAGES, segment - 1, 'star_lv') - 1 };
}
/**
 * Returns a new standing and leaves the record alone, so it can be asked for a preview as well as
 * for the real change.
 */
const after = (player: Player, won: boolean): Standing => (won ? risen : fallen)(state(player));
const prizes = (player: Player): [number, number][] => column<[number, number][]>('kingfight_challenge_reward', state(player).segment, 'reward')!;

/** The opponent of the last match. */
function opponentOf(player: Player): ReturnType<typeof strangers>[number] {
  const people = strangers(player);
  return people[state(player).turn % people.length]!;
}

export const fights: Record<number, FightHost> = {
  [FightType_LateStart29]: {
    foes: () => [FIGHTER],
    opponent: opponentOf,
    prizes,
    // A loss pays just the first entry of what a win would pay.
    consolation: (player) => prizes(player).slice(0, 1),
    extras: (player, _param, won) => {
      const old = state(player);
      const now = after(player, won);
      // The reported row of wins stops at 5, while the one that fought stores goes on counting.
      const row = won ? Math.min(old.row + 1, 5) : 0;
      return [old.segment, now.segment, old.segmentLv, now.segmentLv, old.star, now.star, row].map((cv, i) => ({ ck: i + 1, cv }));
    },
    fought: (player, _param, won) => {
      const mine = state(player);
      // The arguments are worked out before anything is assigned, so both the new standing and the
      // row start from the old values.
      Object.assign(mine, after(player, won), { row: won ? mine.row + 1 : 0 });
      mine.winning += won ? 1 : 0;
      // A challenge is used up when the fight is over, not when it is matched.
      mine.currentAvaiableCount--;
      tell(player);
    },
  },
};

export const handlers: Handlers = {
  BuyKingFightCntReq: (_message, player) => {
    const mine = state(player);
    if (mine.challengeBuy >= globals.kingfight_buy_cnt!) refuse('tries');
    // Paid before the counters move, so if this throws neither the purchase nor the challenge is
    // counted.
    changeAmount(player, AttrType_Gold, -globals.kingfight_buy_cost!);
    mine.challengeBuy++;
    mine.currentAvaiableCount++;
    return mine;
  },
  KingFightMatchReq: (_message, player) => {
    const mine = state(player);
    if (mine.currentAvaiableCount <= 0) refuse('tries');
    // Raised before the opponent is picked, so the reply and the fight host agree on who it is.
    mine.turn++;
    startMatched(player, FightType_LateStart29);
    return { opponent: opponentOf(player) };
  },
  KingFightRankReq: ({ isCurRank }, player) => {
    const { roleId, roleName: name } = player.role;
    const { segment, segmentLv, star, winning } = state(player);
    const own = { roleId, name, segment, segmentLv, star, winning };
    const others = strangers(player).map(({ id, name: other }, i) => {
      // The strangers stand in segments 5, 4, 3, 2 and 1, and any further ones stay in 1. Their
      // wins drop by 3 each, from 30.
      const stage = Math.max(5 - i, 1);
      return { roleId: id, name: other, segment: stage, segmentLv: 1, star: i % 3, winning: 30 - 3 * i };
    });
    // The role is listed only when the current ranking is asked for. Segments decide first and
    // wins break a tie; grade and star play no part.
    const sorted = [...others, ...(isCurRank ? [own] : [])].sort((a, b) => b.segment - a.segment || b.winning - a.winning);
    const ranks = sorted.map((one, i) => ({ ...one, rank: i + 1 }));
    // When the role is not listed, findIndex gives -1 and the rank becomes 0.
    return { isCurRank, ranks, myRank: ranks.findIndex((one) => one.roleId === roleId) + 1 };
  },
  KingFightWorshipReq: (_message, player) => {
    if (state(player).isWorship) refuse('unmet');
    // Marked before the reward is given, so a second request is refused until dawned clears it.
    state(player).isWorship = true;
    gain(player, column('kingfight_worship_reward', 1, 'reward')!);
    tellKing(player);
  },
};
