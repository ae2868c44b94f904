/*
 * Paints a ring in two passes: first the look of an inactive ring, then, for an active one, the
 * icon, base and frame of its item on top.
 */
import { BagCfg } from '../../common/item/BagCfg';
import * as UIUtil from '../../common/UIUtil';
import { LingjieCfg } from '../../growth/magic/lingjie/LingjieCfg';
import { LingjieMgr } from '../../growth/magic/lingjie/LingjieMgr';
import { LingjieUtil } from '../../growth/magic/lingjie/LingjieUtil';
import { Component, type Image } from '../../platform/ui/controls';

/** One of the four rings beside the equipment. */
export class LingjieCell extends Component {
  declare baseImg: Image;
  declare iconImg: Image;
  declare bgImg: Image;
  declare dotImg: Image;

  show(id: number): void {
    // The method ends early for an inactive ring, so this reset has to come first; otherwise the
    // icon of an earlier call would stay.
    this.iconImg.source = '';
    this.baseImg.source = UIUtil.getQualityBaseImg(1);
    this.bgImg.source = LingjieUtil.getLingjieDefImgUrl(id);
    const active = LingjieMgr.ins().isLingjieActive(id);
    // The dot marks a ring that could be activated now.
    this.dotImg.visible = !active && LingjieMgr.ins().canLingjieActive(id);
    if (!active) return;
    const itemId = LingjieCfg.ins().getActiveId(id);
    this.iconImg.source = BagCfg.ins().getItemIconUrl(itemId);
    this.baseImg.source = UIUtil.getQualityBaseImg(BagCfg.ins().getItemQuality(itemId));
    this.bgImg.source = BagCfg.ins().getItemQualityImg(itemId);
  }
}
