import fs from 'node:fs';
import path from 'node:path';
import { parseSync } from 'oxc-parser';

const root = path.resolve(process.argv[2] ?? 'src');
const files = fs
  .readdirSync(root, { recursive: true })
  .filter((f) => /(?<!\.d)\.ts$/.test(f))
  .map((f) => path.join(root, f));
const mods = new Map(files.map((f) => [f, null]));
const resolve = (from, spec) => {
  const p = path.resolve(path.dirname(from), spec);
  return spec[0] === '.' ? [p, `${p}.ts`, `${p}/index.ts`].find((q) => mods.has(q)) : undefined;
};
const INNER = /^(TSAsExpression|TSSatisfiesExpression|TSNonNullExpression|TSTypeAssertion)$/;
const LATER = /^(Function|ArrowFunction|Import|ExportAll|TS(?!Enum|Module|Export))/;
for (const file of files) {
  const text = fs.readFileSync(file, 'utf8');
  const { program, errors } = parseSync(file, text);
  if (errors.length) throw new Error(`${file}: ${errors[0].message}`);
  const from = new Map(),
    deps = new Set(),
    uses = [];
  for (const n of program.body) {
    const src = n.source && (n.importKind ?? n.exportKind) !== 'type' && resolve(file, n.source.value);
    if (!src) continue;
    deps.add(src);
    if (n.type === 'ImportDeclaration') for (const s of n.specifiers) if (s.importKind !== 'type') from.set(s.local.name, src);
  }
  const walk = (n) => {
    if (Array.isArray(n)) return n.forEach(walk);
    if (!n?.type) return;
    if (n.type === 'Identifier') {
      if (from.has(n.name)) uses.push({ name: n.name, src: from.get(n.name), at: n.start });
      return;
    }
    if (INNER.test(n.type)) return walk(n.expression);
    if (LATER.test(n.type) || (n.type === 'ExportNamedDeclaration' && !n.declaration)) return;
    for (const k in n) {
      if ((k === 'key' || k === 'property') && !n.computed) continue; // a plain name, not a variable
      if (k === 'value' && n.type === 'PropertyDefinition' && !n.static) continue; // runs in the constructor
      if (typeof n[k] === 'object') walk(n[k]);
    }
  };
  walk(program.body);
  mods.set(file, { deps, uses, text });
}
// Tarjan's strongly connected components, without recursion.
const order = new Map(),
  low = new Map(),
  group = new Map(),
  open = [];
for (const start of files) {
  const work = order.has(start) ? [] : [{ v: start }];
  while (work.length) {
    const top = work.at(-1),
      { v } = top;
    if (!top.it) {
      order.set(v, order.size);
      low.set(v, order.get(v));
      open.push(v);
      top.it = mods.get(v).deps.values();
    }
    const { done, value: w } = top.it.next();
    if (!done) {
      if (!order.has(w)) work.push({ v: w });
      else if (!group.has(w)) low.set(v, Math.min(low.get(v), order.get(w)));
      continue;
    }
    if (low.get(v) === order.get(v)) for (let w; w !== v;) group.set((w = open.pop()), v);
    work.pop();
    if (work.length) {
      const up = work.at(-1).v;
      low.set(up, Math.min(low.get(up), low.get(v)));
    }
  }
}
/** The shortest way along imports from one module to another. */
const way = (from, to) => {
  const back = new Map([[from, null]]);
  for (const f of back.keys()) for (const d of mods.get(f).deps) if (!back.has(d)) back.set(d, f);
  const steps = [];
  for (let f = to; f; f = back.get(f)) steps.unshift(path.relative(root, f).replace(/\.ts$/, ''));
  return steps;
};
const bad = new Map();
for (const [file, m] of mods) for (const u of m.uses) if (group.get(file) === group.get(u.src)) bad.set(u.src, [...(bad.get(u.src) ?? []), file]);
for (const [src, users] of [...bad].sort((a, b) => b[1].length - a[1].length)) {
  const ways = users
    .slice(0, 50)
    .map((file) => way(src, file))
    .sort((a, b) => a.length - b.length);
  console.log(`${path.relative(root, src)} is needed by ${users.length} files while they load, but leads back to them: ${ways[0].join(' > ')}`);
}
console.log(`${files.length} files, ${bad.size} modules that load too late`);
process.exitCode = bad.size ? 1 : 0;
