import { Player } from '../sandbox/server/Player';
import { type GameServer, State } from '../sandbox/server/state';
import type { Messages } from '../src/ids/messages';
import { server } from './server';

type Send = (name: keyof Messages, fields: object) => void;

/** The one with all activities. */
const GAME_SERVER: GameServer = { id: 4, name: '测试服', host: '', port: 0 };

/** A player of the sandbox who is in the world without a connection: what the sandbox pushes goes to `send`. */
export function sandboxPlayer(send: Send, lv = 30, serverId = GAME_SERVER.id): Player {
  const server = { ...GAME_SERVER, id: serverId };
  const player = new Player(new State(), server, 'game');
  player.wire = { send, refuse() {}, cut() {} };
  player.enterWorld({ roleId: 1, roleName: '云中君', career: 1, lv, server, loginout_time: 0 });
  return player;
}

interface Seat {
  player: Player;
  /** What reached this player, by message; the last one of each. */
  told: Map<string, object>;
}
/** Several who play at once, and meet. */
export function sandboxPlayers(...names: string[]): Seat[] {
  const state = new State();
  return names.map((roleName, i) => {
    const player = new Player(state, GAME_SERVER, 'game');
    const told = new Map<string, object>();
    player.wire = { send: (name, fields) => told.set(name, fields), refuse() {}, cut() {} };
    const role = { roleId: i + 1, roleName, career: 1, lv: 60, server: GAME_SERVER, loginout_time: 0 };
    player.account = state.account(roleName);
    player.account.roles.push(role);
    player.enterWorld(role);
    state.players.add(player);
    return { player, told };
  });
}

/** A player of the sandbox whose pushes reach the test's client directly. It enters the world in these features. */
export function playInSandbox(features: readonly { entered(player: Player): void }[], lv = 30): Player {
  const player = sandboxPlayer((name, fields) => server.push(name, fields), lv);
  for (const { entered } of features) entered(player);
  return player;
}
