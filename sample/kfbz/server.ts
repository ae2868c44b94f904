/*
 * Runs the server side of the kfbz cup: a timed sea battle of matched fights for points, then the
 * shared bracket with its bets. The course made by runCup works on the per-role record from fresh
 * and calls back here for stakes, messages and payouts. The request handlers change that same
 * record. Battle times are refilled only on demand, so regain has to run before they are read or
 * spent.
 */
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { Activity_KuafuKFBZ } from '../../src/ids/activities';
import { FightType_BattleChat } from '../../src/ids/fightTypes';
import { sameId } from '../../src/engine/ids';
import { cupStates, State_Rewarded } from '../../src/pvp/crossserver/bracket/cupStates';
import { startMatched } from '../arena/server/matched';
import { gain, summed } from '../common/server';
import { BRACKET, freshCup, type Placed, runCup, type Stake } from '../cup/server/course';
import { mailTo } from '../mail/server';
import { sharedPrizes } from '../play/server';
import { strangers } from '../../sandbox/people';
import { vipOf } from '../recharge/server';
import { changeAmount, powerOf } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, globals, number, rowIds } from '../../sandbox/server/tables';

const State_SeaBattle = 20;
/** Seconds. */
const SEA_BATTLE = 300;
/** Whom the player meets, and whom the viewers of the bracket see. */
const FIGHTERS = [101, 102, 103];
const SCORES = { won: 20, lost: 5 };
const POINTS = 19000;
/**
 * If the maximum is missing it becomes 0; then the loop in regain never runs and neither a match
 * nor a purchase is possible.
 */
const { kfbz_max_power_count: MAX = 0, kfbz_power_cd_time: REGAINS = 0 } = globals;

/**
 * The shared course brings its own fields through freshCup, and the others belong to the sea
 * battle and worship. The tick can be 0 because a full set of battle times has nothing to recover.
 */
const fresh = () => ({
  ...freshCup(),
  battleTimes: MAX,
  battleRecoveryTick: 0,
  boughtBattleTimes: 0,
  canMobai: true,
  score: 0,
  turn: 0,
});
const cups = perRole(fresh);
/** The stage of the bets on a match, from 1 for the last sixteen. */
const stageOf = (resultIdx: number): number => [81, 41, 21, 101].findIndex((first) => resultIdx >= first && resultIdx < first + 8) + 1;
/**
 * Finds the row for the stage of the match and the kind of bet, in a separate table when a bet is
 * raised. A stage covers eight ids from its first number: 42 lies between 41 and 48, which is
 * stage 2. An id outside the four ranges gives stage 0.
 */
function stake({ resultIdx, betType }: Placed, isRaise: boolean): Stake {
  const table = isRaise ? 'kfbz_add_bet' : 'kfbz_bet';
  const row = rowIds(table).find((id) => number(table, id, 'game_state') === stageOf(resultIdx) && number(table, id, 'bet_type') === betType);
  if (!row) refuse('unmet');
  const of = <Name extends keyof Stake>(name: Name): Stake[Name] => column(table, row, name);
  return { cost: of('cost'), cost_type: of('cost_type'), reward_win: of('reward_win'), reward_fail: of('reward_fail') };
}

/** Battle times come back one by one. */
function regain(player: Player): void {
  const cup = cups(player);
  // Catches up on all times that fell due since the last call. The tick moves on from its old
  // value and not from now, so no waiting is lost: with room for two, a gap of 600 and a tick 700
  // seconds ago, both come back.
  while (cup.battleTimes < MAX && cup.battleRecoveryTick <= seconds()) {
    cup.battleTimes++;
    cup.battleRecoveryTick += REGAINS;
  }
}
const cup = runCup({
  activityId: Activity_KuafuKFBZ,
  cups,
  fresh,
  course: [[State_SeaBattle, SEA_BATTLE], ...BRACKET],
  stake,
  tell: (player, fight) => {
    // The battle times are brought up to date first, because they go out with the record below.
    regain(player);
    // These fields stay on the server and the rest is sent whole, so a field added to fresh
    // reaches the client unless it is listed here. The fields of fight are spread last and win
    // over equal names.
    const { paid: _paid, since: _since, score: _score, turn: _turn, ...own } = cups(player);
    player.push('CrossOverlordWinnerInfoNty', { winner: overlordOf(player) });
    player.push('KfbzInfoNty', { ...own, ...fight });
  },
  tellGames: (player, people, rounds) =>
    player.push('CrossOverlordEliminationGameNty', { roleIds: people.map(({ id }) => id), memInfos: [...people], ...rounds }),
  begun: (player, state) => {
    // The first state of the bracket marks the end of the sea battle, so its ranking is final by
    // then.
    if (state === BRACKET[0]![0]) paySeaBattle(player);
    if (state === State_Rewarded) paySeason(player);
  },
});
export const { entered, switched } = cup;

type Prizes = readonly (readonly [itemId: number, count: number])[];
/**
 * A role without points is not in the ranking, so it has no rank and gets no mail.
 */
function paySeaBattle(player: Player): void {
  const rank = ranksOf(player).find(({ id }) => sameId(id, player.role.roleId))?.rank;
  const bands = 'kfbz_score_rank_reward';
  // Takes the first band whose upper end reaches the rank, which needs rows in rising order. With
  // upper ends 1, 3 and 10, rank 3 takes the second band and rank 11 finds none.
  const row = rank && rowIds(bands).find((id) => column<[number, number]>(bands, id, 'rank')[1] >= rank);
  if (row) mailTo(player, column<Prizes>(bands, row, 'reward'), '三界霸主海选', `您在海选中名列第${rank}名，这是您的积分排名奖励。`);
}
/** Each match has a prize for both, the final in the first row. */
function paySeason(player: Player): void {
  // The first round pays from row 4 and the final from row 1. A role that wins two rounds and
  // loses the third gets the win rewards of rows 4 and 3 and the fail reward of row 2.
  const prizes = cup
    .results(player)
    .flatMap((won, round) => column<Prizes>('kfbz_season_rank_reward', 4 - round, won ? 'win_reward' : 'fail_reward'));
  mailTo(player, summed([...prizes, ...sharedPrizes(Activity_KuafuKFBZ)]), '三界霸主', '本届三界霸主已经落幕，这是您的赛季奖励。');
}

/** During the bracket still that of the last season. */
function overlordOf(player: Player): ReturnType<typeof strangers>[number] | undefined {
  // The champion of this cup counts once rewards are due, or in a state that cupStates does not
  // list. In the other states the third of the strangers stands in.
  return cups(player).state === State_Rewarded || !cupStates[cups(player).state] ? cup.champion(player) : strangers(player)[2];
}
/**
 * Ranks the role among strangers with made-up scores of 180, 160, 140 and so on. The role joins
 * only with a score above 0, and is put first because the sort is stable: on equal points it stays
 * ahead.
 */
function ranksOf(player: Player) {
  const { roleId, roleName: name } = player.role;
  const serverId = player.server.id;
  const { score } = cups(player);
  const others = strangers(player).map((one, i) => ({ id: one.id, fc: one.fighting!, score: 180 - 20 * i, name: one.name, serverId }));
  const all = [...(score ? [{ id: roleId, fc: powerOf(player), score, name, serverId }] : []), ...others].sort((a, b) => b.score - a.score);
  return all.map((one, i) => ({ ...one, rank: i + 1 }));
}
/**
 * Walks through the strangers by turn and starts over at the end: with four of them, turn 5 gives
 * index 1. At least one is needed.
 */
function opponentOf(player: Player): ReturnType<typeof strangers>[number] {
  const people = strangers(player);
  return people[cups(player).turn % people.length]!;
}

export const fights: Record<number, FightHost> = {
  [FightType_BattleChat]: {
    foes: () => FIGHTERS,
    opponent: opponentOf,
    // A win pays 20 of item 19000 and a loss 5, the same numbers that fought adds to the ranking
    // score, which is kept apart from the item.
    prizes: () => [[POINTS, 20]],
    consolation: () => [[POINTS, 5]],
    fought: (player, _param, won) => {
      cups(player).score += won ? SCORES.won : SCORES.lost;
      cup.tell(player);
    },
  },
};
export const handlers: Handlers = {
  KfbzSignUpReq: (_message, player) => cup.enroll(player),
  KfbzBetReq: (bet, player) => cup.bet(player, bet),
  KfbzMatchReq: (_message, player) => {
    regain(player);
    const own = cups(player);
    if (own.state !== State_SeaBattle || !own.isEnroll || own.battleTimes < 1) refuse('tries');
    // Only leaving a full set starts the clock; with a time already missing it is running and must
    // not be put back. This has to stand before the count is lowered, or the comparison would
    // fail.
    if (own.battleTimes === MAX) own.battleRecoveryTick = seconds() + REGAINS;
    own.battleTimes--;
    // Raised before opponentOf is asked, so the reply and the fight host name the same opponent
    // until the next match.
    own.turn++;
    cup.tell(player);
    startMatched(player, FightType_BattleChat);
    return { opponent: opponentOf(player) };
  },
  KfbzAddTimesReq: (_message, player) => {
    regain(player);
    const own = cups(player);
    const prices = 'kfbz_buy_cost_money';
    // The first row whose upper count exceeds the times already bought sets the price. With upper
    // counts 2 and 5, the third purchase finds 2 bought and takes the second row; beyond the last
    // row buying is refused.
    const row = rowIds(prices).find((id) => column<[number, number]>(prices, id, 'count')[1] > own.boughtBattleTimes);
    if (!row || own.battleTimes >= MAX || own.boughtBattleTimes >= number('vipprivilege', 28, `vip${vipOf(player)}`)) refuse('tries');
    // Charged before the counters move, so if this throws they stay as they were.
    changeAmount(player, AttrType_Gold, -number(prices, row, 'cost'));
    own.boughtBattleTimes++;
    own.battleTimes++;
    return own;
  },
  KfbzRankRewardReq: (_message, player) => {
    const ranks = ranksOf(player);
    // A role without points is not among the ranks and gets 0 as its rank.
    return { ranks, myScore: cups(player).score, myRank: ranks.find(({ id }) => sameId(id, player.role.roleId))?.rank ?? 0 };
  },
  KfbzWorshipReq: (_message, player) => {
    if (!cups(player).canMobai) refuse('unmet');
    cups(player).canMobai = false;
    const isOwn = sameId(overlordOf(player)?.id ?? 0, player.role.roleId);
    // The second row is for a role that is itself the overlord, the first for the others. Without
    // an overlord the id 0 is compared instead.
    gain(player, column('kfbz_zan_reward', isOwn ? 2 : 1, 'reward')!);
    cup.tell(player);
  },
};
