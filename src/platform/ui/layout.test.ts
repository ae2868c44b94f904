import { expect, test } from 'vitest';
import { Clock } from '../Clock';
import { Stage } from '../Stage';
import { withProps } from '../withProps';
import { Group, Label, RectShape, type Widget } from './controls';
import { HorizontalLayout, type Layout, TileLayout, VerticalLayout } from './layouts';

const box = (set: Partial<Widget> = {}): Widget => withProps(new RectShape(), { width: 40, height: 20, ...set });
function fill(set: Partial<Group>, ...children: Widget[]): Group {
  const group = withProps(new Group(), set);
  for (const child of children) group.addChild(child);
  group.validateNow();
  return group;
}
const places = (group: Group): number[][] => group.children.map(({ x, y, width, height }) => [x, y, width, height]);

test.each<[string, Partial<Widget>, number[]]>([
  ['nothing set', { x: 7, y: 8 }, [7, 8, 40, 20]],
  ['left and top', { left: 3, top: 4 }, [3, 4, 40, 20]],
  ['right and bottom', { right: 10, bottom: 5 }, [150, 75, 40, 20]],
  ['both sides stretch', { left: 10, right: 20, top: 0, bottom: 0 }, [10, 0, 170, 100]],
  ['the middle, moved', { horizontalCenter: 5, verticalCenter: -10 }, [85, 30, 40, 20]],
  ['a share', { percentWidth: 50, percentHeight: 10 }, [0, 0, 100, 10]],
  ['mirrored', { left: 0, scaleX: -1 }, [40, 0, 40, 20]],
  ['drawn at half its size', { right: 10, scaleX: 0.5 }, [170, 0, 40, 20]],
  ['anchored in its middle', { right: 0, anchorOffsetX: 20 }, [180, 0, 40, 20]],
])('constraints: %s', (_case, set, place) => {
  expect(places(fill({ width: 200, height: 100 }, box(set)))).toEqual([place]);
});

test.each<[string, Layout, number[][], [number, number]]>([
  [
    'a row',
    new HorizontalLayout({ gap: 5, paddingLeft: 1, paddingTop: 2 }),
    [
      [1, 2],
      [46, 2],
      [91, 2],
    ],
    [131, 22],
  ],
  [
    'a column in the middle',
    new VerticalLayout({ gap: 2, horizontalAlign: 'center' }),
    [
      [0, 0],
      [0, 22],
      [0, 44],
    ],
    [40, 64],
  ],
  [
    'tiles',
    new TileLayout({ requestedColumnCount: 2, horizontalGap: 3, verticalGap: 4 }),
    [
      [0, 0],
      [43, 0],
      [0, 24],
    ],
    [83, 44],
  ],
])('%s, and the room it takes', (_case, layout, at, size) => {
  const group = fill({ layout }, box(), box(), box());
  expect(group.children.map(({ x, y }) => [x, y])).toEqual(at);
  expect([group.width, group.height]).toEqual(size);
});

test('in a given room rows align, and a share takes what is left', () => {
  const layout = new HorizontalLayout({ gap: 10, horizontalAlign: 'right', verticalAlign: 'middle' });
  expect(places(fill({ layout, width: 200, height: 60 }, box(), box()))).toEqual([
    [110, 20, 40, 20],
    [160, 20, 40, 20],
  ]);
  expect(places(fill({ layout, width: 200, height: 60 }, box(), box({ percentWidth: 100 })))).toEqual([
    [0, 20, 40, 20],
    [50, 20, 150, 20],
  ]);
  layout.verticalAlign = 'justify';
  expect(places(fill({ layout, width: 200, height: 60 }, box()))).toEqual([[160, 0, 40, 60]]);
});

test('one pass before the frame places what has changed, hidden ones without room', () => {
  const group = Stage.ins().addChild(fill({ layout: new VerticalLayout({ gap: 0 }) }, box(), box(), box()));
  Clock.ins().step(20);
  group.children[0].visible = false;
  group.children[1].height = 50;
  expect(group.children[2].y).toBe(40);
  Clock.ins().step(20);
  expect(group.children.map((child) => child.y)).toEqual([0, 0, 50]);
});

test('a text that wraps in the width it is given pushes down what lies below', () => {
  const text = withProps(new Label(), { text: '一二三四五六七八九十', size: 20, percentWidth: 100 });
  const column = withProps(new Group(), { layout: new VerticalLayout({ gap: 0 }), left: 0, right: 0 });
  column.addChild(text);
  column.addChild(box());
  const outer = fill({ width: 100, height: 500 }, column);
  expect(places(column)).toEqual([
    [0, 0, 100, 40],
    [0, 40, 40, 20],
  ]);
  outer.width = 60;
  outer.validateNow();
  expect(column.children[1].y).toBe(80);
});
