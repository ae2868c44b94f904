/*
 * Answers each HTTP request in one pass: the origin is checked, the path and method choose a
 * source, and the result is written out. A source returns null for what it doesn't have, which
 * becomes a 404, and whatever it throws becomes a 500. The switches in the shared state are
 * changed through the control path and read by later requests for the page and the services.
 */
import { readFile } from 'node:fs/promises';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import path from 'node:path';
import { text } from 'node:stream/consumers';
import { type Answer, answerAs, json } from './answers';
import { findResource } from './resources';
import { callService } from './services';
import { tellSwitched } from './handlers';
import type { State, Switches } from './state';

/** The page's own settings: where this sandbox answers as the platform. */
const settings = { PLAT_URL: '/plat/', MANAGER_URL: '/manager/', PLAT_NAME: 'sandbox', RESOURCE_ROOT: '', DEV_PLAT: true, QR_CODE: 'follow' };

/** Whether a page of this machine asks, or no page at all: others may neither steer the sandbox nor play in it. */
export function isFromHere({ headers: { origin } }: IncomingMessage): boolean {
  // A browser sends the text "null" for an opaque origin, which is not empty and so fails the
  // pattern.
  return !origin || /^https?:\/\/(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(origin);
}

/** The page with the built client, the data and the platform's web services. */
export function serveHttp(state: State, dist: string): Server {
  return createServer((request, response) => {
    if (!isFromHere(request)) return void response.writeHead(403).end();
    answer(request, state, dist).then(
      (found) => reply(response, found),
      (error: unknown) => {
        console.error('sandbox:', request.url, error);
        response.writeHead(500).end();
      },
    );
  });
}

function reply(response: ServerResponse, found: Answer | null): void {
  if (found) response.writeHead(200, { 'Content-Type': found.type, 'Cache-Control': 'no-cache' }).end(found.body);
  else response.writeHead(404).end();
}

async function answer(request: IncomingMessage, state: State, dist: string): Promise<Answer | null> {
  const url = new URL(request.url ?? '/', 'http://sandbox');
  const name = decodeURIComponent(url.pathname).slice(1);
  // This comes before the general POST branch, so the switches can still be changed while the
  // services are down. Any method but POST passes an empty change and just reads them.
  if (name === 'control') return json(control(state, request.method === 'POST' ? JSON.parse(await text(request)) : {}));
  if (request.method === 'POST') return post(url, await text(request), state);
  if (name === '') return page(dist, { ...settings, ...state.switches.page });
  return name.startsWith('resource/') ? findResource(name.slice('resource/'.length)) : builtFile(dist, name);
}

async function post(url: URL, body: string, state: State): Promise<Answer | null> {
  // With the services down, each call to them gets a 404.
  return state.switches.servicesDown ? null : json(callService(url, Object.fromEntries(new URLSearchParams(body)), state));
}

/** The switches after the change; `{"cut": true}` ends all game connections once. */
function control(state: State, { cut, ...change }: Partial<Switches> & { cut?: boolean }): Switches {
  // A given switch replaces its old value whole: a new stall list is not merged with the last one.
  // Since cut is split off first, it is never stored.
  Object.assign(state.switches, change);
  if (Object.keys(change).length) for (const player of state.players) if (player.inWorld && player.line === 'game') tellSwitched(player);
  if (cut) for (const player of state.players) player.wire.cut();
  return state.switches;
}

async function page(dist: string, serverCnf: object): Promise<Answer> {
  const html = await readFile(path.join(dist, 'index.html'), 'utf8');
  // A "<" inside a setting would let "</script>" end the element early; the escape reads as the
  // same character in JavaScript.
  const script = `<script>window.SERVER_CNF = ${JSON.stringify(serverCnf).replaceAll('<', '\\u003c')};</script>`;
  // The replacement is a function because "$" sequences in a plain string would be expanded by
  // replace.
  return answerAs(
    'index.html',
    html.replace('</head>', () => `${script}</head>`),
  );
}
async function builtFile(dist: string, name: string): Promise<Answer | null> {
  const file = path.resolve(dist, name);
  // The separator at the end keeps out a sibling folder whose name merely begins like dist.
  if (!file.startsWith(path.resolve(dist) + path.sep)) return null;
  return readFile(file).then(
    (body) => answerAs(name, body),
    () => null,
  );
}
