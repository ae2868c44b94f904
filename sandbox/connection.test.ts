/*
 * Runs the client's network code against a sandbox server over a real WebSocket. One server serves
 * the whole file, while the client's state, schema and opcodes are set up before each test.
 * `openSocket` links the two: the client reaches the network through it.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import WebSocket from 'ws';
import { H5NetMgr } from '../src/boot/H5NetMgr';
import { PbUtil } from '../src/boot/PbUtil';
import { Pd } from '../src/boot/Pd';
import { SN } from '../src/boot/SN';
import { setOutside, type SocketEvents } from '../src/platform/outside';
import { forgetAll } from '../src/platform/single';
import { protocolTables } from './data/protocol';
import { type Sandbox, startSandbox } from './main';

let sandbox: Sandbox;
beforeAll(async () => void (sandbox = await startSandbox()));
afterAll(() => sandbox.close());

function openSocket(url: string, events: SocketEvents): { send(bytes: Uint8Array): void; close(): void } {
  const socket = new WebSocket(url);
  socket.on('open', events.open).on('close', events.close).on('error', events.error);
  socket.on('message', (data: Buffer) => events.data(data));
  // `terminate` drops the connection at once, without the closing handshake of `close`.
  return { send: (bytes) => socket.send(bytes), close: () => socket.terminate() };
}

beforeEach(() => {
  forgetAll();
  vi.spyOn(console, 'log').mockImplementation(() => {});
  PbUtil.initSchema(protocolTables().protos);
  Pd.addOpcodes(protocolTables().protos);
  setOutside({ connect: openSocket });
});

test('the client logs in over a real socket, and notices when the server goes', async () => {
  const { host, port } = sandbox.state.servers[0]!;
  const net = H5NetMgr.ins();
  await new Promise<void>((done) => net.connect(host, port, done));
  const roles = await new Promise((done) => {
    // The message starts from what `PBMSG` gives, and `account` is set over it.
    net.sendPbObj('LoginAuthReq', { ...SN.PBMSG('LoginAuthReq'), account: 'zhu' }, (_status, reply) => done(reply.roles));
  });
  expect(roles).toEqual([]);
  // Listening begins before the wires are cut, so the event cannot pass unnoticed.
  const closed = new Promise((done) => net.once(H5NetMgr.CLOSE, done));
  for (const player of sandbox.state.players) player.wire.cut();
  await closed;
  expect(net.getNetState()).toBe(0);
});
