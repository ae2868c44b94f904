// npm run check [-- FOLDER ...]: format, lint, types and load order; with folders only what concerns them.
import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';

const only = process.argv.slice(2).map((folder) => (existsSync(folder) ? folder : `src/${folder}`));
const everywhere = ['src', 'testing', 'sandbox', 'content', 'tools', 'bench'];
const where = only.length ? only : everywhere;
const concerns = (line) => !only.length || only.some((folder) => line.includes(folder));
const beyondClient = (line) => concerns(line) && !/^(src\/| )/.test(line); // the client's own errors are told once

/** Runs a tool and prints the lines that concern us; a tool that fails without naming a file fails the check too. */
async function run(name, command, args, wanted = () => true) {
  const { failed, output } = await new Promise((done) =>
    execFile(command, args, { maxBuffer: 1 << 28 }, (error, out, err) => done({ failed: !!error, output: `${out}${err}` || (error?.message ?? '') })),
  );
  if (!failed) return true;
  const all = output.trimEnd().split('\n');
  const lines = all.some((line) => /\.(ts|mjs)\b/.test(line)) ? all.filter(wanted) : all;
  if (lines.length) console.log(`-- ${name}\n${lines.join('\n')}`);
  return !lines.length;
}
const bin = (tool) => `node_modules/.bin/${tool}`;
const hasMessages = await run('messages', 'node', ['tools/messageTypes.mjs']);
const good = await Promise.all([
  run('format (npm run format)', bin('oxfmt'), ['--check', ...where]),
  run('lint', bin('oxlint'), ['--type-aware', ...where]),
  run('types', bin('tsc'), ['--pretty', 'false'], concerns),
  run('types of the tools', bin('tsc'), ['--pretty', 'false', '-p', 'tsconfig.node.json'], beyondClient),
  run('load order', 'node', ['tools/loadOrder.mjs', 'src'], concerns),
]);
process.exitCode = hasMessages && good.every(Boolean) ? 0 : 1;
