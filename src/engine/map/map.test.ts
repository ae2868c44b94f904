/*
 * Tests how map pieces, areas, decorations and figures behave, with no real picture loaded. Before
 * each test `assets.source` is replaced by one that only notes each request in `asked`; a picture
 * comes when the test calls `arrive`, so it can also come late. Figures are driven by `update`
 * with a time in seconds, through a subclass that lays its own way and lets the protected state be
 * read.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { AAS_RUNBACK, AAS_RUNFRONT, AAS_STANDBACK, AAS_STANDFRONT } from '../../ids/actorStates';
import { assets } from '../../platform/res/assets';
import { BitmapData, Texture } from '../../platform/res/Texture';
import { forgetAll } from '../../platform/single';
import { Image } from '../../platform/ui/controls';
import type { Untyped } from '../../platform/untyped';
import { withProps } from '../../platform/withProps';
import { Actor } from './Actor';
import { Entity } from './Entity';
import { MapArea } from './MapArea';
import { MapComp } from './MapComp';
import { MapTile } from './MapTile';

const SIZE = 512;
const picture = (width: number): Texture => new Texture(new BitmapData(null, width, width));
let asked: { path: string; arrive: (texture?: Texture) => void }[];
beforeEach(() => {
  asked = [];
  assets.source = { getAsset: (path, done) => void asked.push({ path, arrive: (texture) => done(texture, path) }) };
});

test('what stands lower is in front, on the same height the later one; local ids begin again after 100000', () => {
  forgetAll();
  const first = new Entity();
  const second = new Entity();
  first.y = second.y = 50;
  // Here the order is y times 1000 plus the local id: 50 gives 50001 and 50002, and y 51 lifts the
  // first to 51001, above the second.
  expect([first.zorder, second.zorder]).toEqual([50001, 50002]);
  first.y = 51;
  expect(first.zorder).toBeGreaterThan(second.zorder);
  // Two entities exist already, so these bring the ids up to 100000 and the next one gets 1 again.
  for (let i = 0; i < 99998; i++) new Entity();
  expect(new Entity().localId).toBe(1);
});

function makeTile(): MapTile {
  const tile = withProps(new MapTile(new Image()), { source: 'map/1X1.jpg', mini_texture: picture(64) });
  tile.width = tile.height = tile.map_width = tile.map_height = SIZE;
  return tile;
}
test('a piece shows its placeholder until its picture comes, and nothing once it is out of sight', () => {
  const tile = makeTile();
  tile.reload();
  expect([tile.image.texture, tile.image.width]).toEqual([tile.mini_texture, SIZE]);
  const real = picture(SIZE);
  asked[0]!.arrive(real);
  expect(tile.image.texture).toBe(real);
  // The second request is still open when the piece is unloaded again, so its picture comes too
  // late and must not be put on the hidden image.
  tile.unload();
  tile.reload();
  tile.unload();
  asked[1]!.arrive(real);
  expect(tile.image.texture).toBeNull();
});

test('an area shows the pieces that the view meets, asks for them each time, and hides the others', () => {
  const area = new MapArea(0, 0, SIZE);
  const tile = makeTile();
  area.addMapTile(tile);
  // The view spans 511 to 611 and meets the piece, which ends at 512, in its last column. From 512
  // on it only touches it, which counts as out of sight.
  area.refresh(SIZE - 1, 0, 100, 100);
  area.refresh(SIZE - 1, 0, 100, 100);
  expect([tile.image.visible, asked.length]).toEqual([true, 2]);
  area.refresh(SIZE, 0, 100, 100);
  expect([tile.image.visible, tile.loaded]).toEqual([false, false]);
  expect([area.isInScreen(1023, 0, 9, 9), area.isInScreen(1024, 0, 9, 9)]).toEqual([true, false]);
});
// Positions are in pieces of 512. On the left the limit lies between 0.9 and 1.1 pieces outside
// the view, on the right between 0.4 and 0.6 beyond its edge: at 1.4 the decoration stands at
// 2716.8, while the view ends at 2512.
test.each([
  [-0.9, true],
  [-1.1, false],
  [1.4, true],
  [1.6, false],
])('a decoration %f pieces from the left edge of a view one piece wide is shown: %s', (at, shown) => {
  const area = new MapArea(0, 0, SIZE);
  const comp = new MapComp();
  comp.x = 2000 + at * SIZE;
  area.addMapComp(comp);
  area.refresh(2000, 0, SIZE, SIZE);
  expect(comp.visible).toBe(shown);
});

class Walker extends Actor {
  ended = 0;
  speed = (this._speed = 100);
  way: number[] = [];
  protected override findWay(x: number, y: number, way: number[]): void {
    // A way is a flat list of x and y in turn, and the target comes last.
    way.push(...this.way, x, y);
  }
  protected override onMoveEnd(): void {
    this.ended++;
    super.onMoveEnd();
  }
  get seen(): [action: number, flipped: boolean] {
    return [this._actionState, this.isFlipped];
  }
}
test('a figure walks at its speed around corners, looks where it goes, and stands at the end', () => {
  const walker = new Walker();
  walker.way = [100, 0];
  walker.moveTo(100, -100);
  expect(walker.seen).toEqual([AAS_RUNFRONT, false]);
  // 150 of the way are done: 100 to the corner, then 50 upwards. The next second would allow 100
  // more, but the walk ends after the 50 that are left.
  walker.update(1.5);
  expect([walker.x, walker.y, walker.ended]).toEqual([100, -50, 0]);
  expect(walker.seen[0]).toBe(AAS_RUNBACK);
  walker.update(1);
  expect([walker.y, walker.ended, walker.isMoving()]).toEqual([-100, 1, false]);
  expect(walker.seen[0]).toBe(AAS_STANDBACK);
  walker.way = [];
  walker.moveTo(0, 0);
  expect(walker.seen).toEqual([AAS_RUNFRONT, true]);
  walker.stopMove();
  // `stopMove` does not count as an arrival, so `ended` stays 1; the figure keeps the side it
  // looked to.
  expect([walker.ended, walker.seen]).toEqual([1, [AAS_STANDFRONT, true]]);
});
test('a walk that goes on at once shows no figure that stands in between', () => {
  const walker = new Walker();
  const play = vi.spyOn(walker as Untyped, '_setActionState');
  vi.spyOn(walker as Untyped, 'onMoveEnd').mockImplementation(() => {
    walker.standAct();
    walker.moveTo(500, 0);
  });
  walker.moveTo(50, 0);
  // The 50 take half a second, so this update reaches the end. The new walk starts inside
  // `onMoveEnd`, and the one recorded call shows that neither standing nor a second start of the
  // same run was played.
  walker.update(0.6);
  expect(play.mock.calls).toEqual([[AAS_RUNFRONT, true]]);
});
