/*
 * Draws one lingbao of the strip: picture, quality frames, selection mark, badge and, while it is
 * locked, the reason. The entry brings just the id and the selection; the rest is read from the
 * config and the managers at each redraw. One lock text decides the greying, the overlay and its
 * label together, so these three cannot disagree.
 */
import { KaifuActivityMgr } from '../../../activity/base/KaifuActivityMgr';
import { DotUtil } from '../../../app/dot/DotUtil';
import { SN } from '../../../boot/SN';
import * as UIUtil from '../../../common/UIUtil';
import { type Image, ItemRenderer, type Label } from '../../../platform/ui/controls';
import { LingbaoCfg } from './LingbaoCfg';
import { Lingbao_Whole } from './lingbaoKinds';
import { LingbaoMgr } from './LingbaoMgr';

export interface LingbaoEntry {
  id: number;
  sel: boolean;
}

/** A lingbao to choose; greyed while it waits for a day of the server or for the one before it. */
export class LingbaoItem_IR extends ItemRenderer<LingbaoEntry> {
  declare baseImg: Image;
  declare bgImg: Image;
  declare iconImg: Image;
  declare selImg: Image;
  declare nameLabel: Label;
  declare activeImg: Image;
  declare activeLabel: Label;
  declare dotImg: Image;

  override dataChanged(): void {
    const { id, sel } = this.data;
    const cfg = LingbaoCfg.ins();
    const waitsFor = lockText(id);
    this.selImg.visible = sel;
    this.nameLabel.text = cfg.getName(id);
    this.baseImg.source = UIUtil.getQualityBaseImg(cfg.getQuality(id));
    this.bgImg.source = UIUtil.getQualityImg(cfg.getQuality(id));
    this.iconImg.source = cfg.getIconUrl(id);
    UIUtil.setGrey(this.iconImg, !!waitsFor);
    this.activeImg.visible = !!waitsFor;
    this.activeLabel.text = waitsFor;
    this.dotImg.visible = DotUtil.isLingbaoDotActive(id, Lingbao_Whole);
  }
}
/**
 * Gives the first reason that holds, the server's day before the earlier lingbao. With a day of 3
 * and a server open for 2 days, the text names day 3; on day 3 the second check decides.
 */
function lockText(id: number): string {
  const cfg = LingbaoCfg.ins();
  const before = LingbaoCfg.ins().getActiveId(id);
  const day = cfg.getActiveDay(id);
  if (KaifuActivityMgr.ins().getOpenServerDays() < day) return SN.GS('lingbao_open_day').replace('NUM', String(day));
  // An id of 0 means that no lingbao has to come before this one.
  return before !== 0 && !LingbaoMgr.ins().isActive(before, Lingbao_Whole) ? SN.GS('lingbao_need_active_last_lingbao') : '';
}
