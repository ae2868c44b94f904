import { sameId } from '../src/engine/ids';
import { Activity_KuafuTXDY } from '../src/ids/activities';
import { FightType_TXDYWatch } from '../src/ids/fightTypes';
import { Status_Code9 } from '../src/ids/statuses';
import { CupGames, type CupRounds } from '../src/pvp/crossserver/bracket/CupGames';
import { cupStates, State_Enroll, State_NotOpen, State_Rewarded } from '../src/pvp/crossserver/bracket/cupStates';
import { gain } from './common';
import { bracketOf, type Entrant, entrants } from './cup/games';
import { personOf } from './people';
import { changeAmount } from './role';
import { type FightHost, type Handlers, refuse } from './server/handlers';
import { perRole, type Player } from './server/Player';
import { seconds } from './server/state';
import { column, number } from './server/tables';

/** Once the player has enrolled, the tournament goes through its states by itself: seconds for each. */
const COURSE: readonly (readonly [state: number, lasts: number])[] = [
  ...[47, 48, 53, 54, 61, 62, 70, 71].map((state) => [state, 60] as const),
  [State_Rewarded, 600],
  [State_NotOpen, 60],
  [State_Enroll, 0],
];
const STARTS_AFTER = 10;
const BETS = 'txdy_bet';
const RAISES = 'txdy_add_bet';
/** Whom the viewers see. */
const FIGHTERS = [101, 102, 103];
/** Seconds between two lines of a viewer. */
const SILENCE = 5;

interface Placed {
  resultIdx: number;
  betUserIndex: number;
  betType: number;
}
const fresh = () => ({
  state: State_Enroll as number,
  since: seconds(),
  nextStateTick: 0,
  isEnroll: false,
  bets: [] as Placed[],
  raises: [] as Placed[],
  /** Bets whose rewards have been given. */
  paid: new Set<Placed>(),
});
const cups = perRole(fresh);

/** Rounds that are over, and whether the next one is being fought. Until the next sixteen are known, the last bracket stands. */
function progress({ state }: { state: number }): { done: number; isInBattle: boolean } {
  const now = state === State_Rewarded ? undefined : cupStates[state];
  return now ? { done: 4 - Math.log2(now.stage), isInBattle: !now.bets } : { done: 4, isInBattle: false };
}
function peopleOf(player: Player): Entrant[] {
  const { isEnroll, state } = cups(player);
  return entrants(player, isEnroll && cupStates[state] ? (personOf(player, player.role.roleId) as Entrant) : undefined);
}
function gamesOf(player: Player): CupRounds {
  const { done, isInBattle } = progress(cups(player));
  return bracketOf(peopleOf(player), done, isInBattle ? cups(player).since : 0);
}
function tell(player: Player): void {
  const { paid: _paid, since: _since, ...cup } = cups(player);
  const { isInBattle } = progress(cup);
  const openTick = cup.state === State_NotOpen ? cup.nextStateTick : 0;
  player.push('TXDYInfoNty', { ...cup, isInBattle, secondState: isInBattle ? 1 : 0, openTick });
}
function tellGames(player: Player): void {
  const people = peopleOf(player);
  player.push('TXDYBetRoleInfoNty', { memInfos: people });
  player.push('TXDYEliminationGameNty', { roleIds: people.map(({ id }) => id), ...gamesOf(player) });
}

function goTo(player: Player, state: number, lasts = 0): void {
  if (!player.state.players.has(player)) return;
  const cup = cups(player);
  if (state === State_Enroll) Object.assign(cup, fresh());
  else Object.assign(cup, { state, since: seconds(), nextStateTick: lasts && seconds() + lasts });
  tellGames(player);
  payOut(player);
  tell(player);
}
function follow(player: Player, step: number): void {
  const next = COURSE[step];
  if (!next) return;
  goTo(player, ...next);
  setTimeout(() => follow(player, step + 1), next[1] * 1000).unref();
}
/** For the matches that are decided by now. */
function payOut(player: Player): void {
  const { bets, raises, paid } = cups(player);
  const games = new CupGames();
  games.setSeats(peopleOf(player).map(({ id }) => id));
  games.setRounds(gamesOf(player));
  for (const bet of [...bets, ...raises]) {
    const match = games.match(bet.resultIdx);
    if (!match?.winRoleId || paid.has(bet)) continue;
    paid.add(bet);
    const isRight = sameId(games.pair(bet.resultIdx)[bet.betUserIndex - 1], match.winRoleId);
    gain(player, column(raises.includes(bet) ? RAISES : BETS, bet.betType, isRight ? 'reward_win' : 'reward_fail')!);
  }
}

/** What went by without the player begins anew. */
export const entered = (player: Player): void => {
  const cup = cups(player);
  if (cup.nextStateTick && cup.nextStateTick < seconds()) Object.assign(cup, fresh());
  tellGames(player);
  tell(player);
  switched(player);
};
/** `{"phases": {"40004": 53}}` moves the tournament to that state. */
export const switched = (player: Player): void => {
  const state = player.state.switches.phases[Activity_KuafuTXDY];
  if (state && state !== cups(player).state) goTo(player, state);
};

const say = (player: Player, words: string): void => player.push('TXDYBarrageNty', { msg: [`${player.role.roleName}：${words}`] });

export const fights: Record<number, FightHost> = {
  [FightType_TXDYWatch]: { foes: () => FIGHTERS, prizes: () => [], fought: () => {} },
};
export const handlers: Handlers = {
  TXDYEnrollReq: (_message, player) => {
    if (cups(player).state !== State_Enroll || cups(player).isEnroll) refuse(Status_Code9);
    Object.assign(cups(player), { isEnroll: true, nextStateTick: seconds() + STARTS_AFTER });
    tell(player);
    setTimeout(() => follow(player, 0), STARTS_AFTER * 1000).unref();
  },
  TXDYEliminationGameReq: (_message, player) => tellGames(player),
  TXDYBetReq: ({ isRaiseBet, ...bet }, player) => {
    const cup = cups(player);
    const [placed, table] = isRaiseBet ? [cup.raises, RAISES] : [cup.bets, BETS];
    if (!cupStates[cup.state]?.bets || placed.some(({ resultIdx }) => resultIdx === bet.resultIdx)) refuse(Status_Code9);
    changeAmount(player, number(table, bet.betType, 'cost_type'), -number(table, bet.betType, 'cost'));
    placed.push(bet);
    tell(player);
  },
  /** Of this tournament once it is over, else of the last one. */
  TXDYChampionInfoReq: (_message, player) => {
    const people = peopleOf(player);
    const finals = bracketOf(people, 4);
    const [champion, other] = finals.resultInfos2.map(({ winRoleId }) => people.find(({ id }) => id === winRoleId));
    return { userInfo1: champion, userInfo2: other };
  },
  TXDYSendBarrageReq: ({ msg }, player) => {
    say(player, msg);
    return { end_time: seconds() + SILENCE };
  },
  BattleChatSendReq: ({ msg }, player) => say(player, msg),
};
