import { challenge } from '../../battle/server/battle';
import type { Player } from '../../../sandbox/server/Player';

/** Milliseconds in which the client draws the opponent and shows him. */
const SHOWN = 2500;

/** The fight against an opponent whom the server has found starts by itself. */
export function startMatched(player: Player, fightType: number): void {
  setTimeout(() => player.state.players.has(player) && challenge(player, fightType, 0), SHOWN).unref();
}
