/*
 * Shows the frame with a strip of tabs and one sub layer at a time, either the picture or the
 * tasks. The tab table supplies icon, badge check and page for each tab id. Picking a title and
 * opening the panel both go through selTab, which moves the strip and the sub layer together. A
 * state push redraws the titles alone.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { IconStrip } from '../../../common/lists/IconStrip';
import { Activity_KaifuCollectTask } from '../../../ids/activities';
import { NetMsg_COLLECT_TASK_onCollectTaskNty } from '../../../ids/netMessages';
import { type Image, ItemRenderer, type Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { collectTabs, getCollectTaskSubLayerIds, Tab_CollectPuzzle } from './collectTabs';

interface Title {
  /** The number of the tab. */
  id: number;
  sel: boolean;
}
export class CollectTaskTitleItem_IR extends ItemRenderer<Title> {
  declare bgImg: Image;
  declare iconImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    const { icon, isLit } = collectTabs[this.data.id]!;
    show(this.data.sel, this.bgImg);
    this.iconImg.source = icon;
    show(isLit(), this.dotImg);
  }
}

/** A picture that is collected piece by piece, and the tasks that bring the pieces. */
export class CollectTaskUI extends PanelUILayer<{ tabType?: number } | void> {
  readonly pskinName = 'collectTaskUISkin';
  declare bgComp: BgComp;
  declare titleScroller: Scroller;
  /**
   * Differs from the tab that opens first, so that the check in selTab lets the first selection
   * through.
   */
  tabType = 0;
  private titles!: IconStrip<Title>;

  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuCollectTask));
    const look = { scroller: this.titleScroller, ir: CollectTaskTitleItem_IR, irsn: 'collecttask_titleitem01' };
    // The strip has to exist before the first selTab, which calls show on it.
    this.titles = new IconStrip(this, { ...look, item: (id, sel) => ({ id, sel }), picked: (id) => this.selTab(id) });
    // Both a missing tabType and 0 lead to the picture, because of the || operator.
    this.selTab(this.data?.tabType || Tab_CollectPuzzle);
  }
  protected override regNetMsgHdlrs(): void {
    // The dots depend on claimable rewards, which this push may change, so the titles are drawn
    // again even though the tab stays.
    this.addNetMsgHdlr(NetMsg_COLLECT_TASK_onCollectTaskNty, () => this.titles.redraw());
  }
  selTab(tabType: number): void {
    const tab = collectTabs[tabType];
    // Picking the open tab again does nothing, and an id that has no tab leaves the current one in
    // place.
    if (tabType === this.tabType || !tab) return;
    this.tabType = tabType;
    this.titles.show(getCollectTaskSubLayerIds(), tabType);
    this.showSubLayer(tabType, () => new tab.page(), false);
  }
}
