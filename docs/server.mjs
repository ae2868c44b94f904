// node docs/server.mjs FOLDER [PORT]: a game server to start from. It serves the built client (dist/) with the game in FOLDER, as
// `npm run content -- FOLDER` writes it, and knows enough to log in, fight in the field, talk and read a mail. docs/connecting.md explains each step.
import { randomUUID } from 'node:crypto';
import { readFileSync } from 'node:fs';
import { readFile } from 'node:fs/promises';
import { createServer } from 'node:http';
import path from 'node:path';
import { text } from 'node:stream/consumers';
import protobuf from 'protobufjs';
import { WebSocketServer } from 'ws';

const folder = process.argv[2] ?? 'mygame';
const port = Number(process.argv[3] ?? 8400);
const client = process.env.CLIENT_DIST ?? 'dist';
const now = () => Math.floor(Date.now() / 1000);

// The page: the built one, with the settings of this host before its scripts.
const settings = { PLAT_URL: 'plat/', MANAGER_URL: 'manager/', PLAT_NAME: 'mygame', RESOURCE_ROOT: '', DEV_PLAT: true };
const page = async () =>
  (await readFile(path.join(client, 'index.html'), 'utf8')).replace(
    '</head>',
    () => `<script>window.SERVER_CNF = ${JSON.stringify(settings)}</script></head>`,
  );
const types = { '.html': 'text/html', '.js': 'text/javascript', '.json': 'application/json', '.png': 'image/png', '.jpg': 'image/jpeg' };
async function file(name) {
  if (name === '/') return page();
  const root = path.resolve(name.startsWith('/resource/') ? folder : client);
  const place = path.join(root, decodeURIComponent(name));
  return place.startsWith(root + path.sep) ? readFile(place) : Promise.reject(new Error('outside'));
}

// The platform's services: form posts, answered with JSON. What is not listed says yes.
const server = { id: 1, name: '一区', host: '127.0.0.1', port };
const services = (form) => ({
  remoteresver_mygame: { remoteresver: {} },
  latestserver_mygame: { latestserver: server },
  serverlist_mygame: { serverlist: [server] },
  sid2serverdata_mygame: { serverdata: server },
  userproto: { content: '玩这个游戏之前，请先同意它的规则。' },
  wxopenid: { openid: `open-${form.js_code}`, session_key: 'secret' }, // a real platform asks the mini-game's host whom the code names
});

async function serve(request, response) {
  const [url] = request.url.split('?');
  if (request.method === 'POST') {
    const form = Object.fromEntries(new URLSearchParams(await text(request)));
    const answer = { code: 200, ...services(form)[path.basename(url, '.php')] };
    return response.writeHead(200, { 'Content-Type': types['.json'], 'Access-Control-Allow-Origin': '*' }).end(JSON.stringify(answer));
  }
  const body = await file(url).catch(() => null);
  response.writeHead(body ? 200 : 404, { 'Content-Type': types[path.extname(url) || '.html'] ?? 'application/octet-stream' }).end(body);
}
const http = createServer((request, response) => void serve(request, response).catch(() => response.destroy())); // whoever asked has gone

// The messages, from the game's own tables: the text of each schema file, and the opcodes of its messages.
const table = (group, name) => JSON.parse(readFileSync(path.join(folder, 'resource/data', group), 'utf8'))[name];
const schema = new protobuf.Root();
const opcodes = {};
for (const { text: proto, ops } of Object.values(table('cnfgrp1.json', 'protos'))) {
  protobuf.parse(proto, schema, { keepCase: true });
  Object.assign(opcodes, ops);
}
const names = Object.fromEntries(Object.entries(opcodes).map(([name, opcode]) => [opcode, name]));

// Frames: opcode, sequence, (from the server: status,) length of the body, each in 16 bits, high byte first.
function send(socket, name, fields = {}, sequence = 0, status = 0) {
  const type = schema.lookupType(name);
  const body = status ? Buffer.alloc(0) : type.encode(type.fromObject(fields)).finish();
  const header = Buffer.alloc(8);
  [opcodes[name], sequence, status, body.length].forEach((value, i) => header.writeUInt16BE(value, 2 * i));
  socket.send(Buffer.concat([header, body]));
}
function receive(socket, frame) {
  const name = names[frame.readUInt16BE(0)];
  const type = schema.lookupType(name);
  const message = type.toObject(type.decode(frame.subarray(6)), { longs: Number, defaults: true });
  const sequence = frame.readUInt16BE(2);
  const reply = handlers[name]?.(message, socket) ?? {};
  const isRefused = typeof reply === 'number';
  if (sequence) send(socket, name.replace(/Req$/, 'Res'), isRefused ? {} : reply, sequence, isRefused ? reply : 0); // 0: nobody waits for it
}

// What the game does. A number refuses the request with that status; a request without a line here gets an empty success.
const roles = []; // of all accounts, until this process ends
/** Life, attack, defence and speed, by the numbers in src/ids/attrTypes.ts. Without them every fight is lost. */
const attrs = Object.entries({ 1: 2600, 2: 320, 3: 160, 6: 40 }).map(([ck, cv]) => ({ ck, cv }));
const briefOf = ({ roleId, roleName, lv }) => ({ roleId, roleName, lv });
const mail = { id: 1, status: 0, buildDate: now(), fromBg: true, title: '欢迎', content: '你的服务器已经在运行了。' };
const handlers = {
  LoginAuthReq: ({ account, param2: openId }, socket) => {
    socket.account = account || openId; // a real server takes whom the channel names for the token; mini-games send no account
    if (!socket.account) return 1;
    return { roles: roles.filter((role) => role.account === socket.account).map(briefOf) };
  },
  CreateRoleReq: ({ roleName, career }, { account }) => {
    if (!account || !roleName.trim() || roles.some((role) => role.roleName === roleName)) return 1; // the client sends what was typed
    const roleId = server.id * 2 ** 32 + roles.length + 1; // the upper half names the server
    const role = { account, roleId, roleName, career, lv: 30, token: randomUUID() };
    roles.push(role);
    return { info: briefOf(role) };
  },
  RoleLoginReq: ({ roleId }, socket) => {
    const role = roles.find((one) => one.roleId === roleId && one.account === socket.account);
    if (!role) return 1;
    const { roleName: name, career, lv, token } = role;
    send(socket, 'RoleInfoNty', { id: roleId, name, career, lv, mapId: 1, createTime: now(), attrs }); // before the reply, on which the world is built
    send(socket, 'ChatServerInfoNty', { key: String(roleId), token });
    send(socket, 'MailNumNotify', { unread: 1 });
    send(socket, 'FuncForenoticeRewardNty', { gifts: [136, 152, 307, 354] }); // these functions are open: the field announces the next one
    return {};
  },
  ServerTimeReq: () => ({ serverTime: now() }),
  MailListReq: (_, socket) => send(socket, 'MailListNty', { msgs: [mail] }),
  CheckMailReq: ({ id }) => ({ id }),
  ChatLoginReq: ({ token }, socket) => {
    socket.role = roles.find((role) => role.token === token);
    return socket.role ? {} : 1;
  },
  TalkReq: ({ channelType: type, chatContent }, { role }) => {
    if (!role) return 1;
    const sender = { id: role.roleId, name: role.roleName, career: role.career };
    for (const other of chat.clients) if (other.role) send(other, 'ChatNotify', { msgs: [{ type, sender, chatContent, tick: now() }] });
    return {};
  },
};

// The game's socket, and that of the chat on the next port.
const game = new WebSocketServer({ server: http });
const chat = new WebSocketServer({ port: port + 1, host: server.host });
function welcome(socket) {
  socket.on('error', (error) => console.error(error.message)); // a damaged frame ends this socket, and nothing else
  socket.on('message', (frame) => {
    try {
      receive(socket, frame);
    } catch (error) {
      console.error(error);
      socket.terminate(); // whoever sends damaged frames is no client
    }
  });
}
for (const line of [game, chat]) line.on('connection', welcome);
http.listen(port, server.host, () => console.log(`http://${server.host}:${port}/`));
