/*
 * Starts the documents' server as a process of its own on a temporary folder and talks to it over
 * bare sockets. Both tests share that one server and the roles it holds, so they use different
 * accounts.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { protocolTables } from '../sandbox/data/protocol';
import { breakSocket, connectBare } from './bareClient';
import { type OwnServer, startOwnServer } from './ownServer';

const folder = mkdtempSync(path.join(tmpdir(), 'own-server-'));
let server: OwnServer;

/** The server of the documents, with the schema alone. */
beforeAll(async () => {
  const data = path.join(folder, 'resource/data');
  mkdirSync(data, { recursive: true });
  // The schema has to be on disk before the server starts with this folder.
  writeFileSync(path.join(data, 'cnfgrp1.json'), JSON.stringify({ protos: protocolTables().protos }));
  server = await startOwnServer(folder);
});
afterAll(() => {
  server.process.kill();
  rmSync(folder, { recursive: true });
});

test('each player of a mini-game has a role of his own, which a damaged frame of somebody else leaves alone', async () => {
  const logIn = async (openId: string): Promise<{ roleName: string }[]> => {
    const { ask, socket } = await connectBare(server);
    const { roles } = (await ask('LoginAuthReq', { account: '', param2: openId })).message;
    // The roles returned are those from before this creation, so a first login gives an empty list
    // and only the next one shows the new role.
    if (!roles.length) await ask('CreateRoleReq', { roleName: `role of ${openId}`, career: 1 });
    socket.terminate();
    return roles;
  };
  expect(await logIn('a')).toEqual([]);
  expect(await logIn('b')).toEqual([]);
  await breakSocket(server);
  await breakSocket({ ...server, port: server.port + 1 }); // the chat's
  // Asked after both sockets were broken: the server still answers, and b gets his own role, not
  // a's.
  expect(await logIn('b')).toMatchObject([{ roleName: 'role of b' }]);
});

test('a blank name makes no role, nor does one that somebody has', async () => {
  const { ask, socket } = await connectBare(server);
  await ask('LoginAuthReq', { account: 'yun' });
  const statuses = [];
  // One after the other, since the second `云` is refused only once the first has its role. Status
  // 0 is success, 1 a refusal.
  for (const roleName of ['  ', '云', '云']) statuses.push((await ask('CreateRoleReq', { roleName, career: 1 })).status);
  expect(statuses).toEqual([1, 0, 1]);
  socket.terminate();
});
