import { once } from 'node:events';
import { createServer } from 'node:http';
import { buildForOwnUse, importTypeScript } from '../tools/ownBuild.mjs';

const RUNS = 5;
const MOST_RUNS = 15;
const LARGEST = 5;
/** Milliseconds in which a quick player sees the chosen server, and taps "enter game". */
const PLAYER_LOOKS = 1000;
const TABLES_LIMIT = 1.2;

/** A role for which every function is open. */
export function addRole(state) {
  const [server] = state.servers;
  const role = { roleId: server.id * 2 ** 32 + 1, roleName: '兰若', career: 2, lv: 60, server, loginout_time: 0 };
  Object.assign(state.account('lan'), { roles: [role], lastServer: server });
  return { account: 'lan', server };
}

/** Runs in the page: notes the first frames that show the log-in panel and the world, and the last tap. */
function watch() {
  performance.setResourceTimingBufferSize(5000);
  window.shownAt = {};
  window.addEventListener('pointerdown', () => (window.tappedAt = performance.now()), true);
  const signs = { login: (node) => node.name === 'accountInput', world: (node) => node.pskinName === 'mainBattleUISkin' && node.skinComplete };
  const shows = (node, isIt) => node.visible && (isIt(node) || node.children.some((child) => shows(child, isIt)));
  const look = () => {
    const next = ['login', 'world'].find((name) => !window.shownAt[name]);
    if (window.stage && shows(window.stage, signs[next])) window.shownAt[next] = performance.now();
    if (!window.shownAt.world) requestAnimationFrame(look);
  };
  look();
}

/** Runs in the page. A step ends when a file or an answer has come, and is named after it. */
function readSteps(place) {
  const [{ responseStart }] = performance.getEntriesByType('navigation');
  const from = place === 'login' ? responseStart : window.tappedAt;
  const to = window.shownAt[place];
  const came = performance.getEntriesByType('resource').filter(({ responseEnd }) => responseEnd > from && responseEnd < to);
  const ends = came.map(({ name, responseEnd }) => ({ until: new URL(name).pathname, at: responseEnd })).sort((a, b) => a.at - b.at);
  ends.push({ until: 'it is shown', at: to });
  return { total: to - from, steps: ends.map(({ until, at }, i) => ({ until, ms: at - (ends[i - 1]?.at ?? from) })) };
}

async function importGame() {
  await buildForOwnUse();
  const { Game } = await importTypeScript('./testing/browser/game.ts');
  Game.atFullSpeed = true;
  return Game;
}

async function visit(Game) {
  const game = await Game.open(({ state }, page) => {
    addRole(state);
    return page.addInitScript(watch);
  });
  const enter = game.enterServer.bind(game);
  game.enterServer = () => game.page.waitForTimeout(PLAYER_LOOKS).then(enter);
  await game.logIn('lan');
  await game.page.waitForFunction('window.shownAt.world', null, { polling: 200 });
  const result = { login: await game.page.evaluate(readSteps, 'login'), world: await game.page.evaluate(readSteps, 'world') };
  await game.close();
  return result;
}

function print(name, title, all) {
  const { total, steps } = all.sort((a, b) => a.total - b.total)[all.length >> 1];
  console.log(`${name.padEnd(10)} ${title.padEnd(38)} ${total.toFixed(0).padStart(5)} ms`);
  for (const { until, ms } of steps.sort((a, b) => b.ms - a.ms).slice(0, LARGEST)) console.log(`${ms.toFixed(0).padStart(16)} ms until ${until}`);
}

/** From the page's first byte to the log-in panel, and from "enter game" to the world: the built client on loopback, each time in a new browser. */
export async function timeStart() {
  const Game = await importGame();
  await visit(Game); // the sandbox draws its pictures
  const visits = [];
  while (visits.length < RUNS) visits.push(await visit(Game));
  print(
    'start',
    'from the first byte to the log-in panel',
    visits.map(({ login }) => login),
  );
  print(
    'enter',
    'from "enter game" to the world',
    visits.map(({ world }) => world),
  );
}

/** CPU seconds of the page's main thread until the log-in panel. `tables`: the address of others than the sample's. */
async function timeLogin(Game, tables) {
  let session;
  const game = await Game.open(async (_sandbox, page) => {
    await page.addInitScript(watch);
    if (tables) await page.route('**/data/cnfgrp1.json', (route) => route.continue({ url: tables }));
    session = await page.context().newCDPSession(page);
    await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  });
  await game.page.waitForFunction('window.shownAt.login', null, { polling: 50 });
  const { metrics } = await session.send('Performance.getMetrics');
  await game.close();
  return metrics.find(({ name }) => name === 'TaskDuration').value;
}

/**
 * The log-in with the tables of a large game, beside that with the sample's, in turn. A busy machine only adds to a time, above all with the frames in which
 * both wait: so the shortest of each count, and more are tried before it is called too slow.
 */
export async function timeTables() {
  const Game = await importGame();
  const { largeTables } = await importTypeScript('./bench/largeTables.ts');
  const file = Buffer.from(largeTables());
  const server = createServer((_request, response) => response.end(file)).listen(0, '127.0.0.1');
  await once(server, 'listening');
  await timeLogin(Game);
  let large = Infinity;
  let sample = Infinity;
  for (let run = 0; run < RUNS || (run < MOST_RUNS && large / sample > TABLES_LIMIT); run++) {
    sample = Math.min(sample, await timeLogin(Game));
    large = Math.min(large, await timeLogin(Game, `http://127.0.0.1:${server.address().port}/`));
  }
  server.close();
  const times = large / sample;
  const title = `log-in with ${(file.length / 1e6).toFixed(0)} MB of tables`;
  const line = `tables     ${title.padEnd(38)} ${large.toFixed(2).padStart(5)} s   with the sample's ${sample.toFixed(2)} s: ${times.toFixed(2)} times, at most ${TABLES_LIMIT}`;
  console.log(times <= TABLES_LIMIT ? line : `${line}  TOO SLOW`);
  if (times > TABLES_LIMIT) process.exitCode = 1;
}
