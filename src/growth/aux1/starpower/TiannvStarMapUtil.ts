import { type StarMapAttr, TiannvStarMapCfg } from './TiannvStarMapCfg';

/** Maps are drawn in so many shapes, one after the other. */
const LAYOUTS = 32;
const FOLDER = 'resource/image/xingtu/';

/** How star maps look. */
export class TiannvStarMapUtil {
  /** The shape of a map, 1 to 32. */
  static layoutOf(mapId: number): number {
    return mapId % LAYOUTS || LAYOUTS;
  }
  static getNameIconUrl(layout: number): string {
    return `${FOLDER}name${layout}.png`;
  }
  static getStarMapBgUrl(layout: number): string {
    return `${FOLDER}bg${layout}.png`;
  }
  static getStarMapLineBgUrl(layout: number): string {
    return `${FOLDER}line${layout}.png`;
  }

  /** Slots 1 to 3. */
  static getAttrByMapIdAndLv(mapId: number, lv: number, slot: number): StarMapAttr | null {
    const cfg = TiannvStarMapCfg.ins();
    if (slot === 1) return cfg.getAttr1ByMapIdAndLv(mapId, lv);
    if (slot === 2) return cfg.getAttr2ByMapIdAndLv(mapId, lv);
    return slot === 3 ? cfg.getAttr3ByMapIdAndLv(mapId, lv) : null;
  }
}
