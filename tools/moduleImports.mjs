import { parseSync } from 'oxc-parser';

/** Type syntax around an expression that still runs. */
const TYPE_WRAPPER = /^(TSAsExpression|TSSatisfiesExpression|TSNonNullExpression|TSTypeAssertion)$/;
/** Syntax that runs nothing while the module loads: functions, imports, types. */
const NOT_RUN_ON_LOAD = /^(Function|ArrowFunction|Import|ExportAll|TS(?!Enum|Module|Export))/;

/** What a module imports at run time, as it names it, and what of that it already uses while it loads. */
export function moduleImports(file, text) {
  const { program, errors } = parseSync(file, text);
  if (errors.length) throw new Error(`${file}: ${errors[0].message}`);
  const imports = new Set();
  const sourceOfName = new Map();
  for (const node of program.body) {
    if (!node.source || (node.importKind ?? node.exportKind) === 'type') continue;
    const source = node.source.value;
    imports.add(source);
    if (node.type !== 'ImportDeclaration') continue;
    for (const { importKind, local } of node.specifiers) if (importKind !== 'type') sourceOfName.set(local.name, source);
  }
  const neededOnLoad = new Set(namesUsedOnLoad(program.body).flatMap((name) => sourceOfName.get(name) ?? []));
  return { imports: [...imports], neededOnLoad: [...neededOnLoad] };
}

function namesUsedOnLoad(node) {
  if (Array.isArray(node)) return node.flatMap(namesUsedOnLoad);
  if (!node?.type) return [];
  if (node.type === 'Identifier') return [node.name];
  if (TYPE_WRAPPER.test(node.type)) return namesUsedOnLoad(node.expression);
  if (NOT_RUN_ON_LOAD.test(node.type) || (node.type === 'ExportNamedDeclaration' && !node.declaration)) return [];
  return Object.keys(node).flatMap((key) => (isEvaluated(node, key) ? namesUsedOnLoad(node[key]) : []));
}

function isEvaluated(node, key) {
  if (key === 'key' || key === 'property') return node.computed; // otherwise a plain name, not a variable
  if (key === 'value' && node.type === 'PropertyDefinition') return node.static; // otherwise it runs in the constructor
  return true;
}
