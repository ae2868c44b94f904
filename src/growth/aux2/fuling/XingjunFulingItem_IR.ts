import { DotUtil } from '../../../app/dot/DotUtil';
import { CompanionCell } from '../CompanionCell';

/** What badges call the spirits of one xingjun. */
const FULING_KIND = 8;

/** A xingjun in the strip of its spirits. */
export class XingjunFulingItem_IR extends CompanionCell {
  protected override isLit(): boolean {
    return DotUtil.isXingjunDotActive(this.data.id, FULING_KIND);
  }
}
