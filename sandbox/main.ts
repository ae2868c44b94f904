/*
 * Starts the servers that the client talks to, on this machine's loopback address: a game and a
 * chat server for each name, then one HTTP server for the page. They share one State. An accepted
 * socket gets a Player and a Wire, whose messages go to `answer` until the socket closes and
 * `leaveWorld` is called.
 */
import { createServer, type IncomingMessage, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type WebSocket, WebSocketServer } from 'ws';
import { answer, leaveWorld } from './server/handlers';
import { isFromHere, serveHttp } from './server/http';
import { Player } from './server/Player';
import { State } from './server/state';
import { Protocol, Wire } from './server/Wire';

export { drawAhead } from './server/drawAhead';

const HOST = '127.0.0.1';
const protocol = new Protocol();
const serverNames = ['青云台', '碧落海', '昆仑墟', '万象台'];

export interface Sandbox {
  url: string;
  state: State;
  close(): Promise<void>;
}
interface Options {
  /** The page's port, or the next free one; 0 for any. */
  port?: number;
  /** Where the built client lies. */
  dist?: string;
}

/** The other side of the client: page, data, platform and game servers on this machine. */
export async function startSandbox({ port = 0, dist = process.env.CLIENT_DIST ?? 'dist' }: Options = {}): Promise<Sandbox> {
  const state = new State();
  const servers: Server[] = [];
  // Opened one after another, so that `state.servers` keeps the order of the names, with ids from
  // 1.
  for (const [i, name] of serverNames.entries()) servers.push(...(await openGameServer(name, i + 1, state)));
  const http = serveHttp(state, dist);
  while (!(await listen(http, port))) port++;
  servers.push(http);
  return {
    url: `http://${HOST}:${portOf(http)}/`,
    state,
    close: async () => {
      // A server's close waits for its connections, and closeAllConnections passes over sockets
      // upgraded to WebSocket, so the wires are cut first.
      for (const player of state.players) player.wire.cut();
      await Promise.all(servers.map((server) => new Promise((done) => server.close(done) && server.closeAllConnections())));
    },
  };
}

/** False when the port is taken. */
function listen(server: Server, port: number): Promise<boolean> {
  return new Promise((done, fail) => {
    server.once('error', (error: NodeJS.ErrnoException) => (error.code === 'EADDRINUSE' ? done(false) : fail(error)));
    server.listen(port, HOST, () => done(true));
  });
}
const portOf = (server: Server): number => (server.address() as AddressInfo).port;

/** The chat server has to be on the port after the game server's. */
async function openGameServer(name: string, id: number, state: State): Promise<Server[]> {
  const game = createServer();
  const chat = createServer();
  await listen(game, 0);
  // The game port is whatever the system gave. If it is 50000 and 50001 is taken, the pair is
  // given up and another tried; nothing has been entered in `state.servers` by then.
  if (!(await listen(chat, portOf(game) + 1))) {
    game.close();
    return openGameServer(name, id, state);
  }
  const server = { id, name, host: HOST, port: portOf(game) };
  state.servers.push(server);
  const verifyClient = ({ req }: { req: IncomingMessage }): boolean => isFromHere(req);
  new WebSocketServer({ server: game, verifyClient }).on('connection', (socket) => welcome(socket, new Player(state, server, 'game')));
  new WebSocketServer({ server: chat, verifyClient }).on('connection', (socket) => welcome(socket, new Player(state, server, 'chat')));
  return [game, chat];
}

function welcome(socket: WebSocket, player: Player): void {
  if (player.state.switches.offline) return socket.close();
  // The wire is set before the player joins `state.players`, because closing the sandbox cuts the
  // wire of everyone in there.
  player.wire = new Wire(socket, protocol, (name, message, sequence) => answer(player, name, message, sequence));
  player.state.players.add(player);
  socket.on('close', () => leaveWorld(player));
}
