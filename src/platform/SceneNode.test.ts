import { expect, test, vi } from 'vitest';
import { Clock } from './Clock';
import { DisplayEvent, Ev_AddedToStage, Ev_RemovedFromStage } from './events';
import { SceneNode } from './SceneNode';
import { Stage } from './Stage';
import { withProps } from './withProps';

class Box extends SceneNode {
  constructor(name: string, width = 10, height = 10) {
    super();
    this.name = name;
    this.width = width;
    this.height = height;
  }
  protected override hitsSelf(x: number, y: number): boolean {
    return x >= 0 && y >= 0 && x < this.width && y < this.height;
  }
}
const names = (node: SceneNode): string => node.children.map((child) => child.name).join('');
function boxes(parent: SceneNode, orders: Record<string, number>): Box[] {
  return Object.entries(orders).map(([name, zorder]) => withProps(parent.addChild(new Box(name)), { zorder }));
}

test('children are sorted once, before the next frame, and equal ones keep their order', () => {
  const layer = new SceneNode();
  layer.$sortChildren = true;
  const sort = vi.spyOn(layer, 'sortChildren');
  const [a] = boxes(layer, { a: 5, b: 1, c: 3, d: 1 });
  expect(names(layer)).toBe('abcd');
  Clock.ins().step(20);
  expect(names(layer)).toBe('bdca');
  expect(sort).toHaveBeenCalledTimes(1);
  a.zorder = 5;
  Clock.ins().step(20);
  expect(sort).toHaveBeenCalledTimes(1);
});

test('a layer that does not sort keeps its order, and sorts as soon as it is told to', () => {
  const layer = new SceneNode();
  boxes(layer, { a: 2, b: 1 });
  layer.sortChildren();
  Clock.ins().step(20);
  expect(names(layer)).toBe('ab');
  layer.$sortChildren = true;
  Clock.ins().step(20);
  expect(names(layer)).toBe('ba');
  layer.children[0].zorder = 9;
  layer.sortChildren(); // at once
  expect(names(layer)).toBe('ab');
});

test('children tell of entering and leaving the stage before their parent, and may be moved meanwhile', () => {
  const log: string[] = [];
  const panel = new Box('panel');
  const button = new Box('button');
  for (const node of [panel, button])
    for (const type of [Ev_AddedToStage, Ev_RemovedFromStage])
      node.on(type, () => log.push(`${node.name} ${type === Ev_AddedToStage ? 'in' : 'out'}`));
  panel.addChild(button);
  Stage.ins().addChild(panel);
  panel.removeSelf();
  expect(log).toEqual(['button in', 'panel in', 'button out', 'panel out']);
  const other = Stage.ins().addChild(new Box('other'));
  panel.on(Ev_RemovedFromStage, () => other.addChild(panel));
  Stage.ins().addChild(panel).removeSelf();
  expect([panel.parent, panel.onStage, names(Stage.ins())]).toEqual([other, true, 'other']);
  expect(() => panel.addChild(other)).toThrow();
});

test('an event goes down to its target and up again until somebody stops it', () => {
  const outer = new Box('outer');
  const inner = new Box('inner');
  outer.addChild(inner);
  const log: string[] = [];
  outer.on('tap', () => log.push('outer down'), null, true);
  outer.on('tap', () => log.push('outer up'));
  inner.on('tap', (event) => {
    log.push('inner');
    if (log.length > 3) event.stopPropagation();
  });
  inner.emit(new DisplayEvent('tap', true));
  inner.emit(new DisplayEvent('tap', true));
  expect(log).toEqual(['outer down', 'inner', 'outer up', 'outer down', 'inner']);
});

test.each([
  ['moved', { x: 30, y: 5 }, [35, 10]],
  ['scaled about its anchor', { x: 30, scaleX: 2, anchorOffsetX: 5 }, [21, 1]],
  ['mirrored', { x: 30, scaleX: -1 }, [21, 5]],
  ['turned', { x: 30, y: 30, rotation: 90 }, [21, 39]],
  ['skewed both ways, which is turned', { x: 30, y: 30, skewX: 90, skewY: 90 }, [21, 39]],
  ['slanted', { skewX: 45, height: 100 }, [-30, 32]],
])('a touch finds a node that is %s', (_, place, [x, y]) => {
  const box = withProps(new Box('box'), place);
  const there = box.localToParent(3, 7);
  const back = box.parentToLocal(there.x, there.y);
  expect([back.x, back.y]).toEqual([expect.closeTo(3), expect.closeTo(7)]);
  expect(box.hitTest(x, y)).toBe(box);
  expect(box.hitTest(x + 100, y)).toBeNull();
});

test('touches pass what takes none, and stop at clips and masks', () => {
  const [below, above, label] = boxes(new SceneNode(), { below: 0, above: 0, label: 0 });
  const root = below.parent!;
  const hit = (x = 5): string | undefined => root.hitTest(x, 5)?.name;
  label.touchEnabled = false;
  expect(hit()).toBe('above');
  above.visible = false;
  expect(hit()).toBe('below');
  above.visible = true;
  above.clip = { x: 0, y: 0, width: 4, height: 10 };
  expect([hit(3), hit(5)]).toEqual(['above', 'below']);
  below.mask = above;
  expect(hit(5)).toBeUndefined();
});

test('a touch goes by the draw order even before the frame has sorted it', () => {
  const [above] = boxes(new SceneNode(), { above: 2, below: 1 });
  const root = above.parent!;
  root.$sortChildren = true;
  expect(root.hitTest(5, 5)).toBe(above);
});

test('a node whose children take no touch takes it for them', () => {
  const button = new Box('button', 0, 0);
  button.addChild(new Box('icon')).touchEnabled = false;
  expect(button.hitTest(5, 5)).toBeNull();
  button.touchChildren = false;
  expect(button.hitTest(5, 5)).toBe(button);
  button.touchEnabled = false;
  expect(button.hitTest(5, 5)).toBeNull();
});

test('a container is as large as what it shows', () => {
  const group = new SceneNode();
  withProps(group.addChild(new Box('a', 10, 20)), { x: 5, scaleX: 2, anchorOffsetX: 5 });
  withProps(group.addChild(new Box('b', 100, 30)), { x: 30, rotation: 90 });
  withProps(group.addChild(new Box('c', 900, 900)), { visible: false });
  expect([group.width, group.height]).toEqual([expect.closeTo(30), 100]);
  group.wi = 7;
  expect([group.width, group.wi]).toEqual([7, 7]);
});

test('a node that goes behind the others, at once or later, is drawn there', () => {
  class ShyBox extends Box {
    protected override enterStage(): void {
      this.parent!.setChildIndex(this, 0);
      super.enterStage();
    }
  }
  let drawn: SceneNode[] = [];
  const idle = (): void => {};
  const show = (node: SceneNode): void => void drawn.push(Object.assign(node, { view: {} }));
  const order = ({ children }: SceneNode): void => void (drawn = children.filter(({ view }) => view));
  const layer = Object.assign(Stage.ins().addChild(new SceneNode()), { view: {} });
  SceneNode.backend = { show, order, hide: idle, toggled: idle, changed: idle, restyled: idle };
  for (const box of [new Box('a'), new ShyBox('b')]) layer.addChild(box);
  const inOrder = (): string => drawn.map(({ name }) => name).join('');
  expect(inOrder()).toBe('ba');
  layer.addChildAt(new Box('c'), 1);
  expect([inOrder(), names(layer)]).toEqual(['bca', 'bca']);
  layer.setChildIndex(layer.children[0], 9);
  expect([inOrder(), names(layer)]).toEqual(['cab', 'cab']);
  SceneNode.backend = null;
});
