/*
 * Draws one faqi of one avatar: the config gives its looks, `FlyHuashenMgr` its level, and `lines`
 * whether it is open or can be raised.
 */
import { show } from '../../../common/item/cellParts';
import * as UIUtil from '../../../common/UIUtil';
import { type BitmapLabel, Component, type Image, type Label } from '../../../platform/ui/controls';
import { FlyHuashenCfg } from './FlyHuashenCfg';
import { FlyHuashenMgr } from './FlyHuashenMgr';
import { canRaiseFaqi, isFaqiOpen } from './lines';

/** A magic weapon (faqi) that an avatar carries. */
export class FaqiCell extends Component {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare selImg: Image;
  declare nameLabel: Label;
  declare starLabel: BitmapLabel;
  declare starImg: Image;
  declare dotImg: Image;

  /**
   * Sets every part on each call, so a cell can be reused for another faqi without leftovers.
   */
  showFaqi(huashenId: number, faqiId: number, selected: boolean): void {
    const cfg = FlyHuashenCfg.ins();
    const open = isFaqiOpen(huashenId, faqiId);
    const quality = cfg.getFaqiQuality(faqiId);
    this.iconImg.source = cfg.getFaqiIconUrl(faqiId);
    this.baseImg.source = UIUtil.getQualityBaseImg(quality);
    this.bgImg.source = UIUtil.getQualityImg(quality);
    // A closed faqi keeps its icon, greyed, and its name loses the quality colour below.
    UIUtil.setGrey(this.iconImg, !open);
    this.nameLabel.text = cfg.getFaqiName(faqiId);
    this.nameLabel.textColor = open ? UIUtil.getQualityColorLCBG(quality) : UIUtil.BROWN_COLOR1;
    this.starLabel.text = String(FlyHuashenMgr.ins().getFaqiLv(huashenId, faqiId));
    // The level is written in either case but shown only once the faqi is open.
    show(open, this.starLabel, this.starImg);
    show(canRaiseFaqi(huashenId, faqiId), this.dotImg);
    show(selected, this.selImg);
  }
}
