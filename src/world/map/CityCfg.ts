import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';
import type { Untyped } from '../../platform/untyped';

/** The maps, by map id. A map without a row answers nothing. */
export class CityCfg extends TableCfg {
  static ins = single(() => new CityCfg());
  getMapIds = (): number[] => this.ids('city');
  getName = (mapId: number): string => this.city(mapId, 'name');
  getResId = (mapId: number): number => this.city(mapId, 'res_id');
  getVer = (mapId: number): number => this.city(mapId, 'ver');
  /** In map pixels. */
  getWidth = (mapId: number): number => this.city(mapId, 'width');
  getHeight = (mapId: number): number => this.city(mapId, 'height');
  getBornX = (mapId: number): number => this.city(mapId, 'born_x');
  getBornY = (mapId: number): number => this.city(mapId, 'born_y');
  /** The particle system over the whole map; empty for none. */
  getFgParticle = (mapId: number): string => this.city(mapId, 'fg_particle');
  getRandPos = (mapId: number): unknown => this.city(mapId, 'rand_pos');

  private city(mapId: number, column: string): Untyped {
    return this.col('city', mapId, column);
  }
}
