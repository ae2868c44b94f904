import { DotUtil } from '../../../app/dot/DotUtil';
import { CompanionCell } from '../CompanionCell';
import { Dot_Fuling } from './dotKinds';
import { Xingjun_Level, Xingjun_Shenbing, Xingjun_Stage, Xingjun_Star } from './XingjunUtil';

/** A xingjun in the strip of its panel. The level tab also leads to its stage. */
export class XingjunItem_IR extends CompanionCell {
  protected override isLit(): boolean {
    const { id, kind } = this.data;
    const lit = (one: number): boolean => DotUtil.isXingjunDotActive(id, one);
    if (kind === Xingjun_Level) return lit(Xingjun_Level) || lit(Xingjun_Stage) || this.couldFight;
    return kind === Xingjun_Star ? lit(Xingjun_Star) : lit(Xingjun_Shenbing) || lit(Dot_Fuling);
  }
}
