import { assets } from '../../platform/res/assets';
import { Texture } from '../../platform/res/Texture';
import { keepStatics } from '../../platform/single';
import { SceneNode } from '../../platform/SceneNode';
import { Image } from '../../platform/ui/controls';
import { withProps } from '../../platform/withProps';
import { IntfcProxy } from '../IntfcProxy';
import { MapArea, MAS_IN_SCREEN, MAS_OUT_SCREEN } from './MapArea';
import type { MapComp } from './MapComp';
import { MapTile } from './MapTile';

/** Beyond the view, so that pieces are there before they are seen; and how far the view moves between two looks at them. */
const MARGIN = 256;
const STEP = 128;

interface City {
  resId: number;
  width: number;
  height: number;
}
function cityOf(mapId: number): City {
  const column = (name: string): number => IntfcProxy.getCnfMgr().getVal('city', mapId, name) ?? 0;
  return { resId: column('res_id'), width: column('width'), height: column('height') };
}
const piecePath = (resId: number, column: number, row: number): string => `resource/map/${resId}/${column}X${row}.jpg`;
const miniMapPath = (resId: number): string => `resource/map/${resId}/mini_map.jpg`;

/** The pictures of a map, as far as they can be seen. */
export class MapTileLayer extends SceneNode {
  /** The edge of a piece in map pixels. */
  static readonly DEF_TILE_SIZE = 512;
  /** New pieces fade in: on every map but the first of the run. */
  static FADE_IN = false;
  readonly #areas: MapArea[] = [];
  readonly #tiles: MapTile[] = [];
  /** Keeps the small picture in memory while pieces are cut from it. */
  readonly #miniMap = withProps(new Image(), { visible: false });
  #lastX = NaN;
  #lastY = NaN;

  /** Adds the paths of a map that the start loads ahead. */
  static getMapRes(mapId: number, files: string[]): void {
    const { resId, width, height } = cityOf(mapId);
    if (!resId) return;
    files.push(miniMapPath(resId));
    const size = MapTileLayer.DEF_TILE_SIZE;
    for (let row = 1; row <= Math.ceil(height / size); row++)
      for (let column = 1; column <= Math.ceil(width / size); column++) files.push(piecePath(resId, column, row));
  }
  /** Adds the paths of a map's small overview. */
  static getMiniMapRes(mapId: number, files: string[]): void {
    const { resId } = cityOf(mapId);
    if (resId) files.push(miniMapPath(resId));
  }

  constructor() {
    super();
    this.touchEnabled = this.touchChildren = false;
    this.addChild(this.#miniMap);
  }

  load(mapId: number): void {
    this.release();
    const { resId, width, height } = cityOf(mapId);
    this.width = width;
    this.height = height;
    for (let y = 0; y < height; y += MapArea.DEF_SIZE)
      for (let x = 0; x < width; x += MapArea.DEF_SIZE) this.#areas.push(new MapArea(x, y, MapTileLayer.DEF_TILE_SIZE));
    if (!resId) return console.warn('MapTileLayer.load map invalid', mapId);
    this.#addTiles(resId, width, height);
    assets.source.getAsset(miniMapPath(resId), (picture) => {
      if (picture && this.#tiles[0]?.source === piecePath(resId, 1, 1)) this.#cutPlaceholders(picture, width, height);
    });
  }
  #addTiles(resId: number, width: number, height: number): void {
    const size = MapTileLayer.DEF_TILE_SIZE;
    for (let row = 0; row * size < height; row++)
      for (let column = 0; column * size < width; column++) {
        const x = column * size;
        const y = row * size;
        const tile = withProps(new MapTile(this.addChild(new Image())), { x, y, source: piecePath(resId, column + 1, row + 1) });
        tile.width = tile.height = tile.map_width = tile.map_height = size;
        withProps(tile.image, { x, y, visible: false });
        this.#tiles.push(tile);
        this.#areaAt(x, y)?.addMapTile(tile);
      }
  }
  /** At the map's far edges a piece may reach beyond the small picture: there its placeholder is smaller. */
  #cutPlaceholders(picture: Texture, width: number, height: number): void {
    picture.bitmapData.smoothing = false;
    this.#miniMap.texture = picture;
    const kx = picture.width / width;
    const ky = picture.height / height;
    for (const tile of this.#tiles) {
      tile.map_width = Math.min(tile.width, width - tile.x);
      tile.map_height = Math.min(tile.height, height - tile.y);
      tile.mini_texture = new Texture(picture.bitmapData, tile.x * kx, tile.y * ky, tile.map_width * kx, tile.map_height * ky);
    }
    this.#lastX = NaN;
  }

  #areaAt(x: number, y: number): MapArea | undefined {
    const { DEF_SIZE } = MapArea;
    return this.#areas.find((area) => x >= area.x && y >= area.y && x < area.x + DEF_SIZE && y < area.y + DEF_SIZE);
  }
  addMapComp(comp: MapComp): void {
    this.#areaAt(comp.x, comp.y)?.addMapComp(comp);
  }

  /** Brings the pieces up to date with what is seen of the map. */
  refresh(x: number, y: number, width: number, height: number, unload: boolean): void {
    if (Math.abs(x - this.#lastX) < STEP && Math.abs(y - this.#lastY) < STEP) return;
    this.#lastX = x;
    this.#lastY = y;
    const left = x - MARGIN;
    const top = y - MARGIN;
    const w = width + 2 * MARGIN;
    const h = height + 2 * MARGIN;
    for (const area of this.#areas) {
      if (area.isInScreen(left, top, w, h)) {
        area.state = MAS_IN_SCREEN;
        area.refresh(left, top, w, h, MapTileLayer.FADE_IN);
      } else if (area.state === MAS_IN_SCREEN && unload) {
        area.state = MAS_OUT_SCREEN;
        area.unload();
      }
    }
  }

  release(): void {
    for (const area of this.#areas.splice(0)) area.unload();
    for (const { image } of this.#tiles.splice(0)) image.removeSelf();
    this.#miniMap.texture = null;
    this.#lastX = this.#lastY = NaN;
  }
}
keepStatics(MapTileLayer);
