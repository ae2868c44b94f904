// npm run browser -- NAME ...: those browser tests; npm run browser -- script.mjs: a script that plays the game, such as
//   export default async (Game) => { const game = await Game.enterWorld(); await game.find('taskGrp'); await game.picture('world.png'); await game.close(); };
import { spawnSync } from 'node:child_process';
import { pathToFileURL } from 'node:url';
import { buildForOwnUse, importTypeScript } from './ownBuild.mjs';
import { scriptOf } from './scriptOf.mjs';

const wanted = process.argv.slice(2);
await buildForOwnUse();

if (wanted[0]?.endsWith('.mjs')) {
  const { default: play } = await import(pathToFileURL(wanted[0]).href);
  const { Game } = await importTypeScript('./testing/browser/game.ts');
  await play(Game);
  process.exit(0);
}
const args = [scriptOf('vitest'), 'run', '--config', 'testing/browser/vitest.config.mjs', ...wanted];
const tests = spawnSync(process.execPath, args, { stdio: 'inherit' });
process.exitCode = tests.status ?? 1;
