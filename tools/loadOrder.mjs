// node tools/loadOrder.mjs [FOLDER]: finds the import cycles that break at start-up. A cycle is harmless unless a module
// uses another one of it while it loads (`extends`, a static field, a top-level call).
import { createHash } from 'node:crypto';
import fs from 'node:fs';
import path from 'node:path';
import { moduleImports } from './moduleImports.mjs';

const CACHE = 'node_modules/.cache/imports.json';
/** Base classes of readers and managers. Their first subclass would break the order, and its author would not know why. */
const BASE = /(Base|Table)(Cfg|Mgr)\.ts$/;
const HUB = /[\\/]common[\\/](UI|Common)Util\.ts$/;
const root = path.resolve(process.argv[2] ?? 'src');
const sources = fs.readdirSync(root, { recursive: true }).filter((file) => /(?<!\.d)\.ts$/.test(file));
const files = new Set(sources.map((file) => path.join(root, file)));
const tool = fs.readFileSync(new URL('./moduleImports.mjs', import.meta.url));
const known = readCache();
const modules = new Map([...files].map((file) => [file, readModule(file)]));
writeCache();

function readCache() {
  try {
    return JSON.parse(fs.readFileSync(CACHE, 'utf8'));
  } catch {
    return {};
  }
}

function writeCache() {
  fs.mkdirSync(path.dirname(CACHE), { recursive: true });
  fs.writeFileSync(`${CACHE}.${process.pid}`, JSON.stringify(Object.fromEntries([...modules.values()].map(({ hash, found }) => [hash, found]))));
  fs.renameSync(`${CACHE}.${process.pid}`, CACHE); // others may be reading it
}

function readModule(file) {
  const text = fs.readFileSync(file, 'utf8');
  const hash = createHash('sha1').update(tool).update(text).digest('base64');
  const found = known[hash] ?? moduleImports(file, text);
  const resolved = (names) => new Set(names.flatMap((name) => resolve(file, name) ?? []));
  return { hash, found, imports: resolved(found.imports), neededOnLoad: resolved(found.neededOnLoad) };
}

function resolve(importer, specifier) {
  if (!specifier.startsWith('.')) return undefined;
  const base = path.resolve(path.dirname(importer), specifier);
  return [base, `${base}.ts`, `${base}/index.ts`].find((file) => files.has(file));
}

/** For each module that others need while they load: those others. */
function loadTimeUsers() {
  const users = new Map();
  for (const [file, { neededOnLoad }] of modules) {
    for (const needed of neededOnLoad) users.set(needed, (users.get(needed) ?? new Set()).add(file));
  }
  return users;
}

/** Breadth first: every module that `start` leads to, nearest first, with the one that imports it. */
function reachableFrom(start) {
  const importerOf = new Map([[start, null]]);
  for (const file of importerOf.keys()) {
    for (const next of modules.get(file).imports) if (!importerOf.has(next)) importerOf.set(next, file);
  }
  return importerOf;
}

function chainTo(end, importerOf) {
  const chain = [];
  for (let file = end; file; file = importerOf.get(file)) chain.unshift(path.relative(root, file).replace(/\.ts$/, ''));
  return chain.join(' > ');
}

let faults = 0;
for (const [needed, users] of loadTimeUsers()) {
  const importerOf = reachableFrom(needed);
  const inCycle = [...importerOf.keys()].filter((file) => users.has(file));
  if (!inCycle.length) continue;
  faults++;
  const chain = chainTo(inCycle[0], importerOf);
  console.log(`${path.relative(root, needed)} is needed by ${inCycle.length} files while they load, but leads back to them: ${chain}`);
}
for (const base of files) {
  if (!BASE.test(base)) continue;
  const importerOf = reachableFrom(base);
  const hub = [...importerOf.keys()].find((file) => HUB.test(file));
  if (!hub) continue;
  faults++;
  console.log(`${path.relative(root, base)} leads to most features, so none of them could read a subclass of it: ${chainTo(hub, importerOf)}`);
}
console.log(`${files.size} files, ${faults} modules that load too late`);
process.exitCode = faults ? 1 : 0;
