import { withProps } from '../../withProps';
import type { Skin } from '../Component';
import { Group } from '../Group';
import { Image } from '../Image';
import { Label } from '../Label';
import { VerticalLayout } from '../layouts';
import type { Widget } from '../Widget';
import { fill, ground, isBack, oneShelf, type Parts } from './shelves';

const TILE = 80;
const ICON = 64;
const MARK = 22;

const isIcon = (name: string, part: Widget): boolean => part instanceof Image && /icon|head/i.test(name);
/** A picture with a few words: an item, a skill, a head. */
export const isTile = (parts: Parts): boolean =>
  Object.entries(parts).some(([name, part]) => isIcon(name, part)) &&
  Object.values(parts).every(
    (part) => part instanceof Image || (part instanceof Label && part.constructor === Label) || part.constructor === Group,
  ) &&
  Object.values(parts).filter((part) => part instanceof Label).length <= 3;

const markPlace = (i: number): { x: number; y: number } => ({ x: (i % 3) * (MARK + 4), y: Math.floor(i / 3) * (MARK + 4) });

/** The icon in its frame, marks along the upper edge, texts below. */
export function tileSkin(parts: Parts): Skin {
  const box = withProps(new Group(), { width: TILE, height: TILE });
  const texts = withProps(new Group(), { y: TILE + 2, width: TILE, layout: new VerticalLayout({ gap: 2, horizontalAlign: 'center' }) });
  box.addChild(ground('plainTile'));
  let marks = 0;
  for (const [name, part] of Object.entries(parts)) {
    if (part instanceof Label) texts.addChild(withProps(part, { size: 15 }));
    else if (!(part instanceof Image)) box.addChild(withProps(part, { horizontalCenter: 0, verticalCenter: 0 }));
    else if (isIcon(name, part)) box.addChild(withProps(part, { x: (TILE - ICON) / 2, y: (TILE - ICON) / 2, width: ICON, height: ICON }));
    else if (isBack(name, part) || /base|kuang|frame|quality/i.test(name)) box.addChildAt(withProps(part, fill), 1);
    else box.addChild(withProps(part, { ...markPlace(marks++), width: MARK, height: MARK }));
  }
  return { parts, nodes: [box, texts] };
}

/** Everything else that stands in a list or a panel. */
export function rowSkin(parts: Parts, width: number, inList: boolean): Skin {
  const backs: Widget[] = [withProps(ground('plainRow'), { bottom: inList ? 2 : 0 })];
  const rest: Parts = {};
  for (const [name, part] of Object.entries(parts)) {
    if (isBack(name, part)) backs.push(withProps(part, fill));
    else rest[name] = part;
  }
  const content = withProps(oneShelf(rest, width - 20), { left: 10, right: 10, top: 8, bottom: 8 });
  return { parts, nodes: [...backs, content], width: inList ? width : undefined };
}
