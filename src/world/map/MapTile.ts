import { readArchive } from '../../engine/archive';
import { Resources } from '../../platform/res/Resources';
import { keepStatics } from '../../platform/single';
import type { Zip } from '../../platform/zip';
import { CityCfg } from './CityCfg';

const ARCHIVE = 'maptile_zip';
const BLOCK = 1;
const OPACITY = 2;
const INFO = 0xffff;

/** Where nobody can walk on a map, in squares of `TILE_SIZE` pixels. What lies outside of the map is free. */
export class MapTile {
  static readonly TILE_SIZE = 32;
  /** The files of all maps by map id, null until the archive could be read. */
  static _datas: Map<number, Uint8Array> | null = null;
  readonly tile_width: number;
  readonly tile_height: number;
  private readonly uint32array: Uint32Array;

  static world2tile(v: number): number {
    return Math.floor(v / MapTile.TILE_SIZE);
  }
  /** The middle of a square. */
  static tile2World(t: number): number {
    return Math.floor((t + 0.5) * MapTile.TILE_SIZE);
  }
  static lazy_init(): void {
    if (MapTile._datas) return;
    const datas = readArchive(ARCHIVE, 'MapTile.lazy_init data is null', readMaps);
    if (datas) MapTile._datas = datas;
    else Resources.ins().getResAsync(ARCHIVE, () => {}); // for the next map
  }

  /** `width` and `height` in map pixels. */
  constructor(
    readonly map_id: number,
    readonly width: number,
    readonly height: number,
  ) {
    this.tile_width = Math.floor((width - 1) / MapTile.TILE_SIZE) + 1;
    this.tile_height = Math.floor((height - 1) / MapTile.TILE_SIZE) + 1;
    MapTile.lazy_init();
    const file = MapTile._datas?.get(map_id) ?? new Uint8Array();
    this.uint32array = new Uint32Array(file.slice(0, file.length - (file.length % 4)).buffer); // a copy is aligned
  }

  getTileVal(tx: number, ty: number): number {
    const x = Math.floor(tx);
    const y = Math.floor(ty);
    if (x < 0 || y < 0 || x >= this.tile_width || y >= this.tile_height) return 0;
    return this.uint32array[y * this.tile_width + x] ?? 0;
  }
  getTileInfoType(tx: number, ty: number): number {
    return this.getTileVal(tx, ty) & INFO;
  }
  isBlockTile(tx: number, ty: number): boolean {
    return (this.getTileInfoType(tx, ty) & BLOCK) !== 0;
  }
  /** Nobody is put here. */
  isOpacityTile(tx: number, ty: number): boolean {
    return (this.getTileInfoType(tx, ty) & OPACITY) !== 0;
  }
  isBlockTileInWorld(x: number, y: number): boolean {
    return this.isBlockTile(MapTile.world2tile(x), MapTile.world2tile(y));
  }
  isOpacityTileInWorld(x: number, y: number): boolean {
    return this.isOpacityTile(MapTile.world2tile(x), MapTile.world2tile(y));
  }

  /** Whether something stands on the straight line; the two ends themselves don't count. */
  isBlockBetweenTiles(tx0: number, ty0: number, tx1: number, ty1: number): boolean {
    const dx = tx1 - tx0;
    const dy = ty1 - ty0;
    const steps = Math.max(Math.abs(dx), Math.abs(dy));
    for (let l = 1; l < steps; l++) if (this.isBlockTile(tx0 + (l * dx) / steps, ty0 + (l * dy) / steps)) return true;
    return false;
  }
  isBlockBetweenTilesInWorld(x0: number, y0: number, x1: number, y1: number): boolean {
    const { world2tile } = MapTile;
    return this.isBlockBetweenTiles(world2tile(x0), world2tile(y0), world2tile(x1), world2tile(y1));
  }
}
keepStatics(MapTile);

function readMaps(zip: Zip): Map<number, Uint8Array> {
  const datas = new Map<number, Uint8Array>();
  for (const id of CityCfg.ins().getMapIds()) {
    if (zip.has(`${id}.tile`)) datas.set(id, zip.read(`${id}.tile`));
    else console.warn('initMapTile map invalid', id);
  }
  return datas;
}
