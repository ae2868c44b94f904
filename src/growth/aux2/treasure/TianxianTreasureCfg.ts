import { single } from '../../../platform/single';
import { Prizes_Advanced, Prizes_Ordinary, PrizeViewCfg } from './PrizeViewCfg';

/** The prizes of the draw for tianxian, in groups. */
export class TianxianTreasureCfg extends PrizeViewCfg {
  static ins = single(() => new TianxianTreasureCfg());
  protected readonly stem = 'tianxian';

  getOrdinaryTianxianTypes = (): number[] => this.types(Prizes_Ordinary);
  getAdvancedTianxianTypes = (): number[] => this.types(Prizes_Advanced);
}
