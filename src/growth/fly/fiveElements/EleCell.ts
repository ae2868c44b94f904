import { type BitmapLabel, Component, type Image } from '../../../platform/ui/controls';
import { FiveElesCfg } from './FiveElesCfg';
import { WxlbUtil } from './WxlbUtil';

/** One of the five elements, with the level of what the panel is about. */
export class EleCell extends Component {
  declare iconImg: Image;
  declare selImg: Image;
  declare dotImg: Image;
  declare lvLabel?: BitmapLabel;

  show(eleId: number, { lv, sel, lit }: { lv: number; sel: boolean; lit: boolean }): void {
    this.iconImg.source = FiveElesCfg.ins().getIconUrl(eleId);
    this.selImg.visible = sel;
    this.dotImg.visible = lit;
    if (this.lvLabel) this.lvLabel.text = WxlbUtil.lvNumToBitString(lv);
  }
}
