/*
 * Splits the map into squares, so that one test can rule out a whole square before its pieces are
 * looked at. `MapTileLayer` fills each square by position, asks `isInScreen`, then calls `refresh`
 * while the square is met and `unload` when it is left.
 */
import type { MapComp } from './MapComp';
import type { MapTile } from './MapTile';
import { RectUtil } from './RectUtil';

export const MAS_OUT_SCREEN = 0;
export const MAS_IN_SCREEN = 1;
export type MapAreaState = typeof MAS_OUT_SCREEN | typeof MAS_IN_SCREEN;

/** A square of the map with its pieces and decorations. */
export class MapArea {
  static readonly DEF_SIZE = 1024;
  /**
   * Kept by `MapTileLayer`, not here: it makes a square that stays out of sight unload once, not
   * at every look.
   */
  state: MapAreaState = MAS_OUT_SCREEN;
  readonly #tiles: MapTile[] = [];
  readonly #comps: MapComp[] = [];

  /** `tileSize`: the edge of one piece. */
  constructor(
    readonly x: number,
    readonly y: number,
    private readonly tileSize: number,
  ) {}
  addMapTile(tile: MapTile): void {
    this.#tiles.push(tile);
  }
  addMapComp(comp: MapComp): void {
    this.#comps.push(comp);
  }

  isInScreen(x: number, y: number, width: number, height: number): boolean {
    const { x: left, y: top } = this;
    return RectUtil.isIntersect(left, top, left + MapArea.DEF_SIZE, top + MapArea.DEF_SIZE, x, y, x + width, y + height);
  }

  /** Shows what the rectangle meets, and only that. */
  refresh(x: number, y: number, width: number, height: number, fadeIn = false): void {
    const size = this.tileSize;
    const meets = (left: number, top: number, right: number, bottom: number): boolean =>
      RectUtil.isIntersect(left, top, right, bottom, x, y, x + width, y + height);
    for (const tile of this.#tiles) {
      const seen = meets(tile.x, tile.y, tile.x + size, tile.y + size);
      tile.visible = seen;
      if (seen) tile.reload(fadeIn);
      else if (tile.loaded) tile.unload();
    }
    // A box around its point stands for the decoration: with `size` 512 and x 1000 it runs from
    // 744 to 1512.
    for (const comp of this.#comps) comp.visible = meets(comp.x - size / 2, comp.y - size / 2, comp.x + size, comp.y + size);
  }
  unload(): void {
    for (const tile of this.#tiles) {
      tile.visible = false;
      tile.unload();
    }
    // Decorations are only hidden; they remain children of the entity layer.
    for (const comp of this.#comps) comp.visible = false;
  }
}
