/*
 * Draws one spirit attribute: its name, its value against the best one in the config, a bar and
 * its stars. showAttr repaints all of that from the attribute passed in, and showLock paints only
 * the padlock. The cell keeps no copy of the data, so its owner calls each method again after a
 * change.
 */
import { SN } from '../../../boot/SN';
import { show } from '../../../common/item/cellParts';
import { attrName } from '../../../common/uiFormat';
import { Component, Image, type Label, type ProgressBar } from '../../../platform/ui/controls';
import { XjSbFulingCfg } from './XjSbFulingCfg';
import { type SpiritAttr, XjSbFulingMgr } from './XjSbFulingMgr';

/** An attribute that a spirit gives, how good it is, and whether a reroll leaves it. */
export class SpiritAttrCell extends Component {
  declare attrTypeLabel: Label;
  declare attrValLabel: Label;
  declare attrValBar: ProgressBar;
  declare lockImg: Image;
  declare starImg: Image;
  declare noneStarImg: Image;
  declare starLabel: Label;

  showAttr({ attrType, value, star }: SpiritAttr): void {
    const cfg = XjSbFulingCfg.ins();
    const best = cfg.getMaxValueByAttrType(attrType);
    const { attrValBar: bar } = this;
    this.attrTypeLabel.text = attrName(attrType);
    this.attrValLabel.text = value + (value >= best ? SN.GS('xjsb_fuling_attr_man_val') : SN.GS('xjsb_fuling_attr_max_val') + best);
    bar.maximum = 100;
    // The share of the best value in percent: 30 of a best 120 fills the bar to 25. A best of 0
    // leaves the bar empty, as there is nothing to divide by.
    bar.value = best ? (value / best) * 100 : 0;
    show(false, bar.labelDisplay);
    if (bar.thumb instanceof Image) bar.thumb.source = XjSbFulingMgr.ins().getRangeBarColorByQuality(cfg.getQualityByValue(attrType, value));
    show(star > 0, this.starImg, this.starLabel);
    show(!(star > 0), this.noneStarImg);
    this.starLabel.text = String(star);
  }
  showLock(locked: boolean, can: boolean): void {
    this.lockImg.source = locked ? '88suo1' : '88suo2';
    show(can, this.lockImg);
  }
}
