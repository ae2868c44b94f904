/*
 * Shows what can be bought back on three tabs: missed practice points, and activity rewards for
 * gold or for bound gold. Picking a tab redraws from the data the managers hold, and the listed
 * messages cause a redraw when new data comes. The practice tab has its own list and group; the
 * two currency tabs share one list, refilled for the currency shown. The button for all goes
 * either to the practice purchase or to the preview panel.
 */
import { TabHubUI, type Tab } from '../../../app/TabHubUI';
import type { BgComp } from '../../../boot/ui/BgComp';
import { openPanel } from '../../../common/openPanel';
import { setGrey } from '../../../common/uiTouch';
import { AttrType_Gold, AttrType_GoldBind } from '../../../ids/attrTypes';
import { Badge } from '../../../ids/badges';
import * as Net from '../../../ids/netMessages';
import { Panel_LilianRetrievePreviewUI } from '../../../ids/panels';
import { ArrayCollection, type Button, type Group, type Image, type Scroller } from '../../../platform/ui/controls';
import { VerticalLayout } from '../../../platform/ui/layouts';
import { LilianGuanzhiMgr } from '../LilianGuanzhiMgr';
import { Tab_RetrieveGold, Tab_RetrieveGoldBind, Tab_RetrievePractice } from '../lilianTabs';
import { LilianRetrieveMgr } from './LilianRetrieveMgr';
import { retrievePractice } from './practicePurchase';
import { retrievable, type SrcEntry } from './retrieveLists';
import { LilianRetrieveItem_IR, type PracticeEntry, SrcRetrieveItem_IR } from './retrieveRows';

const LILIAN_VLAYOUT_HEIGHT = 68;

/** Buys back what was missed of the daily routine. */
export class LilianRetrieveUI extends TabHubUI<{ tabType?: number } | void> {
  readonly pskinName = 'lilianRetrieveUISkin';
  protected override readonly redrawsOn = [
    Net.NetMsg_LILIAN_GuanZhiPracticeFindBackData,
    Net.NetMsg_LILIAN_FindBackSystemRwd,
    Net.NetMsg_LILIAN_FindBackSystemNty,
  ];
  declare bgComp?: BgComp;
  declare lilianRetrieveBtn: Button;
  declare goldRetrieveBtn: Button;
  declare goldbindRetrieveBtn: Button;
  declare oneKeyBtn: Button;
  declare lilianGrp: Group;
  declare lilianListBg: Image;
  declare lilianScroller: Scroller;
  declare srcGrp: Group;
  declare srcScroller: Scroller;
  private readonly practice = new ArrayCollection<PracticeEntry>();
  private readonly resources = new ArrayCollection<SrcEntry>();

  static retrieve(activityIds: readonly number[]): void {
    retrievePractice(activityIds);
  }

  protected override get firstTab(): number {
    // A tabType of 0 falls back to the gold tab too, as does opening without data.
    return this.data?.tabType || Tab_RetrieveGold;
  }
  protected override createTabs(): Tab[] {
    return [
      { id: Tab_RetrievePractice, button: this.lilianRetrieveBtn, dot: Badge.LilianRetrievePractice },
      { id: Tab_RetrieveGold, button: this.goldRetrieveBtn, dot: Badge.LilianRetrieveGold },
      { id: Tab_RetrieveGoldBind, button: this.goldbindRetrieveBtn, dot: Badge.LilianRetrieveGoldBind },
    ];
  }
  protected override initCommon(): void {
    this.bindList(this.lilianScroller, {
      dp: this.practice,
      ir: LilianRetrieveItem_IR,
      irsn: 'lilianguanzhi_item02',
      layout: new VerticalLayout({ gap: 0 }),
    });
    this.bindList(this.srcScroller, { dp: this.resources, ir: SrcRetrieveItem_IR, irsn: 'srcRetrieve_item', layout: new VerticalLayout({ gap: 6 }) });
    this.bindTap(this.oneKeyBtn, () => this.retrieveAll());
    super.initCommon();
  }

  override selTab(tabType: number): void {
    // Picking the tab already shown stops here, so it neither redraws nor sends another request.
    if (tabType === this.tabType) return;
    super.selTab(tabType);
    if (this.shownTab?.dot) this.closeDotForever(this.shownTab.dot);
    // Draws at once from what is held, so the right group shows without waiting. The practice list
    // is then asked for anew, and its reply is among the messages that redraw.
    this.refresh();
    if (tabType === Tab_RetrievePractice) this.requestMsg(Net.NetMsg_LILIAN_GuanZhiPracticeFindBackData, undefined);
  }
  /**
   * On the practice tab this would give bound gold, but both users of it, refresh and retrieveAll,
   * deal with that tab before reading it.
   */
  private get costType(): number {
    return this.tabType === Tab_RetrieveGold ? AttrType_Gold : AttrType_GoldBind;
  }
  protected override refresh(): void {
    const isPractice = this.tabType === Tab_RetrievePractice;
    this.lilianGrp.visible = isPractice;
    this.srcGrp.visible = !isPractice;
    if (isPractice) this.refreshPractice();
    else this.resources.source = retrievable(LilianRetrieveMgr.ins().getFindBackActiveData(), this.costType);
    // Counted after the list of the shown tab is refilled. For the currency tabs that is the
    // filtered list, so times that can't be bought in this currency leave the button off.
    const isEmpty = !(isPractice ? this.practice : this.resources).length;
    setGrey(this.oneKeyBtn, isEmpty);
    this.oneKeyBtn.touchEnabled = !isEmpty;
  }
  private refreshPractice(): void {
    this.practice.source = LilianGuanzhiMgr.ins().getFindBackActiveData();
    this.lilianListBg.visible = this.practice.length > 0;
    // The background is sized to the rows, with 5 added: 3 rows give 3 * 68 + 5 = 209. With no
    // rows it is hidden, so the 5 left over are not seen.
    this.lilianListBg.height = this.practice.length * LILIAN_VLAYOUT_HEIGHT + 5;
  }
  private retrieveAll(): void {
    // With a single id this opens the panel for choosing times; with more, all of them are bought
    // together.
    if (this.tabType === Tab_RetrievePractice) return LilianRetrieveUI.retrieve(LilianGuanzhiMgr.ins().getFindBackActiveIds());
    // The list goes over unfiltered, since the preview applies the same filter for the currency
    // itself.
    openPanel(Panel_LilianRetrievePreviewUI, { datas: LilianRetrieveMgr.ins().getFindBackActiveData(), costType: this.costType });
  }
}
