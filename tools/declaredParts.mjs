import { parseSync } from 'oxc-parser';

/** `declare` fields of each class in a file: { PetUI: { closeBtn: 'Button', gotImg: 'Image?' } }. */
export function declaredParts(file, text) {
  const found = {};
  const visit = (node) => {
    const cls = node.declaration ?? node;
    if (cls?.type !== 'ClassDeclaration' || !cls.id) return;
    const parts = cls.body.body
      .filter((m) => m.type === 'PropertyDefinition' && m.declare && !m.static && m.key.name)
      .map((m) => [m.key.name, (m.typeAnnotation?.typeAnnotation.typeName?.name ?? '') + (m.optional ? '?' : '')]);
    if (parts.length) found[cls.id.name] = Object.fromEntries(parts);
  };
  parseSync(file, text).program.body.forEach(visit);
  return found;
}

/** Vite plugin: writes them to the class itself, so no name has to survive the minifier. */
export const skinParts = () => ({
  name: 'skin-parts',
  enforce: 'pre',
  transform(code, id) {
    if (!id.endsWith('.ts') || !/\bdeclare \w+\??: /.test(code)) return;
    const added = Object.entries(declaredParts(id, code)).map(
      ([name, parts]) => `\n;Object.assign(${name}, { declaredParts: ${JSON.stringify(parts)} });`,
    );
    return added.length ? { code: code + added.join(''), map: null } : undefined;
  },
});
