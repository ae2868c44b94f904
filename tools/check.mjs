// npm run check [-- FOLDER ...]: format, lint, types, load order and badges; with folders the first three look only there.
import { execFile } from 'node:child_process';
import { folders, named } from './folders.mjs';

const beyondClient = (fault) => !fault.startsWith('src/'); // the client's own errors are told once

/** Runs a tool and prints the faults that are wanted; a tool that fails without naming a file fails the check too. */
async function run(name, command, args, wanted = () => true) {
  const { failed, output } = await new Promise((done) =>
    execFile(command, args, { maxBuffer: 1 << 28 }, (error, out, err) => done({ failed: !!error, output: `${out}${err}` || (error?.message ?? '') })),
  );
  if (!failed) return true;
  const all = output.trimEnd().split(/\n(?! )/); // what is indented belongs to the line before
  const faults = all.some((line) => /\.(ts|mjs)\b/.test(line)) ? all.filter(wanted) : all;
  if (faults.length) console.log(`-- ${name}\n${faults.join('\n')}`);
  return !faults.length;
}
const bin = (tool) => `node_modules/.bin/${tool}`;
const allTypes = () => [
  run('types', bin('tsc'), ['--pretty', 'false']),
  run('types of the tools', bin('tsc'), ['--pretty', 'false', '-p', 'tsconfig.node.json'], beyondClient),
];
const hasMessages = await run('messages', 'node', ['tools/messageTypes.mjs']);
const good = await Promise.all([
  run('format (npm run format)', bin('oxfmt'), ['--check', ...folders]),
  // The linter can tell the type errors of a few folders by itself, and a broken file elsewhere doesn't hide them.
  run(named.length ? 'lint and types' : 'lint', bin('oxlint'), ['--type-aware', ...(named.length ? ['--type-check'] : []), ...folders]),
  run('load order', 'node', ['tools/loadOrder.mjs', 'src']),
  run('badges', 'node', ['tools/badges.mjs']),
  ...(named.length ? [] : allTypes()),
]);
process.exitCode = hasMessages && good.every(Boolean) ? 0 : 1;
