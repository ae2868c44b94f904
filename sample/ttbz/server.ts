/*
 * Runs a contest of three qualifying fights followed by finals on a timer. A search leads to a
 * matched fight, `fought` logs it, and the third one pays out by rank and starts `playFinals`,
 * which steps through `COURSE`. State is kept per role in `events` and `bets`, and phases are
 * compared as numbers, so their order matters. `tell` sends it all and, once the finals are over,
 * also triggers their reward.
 */
import { isOn } from '../activity/server/calendar';
import { Activity_KuafuTTBZ } from '../../src/ids/activities';
import { AttrType_Gold } from '../../src/ids/attrTypes';
import { AoiState_Dead, AoiState_Normal } from '../../src/ids/aoiStates';
import { FightType_TTBZ49 } from '../../src/ids/fightTypes';
import { startMatched } from '../arena/server/matched';
import { asPairs, gain, summed } from '../common/server';
import { gamesAmong, payBets, type Placed, type Stake } from '../cup/server/course';
import { bracketOf, type Entrant, entrants } from '../cup/server/games';
import { sharedPrizes } from '../play/server';
import { strangers } from '../../sandbox/people';
import { changeAmount, powerOf } from '../role/server/role';
import { type FightHost, type Handlers, refuse } from '../../sandbox/server/handlers';
import { later, perRole, type Player } from '../../sandbox/server/Player';
import { seconds } from '../../sandbox/server/state';
import { column, globals, number, tables } from '../../sandbox/server/tables';

const BETS = 'tianting_bet';
/** Seconds for the qualifying rounds, and for each round's bets. */
const OPEN = 300;
const QUALIFYING = 11;
const FINALS = 20;
const FINISHED = 110;
/** Phases in which a round's bets are open. */
const rounds = [30, 50, 70, 90];
/** After the qualifying rounds: bets and fights from the quarter-finals on. */
const COURSE = [50, 55, 70, 75, 90, 95, FINISHED];
/** Seconds for each of them. */
const PHASE = 60;
/** How many fights the qualifying rounds have; then the finals begin. */
const FIGHTS = 3;
/** Seconds until an opponent is found, and before the next search. */
const SEARCH = 2;
const COOLDOWN = 5;
const SCORES = { won: 20, lost: 5 };

interface Log {
  roleId: number;
  name: string;
  isSuc: boolean;
  isAttr: boolean;
  score: number;
  tick: number;
}
const events = perRole(() => ({
  phase: QUALIFYING,
  phaseEnds: 0,
  isFinished: false,
  score: 0,
  enterCnt: 0,
  matchTick: 0,
  reviveTick: 0,
  seeks: false,
  logs: [] as Log[],
  wakes: undefined as NodeJS.Timeout | undefined,
}));
/**
 * `paid` holds the bet objects themselves, the same ones as in `info`, so a bet must not be
 * replaced by a copy.
 */
const bets = perRole(() => ({ info: [] as Placed[], paid: new Set<Placed>() }));
/**
 * A phase set in the switches wins over the one the contest has reached, for as long as it is set.
 */
const phaseOf = (player: Player): number => player.state.switches.phases[Activity_KuafuTTBZ] ?? events(player).phase;

/** The champions: the strongest contestant and his team. */
const championsOf = (player: Player): Entrant[] => entrants(player).slice(0, 3);
function tellInfo(player: Player): void {
  const isFinally = phaseOf(player) >= FINALS;
  const { enterCnt, phaseEnds } = events(player);
  player.push('TiantingInfoNty', {
    isOpen: isOn(player, Activity_KuafuTTBZ),
    isFinally,
    endTick: seconds() + 4 * OPEN,
    enterCnt,
    king: championsOf(player),
  });
  // During qualifying `phaseEnds` is 0, so the end is always shown 300 seconds ahead; in the
  // finals the real end of the phase is sent.
  player.push('TiantingStateNty', { state: phaseOf(player), endTick: phaseEnds > seconds() ? phaseEnds : seconds() + OPEN });
}
function ranksOf(player: Player): { rank: number; name: string; fighting: number; score: number; isOwn: boolean }[] {
  const { roleName: name } = player.role;
  const others = strangers(player).map((one, i) => ({ name: one.name, fighting: one.fighting!, score: 90 - 10 * i, isOwn: false }));
  // Others score 90, 80, 70 and so on. The sort is stable and the player is listed first, so a tie
  // goes to the player: three wins make 60 and rank 4, ahead of a stranger with 60.
  const all = [{ name, fighting: powerOf(player), score: events(player).score, isOwn: true }, ...others].sort((a, b) => b.score - a.score);
  return all.map((one, i) => ({ ...one, rank: i + 1 }));
}
const ownRank = (player: Player): number => ranksOf(player).find(({ isOwn }) => isOwn)!.rank;
function tellOwn(player: Player): void {
  const own = events(player);
  // `reviveTick` is stored as a point in time but sent as the seconds that remain, never below 0.
  player.push('TiantingPersonalInfoNty', { ...own, reviveTick: Math.max(own.reviveTick - seconds(), 0), rank: ownRank(player) });
}

/** Tells of the finals, from phase 20 on: `{"phases": {"40013": 50}}`. */
function tellFinals(player: Player): void {
  const state = phaseOf(player);
  if (state < FINALS) return;
  const people = entrants(player);
  // Counts the betting phases already behind: at 50 only 30 is, so 1; at 55 both 30 and 50 are, so
  // 2.
  const done = rounds.filter((opens) => opens < state).length;
  const isFought = done > 0 && !rounds.includes(state) && state < FINISHED;
  // While a round is fought, the bracket is asked for that round with the current time: state 55
  // gives index 1. In a betting phase or at the end, the finished rounds are passed alone.
  const games = isFought ? bracketOf(people, done - 1, seconds()) : bracketOf(people, done);
  const { info, paid } = bets(player);
  player.push('TiantingInitNty', { memInfos: people });
  player.push('TiantingDetailedInfoNty', games);
  player.push('TiantingBetInfoNty', { info });
  // This runs with each `tell` of the finals, so `paid` goes along to mark the bets that are
  // settled.
  payBets(player, info, paid, gamesAmong(people, games), ({ betType }) => tables.getConfig(BETS)![betType] as unknown as Stake);
  if (state >= FINISHED) endFinals(player);
}
function tell(player: Player): void {
  tellInfo(player);
  tellOwn(player);
  tellFinals(player);
}
export const isDaily = true;
/** A phase that went by without the player begins anew. */
export function entered(player: Player): void {
  const step = COURSE.indexOf(events(player).phase);
  // Qualifying is not part of `COURSE`, so it is only told. A finals phase starts over with its
  // full 60 seconds.
  if (step < 0) tell(player);
  else playFinals(player, step);
}
export const switched = tell;

function die(player: Player): void {
  const own = events(player);
  own.reviveTick = seconds() + globals.ttbz_revive_cd!;
  player.push('MapObjectStateChangeNty', { roleId: player.role.roleId, state: AoiState_Dead });
  // The timer is kept so that `wake` can cancel it when the player pays to revive sooner.
  own.wakes = later(player, globals.ttbz_revive_cd!, () => wake(player));
}
function wake(player: Player): void {
  const own = events(player);
  clearTimeout(own.wakes);
  own.reviveTick = 0;
  tellOwn(player);
  player.push('MapObjectStateChangeNty', { roleId: player.role.roleId, state: AoiState_Normal });
}
function endQualifying(player: Player): void {
  const rank = ownRank(player);
  const own = events(player);
  // Ranks below third share row 4: rank 6 reads the same reward as rank 4.
  const row = Math.min(rank, 4);
  const rewards = summed([...column<[number, number][]>('tianting_reward_rank', row, 'reward'), ...sharedPrizes(Activity_KuafuTTBZ)]);
  gain(player, rewards);
  player.push('TiantingEndNty', { ownerRank: rank, ownerScore: own.score, reward: asPairs(rewards) });
  playFinals(player);
}
function playFinals(player: Player, step = 0): void {
  // Phase and end are set before `tell`, which reads both. Six phases of 60 seconds pass before
  // the last entry, where no further timer is set.
  Object.assign(events(player), { phase: COURSE[step], phaseEnds: seconds() + PHASE });
  tell(player);
  if (step < COURSE.length - 1) later(player, PHASE, () => playFinals(player, step + 1));
}
function endFinals(player: Player): void {
  const own = events(player);
  // `tellFinals` comes here on each call once the phase is 110, and this flag keeps the reward to
  // a single time.
  if (own.isFinished) return;
  own.isFinished = true;
  const rewards = column<[number, number][]>('tianting_reward_team_rank', 5, 'reward')!;
  gain(player, rewards);
  player.push('TiantingEndNty', { isFinals: true, king: championsOf(player), reward: asPairs(rewards) });
}

const opponentOf = (player: Player): ReturnType<typeof strangers>[number] => {
  const people = strangers(player);
  // The opponent depends on the number of logged fights, so it stays the same from the search to
  // the end of the fight and changes with the next log.
  return people[events(player).logs.length % people.length]!;
};
export const fights: Record<number, FightHost> = {
  [FightType_TTBZ49]: {
    foes: () => [101],
    opponent: opponentOf,
    prizes: () => [[3, 2000]],
    consolation: () => [[3, 500]],
    fought: (player, _param, won) => {
      const own = events(player);
      // Must be read before the log is pushed, or the next opponent's name would be recorded.
      const { id: roleId, name } = opponentOf(player);
      const score = won ? SCORES.won : SCORES.lost;
      own.logs.push({ roleId, name, isSuc: won, isAttr: true, score, tick: seconds() });
      own.score += score;
      own.matchTick = seconds() + COOLDOWN;
      if (!won) die(player);
      tellOwn(player);
      // Equality makes this happen once, on the third fight. It comes after the score is added,
      // because the rank is taken from it.
      if (own.logs.length === FIGHTS) endQualifying(player);
    },
  },
};

export const handlers: Handlers = {
  TiantingStartMatchReq: (_message, player) => {
    const own = events(player);
    if (phaseOf(player) !== QUALIFYING || own.seeks || own.reviveTick > seconds()) refuse('unmet');
    own.seeks = true;
    // Only a search before the first logged fight counts as an entry; the searches for later
    // fights belong to the same one.
    if (!own.logs.length) own.enterCnt++;
    later(player, SEARCH, () => {
      // Ending the search doesn't stop the timer but clears `seeks`, and the timer then does
      // nothing.
      if (!own.seeks) return;
      own.seeks = false;
      player.push('TiantingSucMatchNty');
      startMatched(player, FightType_TTBZ49);
    });
  },
  TiantingEndMatchReq: (_message, player) => {
    events(player).seeks = false;
  },
  TiantingReviveReq: (_message, player) => {
    changeAmount(player, AttrType_Gold, -globals.ttbz_revive_cost!);
    wake(player);
  },
  TiantingViewRankReq: (_message, player) =>
    player.push('TiantingViewRankNty', { ranks: ranksOf(player), myRank: ownRank(player), myScore: events(player).score }),
  TiantingBetReq: (bet, player) => {
    const { info } = bets(player);
    // A result takes one bet only, and only while the phase is one of `rounds`. The check comes
    // before the payment, so a refused bet costs nothing.
    if (!rounds.includes(phaseOf(player)) || info.some(({ resultIdx }) => resultIdx === bet.resultIdx)) refuse('unmet');
    changeAmount(player, number(BETS, bet.betType, 'cost_type'), -number(BETS, bet.betType, 'cost'));
    info.push(bet);
    player.push('TiantingBetInfoNty', { info });
  },
};
