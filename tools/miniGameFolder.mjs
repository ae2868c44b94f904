import { spawnSync } from 'node:child_process';
import { copyFileSync, existsSync, readdirSync, statSync } from 'node:fs';
import path from 'node:path';
import { scriptOf } from './scriptOf.mjs';

const KB = 1024;
/** What hosts take. */
const FIRST_PACKAGE = 4096 * KB;
const ALL_PACKAGES = 20480 * KB;

const gameJson = { deviceOrientation: 'portrait', subpackages: [{ name: 'main', root: 'main/' }] };
const START = "require('./settings.js');\nrequire('./client.js');\n";

/** Makes the built scripts a folder that a mini-game host's tools open, and checks what only such a host would complain about. */
export const miniGameFolder = () => ({
  name: 'mini-game-folder',
  /** What the renderer would add on a page. */
  load: (id) => (/pixi\.js.*(browser|webworker)All\.mjs$/.test(id) ? 'export {};' : null),
  generateBundle() {
    this.emitFile({ type: 'asset', fileName: 'game.json', source: JSON.stringify(gameJson, null, 2) });
    this.emitFile({ type: 'asset', fileName: 'game.js', source: START });
  },
  writeBundle({ dir }, files) {
    const settings = path.join(dir, 'settings.js');
    if (!existsSync(settings)) copyFileSync('sandbox/miniGameSettings.js', settings);
    const scripts = Object.keys(files).filter((file) => file.endsWith('.js'));
    const faults = [...sizeFaults(dir), ...unknownNames(scripts.map((file) => path.join(dir, file)))];
    if (faults.length) this.error(faults.join('\n'));
  },
});

function sizeFaults(dir) {
  const files = readdirSync(dir, { recursive: true }).map((file) => ({ file, bytes: statSync(path.join(dir, file)).size }));
  const sum = (some) => some.reduce((total, { bytes }) => total + bytes, 0);
  const all = sum(files);
  const first = sum(files.filter(({ file }) => !file.startsWith('main')));
  const tell = (what, bytes, limit) => (bytes > limit ? [`${what} ${Math.ceil(bytes / KB)} KB, and hosts take ${limit / KB}`] : []);
  return [...tell('the first package has', first, FIRST_PACKAGE), ...tell('all packages together have', all, ALL_PACKAGES)];
}

/**
 * A browser's name that no host has would end the game where it is used, and perhaps only there. `hostNames.json` lists those that hosts have,
 * and those that the packages ask for first or mention in what the client never calls.
 */
function unknownNames(scripts) {
  const args = [scriptOf('oxlint'), '--no-ignore', '--format', 'unix', '--config', 'tools/hostNames.json', ...scripts];
  const { status, stdout, stderr } = spawnSync(process.execPath, args, { encoding: 'utf8', maxBuffer: 1 << 28 });
  if (!status) return [];
  const found = [...stdout.matchAll(/([\w/]+\.js):\d+:\d+: ('[^']+' is not defined)/g)].map(
    ([, file, fault]) => `${path.basename(file)}: ${fault} in mini-game hosts`,
  );
  return found.length ? [...new Set(found)] : [stdout + stderr];
}
