/*
 * Checks the grid of squares that MapTile lays over a map, and the ways that findRoute leads
 * across it. Some tests fill `MapTile._datas` by hand, one serves a zipped archive through
 * `Resources`, and the last ones draw maps as rows of text in which `#` blocks. A map takes its
 * cells from `_datas` in the constructor, so they must be there before `new MapTile`.
 */
import { zipSync } from 'fflate';
import { beforeEach, expect, test, vi } from 'vitest';
import { serveFiles, settle } from '../../../testing/files';
import { drawMap } from '../../../testing/world';
import { IntfcProxy } from '../../engine/IntfcProxy';
import { Resources } from '../../platform/res/Resources';
import { findRoute } from './findRoute';
import { MapTile } from './MapTile';

test('squares and map pixels', () => {
  expect([31.9, 32, -1].map(MapTile.world2tile)).toEqual([0, 1, -1]);
  expect([0, 3].map(MapTile.tile2World)).toEqual([16, 112]);
  // Both counts round up, so that a square cut off by the edge still counts: floor(999 / 32) + 1 =
  // 32 and floor(599 / 32) + 1 = 19.
  const { tile_width, tile_height } = new MapTile(1, 1000, 600);
  expect([tile_width, tile_height]).toEqual([32, 19]);
});

const cells = (...values: number[]): Uint8Array => new Uint8Array(Uint32Array.from(values).buffer);
test('only the low bits of a cell count, and what lies outside of the map is free', () => {
  // The mask 0xffff leaves 1, 0, 3 and 2 of these cells.
  MapTile._datas = new Map([[1, cells(0x70001, 0x20000, 3, 2)]]);
  const map = new MapTile(1, 128, 32);
  expect([0, 1, 2, 3, 4].map((x) => [map.isBlockTile(x, 0), map.isOpacityTile(x, 0)])).toEqual([
    [true, false],
    [false, false],
    [true, true],
    [false, true],
    [false, false],
  ]);
  // Pixel -1 lies in square -1. Rounding towards zero would give square 0, which blocks.
  expect([map.isBlockTileInWorld(-1, 0), map.isBlockTile(0, 1)]).toEqual([false, false]);
});

test.each([
  [[0, 0, 4, 2], '1,0 2,1 3,1'],
  [[0, 0, 2, 5], '0,1 0,2 1,3 1,4'],
  [[0, 0, 3, 3], '1,1 2,2'],
  [[4, 2, 0, 0], '3,1 2,1 1,0'],
  [[5, 5, 6, 6], ''],
  [[5, 5, 5, 5], ''],
] as const)('the line %j passes %s', (line, passed) => {
  const map = new MapTile(1, 320, 320);
  const look = vi.spyOn(map, 'isBlockTile');
  const [x0, y0, x1, y1] = line;
  // For 0,0 to 4,2 the three inner steps are (1, 0.5), (2, 1) and (3, 1.5), rounded down.
  map.isBlockBetweenTiles(x0, y0, x1, y1);
  expect(look.mock.calls.map(([x, y]) => `${Math.floor(x)},${Math.floor(y)}`).join(' ')).toBe(passed);
});

const ARCHIVE = 'maptile_zip';
beforeEach(() => vi.spyOn(console, 'warn').mockImplementation(() => {}));
test('an archive that comes late serves the next map; a map without a file is open ground', async () => {
  IntfcProxy.getCnfMgr().registerTables({ city: { 1: {}, 2: {} } });
  // Ten bytes: a Uint32Array cannot be made from them until the constructor has cut the last two
  // off.
  const archive = zipSync({ '1.tile': Uint8Array.from([...cells(1, 1), 9, 9]) });
  serveFiles({ 'resource/res.json': { groups: {}, resources: { [ARCHIVE]: 'tiles.zip' } }, 'resource/tiles.zip': archive });
  Resources.ins().loadConfig('res.json', 'resource/');
  await settle();
  expect(new MapTile(1, 64, 32).isBlockTile(0, 0)).toBe(false);
  await settle();
  expect([new MapTile(1, 64, 32), new MapTile(2, 64, 32)].map((map) => map.isBlockTile(1, 0))).toEqual([true, false]);
  expect(Resources.ins().getRes(ARCHIVE)).toBeUndefined();
  expect(console.warn).toHaveBeenLastCalledWith('initMapTile map invalid', 2);
});

const at = (tile: number): number => MapTile.tile2World(tile);
function route(rows: string[], to: [number, number]): number[][] {
  const way: number[] = [];
  findRoute(drawMap(rows), at(0), at(1), at(to[0]), at(to[1]), way);
  return Array.from({ length: way.length / 2 }, (_, i) => [way[2 * i]!, way[2 * i + 1]!].map(MapTile.world2tile));
}
test('a way leads around what blocks, never between two corners that touch, and as near as it can', () => {
  const wall = ['......', '..##..', '..#...', '...#..', '......'];
  const way = route(wall, [5, 1]);
  expect(way.at(-1)).toEqual([5, 1]);
  expect(way.length).toBeLessThan(4);
  const closed = ['....####', '....#..#', '....####'];
  // The goal is free but walled in, so the way ends two squares before it.
  expect(route(closed, [5, 1]).at(-1)).toEqual([3, 1]);
  expect(route(['###', '.##', '###'], [2, 1])).toEqual([]);
});
test('the way to a roof is found without a search of the whole map', () => {
  const looks = vi.spyOn(MapTile.prototype, 'isBlockTile');
  const house = Array.from({ length: 200 }, (_row, y) => (y < 4 ? `....###${'.'.repeat(193)}` : '.'.repeat(200)));
  expect(route(house, [5, 1]).at(-1)).toEqual([3, 1]);
  // The nearest free square is 2 away from the goal, and the search ends once it has come that
  // near.
  expect(looks.mock.calls.length).toBeLessThan(500); // of 40,000 squares
});
