// npm run check [-- FOLDER ...]: format, lint, types and load order; with folders only what concerns them.
import { spawnSync } from 'node:child_process';
import { existsSync } from 'node:fs';

const only = process.argv.slice(2).map((folder) => (existsSync(folder) ? folder : `src/${folder}`));
const everywhere = ['src', 'testing', 'sandbox', 'content', 'tools', 'bench'];
const where = only.length ? only : everywhere;
const concerns = (line) => !only.length || only.some((folder) => line.includes(folder));
const beyondClient = (line) => concerns(line) && !/^(src\/| )/.test(line); // the client's own errors are told once

/** Runs a tool and prints the lines that concern us; a tool that fails without naming a file fails the check too. */
function run(name, command, args, wanted) {
  const { status, stdout, stderr } = spawnSync(command, args, { encoding: 'utf8', maxBuffer: 1 << 28 });
  if (!status) return true;
  const lines = `${stdout}${stderr}`
    .trimEnd()
    .split('\n')
    .filter((line) => !wanted || wanted(line));
  if (wanted && !lines.length) return true;
  console.log(`-- ${name}\n${lines.join('\n')}`);
  return false;
}
const bin = (tool) => `node_modules/.bin/${tool}`;
const good = [
  run('messages', 'node', ['tools/messageTypes.mjs']),
  run('format (npm run format)', bin('oxfmt'), ['--check', ...where]),
  run('lint', bin('oxlint'), ['--type-aware', ...where]),
  run('types', bin('tsc'), ['--pretty', 'false'], concerns),
  run('types of the tools', bin('tsc'), ['--pretty', 'false', '-p', 'tsconfig.node.json'], beyondClient),
  run('load order', 'node', ['tools/loadOrder.mjs', 'src'], concerns),
];
process.exitCode = good.every(Boolean) ? 0 : 1;
