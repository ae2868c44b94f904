import type { Untyped } from '../untyped';
import type { Skin } from './Component';
import { BasicLayout, HorizontalLayout, type Layout, TileLayout, VerticalLayout } from './layouts';
import { partTypes } from './partTypes';
import type { Widget } from './Widget';
import { parseXml, type XmlElement } from './xml';

type Value = string | number | boolean | object;
/** A property that changes with the state, and what it is otherwise. */
interface Change {
  node: Record<string, Untyped>;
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

/** An element with its values read, so that each further skin only sets them. */
interface Plan {
  tag: string;
  id: string | undefined;
  values: [key: string, value: Value][];
  changes: [key: string, state: string, value: Value][];
  children: Plan[];
  /** The skin of its own that it brings along. */
  inner: SkinTemplate | undefined;
  layout: Plan | undefined;
}
function plan({ tag, attributes: { id, ...attributes }, children }: XmlElement): Plan {
  const made: Plan = { tag, id, values: [], changes: [], children: [], inner: undefined, layout: undefined };
  for (const [name, text] of Object.entries(attributes)) {
    const [own, state] = name.split('.');
    const [key, value] = toProperty(own, text);
    if (state) made.changes.push([key, state, value]);
    else made.values.push([key, value]);
  }
  for (const child of children) {
    if (child.tag === 'Skin') made.inner = new SkinTemplate(child);
    else if (layouts[child.tag]) made.layout = plan(child);
    else made.children.push(plan(child));
  }
  return made;
}

function set(node: Record<string, Untyped>, key: string, value: unknown, tag: string): void {
  if (!(key in node)) throw new Error(`${tag} has no "${key}"`);
  node[key] = value;
}

/** Which of a skin's states stands in for one that it lacks. */
const substitutes: Record<string, string> = {
  downAndSelected: 'upAndSelected',
  disabledAndSelected: 'upAndSelected',
  upAndSelected: 'down',
};

/** One skin, made from its template. */
class MarkupSkin implements Skin {
  readonly parts: Record<string, Widget> = {};
  readonly nodes: Widget[];
  readonly #changes: Change[] = [];

  constructor(
    plans: readonly Plan[],
    private readonly states: ReadonlySet<string>,
    readonly width: number | undefined,
    readonly height: number | undefined,
  ) {
    this.nodes = plans.map((one) => this.#make(one));
  }

  setState(state: string): void {
    let known = state;
    while (!this.states.has(known) && substitutes[known]) known = substitutes[known];
    for (const { node, key, base, byState } of this.#changes) node[key] = byState.has(known) ? byState.get(known) : base;
  }

  #make({ tag, id, values, changes, children, inner, layout }: Plan): Widget {
    const Part = partTypes[tag];
    if (!Part) throw new Error(`no control is named ${tag}`);
    const node = new Part();
    if (id) this.parts[id] = node;
    if (inner) set(node, 'itemRendererSkinName' in node ? 'itemRendererSkinName' : 'skinName', inner, tag);
    if (layout) set(node, 'layout', makeLayout(layout), tag);
    for (const [key, value] of values) set(node, key, value, tag);
    for (const change of changes) this.#change(node, tag, ...change);
    for (const child of children) {
      if ('viewport' in node) node.viewport = this.#make(child);
      else node.addChild(this.#make(child));
    }
    return node;
  }
  #change(node: Record<string, Untyped>, tag: string, key: string, state: string, value: Value): void {
    if (!(key in node)) throw new Error(`${tag} has no "${key}"`);
    const known = this.#changes.find((one) => one.node === node && one.key === key);
    if (known) known.byState.set(state, value);
    else this.#changes.push({ node, key, base: node[key], byState: new Map([[state, value]]) });
  }
}

function makeLayout({ tag, values }: Plan): Layout {
  const layout = new layouts[tag]();
  for (const [key, value] of values) set(layout, key, value, tag);
  return layout;
}
const statesOf = ({ changes, children }: Plan): string[] => [...changes.map(([, state]) => state), ...children.flatMap(statesOf)];

/** Layout markup that has been read once and makes any number of skins. */
export class SkinTemplate {
  readonly #plans: Plan[];
  readonly #states: ReadonlySet<string>;
  readonly #size: [width: number | undefined, height: number | undefined];

  constructor({ attributes: { width, height, states = '' }, children }: XmlElement) {
    this.#plans = children.map(plan);
    this.#states = new Set([...states.split(',').map((state) => state.trim()), ...this.#plans.flatMap(statesOf)]);
    this.#size = [width ? Number(width) : undefined, height ? Number(height) : undefined];
  }
  static parse(markup: string): SkinTemplate {
    const root = parseXml(markup);
    if (root.tag !== 'Skin') throw new Error(`it begins with <${root.tag}>, not with <Skin>`);
    return new SkinTemplate(root);
  }
  make(): Skin {
    return new MarkupSkin(this.#plans, this.#states, ...this.#size);
  }
}
