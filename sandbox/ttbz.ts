import { Activity_KuafuTTBZ } from '../src/ids/activities';
import { Status_Code9 } from '../src/ids/statuses';
import { bracketOf, entrants } from './cup/games';
import { changeAmount } from './role';
import { type Handlers, refuse } from './server/handlers';
import { perRole, type Player } from './server/Player';
import { seconds } from './server/state';
import { number } from './server/tables';

const BETS = 'tianting_bet';
/** Seconds for each round's bets. */
const OPEN = 300;
const QUARTER_FINALS = 50;
/** Phases in which a round's bets are open. */
const rounds = [30, 50, 70, 90];

const bets = perRole(() => ({ info: [] as { resultIdx: number; betUserIndex: number; betType: number }[] }));
const phaseOf = (player: Player): number => player.state.switches.phases[Activity_KuafuTTBZ] ?? QUARTER_FINALS;

/** The finals, from phase 20 on: `{"phases": {"40013": 50}}`. */
function tellFinals(player: Player): void {
  const state = phaseOf(player);
  if (state < 20) return;
  const people = entrants(player);
  const done = rounds.filter((opens) => opens < state).length;
  const isFought = done > 0 && !rounds.includes(state) && state < 110;
  player.push('TiantingInfoNty', { isOpen: true, isFinally: true, endTick: seconds() + 4 * OPEN });
  player.push('TiantingStateNty', { state, endTick: seconds() + OPEN });
  player.push('TiantingInitNty', { memInfos: people });
  player.push('TiantingDetailedInfoNty', isFought ? bracketOf(people, done - 1, seconds()) : bracketOf(people, done));
  player.push('TiantingBetInfoNty', bets(player));
}
export const entered = tellFinals;
export const switched = tellFinals;

export const handlers: Handlers = {
  TiantingBetReq: (bet, player) => {
    const { info } = bets(player);
    if (!rounds.includes(phaseOf(player)) || info.some(({ resultIdx }) => resultIdx === bet.resultIdx)) refuse(Status_Code9);
    changeAmount(player, number(BETS, bet.betType, 'cost_type'), -number(BETS, bet.betType, 'cost'));
    info.push(bet);
    player.push('TiantingBetInfoNty', { info });
  },
};
