import { TableCfg } from '../../common/TableCfg';
import { single } from '../../platform/single';

/** The maps, by map id. pending: all but what the world scene reads */
export class CityCfg extends TableCfg {
  static ins = single(() => new CityCfg());
  /** The particle system over the whole map; empty for none. */
  getFgParticle(mapId: number): string {
    return this.col('city', mapId, 'fg_particle', '');
  }
}
