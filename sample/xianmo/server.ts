/*
 * Runs a contest of two camps between a player and strangers. A match picks an opponent, the fight
 * spends a try and may bring points, and places and camp totals are worked out anew from the
 * points whenever they are asked for. The day's end pays the places by mail, while the dawn
 * restores the tries. What is remembered lies in one record per role.
 */
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_LateStart68 } from '../../src/ids/fightTypes';
import { startMatched } from '../arena/server/matched';
import { summed } from '../common/server';
import { mailTo } from '../mail/server';
import { strangers } from '../../sandbox/people';
import { changeAmount, powerOf } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { column, number, rowIds } from '../../sandbox/server/tables';

const COSTS = 'xianmo_count_cost';
const POINTS = 20;
const CHALLENGES = 5;
const FIGHTER = 101;
const IMMORTALS = 1;
const DEMONS = 2;
/** The last row of prizes that a place among so few can win: they tell the first of their places. */
const LAST_ROW = 4;
type Prizes = readonly (readonly [itemId: number, count: number])[];

/**
 * Turn counts the matches and picks the opponent; the client gets it too, because tell sends the
 * whole record.
 */
const state = perRole(() => ({ camp: IMMORTALS, buyCnt: 0, remiderCnt: CHALLENGES, score: 0, turn: 0 }));
const tell = (player: Player): void => player.push('FairyDevilFightInfoNty', state(player));

/** The day's places pay by mail, and the points begin anew. */
export function dayEnded(player: Player): void {
  const { score, camp } = state(player);
  if (!score) return;
  const { rank } = ranking(player).find(({ roleId }) => roleId === player.role.roleId)!;
  // The two camps add up to 3, so 3 less the player's camp is the other one. A tie counts as
  // first.
  const campRank = campScore(player, camp) >= campScore(player, IMMORTALS + DEMONS - camp) ? 1 : 2;
  // Place 7 reads row 4, like the other places from the fourth on.
  const own = column<Prizes>('xianmo_personal_rank_reward', Math.min(rank, LAST_ROW), 'reward');
  const all = summed([...own, ...column<Prizes>('xianmo_camp_rank_reward', campRank, 'reward')]);
  mailTo(player, all, '仙魔之争', `道友：<br>今日仙魔之争名列第${rank}名，个人与阵营奖励随信送到。`);
  // Cleared last, since the place and the camp's total are read from it.
  state(player).score = 0;
}
/** Each stranger has his points already; the first four fight for the demons. */
const scores = (player: Player) => strangers(player).map((info, i) => ({ ...info, camp: i < 4 ? DEMONS : IMMORTALS, score: 160 - 20 * i }));
function ranking(player: Player) {
  const { roleId, roleName: name } = player.role;
  const own = { roleId, name, fc: powerOf(player), score: state(player).score };
  const others = scores(player).map(({ id, name: other, fighting = 0, score }) => ({ roleId: id, name: other, fc: fighting, score }));
  // The sort is stable and the player stands first in the list, so the player wins a tie: 100
  // points against 160, 140, 120 and 100 make place 4.
  return [own, ...others].sort((a, b) => b.score - a.score).map((one, i) => ({ ...one, rank: i + 1 }));
}
function campScore(player: Player, camp: number): number {
  const own = state(player).camp === camp ? state(player).score : 0;
  return scores(player).reduce((sum, one) => sum + (one.camp === camp ? one.score : 0), own);
}

/**
 * Score, camp and turn stay as they are; the points are cleared by dayEnded.
 */
export const dawned = (player: Player): void => void Object.assign(state(player), { buyCnt: 0, remiderCnt: CHALLENGES });
export const entered = (player: Player): void => {
  tell(player);
  player.push('FairyWorshipNty', { roleInfos: strangers(player).slice(0, 3) });
};

/** The opponent of the last match, who is of the other camp. */
function opponentOf(player: Player): ReturnType<typeof scores>[number] {
  const others = scores(player).filter(({ camp }) => camp !== state(player).camp);
  // With four demons, turn 1 gives the second of them and turn 4 the first again. The answer holds
  // until the turn moves, so the match reply and the fight name the same opponent.
  return others[state(player).turn % others.length]!;
}

export const fights: Record<number, FightHost> = {
  [FightType_LateStart68]: {
    foes: () => [FIGHTER],
    opponent: opponentOf,
    prizes: () => column('xianmo_battle_reward', 1, 'win_reward'),
    consolation: () => column('xianmo_battle_reward', 1, 'fail_reward'),
    // A try goes whether the fight is won or lost; a win adds 20 points.
    fought: (player, _opponent, won) => {
      state(player).remiderCnt--;
      if (won) state(player).score += POINTS;
      tell(player);
    },
  },
};

export const handlers: Handlers = {
  BuyFairyDevilFightCntReq: (_message, player) => {
    const mine = state(player);
    // The first purchase reads row 1, and purchases beyond the table cost as much as its last row.
    changeAmount(player, AttrType_Gold, -number(COSTS, Math.min(mine.buyCnt + 1, rowIds(COSTS).at(-1)!), 'gold_cost'));
    mine.buyCnt++;
    mine.remiderCnt++;
    tell(player);
  },
  FairyDevilFightMatchReq: (_message, player) => {
    const mine = state(player);
    if (mine.remiderCnt <= 0) refuse('tries');
    // Moved before opponentOf is asked, or the reply would name the opponent of the match before.
    mine.turn++;
    startMatched(player, FightType_LateStart68);
    return { opponent: opponentOf(player) };
  },
  FairyDevilFightRankDataReq: (_message, player) => {
    const ranks = ranking(player);
    const { rank: myRank, score: myScore } = ranks.find(({ roleId }) => roleId === player.role.roleId)!;
    return { campScore: [IMMORTALS, DEMONS].map((ck) => ({ ck, cv: campScore(player, ck) })), ranks, myRank, myScore };
  },
};
