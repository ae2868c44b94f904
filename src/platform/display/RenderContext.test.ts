/*
 * Draws small node trees through a `RenderContext` onto a fake brush that writes down each call,
 * so order, position, tint and blending can be compared as plain lists. The last tests cover the
 * reset of a node and the two-way table of blend modes.
 */
import { beforeEach, expect, test } from 'vitest';
import { blendModeToNumber, ColorEnhanceFilter, numberToBlendMode } from '../filters';
import { Matrix2D } from '../Matrix2D';
import { BitmapData, Texture } from '../res/Texture';
import { withProps } from '../withProps';
import { type Brush, RenderContext } from './RenderContext';
import { BitmapNode, GroupNode } from './renderNodes';

let strokes: unknown[] = [];
beforeEach(() => (strokes = []));

/**
 * Looks up `strokes` at each call, so it fills the fresh array that `beforeEach` puts there.
 */
const brush: Brush = {
  blend: (operation) => strokes.push(operation),
  image: (_, __, matrix, { red, green, blue, alpha }) => strokes.push([matrix.tx, red, green, blue, alpha]),
};
function makeNode(props: Partial<BitmapNode> = {}): BitmapNode {
  const node = withProps(new BitmapNode(), { image: new Texture(new BitmapData(null, 8, 8)), ...props });
  node.drawImage(0, 0, 8, 8, 0, 0, 8, 8);
  return node;
}

test('a tint counts for its own node, and only when all of it is set', () => {
  const group = new GroupNode();
  group.matrix = new Matrix2D(2, 0, 0, 2, 10, 0);
  group.addNode(makeNode({ red: 1, green: 0.5, blue: 0.5, alpha: 0.5, matrix: new Matrix2D(1, 0, 0, 1, 3, 0) }));
  group.addNode(makeNode({ red: 0 }));
  new RenderContext(brush).drawGroup(group);
  // The group doubles and shifts by 10, so the first node lands at 2 * 3 + 10 = 16. The second
  // sets red alone, which leaves it untinted.
  expect(strokes).toEqual([
    [16, 1, 0.5, 0.5, 0.5],
    [10, 1, 1, 1, 1],
  ]);
});

test('blending changes around a group or a node, and goes back', () => {
  const group = new GroupNode();
  group.blendMode = 3;
  for (const blendMode of [null, 1, null]) group.addNode(makeNode({ blendMode }));
  new RenderContext(brush).drawGroup(group);
  const drawn = expect.any(Array);
  // The nodes with null take the group's mode 3; the middle one has its own, and the group's
  // returns after it.
  expect(strokes).toEqual(['lighter-in', drawn, 'lighter', drawn, 'lighter-in', drawn, 'source-over']);
});

test('an operation is passed on only when it changes, and always after a clear', () => {
  const context = new RenderContext(brush);
  for (const name of ['source-over', 'lighter', 'lighter']) context.setGlobalCompositeOperation(name);
  context.clear();
  context.setGlobalCompositeOperation('lighter');
  // The first 'source-over' is already in force and the second 'lighter' repeats the first. After
  // the clear, the same name must go out again.
  expect(strokes).toEqual(['lighter', 'lighter']);
});

test('a cleaned node draws nothing and keeps nothing', () => {
  const node = makeNode({ red: 1, green: 1, blue: 1, filter: new ColorEnhanceFilter(0), blendMode: 1 });
  node.cleanBeforeRender();
  // `makeNode` also gave it an image and one drawn part, so these must be gone as well.
  expect(node).toEqual(new BitmapNode());
});

test.each([
  ['normal', 0],
  ['add', 1],
  ['erase', 2],
  ['lighter-in', 3],
])('"%s" is blend mode %i', (name, number) => {
  expect([blendModeToNumber(name), numberToBlendMode(number)]).toEqual([number, name]);
});

test('an unknown blend mode is the normal one', () => {
  // 4 is one past the last known mode.
  expect([blendModeToNumber('screen'), numberToBlendMode(4)]).toEqual([0, 'normal']);
});
