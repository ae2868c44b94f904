/*
 * Frames the jigsaw's two tabs, pictures and tasks, under a strip of titles. Taps on a title, the
 * opening data and a local message from a page all end in selTab, which keeps the strip, the sub
 * layer and tabType in step. Badge changes redraw the titles without touching the page. JigsawUtil
 * supplies the tab numbers and the page classes.
 */
import { PanelUILayer } from '../../../app/PanelUILayer';
import { SN } from '../../../boot/SN';
import type { BgComp } from '../../../boot/ui/BgComp';
import { show } from '../../../common/item/cellParts';
import { IconStrip } from '../../../common/lists/IconStrip';
import { DotMgr } from '../../../app/dot/DotMgr';
import { Activity_KaifuJigsaw } from '../../../ids/activities';
import { Badge } from '../../../ids/badges';
import { LocalMsg_JIGSAW_changeTabType, LocalMsg_JIGSAW_SelTab } from '../../../ids/localMessages';
import { type Image, ItemRenderer, type Scroller } from '../../../platform/ui/controls';
import { act } from '../../base/act';
import { leaveWith } from '../../base/leaveWith';
import { JigsawUtil } from './JigsawUtil';
import { Tab_JigsawPic, Tab_JigsawTask } from './jigsawTabs';

/**
 * Also serves as the list of valid tabs: selTab ignores a number that has no entry here.
 */
const titles: Readonly<Record<number, { icon: string; dot: number }>> = {
  [Tab_JigsawPic]: { icon: '137jitusongli', dot: Badge.JigsawPicture },
  [Tab_JigsawTask]: { icon: '137jiturenwu', dot: Badge.JigsawTask },
};
interface Title {
  /** The number of the tab. */
  id: number;
  sel: boolean;
}
export class JigsawTaskTitleItem_IR extends ItemRenderer<Title> {
  declare bgImg: Image;
  declare iconImg: Image;
  declare dotImg: Image;

  override dataChanged(): void {
    // The entry has to exist, so a tab number added to JigsawUtil needs one in titles too.
    const { icon, dot } = titles[this.data.id]!;
    show(this.data.sel, this.bgImg);
    this.iconImg.source = icon;
    show(DotMgr.ins().isDotActive(dot), this.dotImg);
  }
}

/** Pictures that are put together by recharging, and tasks on the way. */
export class JigsawUI extends PanelUILayer<{ tabType?: number } | void> {
  readonly pskinName = 'jigsawUISkin';
  declare bgComp: BgComp;
  declare titleScroller: Scroller;
  tabType = 0;
  private titles!: IconStrip<Title>;

  get tabIds(): number[] {
    return JigsawUtil.getSubLayerIds();
  }
  protected override initCommon(): void {
    this.bindFrame(this.bgComp);
    leaveWith(this, act(Activity_KaifuJigsaw));
    const look = { scroller: this.titleScroller, ir: JigsawTaskTitleItem_IR, irsn: 'collecttask_titleitem01' };
    this.titles = new IconStrip(this, { ...look, item: (id, sel) => ({ id, sel }), picked: (id) => this.selTab(id) });
    // A missing tabType and a tabType of 0 both open the pictures.
    this.selTab(this.data?.tabType || Tab_JigsawPic);
  }
  protected override regLocalMsgHdlrs(): void {
    this.addLocalMsgListener(LocalMsg_JIGSAW_changeTabType, ({ tabType }) => this.selTab(tabType));
  }
  protected override onDotChange(dotType: number): void {
    // Title badges are drawn by the rows themselves, so the strip is redrawn for them; other
    // badges are left to the base class.
    if (Object.values(titles).some(({ dot }) => dot === dotType)) this.titles.redraw();
    else super.onDotChange(dotType);
  }
  selTab(tabType: number): void {
    // Choosing the open tab again does nothing, so neither the page is shown anew nor the message
    // sent twice.
    if (tabType === this.tabType || !titles[tabType]) return;
    this.tabType = tabType;
    this.titles.show(this.tabIds, tabType);
    this.showSubLayer(tabType, () => new (JigsawUtil.subLayerId2Clazz(tabType))(), false);
    // Sent last, so that a listener finds tabType already changed.
    SN.DLM(LocalMsg_JIGSAW_SelTab);
  }
}
