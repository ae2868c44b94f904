/**
 * Skins as they are written in the features' `skins/`, made into the layout markup that the client reads: the frames and text styles of
 * `sample/theme/frames/` are put in, a label gets its caption, and a skin that is like another takes over what that one has.
 */
import { parseXml, type XmlElement } from '../../src/platform/ui/xml';
import styles from '../../sample/theme/frames/styles.json';

type Attributes = XmlElement['attributes'];
const frameFiles = import.meta.glob<string>('../../sample/theme/frames/*.exml', { eager: true, query: '?raw', import: 'default' });
const places = new Set('x,y,left,right,top,bottom,horizontalCenter,verticalCenter'.split(','));

/** The markup of each skin by its name. One that is wrong is logged and stays out. */
export function buildSkins(written: Record<string, string>): Record<string, string> {
  const built: Record<string, string> = {};
  for (const name of Object.keys(written)) {
    try {
      built[name] = toMarkup(inFrame(read(name, written)));
    } catch (error) {
      console.error('broken skin', name, (error as Error).message);
    }
  }
  return built;
}
/** By file name, from the files of all features. */
export function skinsByName(files: Record<string, string>): Record<string, string> {
  return Object.fromEntries(Object.entries(files).map(([file, markup]) => [/([^/\\]+)\.exml$/.exec(file)![1], markup]));
}

/** With what it takes over from the skin that it is like; its own attributes hold, its own elements lie above. */
function read(name: string, written: Record<string, string>, users: readonly string[] = []): XmlElement {
  if (!(name in written)) throw new Error(`there is no skin ${name}`);
  if (users.includes(name)) throw new Error(`${name} is like itself`);
  const { tag, attributes, children } = parseXml(written[name]);
  const { like, ...own } = attributes;
  if (!like) return { tag, attributes, children };
  const model = read(like, written, [...users, name]);
  return { tag, attributes: { ...model.attributes, ...own }, children: [...model.children, ...children] };
}

function inFrame(skin: XmlElement): XmlElement {
  const { frame } = skin.attributes;
  if (!frame) return { ...skin, children: fill(skin.children, skin.attributes, []).map(styled) };
  const markup = frameFiles[`../../sample/theme/frames/${frame}.exml`];
  if (!markup) throw new Error(`there is no frame ${frame}`);
  const { attributes, children } = parseXml(markup);
  const values = { ...attributes, ...skin.attributes };
  const filled = fill(children, values, fill(skin.children, values, []));
  return { tag: 'Skin', attributes: { width: '640', height: '1136' }, children: filled.map(styled) };
}
/** The elements of a skin and of its frame with what the skin says: `$title` is its attribute, `if="title"` leaves out what it has no use for. */
function fill(elements: readonly XmlElement[], values: Attributes, content: readonly XmlElement[]): XmlElement[] {
  return elements.flatMap((element) => {
    const { if: needed, ...attributes } = element.attributes;
    if (element.tag === 'Content') return content;
    if (needed && !values[needed]) return [];
    const known = Object.entries(attributes).filter(([, value]) => !value.startsWith('$') || value.slice(1) in values);
    const filled = {
      tag: element.tag,
      attributes: Object.fromEntries(known.map(([key, value]) => [key, value.startsWith('$') ? values[value.slice(1)] : value])),
      children: fill(element.children, values, content),
    };
    return attributes.id === 'bgComp' && values.frame ? withButtons(filled, (values.buttons ?? '').split(/[\s,]+/)) : [filled];
  });
}
/** Of the buttons that a frame offers those that the panel uses: `bgComp.closeBtn` is a part of the frame, `closeBtn` one of the panel. */
function withButtons(bgComp: XmlElement, wanted: readonly string[]): XmlElement[] {
  const [skin] = bgComp.children;
  const isButton = ({ tag }: XmlElement): boolean => tag === 'Button';
  const inside = skin.children.filter((part) => !isButton(part) || wanted.includes(`bgComp.${part.attributes.id}`));
  const beside = skin.children
    .filter((part) => isButton(part) && wanted.includes(part.attributes.id))
    .map((part) => ({ ...part, attributes: { ...part.attributes, visible: 'true' } }));
  return [{ ...bgComp, children: [{ ...skin, children: inside }] }, ...beside];
}

/** The buttons of a hub in one row: `equipBtn 装备, skillBtn 技能`. */
function tabRow({ of, ...place }: Attributes): XmlElement {
  const buttons = of.split(',').map((tab) => {
    const [id, label] = tab.trim().split(/\s+/);
    return { tag: 'Button', attributes: { id, label, width: '100%', skinName: 'pageTabSkin' }, children: [] };
  });
  return { tag: 'Group', attributes: place, children: [{ tag: 'HorizontalLayout', attributes: { gap: '4' }, children: [] }, ...buttons] };
}
/** Gives a label its style; what the label says itself holds. */
function styled({ tag, attributes, children }: XmlElement): XmlElement {
  if (tag === 'Tabs') return tabRow(attributes);
  const { style, caption, unit, empty, struck, ...own } = attributes;
  if (struck)
    return withLine(styled({ tag, attributes: { ...own, ...(style && { style }), ...(caption && { caption }), ...(unit && { unit }) }, children }));
  if (empty !== undefined) return withHint({ tag, attributes: own, children: children.map(styled) }, empty, style ?? 'caption');
  if (style && !(style in styles)) throw new Error(`there is no text style ${style}`);
  const look: Attributes = style ? styles[style as keyof typeof styles] : {};
  const element = { tag, attributes: { ...look, ...own }, children: children.map(styled) };
  return caption === undefined ? element : withCaption(element, caption, style?.startsWith('ink') ? 'inkCaption' : 'caption', unit);
}
/** The attributes that say where an element stands, or the others. */
const attributesOf = ({ attributes }: XmlElement, place: boolean): Attributes =>
  Object.fromEntries(Object.entries(attributes).filter(([key]) => places.has(key) === place));
/** The words stand in the middle of the scroller, or of the group. */
function withHint(scroller: XmlElement, text: string, style: string): XmlElement {
  const words = styled({ tag: 'Label', attributes: { style, text, horizontalCenter: '0', verticalCenter: '0' }, children: [] });
  const whole = { width: '100%', height: '100%' }; // so that its panel can move it
  const { width, height, ...own } = attributesOf(scroller, false);
  const size = { ...(width && { width }), ...(height && { height }) };
  const inside = { ...scroller, attributes: { ...own, ...whole } };
  return { tag: 'Hinted', attributes: { ...attributesOf(scroller, true), ...size }, children: [words, inside] };
}
/** A former price: the line goes through its caption too. */
function withLine(label: XmlElement): XmlElement {
  const line = { left: '0', right: '0', verticalCenter: '0', height: '2', fillColor: '#d3290a' };
  const inside = { ...label, attributes: attributesOf(label, false) };
  return { tag: 'Group', attributes: attributesOf(label, true), children: [inside, { tag: 'RectShape', attributes: line, children: [] }] };
}
/** The caption stands before the label, a unit after it, and all where the label was to stand. */
function withCaption(label: XmlElement, text: string, style: string, unit?: string): XmlElement {
  const layout = { tag: 'HorizontalLayout', attributes: { gap: '8', verticalAlign: 'middle' }, children: [] };
  const words = (of: string): XmlElement => ({
    tag: 'Label',
    attributes: { style, text: of, visible: String(!!label.attributes.text) },
    children: [],
  });
  const caption = styled(words(text));
  return {
    tag: 'Captioned',
    attributes: attributesOf(label, true),
    children: [layout, caption, { ...label, attributes: attributesOf(label, false) }, ...(unit ? [styled(words(unit))] : [])],
  };
}

const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };
const escape = (text: string): string => text.replace(/[&<>"]/g, (sign) => escapes[sign]);
function toMarkup({ tag, attributes, children }: XmlElement): string {
  const head = Object.entries(attributes).map(([key, value]) => ` ${key}="${escape(value)}"`);
  return `<${tag}${head.join('')}>${children.map(toMarkup).join('')}</${tag}>`;
}
