/*
 * Draws the partner cell for the intimacy panel: zhezhaoImg is hidden after each data change, and
 * intimacy alone decides the dot.
 */
import { show } from '../../common/item/cellParts';
import { PartnerIntimacyUtil } from './PartnerIntimacyUtil';
import { PartnerItem_IR } from './PartnerItem_IR';

/** A partner in the panel of intimacy. */
export class PartnerIntimacyItem_IR extends PartnerItem_IR {
  override dataChanged(): void {
    super.dataChanged();
    show(false, this.zhezhaoImg);
  }
  protected override isLit(): boolean {
    return PartnerIntimacyUtil.isShowDot(this.data.id);
  }
}
