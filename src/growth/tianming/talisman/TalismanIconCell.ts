import { Component, type Image } from '../../../platform/ui/controls';
import { TalismanCfg } from './TalismanCfg';
import { TalismanUtil } from './TalismanUtil';

/** The picture of a talisman in the frame of its quality. */
export class TalismanIconCell extends Component {
  declare iconImg: Image;
  declare bgImg: Image;

  showTalisman(itemId: number): void {
    this.iconImg.source = TalismanCfg.ins().getFabaoIconUrl(itemId);
    this.bgImg.source = TalismanUtil.quality2StrImgName(TalismanCfg.ins().getFabaoQuality(itemId));
  }
}
