import { DotUtil } from '../../../app/dot/DotUtil';
import { CompanionCell } from '../CompanionCell';
import { Tianxian_Level } from './TianxianUtil';

/** A tianxian in the strip of its panel. */
export class TianxianItem_IR extends CompanionCell {
  protected override isLit(): boolean {
    const { id, kind } = this.data;
    return DotUtil.isTianxianDotActive(id, kind) || (kind === Tianxian_Level && this.couldFight);
  }
}
