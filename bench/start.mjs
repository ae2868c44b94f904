import { once } from 'node:events';
import { createServer } from 'node:http';
import { buildForOwnUse, importTypeScript } from '../tools/ownBuild.mjs';

const RUNS = 5;
const MOST_RUNS = 15;
const LARGEST = 5;
/** Milliseconds in which a quick player sees the chosen server, and taps "enter game". */
const PLAYER_LOOKS = 1000;
/** At most so many times the CPU time of the yardstick. */
const START_LIMIT = 2;
const ENTER_LIMIT = 2.5;
/** At most so many times what the sample's tables take: CPU time of the main thread, and the player's wait, in which they are read beside it. */
const TABLES_LIMIT = 1.3;
const TABLES_WAIT_LIMIT = 2.5;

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

/** CPU seconds of a page's main thread so far, to which a busy machine adds little. */
async function countWork(page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  return async () => (await session.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration').value;
}

/** A new player before the log-in panel. `tables`: the address of others than the sample's. */
async function openLogin(Game, tables) {
  let work;
  const game = await Game.open(async ({ state }, page) => {
    addRole(state);
    await page.addInitScript(watch);
    if (tables) await page.route('**/data/cnfgrp1.json', (route) => route.continue({ url: tables }));
    work = await countWork(page);
  });
  await game.page.waitForFunction('window.shownAt.login', null, { polling: 50 });
  return { game, work, login: { work: await work(), ...(await game.page.evaluate(readSteps, 'login')) } };
}

async function visit(Game) {
  const { game, work, login } = await openLogin(Game);
  const enter = game.enterServer.bind(game);
  game.enterServer = () => game.page.waitForTimeout(PLAYER_LOOKS).then(enter);
  await game.logIn('lan');
  await game.page.waitForFunction('window.shownAt.world', null, { polling: 50 });
  const world = { work: (await work()) - login.work, ...(await game.page.evaluate(readSteps, 'world')) };
  const yardstick = { work: await timeYardstick(game.page.context().browser()) };
  await game.close();
  return { login, world, yardstick };
}

/** Always the same work, in an empty page. */
async function timeYardstick(browser) {
  const page = await browser.newPage();
  const work = await countWork(page);
  await page.evaluate(() => {
    const text = JSON.stringify(Array.from({ length: 50_000 }, (_none, id) => ({ id, name: `row ${id}`, cost: [[id, 1]] })));
    for (let i = 0; i < 20; i++) JSON.parse(text);
  });
  const result = await work();
  await page.context().close();
  return result;
}

/** A busy machine only adds to a time: so the shortest of each count, and more are tried before it is called too slow. */
async function runUntilGood(run, isGood) {
  const results = [];
  while (results.length < RUNS || (results.length < MOST_RUNS && !isGood(results))) results.push(await run());
  return results;
}
/** How many times as much of something one part of the runs took as another. */
const ratio = (results, what, part, beside) => least(results, what, part) / least(results, what, beside);
const least = (results, what, part) => Math.min(...results.map((result) => result[part][what]));

function tell(line, isGood) {
  console.log(isGood ? line : `${line}  TOO SLOW`);
  if (!isGood) process.exitCode = 1;
}

/** The middle one of the waits, and the CPU time beside the yardstick's. */
function print(name, title, visits, part, limit) {
  const all = visits.map((one) => one[part]).sort((a, b) => a.total - b.total);
  const { total, steps } = all[all.length >> 1];
  const times = ratio(visits, 'work', part, 'yardstick');
  const work = `${least(visits, 'work', part).toFixed(2)} s of CPU time: ${times.toFixed(2)} times the yardstick's, at most ${limit}`;
  tell(`${name.padEnd(10)} ${title.padEnd(38)} ${total.toFixed(0).padStart(5)} ms  ${work}`, times <= limit);
  for (const { until, ms } of steps.sort((a, b) => b.ms - a.ms).slice(0, LARGEST)) console.log(`${ms.toFixed(0).padStart(16)} ms until ${until}`);
}

/**
 * From the page's first byte to the log-in panel, and from "enter game" to the world: the built client on loopback, each time in a new browser. What is
 * prepared while the player logs in counts as work of the second.
 */
export async function timeStart() {
  const Game = await importGame();
  await visit(Game); // the sandbox draws its pictures
  const isGood = (visits) => ratio(visits, 'work', 'login', 'yardstick') <= START_LIMIT && ratio(visits, 'work', 'world', 'yardstick') <= ENTER_LIMIT;
  const visits = await runUntilGood(() => visit(Game), isGood);
  print('start', 'from the first byte to the log-in panel', visits, 'login', START_LIMIT);
  print('enter', 'from "enter game" to the world', visits, 'world', ENTER_LIMIT);
}

async function timeLogin(Game, tables) {
  const { game, login } = await openLogin(Game, tables);
  await game.close();
  return login;
}

/** The log-in with the tables of a large game, beside that with the sample's, in turn. */
export async function timeTables() {
  const Game = await importGame();
  const { largeTables } = await importTypeScript('./bench/largeTables.ts');
  const file = Buffer.from(largeTables());
  const server = createServer((_request, response) => response.end(file)).listen(0, '127.0.0.1');
  await once(server, 'listening');
  const large = `http://127.0.0.1:${server.address().port}/`;
  await timeLogin(Game);
  const work = (runs) => ratio(runs, 'work', 'large', 'sample');
  const wait = (runs) => ratio(runs, 'total', 'large', 'sample');
  const isGood = (runs) => work(runs) <= TABLES_LIMIT && wait(runs) <= TABLES_WAIT_LIMIT;
  const runs = await runUntilGood(async () => ({ sample: await timeLogin(Game), large: await timeLogin(Game, large) }), isGood);
  server.close();
  const title = `log-in with ${(file.length / 1e6).toFixed(0)} MB of tables`;
  const beside = `with the sample's ${least(runs, 'total', 'sample').toFixed(0)} ms: ${wait(runs).toFixed(2)} times, at most ${TABLES_WAIT_LIMIT}`;
  const line = `tables     ${title.padEnd(38)} ${least(runs, 'total', 'large').toFixed(0).padStart(5)} ms  ${beside}`;
  tell(`${line}; CPU time of the main thread ${work(runs).toFixed(2)} times, at most ${TABLES_LIMIT}`, isGood(runs));
}
