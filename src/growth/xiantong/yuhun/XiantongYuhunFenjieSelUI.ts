/*
 * Offers the spare soul jades in a grid of three columns and sends the chosen ones to be taken
 * apart. The choice is not kept here but in the manager, which the cells of the list can reach as
 * well. The panel fills its list from the manager at each refresh, and any change of the bag
 * brings one about.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import type { BagItem } from '../../../common/item/records';
import { NetMsg_BAG_onItemChange, NetMsg_XIANTONG_YuHunResolve } from '../../../ids/netMessages';
import { ArrayCollection, type Button, type Label, type Scroller } from '../../../platform/ui/controls';
import { TileLayout } from '../../../platform/ui/layouts';
import { XiantongYuhunMgr } from './XiantongYuhunMgr';
import { YuhunFenjieItem02_IR } from './YuhunFenjieItem02_IR';

const THREE_COLUMNS = { requestedColumnCount: 3, horizontalGap: 12, verticalGap: 12 };

/** Takes spare soul jades apart for their fragments. */
export class XiantongYuhunFenjieSelUI extends PanelUILayer {
  readonly pskinName = 'xiantongYuhunFenjieSelUISkin';
  protected override readonly redrawsOn = [NetMsg_BAG_onItemChange];
  static readonly FENJIE_MAX_CNT = 10000;
  declare bgComp?: BgComp;
  declare itemScroller: Scroller;
  declare noneLabel?: Label;
  declare fenjieBtn: Button;
  /**
   * All six are passed as the filter, so a jade of a quality outside 1 to 6 is not offered.
   */
  private readonly qualities = [1, 2, 3, 4, 5, 6];
  private readonly yuhuns = new ArrayCollection<BagItem>();

  protected override initCommon(): void {
    // The choice outlives the panel because the manager holds it. It is emptied on opening and on
    // closing, so that no jade ticked earlier is sent along unseen.
    XiantongYuhunMgr.ins().resetFenjieSelIds();
    this.onClose(() => XiantongYuhunMgr.ins().resetFenjieSelIds());
    this.bindFrame(this.bgComp);
    this.bindTap(this.fenjieBtn, () => this.fenjie());
    const layout = new TileLayout(THREE_COLUMNS);
    this.bindList(this.itemScroller, { dp: this.yuhuns, ir: YuhunFenjieItem02_IR, irsn: 'xiantong_yuhun_fenjieitem02', layout });
  }
  protected override refresh(): void {
    this.yuhuns.source = XiantongYuhunMgr.ins().getYuhunFenjieList(XiantongYuhunFenjieSelUI.FENJIE_MAX_CNT, this.qualities);
    show(!this.yuhuns.length, this.noneLabel);
  }
  /** What has been sent is no longer chosen, whatever the answer. */
  private fenjie(): void {
    // The ids are read before the choice is emptied; the other way round the request would go out
    // with an empty list.
    this.requestMsg(NetMsg_XIANTONG_YuHunResolve, { yuhunUIds: XiantongYuhunMgr.ins().getFenjieSelIds() }, () => this.refresh());
    XiantongYuhunMgr.ins().resetFenjieSelIds();
    this.refresh();
  }
}
