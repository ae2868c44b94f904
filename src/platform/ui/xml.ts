/** One element of layout markup. */
export interface XmlElement {
  tag: string;
  attributes: Record<string, string>;
  children: XmlElement[];
}

const token = /<!--[\s\S]*?-->|<\?[\s\S]*?\?>|<(\/?)([\w:.-]+)((?:\s+[\w:.-]+\s*=\s*(?:"[^"]*"|'[^']*'))*)\s*(\/?)>|[^\s<]+|</g;
const attribute = /([\w:.-]+)\s*=\s*(?:"([^"]*)"|'([^']*)')/g;
const entities: Record<string, string> = { lt: '<', gt: '>', amp: '&', quot: '"', apos: "'" };
const decode = (text: string): string =>
  text.replace(/&(?:#(\d+)|(\w+));/g, (all, code?: string, name?: string) => (code ? String.fromCodePoint(Number(code)) : (entities[name!] ?? all)));

/** Elements and attributes, no text between them. Throws what is wrong with it. */
export function parseXml(text: string): XmlElement {
  const root: XmlElement = { tag: '', attributes: {}, children: [] };
  const open = [root];
  for (const [all, close, tag, attributes, empty] of text.replace(/^\ufeff/, '').matchAll(token)) {
    if (!tag) {
      if (/^<[!?]/.test(all)) continue;
      throw new Error(`unexpected "${all.slice(0, 30)}" in ${open.at(-1)!.tag || 'the text'}`);
    }
    if (close) {
      const ended = open.pop()!;
      if (ended.tag !== tag) throw new Error(`</${tag}> where ${ended.tag ? `</${ended.tag}>` : 'nothing is open'}`);
      continue;
    }
    const element: XmlElement = { tag, attributes: {}, children: [] };
    for (const [, name, double, single] of attributes.matchAll(attribute)) element.attributes[name] = decode(double ?? single);
    open.at(-1)!.children.push(element);
    if (!empty) open.push(element);
  }
  if (open.length > 1) throw new Error(`<${open.at(-1)!.tag}> never ends`);
  if (root.children.length !== 1) throw new Error('one element must hold all others');
  return root.children[0];
}
