/*
 * Takes a player through a cup with bets: enrolment, timed states of betting and fighting,
 * rewards, and enrolment again. `runCup` combines the rules of one cup with this shared course and
 * returns the host that handlers call. `goTo` enters a state, `follow` chains the states by timer,
 * and `resume` picks the chain up when the player returns. Brackets are not stored here but worked
 * out anew from the entrants and the rounds that are over. Bets are told apart by object identity,
 * so the stored objects must not be copied.
 */
import { TxdyResultIdxList } from '../../../src/pvp/crossserver/bracket/cupMatches';
import { sameId } from '../../../src/engine/ids';
import { CupGames, type CupRounds } from '../../../src/pvp/crossserver/bracket/CupGames';
import { cupStates, State_Enroll, State_NotOpen, State_Rewarded } from '../../../src/pvp/crossserver/bracket/cupStates';
import { gain } from '../../common/server';
import { personOf } from '../../../sandbox/people';
import { changeAmount } from '../../role/server/role';
import { refuse } from '../../../sandbox/server/handlers';
import { later, type Player } from '../../../sandbox/server/Player';
import { seconds } from '../../../sandbox/server/state';
import { bracketOf, type Entrant, entrants, roundOf } from './games';

/**
 * A bet on one match: `resultIdx` names the match, and `betUserIndex` the side, counted from one.
 */
export interface Placed {
  resultIdx: number;
  betUserIndex: number;
  betType: number;
}
export interface Cup {
  state: number;
  since: number;
  /**
   * Server second at which the state ends; 0 means that no change is scheduled, and `resume` then
   * does nothing.
   */
  nextStateTick: number;
  isEnroll: boolean;
  bets: Placed[];
  /**
   * Kept apart from `bets`, so a match can have one of each. Being in this list is also what makes
   * a bet a raise when its stake is looked up.
   */
  raises: Placed[];
  /** Bets whose rewards have been given. */
  paid: Set<Placed>;
}
/**
 * Builds new lists and a new set on each call, so cups never share bets.
 */
export const freshCup = (): Cup => ({
  state: State_Enroll,
  since: seconds(),
  nextStateTick: 0,
  isEnroll: false,
  bets: [],
  raises: [],
  paid: new Set(),
});
type Rewards = readonly (readonly [itemId: number, count: number])[];
export interface Stake {
  cost: number;
  cost_type: number;
  reward_win: Rewards;
  reward_fail: Rewards;
}
type Course = readonly (readonly [state: number, lasts: number])[];
/** The states from the first bets to the next enrolment, with the seconds that each lasts. */
export const BRACKET: Course = [
  ...[47, 48, 53, 54, 61, 62, 70, 71].map((state) => [state, 60] as const),
  [State_Rewarded, 600],
  [State_NotOpen, 60],
  [State_Enroll, 0],
];
/**
 * Seconds between enrolling and the first state of the course.
 */
const STARTS_AFTER = 10;

interface Rules<C extends Cup> {
  activityId: number;
  cups: (player: Player) => C;
  fresh: () => C;
  course: Course;
  /** What a bet costs and brings. */
  stake: (bet: Placed, isRaise: boolean) => Stake;
  tell: (player: Player, fight: { isInBattle: boolean; secondState: number }) => void;
  tellGames: (player: Player, people: readonly Entrant[], rounds: CupRounds) => void;
  /** A state of the course begins for a player who has enrolled: the place for prizes. */
  begun: (player: Player, state: number) => void;
}

interface CupHost {
  tell(player: Player): void;
  tellGames(player: Player): void;
  entered(player: Player): void;
  switched(player: Player): void;
  enroll(player: Player): void;
  bet(player: Player, bet: Placed & { isRaiseBet: boolean }): void;
  /** Which of the player's matches were won, from the last sixteen on. */
  results(player: Player): boolean[];
  /** The champion and his last opponent, of this cup once it is over, else of the former one. */
  finalists(player: Player): (Entrant | undefined)[];
  champion(player: Player): Entrant | undefined;
}

/**
 * The order of `people` decides the seats, so `rounds` must have been worked out from the same
 * list.
 */
export function gamesAmong(people: readonly Entrant[], rounds: CupRounds): CupGames {
  const games = new CupGames();
  games.setSeats(people.map(({ id }) => id));
  games.setRounds(rounds);
  return games;
}
/** Pays the bets on matches that are decided by now. */
export function payBets(player: Player, bets: readonly Placed[], paid: Set<Placed>, games: CupGames, stakeOf: (bet: Placed) => Stake): void {
  for (const bet of bets) {
    const winner = games.match(bet.resultIdx)?.winRoleId;
    // A match without a winner is left for a later call. The bet is marked before the reward is
    // given, so repeated calls pay it once.
    if (!winner || paid.has(bet)) continue;
    paid.add(bet);
    // The side counts from one and the pair from zero: a bet on side 1 wins when the first of the
    // pair does.
    const isRight = sameId(games.pair(bet.resultIdx)[bet.betUserIndex - 1], winner);
    gain(player, stakeOf(bet)[isRight ? 'reward_win' : 'reward_fail']);
  }
}

/** Once the player has enrolled, a cup goes through its states by itself. `{"phases": {"40004": 53}}` moves that of this activity to a state. */
export function runCup<C extends Cup>({ activityId, cups, fresh, course, stake, ...rules }: Rules<C>): CupHost {
  /** Rounds that are over, and whether the next one is being fought. Until the next sixteen are known, the last bracket stands. */
  function progress(player: Player): { done: number; isInBattle: boolean } {
    const { state } = cups(player);
    const now = state === State_Rewarded ? undefined : cupStates[state];
    // The stage halves with each round, so the logarithm counts those still to come: 16 gives 0
    // done, 8 gives 1 and 2 gives 3. A state that takes no bets is one of fighting.
    return now ? { done: 4 - Math.log2(now.stage), isInBattle: !now.bets } : { done: 4, isInBattle: false };
  }
  function peopleOf(player: Player): Entrant[] {
    const { isEnroll, state } = cups(player);
    // The player takes a place among the entrants only when enrolled and in a state that
    // `cupStates` knows; otherwise the list is asked for without them.
    return entrants(player, isEnroll && cupStates[state] ? (personOf(player, player.role.roleId) as Entrant) : undefined);
  }
  function gamesOf(player: Player): CupRounds {
    const { done, isInBattle } = progress(player);
    // The start of the state matters only during a fight; 0 stands for no fight going on.
    return bracketOf(peopleOf(player), done, isInBattle ? cups(player).since : 0);
  }
  function tell(player: Player): void {
    const { isInBattle } = progress(player);
    rules.tell(player, { isInBattle, secondState: isInBattle ? 1 : 0 });
  }
  const tellGames = (player: Player): void => rules.tellGames(player, peopleOf(player), gamesOf(player));

  function goTo(player: Player, state: number, lasts = 0): void {
    const cup = cups(player);
    // Returning to enrolment clears bets, raises, payments and the enrolment itself, in the same
    // object. For other states, a duration of 0 leaves `nextStateTick` at 0.
    if (state === State_Enroll) Object.assign(cup, fresh());
    else Object.assign(cup, { state, since: seconds(), nextStateTick: lasts && seconds() + lasts });
    tellGames(player);
    // Must follow the change of state, because the new state decides which matches have a winner.
    payOut(player);
    if (cup.isEnroll) rules.begun(player, state);
    tell(player);
  }
  function follow(player: Player, step: number): void {
    const next = course[step];
    // Ends the chain: after the last entry there is no next step, and the cup waits for a new
    // enrolment.
    if (!next) return;
    goTo(player, ...next);
    later(player, next[1], () => follow(player, step + 1));
  }
  /** After a time without the player the cup goes on. What has ended meanwhile is paid now. */
  function resume(player: Player): void {
    const { state, nextStateTick } = cups(player);
    if (!nextStateTick) return;
    const isAhead = nextStateTick > seconds();
    const at = (wanted: number): number => course.findIndex(([one]) => one === wanted);
    // An enrolled player still waiting is in State_Enroll, which closes BRACKET, so searching for
    // it would point past the end. The course begins at 0 instead.
    const next = state === State_Enroll ? 0 : at(state) + 1;
    // With time left, only the rest is waited for. Otherwise the cup skips ahead: from state 53
    // the next step is 3, before State_Rewarded at 8, so it goes there and pays. From
    // State_Rewarded itself it goes on to State_Enroll.
    if (isAhead) later(player, nextStateTick - seconds(), () => follow(player, next));
    else follow(player, next <= at(State_Rewarded) ? at(State_Rewarded) : at(State_Enroll));
  }
  function payOut(player: Player): void {
    const { bets, raises, paid } = cups(player);
    payBets(player, [...bets, ...raises], paid, gamesAmong(peopleOf(player), gamesOf(player)), (bet) => stake(bet, raises.includes(bet)));
  }
  function switched(player: Player): void {
    const state = player.state.switches.phases[activityId];
    // A forced state is entered without a duration. The comparison keeps a repeated call from
    // entering it again.
    if (state && state !== cups(player).state) goTo(player, state);
  }

  return {
    tell,
    tellGames,
    switched,
    entered(player) {
      // Comes first, so that an overdue cup has moved on and paid before the client is told.
      // `switched` comes last, so a forced state has the final word.
      resume(player);
      tellGames(player);
      tell(player);
      switched(player);
    },
    enroll(player) {
      // Refusing a second enrolment also keeps a second chain of timers from starting.
      if (cups(player).state !== State_Enroll || cups(player).isEnroll) refuse('unmet');
      // The tick and the timer below use the same delay; `resume` relies on the tick to restore
      // the wait.
      Object.assign(cups(player), { isEnroll: true, nextStateTick: seconds() + STARTS_AFTER });
      tell(player);
      later(player, STARTS_AFTER, () => follow(player, 0));
    },
    bet(player, { isRaiseBet, ...bet }) {
      const cup = cups(player);
      const placed = isRaiseBet ? cup.raises : cup.bets;
      // Bets are taken only in states that allow them, and a match can appear once in each list.
      if (!cupStates[cup.state]?.bets || placed.some(({ resultIdx }) => resultIdx === bet.resultIdx)) refuse('unmet');
      const { cost_type, cost } = stake(bet, isRaiseBet);
      // Charged before the bet is recorded, so a charge that throws leaves no bet behind.
      changeAmount(player, cost_type, -cost);
      placed.push(bet);
      tell(player);
    },
    results(player) {
      const people = peopleOf(player);
      // Asks for all four rounds whatever the present state, so the outcome is known before the
      // course has reached it.
      const games = gamesAmong(people, bracketOf(people, 4));
      const isOwn = (id: number | undefined): boolean => sameId(id ?? 0, player.role.roleId);
      const own = TxdyResultIdxList.filter((resultIdx) => games.pair(resultIdx).some(isOwn));
      // Ordered by round, so the answers follow the player's way through the cup. A match without
      // a winner counts as not won.
      return own.toSorted((a, b) => roundOf(a) - roundOf(b)).map((resultIdx) => isOwn(games.match(resultIdx)?.winRoleId));
    },
    finalists(player) {
      const people = peopleOf(player);
      const champion = bracketOf(people, 4).resultInfos1[0]?.winRoleId;
      const both = bracketOf(people, 4).resultInfos2.map(({ winRoleId }) => people.find(({ id }) => id === winRoleId));
      // Puts the champion first: the difference is positive when only the second of the two
      // compared is the champion.
      return both.toSorted((one, other) => Number(other?.id === champion) - Number(one?.id === champion));
    },
    champion(player) {
      const people = peopleOf(player);
      return people.find(({ id }) => id === bracketOf(people, 4).resultInfos1[0]?.winRoleId);
    },
  };
}
