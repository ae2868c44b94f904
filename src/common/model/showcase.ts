import { SN } from '../../boot/SN';
import type { SceneNode } from '../../platform/SceneNode';
import { type Group, Image } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import type { McCompGrp } from '../McCompGrp';
import { setImageAndAnchor } from '../uiLayout';
import { standing } from './standing';
import { DEF_FRAME_RATE } from './values';

/** What can be on show; an empty name or `undefined` is not there. */
interface Exhibit {
  /** The address of a picture. */
  image?: string;
  /** The key of a movie clip. */
  model?: string;
  /** The name of a particle system. */
  particle?: string;
  /** A figure that has its look already. */
  figure?: McCompGrp;
}
interface Placing {
  /** Pixels further down. */
  y?: number;
  scale?: number;
  /** Where it differs from that. */
  scaleY?: number;
  frameRate?: number;
  /** Of a mount the model has a second clip, behind the first. */
  mount?: boolean;
}
/** Where the skin has a place for each: the picture keeps its own, figures and models stand on the bottom of theirs, effects in the middle. */
interface Places {
  image?: Image;
  model: Group;
  particle?: Group;
}
type Kind = keyof Exhibit;

const NAME = 'showcase';
/** Where pictures stood at first. */
const restingY = new WeakMap<Image, number>();

/** Puts the first thing that is there on show, in the order in which `exhibit` names them, and takes away the former one. False: there is nothing. */
export function showcase(place: Group | Places, exhibit: Exhibit, placing: Placing = {}): boolean {
  const places = 'model' in place ? place : { model: place };
  const kind = (Object.keys(exhibit) as Kind[]).find((one) => exhibit[one]);
  clear(places, kind === 'figure' ? exhibit.figure : undefined);
  if (kind) show[kind](places, exhibit, placing);
  return !!kind;
}

/** Groups with a place of their own show only while it is their turn. */
function clear(places: Places, stays: SceneNode | undefined): void {
  const shown = [places.model, places.particle].flatMap((group) => group?.children ?? []);
  for (const old of shown) if (old.name === NAME && old !== stays) old.removeSelf();
  for (const part of [places.image, places.particle]) if (part) part.visible = false;
}
function put(group: Group, node: SceneNode, bottom: number, { y = 0, scale = 1, scaleY = scale }: Placing): void {
  group.visible = true;
  node.name = NAME;
  group.addChild(withProps(node, { x: group.width / 2, y: bottom + y, scaleX: scale, scaleY, touchEnabled: false }));
}

const show: Readonly<Record<Kind, (places: Places, exhibit: Exhibit, placing: Placing) => void>> = {
  image({ image, model }, { image: source = '' }, placing) {
    const picture = image ?? new Image();
    setImageAndAnchor(picture, source, 0.5, 1);
    if (!image) return put(model, picture, model.height, placing);
    if (!restingY.has(image)) restingY.set(image, image.y);
    const { y = 0, scale = 1, scaleY = scale } = placing;
    withProps(image, { visible: true, y: restingY.get(image)! + y, scaleX: scale, scaleY });
  },
  model({ model: group }, { model = '' }, placing) {
    for (const action of placing.mount ? ['standfront2', 'standfront'] : ['standfront'])
      put(group, withProps(standing(model, action), { frameRate: placing.frameRate ?? DEF_FRAME_RATE }), group.height, placing);
  },
  particle({ model, particle: group = model }, { particle = '' }, placing) {
    put(group, SN.PSC(particle), group.height / 2, placing);
  },
  figure({ model: group }, { figure }, placing) {
    put(group, figure!, group.height, placing);
  },
};
