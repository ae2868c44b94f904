import { DotUtil } from '../../../app/dot/DotUtil';
import { CompanionCell } from '../CompanionCell';
import { Dot_Fuling } from '../xingjun/dotKinds';

/** A xingjun in the strip of its spirits. */
export class XingjunFulingItem_IR extends CompanionCell {
  protected override isLit(): boolean {
    return DotUtil.isXingjunDotActive(this.data.id, Dot_Fuling);
  }
}
