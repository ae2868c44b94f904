/*
 * Checks that a scene changed step by step gives the same pixels as the same scene put on the
 * stage anew. A fixed set of nodes gets random changes over a few frames; then the root is taken
 * off and added again, and the next drawing is compared with the last. The scene isn't reset
 * between rounds, so each round builds on the ones before.
 */
import { Bitmap } from '../../../src/platform/display/Bitmap';
import { GreyFilter } from '../../../src/platform/filters';
import { SceneNode } from '../../../src/platform/SceneNode';
import { Stage } from '../../../src/platform/Stage';
import { withProps } from '../../../src/platform/withProps';
import { picture } from './kit/pictures';
import { seeded } from './seeded';

const NODES = 60;
const ROUNDS = 150;
const FRAMES = 4;

/**
 * All choices draw from this one generator, so one more call anywhere shifts the choices that
 * follow it.
 */
const random = seeded();
const below = (count: number): number => Math.floor(random() * count);
const oneOf = <T>(some: readonly T[]): T => some[below(some.length)];

const textures = ['#f00', '#0f0', '#00f', '#fc0'].map((fillStyle) => picture(6, 6, (pen) => withProps(pen, { fillStyle }).fillRect(0, 0, 6, 6)));
const root = new SceneNode();
/**
 * Each third node, from index 0 on, is a plain container: 20 of the 60, with 40 bitmaps.
 */
const nodes = Array.from({ length: NODES }, (_none, i) => (i % 3 ? new Bitmap(oneOf(textures)) : new SceneNode()));
const mask = root.addChild(withProps(new Bitmap(textures[0]), { width: 20, height: 20 }));

/**
 * The changes have to keep the tree free of loops: a node moves only under the root or under a
 * node on the stage that it doesn't contain. The mask belongs to one node at a time, because
 * giving it to one takes it from the others.
 */
const changes: ((node: SceneNode) => unknown)[] = [
  (node) => withProps(node, { x: below(20), y: below(20) }),
  (node) => (node.visible = below(4) > 0),
  (node) => (node.veiled = below(8) === 0),
  (node) => (node.alpha = oneOf([0.5, 1])),
  (node) => (node.blendMode = oneOf(['normal', 'normal', 'add'])),
  (node) => (node.filters = below(4) ? [] : [new GreyFilter()]),
  (node) => (node.clip = below(4) ? null : { x: 0, y: 0, width: 15, height: 15 }),
  (node) => node.parent?.setChildIndex(node, below(node.parent.children.length)),
  (node) => node instanceof Bitmap && withProps(node, { texture: oneOf([null, ...textures]), fillMode: 'repeat', width: 3 + below(12) }),
  (node) => node.removeSelf(),
  (node) => root.addChild(node),
  (node) => oneOf([root, ...nodes.filter((other) => other.onStage && !node.contains(other))]).addChild(node),
  (node) => nodes.forEach((other) => (other.mask = other === node ? mask : null)),
  () => (mask.x = below(20)),
];

/** A scene that has changed frame by frame must look as if it were drawn for the first time. `draw` gives the pixels of the next frame. */
export function checkChanges(draw: () => Uint8Array): string[] {
  Stage.ins().addChild(root);
  for (const node of nodes) root.addChild(node);
  const wrong: string[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    let changed!: Uint8Array;
    for (let frame = 0; frame < FRAMES; frame++) {
      // Counts from the drawn number down to 0, so a frame gets one to four changes; a drawn 2
      // means three.
      for (let i = below(4); i >= 0; i--) oneOf(changes)(oneOf(nodes));
      changed = draw();
    }
    root.removeSelf();
    Stage.ins().addChild(root);
    // `draw` has to give a new array each time. With a reused buffer `changed` would hold the new
    // pixels too, and no difference could show.
    if (draw().some((part, i) => part !== changed[i])) wrong.push(`what changed in round ${round} is not drawn as it is`);
  }
  root.removeSelf();
  return wrong;
}
