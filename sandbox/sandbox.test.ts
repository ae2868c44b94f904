/*
 * Starts one sandbox for all the tests and speaks to it as a client does: over web sockets to the
 * game, over `fetch` to the platform, the control page and the resources. The switches are reset
 * before each test, but accounts and roles stay. The first test expects `mei` to have no role yet,
 * so no test before it may make one.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import WebSocket from 'ws';
import type { ResFile } from '../src/platform/res/ResConfig';
import type { Untyped } from '../src/platform/untyped';
import { type BareClient, breakSocket, connectBare, protocol } from '../testing/bareClient';
import { type Sandbox, startSandbox } from './main';
import { calm } from './server/state';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
// Copies into the existing object instead of replacing it. Without the reset, the refusal of
// `LoginAuthReq` set in one test would fail the logins of the next.
beforeEach(() => Object.assign(sandbox.state.switches, calm()));
afterAll(() => sandbox.close());

const connect = (): Promise<BareClient> => connectBare(sandbox.state.servers[0]!);
const post = async (path: string, form: Record<string, string> = {}): Promise<Untyped> =>
  (await fetch(new URL(path, sandbox.url), { method: 'POST', body: new URLSearchParams(form) })).json();

test('a new player makes a role and enters the world with it', async () => {
  const { ask, pushes, socket } = await connect();
  expect((await ask('LoginAuthReq', { account: 'mei' }, 3)).message.roles).toEqual([]);
  const { info } = (await ask('CreateRoleReq', { roleName: '小梅', career: 2 })).message;
  expect(info.roleName).toBe('小梅');
  expect((await ask('RoleLoginReq', { roleId: info.roleId })).status).toBe(0);
  // A precision of -1 allows a difference of less than 5 seconds.
  expect((await ask('ServerTimeReq')).message.serverTime).toBeCloseTo(Date.now() / 1000, -1);
  expect(pushes).toEqual(expect.arrayContaining(['RoleInfoNty', 'BagInfoNty']));
  socket.terminate();
  // A second connection shows that the role outlives the one on which it was made.
  const again = await connect();
  expect((await again.ask('LoginAuthReq', { account: 'mei' })).message.roles).toEqual([{ roleId: info.roleId, roleName: '小梅', lv: 30 }]);
  // The platform gives the career as text, although it was sent to the game as a number.
  expect((await post('/plat/x.php?ac=get_role_list', { account: 'mei' })).gamerolelist).toMatchObject([{ role_name: '小梅', career: '2', sid: 1 }]);
  again.socket.terminate();
});

test('a taken or blank name is refused, a request without a handler succeeds', async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  const { ask, socket } = await connect();
  await ask('LoginAuthReq', { account: 'lan' });
  await ask('CreateRoleReq', { roleName: '兰' });
  // The first name is taken by the role made just above, the second is nothing but blanks.
  for (const roleName of ['兰', '  ']) expect(await ask('CreateRoleReq', { roleName })).toMatchObject({ status: 612, message: null });
  expect(await ask('DelExpireAuxItemReq')).toMatchObject({ name: 'DelExpireAuxItemRes', status: 0 });
  vi.restoreAllMocks();
  socket.terminate();
});

test('the platform answers, and the switches change what it says', async () => {
  expect(await post('/plat/latestserver_sandbox.php')).toMatchObject({ code: 200, latestserver: { id: 3, name: '昆仑墟' } });
  await post('/plat/last.php?ac=add', { account: 'mei', sid: '2' });
  expect((await post('/plat/last.php?ac=getlastloginlist', { account: 'mei' })).lastloginserver).toMatchObject({ sid: 2 });
  // The control page takes JSON, so this can't go through `post`, which sends a form.
  await fetch(new URL('/control', sandbox.url), { method: 'POST', body: JSON.stringify({ maintain: true, refuse: { LoginAuthReq: 5 } }) });
  expect((await post('/plat/sid2serverdata_sandbox.php', { sid: '2' })).serverdata.maintain).toBe(true);
  const { ask, socket } = await connect();
  expect((await ask('LoginAuthReq', { account: 'mei' })).status).toBe(5);
  socket.terminate();
});

test('a damaged frame is refused, a broken socket ends alone, and other web pages are turned away', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const { ask, socket } = await connect();
  const opcode = protocol.opcodes.get('LoginAuthReq')!;
  // Listens before the frame is sent, so that the reply can't be missed.
  const reply = new Promise<Buffer>((done) => socket.once('message', done));
  // The opcode is split into its high and low byte. The 0, 9 behind it has to come back at the
  // same place in the reply, which ties the refusal to this request.
  socket.send(Buffer.from([opcode >> 8, opcode & 255, 0, 9, 0, 2, 0x0a, 0x7f])); // a text of 127 bytes that aren't there
  expect((await reply).subarray(2, 6)).toEqual(Buffer.from([0, 9, 0, 1]));
  const { host, port } = sandbox.state.servers[0]!;
  await breakSocket({ host, port });
  // Asked on the first connection, which has to go on working after both the damaged frame and the
  // other socket's break.
  expect((await ask('LoginAuthReq', { account: 'still there' })).status).toBe(0);
  // A browser posts `text/plain` to another origin without asking first, so the server itself has
  // to turn the request away by its `Origin`.
  const headers = { Origin: 'https://elsewhere.example', 'Content-Type': 'text/plain' };
  expect((await fetch(new URL('/control', sandbox.url), { method: 'POST', headers, body: '{"maintain": true}' })).status).toBe(403);
  const stranger = new WebSocket(`ws://${host}:${port}/`, { headers });
  // `ws` reports a refused upgrade as an `error` event with the status in its message.
  expect(await new Promise((done) => stranger.once('error', done))).toMatchObject({ message: expect.stringContaining('401') });
  vi.restoreAllMocks();
  socket.terminate();
});

test('everything on the resource list can be had, and no picture is ever missing', async () => {
  const get = async (path: string): Promise<Response> => fetch(new URL(`/resource/${path}`, sandbox.url));
  const list: ResFile = await (await get('default.res.json')).json();
  const keys = new Set(Object.values(list.groups!).flat());
  // Keys that a group names but the list doesn't describe; comparing with an empty array prints
  // them when the test fails.
  expect([...keys].filter((key) => !list.resources![key])).toEqual([]);
  // An entry is either the path itself or an object with a `url`.
  for (const row of Object.values(list.resources!)) expect((await get(typeof row === 'string' ? row : row.url)).status).toBe(200);
  for (const path of ['image/none/7_v_0123abcd.png', 'movieclip/player_1_runback2.png', 'map/1/5X3.jpg', 'map/1/mini_map.jpg'])
    expect((await get(path)).headers.get('content-type')).toMatch(/^image/);
  // The fallback is for pictures alone: a skin that doesn't exist is still a 404.
  expect((await get('custom_skins/none.exml')).status).toBe(404);
});
