/*
 * Runs the network manager on test sockets, with server frames built byte by byte and fed in
 * whole, joined or cut. Replies, refusals, pushes and connection events are all noted in the one
 * list `heard`, so that a test can check their order as well as their content. The set-up forgets
 * all single objects, loads the protocol and then listens to the new manager; `connect` gives a
 * test its open socket with an empty list.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { protocolTables } from '../../sandbox/data/protocol';
import { openTestSockets, type TestSocket } from '../../testing/sockets';
import type { Messages } from '../ids/messages';
import { Clock } from '../platform/Clock';
import { outside } from '../platform/outside';
import { forgetAll } from '../platform/single';
import type { Untyped } from '../platform/untyped';
import { withProps } from '../platform/withProps';
import { H5MsgHdlr } from './H5MsgHdlr';
import { H5NetMgr } from './H5NetMgr';
import { PbUtil } from './PbUtil';
import { Pd } from './Pd';
import type { ReplyCallback } from './PendingReplies';

type Name = keyof Messages;
const heard: unknown[] = [];
/**
 * Notes the name, the status and the one text that tells replies apart: a new name or a role's
 * name, and null where there is neither.
 */
const hear = (name: string) => (status: number, reply?: Untyped) => void heard.push([name, status, reply?.newName ?? reply?.info?.roleName ?? null]);

let sockets: TestSocket[];
let net: H5NetMgr;
const { protos } = protocolTables();

beforeEach(() => {
  // This has to come before `H5NetMgr.ins()` below, or the listeners would hang on the manager of
  // the test before.
  forgetAll();
  for (const level of ['log', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  PbUtil.initSchema(protos);
  Pd.addOpcodes(protos);
  heard.length = 0;
  sockets = openTestSockets();
  net = H5NetMgr.ins();
  // Events that carry data are noted with their status, the others by their bare type.
  for (const type of ['CONNECT', 'CLOSE', 'IO_ERROR', 'INVALID_STATUS'])
    net.on(type, ({ data }) => void heard.push(data ? [type, data.statusID] : type));
});

function connect(): TestSocket {
  net.connect('game.test', 8001, () => {});
  sockets.at(-1)!.open();
  // The CONNECT of the opening is dropped, so tests list only what happens afterwards.
  heard.length = 0;
  return sockets.at(-1)!;
}
/**
 * High byte first, as `Frame` reads it: 999 becomes 3 and 231.
 */
const word = (value: number): number[] => [value >> 8, value & 255];
/**
 * A refusal gets no body but claims 999 bytes. A reader that believed the length would swallow the
 * frames behind it.
 */
function frame(name: string, sequence: number, status = 0, fields: object = {}): number[] {
  const body = status ? [] : [...PbUtil.encode(name as Name, fields as Messages[Name])];
  return [...word(Pd.reqToOp().get(name)!), ...word(sequence), ...word(status), ...word(status ? 999 : body.length), ...body];
}
/**
 * The server's reply has to carry this number, because it is what leads back to the waiting
 * callback.
 */
const sequenceOf = (sent: Uint8Array): number => sent[2] * 256 + sent[3];
const createRole = (callback?: ReplyCallback): void =>
  net.sendPbObj('CreateRoleReq', { roleName: '云', career: 1, params: [], isRand: false }, callback);

// With both flags the port moves out of the host part and becomes the path.
test.each([
  [{}, 'ws://game.test:8001/'],
  [{ WSS: true }, 'wss://game.test:8001/'],
  [{ WSS: true, NGINXWSS: true }, 'wss://game.test/8001'],
])('the address with %o', (flags, url) => {
  withProps(H5NetMgr, flags);
  net.connect('game.test', 8001, () => {});
  expect(sockets[0].url).toBe(url);
});

test('after one server without encryption all sockets are plain', () => {
  withProps(H5NetMgr, { WSS: true, NGINXWSS: true });
  outside.page.SERVER_CNF = { PLAIN_SOCKET_HOST: 'old.test' };
  for (const host of ['old.test', 'game.test']) net.connect(host, 1, () => {});
  // The second host is not the plain one and both flags are still set, yet it gets a plain address
  // too.
  expect(sockets.map(({ url }) => url)).toEqual(['ws://old.test:1/', 'ws://game.test:1/']);
});

test('frames may be cut anywhere, and a refusal has no body whatever its length says', () => {
  const socket = connect();
  createRole(hear('first'));
  createRole(hear('second'));
  const [first, second] = socket.sent.map(sequenceOf);
  // Each character takes 3 bytes in UTF-8, so the name has 1200 against a buffer of 512, which
  // must grow without losing the header.
  const roleName = '云'.repeat(400); // more than a frame's buffer holds at first
  // The second request is answered first, so matching by order instead of by sequence number would
  // fail.
  const bytes = [...frame('CreateRoleRes', second, 5), ...frame('CreateRoleRes', first, 0, { info: { roleName } })];
  for (const byte of bytes) socket.data(new Uint8Array([byte]));
  // The request's own callback hears of the refusal before the general event is raised.
  expect(heard).toEqual([
    ['second', 5, null],
    ['INVALID_STATUS', 5],
    ['first', 0, roleName],
  ]);
});

test('who waits for a reply hears of a refusal, and of a connection that went away', () => {
  const socket = connect();
  const ask = (): void => net.sendPbObj('RoleReNameReq', { newName: 'x' }, hear('reply'), (status) => void heard.push(['refused', status]));
  ask();
  socket.data(new Uint8Array(frame('RoleReNameRes', sequenceOf(socket.sent[0]), 7)));
  ask();
  // The request still waiting is released with status 0, and that happens before CLOSE is heard.
  socket.close();
  ask(); // nothing can be sent now; the caller goes on first
  heard.push('asked');
  // The refusal of a request that could not be sent comes with a later frame, hence this step.
  Clock.ins().step(20);
  expect(heard).toEqual([['refused', 7], ['INVALID_STATUS', 7], ['refused', 0], 'CLOSE', 'asked', ['refused', 0]]);
});

test('who waits is released by a reply that its handler cannot use', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const socket = connect();
  const fail = (): never => {
    throw new Error('unknown type');
  };
  net.sendPbObj('RoleReNameReq', { newName: 'x' }, fail, (status) => void heard.push(['refused', status]));
  socket.data(new Uint8Array(frame('RoleReNameRes', sequenceOf(socket.sent[0]))));
  // Status 0 tells the caller that the wait is over although the server refused nothing.
  expect(heard).toEqual([['refused', 0]]);
});

test('a wanted end raises nothing, and a replaced socket is not heard any more', () => {
  const old = connect();
  net.connect('other.test', 1, () => void heard.push('connected'));
  expect(old.closed).toBe(true);
  old.data(new Uint8Array(frame('RoleReNameCountNty', 0)));
  old.close();
  sockets[1].open();
  // The event comes before the callback given to `connect`, and the late close of the old socket
  // has left no CLOSE in between.
  expect([heard, net.getNetState()]).toEqual([['CONNECT', 'connected'], 3]);
  H5NetMgr.disconnectAll();
  sockets[1].close();
  // The count is still 2, so ending the connection on purpose raised no CLOSE.
  expect([heard.length, net.getNetState(), sockets[1].closed]).toEqual([2, 0, true]);
});

test('nothing of a connection that has ended reaches the next one', () => {
  const old = connect();
  // The connection ends in the middle of a read, while more frames from the same chunk are still
  // to be handled.
  H5MsgHdlr.regReqHdlr('RoleReNameCountNty', () => net.disconnect());
  H5MsgHdlr.regReqHdlr('ZeroPointNty', hear('push'));
  const push = frame('ZeroPointNty', 0);
  // Behind the frame that disconnects come a whole push, which must be dropped, and 5 bytes of
  // another. If those were kept, the next connection's first header would be read 5 bytes out of
  // place.
  old.data(new Uint8Array([...frame('RoleReNameCountNty', 0), ...push, ...push.slice(0, 5)]));
  expect(heard).toEqual([]);
  connect().data(new Uint8Array(push));
  expect(heard).toEqual([['push', 0, null]]);
});

test('a server that never answers counts as lost, one that did has all the time', () => {
  connect();
  Clock.ins().advance(60_000);
  expect(heard).toEqual([]);
  // This socket is never opened, unlike the one above, which may stay quiet for a minute.
  net.connect('silent.test', 1, () => {});
  Clock.ins().advance(16_000);
  expect([heard, sockets[1].closed]).toEqual([['IO_ERROR', 'CLOSE'], true]);
});

test('a socket that cannot be opened ends like one that was lost', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  outside.connect = () => {
    throw new Error('not allowed here');
  };
  net.connect('game.test', 1, () => {});
  // `connect` itself does not throw; the failure arrives as the usual two events once a frame has
  // passed.
  Clock.ins().step(20);
  expect(heard).toEqual(['IO_ERROR', 'CLOSE']);
});

test('a broken body or handler does not stop the frames behind it', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const socket = connect();
  H5MsgHdlr.regReqHdlr('RoleReNameCountNty', () => {
    throw new Error('broken');
  });
  H5MsgHdlr.regReqHdlr('ZeroPointNty', hear('push'));
  createRole(hear('never'));
  createRole(hear('reply'));
  const [broken, good] = socket.sent.map(sequenceOf);
  // The first 6 bytes keep opcode, sequence and status, and the length is replaced by 2. It
  // matches the two bytes that follow, so only the decoding fails and the reader stays in step.
  const cut = [...frame('CreateRoleRes', broken).slice(0, 6), ...word(2), 10, 200];
  socket.data(new Uint8Array([...cut, ...frame('RoleReNameCountNty', 0), ...frame('ZeroPointNty', 0), ...frame('CreateRoleRes', good)]));
  expect(heard).toEqual([
    ['push', 0, null],
    ['reply', 0, null],
  ]);
});

test('a message above the longest length is not sent', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const socket = connect();
  // The length field has two bytes and ends at 65535; `requestFrame` would write 65536 as 0.
  net.sendPbObj('RoleReNameReq', { newName: 'x'.repeat(65536) });
  expect([socket.sent, warn.mock.calls[0][0]]).toEqual([[], 'H5NetMgr.sendPbObj message too long']);
});

test('sequence numbers start again before they run out of their 16 bits; who wants no reply sends 0', () => {
  const socket = connect();
  createRole();
  // This request takes number 1 and is never answered, so it still waits when the numbers come
  // round.
  net.sendPbObj('RoleReNameReq', { newName: 'x' }, hear('reply'), () => void heard.push('refused'));
  for (let i = 0; i < H5NetMgr.MaxInt16; i++) createRole(() => {});
  // The request at index MaxInt16 uses the highest number and the next one gets 1, not 0, since 0
  // is for those who want no reply.
  expect([0, 1, H5NetMgr.MaxInt16, H5NetMgr.MaxInt16 + 1].map((at) => sequenceOf(socket.sent[at]))).toEqual([0, 1, H5NetMgr.MaxInt16, 1]);
  expect(heard).toEqual(['refused']); // its number is somebody else's now
});

test('no log shows what logs the player in', () => {
  H5NetMgr.LOG_MSG = true;
  const logIn = (): void => net.sendPbObj('LoginAuthReq', withProps(PbUtil.create('LoginAuthReq'), { account: 'mei', param1: 'secret' }));
  connect();
  logIn();
  net.disconnect();
  logIn(); // a warning now
  const logged = JSON.stringify([vi.mocked(console.log).mock.calls, vi.mocked(console.warn).mock.calls]);
  // The account has to be found three times, which proves that the messages were logged at all;
  // without that, the missing password would prove nothing.
  expect([logged.match(/mei/g)?.length, logged.includes('secret')]).toEqual([3, false]);
});

/** The same numbers each time. */
function dice(seed: number): (end: number) => number {
  let state = seed;
  return (end) => {
    // `Math.imul` keeps the low 32 bits exact, where a plain product would pass 2^53 and be
    // rounded; `>>> 0` makes the result unsigned.
    state = (Math.imul(state, 1103515245) + 12345) >>> 0;
    return Math.floor((state / 2 ** 32) * end);
  };
}

test('100,000 random frames, joined and cut anywhere, and every good one among them arrives', { timeout: 60_000 }, () => {
  for (const level of ['error', 'warn'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  const socket = connect();
  const throwDice = dice(7);
  let sent = 0;
  let received = 0;
  H5MsgHdlr.regReqHdlr('ZeroPointNty', (status) => {
    if (!status) received++;
  });
  const good = frame('ZeroPointNty', 0);
  const random = (): number[] => {
    // One frame in four may be up to 699 bytes long, so some outgrow the first buffer of 512.
    const length = throwDice(4) ? throwDice(20) : throwDice(700);
    // Two in three have status 0 and a full body. The others are refusals with a status from 1 to
    // 65535 and no body, though the length is still written.
    const [status, body] = throwDice(3) ? [0, Array.from({ length }, () => throwDice(256))] : [1 + throwDice(65535), []];
    return [...word(throwDice(65536)), ...word(throwDice(65536)), ...word(status), ...word(length), ...body];
  };
  let waiting: number[] = [];
  for (let i = 0; i < 100_000; i++) {
    const isGood = !throwDice(10);
    if (isGood) sent++;
    waiting.push(...(isGood ? good : random()));
    // Three rounds in four only add to the heap, so a chunk usually joins several frames.
    if (throwDice(4)) continue;
    // The cut may fall anywhere from 0 to the whole length; what lies behind it stays in front of
    // the next frames.
    const cut = throwDice(waiting.length + 1);
    socket.data(new Uint8Array(waiting.slice(0, cut)));
    waiting = waiting.slice(cut);
  }
  // Without this last chunk, good frames still on the heap would be missing from the count.
  socket.data(new Uint8Array(waiting));
  // A random frame may hit the same opcode with status 0, so more can arrive than were sent on
  // purpose.
  expect(received).toBeGreaterThanOrEqual(sent);
  expect(sent).toBeGreaterThan(9000);
});
