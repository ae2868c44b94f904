// npm run check [-- FOLDER ...]: format, lint, types, load order, lists, badges and texts; with folders the first three look only there.
import { execFile } from 'node:child_process';
import { folders, named } from './folders.mjs';
import { scriptOf } from './scriptOf.mjs';

const beyondClient = (fault) => !fault.startsWith('src/'); // the client's own errors are told once

/** Runs a tool and prints the faults that are wanted; a tool that fails without naming a file fails the check too. */
async function run(name, script, args, wanted = () => true) {
  const { failed, output } = await new Promise((done) =>
    execFile(process.execPath, [script, ...args], { maxBuffer: 1 << 28 }, (error, out, err) =>
      done({ failed: !!error, output: `${out}${err}` || (error?.message ?? '') }),
    ),
  );
  if (!failed) return true;
  const all = output.trimEnd().split(/\n(?! )/); // what is indented belongs to the line before
  const faults = all.some((line) => /\.(ts|mjs)\b/.test(line)) ? all.filter(wanted) : all;
  if (faults.length) console.log(`-- ${name}\n${faults.join('\n')}`);
  return !faults.length;
}
const allTypes = () => [
  run('types', scriptOf('tsc'), ['--pretty', 'false']),
  run('types of the tools', scriptOf('tsc'), ['--pretty', 'false', '-p', 'tsconfig.node.json'], beyondClient),
];
const hasMessages = await run('messages', 'tools/messageTypes.mjs', []);
const good = await Promise.all([
  run('format (npm run format)', scriptOf('oxfmt'), ['--check', ...folders]),
  // The linter can tell the type errors of a few folders by itself, and a broken file elsewhere doesn't hide them.
  run(named.length ? 'lint and types' : 'lint', scriptOf('oxlint'), ['--type-aware', ...(named.length ? ['--type-check'] : []), ...folders]),
  run('load order', 'tools/loadOrder.mjs', ['src']),
  run('lists', 'tools/lists.mjs', []),
  run('badges', 'tools/badges.mjs', []),
  run('texts', 'tools/texts.mjs', []),
  ...(named.length ? [] : allTypes()),
]);
process.exitCode = hasMessages && good.every(Boolean) ? 0 : 1;
