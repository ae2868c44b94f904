import { parseSync } from 'oxc-parser';

const typeOf = (type) => type?.typeName?.name ?? '';

/** A field is one part, or a row of numbered ones: `declare cellList: Parts<ItemCell, 8>` stands for cell1 to cell8. */
function partsOf({ key: { name }, optional, typeAnnotation }) {
  const type = typeAnnotation?.typeAnnotation;
  const mark = optional ? '?' : '';
  if (typeOf(type) !== 'Parts') return { parts: [[name, typeOf(type) + mark]], rows: [] };
  const [part, ...numbers] = type.typeArguments.params;
  const [count = 1, from = 1] = numbers.map(({ literal }) => literal.value);
  const stem = name.replace(/List$/, '');
  const parts = Array.from({ length: count }, (_, i) => [stem + (from + i), typeOf(part) + mark]);
  return { parts, rows: [[name, stem + from]] };
}

/** `declare` fields of each class in a file: { PetUI: { parts: { closeBtn: 'Button', gotImg: 'Image?' }, rows: { cellList: 'cell1' } } }. */
export function declaredParts(file, text) {
  const found = {};
  const visit = (node) => {
    const cls = node.declaration ?? node;
    if (cls?.type !== 'ClassDeclaration' || !cls.id) return;
    const fields = cls.body.body.filter((m) => m.type === 'PropertyDefinition' && m.declare && !m.static && m.key.name).map(partsOf);
    const [parts, rows] = ['parts', 'rows'].map((kind) => Object.fromEntries(fields.flatMap((field) => field[kind])));
    if (fields.length) found[cls.id.name] = { parts, rows };
  };
  parseSync(file, text).program.body.forEach(visit);
  return found;
}

/** Rows are empty until the skin is there. */
function written(name, { parts, rows }) {
  const empty = Object.fromEntries(Object.keys(rows).map((row) => [row, []]));
  const own = Object.keys(rows).length
    ? `\n;Object.assign(${name}, { declaredRows: { ...${name}.declaredRows, ...${JSON.stringify(rows)} } }); Object.assign(${name}.prototype, ${JSON.stringify(empty)});`
    : '';
  return `\n;Object.assign(${name}, { declaredParts: ${JSON.stringify(parts)} });${own}`;
}

/** Vite plugin: writes them to the class itself, so no name has to survive the minifier. */
export const skinParts = () => ({
  name: 'skin-parts',
  enforce: 'pre',
  transform(code, id) {
    if (!id.endsWith('.ts') || !/\bdeclare \w+\??: /.test(code)) return;
    const added = Object.entries(declaredParts(id, code)).map(([name, fields]) => written(name, fields));
    return added.length ? { code: code + added.join(''), map: null } : undefined;
  },
});
