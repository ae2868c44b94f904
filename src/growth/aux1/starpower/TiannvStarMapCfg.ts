import { fromTables } from '../../../common/cnfRows';
import { TableCfg } from '../../../common/TableCfg';
import { single } from '../../../platform/single';

const TABLE = 'star_map';

/** An attribute of a map: its type and value. */
export type StarMapAttr = readonly [attrType: number, value: number];

/** The star maps, a chain whose links are raised one after the other; a row for each level of each. */
export class TiannvStarMapCfg extends TableCfg {
  static ins = single(() => new TiannvStarMapCfg());
  private readonly starMapInfo = fromTables(() => {
    const maps = new Map<number, { rows: Map<number, number>; maxLv: number }>();
    for (const id of this.ids(TABLE)) {
      const mapId = this.col(TABLE, id, 'map_id', 0);
      const lv = this.col(TABLE, id, 'lv', 0);
      const map = maps.get(mapId) ?? { rows: new Map<number, number>(), maxLv: 0 };
      maps.set(mapId, map);
      map.rows.set(lv, id);
      map.maxLv = Math.max(map.maxLv, lv);
    }
    return maps;
  });

  /** Gathers the levels of all maps before anybody asks. */
  init(): void {
    this.starMapInfo();
  }
  getStarMapIds(): number[] {
    return [...this.starMapInfo().keys()];
  }
  getStarMapMaxLvByMapId(mapId: number): number {
    return this.starMapInfo().get(mapId)?.maxLv ?? 0;
  }

  getAttr1ByMapIdAndLv(mapId: number, lv: number): StarMapAttr | null {
    return this.attr(mapId, lv, 'attr_1');
  }
  getAttr2ByMapIdAndLv(mapId: number, lv: number): StarMapAttr | null {
    return this.attr(mapId, lv, 'attr_2');
  }
  getAttr3ByMapIdAndLv(mapId: number, lv: number): StarMapAttr | null {
    return this.attr(mapId, lv, 'attr_3');
  }
  getAttr1DescByMapIdAndLv(mapId: number, lv: number): string {
    return this.ofLevel(mapId, lv, 'attr_desc1') ?? '';
  }
  getAttr2DescByMapIdAndLv(mapId: number, lv: number): string {
    return this.ofLevel(mapId, lv, 'attr_desc2') ?? '';
  }
  getAttr3DescByMapIdAndLv(mapId: number, lv: number): string {
    return this.ofLevel(mapId, lv, 'attr_desc3') ?? '';
  }
  /** What reaching the level takes; nothing above the top. */
  getCostItemInfo(mapId: number, lv: number): readonly [itemId: number, count: number] | null {
    return this.ofLevel(mapId, lv, 'consume') ?? null;
  }
  /** The last words of the hint that tells how the map is raised. */
  getStarMapTipByStarMapId(mapId: number): string {
    return this.col('star_desc', mapId, 'desc', '');
  }

  private attr(mapId: number, lv: number, column: string): StarMapAttr | null {
    const pair = this.ofLevel<StarMapAttr>(mapId, lv, column);
    return pair && pair.length > 1 ? pair : null;
  }
  private ofLevel<T>(mapId: number, lv: number, column: string): T | undefined {
    const id = this.starMapInfo().get(mapId)?.rows.get(lv);
    return id === undefined ? undefined : this.col<T>(TABLE, id, column);
  }
}
