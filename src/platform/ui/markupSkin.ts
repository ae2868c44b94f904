import type { Skin } from './Component';
import { BasicLayout, HorizontalLayout, type Layout, TileLayout, VerticalLayout } from './layouts';
import { partTypes } from './partTypes';
import type { Widget } from './Widget';
import { parseXml, type XmlElement } from './xml';

type Value = string | number | boolean | object;
/** A property that changes with the state, and what it is otherwise. */
interface Change {
  node: Record<string, any>;
  key: string;
  base: unknown;
  byState: Map<string, Value>;
}

/** Properties that stay text even when they look like a number. */
const texts = new Set(
  'text,htmlText,label,source,so,icon,prompt,font,fontFamily,skinName,itemRendererSkinName,irsn,name,restrict,groupName'.split(','),
);
const layouts: Record<string, new () => Layout> = { BasicLayout, HorizontalLayout, VerticalLayout, TileLayout };

function toValue(key: string, text: string): Value {
  if (texts.has(key)) return text;
  if (key === 'scale9Grid') {
    const [x, y, width, height] = text.split(',').map(Number);
    return { x, y, width, height };
  }
  if (/^(#|0x)[0-9a-f]+$/i.test(text)) return parseInt(text.replace(/^(#|0x)/i, ''), 16);
  if (text === 'true' || text === 'false') return text === 'true';
  return text.trim() === '' || Number.isNaN(Number(text)) ? text : Number(text);
}

/** `width="50%"` is a share of the parent's. */
function toProperty(key: string, text: string): [string, Value] {
  const share = (key === 'width' || key === 'height') && text.endsWith('%');
  return share ? [key === 'width' ? 'percentWidth' : 'percentHeight', parseFloat(text)] : [key, toValue(key, text)];
}

function set(node: Record<string, any>, key: string, value: Value, tag: string): void {
  if (!(key in node)) throw new Error(`${tag} has no "${key}"`);
  node[key] = value;
}

/** Which of a skin's states stands in for one that it lacks. */
const substitutes: Record<string, string> = {
  downAndSelected: 'upAndSelected',
  disabledAndSelected: 'upAndSelected',
  upAndSelected: 'down',
};

/** One skin being made from its markup. */
class SkinBuilder implements Skin {
  readonly parts: Record<string, Widget> = {};
  readonly nodes: Widget[];
  readonly width?: number;
  readonly height?: number;
  readonly #changes: Change[] = [];
  readonly #states = new Set<string>();

  constructor({ attributes, children }: XmlElement) {
    if (attributes.width) this.width = Number(attributes.width);
    if (attributes.height) this.height = Number(attributes.height);
    for (const state of attributes.states?.split(',') ?? []) this.#states.add(state.trim());
    this.nodes = children.map((child) => this.#make(child));
  }

  setState(state: string): void {
    let known = state;
    while (!this.#states.has(known) && substitutes[known]) known = substitutes[known];
    for (const { node, key, base, byState } of this.#changes) node[key] = byState.has(known) ? byState.get(known) : base;
  }

  #make(element: XmlElement): Widget {
    const { tag, attributes, children } = element;
    const Part = partTypes[tag];
    if (!Part) throw new Error(`no control is named ${tag}`);
    const node = new Part();
    const later: [string, string, string][] = [];
    for (const [name, text] of Object.entries(attributes)) {
      const [key, state] = name.split('.');
      if (key === 'id') this.parts[text] = node;
      else if (state) later.push([key, state, text]);
      else set(node, ...toProperty(key, text), tag);
    }
    for (const [key, state, text] of later) this.#change(node, state, ...toProperty(key, text), tag);
    for (const child of children) this.#fill(node, child);
    return node;
  }
  #fill(node: Widget, child: XmlElement): void {
    if (child.tag === 'Skin') set(node, 'itemRendererSkinName' in node ? 'itemRendererSkinName' : 'skinName', new SkinTemplate(child), child.tag);
    else if (layouts[child.tag]) set(node, 'layout', layoutFrom(child), child.tag);
    else if ('viewport' in node) node.viewport = this.#make(child);
    else node.addChild(this.#make(child));
  }
  #change(node: Record<string, any>, state: string, key: string, value: Value, tag: string): void {
    if (!(key in node)) throw new Error(`${tag} has no "${key}"`);
    this.#states.add(state);
    const known = this.#changes.find((one) => one.node === node && one.key === key);
    if (known) known.byState.set(state, value);
    else this.#changes.push({ node, key, base: node[key], byState: new Map([[state, value]]) });
  }
}

function layoutFrom({ tag, attributes }: XmlElement): Layout {
  const layout = new layouts[tag]() as Layout & Record<string, any>;
  for (const [key, text] of Object.entries(attributes)) set(layout, key, toValue(key, text), tag);
  return layout;
}

/** Layout markup that has been read once and makes any number of skins. */
export class SkinTemplate {
  constructor(private readonly root: XmlElement) {}
  static parse(markup: string): SkinTemplate {
    const root = parseXml(markup);
    if (root.tag !== 'Skin') throw new Error(`it begins with <${root.tag}>, not with <Skin>`);
    return new SkinTemplate(root);
  }
  make(): Skin {
    return new SkinBuilder(this.root);
  }
}
