import { withProps } from '../../withProps';
import type { Component, Skin } from '../Component';
import { Group } from '../Group';
import { RectShape } from '../Image';
import { Label } from '../Label';
import { Scroller } from '../lists';
import type { Widget } from '../Widget';
import { colors, fill, ground, isBack, type Parts, shelves } from './shelves';
import { spell } from './words';

const SCREEN = { width: 640, height: 1136 };
const WIDTH = 610;
const HEAD = 76;
const EDGE = 24;
const MAX_HEIGHT = 1010;
/** What a hub keeps for itself when it shows pages. */
const HUB_HEIGHT = 360;

/** Places of the parts that belong into the head of a window. */
const heads: Record<string, Partial<Component>> = {
  closeBtn: { right: 20, top: 18, skinName: 'plainClose' },
  returnBtn: { left: 20, top: 18, skinName: 'plainBack' },
  descBtn: { left: 110, top: 18, skinName: 'plainHelp' },
  titleLabel: { horizontalCenter: 0, top: 26 },
};

/** A frame with a head and a body that scrolls when it is long. */
class Window extends Group {
  readonly #body: Group;
  readonly #scroller = new Scroller();
  #isHub = false;

  constructor(parts: Parts, title: string, shade: number) {
    super();
    this.width = WIDTH;
    this.addChild(withProps(ground('plainWindow'), { alpha: shade }));
    const rest: Parts = {};
    for (const [name, part] of Object.entries(parts)) {
      if (isBack(name, part) || name === 'bgComp') this.addChild(withProps(part, fill));
      else if (!heads[name]) rest[name] = part;
    }
    this.#body = shelves(rest, WIDTH - 2 * EDGE);
    this.addChild(withProps(this.#scroller, { left: EDGE, right: EDGE, top: HEAD, bottom: EDGE, viewport: this.#body }));
    if (!parts.titleLabel && !parts.bgComp)
      this.addChild(withProps(new Label(), { ...heads.titleLabel, text: title, size: 26, textColor: colors.title }));
    for (const name of Object.keys(heads)) if (parts[name]) this.addChild(dressHead(name, parts[name], title));
  }

  override get measuredHeight(): number {
    return this.#isHub ? MAX_HEIGHT : Math.min(this.#body.contentHeight + HEAD + EDGE, MAX_HEIGHT);
  }
  /** Below its own parts, for the pages that it shows. */
  makeRoom(): { top: number; height: number } {
    const own = Math.min(this.#body.contentHeight, HUB_HEIGHT);
    if (!this.#isHub) {
      this.#isHub = true;
      withProps(this.#scroller, { bottom: NaN, height: own });
      this.sizeChanged();
    }
    const top = HEAD + this.#scroller.height + EDGE;
    return { top: (SCREEN.height - MAX_HEIGHT) / 2 + top, height: MAX_HEIGHT - top - EDGE };
  }
}

function dressHead(name: string, part: Widget, title: string): Widget {
  if (part instanceof Label) withProps(part, { size: 26, text: title, textColor: colors.title });
  else if ('label' in part) part.label = spell(name);
  return withProps(part, heads[name]);
}

const windows = new WeakMap<Component, Window>();

/** A window over the screen, which takes all touches around it. */
export function windowSkin(owner: Component, parts: Parts, title: string): Skin {
  const window = withProps(new Window(parts, title, 1), { horizontalCenter: 0, verticalCenter: 0 });
  windows.set(owner, window);
  return { ...SCREEN, parts, nodes: [withProps(new RectShape(), { ...fill, fillAlpha: 0.5 }), window] };
}

/** What lies over the map: as small as it can be, and open to touches around it. */
export function overlaySkin(parts: Parts, title: string): Skin {
  return { ...SCREEN, parts, nodes: [withProps(new Window(parts, title, 0.6), { horizontalCenter: 0, top: 90 })] };
}

/** A page of a hub, in the room that this has below its own parts. */
export function pageSkin(owner: Component, parts: Parts): Skin | undefined {
  const room = windows.get(owner.parent as Component)?.makeRoom();
  if (!room) return undefined;
  const left = (SCREEN.width - WIDTH) / 2 + EDGE;
  const body = withProps(new Scroller(), { x: left, y: room.top, width: WIDTH - 2 * EDGE, height: room.height });
  body.viewport = shelves(parts, WIDTH - 2 * EDGE);
  return { ...SCREEN, parts, nodes: [body] };
}

/** The frame component that many panels share: nothing but a head. */
export const isHead = (parts: Parts): boolean => !!parts.closeBtn && Object.keys(parts).every((name) => heads[name]);
export const headSkin = (parts: Parts, title: string): Skin => ({
  parts,
  nodes: Object.entries(parts).map(([name, part]) => dressHead(name, part, title)),
});
