/*
 * Runs the contest for one role against strangers whose scores follow from their place in the
 * list. A fight passes through foes, which checks the opponent, and then fought, which books the
 * result; tell pushes the new standing after each change. The state per role holds which five
 * strangers are offered and which of those places are beaten, so the two must change together. On
 * Sundays dayEnded turns score and rank into a mailed reward.
 */
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { FightType_FlyUpFight } from '../../src/ids/fightTypes';
import { Privilege_FlyUpFightBuy } from '../../src/ids/privileges';
import { sameId } from '../../src/engine/ids';
import { Challenges } from '../../sandbox/Challenges';
import { strangerOf, strangers } from '../../sandbox/people';
import { vipOf } from '../recharge/server';
import { changeAmount } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { COIN, column, globals, number, rowIds } from '../../sandbox/server/tables';
import { isSunday } from '../activity/server/calendar';
import { mailTo } from '../mail/server';

const WEEKLY = 'flyupfight_weekly_reward';
const POINTS = 36;
const PRIZES = [
  [POINTS, 20],
  [COIN, 2000],
] as const;
const WON = 100;
const LOST = -20;
const OFFERED = 5;
const FIGHTER = 101;

/**
 * A refreshTick of 0 lies so far back that the first refresh is free.
 */
const state = perRole(() => ({
  challenges: new Challenges(globals.flyupfight_max_count!, 60 * globals.flyupfight_cnt_refresh_interval!),
  score: 0,
  refreshTick: 0,
  /** The first stranger who is offered, and the places that are beaten. */
  first: 0,
  beaten: new Set<number>(),
  logs: [] as { name: string; score: number; challengeTick: number }[],
}));
/**
 * Wraps round the end of the list: with 12 strangers and first at 10, the places 10, 11, 0, 1 and
 * 2 are offered.
 */
const offered = (player: Player) => {
  const all = strangers(player);
  return Array.from({ length: OFFERED }, (_, i) => all[(state(player).first + i) % all.length]!);
};
const scoreOf = (place: number): number => 2800 - 340 * place;
/**
 * The role stands first before sorting, and the sort is stable, so it wins a tie with a stranger.
 */
function ranking(player: Player): { roleId: number; name: string; score: number; rank: number }[] {
  const { roleId, roleName: name } = player.role;
  const others = strangers(player).map((info, i) => ({ roleId: info.id, name: info.name, score: scoreOf(i) }));
  const all = [{ roleId, name, score: state(player).score }, ...others].sort((a, b) => b.score - a.score);
  return all.map((one, i) => ({ ...one, rank: i + 1 }));
}
function tell(player: Player): void {
  const { score, refreshTick, challenges, beaten } = state(player);
  // The score is taken from the place among all strangers, not among the five, so that it agrees
  // with the ranking. The sixth stranger has 2800 - 340 * 5 = 1100.
  const opponentInfo = offered(player).map(({ id, name, fighting: fc = 0, career = 1, skins = [] }, i) => ({
    id,
    name,
    fc,
    career,
    skins,
    score: scoreOf(strangers(player).findIndex((one) => one.id === id)),
    isDefeat: beaten.has(i),
  }));
  // The role's own entry is put into the ranking, so it is found there.
  const { rank } = ranking(player).find(({ roleId }) => sameId(roleId, player.role.roleId))!;
  player.push('FlyHegemonyUserInfoNty', { info: { rank, score, refreshTick, challengeInfo: challenges.now, opponentInfo } });
}
/** The week's stage pays by mail. */
export function dayEnded(player: Player): void {
  // A role without a single logged fight gets no mail.
  if (!isSunday() || !state(player).logs.length) return;
  const { rank, score } = ranking(player).find(({ roleId }) => sameId(roleId, player.role.roleId))!;
  const stages = rowIds('flyupfight_stagelv');
  // A rank of 0 in the table sets no limit on the rank, hence Infinity.
  const isReached = (id: number): boolean =>
    score >= number('flyupfight_stagelv', id, 'score') && rank <= (number('flyupfight_stagelv', id, 'rank') || Infinity);
  // The first row that fits wins, so the order of the table decides; the last row serves those who
  // reach none.
  const stage = stages.find(isReached) ?? stages.at(-1)!;
  const [lv, star] = ['lv', 'star_lv'].map((name) => number('flyupfight_stagelv', stage, name));
  // A reward row with star_lv 0 holds for all stars of its level.
  const row = rowIds(WEEKLY).find((id) => number(WEEKLY, id, 'lv') === lv && [0, star].includes(number(WEEKLY, id, 'star_lv')));
  if (row) mailTo(player, column(WEEKLY, row, 'reward'), '飞升之战段位奖励', '道友：<br>本周飞升之战已经结束，段位奖励随信送到。');
}
export const dawned = (player: Player): void => state(player).challenges.renew();
export const entered = (player: Player): void => {
  player.push('FlyHegemonyInfoNty', { opened: true });
  tell(player);
};

/**
 * Gives -1 for somebody who is not among the five now offered.
 */
const placeOf = (player: Player, opponentId: number): number => offered(player).findIndex(({ id }) => sameId(id, opponentId));
export const fights: Record<number, FightHost> = {
  [FightType_FlyUpFight]: {
    foes: (player, opponentId) => {
      const { challenges, beaten } = state(player);
      const place = placeOf(player, opponentId);
      if (place < 0 || beaten.has(place)) refuse('unmet');
      // The challenge is only spent in fought, once the fight is over.
      challenges.need();
      return [FIGHTER];
    },
    opponent: strangerOf,
    prizes: () => PRIZES,
    fought: (player, opponentId, won) => {
      const mine = state(player);
      const place = placeOf(player, opponentId);
      const change = won ? WON : LOST;
      mine.challenges.spend();
      if (won) mine.beaten.add(place);
      // The score stops at 0: a loss at 10 points leaves 0, while the log still shows -20.
      mine.score = Math.max(mine.score + change, 0);
      // The newest fight comes first. The name is looked up by place, so the offer must be the one
      // that was fought.
      mine.logs.unshift({ name: offered(player)[place]!.name, score: change, challengeTick: seconds() });
      tell(player);
    },
  },
};

export const handlers: Handlers = {
  ViewFlyHegemonyRankReq: (_message, player) => ({ ranks: ranking(player) }),
  ViewFlyHegemonyLogReq: (_message, player) => ({ logs: state(player).logs }),
  RefreshFlyHegemonyOpponentReq: ({ useGold }, player) => {
    const mine = state(player);
    // The interval is in minutes, the ticks in seconds.
    const isFree = seconds() >= mine.refreshTick + 60 * globals.flyupfight_change_refresh_interval!;
    if (!isFree && !useGold) refuse('unmet');
    if (useGold) changeAmount(player, AttrType_Gold, -globals.flyupfight_change_refresh_cost!);
    mine.refreshTick = seconds();
    // The next five move up, and beaten is cleared with them, because its places would otherwise
    // mark new opponents as defeated.
    mine.first += OFFERED;
    mine.beaten.clear();
    tell(player);
  },
  BuyFlyHegemonyChallengeCountReq: (_message, player) => {
    // The column follows the vip level: level 3 reads vip3.
    state(player).challenges.buy(number('vipprivilege', Privilege_FlyUpFightBuy, `vip${vipOf(player)}`), globals.flyupfight_get_count);
    changeAmount(player, AttrType_Gold, -globals.flyupfight_buy_cost!);
    tell(player);
  },
};
