import { single } from '../../platform/single';
import { StageTowerCfg } from '../StageTowerCfg';

/** The demon tower. */
export class DemonCfg extends StageTowerCfg {
  static ins = single(() => new DemonCfg());
  protected readonly stages = 'demon_fuben';
  protected override readonly boxes = 'demon_award';

  getMaxGuanqia(): number {
    return this.getAllBossId().length;
  }
}
