/*
 * Tests how pooled display objects are reused, kept by their users and freed with their pools, on
 * a clock that the tests move by hand. A factory hands out widgets by key, panels on the stage
 * show them, and advancing the clock gives the pools time to notice what has left. The last cases
 * check single parts: the warning of a plain pool, the reset of a node and the ends of a random
 * range.
 */
import { expect, test, vi } from 'vitest';
import { Clock } from '../platform/Clock';
import { Ev_Tap } from '../platform/events';
import { SceneNode } from '../platform/SceneNode';
import { Stage } from '../platform/Stage';
import { Widget } from '../platform/ui/Widget';
import { withProps } from '../platform/withProps';
import { DisplayPool, resetNode } from './DisplayPool';
import { MathUtil } from './MathUtil';
import { ObjFtry } from './ObjFtry';
import { ObjPool } from './ObjPool';

class SamplePool extends DisplayPool<Widget> {
  protected override createObj(): Widget {
    return new Widget();
  }
}
class SampleFtry extends ObjFtry<Widget> {
  protected override createPool(key: string): ObjPool<Widget> {
    return new SamplePool(this, key);
  }
}
const panel = (): SceneNode => Stage.ins().addChild(new SceneNode());

test('what left the stage with its closed panel is handed out again, what is shown is not', () => {
  const ftry = new SampleFtry();
  const closed = panel();
  const old = closed.addChild(ftry.create('a'));
  const shown = panel().addChild(ftry.create('a'));
  closed.removeSelf();
  Clock.ins().advance(32000, 1000);
  expect(old.parent).toBeNull();
  expect(ftry.create('a')).toBe(old);
  // Only one widget came back, so this second request must yield something other than the widget
  // that is still on the stage.
  expect(ftry.create('a')).not.toBe(shown);
});

test('what is on its way to the stage, or will come back to it, stays with its user', () => {
  const ftry = new SampleFtry();
  const kept = new (class extends SceneNode {
    override get keepsWhenLeaving(): boolean {
      return true;
    }
  })();
  // `kept` is never put on the stage here, so its `keepsWhenLeaving` alone speaks for the child
  // staying where it is.
  kept.addChild(ftry.create('a'));
  Clock.ins().advance(14500, 500);
  // Created at 14.5 seconds and shown at 16, so it spends 1.5 seconds without a parent and must
  // not be taken back in that gap.
  const late = ftry.create('a');
  Clock.ins().advance(1500, 500);
  panel().addChild(late);
  Clock.ins().advance(60000, 1000);
  expect(kept.children).toHaveLength(1);
  expect(late.onStage).toBe(true);
});

test('a pool is freed once nobody has asked for or shown anything of it for long', () => {
  const ftry = new SampleFtry();
  ftry.regResident('kept');
  for (const key of ['idle', 'kept', 'shown']) ftry.create(key);
  panel().addChild(ftry.create('shown'));
  Clock.ins().advance(29000, 1000);
  // At the release below, `asked` was requested 3 seconds ago, but `idle` 32 seconds ago.
  ftry.create('asked');
  Clock.ins().advance(3000, 1000);
  ftry.releaseInactPool();
  expect(['idle', 'kept', 'shown', 'asked'].filter((key) => ftry.getPool(key))).toEqual(['kept', 'shown', 'asked']);
  ftry.releaseAllPool();
  expect(ftry.getPool('kept')).toBeDefined();
  expect(ftry.getPool('shown')).toBeUndefined();
});

test('a pool that grows too large says so', () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const pool = new ObjPool(new ObjFtry(), 'a');
  // None is given back, so all 101 count. Exactly one warning is expected, which means that the
  // 100th object must still pass silently.
  for (let i = 0; i < 101; i++) pool.create('a');
  expect(warn.mock.calls).toEqual([['ObjPool.create pool too large', 'a', 101]]);
});

/** Everything that can be set on a node. */
function settable(node: object): string[] {
  const names: string[] = [];
  // Accessors live on the prototypes, so the walk climbs the whole chain. It stops before
  // `Object.prototype`, whose `__proto__` is itself a pair of getter and setter and would be
  // listed too.
  for (let at = node; at !== Object.prototype; at = Object.getPrototypeOf(at)) {
    for (const [name, { get, set }] of Object.entries(Object.getOwnPropertyDescriptors(at))) if (get && set) names.push(name);
  }
  return names;
}

test('a node that was taken back looks and behaves like a new one', () => {
  const node = new Widget() as Widget & Record<string, unknown>;
  const other = new Widget() as Widget & Record<string, unknown>;
  // Numbers become 7 and booleans flip; other values are assigned to themselves, which still runs
  // their setters.
  for (const name of settable(node)) node[name] = typeof node[name] === 'number' ? 7 : typeof node[name] === 'boolean' ? !node[name] : node[name];
  withProps(node, { name: 'mine', touchEnabled: false, blendMode: 'add', clip: { x: 0, y: 0, width: 1, height: 1 } });
  node.on(Ev_Tap, () => {});
  node.addChild(new SceneNode());
  resetNode(node);
  // The name is compared along with the value so that a failure tells which property was not
  // reset.
  for (const name of [...settable(node), 'name', 'touchEnabled', 'touchChildren']) expect([name, node[name]]).toEqual([name, other[name]]);
  expect([node.hasListener(Ev_Tap), node.children.length]).toEqual([false, 0]);
});

test('a random number can be either end of its range', () => {
  const drawn = new Set(Array.from({ length: 200 }, () => MathUtil.randInRange(1, 3)));
  expect(drawn).toEqual(new Set([1, 2, 3]));
});
