import { buildForOwnUse, importTypeScript } from '../tools/ownBuild.mjs';

const RUNS = 5;
const LARGEST = 5;

/** Runs in the page: notes the first frame that shows the log-in panel. */
function watch() {
  const shows = (node) => node.visible && (node.name === 'accountInput' || node.children.some(shows));
  const look = () => (window.stage && shows(window.stage) ? (window.loginShownAt = performance.now()) : requestAnimationFrame(look));
  look();
}

/** Runs in the page. A step ends when a file or an answer has come, and is named after it. */
function readSteps() {
  const [{ responseStart }] = performance.getEntriesByType('navigation');
  const came = performance.getEntriesByType('resource').filter(({ responseEnd }) => responseEnd < window.loginShownAt);
  const ends = came.map(({ name, responseEnd }) => ({ until: new URL(name).pathname, at: responseEnd })).sort((a, b) => a.at - b.at);
  ends.push({ until: 'the panel is shown', at: window.loginShownAt });
  return {
    total: window.loginShownAt - responseStart,
    steps: ends.map(({ until, at }, i) => ({ until, ms: at - (ends[i - 1]?.at ?? responseStart) })),
  };
}

async function visit(Game) {
  const game = await Game.open((_sandbox, page) => page.addInitScript(watch));
  await game.page.waitForFunction('window.loginShownAt', null, { polling: 200 });
  const result = await game.page.evaluate(readSteps);
  await game.close();
  return result;
}

/** From the page's first byte to the log-in panel: the built client on loopback, each time in a new browser. */
export async function timeStart() {
  await buildForOwnUse();
  const { Game } = await importTypeScript('./testing/browser/game.ts');
  await visit(Game); // the sandbox draws its pictures
  const visits = [];
  while (visits.length < RUNS) visits.push(await visit(Game));
  const { total, steps } = visits.sort((a, b) => a.total - b.total)[RUNS >> 1];
  console.log(`${'start'.padEnd(10)} ${'from the first byte to the log-in panel'.padEnd(38)} ${total.toFixed(0).padStart(5)} ms`);
  for (const { until, ms } of steps.sort((a, b) => b.ms - a.ms).slice(0, LARGEST)) console.log(`${ms.toFixed(0).padStart(16)} ms until ${until}`);
}
